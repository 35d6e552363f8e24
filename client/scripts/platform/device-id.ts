import { bridge } from "./bridge";
import { credentials } from "./credentials";

/** Ties a guest account to this device; one without an id of its own has one per installation. */
export const deviceId = (): string => bridge.phone.device?.uuid || credentials.get("device") || "";
