/*
 * Checks that a chosen theme survives a restart without being fetched again, and that declining
 * the terms of use takes effect with and without the hub. The tests sign in straight into one
 * tenant, whose theme the first one selects.
 */
import { anmelden, expect, menue, test } from './journey.ts';

test('the chosen look is on the page from the first frame of the next start, without the theme store', async ({
  page,
}) => {
  await anmelden(page, 'Petra Lindner', 'Seeblick Arena');
  await menue(page, 'Einstellungen');
  await page.getByRole('radio', { name: 'Seeblick Arena Dunkel' }).click();
  await expect(page.locator('body')).toHaveClass(/theme-seeblickarena-dunkel/);

  // From here on theme files cannot be loaded, so the look after the reload has to come from what
  // the browser has kept.
  await page.route(/\/themes\//, (route) => route.abort());
  // Runs before the scripts of the page on the next load, so the first paint is not missed.
  await page.addInitScript(() => {
    const observer = new PerformanceObserver(() => {
      const sheets = [...document.styleSheets].filter(({ href }) => href?.startsWith('data:text/css'));
      // Written to the root element as data-first-paint, to be read after the reload: the theme
      // class and 2 style sheets held in data URLs.
      document.documentElement.dataset['firstPaint'] = `${document.body.className} ${sheets.length}`;
    });
    observer.observe({ type: 'paint', buffered: true });
  });
  await page.reload();
  await expect(page.locator('html')).toHaveAttribute('data-first-paint', 'theme-seeblickarena-dunkel 2');
});

test('declining the terms of use signs the user out', async ({ page }) => {
  await anmelden(page, 'Petra Lindner', 'Seeblick Arena');
  await menue(page, 'Nutzungsbedingungen');
  await page.getByRole('button', { name: 'Ablehnen' }).click();
  await expect(page.getByRole('button', { name: 'Anmelden' })).toBeVisible();
});

test('terms of use that were declined while the hub was away do not count as accepted', async ({ page, stage }) => {
  await anmelden(page, 'Petra Lindner', 'Seeblick Arena');
  await menue(page, 'Nutzungsbedingungen');
  // Accepted first, so that a stale state would show.
  await page.getByRole('button', { name: 'Zustimmen' }).click();
  await expect(page.getByText('Zugestimmt am')).toBeVisible();

  // Has to precede the drop, or the hub could reconnect at once and report the change.
  await stage.order({ path: '/api/websocket', status: 503, times: 99 });
  await stage.order({ hub: 'drop' });
  await page.getByRole('button', { name: 'Ablehnen' }).click();
  await expect(page.getByText('Abgelehnt am')).toBeVisible();
});
