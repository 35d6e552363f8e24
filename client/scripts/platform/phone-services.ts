import type { RequestValue } from "../requests/contract";
import type { PhoneStore } from "./phone-store";

/** What the phone tells the client while it runs. */
export interface DeviceSignals {
  back(): void;
  keyboardShown(height: number): void;
  keyboardHidden(): void;
}

export type PushOptions =
  | { readonly android: { readonly senderID: string } }
  | { readonly windows: { readonly channelName: string } }
  | { readonly ios: { readonly badge: "true"; readonly sound: "true"; readonly alert: "true" } };

interface PushHandlers {
  /** Phones give either an id or the address of a channel. */
  registration(result: { readonly registrationId?: string; readonly uri?: string }): void;
  notification(notice: unknown): void;
  error(error: unknown): void;
}

/** The phone's own analytics tracker. */
export interface NativeTracker {
  debugMode(): void;
  startTrackerWithId(property: string): void;
  allowIDFACollection(): void;
  setUserId(id: string): void;
  trackView(page: string, campaign: string): void;
  trackEvent(
    category: string,
    campaign: string,
    action?: string | number,
    label?: string | number,
    value?: string | number,
  ): void;
  addCustomDimension(index: string, value: string): void;
  addTransaction(
    id: string,
    affiliation: string,
    revenue: number,
    tax: number,
    shipping: number,
    currency: string,
  ): void;
  addTransactionItem(
    id: string,
    name: string,
    sku: string,
    category: string,
    price: number,
    quantity: number,
    currency: string,
  ): void;
}

export interface Revenue {
  readonly amount: number;
  readonly currency: string;
}

/** Tells which campaign an install came from, and takes the milestones that a player reaches. */
export interface AttributionSdk {
  start(settings: {
    readonly appToken: string;
    readonly environment: "production";
    attributed(attribution: RequestValue): void;
  }): void;
  track(event: {
    readonly token: string;
    readonly partnerParameters: Readonly<Record<string, string>>;
    readonly revenue?: Revenue;
  }): void;
}

/** Services that only phones have, and not every phone has them all. */
export interface PhoneServices {
  /** The platform by the phone's own name for it ("Android", "iOS"), and the id of the device. */
  readonly device?: { readonly platform: string; readonly uuid?: string };
  readonly tracker?: NativeTracker;
  readonly attribution?: AttributionSdk;
  readonly store?: PhoneStore;
  /** Can be called before the phone is ready. */
  listen?(signals: DeviceSignals): void;
  /** The phone's locale, as "pl-PL". */
  localeName?(): Promise<string>;
  /** Puts the app away, as the phone's home key does. */
  goHome?(): Promise<void>;
  /** The campaign that the app's store noted at the install. */
  installReferrer?(): Promise<string>;
  registerForPush?(options: PushOptions, handlers: PushHandlers): void;
}
