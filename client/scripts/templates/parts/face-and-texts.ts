import { html, nothing } from "lit-html";
import { type Data, data } from "./attributes";
import type { Content } from "./content";
import { face } from "./person";

interface Parts {
  readonly id: number;
  readonly name: string;
  readonly avatar: string;
  readonly isOnline: boolean;
  readonly hasProfile: boolean;
  /** Some write who are no players, and have no picture. */
  readonly isFaceless?: boolean;
  /** The hook of a tap on the face, and that of one on all the rest. */
  readonly faceHook: string;
  readonly hook?: string;
  readonly texts: Content;
}

/** A person in a list where the face leads to the profile and the texts beside it elsewhere. */
export const faceAndTexts = (shown: Parts) => {
  const { id, name, avatar, isOnline, hasProfile, isFaceless, ...parts } = shown;
  const isOpen = String(hasProfile);
  const who: Data = { "user-id": id, "has-profile": isOpen, "user-has-profile": isOpen };
  return html`
    ${
      isFaceless
        ? nothing
        : html`
          <button type="button" class=${parts.faceHook} aria-label=${name} ${data(who)}>
            ${face({ avatar, size: 56, isOnline })}
          </button>
        `
    }
    <button type="button" class="c-person__who ${parts.hook ?? ""}" ${data(who)}>
      <span class="c-row__texts">${parts.texts}</span>
    </button>
  `;
};
