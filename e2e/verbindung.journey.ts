/*
 * Puts the app through lost connections: the hub refuses or drops, answers fail, come late or have
 * the wrong shape, and the screen has to recover. Each test starts signed in with one event open.
 * Faults come from orders and holds on the stage or from the browser's own routes, and are in
 * place before the step that runs into them.
 */
import { anmelden, codeWith, expect, funkloch, menue, test } from './journey.ts';

const heimspiel = 'SV Ostwind – TSG Hafenstadt';

test.beforeEach(async ({ page }) => {
  await anmelden(page, 'Petra Lindner');
  await page.getByRole('button', { name: heimspiel }).click();
  await expect(page.getByRole('heading', { name: heimspiel, level: 2 })).toBeVisible();
});

test('what changed while the hub was out of reach is on screen once it is back', async ({ page, stage }) => {
  // Ordered before the drop, so that the reconnect runs into the refusal.
  await stage.order({ path: '/api/websocket/negotiate', status: 503 });
  await stage.order({ hub: 'drop' });
  // No notification goes out for this change, so the page can only learn of it by loading again.
  stage.world.veranstaltungen.forEach((each) => (each.titel = 'Spiel verlegt'));
  await expect(page.getByRole('heading', { name: 'Spiel verlegt', level: 2 })).toBeVisible();
});

test('what a colleague has changed is on screen also when the reload for it got lost', async ({ page, stage }) => {
  // The hub passes a notification only to sockets that have registered a tenant; sent earlier, it
  // would reach nobody.
  await expect.poll(() => stage.listeners).toBe(1);
  const [{ veranstaltung_id }] = stage.world.veranstaltungen;
  stage.world.veranstaltungen.forEach((each) => (each.titel = 'Spiel verlegt'));
  const path = `/api/query/veranstaltungen/${veranstaltung_id}`;
  await stage.order({ path, status: 503, times: Infinity });
  const content = { entity_type: 'VER.VERANST', entity: JSON.stringify({ veranstaltung_id }) };
  await stage.order({ notify: { notification_type: 'READMODEL.UPDATED', content } });
  await expect(page.getByText('Nicht aktualisiert')).toBeVisible();
  // No second notification follows: the page has to make up for the lost reload by itself.
  await stage.order({ path, times: 0 });
  await expect(page.getByRole('heading', { name: 'Spiel verlegt', level: 2 })).toBeVisible();
  await expect(page.getByText('Nicht aktualisiert')).toBeHidden();
});

test('an answer of the wrong shape is a failed load, and everything goes on', async ({ page, stage }) => {
  // An address like /veranstaltung/7/veranstaltung-home becomes
  // /api/query/veranstaltungen/7/veranstaltung-home here, and
  // /api/query/veranstaltungen/7/dokumente below.
  const home = new URL(page.url()).pathname.replace('/veranstaltung/', '/api/query/veranstaltungen/');
  const path = home.replace('veranstaltung-home', 'dokumente');
  await stage.order({ path, answer: { message: 'Wartung' }, times: Infinity });
  await page.getByRole('tab', { name: 'Dokumente' }).click();
  await page.getByRole('button', { name: 'Erneut versuchen' }).click();
  await stage.order({ path, times: 0 });
  await expect(page.getByRole('button', { name: 'Ablauf' })).toBeVisible();
  await menue(page, 'Abmelden');
  await expect(page.getByRole('button', { name: 'Anmelden' })).toBeVisible();
});

test('a start shows the event from what was asked for while the login was checked', async ({ page, stage }) => {
  const renewal = stage.hold('/identity/common/v2.0/token');
  // The waits begin before the reload, since a response that came earlier would go unnoticed. The
  // last pattern ends after a 36-character id, so paths below an event do not count.
  const answers = [/jwks$/, /mandanten\/meine/, /veranstaltungen\/aktuelle$/, /query\/veranstaltungen\/[-\w]{36}$/].map(
    (path) => page.waitForResponse(path),
  );
  await page.reload();
  await Promise.all([renewal.arrived, ...answers]);
  // From here on the API fails, so the heading has to come from answers that arrived while the
  // token was held back.
  await stage.order({ path: '/api/', status: 503, times: Infinity });
  renewal.release();
  await expect(page.getByRole('heading', { name: heimspiel, level: 2 })).toBeVisible();
});

test('a start that takes long offers another try, and still leads to the event by itself', async ({ page, stage }) => {
  let tenantsSet = 0;
  page.on('request', (request) => (tenantsSet += request.url().endsWith('/mandanten/config/client') ? 1 : 0));
  const events = stage.hold('/api/query/veranstaltungen/aktuelle', Infinity);
  await page.reload();
  // The button is only looked at: a click would hide whether the held start finishes by itself.
  await expect(page.getByRole('button', { name: 'Erneut versuchen' })).toBeVisible();
  events.release();
  await expect(page.getByRole('heading', { name: heimspiel, level: 2 })).toBeVisible();
  await expect.poll(() => tenantsSet).toBe(1);
});

test('a screen opens for the first time without a network', async ({ page }) => {
  await funkloch(page);
  await menue(page, 'Funkprotokollierung');
  await page.getByRole('button', { name: 'Neuer Fall' }).click();
  await expect(page.getByRole('textbox', { name: 'Fall' })).toBeVisible();
});

test('a screen whose code was out of reach opens as soon as the host answers', async ({ page }) => {
  let reachable = false;
  // The handler reads the flag on each request, so turning it is enough and the routes can stay.
  for (const url of [`**/${codeWith('tickets.leer')}`, new URL('/', page.url()).href]) {
    await page.route(url, (route) => (reachable ? route.continue() : route.abort()));
  }
  await page.reload();
  await menue(page, 'Trouble Tickets');
  await expect(page.getByText('Dieser Bereich ist noch nicht geladen.')).toBeVisible();

  reachable = true;
  await expect(page.getByRole('heading', { name: 'Trouble Tickets' })).toBeVisible();
});
