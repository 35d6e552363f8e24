/*
 * Checks how a picked picture gets its type, how only the latest choice counts, and how an
 * upload's answer, or the lack of one, becomes a result. Neither phone nor server is needed: each
 * fake picture carries its own send function, which decides the answer, and the service draws its
 * pictures from a queue. The upload tests go through selectFile first, as it builds the wrapper
 * that upload takes.
 */
import { expect, it, onTestFinished, vi } from "vitest";
import type { PickedPicture } from "../platform/bridge";
import { FileService, mimeTypeOf } from "./file";

const picture = (
  name: string,
  answer: { status: number; text: string } = { status: 200, text: "{}" },
) => ({
  path: name,
  file: new File(["bytes"], name, { type: "image/png" }),
  send: vi.fn<PickedPicture["send"]>(async () => answer),
});

const paid = { url: "/logo/create.json", method: "POST" } as const;
const free = { ...paid, isRepeatable: true };

/**
 * Each call of pickPicture uses up one choice; once the queue is empty it gives undefined, like a
 * player who picks none.
 */
const serviceWith = (...picks: (() => Promise<PickedPicture | undefined>)[]) =>
  new FileService({ pickPicture: () => picks.shift()?.() ?? Promise.resolve(undefined) });

it.each([
  [{ name: "a", type: "IMAGE/Png" }, "content://7", "image/png"],
  [{ name: "a.gif", type: ".gif" }, "file:///a.txt", "image/gif"],
  [{ name: "a.bin", type: "bin" }, "file:///a.png", null],
  [{}, "file:///a.b/c.png", "image/png"],
  [{ name: "photo.JPG" }, "file:///photo.JPG", "image/jpeg"],
  [{ type: "gif" }, "file:///c.jpg", "image/jpeg"],
  [{ name: "c.png", type: "" }, "file:///c.", null],
  [{}, "content://7", null],
])("%j at %s has the type %s", (file, path, type) => {
  const record = { ...file, size: 1, arrayBuffer: async () => new ArrayBuffer(1) };
  expect(mimeTypeOf(record, path)).toBe(type);
});

it("gives the picture of the last choice only", async () => {
  let pickFirst = (_: PickedPicture) => {};
  const waiting = new Promise<PickedPicture>((resolve) => {
    pickFirst = resolve;
  });
  const files = serviceWith(
    () => waiting,
    async () => picture("second.png"),
  );
  // Not awaited, so that the second choice begins while this one is open. The count is then 2, and
  // the first picture, arriving as choice 1, is dropped.
  const first = files.selectFile();
  const second = await files.selectFile();
  pickFirst(picture("first.png"));
  expect(second?.picture.path).toBe("second.png");
  expect(await first).toBeUndefined();
});

it("gives nothing for a picture that cannot be read", async () => {
  const broken = picture("a.png");
  vi.spyOn(broken.file, "arrayBuffer").mockRejectedValue(new Error("gone"));
  expect(await serviceWith(async () => broken).selectFile()).toBeUndefined();
});

// Only status 200 with an object and no error 1 is a reply. A 201 keeps its fields but gains error
// 1.
it.each([
  [200, '{"image":"a.png"}', { reply: { image: "a.png" } }],
  [
    200,
    '{"error":1,"setFlash":[{"msg":"Too big"}]}',
    { error: { error: 1, setFlash: [{ msg: "Too big" }] } },
  ],
  [201, '{"image":"a.png"}', { error: { error: 1, image: "a.png" } }],
  [200, "<html>", { error: { error: 1 } }],
  [200, "", { error: { error: 1 } }],
  [200, "null", { error: { error: 1 } }],
])("an upload answered with %i and %s ends in %j", async (status, text, outcome) => {
  const sent = picture("a.png", { status, text });
  const files = serviceWith(async () => sent);
  const file = await files.selectFile();
  if (!file) throw new Error("nothing picked");
  const fields = { price: "5", code: "" };
  expect(await files.upload(file, paid, { fileName: "image", fields })).toEqual({
    status,
    ...outcome,
  });
  expect(sent.send).toHaveBeenCalledWith(
    "https://game.test/logo/create.json",
    { part: "image", mimeType: "image/png", fields },
    expect.any(Function),
  );
});

it.each([
  ["has left", paid, true, "Nobody knows whether this took place"],
  ["has not left", paid, false, "Server connection error"],
  ["has left and can be sent again", free, true, "Server connection error"],
])("tells that no answer came to a picture that %s", async (_, request, hasLeft, words) => {
  vi.stubGlobal("navigator", { onLine: true });
  onTestFinished(() => void vi.unstubAllGlobals());
  const lost = picture("a.png");
  lost.send.mockImplementation(async (_address, _form, sent) => {
    // Calling this before the failure makes the outcome unknown, unless the request can be
    // repeated.
    if (hasLeft) sent();
    throw new Error("The connection is gone");
  });
  const files = serviceWith(async () => lost);
  const file = await files.selectFile();
  const { error } = (file && (await files.upload(file, request))) ?? {};
  expect(error?.setFlash).toEqual([{ msg: words }]);
});
