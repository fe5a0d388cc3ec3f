/*
 * Walks through the pages of an event: reading, calling, documents, changing to another event and
 * being left without one. The hook signs in and chooses the match, so the tests start inside it.
 * Several tests hold back answers or alter the world between two steps, to see whether the page
 * shows old data, keeps it rightly or fetches anew. Listeners and holds are therefore set up
 * before the action they are meant for.
 */
import { anmelden, expect, menue, test } from './journey.ts';

const heimspiel = 'SV Ostwind – TSG Hafenstadt';
const konzert = 'Sommerkonzert am Wasser';

test.beforeEach(async ({ page }) => {
  await anmelden(page, 'Petra Lindner');
  await page.getByRole('button', { name: heimspiel }).click();
});

test('reads about the event, calls its leader and opens a document', async ({ page, context }) => {
  await page.getByRole('button', { name: 'Im Notfall' }).click();
  await expect(page.getByText('Ruhe bewahren')).toBeVisible();
  await page.getByRole('button', { name: 'Ablauf' }).click();
  await expect(page.getByText('Es kommen etwa 20.250 Menschen.')).toBeVisible();

  // A tel link loads no page that Playwright could wait for, so the navigation request is read
  // through the DevTools protocol, which needs Chromium. Its events arrive once the Page domain is
  // enabled.
  const browser = await context.newCDPSession(page);
  await browser.send('Page.enable');
  // Listens before the tap; the first requested address settles the promise and later ones are
  // ignored.
  const called = new Promise<string>((resolve) =>
    browser.on('Page.frameRequestedNavigation', ({ url }) => resolve(url)),
  );
  await page.getByRole('button', { name: 'Petra Lindner' }).click();
  await page.getByRole('button', { name: /^0171 .* anrufen$/ }).click();
  expect(await called).toMatch(/^tel:0171/);

  await page.getByRole('tab', { name: 'Dokumente' }).click();
  await page.getByRole('button', { name: 'Pläne' }).first().click();
  await page.getByRole('button', { name: 'Lageplan' }).click();
  await expect(page.locator('shared-document-viewer canvas').first()).toBeVisible();
});

test('changes the event and sees nothing of the old one, however late it answers', async ({ page, stage }) => {
  // The ids come out in the order of the titles, the old event first.
  const [alte, neue] = [heimspiel, konzert].map(
    (titel) => stage.world.veranstaltungen.find((each) => each.titel === titel)?.veranstaltung_id,
  );
  // With no documents left for the new event, a document on its page could only come from the old
  // one.
  stage.world.dokumente = stage.world.dokumente.filter((each) => each.veranstaltung_id !== neue);
  const antwort = stage.hold(`/api/query/veranstaltungen/${alte}/dokumente`);
  const late = page.waitForResponse(new RegExp(`${alte}/dokumente`));
  await page.getByRole('tab', { name: 'Dokumente' }).click();
  // The tab is open while its answer is still held back, which is the state in which the event
  // gets changed.
  await expect(page.getByPlaceholder('Titel suchen')).toBeVisible();

  await menue(page, 'Veranstaltung wechseln');
  await page.getByRole('button', { name: konzert }).click();
  await expect(page.getByRole('heading', { name: konzert, level: 2 })).toBeVisible();
  // The page of the old event must be gone from the document, not just hidden.
  await expect(page.locator('app-veranstaltung')).toHaveCount(1);

  await page.getByRole('tab', { name: 'Dokumente' }).click();
  // Released when the documents of the new event are on display, and awaited before the check, so
  // the late answer has had its chance to show up in the wrong place.
  antwort.release();
  await late;
  await expect(page.getByText('Für diese Veranstaltung gibt es noch keine Dokumente.')).toBeVisible();
});

test('keeps what was shown when a reload finds no network, and loads by itself once there is one', async ({
  page,
  context,
}) => {
  await menue(page, 'Dienstplan');
  const kollegin = page.getByRole('button', { name: 'Aylin Kaya' });
  await expect(kollegin).toBeVisible();

  await context.setOffline(true);
  // Fires the event of the refresher directly, in place of a drag with the finger.
  await page.locator('app-dienstplan ion-refresher').dispatchEvent('ionRefresh');
  await expect(page.getByText('Keine Verbindung')).toBeVisible();
  await expect(kollegin).toBeVisible();

  await context.setOffline(false);
  // Nothing is tapped here: the reload has to follow from the network being back, and both
  // wordings of the notice must go.
  await expect(page.getByText(/Keine Verbindung|Nicht aktualisiert/)).toBeHidden();
  await expect(kollegin).toBeVisible();
});

test('a pull to refresh helps when the first answer hangs', async ({ page, stage }) => {
  // The address is read without waiting in the next line, so the navigation has to be finished
  // first.
  await expect(page).toHaveURL(/veranstaltung-home/);
  const dokumente = new URL(page.url()).pathname.replace('veranstaltung-home', 'dokumente');
  // Turns the page address into that of the query. For an event 7,
  // /veranstaltung/7/veranstaltung-home becomes /veranstaltung/7/dokumente and then
  // /api/query/veranstaltungen/7/dokumente; replace changes the first match only.
  const antwort = stage.hold(`/api/query${dokumente.replace('veranstaltung', 'veranstaltungen')}`);
  await page.getByRole('tab', { name: 'Dokumente' }).click();
  await antwort.arrived;
  // The held answer is never released, so the documents can only come from the request that the
  // refresh sends.
  await page.locator('app-dokumente ion-refresher').dispatchEvent('ionRefresh');
  await expect(page.getByRole('button', { name: 'Ablauf' })).toBeVisible();
});

test('comes back to a tab from another area and finds it up to date', async ({ page, stage }) => {
  await page.getByRole('tab', { name: 'Dokumente' }).click();
  await expect(page.getByRole('button', { name: 'Ablauf' })).toBeVisible();
  await menue(page, 'Dienstplan');
  await expect(page.getByRole('button', { name: 'Aylin Kaya' })).toBeVisible();

  // Changed in the world without notifying the page, so the new group appears only if the tab
  // loads again on return.
  stage.world.dokumente.forEach((each) => (each.gruppierung = 'Neue Gruppe'));
  await page.getByRole('button', { name: 'Aylin Kaya' }).click();
  await expect(page.getByRole('button', { name: 'Abbrechen' })).toBeVisible();
  // One step back has to do both: take away what the tap opened, and return to the documents.
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Abbrechen' })).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Neue Gruppe' }).first()).toBeVisible();

  // Gone before the search has begun: the field must not keep a text that the list knows nothing of.
  await page.getByPlaceholder('Titel suchen').fill('Plan');
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByRole('tab', { name: 'Dokumente' }).click();
  await expect(page.getByPlaceholder('Titel suchen')).toHaveValue('');
});

test('the way back to another event makes it the chosen one again', async ({ page }) => {
  await page.getByRole('tab', { name: 'Dokumente' }).click();
  await expect(page.getByRole('button', { name: 'Ablauf' })).toBeVisible();
  await menue(page, 'Veranstaltung wechseln');
  await page.getByRole('button', { name: konzert }).click();
  await expect(page.getByRole('heading', { name: konzert, level: 2 })).toBeVisible();

  // Two steps, past the choice of events to the page of the former one. The menu header then tells
  // whether it is also the chosen event again, not merely the one on display.
  await page.goBack();
  await page.goBack();
  await expect(page.getByRole('heading', { name: heimspiel, level: 2 })).toBeVisible();
  await menue(page, 'Dienstplan');
  await expect(page.locator('ion-menu header')).toContainText(heimspiel);
});

test('whose event is over still gets the incidents, and the next event as soon as there is one', async ({
  page,
  stage,
}) => {
  // splice(0) empties the list in place and hands over the removed events, which are put back
  // further down.
  const veranstaltungen = stage.world.veranstaltungen.splice(0);
  // Both calls send the same first event from the local copy. Whether it counts as over or as
  // available depends on what the world holds when the call is made.
  const melden = () =>
    stage.order({
      notify: {
        notification_type: 'READMODEL.UPDATED',
        content: { entity_type: 'VER.VERANST', entity: JSON.stringify(veranstaltungen[0]) },
      },
    });
  await melden();
  await expect(page.getByText('Diese Veranstaltung ist nicht mehr aktuell.')).toBeVisible();
  await page.getByRole('tab', { name: 'Checklisten' }).click();
  await expect(page.getByText('Wähle zuerst eine aktuelle Veranstaltung.')).toBeVisible();
  await page.getByRole('button', { name: 'Wechseln' }).click();
  await expect(page.getByText('Zurzeit gibt es keine Veranstaltung für dich.')).toBeVisible();
  // Incidents must stay within reach although no event is chosen.
  await menue(page, 'Incident Management');
  await expect(page.getByRole('heading', { name: 'Leitzentrale', level: 1 })).toBeVisible();
  await menue(page, 'Veranstaltung wechseln');
  await expect(page.getByText('Zurzeit gibt es keine Veranstaltung für dich.')).toBeVisible();

  stage.world.veranstaltungen.push(...veranstaltungen);
  // The choice of events is already open and nothing is tapped, so the notification alone has to
  // fill it.
  await melden();
  await expect(page.getByRole('button', { name: konzert })).toBeVisible();
});
