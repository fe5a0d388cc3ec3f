/** What goes wrong only while something moves on the screen: these run with the motion that people have. */
import { anmelden, expect, funkloch, menue, test } from './journey.ts';

test.use({ contextOptions: { reducedMotion: 'no-preference' } });

test('a first change of screen in a dead zone leaves no later one empty', async ({ page }) => {
  await anmelden(page, 'Petra Lindner');
  await funkloch(page);
  await menue(page, 'Impressum');
  await page.context().setOffline(false);
  await menue(page, 'Trouble Tickets');
  await expect(page.getByText('Scherben vor Kiosk 4.')).toBeVisible();
});

test('whoever types on after a choice types where they have tapped', async ({ page }) => {
  await anmelden(page, 'Petra Lindner');
  await menue(page, 'Trouble Tickets');
  await page.getByRole('button', { name: 'Neues Ticket' }).click();
  await page.getByText('Bitte wählen').click();
  await page.getByRole('radio', { name: 'Veranstaltungstechnik' }).click();
  const feld = page.locator('textarea');
  await feld.focus();
  await expect(page.locator('ion-action-sheet')).toHaveCount(0);
  await page.keyboard.type('Der Drucker');
  await expect(feld).toHaveValue('Der Drucker');
});

test('the menu opens at its top, also after a tap while it was still opening', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 500 });
  await anmelden(page, 'Petra Lindner');
  const menu = page.locator('ion-menu');
  await page.getByRole('button', { name: 'Menü' }).click();
  // A tap needs an entry that is in sight, which is too late here on a busy machine.
  await menu.getByRole('button', { name: 'Impressum' }).evaluate((entry: HTMLElement) => {
    entry.focus();
    entry.click();
  });
  await expect(page.getByRole('heading', { name: 'Impressum' })).toBeVisible();
  await expect(menu).toBeHidden();
  await page.getByRole('button', { name: 'Menü' }).click();
  await expect(menu.getByText('Petra Lindner')).toBeInViewport();
});
