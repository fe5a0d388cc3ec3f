/*
 * Drives the QS-Checks area in a real browser, from choosing a plan over answering the questions
 * of an object to lost answers, deleted runs and phases without network. The hook before the tests
 * signs in and picks event and plan, so a test body starts at the list of objects. Tests act
 * through the page, while stage makes requests fail or hang and its world shows which runs exist
 * behind the API. Counts taken from the world before an action are compared afterwards, which is
 * how a run begun twice would be noticed. These comparisons poll, because the world can change
 * later than the page.
 */
import type { Page } from '@playwright/test';
import { anmelden, expect, fotografieren, funkloch, menue, test } from './journey.ts';

/**
 * A string name matches as a substring, so the title must fit one question on the page, or strict
 * mode fails the action.
 */
const frage = (page: Page, titel: string) => page.getByRole('group', { name: titel });
/**
 * Options for getByRole: with pressed set, a button matches only while it is the chosen answer, so
 * counting matches counts the questions answered with it.
 */
const gewaehlt = { name: 'In Ordnung', pressed: true };

/**
 * The link that opens the choice bears the name of the present plan, or a prompt while there is
 * none. So vorher has to be what the page shows at that moment.
 */
async function planWaehlen(page: Page, vorher: string, plan: string) {
  await page.getByRole('link', { name: vorher }).click();
  await page.getByRole('button', { name: plan }).click();
}

// The event has to come before the plan, since the choice of a plan counts for one event.
test.beforeEach(async ({ page }) => {
  await anmelden(page, 'Jonas Brandt');
  await page.getByRole('button', { name: 'SV Ostwind – TSG Hafenstadt' }).click();
  await menue(page, 'QS-Checks');
  await planWaehlen(page, 'Prüfplan wählen', 'Sanitäranlagen');
});

test('checks an object, remarks on it with photos and comes back to the same run', async ({ page, stage }) => {
  await page.getByRole('button', { name: 'Ebene 1 Süd' }).click();
  // This waits until the questions are drawn. The all() below does not wait and would return
  // whatever is there at that moment, perhaps nothing.
  await expect(page.getByRole('group')).toHaveCount(8);
  for (const each of await page.getByRole('group').all()) {
    await each.getByRole('button', { name: 'In Ordnung' }).click();
  }
  await expect(page.getByRole('button', gewaehlt)).toHaveCount(8);

  await page.getByRole('button', { name: 'Bemerkung zu: Boden ist trocken' }).click();
  await page.getByRole('textbox', { name: 'Bemerkung' }).fill('Nur vor dem Waschbecken nicht.');
  await fotografieren(page, 'Kamera', 1);
  await fotografieren(page, 'Galerie', 2);
  await page.getByRole('button', { name: 'Senden' }).click();
  await expect(page.getByText('Nur vor dem Waschbecken nicht.')).toBeVisible();

  await page.getByRole('button', { name: 'Zur Liste' }).click();
  // With all 8 questions answered the run counts as checked and is no longer listed as begun.
  await expect(page.getByText('1× geprüft')).toBeVisible();
  await expect(page.getByText('Begonnen')).toBeHidden();
  await page.locator('ion-segment-button', { hasText: 'Fertig' }).click();
  // The entry of a run carries the name of the user after the object, so this opens the existing
  // run and not the object itself.
  await page.getByRole('button', { name: 'Ebene 1 Süd Jonas Brandt' }).click();
  await expect(page.getByRole('button', gewaehlt)).toHaveCount(8);
  await page.getByRole('button', { name: 'Bemerkung zu: Boden ist trocken' }).click();
  await expect(page.getByRole('button', { name: /Bild \d öffnen/ })).toHaveCount(2);

  // This second remark is typed but never sent. Leaving it must keep it as the one unsent item
  // that the list reports below.
  await page.getByRole('textbox', { name: 'Bemerkung' }).fill('Auch dort nicht mehr.');
  await page.getByRole('button', { name: 'Zurück' }).click();
  await page.getByRole('button', { name: 'Zur Liste' }).click();
  await page.locator('ion-segment-button', { hasText: 'Aktuell' }).click();
  // Anchored at both ends: the unsent count has to close the entry, and it must be exactly 1.
  await expect(page.getByRole('button', { name: /^Ebene 1 Süd Jonas Brandt .* Nicht gesendet: 1$/ })).toBeVisible();
  // Reopening the run and remarking on it again must not have begun another. The filter goes by
  // the second user of the world, so the order of the users matters here.
  await expect
    .poll(() => stage.world.prueflaeufe.filter((each) => each.benutzer_id === stage.world.users[1].benutzer_id))
    .toHaveLength(1);
});

test('asks before a second run for the same object', async ({ page, stage }) => {
  // Once a run exists, its entry bears the name of the object too, and last() picks the object
  // below it. The locator is resolved anew at each use, so it also fits before there is a run.
  const objekt = page.getByRole('button', { name: 'Ebene 1 Nord' }).last();
  await objekt.click();
  await page.getByRole('button', { name: 'Zur Liste' }).click();
  await expect(page.getByText('Begonnen')).toBeVisible();
  // Taken after the list shows the run as begun, so the number already includes it and has to stay
  // the same when history leads back into that run.
  const anzahl = stage.world.prueflaeufe.length;
  await page.goBack();
  await expect(page.getByRole('group')).toHaveCount(8);
  await page.getByRole('button', { name: 'Zur Liste' }).click();
  await expect(page.getByText('Begonnen')).toBeVisible();
  await expect.poll(() => stage.world.prueflaeufe).toHaveLength(anzahl);

  await expect(page.getByText('1× geprüft')).toBeHidden();
  // A run for another object becomes the newest one in the world, and the last in history, before
  // the question about a second run is cancelled.
  await page.getByRole('button', { name: 'Ebene 1 Süd' }).click();
  await page.getByRole('button', { name: 'Zur Liste' }).click();
  await objekt.click();
  await page.getByRole('button', { name: 'Abbrechen' }).click();
  await expect(objekt).toBeVisible();

  await page.goBack();
  // The wait is set up before the tap, since a request that has already gone out would not be
  // caught.
  const antwort = page.waitForRequest('**/aufgabe/pruefen');
  await frage(page, 'Boden ist trocken').getByRole('button', { name: 'In Ordnung' }).click();
  // Going back must lead into the run for Ebene 1 Süd, the last one added. An id of Ebene 1 Nord
  // would mean that the cancelled tap had changed where answers go.
  expect((await antwort).postDataJSON().pruefobjekt_id).toBe(stage.world.prueflaeufe.at(-1)?.pruefobjekt_id);
});

test('a run that is slow to open is the same one for whoever goes back and taps again', async ({ page, stage }) => {
  const anzahl = stage.world.prueflaeufe.length;
  const objekt = page.getByRole('button', { name: 'Ebene 1 Süd' });
  // Set before the tap, so that the request which opens the run is the one that hangs.
  const anfrage = stage.hold('/api/qschecks/query/prueflauf/veranstaltungen/prueflauf');
  await objekt.click();
  // Going back makes sense only after the request has reached the server; earlier, the run might
  // not have been asked for at all.
  await anfrage.arrived;
  await page.getByRole('button', { name: 'Zurück' }).click();
  await objekt.click();
  // The questions have to appear while the first answer is still held. Releasing it afterwards
  // lets it arrive late on a page already in use, where it must not disturb the next tap.
  await expect(page.getByRole('group')).toHaveCount(8);
  anfrage.release();
  await frage(page, 'Boden ist trocken').getByRole('button', { name: 'In Ordnung' }).click();
  await expect(frage(page, 'Boden ist trocken').getByRole('button', gewaehlt)).toBeVisible();
  // Two taps on the object, one new run.
  await expect.poll(() => stage.world.prueflaeufe).toHaveLength(anzahl + 1);
});

test('begins no second run where the answer to the first got lost, or the network is gone since', async ({
  page,
  stage,
}) => {
  const anzahl = stage.world.prueflaeufe.length;
  const objekt = page.getByRole('button', { name: 'Ebene 1 Süd' }).last();
  let gehtVerloren = true;
  // It stays: to take it away can cost the page another file that is on its way.
  await page.route('**/prueflauf/veranstaltungen/prueflauf', async (route) => {
    if (gehtVerloren) {
      // The request does reach the server, which begins the run. Aborting afterwards withholds the
      // answer, so to the page it looks like a failed network.
      await route.fetch();
      await route.abort();
    } else {
      await route.continue();
    }
  });
  await objekt.click();
  await expect(page.getByText('Das konnte nicht geladen werden.')).toBeVisible();
  await page.getByRole('button', { name: 'Zurück' }).click();
  // Switched after the failure is on the page and before the next tap, so exactly the second
  // attempt gets its answer.
  gehtVerloren = false;
  await objekt.click();
  await expect(page.getByRole('group')).toHaveCount(8);

  // From here the page is without network, so the third tap has to be settled with what the phone
  // knows already.
  await funkloch(page);
  await page.getByRole('button', { name: 'Zur Liste' }).click();
  await objekt.click();
  await expect(page.getByText('Prüflauf bereits gestartet')).toBeVisible();
  // Three taps in all: one whose answer got lost, one that was answered and one offline. Together
  // they may add a single run.
  await expect.poll(() => stage.world.prueflaeufe).toHaveLength(anzahl + 1);
});

test('a run that the office has deleted stays as it was, and is not begun anew', async ({ page, stage }) => {
  await planWaehlen(page, 'Sanitäranlagen', 'Kioske vor dem Einlass Qualitätsprüfung');
  const anzahl = stage.world.prueflaeufe.length;
  const hinweis = page.locator('ion-toast');
  // The slice is a copy, so deleting runs from the world does not shift the loop. Its indexes 0
  // and 1 stand for the runs at 3 and 4, which belong to Kiosk 4 and Kiosk 5.
  for (const [index, lauf] of stage.world.prueflaeufe.slice(3, 5).entries()) {
    const kiosk = `Kiosk ${index + 4}`;
    // The entry of the run stands before the object of the same name, hence first() here, where
    // the tests that want the object take last().
    await page.getByRole('button', { name: kiosk }).first().click();
    await expect(page.getByRole('button', gewaehlt).first()).toBeEnabled();
    // The hub cannot tell the phone of the second one.
    if (index) {
      await funkloch(page);
      await stage.order({ hub: 'drop' });
    }
    const { prueflauf_id, veranstaltung_id } = lauf;
    await stage.order({ command: 'postPrueflaufLoeschen', user: 'Lindner', body: { prueflauf_id, veranstaltung_id } });
    // Changes nothing in the first pass, which was never offline. In the second, the phone learns
    // of the deletion by coming back.
    await page.context().setOffline(false);
    // Title and message of the toast are separate elements, and their text is joined without a
    // space.
    await expect(hinweis).toContainText(`${kiosk}Dieser Prüflauf ist gelöscht.`);
    await hinweis.getByRole('button', { name: 'OK' }).click();
    // The given answer is still there and still pressed, but can no longer be changed.
    await expect(page.getByRole('button', gewaehlt).first()).toBeDisabled();
    await page.getByRole('button', { name: 'Zur Liste' }).click();
    // The entry of the run is gone and the object alone remains. A run begun anew would show up as
    // a second match, and as one too many in the count below.
    await expect(page.getByRole('button', { name: kiosk })).toHaveCount(1);
    await expect.poll(() => stage.world.prueflaeufe).toHaveLength(anzahl - index - 1);
  }
});

test('offers nothing of the former plan once another one is chosen', async ({ page, stage }) => {
  await expect(page.getByRole('button', { name: 'Ebene 1 Süd' })).toBeVisible();
  const path = '/api/qschecks/query/prueflauf/veranstaltung/prueflaufstatus';
  // Endless, so that no repeated attempt can succeed before the order with times 0 lifts it.
  await stage.order({ path, status: 503, times: Infinity });
  await planWaehlen(page, 'Sanitäranlagen', 'Kioske vor dem Einlass Schichtleitung');
  await expect(page.getByText('Das konnte nicht geladen werden.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Ebene 1 Süd' })).toBeHidden();
  await page.getByRole('button', { name: 'Erneut versuchen' }).click();
  await stage.order({ path, times: 0 });
  await expect(page.getByRole('button', { name: 'Kiosk 16' })).toBeVisible();
});

test('asks for a plan of the event that is chosen by now', async ({ page }) => {
  await menue(page, 'Veranstaltung wechseln');
  await page.getByRole('button', { name: 'Sommerkonzert am Wasser' }).click();
  await menue(page, 'QS-Checks');
  // The plan chosen in the hook belongs to the other event, so the prompt proves that it was not
  // carried over.
  await expect(page.getByText('Wähle zuerst, was du prüfst und in welcher Rolle.')).toBeVisible();
});

test('says which answer has not arrived, and draws no other question anew for it', async ({ page, stage }) => {
  await page.getByRole('button', { name: 'Ebene 1 Süd' }).click();
  await expect(page.getByRole('group')).toHaveCount(8);
  // The set stays in the page and the handle refers to it, so its size can be read later.
  // Observing starts after all 8 questions are drawn, which keeps their first drawing out of the
  // count.
  const neuGezeichnet = await page.evaluateHandle(() => {
    const fragen = new Set<Element>();
    for (const frage of document.querySelectorAll('app-prueflauf-aufgabe')) {
      // A set takes an element once, however often it changes. The size is thus the number of
      // questions touched, and 1 means the tapped one alone.
      const observer = new MutationObserver(() => fragen.add(frage));
      observer.observe(frage, { subtree: true, childList: true, characterData: true, attributes: true });
    }
    return fragen;
  });

  // Without times the failure is used up by the first tap, and the second one gets through.
  await stage.order({ path: '/api/qschecks/command/prueflauf/aufgabe/pruefen', status: 503 });
  const antwort = frage(page, 'Boden ist trocken').getByRole('button', { name: 'Mangel' });
  await antwort.click();
  await expect(page.getByText('Nicht angekommen. Tippe noch einmal.')).toBeVisible();
  await antwort.click();
  await expect(frage(page, 'Boden ist trocken').getByRole('button', { name: 'Mangel', pressed: true })).toBeVisible();
  await expect(page.getByText('Nicht angekommen. Tippe noch einmal.')).toBeHidden();
  await expect.poll(() => neuGezeichnet.evaluate(({ size }) => size)).toBe(1);
});

test('five answers that did not arrive need no tap for it, unless one is out of sight', async ({ page, stage }) => {
  const befehl = '/api/qschecks/command/prueflauf/aufgabe/pruefen';
  const offene = page.getByText('Nicht angekommen. Tippe noch einmal.');
  await page.getByRole('button', { name: 'Ebene 1 Süd' }).click();
  await expect(page.getByRole('group')).toHaveCount(8);
  const fragen = await page.getByRole('group').all();
  // Five failures for the five questions answered in the loop. The eighth fails through the route
  // further down instead.
  await stage.order({ path: befehl, status: 503, times: 5 });
  for (const [index, each] of fragen.slice(0, 5).entries()) {
    // Centred, the question leaves room for the notice beneath its answers. A notice in view is
    // what makes a toast needless.
    await each.evaluate((element) => element.scrollIntoView({ block: 'center' }));
    await each.getByRole('button', { name: 'Mangel' }).click();
    // Waits for this failure before the next tap: at the third question, index 2, there have to be
    // 3 notices.
    await expect(offene).toHaveCount(index + 1);
  }

  const letzte = fragen[7];
  // A tap scrolls its target into view, so the question can be moved only after it. The handler
  // does that while the request is under way and lets it fail afterwards.
  await page.route(`**${befehl}`, async (route) => {
    // The words that would say it stand below the answers.
    await letzte.evaluate((element) => element.scrollIntoView({ block: 'end' }));
    await route.abort();
  });
  await letzte.getByRole('button', { name: 'Mangel' }).click();
  const hinweis = page.locator('ion-toast');
  await expect(hinweis).toContainText(`${await letzte.getAttribute('aria-label')}`);
  // The first question is unsent as well, but its notice was in view when it failed, so the toast
  // must not name it.
  await expect(hinweis).not.toContainText(`${await fragen[0].getAttribute('aria-label')}`);
});

test('an answer without network waits in its run, also through a restart and beside a colleague’s, until a tap decides', async ({
  page,
  stage,
}) => {
  const offen = page.getByText('Nicht angekommen. Tippe noch einmal.');
  await page.getByRole('button', { name: 'Ebene 1 Süd' }).click();
  await stage.order({ path: '/api/qschecks/command/prueflauf/aufgabe/pruefen', status: 503 });
  // Keeps the body of the failing request, from which the colleague's answer to the same question
  // is built further down.
  const befehl = page.waitForRequest('**/aufgabe/pruefen');
  await frage(page, 'Boden ist trocken').getByRole('button', { name: 'Mangel' }).click();
  await expect(offen).toBeVisible();
  await page.getByRole('button', { name: 'Zur Liste' }).click();
  await expect(page.getByText('Nicht gesendet: 1')).toBeVisible();

  await page.reload();
  await menue(page, 'QS-Checks');
  await page.getByRole('button', { name: 'Ebene 1 Süd Jonas Brandt' }).click();
  await expect(offen).toBeVisible();

  const body = (await befehl).postDataJSON();
  const plan = stage.world.pruefplaene.find(({ pruefplan_id }) => pruefplan_id === body.pruefplan_id)!;
  // Takes the first answer of the first question in the plan. It has to be the one named In
  // Ordnung for the dry floor, as the next expectation shows.
  const [{ antwort_id }] = plan.checklisten[0].aufgaben[0].antworten;
  // The spread keeps run and question as the phone sent them; antwort_id comes last and replaces
  // the answer.
  await stage.order({ command: 'postAufgabePruefen', user: 'Lindner', body: { ...body, antwort_id } });
  await expect(frage(page, 'Boden ist trocken').getByRole('button', gewaehlt)).toBeVisible();
  // The colleague's answer is shown as chosen, yet the own one neither vanishes nor overwrites it
  // until the tap below.
  await expect(offen).toBeVisible();
  await frage(page, 'Boden ist trocken').getByRole('button', { name: 'Mangel' }).click();
  await expect(frage(page, 'Boden ist trocken').getByRole('button', { name: 'Mangel', pressed: true })).toBeVisible();
  await expect(offen).toBeHidden();
});

test('the menu leads to what was not sent of a run, not into another run or to another question', async ({
  page,
  stage,
}) => {
  // Goes from the menu entry to the run. The pattern picks the entry by its beginning: the
  // object's name for the answer, Bemerkung for the remark.
  const oeffnen = async (was: RegExp) => {
    await menue(page, 'Nicht gesendet');
    await page.locator('ion-action-sheet').getByRole('button', { name: was }).click();
    await page.getByRole('button', { name: 'Öffnen' }).click();
    await page.getByRole('button', { name: 'Ebene 1 Süd Jonas Brandt' }).click();
  };
  await page.getByRole('button', { name: 'Ebene 1 Süd' }).click();
  // The path stops before the last segment and two failures are ordered, one for the answer and
  // one for the remark.
  await stage.order({ path: '/api/qschecks/command/prueflauf/aufgabe', status: 503, times: 2 });
  await frage(page, 'Boden ist trocken').getByRole('button', { name: 'Mangel' }).click();
  await expect(page.getByText('Nicht angekommen. Tippe noch einmal.')).toBeVisible();
  await page.getByRole('button', { name: 'Bemerkung zu: Boden ist trocken' }).click();
  await page.getByRole('textbox', { name: 'Bemerkung' }).fill('Vor dem Becken nicht.');
  await page.getByRole('button', { name: 'Senden' }).click();
  await page.locator('ion-toast').getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: 'Zurück' }).click();
  await page.getByRole('button', { name: 'Zur Liste' }).click();
  // Counted after the run has begun, so opening it from the menu must leave the number as it is.
  const laeufe = stage.world.prueflaeufe.length;

  // With another plan chosen, and later even another event, the menu has to restore both before
  // the run can be found in the list.
  await planWaehlen(page, 'Sanitäranlagen', 'Kioske vor dem Einlass Schichtleitung');
  await expect(page.getByRole('button', { name: 'Kiosk 16' })).toBeVisible();
  await oeffnen(/^Ebene 1 Süd/);
  await expect(page.getByText('Nicht angekommen. Tippe noch einmal.')).toBeVisible();
  await expect.poll(() => stage.world.prueflaeufe).toHaveLength(laeufe);
  await page.getByRole('button', { name: 'Zur Liste' }).click();
  await menue(page, 'Veranstaltung wechseln');
  await page.getByRole('button', { name: 'Sommerkonzert am Wasser' }).click();
  await oeffnen(/^Bemerkung/);
  await page.getByRole('button', { name: 'Bemerkung zu: Boden ist trocken' }).click();
  await expect(page.getByRole('textbox', { name: 'Bemerkung' })).toHaveValue('Vor dem Becken nicht.');
});
