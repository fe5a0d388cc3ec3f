/*
 * Plays the life of an incident from report to closing, and the cases where two people, a lost
 * answer or a failed request get in each other's way. `incidents` brings a page to the lists, and
 * `melden` and `waehlen` do the tapping that several journeys share. The other person is either a
 * further device or an order to the stage in somebody else's name. Outcomes are read from the
 * screen and, where it matters what the server holds, from `stage.world`.
 */
import type { Page } from '@playwright/test';
import { abteilungenOf } from '../local-stage/world-incidents.ts';
import { anmelden, antwortVerlieren, expect, fotografieren, menue, test } from './journey.ts';

const titel = 'Rolltor klemmt auf halber Höhe';

async function incidents(page: Page, benutzer: string): Promise<void> {
  await anmelden(page, benutzer);
  await page.getByRole('button', { name: 'SV Ostwind – TSG Hafenstadt' }).click();
  await menue(page, 'Incident Management');
}

/**
 * Matches a part of the label, so "Verlauf" still finds the tab once it reads "Verlauf (1)".
 */
const reiter = (page: Page, name: string) => page.locator('ion-segment-button', { hasText: name });

/**
 * The field is found by a part of its text, the entry only by its whole text, so that a longer
 * entry containing the same words is not taken instead.
 */
async function waehlen(page: Page, feld: string, eintrag: string) {
  await page.locator('ion-select', { hasText: feld }).click();
  await page.locator('ion-action-sheet').getByText(eintrag, { exact: true }).click();
}

/**
 * Returns right after the tap on "Melden" without waiting for an outcome, because one caller
 * expects success and another a failure. The name has to be exact there, since "Incident melden"
 * contains it too.
 */
async function melden(page: Page, abteilung: string) {
  await page.getByRole('button', { name: 'Incident melden' }).click();
  await page.getByRole('textbox', { name: 'Was ist passiert?' }).fill(titel);
  await fotografieren(page, 'Galerie', 1);
  await waehlen(page, 'Zuständig', abteilung);
  await page.getByRole('button', { name: 'Melden', exact: true }).click();
}

test('an incident is reported, delegated, worked on by two at the same time, done and closed', async ({
  page: leitstand,
  newDevice,
}) => {
  const [zentrale, techniker] = [await newDevice(), await newDevice()];
  // The three can sign in side by side, as each waits for the hub on its own page. All of them
  // listen before the first report is made.
  await Promise.all([
    incidents(leitstand, 'Martin Osterloh'),
    incidents(zentrale, 'Petra Lindner'),
    incidents(techniker, 'Tarek Yildiz'),
  ]);
  const eintrag = (page: Page) => page.getByRole('button', { name: titel });
  const meldung = (page: Page) => page.getByRole('textbox', { name: 'Meldung' });

  await melden(leitstand, 'Haustechnik');
  await expect(eintrag(leitstand)).toBeVisible();

  await reiter(zentrale, 'Alle').click();
  await eintrag(zentrale).click();
  await expect(zentrale.getByRole('button', { name: 'Bild 1 öffnen' })).toBeVisible();
  await waehlen(zentrale, 'Delegiert an', 'Türen und Schlösser');
  await zentrale.getByRole('button', { name: 'Speichern' }).click();
  await expect(
    zentrale.getByText('Der Incident wurde gespeichert und an Abteilung Haustechnik delegiert'),
  ).toBeVisible();
  await reiter(zentrale, 'Verlauf').click();
  // Left unsent on purpose: the technician's message comes in while this draft stands in the
  // field, and the draft has to survive it.
  await meldung(zentrale).fill('Schlüssel liegt bei');

  // Nothing is tapped on this device before, so the notice has to come by itself. It is closed
  // first because the list lies behind it.
  await expect(techniker.getByText('Delegiert an: Türen und Schlösser')).toBeVisible();
  await techniker.getByRole('button', { name: 'OK' }).click();
  await eintrag(techniker).click();
  await techniker.getByRole('button', { name: 'Übernehmen' }).click();
  await expect(techniker.getByRole('button', { name: 'Abgeben' })).toBeVisible();
  await reiter(techniker, 'Verlauf').click();
  await meldung(techniker).fill('Wo ist der Schlüssel?');
  await techniker.getByRole('button', { name: 'Meldung senden' }).click();

  await expect(zentrale.getByText('Wo ist der Schlüssel?')).toBeVisible();
  // Checked only after the other message has shown up, as before that the draft was not yet at
  // risk.
  await expect(meldung(zentrale)).toHaveValue('Schlüssel liegt bei');
  await meldung(zentrale).fill('Schlüssel liegt bei mir');
  await zentrale.getByRole('button', { name: 'Meldung senden' }).click();
  await expect(techniker.getByText('Schlüssel liegt bei mir')).toBeVisible();

  // This "OK" belongs to the incident and not to a notice: it is what the control room reads as
  // "Tarek Yildiz meldet OK."
  await techniker.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(zentrale.getByText('Tarek Yildiz meldet OK.')).toBeVisible();
  await zentrale.getByRole('button', { name: 'Abschließen' }).click();
  await expect(techniker.getByText('Abgeschlossen', { exact: true })).toBeVisible();

  await reiter(zentrale, 'Überblick').click();
  await zentrale.getByRole('button', { name: 'Wechseln' }).click();
  await expect(zentrale).toHaveURL(/\/veranstaltung-auswaehlen$/);
});

test('a choice not yet saved outlives a message, the way back and what somebody else decides', async ({
  page,
  stage,
}) => {
  await incidents(page, 'Petra Lindner');
  await page.getByRole('button', { name: 'Kind sucht seine Eltern' }).click();
  await waehlen(page, 'Zuständig', 'Sanitätsdienst');
  // The address of the open incident ends with its id, which is how the matching entry of the
  // world is found. This works only while that screen is open, so it has to come before any step
  // back.
  const { incident_id, mandant_id, veranstaltung_id } = stage.world.incidents.find((each) =>
    page.url().endsWith(each.incident_id),
  )!;
  const osterloh = (command: string, body: object) =>
    stage.order({ command, user: 'Osterloh', body: { incident_id, ...body } });
  await osterloh('postIncidentMeldungErfassen', { meldung_id: 'M', text: 'Emil hat Durst.' });
  await expect(reiter(page, 'Verlauf (1)')).toBeVisible();

  const frage = page.getByRole('alertdialog', { name: 'Nicht gespeichert' });
  // Both ways out are tried, the button of the app and the history of the browser. They are
  // functions so that each step is taken in its own round, after the question of the round before
  // has gone.
  for (const zurueck of [() => page.getByRole('button', { name: 'Zurück' }).click(), () => page.goBack()]) {
    await zurueck();
    await frage.getByRole('button', { name: 'Nein' }).click();
    await expect(frage).toBeHidden();
  }
  const [{ abteilung }] = abteilungenOf({ mandant_id });
  // Somebody else now decides on the same field that is still unsaved here: Haustechnik on the
  // server, Sanitätsdienst on the screen.
  await osterloh('postIncidentAktualisieren2', {
    aktualisieren_request: {
      veranstaltung_id,
      ist_veranstaltungsrelevant: false,
      ist_verantwortlichkeit_zentrale: false,
      verantwortlichkeit_funktionsbereich_id: abteilung.funktionsbereich_id,
    },
  });
  await expect(page.getByRole('alert').getByText('Haustechnik')).toBeVisible();
  await page.getByRole('button', { name: 'Meine behalten' }).click();
  await page.getByRole('button', { name: 'Speichern' }).click();
  await expect(page.getByText('gespeichert und an Abteilung Sanitätsdienst delegiert')).toBeVisible();
  // With the choice saved, the same step back that raised the question above has to lead straight
  // to the list.
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Leitzentrale', level: 1 })).toBeVisible();
});

test('nothing is called failed that the server has taken, and nobody is asked about their own decision', async ({
  page,
  stage,
}) => {
  // Kept in the test and raised from the page through `zaehlen`. It counts changes of the page
  // while an error toast stands there, not toasts, so only zero or not zero has a meaning.
  let fehler = 0;
  await page.exposeFunction('zaehlen', () => fehler++);
  await incidents(page, 'Petra Lindner');
  await page.getByRole('button', { name: 'Kind sucht seine Eltern' }).click();
  // A toast can be gone again before the end of the journey, so the page is watched all along
  // instead of being looked at once. The observer lives in the current document and would be lost
  // with a reload, which is why it is set up after signing in.
  await page.evaluate(() =>
    new MutationObserver(() => document.querySelector('.errorToast') && Reflect.get(window, 'zaehlen')()).observe(
      document.body,
      { childList: true, subtree: true },
    ),
  );
  // The server carries out saving and closing, but the page sees a broken request. The app
  // therefore has to learn of the success in another way than by the answer.
  await page.route(/incident.(aktualisieren2|abschliessen)$/, antwortVerlieren);
  await stage.order({ answers: 'first' });

  const speichern = page.getByRole('button', { name: 'Speichern' });
  await waehlen(page, 'Zuständig', 'Sanitätsdienst');
  await speichern.click();
  // Chosen before the first save is confirmed. The confirmation for Sanitätsdienst must not undo
  // this choice, or the second save would not name Haustechnik.
  await waehlen(page, 'Zuständig', 'Haustechnik');
  await expect(page.getByText('gespeichert und an Abteilung Sanitätsdienst delegiert')).toBeVisible();
  await speichern.click();
  await expect(page.getByText('gespeichert und an Abteilung Haustechnik delegiert')).toBeVisible();

  await page.getByRole('button', { name: 'Abschließen' }).click();
  await expect(page.getByRole('button', { name: 'Wieder öffnen' })).toBeEnabled();
  expect(fehler).toBe(0);
});

test('a report above the screen is dropped on request, and the screen below is there again for everybody', async ({
  page,
}) => {
  await incidents(page, 'Martin Osterloh');
  const feld = page.getByRole('textbox', { name: 'Was ist passiert?' });
  await page.getByRole('button', { name: 'Incident melden' }).click();
  await feld.fill(titel);
  // The check at the start of the second round is the one for "Nein": the text must still be there
  // after the first attempt to close. Only "Ja" then drops it.
  for (const antwort of ['Nein', 'Ja']) {
    await expect(feld).toHaveValue(titel);
    await page.getByRole('button', { name: 'Schließen' }).click();
    await page.getByRole('button', { name: antwort }).click();
  }
  // By its role, as a screen reader finds it.
  await page.getByRole('button', { name: 'Incident melden' }).click();
  await expect(feld).toHaveValue('');
});

test('a report that fails at the first try keeps everything and is sent once at the second', async ({
  page,
  stage,
}) => {
  await incidents(page, 'Martin Osterloh');
  await stage.order({ path: '/api/incidents/command/incident/anlegen2', status: 503 });
  await melden(page, 'Haustechnik');
  await expect(page.getByText('Die Aktion konnte nicht übertragen werden.')).toBeVisible();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(page.getByRole('textbox', { name: 'Was ist passiert?' })).toHaveValue(titel);

  await page.getByRole('button', { name: 'Melden', exact: true }).click();
  await expect(page.getByRole('button', { name: titel })).toHaveCount(1);
  // One entry with one picture gives [1]. A report sent twice would give [1, 1], and one that lost
  // its photo [0].
  await expect
    .poll(() => stage.world.incidents.filter((each) => each.titel === titel).map((each) => each.bilder_ids.length))
    .toEqual([1]);
});

test('a report that fails while the next one is being written takes nothing of that, and waits for its turn', async ({
  page,
  stage,
}) => {
  const feld = page.getByRole('textbox', { name: 'Was ist passiert?' });
  const senden = page.getByRole('button', { name: 'Melden', exact: true });
  // Reads `vorher`, which is set further down, so it may be called only after that line. What the
  // world held at the start is cut off, which leaves the new titles in the order of their arrival.
  const gemeldete = () => stage.world.incidents.slice(vorher).map((each) => each.titel);
  await incidents(page, 'Martin Osterloh');
  const vorher = stage.world.incidents.length;
  // Holds the first report in the air until `scheitern` is called, so that the failure comes
  // exactly while the second one is being written.
  const { promise: funkloch, resolve: scheitern } = Promise.withResolvers<void>();
  // Only one request is caught, and it is dropped without reaching the server. The later ones go
  // through.
  await page.route('**/incident/anlegen2', (route) => funkloch.then(() => route.abort()), { times: 1 });
  await page.getByRole('button', { name: 'Incident melden' }).click();
  await feld.fill('Person gestürzt');
  await senden.click();
  // Leaving earlier could mean leaving before the report is on its way.
  await page.getByRole('button', { name: 'Wird gesendet' }).waitFor();
  await page.goBack();
  await menue(page, 'Incident Management');
  await page.getByRole('button', { name: 'Incident melden' }).click();
  await feld.fill('Licht aus in Block C');
  scheitern();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await senden.click();
  // Had the failed report overwritten the form, its title would stand here instead. It is offered
  // again only when the form is opened next.
  await expect.poll(gemeldete).toEqual(['Licht aus in Block C']);
  await page.getByRole('button', { name: 'Incident melden' }).click();
  await expect(feld).toHaveValue('Person gestürzt');
  await senden.click();
  await expect.poll(gemeldete).toEqual(['Licht aus in Block C', 'Person gestürzt']);
});

test('two who change the same description are asked whose counts', async ({ page, stage }) => {
  await incidents(page, 'Petra Lindner');
  await page.getByRole('button', { name: 'Kind sucht seine Eltern' }).click();
  await page.getByRole('button', { name: 'Weitere Befehle' }).click();
  await page.getByRole('button', { name: 'Incident bearbeiten' }).click();
  await page.getByRole('textbox', { name: 'Beschreibung' }).fill('Er heißt Emil.');
  // This is the entry of the world itself and no copy, so the check at the end reads from it what
  // the server has changed in the meantime.
  const incident = stage.world.incidents.find((each) => page.url().endsWith(each.incident_id))!;
  const body = { ...incident, ort: 'Block D', beschreibung: 'Die Mutter ist unterwegs.' };
  await stage.order({ command: 'postIncidentTitelUndBeschreibungSetzen', user: 'Osterloh', body });
  await expect(page.getByRole('alert')).toContainText('Die Mutter ist unterwegs.');
  await page.getByRole('button', { name: 'Meinen Text behalten' }).click();
  await page.getByRole('button', { name: 'Speichern' }).click();
  // Both changes have to survive: the place from Osterloh, the description from here. Saving the
  // place as it was when editing began would take "Block D" away again.
  await expect.poll(() => [incident.ort, incident.beschreibung]).toEqual(['Block D', 'Er heißt Emil.']);
});

test('the menu leads back to a message that did not arrive, also when the incident has been closed since', async ({
  page,
  stage,
}) => {
  await incidents(page, 'Petra Lindner');
  await page.getByRole('button', { name: 'Kind sucht seine Eltern' }).click();
  await reiter(page, 'Verlauf').click();
  await stage.order({ path: '/api/incidents/command', status: 503 });
  await page.getByRole('textbox', { name: 'Meldung' }).fill('Die Mutter ist hier.');
  await page.getByRole('button', { name: 'Meldung senden' }).click();
  await expect(page.getByText('Nicht gesendet', { exact: true })).toBeVisible();
  // Has to be read before the step back, while the address still names the incident.
  const { incident_id } = stage.world.incidents.find((each) => page.url().endsWith(each.incident_id))!;
  await page.goBack();
  await stage.order({ command: 'postIncidentAbschliessen', user: 'Lindner', body: { incident_id } });

  await menue(page, 'Nicht gesendet (1)');
  // Two taps in a row: the first picks the incident of the unsent message, the second opens it.
  for (const eintrag of ['Kind sucht seine Eltern', 'Öffnen']) {
    await page.locator('ion-action-sheet').getByRole('button', { name: eintrag }).click();
  }
  // The incident was closed in the meantime, and it is opened again before the message field is
  // expected and the message is sent once more.
  await page.getByRole('button', { name: 'Wieder öffnen' }).click();
  await expect(page.getByRole('textbox', { name: 'Meldung' })).toBeVisible();
  await page.getByRole('button', { name: 'Erneut senden' }).click();
  await expect(page.getByRole('article').getByText('Die Mutter ist hier.')).toBeVisible();
});

test('whoever writes one message after the other types on, also while the tablet is turned', async ({ page }) => {
  await page.setViewportSize({ width: 1180, height: 820 });
  await incidents(page, 'Petra Lindner');
  await page.getByRole('button', { name: 'Kind sucht seine Eltern' }).first().click();
  const feld = page.getByRole('textbox', { name: 'Meldung' });
  await feld.fill('Die Mutter ist hier.');
  await page.getByRole('button', { name: 'Meldung senden' }).click();
  // Typed with the keyboard and not filled in, so the letters go wherever the focus is. No field
  // is tapped after sending, which means the focus has to be back in the message field by itself.
  await page.keyboard.type('Emil ');
  await page.setViewportSize({ width: 744, height: 1133 });
  await page.keyboard.type('lacht.');
  // Proves three things at once: the sent text has left the field, the focus came back after
  // sending, and it outlived the turn between "Emil " and "lacht."
  await expect(feld).toHaveValue('Emil lacht.');
  await expect(feld).toBeVisible();
});
