import type { ScreenId } from "../../screens";

/** Names the screen that a hook leads to: `data-screen-id=${to("job")}`. */
export const to = (screen: ScreenId) => screen;
