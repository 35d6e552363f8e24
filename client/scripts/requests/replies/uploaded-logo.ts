import { record, text } from "../read";

/** The name of the stored file. */
export const uploadedLogo = record({ image: text });
