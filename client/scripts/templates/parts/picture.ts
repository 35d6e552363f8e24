import { html } from "lit-html";
import { minAvatar } from "../../formats/pictures";

interface Picture {
  readonly src: string;
  /** What it tells that no text beside it does. */
  readonly alt?: string;
  /** Width and height, in pixels. */
  readonly size?: number;
  /** Where it is not as high as wide. */
  readonly height?: number;
  /** Shows where the picture can't be had. */
  readonly fallback?: string;
}

const showFallback = ({ currentTarget }: Event) => {
  const image = currentTarget as HTMLImageElement;
  const { fallback } = image.dataset;
  if (fallback && image.getAttribute("src") !== fallback) image.src = fallback;
};

export const picture = ({
  src,
  alt = "",
  size = 48,
  height = size,
  fallback = "./images/library/icons/no-picture.png",
}: Picture) => html`
  <img
    class="c-picture"
    src=${src}
    alt=${alt}
    width=${size}
    height=${height}
    data-fallback=${fallback}
    @error=${showFallback}
  />
`;

/** A player's small picture, by its name on the game server. */
export const avatarPicture = (name: string | number | null | undefined, size = 48) => html`
  <span class="c-avatar">
    ${picture({ src: minAvatar(name || null), size, fallback: "./images/avatars/0_min.png" })}
  </span>
`;
