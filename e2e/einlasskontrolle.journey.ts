/*
 * Holds certificates before a simulated camera and checks what the entrance control decides. The
 * result depends on the code in view and on the mode, which the tests set through the settings or
 * directly in localStorage. Results that need a picture to be read first are awaited with the
 * longer timeout, the others with the usual one.
 */
import { codeOf, type Zertifikat } from '../local-stage/world-einlass.ts';
import { anmelden, expect, menue } from './journey.ts';
import { test } from './kamera.ts';

const impfung: Zertifikat = { t: 'v', name: 'Lena Vogt', geburtsdatum: '12.08.1991' };
/**
 * Name and date of birth are the same, so both certificates belong to one person; only the kind
 * differs.
 */
const getestet: Zertifikat = { ...impfung, t: 't' };

// The pictures of a camera are much work for a busy machine.
const waiting = expect.configure({ timeout: 60_000 });

test.beforeEach(async ({ page }) => {
  // An init script runs at each load, so the value is there before the app starts and also after
  // the reload in the first test.
  await page.addInitScript(() => localStorage.setItem('einlass_showResultTime', '5000'));
  await anmelden(page, 'Petra Lindner');
});

test('the mode decides whether a test is enough, and the device keeps it', async ({ page, vorDerKamera }) => {
  // `bisher` has to be the mode shown at the moment, because the setting is found by that text.
  // The way back at the end returns to the check.
  const modus = async (bisher: string, neu: string) => {
    await page.getByRole('link', { name: 'Einstellungen' }).click();
    await page.getByText(`Modus: ${bisher}`, { exact: true }).click();
    await page.locator('ion-action-sheet').getByRole('button', { name: neu, exact: true }).click();
    await expect(page.getByText(`Modus: ${neu}`, { exact: true })).toBeVisible();
    await page.getByRole('button', { name: 'Speichern' }).click();
    await expect(page.getByText('Die Einstellungen sind gespeichert.')).toBeVisible();
    await page.goBack();
  };
  await vorDerKamera(null);
  await menue(page, 'Einlasskontrolle');
  // The code stays the same from here on, so the mode alone turns the result: 'Stopp' in 2G, 'OK'
  // in 3G.
  await vorDerKamera(codeOf(getestet));
  await modus('2G Plus', '2G');
  await waiting(page.getByRole('heading', { name: 'Stopp' })).toBeVisible();
  await expect(page.getByText('Ein Test genügt hier nicht.')).toBeVisible();
  await modus('2G', '3G');
  await waiting(page.getByRole('heading', { name: 'OK' })).toBeVisible();

  // The mode is not chosen again after this. 'OK' for a mere test shows that 3G was kept, as 2G
  // would say 'Stopp'.
  await page.reload();
  await menue(page, 'Einlasskontrolle');
  await waiting(page.getByRole('heading', { name: 'OK' })).toBeVisible();
});

test('in "2G Plus" vaccination and test of one person let her in', async ({ page, vorDerKamera }) => {
  await vorDerKamera(codeOf(impfung), null, codeOf(getestet), null);
  await menue(page, 'Einlasskontrolle');
  await waiting(page.getByRole('heading', { name: 'OK' })).toBeVisible();
  await expect(page.getByText('Lena Vogt')).toBeVisible();
});

test('a check that failed is repeated, and a spot check waits for its confirmation', async ({
  page,
  stage,
  vorDerKamera,
}) => {
  // Written before the check is opened, this saves the way through the settings. In 2G the
  // vaccination needs no second certificate beside it.
  await page.evaluate(() => localStorage.setItem('einlass_modus', '2G'));
  await stage.order({ path: '/api/einlasskontrolle/corona', status: 503 });
  await vorDerKamera(codeOf({ ...impfung, befund: 'stichprobe' }));
  await menue(page, 'Einlasskontrolle');
  await waiting(page.getByText('Nicht geprüft')).toBeVisible();
  await page.getByRole('button', { name: 'Erneut prüfen' }).click();
  // This result follows from a click and not from a new picture, so the usual timeout is enough.
  await expect(page.getByRole('heading', { name: 'Ausweis prüfen' })).toBeVisible();
  await page.getByRole('button', { name: 'Geprüft' }).click();
  await expect(page.getByText('Halte den Code vor die Kamera.')).toBeVisible();
});
