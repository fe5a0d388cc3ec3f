/*
 * Works on the radio log of one event: cases with a title and messages, written, corrected,
 * searched, closed, deleted and handed over. Many tests act while a command hangs, fails or
 * crosses the work of a colleague, since that is when a line could be lost or sent twice. They
 * look at two places, at the page for what the user is told and at stage.world for what has
 * arrived. Arrivals are polled, because the page can be ahead of the stage.
 */
import type { Page } from '@playwright/test';
import { anmelden, expect, menue, test } from './journey.ts';

/**
 * The common start of the command paths that the tests hold or let fail.
 */
const befehl = '/api/command/veranstaltungen/funkprotokoll';

async function funkprotokoll(page: Page, benutzer: string): Promise<void> {
  await anmelden(page, benutzer);
  await page.getByRole('button', { name: 'SV Ostwind – TSG Hafenstadt' }).click();
  await menue(page, 'Funkprotokollierung');
  // Once this case is in sight the list has loaded, and a test can act on it.
  await expect(page.getByRole('button', { name: /^Drehkreuz 4/ })).toBeVisible();
}

/**
 * Takes the page as an argument because some tests work with two. The exact name keeps out fields
 * whose name merely contains the word.
 */
const meldung = (page: Page) => page.getByRole('textbox', { name: 'Meldung', exact: true });

test('a case written down with the keyboard alone is on the next desk at once', async ({ page, newDevice, stage }) => {
  const andere = await newDevice();
  await Promise.all([funkprotokoll(page, 'Martin Osterloh'), funkprotokoll(andere, 'Petra Lindner')]);

  await page.getByRole('button', { name: 'Neuer Fall' }).click();
  // From here on nothing is clicked: each text lands in the right field only if Enter has moved
  // the focus on, from the title to the reporter and then to the message.
  await expect(page.getByRole('textbox', { name: 'Fall' })).toBeFocused();
  await page.keyboard.type('Rauch hinter Tor 7');
  await page.keyboard.press('Enter');
  await page.keyboard.type('Ordnungsdienst Süd');
  await page.keyboard.press('Enter');
  await page.keyboard.type('Ein Mülleimer qualmt.');
  await page.getByRole('slider').press('ArrowRight');
  // The focus is on the slider now, so the shortcut has to work outside the text fields too.
  // Afterwards the message field is empty and has the focus again for the next line.
  await page.keyboard.press('Control+Enter');
  await expect(meldung(page)).toHaveValue('');
  await expect(meldung(page)).toBeFocused();

  const fall = andere.getByRole('button', { name: /^Rauch hinter Tor 7/ });
  await expect(fall).toContainText('Ordnungsdienst Süd: Ein Mülleimer qualmt.');
  // A minute may pass between saving and looking, so 9 is as right as 10.
  await expect(fall).toContainText(/noch (9|10) min/);
  await expect
    .poll(() => stage.world.funkprotokollFaelle.at(-1))
    .toMatchObject({ erinnerung_in_minuten: 10, ist_abgeschlossen: false });
});

test('no line is lost while a save hangs or fails, and none is there twice', async ({ page, stage }) => {
  await funkprotokoll(page, 'Martin Osterloh');
  await page.getByRole('button', { name: 'Neuer Fall' }).click();
  await page.getByRole('textbox', { name: 'Fall' }).fill('Rauch hinter Tor 7');
  await meldung(page).fill('Ein Mülleimer qualmt.');
  // The case hangs until release(), and the first message sent after it gets the 503. So one line
  // goes through both troubles while the next is being typed.
  const fallErfassen = stage.hold(`${befehl}/fall/erfassen`);
  await stage.order({ path: `${befehl}/eintrag/erfassen`, status: 503 });
  await meldung(page).press('Control+Enter');
  // Typed without a click: the field has to be empty and focused again although the case is still
  // being saved.
  await page.keyboard.type('Es brennt.');
  fallErfassen.release();
  await expect(page.getByText('Nicht gesendet', { exact: true })).toBeVisible();
  await expect(meldung(page)).toHaveValue('Es brennt.');

  await page.getByRole('button', { name: 'Eintragen' }).click();
  await expect(meldung(page)).toHaveValue('');
  const ungesendet = page.getByText('Nicht gesendet', { exact: true });
  // Sending the second line must not take away the mark of the first, which still waits to be
  // repeated.
  await expect(ungesendet).toBeVisible();
  await page.getByRole('button', { name: 'Erneut senden' }).click();
  await expect(ungesendet).toBeHidden();

  // The texts of one case in the order of their arrival at the stage.
  const texte = (fallId: string) =>
    stage.world.funkprotokollEintraege.filter(({ fall_id }) => fall_id === fallId).map(({ text }) => text);
  const faelle = () => stage.world.funkprotokollFaelle.filter(({ titel }) => titel === 'Rauch hinter Tor 7');
  // One inner list means that the case exists once; a case created twice would give two. 'Es
  // brennt.' comes first because the other line arrived only when it was sent again, and each of
  // them is there once.
  await expect
    .poll(() => faelle().map(({ fall_id }) => texte(fall_id)))
    .toEqual([['Es brennt.', 'Ein Mülleimer qualmt.']]);

  // Whoever reads that something has failed must not take it for the line that has arrived.
  await stage.order({ path: `${befehl}/fall/erinnerung`, status: 503 });
  await meldung(page).fill('Gelöscht.');
  await page.getByRole('button', { name: 'Eintragen' }).click();
  // The message itself gets through and only the reminder fails, so the notice has to name the
  // reminder and its case.
  await expect(page.getByText('Neu erinnern an: Rauch hinter Tor 7')).toBeVisible();
});

test('an answer moves no command that a finger is on its way to', async ({ page }) => {
  await funkprotokoll(page, 'Martin Osterloh');
  await page.getByRole('button', { name: 'Neuer Fall' }).click();
  await page.getByRole('textbox', { name: 'Fall' }).fill('Rauch am Tor');
  await page.getByRole('textbox', { name: 'Meldung', exact: true }).fill('Nur Dampf.');
  const fertig = page.getByRole('button', { name: 'Fertig, neuer Fall' });
  const vorher = await fertig.boundingBox();
  await page.getByRole('button', { name: 'Zwischenspeichern' }).click();
  // This text shows that the answer has reached the page. Without the wait, the old position could
  // be compared with itself.
  await expect(page.getByText('Du änderst eine Meldung')).toBeVisible();
  // The whole box is compared, place and size, so a shift by a single pixel counts.
  await expect.poll(() => fertig.boundingBox()).toEqual(vorher);
});

test('the next case takes the very first letter while the last one is on its way', async ({ page, stage }) => {
  await funkprotokoll(page, 'Martin Osterloh');
  await page.getByRole('button', { name: 'Neuer Fall' }).click();
  const titel = page.getByRole('textbox', { name: 'Fall' });
  await titel.fill('Rauch hinter Tor 7');
  // Nothing releases this hold, so the first case is still on its way when the next one begins.
  stage.hold(`${befehl}/fall/erfassen`);
  await meldung(page).fill('Ein Mülleimer qualmt.');
  await meldung(page).press('Control+Enter');
  // The locked title shows that the page has begun to save the case.
  await expect(titel).not.toBeEditable();
  await meldung(page).fill('Es brennt.');
  // Before the next frame, as a fast hand on the keyboard can be.
  await page.getByRole('button', { name: 'Fertig, neuer Fall' }).evaluate(async (button: HTMLElement) => {
    button.click();
    // Awaiting null gives way to microtasks alone, not to timers or a new frame. A focus that is
    // set only with the next frame would come too late for the letter.
    for (let i = 0; i < 50; i++) {
      await null;
    }
    // The text goes to whatever has the focus at this moment, as a key press would. If that is
    // still the old message field, the title stays without its 'S'.
    document.execCommand('insertText', false, 'S');
  });
  await expect(titel).toHaveValue('S');
});

test('a text sent before the page has caught up leaves its field', async ({ page, stage }) => {
  await funkprotokoll(page, 'Martin Osterloh');
  await page.getByRole('button', { name: /^Drehkreuz 4/ }).click();
  // Everything runs in one go inside the browser, so the page cannot redraw between sending and
  // typing on. A field emptied only later would lose 'Gelöscht.', and one not emptied would hold
  // both texts.
  await meldung(page).evaluate((feld: HTMLElement) => {
    feld.focus();
    document.execCommand('insertText', false, 'Es brennt.');
    // The event has to bubble so that a listener further up in the page hears it too.
    feld.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', ctrlKey: true, bubbles: true }));
    document.execCommand('insertText', false, 'Gelöscht.');
  });
  await expect(meldung(page)).toHaveValue('Gelöscht.');
  // What counts is the text at the moment of the shortcut, without the word typed after it.
  await expect.poll(() => stage.world.funkprotokollEintraege.at(-1)?.text).toBe('Es brennt.');
});

test('a new case begins empty, and the one left unsaved waits in the list', async ({ page }) => {
  await funkprotokoll(page, 'Martin Osterloh');
  await page.getByRole('button', { name: 'Neuer Fall' }).click();
  const titel = page.getByRole('textbox', { name: 'Fall' });
  await titel.fill('Rauch hinter Tor 7');
  // Without the banner, the name would also fit 'Fertig, neuer Fall', since names match in part
  // and in any case.
  await page.getByRole('banner').getByRole('button', { name: 'Neuer Fall' }).click();
  await expect(titel).toBeFocused();
  await page.keyboard.type('Schlüssel verloren');
  await expect(titel).toHaveValue('Schlüssel verloren');
  // One step back has to reach the list although two new cases were opened one after the other.
  await page.goBack();
  await expect(page.getByRole('button', { name: /^Schlüssel verloren/ })).toContainText('Nicht gesendet');
  await page.getByRole('button', { name: /^Rauch hinter Tor 7/ }).click();
  await expect(titel).toHaveValue('Rauch hinter Tor 7');
});

test('the menu leads to an unsent case of another event', async ({ page }) => {
  await funkprotokoll(page, 'Martin Osterloh');
  await page.getByRole('button', { name: 'Neuer Fall' }).click();
  await page.getByRole('textbox', { name: 'Fall' }).fill('Rauch hinter Tor 7');
  await page.goBack();
  await menue(page, 'Veranstaltung wechseln');
  await page.getByRole('button', { name: 'Sommerkonzert am Wasser' }).click();
  await expect(page.getByRole('heading', { name: 'Sommerkonzert am Wasser' })).toBeVisible();

  const oeffnen = async () => {
    // The number counts what is unsent. It still has to be 1 at the second call, so changing the
    // event must not lose the case.
    await menue(page, 'Nicht gesendet (1)');
    await page.locator('ion-action-sheet').getByRole('button', { name: 'Rauch hinter Tor 7' }).click();
    await page.getByRole('button', { name: 'Öffnen', exact: true }).click();
  };
  // The first way leads to the event, as with its tasks.
  await oeffnen();
  await expect(page.getByRole('heading', { name: 'SV Ostwind – TSG Hafenstadt' })).toBeVisible();
  await oeffnen();
  await expect(page.getByRole('textbox', { name: 'Fall' })).toHaveValue('Rauch hinter Tor 7');
});

test('two people at one case hear of each other', async ({ page, newDevice, stage }) => {
  const andere = await newDevice();
  await Promise.all([funkprotokoll(page, 'Martin Osterloh'), funkprotokoll(andere, 'Petra Lindner')]);
  for (const seite of [page, andere]) {
    await seite.getByRole('button', { name: /^Drehkreuz 4/ }).click();
  }
  const titel = page.getByRole('textbox', { name: 'Fall' });
  // This title is changed but not saved, so it conflicts with the one that the colleague saves
  // next.
  await titel.fill('Drehkreuz 4 klemmt wieder');
  await andere.getByRole('textbox', { name: 'Fall' }).fill('Drehkreuz 4 läuft');
  await andere.getByRole('button', { name: 'Eintragen' }).click();
  await expect(page.getByText('Inzwischen hat jemand geschrieben:')).toBeVisible();
  // The colleague's title is only offered; the user's own text stays in the field until it is
  // given up with 'Übernehmen'.
  await expect(titel).toHaveValue('Drehkreuz 4 klemmt wieder');
  await page.getByRole('button', { name: 'Übernehmen' }).click();
  await expect(titel).toHaveValue('Drehkreuz 4 läuft');

  await andere.locator('ion-segment-button', { hasText: 'Meldungen' }).click();
  await andere.getByRole('button', { name: 'Abschließen' }).click();
  const abgeschlossen = page.getByText('Der Fall ist abgeschlossen.');
  await expect(abgeschlossen).toBeVisible();
  // The notice has to be there in both views of the case, so it is looked for again after the
  // change.
  await page.locator('ion-segment-button', { hasText: 'Meldungen' }).click();
  await expect(abgeschlossen).toBeVisible();

  await page.locator('ion-segment-button', { hasText: 'Erfassen' }).click();
  // This message is unsent when the colleague deletes the case, and it must survive that.
  await meldung(page).fill('Techniker fährt ab.');
  await andere.getByRole('button', { name: 'Löschen' }).click();
  await andere.getByRole('button', { name: 'Ja' }).click();
  await expect(andere.getByText('Der Fall ist gelöscht.')).toBeVisible();
  await expect(page.getByText('Der Fall ist inzwischen gelöscht.')).toBeVisible();
  await page.getByRole('button', { name: 'Eintragen' }).click();
  // Sending the message brings the deleted case back. Its title is the colleague's 'Drehkreuz 4
  // läuft', because the user's own was given up above.
  await expect
    .poll(() => [stage.world.funkprotokollFaelle.at(-1)?.titel, stage.world.funkprotokollEintraege.at(-1)?.text])
    .toEqual(['Drehkreuz 4 läuft', 'Techniker fährt ab.']);
});

test('the correction of an entry that a colleague deletes meanwhile stays in reach', async ({ page, stage }) => {
  await funkprotokoll(page, 'Martin Osterloh');
  const fall = page.getByRole('button', { name: /^Drehkreuz 4/ });
  const ungesendet = page.getByText('Korrektur nicht gesendet');
  // The test relies on the world's first entry belonging to the case 'Drehkreuz 4' and to the
  // first event, as the page opens that case and looks for this text.
  const [{ eintrag_id, fall_id, text }] = stage.world.funkprotokollEintraege;
  const { veranstaltung_id } = stage.world.veranstaltungen[0];
  await fall.click();
  await page.locator('ion-segment-button', { hasText: 'Meldungen' }).click();
  await page.getByRole('button', { name: text }).click();
  await expect(meldung(page)).toHaveValue(text); // filled before that, the field holds both
  await meldung(page).fill('Es klemmt seit 17 Uhr.');
  const body = { veranstaltung_id, fall_id, eintrag_id };
  // The deletion is ordered at the stage in the colleague's name, so no second browser is needed.
  // It comes while the correction stands in the field unsent.
  await stage.order({ command: 'postFunkprotokollEintragEntfernen', user: 'Lindner', body });
  await page.goBack();
  await fall.click();
  // The entry is still listed with its old text, and the mark is searched for inside that same
  // button.
  await page.getByRole('button', { name: text }).filter({ has: ungesendet }).click();
  await expect(meldung(page)).toHaveValue('Es klemmt seit 17 Uhr.');
  await page.getByRole('button', { name: 'Korrektur eintragen' }).click();
  // Looking for the old id shows that the deleted entry itself is there again with the new text,
  // and not a new entry beside it.
  await expect
    .poll(() => stage.world.funkprotokollEintraege.find((each) => each.eintrag_id === eintrag_id)?.text)
    .toBe('Es klemmt seit 17 Uhr.');
});

test('a search finds a case by what was said long ago, also among the closed ones', async ({ page }) => {
  await funkprotokoll(page, 'Martin Osterloh');
  const suche = page.getByPlaceholder('Fall suchen');
  // The word stands in a message and not in the title, so the row has to show the line that was
  // found.
  await suche.fill('unterwegs');
  await expect(page.getByRole('button', { name: /^Drehkreuz 4/ })).toContainText('Ist unterwegs, etwa 10 Minuten.');
  await suche.fill('ohne Strom');
  // The hits under the other tab are counted in the hint, so an empty list does not pass for no
  // result at all.
  await expect(page.getByText('Hier ist kein Treffer, aber 1 unter „Abgeschlossen“.')).toBeVisible();
  await page.locator('ion-segment-button', { hasText: 'Abgeschlossen (1)' }).click();
  await expect(page.getByRole('button', { name: /^Stromausfall/ })).toContainText('Kiosk 11 ohne Strom');
});

test('a hand-over says whether incident management has the case', async ({ page, stage }) => {
  await funkprotokoll(page, 'Martin Osterloh');
  await page.getByRole('button', { name: /^Rauchgeruch/ }).click();
  await page.locator('ion-segment-button', { hasText: 'Meldungen' }).click();
  const uebergeben = page.getByRole('button', { name: 'An Incident-Management' });
  // The first hand-over fails at the incident path, and the page must not claim that the incident
  // has been passed on.
  await stage.order({ path: '/api/incidents/command', status: 503 });
  await uebergeben.click();
  await expect(page.getByText('Die Aktion konnte nicht übertragen werden.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();

  await page.locator('ion-segment-button', { hasText: 'Erfassen' }).click();
  // The message is typed but not sent when the view changes. The hand-over has to send it first,
  // and that sending meets the failure ordered below.
  await meldung(page).fill('Jetzt brennt es!');
  await page.locator('ion-segment-button', { hasText: 'Meldungen' }).click();
  await stage.order({ path: `${befehl}/eintrag/erfassen`, status: 503 });
  await uebergeben.click();
  await expect(page.getByText('Eine Meldung ist nicht angekommen.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: 'Erneut senden' }).click();
  await expect(page.getByText('Nicht gesendet', { exact: true })).toBeHidden();

  await uebergeben.click();
  await expect(page.getByText('Der Incident wurde ans Incident-Management weiter gegeben.')).toBeVisible();
  // The description is the line that got stuck before, so the hand-over took the message only
  // after it had arrived.
  await expect.poll(() => stage.world.incidents.at(-1)).toMatchObject({ beschreibung: 'Jetzt brennt es!' });
});

test('the whole log leaves the browser as a file, also of an event that has just ended', async ({ page, stage }) => {
  await funkprotokoll(page, 'Martin Osterloh');
  const aktuelle = '/api/query/veranstaltungen/aktuelle';
  // With an empty list of current events, this one counts as ended, although the page still has it
  // open.
  await stage.order({ path: aktuelle, answer: [] });
  const { veranstaltung_id } = stage.world.veranstaltungen[0];
  const content = { entity_type: 'VER.VERANST', entity: JSON.stringify({ veranstaltung_id }) };
  // The wait begins before the notification that sets off the request, or a quick answer could
  // slip past.
  const geladen = page.waitForResponse((response) => response.url().endsWith(aktuelle));
  await stage.order({ notify: { notification_type: 'READMODEL.UPDATED', content } });
  // Only when the body has arrived completely can the page know the empty list.
  await (await geladen).finished();
  await page.getByRole('button', { name: 'Weitere Befehle' }).click();
  // As with the answer above, the wait has to stand before the click that starts the download.
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Export als Excel' }).click();
  // Blanks in the name of the event become underscores, while the dash stays as it is.
  expect((await download).suggestedFilename()).toBe('SV_Ostwind_–_TSG_Hafenstadt_funkprotokoll.xls');
});
