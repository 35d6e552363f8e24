import { bridge } from "./bridge";

/** The phone's platform by its own name; requests carry it. */
export const getDeviceOs = (device = bridge.phone.device): string =>
  device?.platform.toLowerCase() ?? "unknown";

/** The platform also where only the browser tells: "android", "windows phone", "ios" or "browser". */
export function detectPlatform(
  device = bridge.phone.device,
  userAgent = navigator.userAgent,
): string {
  if (device?.platform) return device.platform.toLowerCase();
  if (/android/i.test(userAgent)) return "android";
  if (/windows phone|wpdesktop/i.test(userAgent)) return "windows phone";
  if (/iPad|iPod|iPhone/.test(userAgent)) return "ios";
  return "browser";
}

declare global {
  interface Navigator {
    /** Only some browsers tell. */
    readonly connection?: { readonly saveData?: boolean };
  }
}

/** The player has asked the device to load no more than it must. */
export const savesData = () => navigator.connection?.saveData === true;

/** The player has asked the device for less motion. */
export const movesLittle = () => matchMedia("(prefers-reduced-motion: reduce)").matches;
