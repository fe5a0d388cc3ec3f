import { anmelden, expect, menue, test } from './journey.ts';

test('a change of the tenant leaves nothing of the former one', async ({ page }) => {
  const heimspiel = 'SV Ostwind – TSG Hafenstadt';
  await anmelden(page, 'Petra Lindner', 'SV Ostwind');
  await page.getByRole('button', { name: heimspiel }).click();
  await expect(page).toHaveURL(/veranstaltung-home$/);

  await menue(page, 'Verein wechseln');
  await page.getByRole('button', { name: 'Seeblick Arena' }).click();
  await expect(page).toHaveURL(/veranstaltung-auswaehlen$/);
  await expect(page.getByText(heimspiel).filter({ visible: true })).toHaveCount(0);
});
