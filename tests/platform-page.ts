import { bridge } from "../client/scripts/platform/bridge";
import { credentials } from "../client/scripts/platform/credentials";
import { runSigned } from "../client/scripts/platform/signed-script";
import { fileService } from "../client/scripts/services/file";

/** What the tests of the lowest layer reach from outside the page. */
const parts = { bridge, credentials, fileService, runSigned };

declare global {
  var platform: typeof parts;
}

globalThis.platform = parts;
