import { options } from "../options";

/**
 * The console, for developers. Debug builds tell what goes on; faults of the client itself show in
 * every build, so that a test in a browser sees them. Nothing secret is ever written.
 */
export const log = {
  info(text: string, ...details: unknown[]): void {
    if (options.debug) console.info(`Info: ${text}`, ...details);
  },

  warn(text: string, ...details: unknown[]): void {
    if (options.debug) console.warn(`Warning: ${text}`, ...details);
  },

  error(text: string, ...details: unknown[]): void {
    console.error(`Error: ${text}`, ...details);
  },
};
