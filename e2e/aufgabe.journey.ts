/*
 * Plays through the report of one task, as OK or not OK, with remark, fault text and photos, on
 * good, slow and missing networks and against a colleague who is faster. Each test starts on the
 * screen of that task, where `beforeEach` leaves it. `kollege` and `stage.order` change the server
 * behind the app's back, `stage.hold` freezes a request so that the state in between can be looked
 * at, and `gemeldete` reads what the server really has. Checks on the page tell what the user
 * sees, checks on `gemeldete` what has arrived, and the two may differ for a while.
 */
import type { Page } from '@playwright/test';
import type { Stage } from '../local-stage/stage.ts';
import { anmelden, codeWith, expect, fotografieren, funkloch, menue, test } from './journey.ts';

const titel = 'Drehkreuze laufen frei (Eingang West)';
/**
 * This button stands in the checklist, whereas the task's own screen bears the title as a heading.
 * A check on it after a report therefore also shows that the app has gone back to the list.
 */
const aufgabe = (page: Page) => page.getByRole('button', { name: titel });
/**
 * Looks the task up anew at each call, so a poll sees the current state of the server.
 */
const gemeldete = ({ world }: Stage) => world.aufgaben.find((each) => each.titel === titel)!;

/** A colleague reports the task, until everybody sees it. */
async function kollege(stage: Stage, command: string, mehr = {}): Promise<void> {
  // The ids come from the stage's own task, and `mehr` adds the fields that a single command
  // needs, such as the text of a fault.
  const { veranstaltung_id, funktionsbereich_id, checkliste_id, aufgabe_id } = gemeldete(stage);
  const body = { veranstaltung_id, funktionsbereich_id, checkliste_id, aufgabe_id, ...mehr };
  await stage.order({ command, user: 'Brandt', body });
}

// The waiting for the heading at the end matters: tests go on at once with commands of this
// screen.
test.beforeEach(async ({ page }) => {
  await anmelden(page, 'Aylin Kaya');
  await page.getByRole('button', { name: 'SV Ostwind – TSG Hafenstadt' }).click();
  await page.getByRole('tab', { name: 'Checklisten' }).click();
  await page.getByRole('button', { name: 'Drehkreuze' }).click();
  await aufgabe(page).click();
  await expect(page.getByRole('heading', { name: titel })).toBeVisible();
});

test('reports a task OK in one tap and sees it change', async ({ page }) => {
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(aufgabe(page)).toContainText('Erledigt · Aylin Kaya');
});

test('reports a fault with a text and two photos', async ({ page, stage }) => {
  await page.getByRole('button', { name: 'Nicht OK' }).click();
  await page.getByRole('textbox', { name: 'Beschreibung' }).fill('Der dritte Arm klemmt.');
  // The numbers run on, 1 and then 2, up to the two pictures that are counted at the end.
  await fotografieren(page, 'Kamera', 1);
  await fotografieren(page, 'Galerie', 2);
  await page.getByRole('button', { name: 'Senden' }).click();
  await expect(page.getByText('Danke, dein Fehlerbericht ist angekommen.')).toBeVisible();
  await expect(aufgabe(page)).toContainText('Fehler gemeldet');

  // Nothing takes the place that the fault needs.
  const detail = stage.hold('/api/query/veranstaltungen/aufgaben/', Infinity);
  // While the details are held, the screen can show just what the list already knew. The heading
  // is there at once, but the line "geprüft wird" must not appear and vanish again in the
  // meantime.
  await aufgabe(page).click();
  await expect(page.getByRole('heading', { name: 'Fehler', exact: true })).toBeVisible();
  // This comes after the heading is visible, as it would pass on an empty page too.
  await expect(page.getByText('geprüft wird')).toBeHidden();
  detail.release();
  await expect(page.getByText('Der dritte Arm klemmt.')).toBeVisible();
  await expect(page.getByText('geprüft wird')).toBeVisible();
  await expect(page.getByRole('button', { name: /Bild \d öffnen/ })).toHaveCount(2);
});

test('takes "Nicht OK" to the server also where the code of the next screen is out of reach', async ({
  page,
  stage,
}) => {
  // The block is set before the page loads anew, because code that the running app had already
  // fetched would not be requested again.
  await page.route(`**/${codeWith('FehlerbeschreibungPage')}`, (route) => route.abort());
  await page.goto('/');
  await page.getByRole('tab', { name: 'Checklisten' }).click();
  await page.getByRole('button', { name: 'Drehkreuze' }).click();
  await aufgabe(page).click();
  await page.getByRole('button', { name: 'Nicht OK' }).click();
  // With the next screen out of reach, the server is the place to see that the report got through.
  await expect.poll(() => gemeldete(stage).status).toBe('NICHT_OK');
});

// A 503 leaves the report waiting with a general note, while a refusal shows the server's own
// words. Either way the report has to go out again with the fault.
for (const [ausgang, trouble, notiz] of [
  ['failed', { status: 503 }, '„Nicht OK“ ist noch nicht angekommen.'],
  ['been refused after all', { refuse: 'Gerade nicht.' }, 'Gerade nicht.'],
] as const) {
  test(`reports the task together with its fault when the first attempt has ${ausgang}`, async ({ page, stage }) => {
    await expect.poll(() => stage.listeners).toBe(1);
    const path = '/api/command/veranstaltungen/aufgaben/nok';
    // The trouble lasts however often the app tries, until the order with `times: 0` lifts it.
    await stage.order({ path, ...trouble, times: Infinity });
    await page.getByRole('button', { name: 'Nicht OK' }).click();
    await expect(page.getByText(notiz)).toBeVisible();
    // Lifted after the note is on the screen, so the first attempt has failed for certain before
    // the fault is sent.
    await stage.order({ path, times: 0 });
    await page.getByRole('textbox', { name: 'Beschreibung' }).fill('Der dritte Arm klemmt.');
    await page.getByRole('button', { name: 'Senden' }).click();
    await expect(aufgabe(page)).toContainText('Fehler gemeldet · Aylin Kaya');
  });
}

// Once the running app has to notice the network by itself, once a fresh start has to find the
// report, text and photo in what was stored.
for (const [was, neustart] of [
  ['the network is back', false],
  ['the app was ended', true],
] as const) {
  test(`brings a fault from a dead zone as a whole once ${was}`, async ({ page, context, stage }) => {
    await funkloch(page);
    await page.getByRole('button', { name: 'Nicht OK' }).click();
    await expect(page.getByText('„Nicht OK“ ist noch nicht angekommen.')).toBeVisible();
    await fotografieren(page, 'Kamera', 1);
    await page.getByRole('textbox', { name: 'Beschreibung' }).fill('Der dritte Arm klemmt.');
    await page.getByRole('button', { name: 'Senden' }).click();
    await expect(aufgabe(page)).toContainText('Nicht gesendet');

    // This ends the dead zone. Until here nothing of the fault can have reached the server.
    await context.setOffline(false);
    if (neustart) {
      await page.goto('/');
    }
    await expect
      .poll(() => {
        // The three values are compared as one, so a status without text or photo does not pass.
        // As long as there is no fault, the last two are undefined and the poll goes on.
        const { status, fehler } = gemeldete(stage);
        return [status, fehler?.beschreibung, fehler?.bilder_ids.length];
      })
      .toEqual(['NICHT_OK', 'Der dritte Arm klemmt.', 1]);
  });
}

test('sends no remark over a fault that a colleague has reported and the user has not seen', async ({
  page,
  stage,
}) => {
  // The form is opened before the colleague reports, so it rests on a state of the task that is
  // soon out of date.
  await page.getByRole('button', { name: 'Weitere Befehle' }).click();
  await page.getByRole('button', { name: 'OK mit Kommentar' }).click();
  await page.getByRole('textbox', { name: 'Kommentar' }).fill('Läuft wieder.');
  // The hub tells the form nothing of a task's status.
  await kollege(stage, 'postAufgabeNichtOkErfassen');
  await kollege(stage, 'postFehlerbeschreibungHinzufuegen', { fehlerbeschreibung: 'Der Arm ist gebrochen.' });
  await page.getByRole('button', { name: 'Senden' }).click();
  await expect(page.getByText('Jemand hat inzwischen einen Fehler gemeldet.')).toBeVisible();
  // Looked for within the toast, because a screen can have an "OK" of its own.
  await page.locator('ion-toast').getByRole('button', { name: 'OK' }).click();

  await aufgabe(page).click();
  await expect(page.getByText('Der Arm ist gebrochen.')).toBeVisible();
  // The remark goes out after the user has seen the fault and insists on it.
  await page.getByRole('button', { name: 'Trotzdem senden' }).click();
  await expect.poll(() => gemeldete(stage).bemerkung).toBe('Läuft wieder.');
  await page.getByRole('button', { name: 'Zurück' }).click();
  await expect(aufgabe(page)).toContainText('Erledigt · Aylin Kaya');

  // Nor does the next remark replace this one, however late the form hears of it from the server.
  await aufgabe(page).click();
  await expect(page.getByText('Läuft wieder.')).toBeVisible();
  // Never released: the field has to be filled from what the app already knows, without waiting
  // for this answer.
  stage.hold('/api/query/veranstaltungen/aufgaben/', Infinity);
  await page.getByRole('button', { name: 'Kommentar' }).click();
  await expect(page.getByRole('textbox', { name: 'Kommentar' })).toHaveValue('Läuft wieder.');
});

test('brings only the last word from a dead zone, also after a restart', async ({ page, context, stage }) => {
  await funkloch(page);
  await page.getByRole('button', { name: 'Nicht OK' }).click();
  await page.getByRole('textbox', { name: 'Beschreibung' }).fill('Der dritte Arm klemmt.');
  await page.getByRole('button', { name: 'Senden' }).click();
  await aufgabe(page).click();
  // This later report has to take the place of the unsent fault, not queue up behind it.
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(aufgabe(page)).toContainText('Nicht gesendet');
  const befehle: string[] = [];
  // Keeps the last two parts of a command's path: ".../command/veranstaltungen/aufgaben/nok" is
  // split at "/command/" and gives "aufgaben/nok". A request without "/command/" matches nothing
  // and adds nothing. It listens before the network is back, so that no early command is missed.
  page.on('request', (request) => befehle.push(...(/aufgaben\/\w+$/.exec(request.url().split('/command/')[1]) ?? [])));
  await context.setOffline(false);
  await page.goto('/');
  await expect.poll(() => gemeldete(stage).status).toBe('OK');
  // Checked after the OK has arrived, when a report sent ahead of it would already be in the list.
  expect(befehle).not.toContain('aufgaben/nok');
});

test('ends no fault that a colleague reports while the screen still shows an open task', async ({ page, stage }) => {
  // With the queries held, the app cannot learn of the colleague's fault and goes on showing the
  // task as open.
  const abfragen = stage.hold('/api/query/veranstaltungen/', Infinity);
  await kollege(stage, 'postAufgabeNichtOkErfassen');
  await kollege(stage, 'postFehlerbeschreibungHinzufuegen', { fehlerbeschreibung: 'Der Arm ist gebrochen.' });
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  // The report waits for a look at the server's current state, which the held queries delay.
  await expect(aufgabe(page)).toContainText('Wird übertragen');
  abfragen.release();
  await expect(page.getByText('Jemand hat inzwischen einen Fehler gemeldet.')).toBeVisible();
  await page.locator('ion-toast').getByRole('button', { name: 'OK' }).click();
  await aufgabe(page).click();
  await expect(page.getByText('Der Arm ist gebrochen.')).toBeVisible();
  // The message alone is not enough: the colleague's fault must still stand on the server.
  expect(gemeldete(stage).status).toBe('NICHT_OK');
  await page.getByRole('button', { name: 'Verwerfen' }).click();
  await page.getByRole('button', { name: 'Ja' }).click();
  await page.getByRole('button', { name: 'Zurück' }).click();
  await expect(aufgabe(page)).toContainText('Fehler gemeldet · Jonas Brandt');
});

test('takes a wrong "Nicht OK" back that still hangs', async ({ page, stage }) => {
  const meldung = stage.hold('/api/command/veranstaltungen/aufgaben/nok');
  await page.getByRole('button', { name: 'Nicht OK' }).click();
  // The wrong report has reached the server but has no answer yet, so it can no longer be dropped
  // on the device and the correction has to follow it.
  await meldung.arrived;
  await page.getByRole('button', { name: 'Zurück' }).click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(aufgabe(page)).toContainText('Wird übertragen');
  meldung.release();
  await expect(aufgabe(page)).toContainText('Erledigt · Aylin Kaya');
});

test('asks before a correction makes a fault again of one that a colleague has ended', async ({ page, stage }) => {
  await kollege(stage, 'postAufgabeNichtOkErfassen');
  await page.getByRole('button', { name: 'Fehler beschreiben' }).click();
  await page.getByRole('textbox', { name: 'Beschreibung' }).fill('Der dritte Arm klemmt.');
  // The colleague ends the fault while the user is still writing about it, so sending the text
  // would open it again.
  await kollege(stage, 'postAufgabeOkErfassen');
  await page.getByRole('button', { name: 'Senden' }).click();
  await expect(aufgabe(page)).toContainText('Nicht gesendet');
  await aufgabe(page).click();
  await expect(page.getByText('Ist sie trotzdem nicht OK?')).toBeVisible();
  // As long as the question is unanswered, the task has to stay OK on the server.
  await expect.poll(() => gemeldete(stage).status).toBe('OK');
  await page.getByRole('button', { name: 'Trotzdem senden' }).click();
  await expect.poll(() => gemeldete(stage).fehler?.beschreibung).toBe('Der dritte Arm klemmt.');
});

test('calls nothing open or unsent that is on its way', async ({ page, stage }) => {
  // From here a command is answered before queries show its effect.
  await stage.order({ answers: 'first' });
  await page.getByRole('button', { name: 'Weitere Befehle' }).click();
  await page.getByRole('button', { name: 'OK mit Kommentar' }).click();
  await page.getByRole('textbox', { name: 'Kommentar' }).fill('Läuft wieder.');
  // The form's own loading has to be over, or the hold below could catch one of its queries
  // instead of the one that follows "Senden".
  await expect(page.getByRole('progressbar')).toBeHidden();
  const frage = stage.hold('/api/query/veranstaltungen/aufgaben/');
  await page.getByRole('button', { name: 'Senden' }).click();
  await frage.arrived;
  await expect(aufgabe(page)).toContainText('Wird übertragen');
  frage.release();
  // Its answer comes a second before the server shows it: the task must not look open in between.
  let danach: string | null = null;
  // Each reading is kept, so the check below gets the very first text without "Wird übertragen".
  // Reading the page again there could miss a short moment in which the task looked open.
  await expect.poll(async () => (danach = await aufgabe(page).textContent())).not.toContain('Wird übertragen');
  expect(danach).toContain('Erledigt · Aylin Kaya');
});

test('a sign-out names what is not sent, and the menu leads to it', async ({ page }) => {
  await funkloch(page);
  await page.getByRole('button', { name: 'Nicht OK' }).click();
  await page.getByRole('textbox', { name: 'Beschreibung' }).fill('Der dritte Arm klemmt.');
  await page.getByRole('button', { name: 'Zurück' }).click();
  // Each heading is awaited before the next tap, or "Zurück" could hit the screen that is just
  // being left.
  await page.getByRole('heading', { name: titel }).waitFor();
  await page.getByRole('button', { name: 'Zurück' }).click();
  await page.getByRole('heading', { name: 'Drehkreuze', exact: true }).waitFor();
  await page.getByRole('button', { name: 'Zurück' }).click();
  await menue(page, 'Abmelden');
  await expect(page.getByRole('alertdialog')).toContainText(`Fehler melden: ${titel}`);
  // Declining keeps the user signed in and the draft in place, which the rest of the test needs.
  await page.getByRole('button', { name: 'Nein' }).click();
  // The draft was never sent with "Senden", yet it counts as one unsent item.
  await menue(page, 'Nicht gesendet (1)');
  await page.getByRole('button', { name: `Fehler melden: ${titel}` }).click();
  await page.getByRole('button', { name: 'Öffnen', exact: true }).click();
  await expect(page.getByRole('textbox', { name: 'Beschreibung' })).toHaveValue('Der dritte Arm klemmt.');
});

for (const vorher of ['an open task', 'a fault'] as const) {
  test(`lets the user put a wrong "OK" of ${vorher} right while that hangs`, async ({ page, stage }) => {
    if (vorher === 'a fault') {
      await kollege(stage, 'postAufgabeNichtOkErfassen');
      // The button shows that the fault has reached this screen, so the "OK" below really is given
      // on a fault.
      await expect(page.getByRole('button', { name: 'Fehler beschreiben' })).toBeVisible();
    }
    // The "OK" hangs until the fault has been sent too. Its late answer must not win over the
    // newer word.
    const meldung = stage.hold('/api/command/veranstaltungen/aufgaben/ok');
    await page.getByRole('button', { name: 'OK', exact: true }).click();
    await aufgabe(page).click();
    await page.getByRole('button', { name: 'Nicht OK' }).click();
    await page.getByRole('textbox', { name: 'Beschreibung' }).fill('Der dritte Arm klemmt.');
    await page.getByRole('button', { name: 'Senden' }).click();
    meldung.release();
    await expect.poll(() => gemeldete(stage).fehler?.beschreibung).toBe('Der dritte Arm klemmt.');
  });
}

test('shows the next task and its commands at once on a slow network, and its report on the way', async ({
  page,
  stage,
}) => {
  const erste = gemeldete(stage);
  // Another open task of the same checklist, so that it stands in the list the app returns to and
  // offers "OK".
  const naechste = stage.world.aufgaben.find(
    (each) => each.checkliste_id === erste.checkliste_id && each.status === 'OFFEN' && each !== erste,
  );
  const meldung = stage.hold('/api/command/veranstaltungen/aufgaben/ok');
  // No query is answered until the release, so the next task and its commands have to come from
  // what is already loaded.
  const abfragen = stage.hold('/api/query/veranstaltungen/', Infinity);
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(aufgabe(page)).toContainText('Wird übertragen');
  await page.getByRole('button', { name: naechste?.titel }).click();
  await expect(page.getByRole('heading', { name: naechste?.titel })).toBeVisible();
  await expect(page.getByRole('button', { name: 'OK', exact: true })).toBeVisible();
  // Let go while the user is on the other task: the first one has to be up to date when the list
  // comes back.
  meldung.release();
  abfragen.release();
  await page.getByRole('button', { name: 'Zurück' }).click();
  await expect(aufgabe(page)).toContainText('Erledigt · Aylin Kaya');
});
