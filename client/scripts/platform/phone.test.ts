/*
 * Picks a picture through the bridge over a stubbed phone shell and checks that sending it hands
 * the shell the address of the file, not its bytes.
 */
import { expect, it, vi } from "vitest";
import { type PhoneShell, phoneBridge } from "./phone";

it("posts a picture from where the phone keeps it", async () => {
  const transfer = vi.fn<PhoneShell["transfer"]>(async () => ({ status: 200, text: "{}" }));
  const { pickPicture } = phoneBridge({
    ready: Promise.resolve(),
    pickPicture: async () => "file:///photos/logo.png",
    openFile: async () => ({ size: 3, arrayBuffer: async () => new ArrayBuffer(3) }),
    transfer,
    openOutside: () => {},
    openPage: () => undefined,
  });
  const picture = await pickPicture();
  // With no type given, send falls back to image/jpeg, and the empty code is filtered out, so only
  // price is posted.
  const form = { part: "image", mimeType: null, fields: { price: "5", code: "" } };
  await picture?.send("https://game.test/logo", form, () => {});
  expect(transfer).toHaveBeenCalledWith({
    address: "https://game.test/logo",
    file: "file:///photos/logo.png",
    fileName: "logo.png",
    mimeType: "image/jpeg",
    part: "image",
    fields: { price: "5" },
    headers: { Connection: "close" },
    chunkedMode: false,
  });
});
