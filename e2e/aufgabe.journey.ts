import type { Page } from '@playwright/test';
import { anmelden, expect, fotografieren, funkloch, menue, test } from './journey.ts';

const titel = 'Drehkreuze laufen frei (Eingang West)';
const aufgabe = (page: Page) => page.getByRole('button', { name: titel });

test.beforeEach(async ({ page }) => {
  await anmelden(page, 'Aylin Kaya');
  await page.getByRole('button', { name: 'SV Ostwind – TSG Hafenstadt' }).click();
  await page.getByRole('tab', { name: 'Checklisten' }).click();
  await page.getByRole('button', { name: 'Drehkreuze' }).click();
  await aufgabe(page).click();
  await expect(page.getByRole('heading', { name: titel })).toBeVisible();
});

test('reports a task OK in one tap and sees it change', async ({ page }) => {
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(aufgabe(page)).toContainText('Erledigt · Aylin Kaya');
});

test('reports a fault with a text and two photos', async ({ page, stage }) => {
  await page.getByRole('button', { name: 'Nicht OK' }).click();
  await page.getByRole('textbox', { name: 'Beschreibung' }).fill('Der dritte Arm klemmt.');
  await fotografieren(page, 'Kamera', 1);
  await fotografieren(page, 'Galerie', 2);
  await page.getByRole('button', { name: 'Senden' }).click();
  await expect(page.getByText('Danke, dein Fehlerbericht ist angekommen.')).toBeVisible();
  await expect(aufgabe(page)).toContainText('Fehler gemeldet');

  // Nothing takes the place that the fault needs.
  const detail = stage.hold('/api/query/veranstaltungen/aufgaben/', Infinity);
  await aufgabe(page).click();
  await expect(page.getByRole('heading', { name: 'Fehler', exact: true })).toBeVisible();
  await expect(page.getByText('geprüft wird')).toBeHidden();
  detail.release();
  await expect(page.getByText('Der dritte Arm klemmt.')).toBeVisible();
  await expect(page.getByText('geprüft wird')).toBeVisible();
  await expect(page.getByRole('button', { name: /Bild \d öffnen/ })).toHaveCount(2);
});

for (const [ausgang, trouble, notiz] of [
  ['failed', { status: 503 }, '„Nicht OK“ ist noch nicht angekommen.'],
  ['been refused after all', { refuse: 'Gerade nicht.' }, 'Gerade nicht.'],
] as const) {
  test(`reports the task together with its fault when the first attempt has ${ausgang}`, async ({ page, stage }) => {
    await expect.poll(() => stage.listeners).toBe(1);
    const path = '/api/command/veranstaltungen/aufgaben/nok';
    await stage.order({ path, ...trouble, times: Infinity });
    await page.getByRole('button', { name: 'Nicht OK' }).click();
    await expect(page.getByText(notiz)).toBeVisible();
    await stage.order({ path, times: 0 });
    await page.getByRole('textbox', { name: 'Beschreibung' }).fill('Der dritte Arm klemmt.');
    await page.getByRole('button', { name: 'Senden' }).click();
    await expect(aufgabe(page)).toContainText('Fehler gemeldet · Aylin Kaya');
  });
}

for (const [was, neustart] of [
  ['the network is back', false],
  ['the app was ended', true],
] as const) {
  test(`brings a fault from a dead zone as a whole once ${was}`, async ({ page, context, stage }) => {
    await funkloch(page);
    await page.getByRole('button', { name: 'Nicht OK' }).click();
    await expect(page.getByText('„Nicht OK“ ist noch nicht angekommen.')).toBeVisible();
    await fotografieren(page, 'Kamera', 1);
    await page.getByRole('textbox', { name: 'Beschreibung' }).fill('Der dritte Arm klemmt.');
    await page.getByRole('button', { name: 'Senden' }).click();
    await expect(aufgabe(page)).toContainText('Nicht gesendet');

    await context.setOffline(false);
    if (neustart) {
      await page.goto('/');
    }
    const gemeldete = () => stage.world.aufgaben.find((each) => each.titel === titel);
    await expect
      .poll(() => [gemeldete()?.status, gemeldete()?.fehler?.beschreibung, gemeldete()?.fehler?.bilder_ids.length])
      .toEqual(['NICHT_OK', 'Der dritte Arm klemmt.', 1]);
  });
}

test('a sign-out names what is not sent, and the menu leads to it', async ({ page }) => {
  await funkloch(page);
  await page.getByRole('button', { name: 'Nicht OK' }).click();
  await page.getByRole('textbox', { name: 'Beschreibung' }).fill('Der dritte Arm klemmt.');
  await page.getByRole('button', { name: 'Zurück' }).click();
  await page.getByRole('heading', { name: titel }).waitFor();
  await page.getByRole('button', { name: 'Zurück' }).click();
  await page.getByRole('button', { name: 'Zurück' }).click();
  await menue(page, 'Abmelden');
  await expect(page.getByRole('alertdialog')).toContainText(`Fehler melden: ${titel}`);
  await page.getByRole('button', { name: 'Nein' }).click();
  await menue(page, 'Nicht gesendet (1)');
  await page.getByRole('button', { name: `Fehler melden: ${titel}` }).click();
  await page.getByRole('button', { name: 'Öffnen', exact: true }).click();
  await expect(page.getByRole('textbox', { name: 'Beschreibung' })).toHaveValue('Der dritte Arm klemmt.');
});

test('says so when a task could not be reported OK', async ({ page, context }) => {
  await context.setOffline(true);
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(page.locator('ion-toast').getByText(titel)).toBeVisible();
  await expect(page.getByText('Die Aktion konnte nicht übertragen werden.')).toBeVisible();
  await expect(aufgabe(page)).not.toContainText('Erledigt');
});

test('shows the next task and its commands at once on a slow network, and its report on the way', async ({
  page,
  stage,
}) => {
  const { aufgaben } = stage.world;
  const erste = aufgaben.find((each) => each.titel === titel);
  const naechste = aufgaben.find(
    (each) => each.checkliste_id === erste?.checkliste_id && each.status === 'OFFEN' && each !== erste,
  );
  const meldung = stage.hold('/api/command/veranstaltungen/aufgaben/ok');
  const abfragen = stage.hold('/api/query/veranstaltungen/', Infinity);
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(aufgabe(page)).toContainText('Wird übertragen');
  await page.getByRole('button', { name: naechste?.titel }).click();
  await expect(page.getByRole('heading', { name: naechste?.titel })).toBeVisible();
  await expect(page.getByRole('button', { name: 'OK', exact: true })).toBeVisible();
  meldung.release();
  abfragen.release();
  await page.getByRole('button', { name: 'Zurück' }).click();
  await expect(aufgabe(page)).toContainText('Erledigt · Aylin Kaya');
});
