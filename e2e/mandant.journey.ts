/*
 * Checks that what a user sees belongs to the tenant and event chosen in that window, through a
 * change of tenant, a failed load, a second window and a change of user. The answer with the
 * events is held back or replaced by an error where the moment of loading matters. The events tell
 * the tenants apart: the home match belongs to SV Ostwind, "Nacht der Chöre" to Seeblick Arena.
 */
import { anmelden, expect, menue, test } from './journey.ts';

const heimspiel = 'SV Ostwind – TSG Hafenstadt';
const events = '/api/query/veranstaltungen/aktuelle';

test('a change of the tenant leaves nothing of the former one, not even while the new one loads', async ({
  page,
  stage,
}) => {
  await anmelden(page, 'Petra Lindner', 'SV Ostwind');
  const former = page.getByText(heimspiel).filter({ visible: true });
  // The match has to be seen first, or its absence later would prove nothing.
  await former.waitFor();

  const answers = stage.hold(events, Infinity);
  await menue(page, 'Verein wechseln');
  await page.getByRole('button', { name: 'Seeblick Arena' }).click();
  await expect(page).toHaveURL(/veranstaltung-auswaehlen$/);
  // From here on the new tenant's events are asked for but not yet there, the moment in which old
  // ones could still be showing.
  await answers.arrived;
  await expect(former).toHaveCount(0);
  answers.release();
  await expect(page.getByRole('button', { name: 'Nacht der Chöre' })).toBeVisible();

  // The way back leads past the tenant choice to an event that is not this tenant's.
  await page.goBack();
  await expect(page).toHaveURL(/mandanten-auswahl$/);
  await page.goBack();
  await expect(page).toHaveURL(/veranstaltung-auswaehlen$/);
  await expect(page.getByRole('button', { name: 'Nacht der Chöre' })).toBeVisible();
});

test('a tenant whose events cannot be loaded can be tried again', async ({ page }) => {
  await anmelden(page, 'Petra Lindner', 'SV Ostwind');
  await page.getByRole('button', { name: heimspiel }).click();
  await expect(page).toHaveURL(/veranstaltung-home$/);

  // Set up only now, because the first tenant's events had to load before.
  await page.route(`**${events}`, (route) => route.fulfill({ status: 503 }));
  await menue(page, 'Verein wechseln');
  await page.getByRole('button', { name: 'Seeblick Arena' }).click();
  const again = page.getByRole('button', { name: 'Erneut versuchen' });
  await again.waitFor();
  await expect(page.getByText('Deine Daten werden geladen')).toBeHidden();
  await page.unroute(`**${events}`);
  await again.click();
  await expect(page.getByRole('button', { name: 'Nacht der Chöre' })).toBeVisible();
});

test('the menu offers no screen that would not open before a tenant is chosen', async ({ page }) => {
  // Signs in by hand, as `anmelden` would also choose a tenant.
  await page.goto('/');
  await page.getByRole('button', { name: 'Anmelden' }).click();
  await page.getByRole('button', { name: 'Petra Lindner' }).click();
  await page.getByRole('button', { name: 'SV Ostwind' }).waitFor();
  await page.getByRole('button', { name: 'Menü' }).click();
  const menu = page.locator('ion-menu');
  // Shows that the menu is open and filled, so that the missing entry below is not just a menu
  // still closed.
  await expect(menu.getByRole('button', { name: 'Impressum' })).toBeVisible();
  await expect(menu.getByRole('button', { name: 'Einstellungen' })).toHaveCount(0);
});

test('each window stays with its own tenant and event, and nobody else finds it there', async ({ page, context }) => {
  await anmelden(page, 'Petra Lindner', 'SV Ostwind');
  await page.getByRole('button', { name: heimspiel }).click();
  // A page of the same context shares its storage and cookies with the first, so it opens signed
  // in and at the same event.
  const other = await context.newPage();
  await other.goto('/');
  await expect(other.getByRole('heading', { name: heimspiel })).toBeVisible();
  await menue(other, 'Verein wechseln');
  await other.getByRole('button', { name: 'Seeblick Arena' }).click();
  await other.getByRole('button', { name: 'Nacht der Chöre' }).click();
  await expect(other.getByRole('heading', { name: 'Nacht der Chöre' })).toBeVisible();

  for (const [window, event] of [
    [page, heimspiel],
    [other, 'Nacht der Chöre'],
  ] as const) {
    await window.reload();
    await expect(window.getByRole('heading', { name: event })).toBeVisible();
  }

  // By way of the identity server.
  const isBack = page.waitForURL('/');
  await menue(page, 'Abmelden');
  await isBack;
  await anmelden(page, 'Jonas Brandt', 'SV Ostwind');
  await page.getByRole('button', { name: heimspiel }).click();
  await page.getByRole('heading', { name: heimspiel }).waitFor();
  // This window last showed "Nacht der Chöre" for Petra Lindner. For the next user it has to open
  // with the event he has chosen.
  await other.goto('/');
  await expect(other.getByRole('heading', { name: heimspiel })).toBeVisible();
});
