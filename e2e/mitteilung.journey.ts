/*
 * Plays in the browser how the messages of an event are sent and taken back, against a stage whose
 * data the tests can read and whose answers they can spoil. A test gets to the list through
 * mitteilungen and then arranges its failure before the tap that is to meet it. Where the screen
 * could hide a message sent twice, stage.world is counted instead. Locators are looked up anew at
 * each use, so one constant can serve before and after a change.
 */
import type { Page } from '@playwright/test';
import { anmelden, antwortVerlieren, expect, test } from './journey.ts';

async function mitteilungen(page: Page, benutzer: string) {
  await anmelden(page, benutzer);
  await page.getByRole('button', { name: 'SV Ostwind – TSG Hafenstadt' }).click();
  await page.getByRole('tab', { name: 'Mitteilungen' }).click();
}

/**
 * Takes the first delete button on the page and returns right after the confirmation, without
 * waiting for the outcome. The caller has to check what came of it before going on.
 */
async function loeschen(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Mitteilung löschen' }).first().click();
  await page.getByRole('button', { name: 'Ja' }).click();
}

test('a message from a template arrives on a second device, as a notice and in its list', async ({
  page,
  newDevice,
}) => {
  const zweites = await newDevice();
  // Both devices must have the list open before anything is sent, or the second would merely load
  // the message instead of being told of it.
  await Promise.all([mitteilungen(page, 'Petra Lindner'), mitteilungen(zweites, 'Aylin Kaya')]);

  await page.getByRole('button', { name: 'Neue Mitteilung' }).click();
  await page.getByRole('button', { name: 'Vorlage wählen' }).click();
  await page.getByRole('button', { name: 'Einlass später' }).click();
  await expect(page.getByRole('button', { name: 'Schichtleitung, Leitstelle' })).toBeVisible();
  await page.getByRole('switch', { name: 'Mitglieder einzelner Bereiche' }).click();
  await page.getByRole('checkbox', { name: 'Einlass' }).click();
  await page.getByRole('button', { name: 'Fertig' }).click();
  const nachricht = page.getByRole('textbox', { name: 'Nachricht' });
  // Shows that event, time and radio channel have been put into the template. It also has to come
  // before the reading below, because inputValue waits for the field but not for its text.
  await expect(nachricht).toHaveValue(/^SV Ostwind – TSG Hafenstadt: .* nicht um \d\d:\d\d Uhr\. .* Funkkanal 7\.$/);
  const text = await nachricht.inputValue();
  await page.getByRole('button', { name: 'Senden' }).click();
  await expect(page).toHaveURL(/\/mitteilungen$/);

  const hinweis = zweites.getByRole('alertdialog', { name: 'Petra Lindner' });
  await expect(hinweis).toContainText(text);
  await hinweis.getByRole('button', { name: 'OK' }).click();
  await expect(zweites.getByRole('article').first()).toContainText(text);
});

test('a message is taken back, at the third try', async ({ page, stage }) => {
  await mitteilungen(page, 'Petra Lindner');
  await expect.poll(() => stage.listeners).toBe(1);
  await page.locator('ion-segment-button', { hasText: 'Gesendet' }).click();
  await expect(page.getByRole('article')).toHaveCount(2);

  // An order spoils one request: after the 503 here and the refusal further down, the third try
  // goes through with nothing reset. The 503 gives the general text, the refusal its own.
  await stage.order({ path: '/api/command/kommunikation/mitteilungen/loeschen', status: 503 });
  await loeschen(page);
  await expect(page.getByText('Die Aktion konnte nicht übertragen werden.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await stage.order({ path: '/api/command/kommunikation/mitteilungen/loeschen', refuse: 'Gerade nicht.' });
  await loeschen(page);
  await expect(page.getByText('Gerade nicht.')).toBeVisible();
  await expect(page.getByRole('article')).toHaveCount(2);
  await loeschen(page);
  await expect(page.getByRole('article')).toHaveCount(1);
});

test('a message that was taken back counts as that, also when the answer was lost', async ({ page, stage }) => {
  const hinweis = page.getByText('Die Aktion konnte nicht übertragen werden.');
  await mitteilungen(page, 'Petra Lindner');
  await page.locator('ion-segment-button', { hasText: 'Gesendet' }).click();
  await expect(page.getByRole('article')).toHaveCount(2);
  await page.route('**/mitteilungen/loeschen', antwortVerlieren, { times: 1 });
  // Keeps the list from the page until the error has shown. With the list let through at once, the
  // error might be gone before it was seen.
  const listen = stage.hold('/api/query/veranstaltungen/mitteilungen', 9);
  await loeschen(page);
  await expect(hinweis).toBeVisible();
  // The list now comes without the message, which settles the open question: the error goes, and 2
  // articles become 1 after a single attempt.
  listen.release();
  await expect(hinweis).toBeHidden();
  await expect(page.getByRole('article')).toHaveCount(1);
});

test('a message whose answer was lost while the hub was gone is sent again, and arrives once', async ({
  page,
  stage,
}) => {
  await mitteilungen(page, 'Petra Lindner');
  await page.getByRole('button', { name: 'Neue Mitteilung' }).click();
  await page.getByRole('textbox', { name: 'Nachricht' }).fill('Tor 3 bleibt zu.');
  await page.getByRole('switch', { name: 'Alle im Dienstplan' }).click();
  // The way back is closed before the hub is dropped. In the other order the page could reconnect
  // in between.
  await page.route('**/api/websocket/**', (route) => route.abort());
  await stage.order({ hub: 'drop' });
  await page.route('**/mitteilungen/senden2', antwortVerlieren, { times: 1 });
  await page.getByRole('button', { name: 'Senden' }).click();
  await expect(page.getByText('Die Aktion konnte nicht übertragen werden.')).toBeVisible();
  await page.getByRole('button', { name: 'Senden' }).click();
  await expect(page.getByText('Deine Mitteilung ist verschickt.')).toBeVisible();
  await expect(page).toHaveURL(/\/mitteilungen$/);
  await expect.poll(() => stage.world.mitteilungen.filter(({ text }) => text === 'Tor 3 bleibt zu.')).toHaveLength(1);
});

test('a message on its second way goes out once, whoever opens the form again meanwhile', async ({ page, stage }) => {
  const feld = page.getByRole('textbox', { name: 'Nachricht' });
  const senden = page.getByRole('button', { name: 'Senden' });
  await mitteilungen(page, 'Petra Lindner');
  await page.getByRole('button', { name: 'Neue Mitteilung' }).click();
  await feld.fill('Tor 3 bleibt zu.');
  await page.getByRole('switch', { name: 'Alle im Dienstplan' }).click();
  await stage.order({ path: '/api/command/veranstaltungen/mitteilungen/senden2', status: 503 });
  await senden.click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  const liste = stage.hold('/api/query/veranstaltungen/mitteilungen', 9);
  await senden.click();
  // The second tap asks for the list before the message goes out. Waiting for that request makes
  // sure that the form is left in the middle of the sending.
  await liste.arrived;
  await page.goBack();
  await page.getByRole('button', { name: 'Neue Mitteilung' }).click();
  await expect(feld).toHaveValue('');
  liste.release();
  await expect(page.getByText('Deine Mitteilung ist verschickt.')).toBeVisible();
  await expect.poll(() => stage.world.mitteilungen.filter(({ text }) => text === 'Tor 3 bleibt zu.')).toHaveLength(1);
});

test('a message can still be sent when its event has just left the list', async ({ page, stage }) => {
  await mitteilungen(page, 'Petra Lindner');
  await page.route('**/veranstaltungen/aktuelle', (route) => route.fulfill({ json: [] }));
  const entity = JSON.stringify(stage.world.veranstaltungen[0]);
  const content = { entity_type: 'VER.VERANST', entity };
  // Starts listening before the notification is ordered, as the response could otherwise pass
  // unnoticed and the test would wait in vain.
  const aktuelle = page.waitForResponse('**/veranstaltungen/aktuelle');
  await stage.order({ notify: { notification_type: 'READMODEL.UPDATED', content } });
  await aktuelle;

  await page.getByRole('button', { name: 'Neue Mitteilung' }).click();
  await page.getByRole('textbox', { name: 'Nachricht' }).fill('Danke an alle, bis Samstag!');
  await page.getByRole('switch', { name: 'Alle im Dienstplan' }).click();
  await page.getByRole('button', { name: 'Senden' }).click();
  await expect(page).toHaveURL(/\/mitteilungen$/);
  await expect
    .poll(() => stage.world.mitteilungen)
    .toContainEqual(expect.objectContaining({ text: 'Danke an alle, bis Samstag!' }));
});
