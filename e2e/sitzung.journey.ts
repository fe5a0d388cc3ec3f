/*
 * Follows a session from signing in over a change of tenant, a lost hub and an expired login to
 * signing out. There is no common hook: the tests sign in themselves, as some must set up a
 * listener or the clock before that. What counts as remembered or forgotten is judged by the URL,
 * the visible text and the local storage.
 */
import { anmelden, expect, menue, test } from './journey.ts';

const heimspiel = 'SV Ostwind – TSG Hafenstadt';

test('signs in, chooses tenant and event, and goes on there after a restart', async ({ page }) => {
  await anmelden(page, 'Petra Lindner');
  await page.getByRole('button', { name: heimspiel }).click();
  await expect(page).toHaveURL(/veranstaltung-home$/);
  const home = page.url();

  // A full load of the start address, which has to lead back to the same event by what was stored.
  await page.goto('/');
  await expect(page).toHaveURL(home);
  await expect(page.getByText(heimspiel).filter({ visible: true }).first()).toBeVisible();
});

test('shows nothing of the former tenant after a change', async ({ page }) => {
  await anmelden(page, 'Petra Lindner');
  await page.getByRole('button', { name: heimspiel }).click();
  await expect(page).toHaveURL(/veranstaltung-home$/);

  await menue(page, 'Verein wechseln');
  await page.getByRole('button', { name: 'Seeblick Arena' }).click();
  await expect(page).toHaveURL(/veranstaltung-auswaehlen$/);
  // Text in hidden pages is not counted; the expectation is about what the user can see.
  await expect(page.getByText(heimspiel).filter({ visible: true })).toHaveCount(0);
});

test('hears the server again after the hub was lost', async ({ page, stage }) => {
  // A function, since one waiter catches one message. It has to be called before the action that
  // causes the message, here signing in and then dropping the hub.
  const registered = () => page.waitForEvent('console', (message) => message.text().includes('mandant registered'));
  const first = registered();
  await anmelden(page, 'Petra Lindner');
  await first;

  const again = registered();
  await stage.order({ hub: 'drop' });
  await again;
  // Sent after the second registration, as a notification has no receiver before that. Its tags
  // must appear as plain characters and not as bold text.
  await stage.order({
    notify: {
      notification_type: 'KOMMUNIKATION.MITTEILUNG',
      content: { absender: 'Leitstelle', betreff: 'Tor 4', text: 'Bitte <b>sofort</b> öffnen' },
    },
  });
  await expect(page.getByText('Bitte <b>sofort</b> öffnen')).toBeVisible();
});

test('signs in anew when the session has expired in the middle of work', async ({ page, stage }) => {
  // Comes before the app sets its timers, which otherwise would not follow the fast-forward.
  await page.clock.install();
  await anmelden(page, 'Petra Lindner');
  await menue(page, 'Displaysteuerung');
  await expect(page.getByRole('button', { name: 'Videowürfel' })).toBeVisible();

  await stage.order({ session: 'expire' });
  const renewal = page.waitForResponse((response) => response.url().endsWith('/token') && !response.ok());
  // An hour passes at once and makes the renewal of the tokens due, which the expired session
  // refuses. The tap comes after that refusal and leads to signing in.
  await page.clock.fastForward('01:00:00');
  await renewal;
  await page.getByRole('button', { name: 'Videowürfel' }).click();

  await page.clock.setSystemTime(Date.now()); // or the new tokens would come from the past
  await page.getByRole('button', { name: 'Petra Lindner' }).click();
  await expect(page.getByRole('button', { name: heimspiel })).toBeVisible();
});

test('signs out', async ({ page }) => {
  await anmelden(page, 'Petra Lindner');
  await menue(page, 'Abmelden');
  await expect(page).toHaveURL(/\/login$/);
  expect(await page.evaluate(() => localStorage.getItem('mandant_id'))).toBeNull();

  // A direct address must not get past the login either.
  await page.goto('/displaysteuerung');
  await expect(page).toHaveURL(/\/login$/);
});
