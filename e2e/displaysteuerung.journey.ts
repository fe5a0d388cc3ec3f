/*
 * Fires triggers of a display and checks what the row of the trigger tells the user. Before each
 * test the steps below sign in, open the display and wait for its triggers. The tests then tell
 * four outcomes apart: sent, not transferred, no answer, and refused by the display. The
 * difference matters because a trigger without an answer may have fired already, while one that
 * was not transferred can be repeated.
 */
import { anmelden, antwortVerlieren, expect, menue, test } from './journey.ts';

test.beforeEach(async ({ page }) => {
  await anmelden(page, 'Petra Lindner', 'Seeblick Arena');
  await menue(page, 'Displaysteuerung');
  await page.getByRole('button', { name: 'Videowürfel' }).click();
  await expect(page.getByRole('button', { name: 'Halbzeit' })).toBeVisible();
});

test('a trigger is fired once after a confirmation, and its row says how far it is', async ({ page, stage }) => {
  // The hold has to be in place before the click, or the row could pass through 'Wird gesendet'
  // unseen.
  const command = stage.hold('/api/displaysteuerung/command');
  const halbzeit = page.getByRole('button', { name: 'Halbzeit' });
  await halbzeit.click();
  await page.getByRole('button', { name: 'Ja' }).click();
  await expect(halbzeit).toContainText('Wird gesendet');
  await expect(halbzeit).toBeDisabled();
  command.release();
  await expect(halbzeit).toContainText('Gesendet');
  await expect(halbzeit).toBeEnabled();
});

test('a trigger that does not reach the server says so, until it does', async ({ page, context }) => {
  const halbzeit = page.getByRole('button', { name: 'Halbzeit' });
  const hinweis = page.getByText('Die Aktion konnte nicht übertragen werden.');
  await context.setOffline(true);
  await halbzeit.click();
  await page.getByRole('button', { name: 'Ja' }).click();
  await expect(hinweis).toBeVisible();

  await context.setOffline(false);
  await halbzeit.click();
  await page.getByRole('button', { name: 'Ja' }).click();
  await expect(halbzeit).toContainText('Gesendet');
  // The success also has to take away the notice of the failure before it.
  await expect(hinweis).toBeHidden();
});

test('a trigger whose answer is lost sends the user to the display, and one that was refused is not "sent"', async ({
  page,
  stage,
}) => {
  const halbzeit = page.getByRole('button', { name: 'Halbzeit' });
  // Only the first request loses its answer; the second one reaches the stage and gets the refusal
  // ordered below.
  await page.route('**/trigger/ausloesen', antwortVerlieren, { times: 1 });
  await halbzeit.click();
  await page.getByRole('button', { name: 'Ja' }).click();
  await expect(halbzeit).toContainText('Keine Antwort. Sieh auf die Anzeige, bevor du noch einmal auslöst.');
  await expect(page.getByText('Die Aktion konnte nicht übertragen werden.')).toBeHidden();

  await stage.order({ path: '/api/displaysteuerung/command', refuse: 'Das Display antwortet nicht.' });
  await halbzeit.click();
  await page.getByRole('button', { name: 'Ja' }).click();
  await expect(page.getByText('Das Display antwortet nicht.')).toBeVisible();
  // toHaveText compares the whole text, where toContainText takes a part. So neither 'Gesendet'
  // nor the hint from the lost answer may be left in the row.
  await expect(halbzeit).toHaveText('Halbzeit');
});

test('the triggers stay at hand when they cannot be loaded anew after a gap', async ({ page, stage }) => {
  // The failures are ordered before the connection drops, so that loading anew runs into them.
  // They concern the query path alone; the command path still works, which is why the trigger can
  // be sent at the end.
  await stage.order({ path: '/api/displaysteuerung/query', status: 503, times: 9 });
  await stage.order({ hub: 'drop' });
  await expect(page.getByText('Nicht aktualisiert')).toBeVisible();
  const halbzeit = page.getByRole('button', { name: 'Halbzeit' });
  await halbzeit.click();
  await page.getByRole('button', { name: 'Ja' }).click();
  await expect(halbzeit).toContainText('Gesendet');
});
