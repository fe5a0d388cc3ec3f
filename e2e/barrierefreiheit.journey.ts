/*
 * Walks through the app's screens and has axe examine each of them in the light and the dark
 * variant. The tests bring a screen into the state worth examining, wait until its content is
 * there, and hand it to `pruefe` with a name that appears in the failure. The waiting is
 * essential, because axe judges the page as it stands and would otherwise examine placeholders or
 * the screen before. Findings are soft failures, so one run reports on the screens that follow as
 * well.
 */
import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { anmelden, expect, fotografieren, menue, test } from './journey.ts';

/** Whoever cannot see the screen, or only just, has to get along on it too. */
async function pruefe(page: Page, bildschirm: string): Promise<void> {
  // Light comes first and gets the full set of rules. The page is left dark, which the next call
  // undoes with its own first round.
  for (const variante of ['hell', 'dunkel']) {
    // Swaps the ending of the class alone: one that ends in "-hell" then ends in "-dunkel", and
    // the others stay as they are.
    await page.evaluate((name) => {
      document.body.className = document.body.className.replace(/-(hell|dunkel)\b/, `-${name}`);
    }, variante);
    // If the body had no such class, the replacement would change nothing and both rounds would
    // examine the same colours. This check fails then.
    await expect(page.locator('body')).toHaveClass(new RegExp(`-${variante}\\b`));
    const axe = new AxeBuilder({ page }).options({ resultTypes: ['violations'] });
    // The variants differ in their colours alone.
    const pruefung = variante === 'hell' ? axe : axe.withRules('color-contrast');
    // Examines the page anew at each poll and keeps what is serious or critical. A finding becomes
    // a line with the rule's id and the selectors of its elements, so the comparison with an empty
    // list prints where to look.
    const schwere = async () =>
      (await pruefung.analyze()).violations
        .filter(({ impact }) => impact === 'serious' || impact === 'critical')
        .map(({ id, nodes }) => `${id}: ${nodes.map(({ target }) => target.join(' ')).join(', ')}`);
    // More than once: a colour may still be on its way to the other one.
    await expect.configure({ soft: true }).poll(schwere, `${bildschirm}, ${variante}`).toEqual([]);
  }
}

const verein = 'SV Ostwind – TSG Hafenstadt';

test('the sign-in and the event can be read out and are rich in contrast', async ({ page }) => {
  await page.goto('/');
  // The sign-in screen has to be examined first, as it is gone once `anmelden` has run.
  await expect(page.getByRole('button', { name: 'Anmelden' })).toBeVisible();
  await pruefe(page, 'Anmeldung');

  await anmelden(page, 'Petra Lindner');
  await page.getByRole('button', { name: verein }).waitFor();
  await pruefe(page, 'Veranstaltungen');
  await page.getByRole('button', { name: verein }).click();
  for (const tab of ['Home', 'Aktionen', 'Mitteilungen', 'Dokumente', 'Checklisten']) {
    await page.getByRole('tab', { name: tab }).click();
    // Placeholders have to be gone, or their contrast would be judged instead of the content's.
    // Screens left behind can stay in the document, so just the visible ones count.
    await expect(page.locator('ion-skeleton-text:visible')).toHaveCount(0);
    await pruefe(page, tab);
  }
  await page.getByRole('button', { name: 'Menü' }).click();
  // Both conditions have to hold for the same button, so the menu is open and has marked the
  // current screen before it is examined.
  await page.getByRole('button', { name: 'Home', exact: true }).and(page.locator('[aria-current]')).waitFor();
  await pruefe(page, 'Menü');
});

test('so can checklists, tasks and faults', async ({ page, stage }) => {
  await anmelden(page, 'Petra Lindner');
  await page.getByRole('button', { name: verein }).click();
  await page.getByRole('tab', { name: 'Checklisten' }).click();
  await page.getByRole('button', { name: 'Drehkreuze' }).click();
  await expect(page.getByRole('heading', { name: 'Drehkreuze' })).toBeVisible();
  await pruefe(page, 'Checkliste');
  await page.getByRole('button', { name: 'Drehkreuze laufen frei (Eingang West)' }).click();
  await page.getByRole('button', { name: 'OK', exact: true }).waitFor();
  await pruefe(page, 'Aufgabe');
  await page.getByRole('button', { name: 'Nicht OK' }).click();
  await page.getByRole('textbox', { name: 'Beschreibung' }).waitFor();
  // Ordered before the photo is taken, so that its upload is refused and the picture stays in the
  // unsent state, which has a look and a name of its own.
  await stage.order({ path: '/api/command/veranstaltungen/fehler/bild/hinzufuegen', status: 400 });
  await fotografieren(page, 'Galerie', 1);
  await expect(page.getByRole('button', { name: 'Bild 1 öffnen, nicht gesendet' })).toBeVisible();
  await pruefe(page, 'Fehler');
});

test('so can the screens of the side menu', async ({ page }) => {
  await anmelden(page, 'Petra Lindner');
  await page.getByRole('button', { name: verein }).click();
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: 'Abmelden' }).waitFor();
  // The names are read from the menu itself, so an entry added later is examined without a change
  // here.
  const eintraege = await page.locator('ion-menu nav button').allInnerTexts();
  // Guards the loop below: with an empty list it would run zero times and the test would pass
  // without examining a screen.
  expect(eintraege.length).toBeGreaterThan(10);
  // The first has a journey of its own, the last ends this one, and a change of the tenant takes the others away.
  const wechsel = 'Verein wechseln';
  // Cuts off both ends and moves the change of tenant to the back. From first, A, "Verein
  // wechseln", B, last the loop makes A, B, "Verein wechseln".
  for (const eintrag of [...eintraege.slice(1, -1).filter((each) => each !== wechsel), wechsel]) {
    await menue(page, eintrag);
    // Attached rather than visible, since the menu may be closed again by now. The mark shows that
    // the app has arrived at this entry.
    await expect(page.locator('ion-menu [aria-current]', { hasText: eintrag })).toBeAttached();
    // A lookup by role passes over hidden elements, so the headings of screens left behind do not
    // count. It also fails for a screen with no main heading or with two.
    await expect(page.getByRole('heading', { level: 1 })).toHaveCount(1);
    await expect(page.locator('ion-skeleton-text:visible')).toHaveCount(0);
    await pruefe(page, eintrag);
  }
});

test('so can new messages and tickets, and what is not sent', async ({ page }) => {
  await anmelden(page, 'Petra Lindner');
  await page.getByRole('button', { name: verein }).click();
  await page.getByRole('tab', { name: 'Mitteilungen' }).click();
  await page.getByRole('button', { name: 'Neue Mitteilung' }).click();
  await page.getByRole('switch', { name: 'Alle im Dienstplan' }).click();
  await pruefe(page, 'Neue Mitteilung');
  await page.getByRole('button', { name: 'Zurück' }).click();
  await menue(page, 'Trouble Tickets');
  await page.getByRole('button', { name: 'Neues Ticket' }).click();
  // This text is left unsent on purpose: it fills the list under "Nicht gesendet" and makes the
  // sign-out ask at the end.
  await page.getByRole('textbox', { name: 'Beschreibung' }).fill('Scherben vor Kiosk 4.');
  await pruefe(page, 'Neues Ticket');
  await page.getByRole('button', { name: 'Zurück' }).click();
  await menue(page, 'Nicht gesendet');
  await page.getByRole('button', { name: 'Neues Ticket' }).last().waitFor();
  await pruefe(page, 'Nicht gesendet');
  await page.getByRole('button', { name: 'Abbrechen' }).click();
  await menue(page, 'Abmelden');
  // The question has to be open, as it is the thing examined here and not the screen beneath it.
  await page.getByRole('alertdialog').waitFor();
  await pruefe(page, 'Abmelden');
});

test('so can quality checks', async ({ page }) => {
  await anmelden(page, 'Petra Lindner');
  await page.getByRole('button', { name: verein }).click();
  await menue(page, 'QS-Checks');
  await page.getByRole('link', { name: 'Prüfplan wählen' }).click();
  await page.getByRole('button', { name: 'Sanitäranlagen' }).waitFor();
  await pruefe(page, 'Prüfplan');
  await page.getByRole('button', { name: 'Sanitäranlagen' }).click();
  await page.getByRole('button', { name: 'Ebene 1 Süd' }).waitFor();
  await pruefe(page, 'QS-Checks');
  await page.getByRole('button', { name: 'Ebene 1 Süd' }).click();
  await page.getByRole('button', { name: 'Mangel' }).first().click();
  // Waits for the pressed state, so the colours of a chosen button are examined and not those of
  // an untouched one.
  await page.getByRole('button', { name: 'Mangel', pressed: true }).waitFor();
  await pruefe(page, 'Prüflauf');
  // Without the exact match, a button whose name merely contains the word would fit too.
  await page.getByRole('button', { name: 'Bemerkung', exact: true }).click();
  await page.getByRole('textbox', { name: 'Bemerkung' }).waitFor();
  await pruefe(page, 'Bemerkung');
});

test('so can the screens of incident management', async ({ page }) => {
  await anmelden(page, 'Petra Lindner');
  await page.getByRole('button', { name: verein }).click();
  await menue(page, 'Incident Management');
  for (const tab of ['Abteilung', 'Meine Aufgaben', 'Leitzentrale']) {
    await page.getByRole('tab', { name: tab }).click();
    // Rows of a tab visited before may still be in the document, so the wait is for visible ones.
    await expect(page.locator('app-incident-zeilen:visible').first()).toBeVisible();
    await pruefe(page, tab);
  }
  await page.getByRole('button', { name: 'Kind sucht seine Eltern' }).click();
  await page.getByRole('heading', { name: 'Kind sucht seine Eltern' }).waitFor();
  await pruefe(page, 'Incident');
  await page.getByRole('button', { name: 'Incident melden' }).click();
  await page.getByRole('textbox', { name: 'Was ist passiert?' }).waitFor();
  await pruefe(page, 'Incident melden');
});

test('so can what opens above a screen or behind it', async ({ page }) => {
  await anmelden(page, 'Petra Lindner');
  await page.getByRole('button', { name: verein }).click();
  await page.getByRole('tab', { name: 'Dokumente' }).click();
  await page.getByRole('button', { name: 'Ohne Gruppe' }).first().click();
  await page.getByRole('button', { name: 'Telefonliste' }).click();
  // The text shows up in the viewer once the document is rendered. Before that, an empty frame
  // would be examined.
  await page.locator('.pdfViewer').getByText('Telefonliste').waitFor();
  await pruefe(page, 'Dokument');
  await page.getByRole('button', { name: 'Schließen' }).click();

  await menue(page, 'Funkprotokollierung');
  // Matches the start of the name, whatever follows it on the button.
  await page.getByRole('button', { name: /^Drehkreuz 4/ }).click();
  await page.getByRole('textbox', { name: 'Wer meldet?' }).waitFor();
  await pruefe(page, 'Fall');
  await page.locator('ion-segment-button', { hasText: 'Meldungen' }).click();
  await page.getByRole('button', { name: 'Neu erinnern' }).click();
  await page.getByRole('dialog', { name: 'Erneut erinnern in' }).waitFor();
  await pruefe(page, 'Erinnerung');
  // The dialog is answered first, so that going back leaves the case and not just the dialog.
  await page.getByRole('button', { name: '15 Minuten' }).click();
  await page.goBack();

  await menue(page, 'Einlasskontrolle');
  await page.getByRole('link', { name: 'Einstellungen' }).click();
  await page.getByRole('button', { name: 'Modus' }).waitFor();
  await pruefe(page, 'Einstellungen der Einlasskontrolle');
  await page.goBack();

  await menue(page, 'Incident Management');
  // The filter is widened first, so the incident is found whoever it belongs to.
  await page.locator('ion-segment-button', { hasText: 'Alle' }).click();
  await page.getByRole('button', { name: 'Scherben vor dem Kiosk' }).first().click();
  await page.getByRole('button', { name: 'Bild 1 öffnen' }).click();
  // The dialog can open before its picture is there, so the picture itself is awaited.
  await page.locator('ion-modal img').first().waitFor();
  await pruefe(page, 'Bild');
});
