/*
 * Plays through the checklists of one event in a browser: a function area is released, a phase
 * ended, a task reported. The tests come to the checklist tab through one shared helper, and
 * trouble with the server is arranged before the click that is to meet it. Between click and
 * answer they look at what the page still offers, because a command offered there could be sent
 * twice. The test with two users runs two devices against the same stage, so a change made on one
 * has to reach the other.
 */
import type { Page } from '@playwright/test';
import { anmelden, antwortVerlieren, expect, test } from './journey.ts';

async function checklisten(page: Page, benutzer: string): Promise<void> {
  await anmelden(page, benutzer);
  await page.getByRole('button', { name: 'SV Ostwind – TSG Hafenstadt' }).click();
  await page.getByRole('tab', { name: 'Checklisten' }).click();
}

test('a function area is released with a reason, once, although the answer gets lost', async ({ page, stage }) => {
  await checklisten(page, 'Petra Lindner');
  const bereich = page.getByRole('button', { name: /^Gastronomie/ }).first();
  const menue = page.getByRole('button', { name: 'Weitere Aktionen für Gastronomie' }).first();
  const freigeben = page.getByRole('button', { name: 'Funktionsbereich freigeben' });
  // The area must not be released yet, or the last expectation would hold without any command.
  await expect(bereich).toContainText(/Nicht OK|In Arbeit/);

  await stage.order({ answers: 'first' });
  // Held before the click, the command stays open until release(), so the state in between can be
  // looked at without a race.
  const befehl = stage.hold('/api/command/veranstaltungen/funktionsbereiche/freigeben');
  await page.route('**/funktionsbereiche/freigeben', antwortVerlieren);
  await menue.click();
  await freigeben.click();
  await page.getByPlaceholder('Freigabe Grund...').fill('Heute ohne Ausschank');
  await page.getByRole('button', { name: 'Freigeben', exact: true }).click();

  await expect(bereich).toContainText('Wird übertragen');
  await menue.click();
  // This entry proves that the menu is open. Without it, a menu not yet drawn would also pass for
  // one that no longer offers the release.
  await expect(page.getByRole('button', { name: 'Prüfbericht ansehen' })).toBeVisible();
  await expect(freigeben).toBeHidden();
  await page.getByRole('button', { name: 'Abbrechen' }).click();
  befehl.release();
  await expect(bereich).toContainText('Freigegeben');
});

test('a phase is ended once, and can be ended again when that has failed', async ({ page, stage }) => {
  await checklisten(page, 'Petra Lindner');
  const menue = page.getByRole('button', { name: 'Weitere Aktionen für Vor dem Einlass' });
  const beenden = async () => {
    await menue.click();
    await page.getByRole('button', { name: 'Phase beenden' }).click();
    await page.getByRole('button', { name: 'Ja' }).click();
  };
  // The second call of beenden() needs this failure to be used up by the first.
  await stage.order({ path: '/api/command', status: 503 });
  await beenden();
  await expect(page.getByText('Wird übertragen')).toBeVisible();
  await expect(menue).toBeHidden();
  await expect(page.getByText('Die Aktion konnte nicht übertragen werden.')).toBeVisible();
  // A name matches in part and in any case unless it is exact, so a plain 'OK' would also fit
  // longer names that contain it.
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await beenden();
  await expect(page.getByText('Beendet')).toBeVisible();
});

test('a task reported by one user shows at the other, and both keep their checklist in view', async ({
  page,
  newDevice,
}) => {
  const andere = await newDevice();
  await Promise.all([checklisten(page, 'Petra Lindner'), checklisten(andere, 'Jonas Brandt')]);
  // Each page goes on to the second checklist by another button, so both ways are covered.
  for (const [seite, weiter] of [
    [page, 'Nächste Checkliste'],
    [andere, 'Checkliste 2 zeigen'],
  ] as const) {
    await seite.getByRole('button', { name: 'Rettungswege' }).first().click();
    await seite.getByRole('button', { name: weiter }).click();
    await expect(seite.getByRole('heading', { name: 'Ordnungsdienst' })).toBeInViewport();
  }

  await page.getByRole('button', { name: 'Offen Westen sind ausgegeben (Tribüne Nord)' }).click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();

  for (const seite of [page, andere]) {
    // The state is part of the button's name: 'Offen Westen …' becomes 'OK Westen …'. Being in the
    // viewport asks more than being visible, so a list that jumps back to its start on the update
    // fails here.
    await expect(seite.getByRole('button', { name: 'OK Westen sind ausgegeben (Tribüne Nord)' })).toBeInViewport();
    await expect(seite.getByRole('heading', { name: 'Ordnungsdienst' })).toBeInViewport();
  }
});

test('a checklist opens at its first open task', async ({ page }) => {
  // In a window this low, a list that opens at its top can leave the open task below the edge.
  await page.setViewportSize({ width: 390, height: 480 });
  await checklisten(page, 'Petra Lindner');
  await page.getByRole('button', { name: 'Rettungswege' }).first().click();
  await expect(page.getByRole('button', { name: 'Offen Rettungsweg ist frei (Tribüne Nord)' })).toBeInViewport();
});
