import { log } from "./log";

/**
 * Hands something to a service that only reports on players, such as analytics. What goes wrong there costs them
 * nothing: telling them would be a report too, and fail like the first.
 */
export async function reportTo(service: string, report: () => unknown): Promise<void> {
  try {
    await report();
  } catch (error) {
    log.warn(`A report to ${service} has failed`, error);
  }
}
