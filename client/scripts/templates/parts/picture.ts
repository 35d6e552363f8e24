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

/** In milliseconds. Each wait is twice as long as the last: what isn't there at all won't come. */
const [firstWait, longestWait] = [2000, 120_000];

interface Wait {
  readonly src: string;
  readonly wait: number;
}

/** What a picture waits for while its fallback shows. */
const waits = new WeakMap<HTMLImageElement, Wait>();

/** A loss of connection ends, and no redraw would ask for the picture again. */
const showFallback = ({ currentTarget }: Event) => {
  const image = currentTarget as HTMLImageElement;
  const { fallback } = image.dataset;
  const src = image.getAttribute("src");
  if (!fallback || !src || src === fallback) return;
  image.src = fallback;
  const last = waits.get(image);
  const wait = { src, wait: last?.src === src ? 2 * last.wait : firstWait };
  waits.set(image, wait);
  const askAgain = () => {
    const isStandIn = image.getAttribute("src") === fallback && waits.get(image) === wait;
    if (isStandIn && image.isConnected) image.src = src;
  };
  if (wait.wait <= longestWait) setTimeout(askAgain, wait.wait);
  // However long the connection is away.
  if (!navigator.onLine) addEventListener("online", askAgain, { once: true });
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
