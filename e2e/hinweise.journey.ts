/*
 * Checks on a narrow phone screen that notices do not get in the way of work: not of typing, not
 * of open dialogs and not of the commands of a screen. Messages are sent through the stage to the
 * listening page, and a failed deletion supplies a notice that stays. Whether something is covered
 * is tested with trial clicks, and whether it has moved by comparing its box before and after.
 */
import type { Locator, Page } from '@playwright/test';
import type { Stage } from '../local-stage/stage.ts';
import { anmelden, expect, funkloch, menue, test } from './journey.ts';

test.use({ viewport: { width: 360, height: 740 } });

/**
 * The sender becomes the name of the dialog in which the message is shown, and a test below finds
 * it by that.
 */
const mitteilung = (text: string) => ({
  notify: { notification_type: 'KOMMUNIKATION.MITTEILUNG', content: { absender: 'Leitstelle', text } },
});

/** Types as a phone's keyboard does: it writes the word in hand anew with each letter. */
async function tippen(page: Page, wort: string): Promise<void> {
  // The ordinary keyboard of the test sends keys and has no composition, so this speaks to
  // Chromium directly.
  const keyboard = await page.context().newCDPSession(page);
  for (let laenge = 1; laenge <= wort.length; laenge++) {
    const text = wort.slice(0, laenge);
    // For 'Tor' this sends 'T', 'To' and 'Tor', each in place of the one before. A notice that
    // takes the focus in between would break the word off.
    await keyboard.send('Input.imeSetComposition', { text, selectionStart: laenge, selectionEnd: laenge });
  }
  // This ends the composition and leaves the finished word in the field.
  await keyboard.send('Input.insertText', { text: wort });
}

/**
 * Ends with the notice of a failed deletion on the screen, from which two tests start. The failure
 * is ordered before the deletion is confirmed.
 */
async function loeschenScheitert(page: Page, stage: Stage): Promise<void> {
  await anmelden(page, 'Petra Lindner');
  await page.getByRole('button', { name: 'SV Ostwind – TSG Hafenstadt' }).click();
  await page.getByRole('tab', { name: 'Mitteilungen' }).click();
  await page.locator('ion-segment-button', { hasText: 'Gesendet' }).click();
  await stage.order({ path: '/api/command/kommunikation/mitteilungen/loeschen', status: 503 });
  await page.getByRole('button', { name: 'Mitteilung löschen' }).first().click();
  await page.getByRole('button', { name: 'Ja' }).click();
}

test('a text typed at full speed through ten messages is complete', async ({ page, stage }) => {
  await anmelden(page, 'Martin Osterloh');
  await page.getByRole('button', { name: 'SV Ostwind – TSG Hafenstadt' }).click();
  await menue(page, 'Funkprotokollierung');
  await page.getByRole('button', { name: 'Neuer Fall' }).click();
  const meldung = page.getByRole('textbox', { name: 'Meldung', exact: true });
  await meldung.click();
  // A message sent before the page listens would not arrive, and the loop would wait for it in
  // vain.
  await expect.poll(() => stage.listeners).toBe(1);

  const worte = 'Die Feuerwehr meldet: kein Brand hinter Tor 7, nur Dampf'.split(' ');
  const hinweis = page.getByRole('alertdialog');
  for (const [index, wort] of worte.entries()) {
    // Not awaited yet, so that the message can come in the middle of the word.
    const kommt = stage.order(mitteilung(`Nachricht ${index}`));
    // Odd words come as from a phone's keyboard, even ones key by key.
    await (index % 2 ? tippen(page, wort) : page.keyboard.type(wort));
    await kommt;
    await expect(hinweis).toBeVisible();
    // The blank is typed while the notice is in sight. If the notice had taken the focus, the
    // blank would press its button and be lacking in the text.
    await page.keyboard.type(' ');
    // The notices are treated in turn: word 0 leaves its notice open, word 1 closes it with
    // Escape, word 2 with a tap on 'OK', and word 3 leaves it open again.
    if (index % 3 === 1) {
      await page.keyboard.press('Escape');
    } else if (index % 3 === 2) {
      await hinweis.getByRole('button', { name: 'OK' }).click();
    }
  }
  // Each word was followed by a blank, so the text ends with one.
  await expect(meldung).toHaveValue(`${worte.join(' ')} `);
  await expect(meldung).toBeFocused();
});

test('a notice leaves an opened dialog its commands, and comes back after it', async ({ page, stage }) => {
  await loeschenScheitert(page, stage);
  const fehler = page.locator('ion-toast').getByText('Die Aktion konnte nicht übertragen werden.');
  await expect(fehler).toBeInViewport();

  await expect.poll(() => stage.listeners).toBe(1);
  await page.getByRole('tab', { name: 'Checklisten' }).click();
  await page.getByRole('button', { name: 'Weitere Aktionen für Gastronomie' }).first().click();
  // The message comes while the menu of the function area is open, so it meets the dialog and the
  // older failure at once.
  await stage.order(mitteilung('Bitte Tor 7 offen halten, bis die Feuerwehr wieder abgefahren ist.'));
  await expect(page.getByRole('alertdialog', { name: 'Leitstelle' })).toBeVisible();
  // The older failure has to make way as long as the dialog needs the space.
  await expect(fehler).not.toBeInViewport();
  await page.getByRole('button', { name: 'Funktionsbereich freigeben' }).click();
  await page.getByPlaceholder('Freigabe Grund...').fill('Heute ohne Ausschank');
  await page.getByRole('button', { name: 'Freigeben', exact: true }).click();

  await expect(page.getByRole('button', { name: /^Gastronomie/ }).first()).toContainText('Freigegeben');
  // With the dialog done, the failure that nobody has confirmed is in sight again.
  await expect(fehler).toBeInViewport();
});

test('neither a failure nor a lost connection moves the commands of a screen or lies on them', async ({
  page,
  stage,
}) => {
  await loeschenScheitert(page, stage);
  const fehler = page.locator('ion-toast:not(.passing)').getByRole('button', { name: 'OK' });
  const istFrei = async (befehl: Locator) => {
    await expect(fehler).toBeInViewport();
    // A trial click makes all the checks of a real one, also that nothing lies on top, but does
    // not press. So the command is shown to be free without being carried out.
    await befehl.click({ trial: true });
  };
  await istFrei(page.getByRole('button', { name: 'Neue Mitteilung' }));
  await page.getByRole('tab', { name: 'Checklisten' }).click();
  await page.getByRole('button', { name: 'Drehkreuze' }).click();
  await page.getByRole('button', { name: 'Drehkreuze laufen frei (Eingang West)' }).click();
  // The notice has an 'OK' of its own, so the button is looked for among the tasks only.
  const ok = page.locator('app-aufgaben').getByRole('button', { name: 'OK', exact: true });
  await istFrei(ok);

  // Measured with the failure in sight. At the end the failure is gone and the lost connection is
  // shown, and the button still has to be in the same place.
  const vorher = await ok.boundingBox();
  await page.context().setOffline(true);
  await expect(page.getByText('Keine Verbindung')).toBeVisible();
  await fehler.click();
  await page.getByText('Keine Verbindung').click({ trial: true });
  await expect.poll(() => ok.boundingBox()).toEqual(vorher);
});

test('a lost connection is in sight also above what covers the screen, and below what is asked there', async ({
  page,
}) => {
  await anmelden(page, 'Martin Osterloh');
  await page.getByRole('button', { name: 'SV Ostwind – TSG Hafenstadt' }).click();
  await page.getByRole('tab', { name: 'Dokumente' }).click();
  await page.getByRole('button', { name: 'Ohne Gruppe' }).first().click();
  await page.getByRole('button', { name: 'Telefonliste' }).click();
  await page.getByLabel('Größe der Anzeige').waitFor();
  await funkloch(page);
  const hinweis = page.getByText('Keine Verbindung');
  // The document covers the screen. Both trial clicks together show that the hint lies above it
  // and yet leaves its controls free.
  await hinweis.click({ trial: true });
  await page.getByLabel('Größe der Anzeige').click({ trial: true });
  await page.getByRole('button', { name: 'Schließen' }).click();

  await menue(page, 'Incident Management');
  await page.getByRole('button', { name: 'Incident melden' }).click();
  await hinweis.click({ trial: true });
  await page.getByRole('button', { name: 'Melden', exact: true }).click({ trial: true });
  const zustaendig = page.locator('ion-modal ion-select', { hasText: 'Zuständig' });
  // The choice opens above the form, and this time the clicks are real: the hint must not catch
  // them, or 'Reinigung' would not be taken over.
  await zustaendig.click();
  await page.locator('ion-action-sheet').getByText('Reinigung').click();
  await expect(zustaendig).toContainText('Reinigung');
});
