/*
 * Runs `Attribution` with a mocked SDK, once with a build's settings and once without.
 */
import { expect, it, vi } from "vitest";
import { Attribution } from "./attribution";
import type { AttributionSdk } from "./phone-services";

const settings = {
  adjustEnabled: true,
  adjustApiKey: "app",
  adjustTokens: { registration: "abc123" },
};

/**
 * `start` answers with a network before it returns, so the cases can check the result without
 * waiting. Each case calls this for mocks of its own.
 */
const sdk = () => ({
  start: vi.fn<AttributionSdk["start"]>((app) => app.attributed({ network: "site" })),
  track: vi.fn<AttributionSdk["track"]>(),
});

it("keeps what brought the install and reports milestones by their tokens", () => {
  const phone = { attribution: sdk() };
  const attribution = new Attribution(settings, phone);
  const heard = vi.fn();
  attribution.start(heard);
  expect(heard).toHaveBeenCalledWith({ network: "site" });
  expect(attribution.latest).toEqual({ network: "site" });

  attribution.milestone("registration");
  // The settings hold no token for `level_2`, so it must not reach `track`; one call is expected
  // from two milestones.
  attribution.milestone("level_2");
  expect(phone.attribution.track.mock.calls).toEqual([
    [{ token: "abc123", partnerParameters: { event_key: "abc123" } }],
  ]);
});

it("does nothing in a build without settings", () => {
  // The SDK is present, so only the missing settings can hold the calls back.
  const phone = { attribution: sdk() };
  const attribution = new Attribution({}, phone);
  attribution.start(() => {});
  attribution.milestone("registration");
  expect(phone.attribution.start).not.toHaveBeenCalled();
  expect(phone.attribution.track).not.toHaveBeenCalled();
});
