import { anmelden, expect, test } from './journey.ts';

test('shows a document of the event, and keeps its proportions when it is enlarged', async ({ page }) => {
  await anmelden(page, 'Aylin Kaya');
  await page.getByRole('button', { name: 'SV Ostwind – TSG Hafenstadt' }).click();
  await page.getByRole('tab', { name: 'Dokumente' }).click();
  await page.getByRole('button', { name: 'Ohne Gruppe' }).first().click();
  await page.getByRole('button', { name: 'Telefonliste' }).click();
  await page.getByLabel('Größe der Anzeige').selectOption('200 %');

  const size = () => page.locator('.pdfViewer .page').evaluate((sheet) => [sheet.clientWidth, sheet.clientHeight]);
  await expect.poll(async () => (await size())[0]).toBeGreaterThan(1000);
  const [width, height] = await size();
  expect(height / width).toBeCloseTo(Math.SQRT2, 1);
});
