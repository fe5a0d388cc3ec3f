import { test as base, expect, type Page } from '@playwright/test';
import { type Stage, startStage } from '../local-stage/stage.ts';

interface Journey {
  /** A stage of the journey's own with a fresh world, which also serves the built app. */
  stage: Stage;
}

export const test = base.extend<Journey>({
  stage: [
    async ({}, use) => {
      const stage = await startStage({ port: 0, app: 'www' });
      await use(stage);
      await stage.close();
    },
    { auto: true },
  ],
  baseURL: async ({ stage }, use) => use(stage.appUrl),
});

export { expect };

/** Signs in as one of the demo users and chooses the tenant. */
export async function anmelden(page: Page, benutzer: string, mandant = 'SV Ostwind'): Promise<void> {
  await page.goto('/');
  await page.getByRole('button', { name: 'Anmelden' }).click();
  await page.getByRole('button', { name: benutzer }).click();
  await page.getByRole('button', { name: mandant }).click();
}

/** Opens the side menu and chooses an entry. On a busy machine a tap can land late, or on a screen that is on its way out. */
export async function menue(page: Page, eintrag: string): Promise<void> {
  const ziel = page.locator('ion-menu').getByRole('button', { name: eintrag });
  await expect(async () => {
    if (!(await ziel.isVisible())) {
      await page.locator('ion-menu-button:visible').last().click({ timeout: 2000 });
    }
    await ziel.click({ timeout: 2000 });
  }).toPass();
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
