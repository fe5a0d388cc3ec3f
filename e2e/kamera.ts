import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp, { type OverlayOptions } from 'sharp';
import { drawCode } from '../local-stage/world-einlass.ts';
import { test as base } from './journey.ts';

interface Kamera {
  /** Codes that are held up one after the other from when the camera opens next, over and over. Null: nobody is there. */
  vorDerKamera(...codes: (string | null)[]): Promise<void>;
}

/** For journeys that scan: the browser plays a film as its camera. */
export const test = base.extend<Kamera, { film: string }>({
  film: [
    async ({}, use) => {
      const folder = await mkdtemp(join(tmpdir(), 'kamera-'));
      await use(join(folder, 'film.mjpeg'));
      await rm(folder, { recursive: true });
    },
    { scope: 'worker' },
  ],
  launchOptions: [
    async ({ launchOptions, film }, use) => {
      const camera = ['device-for-media-stream', 'ui-for-media-stream'].map((each) => `--use-fake-${each}`);
      const args = [...(launchOptions.args ?? []), ...camera, `--use-file-for-fake-video-capture=${film}`];
      await use({ ...launchOptions, args });
    },
    { scope: 'worker' },
  ],
  vorDerKamera: async ({ film }, use) => {
    await use(async (...codes) => writeFile(film, Buffer.concat(await Promise.all(codes.map(scene)))));
  },
});

/** One and a half seconds of JPEG pictures, thirty in each, by a hand that is not quite still. */
async function scene(code: string | null): Promise<Buffer> {
  const pictures = await Promise.all([-0.2, -0.05, 0.1, 0.25].map((tilt) => picture(code, tilt)));
  return Buffer.concat(Array.from({ length: 45 }, (_, i) => pictures[(i >> 2) % pictures.length]));
}

async function picture(code: string | null, tilt: number): Promise<Buffer> {
  const background = '#7b8a86';
  const held: OverlayOptions[] = [];
  if (code) {
    const input = await sharp(Buffer.from(await drawCode(code)), { density: 6 * 72 })
      .affine([1, tilt, -tilt, 0.9], { background })
      .png()
      .toBuffer();
    held.push({ input });
  }
  return sharp({ create: { width: 1280, height: 720, channels: 3, background } })
    .composite(held)
    .jpeg()
    .toBuffer();
}
