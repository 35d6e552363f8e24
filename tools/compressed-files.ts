import { readdir, readFile, writeFile } from "node:fs/promises";
import { join } from "node:path";
import { promisify } from "node:util";
import { brotliCompress, gzip } from "node:zlib";
import type { Plugin } from "vite";

const formats = { br: promisify(brotliCompress), gz: promisify(gzip) };

/** Writes each text file in compressed forms too, for web servers to send as they lie there. */
export const compressedFiles = (): Plugin => ({
  name: "compressed-files",
  apply: "build",
  applyToEnvironment: ({ name }) => name === "client",
  writeBundle: {
    // The pictures come first.
    order: "post",
    sequential: true,
    async handler({ dir = "" }) {
      const files = await readdir(dir, { recursive: true });
      await Promise.all(
        files
          .filter((file) => /\.(html|css|js|json|svg)$/.test(file))
          .map(async (file) => {
            const content = await readFile(join(dir, file));
            for (const [ending, compress] of Object.entries(formats))
              await writeFile(join(dir, `${file}.${ending}`), await compress(content));
          }),
      );
    },
  },
});
