import type { Page } from '@playwright/test';
import { anmelden, expect, menue, test } from './journey.ts';

const befehl = '/api/command/veranstaltungen/funkprotokoll';

async function funkprotokoll(page: Page, benutzer: string): Promise<void> {
  await anmelden(page, benutzer);
  await page.getByRole('button', { name: 'SV Ostwind – TSG Hafenstadt' }).click();
  await menue(page, 'Funkprotokollierung');
  await expect(page.getByRole('button', { name: /^Drehkreuz 4/ })).toBeVisible();
}

const meldung = (page: Page) => page.getByRole('textbox', { name: 'Meldung', exact: true });

test('a case written down with the keyboard alone is on the next desk at once', async ({ page, newDevice, stage }) => {
  const andere = await newDevice();
  await Promise.all([funkprotokoll(page, 'Martin Osterloh'), funkprotokoll(andere, 'Petra Lindner')]);

  await page.getByRole('button', { name: 'Neuer Fall' }).click();
  await expect(page.getByRole('textbox', { name: 'Fall' })).toBeFocused();
  await page.keyboard.type('Rauch hinter Tor 7');
  await page.keyboard.press('Enter');
  await page.keyboard.type('Ordnungsdienst Süd');
  await page.keyboard.press('Enter');
  await page.keyboard.type('Ein Mülleimer qualmt.');
  await page.getByRole('slider').press('ArrowRight');
  await page.keyboard.press('Control+Enter');
  await expect(meldung(page)).toHaveValue('');
  await expect(meldung(page)).toBeFocused();

  const fall = andere.getByRole('button', { name: /^Rauch hinter Tor 7/ });
  await expect(fall).toContainText('Ordnungsdienst Süd: Ein Mülleimer qualmt.');
  await expect(fall).toContainText(/noch (9|10) min/);
  expect(stage.world.funkprotokollFaelle.at(-1)).toMatchObject({ erinnerung_in_minuten: 10, ist_abgeschlossen: false });
});

test('no line is lost while a save hangs or fails, and none is there twice', async ({ page, stage }) => {
  await funkprotokoll(page, 'Martin Osterloh');
  await page.getByRole('button', { name: 'Neuer Fall' }).click();
  await page.getByRole('textbox', { name: 'Fall' }).fill('Rauch hinter Tor 7');
  await meldung(page).fill('Ein Mülleimer qualmt.');
  const fallErfassen = stage.hold(`${befehl}/fall/erfassen`);
  await stage.order({ path: `${befehl}/eintrag/erfassen`, status: 503 });
  await meldung(page).press('Control+Enter');
  await page.keyboard.type('Es brennt.');
  fallErfassen.release();
  await expect(page.getByText('Nicht gesendet', { exact: true })).toBeVisible();
  await expect(meldung(page)).toHaveValue('Es brennt.');

  await page.getByRole('button', { name: 'Eintragen' }).click();
  await expect(meldung(page)).toHaveValue('');
  const ungesendet = page.getByText('Nicht gesendet', { exact: true });
  await expect(ungesendet).toBeVisible();
  await page.getByRole('button', { name: 'Erneut senden' }).click();
  await expect(ungesendet).toBeHidden();

  const faelle = () => stage.world.funkprotokollFaelle.filter(({ titel }) => titel === 'Rauch hinter Tor 7');
  const texte = () =>
    stage.world.funkprotokollEintraege.filter(({ fall_id }) => fall_id === faelle()[0].fall_id).map(({ text }) => text);
  await expect.poll(texte).toEqual(['Es brennt.', 'Ein Mülleimer qualmt.']);
  expect(faelle()).toHaveLength(1);
});

test('an answer moves no command that a finger is on its way to', async ({ page }) => {
  await funkprotokoll(page, 'Martin Osterloh');
  await page.getByRole('button', { name: 'Neuer Fall' }).click();
  await page.getByRole('textbox', { name: 'Fall' }).fill('Rauch am Tor');
  await page.getByRole('textbox', { name: 'Meldung', exact: true }).fill('Nur Dampf.');
  const fertig = page.getByRole('button', { name: 'Fertig, neuer Fall' });
  const vorher = await fertig.boundingBox();
  await page.getByRole('button', { name: 'Zwischenspeichern' }).click();
  await expect(page.getByText('Korrektur')).toBeVisible();
  expect(await fertig.boundingBox()).toEqual(vorher);
});

test('the next case takes the very first letter while the last one is on its way', async ({ page, stage }) => {
  await funkprotokoll(page, 'Martin Osterloh');
  await page.getByRole('button', { name: 'Neuer Fall' }).click();
  const titel = page.getByRole('textbox', { name: 'Fall' });
  await titel.fill('Rauch hinter Tor 7');
  stage.hold(`${befehl}/fall/erfassen`);
  await meldung(page).fill('Ein Mülleimer qualmt.');
  await meldung(page).press('Control+Enter');
  await expect(titel).not.toBeEditable();
  await meldung(page).fill('Es brennt.');
  // Before the next frame, as a fast hand on the keyboard can be.
  await page.getByRole('button', { name: 'Fertig, neuer Fall' }).evaluate(async (button: HTMLElement) => {
    button.click();
    for (let i = 0; i < 50; i++) {
      await null;
    }
    document.execCommand('insertText', false, 'S');
  });
  await expect(titel).toHaveValue('S');
});

test('a new case outlives a look at another one', async ({ page }) => {
  await funkprotokoll(page, 'Martin Osterloh');
  await page.getByRole('button', { name: 'Neuer Fall' }).click();
  const titel = page.getByRole('textbox', { name: 'Fall' });
  await titel.fill('Rauch hinter Tor 7');
  await page.goBack();
  await page.getByRole('button', { name: /^Drehkreuz 4/ }).click();
  await expect(titel).toHaveValue(/^Drehkreuz 4/);
  await page.getByRole('banner').getByRole('button', { name: 'Neuer Fall' }).click();
  await expect(titel).toHaveValue('Rauch hinter Tor 7');
});

test('a search finds a case by what was said long ago, also among the closed ones', async ({ page }) => {
  await funkprotokoll(page, 'Martin Osterloh');
  const suche = page.getByPlaceholder('Fall suchen');
  await suche.fill('unterwegs');
  await expect(page.getByRole('button', { name: /^Drehkreuz 4/ })).toContainText('Ist unterwegs, etwa 10 Minuten.');
  await suche.fill('ohne Strom');
  await expect(page.getByText('Hier ist kein Treffer, aber 1 unter „Abgeschlossen“.')).toBeVisible();
  await page.locator('ion-segment-button', { hasText: 'Abgeschlossen (1)' }).click();
  await expect(page.getByRole('button', { name: /^Stromausfall/ })).toContainText('Kiosk 11 ohne Strom');
});

test('a hand-over says whether incident management has the case', async ({ page, stage }) => {
  await funkprotokoll(page, 'Martin Osterloh');
  await page.getByRole('button', { name: /^Rauchgeruch/ }).click();
  await page.locator('ion-segment-button', { hasText: 'Meldungen' }).click();
  const uebergeben = page.getByRole('button', { name: 'An Incident-Management' });
  await stage.order({ path: '/api/incidents/command', status: 503 });
  await uebergeben.click();
  await expect(page.getByText('Die Aktion konnte nicht übertragen werden.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();

  await uebergeben.click();
  await expect(page.getByText('Der Incident wurde ans Incident-Management weiter gegeben.')).toBeVisible();
  expect(stage.world.incidents.at(-1)?.titel).toMatch(/^Rauchgeruch/);
});

test('the whole log leaves the browser as a file, also of an event that has just ended', async ({ page, stage }) => {
  await funkprotokoll(page, 'Martin Osterloh');
  const aktuelle = '/api/query/veranstaltungen/aktuelle';
  await stage.order({ path: aktuelle, answer: [] });
  const { veranstaltung_id } = stage.world.veranstaltungen[0];
  const content = { entity_type: 'VER.VERANST', entity: JSON.stringify({ veranstaltung_id }) };
  const geladen = page.waitForResponse((response) => response.url().endsWith(aktuelle));
  await stage.order({ notify: { notification_type: 'READMODEL.UPDATED', content } });
  await (await geladen).finished();
  await page.getByRole('button', { name: 'Weitere Befehle' }).click();
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Export als Excel' }).click();
  expect((await download).suggestedFilename()).toBe('SV_Ostwind_–_TSG_Hafenstadt_funkprotokoll.xls');
});
