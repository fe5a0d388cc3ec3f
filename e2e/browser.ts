import { createReadStream, createWriteStream, existsSync } from 'node:fs';
import { rename } from 'node:fs/promises';
import { pipeline } from 'node:stream/promises';
import { createBrotliDecompress } from 'node:zlib';

const folder = 'node_modules/@sparticuz/chromium';

/**
 * The browser that an npm package brings, so that no machine has to have one; it is for Linux on x64 alone. The package
 * itself would unpack it where another run, or another user, finds it half done.
 */
export async function packedBrowser(): Promise<string | undefined> {
  if (process.platform !== 'linux' || process.arch !== 'x64') {
    return undefined;
  }
  const browser = `${folder}/chromium`;
  if (!existsSync(browser)) {
    const unfinished = `${browser}-${process.pid}`;
    const file = createWriteStream(unfinished, { mode: 0o755 });
    await pipeline(createReadStream(`${folder}/bin/chromium.br`), createBrotliDecompress(), file);
    await rename(unfinished, browser);
  }
  return browser;
}
