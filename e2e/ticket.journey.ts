/*
 * Sends trouble tickets through failures and refusals and checks what arrives in the world behind
 * the API. The hook signs in and waits for the list, so the tests start with loaded tickets. In
 * the long test the same form is sent three times, and text and photos have to outlast the first
 * two attempts.
 */
import { anmelden, expect, fotografieren, menue, test } from './journey.ts';

test.beforeEach(async ({ page }) => {
  await anmelden(page, 'Petra Lindner');
  await menue(page, 'Trouble Tickets');
  await expect(page.getByText('Scherben vor Kiosk 4.')).toBeVisible();
});

test('a ticket with photos that did not get through, and then was refused, is sent in the end, and once', async ({
  page,
  stage,
}) => {
  const text = 'Die Anzeigetafel Nord bleibt dunkel.';
  await page.getByRole('button', { name: 'Neues Ticket' }).click();
  await page.getByText('Bitte wählen').click();
  await page.getByRole('radio', { name: 'Veranstaltungstechnik' }).click();
  await page.getByRole('textbox', { name: 'Beschreibung' }).fill(text);
  await fotografieren(page, 'Kamera', 1);
  await fotografieren(page, 'Galerie', 2);
  await fotografieren(page, 'Kamera', 3);
  // Three photos less one leaves the 2 that the ticket must carry in the end.
  await page.getByRole('button', { name: 'Foto 2 entfernen' }).click();

  // Fails once, after the photos have been uploaded; the next attempt reaches the server again.
  await stage.order({ path: '/api/command/kommunikation/troubleticket/senden', status: 503 });
  await page.getByRole('button', { name: 'Senden' }).click();
  await expect(page.getByText('Die Aktion konnte nicht übertragen werden.')).toBeVisible();
  await page.getByRole('button', { name: 'OK', exact: true }).click();

  // A copy of the id and upload pairs, needed because clear() empties the map itself. Without its
  // uploads the server refuses the ticket.
  const uploads = [...stage.world.uploads];
  stage.world.uploads.clear();
  await page.getByRole('button', { name: 'Senden' }).click();
  await expect(page.getByText('Ein Foto ist nicht angekommen.')).toBeVisible();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  // Restored under their old ids, so a third attempt can refer to photos uploaded earlier.
  uploads.forEach(([id, upload]) => stage.world.uploads.set(id, upload));

  await page.getByRole('button', { name: 'Senden' }).click();
  await expect(page.getByText('Trouble Ticket versendet.')).toBeVisible();
  await expect(page.getByRole('article').first()).toContainText(text);
  const sent = () => stage.world.tickets.filter((each) => each.text === text);
  // Compares the whole list: a ticket sent twice would give two rows, a lost photo the number 1.
  await expect
    .poll(() => sent().map((each) => [each.empfaenger_text, each.image_upload_ids.length]))
    .toEqual([['Veranstaltungstechnik', 2]]);

  // Nobody has acknowledged the thanks for the first one.
  await page.getByRole('button', { name: 'Neues Ticket' }).click();
  await page.getByText('Bitte wählen').click();
  await page.getByRole('radio', { name: 'Veranstaltungstechnik' }).click();
  await page.getByRole('textbox', { name: 'Beschreibung' }).fill('Die Anzeigetafel Süd auch.');
  await stage.order({ path: '/api/command/kommunikation/troubleticket/senden', refuse: 'Die Technik hat Feierabend.' });
  await page.getByRole('button', { name: 'Senden' }).click();
  await expect(page.locator('ion-toast').getByText('Die Technik hat Feierabend.')).toBeVisible();
  // The success message of the first ticket was still open and must not stand beside the refusal
  // of the second.
  await expect(page.getByText('Trouble Ticket versendet.')).toBeHidden();
});

test('a change of the tenant leaves no ticket of the former one', async ({ page, stage }) => {
  await menue(page, 'Verein wechseln');
  await page.getByRole('button', { name: 'Seeblick Arena' }).click();
  await expect(page).toHaveURL(/veranstaltung-auswaehlen$/);
  // With the query failing for good, no fresh list can replace the old one, so tickets left over
  // from the other tenant would stay visible.
  await stage.order({ path: '/api/query/kommunikation/troubleticket', status: 503, times: Infinity });
  await menue(page, 'Trouble Tickets');
  // Waiting for the error first makes sure that the page has finished trying before the articles
  // are counted.
  await expect(page.getByText('Das konnte nicht geladen werden.')).toBeVisible();
  await expect(page.getByRole('article')).toHaveCount(0);
});
