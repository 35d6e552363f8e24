/*
 * Puts a yacht's name in quotes; an empty name becomes "My yacht", translated.
 */
import { quoted } from "../../formats/punctuation";
import { tr } from "../../texts";

export const yachtName = ({ name }: { readonly name: string }) => quoted(name || tr("My yacht"));
