import { tr } from "../../texts";

export const yachtName = ({ name }: { readonly name: string }) => `«${name || tr("My yacht")}»`;
