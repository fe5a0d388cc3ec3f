/*
 * Walks the incident lists as a signed-in user and checks what happens to them when something
 * changes: a new incident from somebody else, a filter by event, a search without a hit, a change
 * of screen. `incidents` comes first in every journey, since it signs in, picks the event and
 * opens the lists through the menu. News from others is given as an order to the stage, which has
 * a fresh world for each test.
 */
import { randomUUID } from 'node:crypto';
import type { Locator, Page } from '@playwright/test';
import { anmelden, expect, menue, test } from './journey.ts';

async function incidents(page: Page, benutzer: string): Promise<void> {
  await anmelden(page, benutzer);
  await page.getByRole('button', { name: 'SV Ostwind – TSG Hafenstadt' }).click();
  await menue(page, 'Incident Management');
}

for (const [wo, width, titel] of [
  ['in its list', 390, 'Wasser läuft aus der Decke'],
  ['in a column of a wide screen', 1280, 'Kind sucht seine Eltern'],
] as const) {
  test(`the control room sees a new incident at once, and what it looks at stays where it is ${wo}, also after a visit`, async ({
    page,
    stage,
  }) => {
    await page.setViewportSize({ width, height: 600 });
    await incidents(page, 'Petra Lindner');
    // Only the narrow run has to pick the segment: 390 is below 768, so it taps "Alle", while 1280
    // goes straight on.
    if (width < 768) {
      await page.locator('ion-segment-button', { hasText: 'Alle' }).click();
    }
    const zeile = page.getByRole('button', { name: titel }).first();
    const besuchen = async (eintrag: Locator) => {
      await eintrag.click();
      await page.getByRole('button', { name: 'Zurück' }).click();
      await expect(zeile).toBeVisible();
    };
    await besuchen(page.locator('app-incident-zeilen', { has: zeile }).getByRole('button').first());
    await zeile.scrollIntoViewIfNeeded();
    // The mark is set by hand on this very element. If the app built the row anew, the new element
    // would lack it and the last check would fail, even with the row in the right place.
    await zeile.evaluate((element) => element.setAttribute('data-mark', 'same'));
    const lage = () => zeile.evaluate((element) => element.getBoundingClientRect().top);
    // Measured before the second visit, so that both the way back and the new incident have to
    // leave the row where it was.
    const vorher = await lage();
    await besuchen(zeile);

    // An incident ordered while the page is not listening could pass it by.
    await expect.poll(() => stage.listeners).toBe(1);
    const incident_id = randomUUID();
    const anlegen_request = { titel: 'Rauch im Lager', ort: 'Ebene 2', bilder_upload_ids: [] };
    await stage.order({ command: 'postIncidentAnlegen2', user: 'Osterloh', body: { incident_id, anlegen_request } });
    await page.locator('ion-alert').getByRole('button', { name: 'OK' }).click();

    await expect(page.getByRole('button', { name: 'Offen Rauch im Lager' }).first()).toBeAttached();
    // Less than one pixel either way is allowed: from 200 to 200.4 passes, a shift by the height
    // of a row does not.
    await expect.poll(async () => Math.abs((await lage()) - vorher)).toBeLessThan(1);
    await expect(zeile).toHaveAttribute('data-mark', 'same');
  });
}

test('events chosen above one list count for the others as well', async ({ page }) => {
  await incidents(page, 'Martin Osterloh');
  const vomHeimspiel = page.getByRole('button', { name: 'Licht im Treppenhaus ist aus' });
  await expect(vomHeimspiel).toBeVisible();
  await page.getByRole('button', { name: 'Ansicht' }).click();
  await page.getByRole('button', { name: 'Veranstaltungen' }).click();
  await page.getByRole('checkbox', { name: 'Sommerkonzert am Wasser' }).click();
  await page.getByRole('button', { name: 'Übernehmen' }).click();
  await expect(vomHeimspiel).toHaveCount(0);

  await page.getByRole('tab', { name: 'Meine Aufgaben' }).click();
  await page.locator('app-meine-aufgaben').getByRole('button', { name: 'Veranstaltungen (1)' }).click();
  await expect(page.getByRole('checkbox', { name: 'Sommerkonzert am Wasser', checked: true })).toBeVisible();
});

test('a search without a hit says so, and leaves no empty groups', async ({ page }) => {
  await page.setViewportSize({ width: 820, height: 1180 });
  await incidents(page, 'Petra Lindner');
  const gruppen = page.getByRole('heading', { level: 3 }).filter({ visible: true });
  // Without groups before the search, finding none after it would prove nothing.
  await expect(gruppen).not.toHaveCount(0);
  await page.getByPlaceholder('Incident suchen').fill('Seeungeheuer');
  await expect(page.getByText('Dazu gibt es keinen Incident.')).toBeVisible();
  await expect(gruppen).toHaveCount(0);
});

test('the name of the screen stands in the window until the next screen', async ({ page }) => {
  await incidents(page, 'Petra Lindner');
  await expect(page).toHaveTitle('Zentraler Leitstand');
  await page.getByRole('tab', { name: 'Meine Aufgaben' }).click();
  await expect(page).toHaveTitle('Halvent');
});
