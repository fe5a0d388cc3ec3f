import { globSync, readFileSync } from 'node:fs';
import { basename } from 'node:path';
import {
  test as base,
  type BrowserContext,
  type BrowserContextOptions,
  expect,
  type Page,
  type Route,
} from '@playwright/test';
import { type Stage, startStage } from '../local-stage/stage.ts';
import { appFolder } from './app.ts';

interface Journey {
  /** A stage of the journey's own with a fresh world, which also serves the built app. */
  stage: Stage;
  /** A further device, for somebody else. */
  newDevice(): Promise<Page>;
  /** Every browser window of a journey comes from here, and closes with the journey. */
  newContext(options?: BrowserContextOptions): Promise<BrowserContext>;
}

/**
 * A journey taps as fast as the machine lets it, which the app could take for a double tap. Here each tap comes a second
 * after the last.
 */
function tapWithoutHaste(): void {
  let taps = 0;
  for (const type of ['pointerdown', 'click']) {
    window.addEventListener(
      type,
      (event) => {
        taps += type === 'pointerdown' ? 1 : 0;
        Object.defineProperty(event, 'timeStamp', { value: event.timeStamp + taps * 1000 });
      },
      { capture: true },
    );
  }
}

/**
 * While one screen follows another, both stand in the page for a moment, and a name can be there twice. Each tap and each
 * look waits until one is left.
 */
function einBildschirm(page: Page): Promise<void> {
  const here = ':not(.ion-page-hidden)';
  return page.addLocatorHandler(page.locator(`ion-router-outlet > ${here} ~ ${here}`).first(), async () => undefined);
}

export const test = base.extend<Journey>({
  stage: [
    async ({}, use) => {
      const stage = await startStage({ port: 0, app: appFolder() });
      await use(stage);
      await stage.close();
    },
    { auto: true },
  ],
  baseURL: async ({ stage }, use) => use(stage.appUrl),
  newContext: async ({ browser }, use) => {
    const contexts: BrowserContext[] = [];
    await use(async (options) => {
      const context = await browser.newContext(options);
      contexts.push(context);
      await context.addInitScript(tapWithoutHaste);
      await context.addInitScript(() => performance.setResourceTimingBufferSize(10_000)); // else the last are missing
      context.on('page', (page) => void einBildschirm(page));
      return context;
    });
    await Promise.all(contexts.map((context) => context.close()));
  },
  context: async ({ newContext }, use) => use(await newContext()),
  newDevice: async ({ newContext }, use) => use(async () => (await newContext()).newPage()),
});

export { expect };

/**
 * Signs in as one of the demo users and chooses the tenant. Begins when the hub listens: until then the app misses what is
 * reported, and then loads the screen anew, which no user is fast enough to get between.
 */
export async function anmelden(page: Page, benutzer: string, mandant = 'SV Ostwind'): Promise<void> {
  const hub = page.waitForEvent('websocket').then((socket) => socket.waitForEvent('framereceived'));
  await page.goto('/');
  await page.getByRole('button', { name: 'Anmelden' }).click();
  await page.getByRole('button', { name: benutzer }).click();
  await page.getByRole('button', { name: mandant }).click();
  await hub;
}

/** Opens the side menu and chooses an entry. */
export async function menue(page: Page, eintrag: string): Promise<void> {
  const menu = page.locator('ion-menu');
  // The screen whose button is tapped can be about to leave.
  await expect(async () => {
    if (await menu.isHidden()) {
      await page.getByRole('button', { name: 'Menü' }).click({ timeout: 2000 });
    }
    await expect(menu).toBeVisible({ timeout: 2000 });
  }).toPass();
  await menu.getByRole('button', { name: eintrag }).click();
  await expect(menu).toBeHidden();
}

/** The file with the code of a screen, which is known by one of its texts. */
export function codeWith(text: string): string {
  const files = globSync(`${appFolder()}/chunk-*.js`);
  return basename(files.find((file) => readFileSync(file, 'utf8').includes(text))!);
}

/** Takes the network away from a user who has had the app for a while: the code of all screens is there, last the imprint's. */
export async function funkloch(page: Page): Promise<void> {
  const last = codeWith('impressum.leer');
  const isThere = () =>
    page.evaluate((file) => performance.getEntriesByType('resource').some(({ name }) => name.endsWith(file)), last);
  await expect.poll(isThere).toBe(true);
  await page.context().setOffline(true);
}

/** For a command that the server carries out, and nobody hears of it. */
export async function antwortVerlieren(route: Route): Promise<void> {
  await route.fetch();
  await route.abort();
}

export const foto = {
  name: 'foto.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
    'base64',
  ),
};

/** Adds a photo to a form, which then shows this many. */
export async function fotografieren(page: Page, quelle: 'Kamera' | 'Galerie', anzahl: number): Promise<void> {
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: quelle }).click();
  await (await chooser).setFiles(foto);
  await expect(page.getByRole('button', { name: `Bild ${anzahl} öffnen` }).getByRole('presentation')).toBeVisible();
}
