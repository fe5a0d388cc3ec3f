/*
 * Opens a PDF from the documents of an event and checks its size, its sharpness, the way back and
 * an older browser. The helper leads to the opened document, and the tests go on from there. Since
 * the viewer draws some time after the click, sizes and canvases are polled instead of read once.
 */
import type { Page } from '@playwright/test';
import { anmelden, expect, test } from './journey.ts';

async function telefonlisteOeffnen(page: Page): Promise<void> {
  await anmelden(page, 'Aylin Kaya');
  await page.getByRole('button', { name: 'SV Ostwind – TSG Hafenstadt' }).click();
  await page.getByRole('tab', { name: 'Dokumente' }).click();
  await page.getByRole('button', { name: 'Ohne Gruppe' }).first().click();
  await page.getByRole('button', { name: 'Telefonliste' }).click();
}

test('shows a document of the event, sharp and in proportion when it is enlarged', async ({ page }) => {
  await telefonlisteOeffnen(page);
  await page.getByLabel('Größe der Anzeige').selectOption('200 %');

  const sheet = page.locator('.pdfViewer .page');
  await expect.poll(() => sheet.evaluate(({ clientWidth }) => clientWidth)).toBeGreaterThan(1000);
  // A sheet in portrait format is √2, about 1.414, times as high as wide. One digit of precision
  // allows a difference below 0.05, so 1.40 passes and a sheet stretched in one direction to 1.5
  // does not.
  await expect
    .poll(() => sheet.evaluate(({ clientWidth, clientHeight }) => clientHeight / clientWidth))
    .toBeCloseTo(Math.SQRT2, 1);
  // A canvas is sharp when it has at least one pixel of its own for each CSS pixel of its width:
  // 600 pixels drawn 1200 wide are blurred. As long as there is no canvas, some() gives false and
  // the poll goes on.
  const isSharp = () =>
    page
      .locator('.pdfViewer canvas')
      .evaluateAll((all: HTMLCanvasElement[]) => all.some((each) => each.width >= each.clientWidth));
  await expect.poll(isSharp).toBe(true);

  await page.getByRole('button', { name: 'Schließen' }).click();
  // Whoever works with the keyboard goes on where the document was opened.
  await expect(page.getByRole('button', { name: 'Telefonliste' })).toBeFocused();
});

test('the way back leads from a document to its list, and on from there', async ({ page }) => {
  await telefonlisteOeffnen(page);
  await page.getByLabel('Größe der Anzeige').waitFor();
  await expect(page.getByText('wird geladen')).toBeHidden();
  await page.goBack();
  await expect(page.getByLabel('Größe der Anzeige')).toBeHidden();
  await expect(page).toHaveURL(/dokumente$/);
  await expect(page.getByRole('button', { name: 'Telefonliste' })).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(/veranstaltung-home$/);
});

/** What the browsers of an older iPad or a managed office computer lack. */
function forgetNewFunctions(): void {
  // Pairs of an owner and the names to take from it. The prototype with the iterator helpers is
  // reached through an array's iterator, two steps up, so it does not depend on the global
  // Iterator, which goes as well.
  const young: [object | undefined, string[]][] = [
    [Map.prototype, ['getOrInsert', 'getOrInsertComputed']],
    [WeakMap.prototype, ['getOrInsert', 'getOrInsertComputed']],
    [Uint8Array, ['fromBase64', 'fromHex']],
    [Uint8Array.prototype, ['toBase64', 'toHex', 'setFromBase64', 'setFromHex']],
    [Math, ['sumPrecise']],
    [Promise, ['try', 'withResolvers']],
    [AbortSignal, ['any']],
    [RegExp, ['escape']],
    [
      Object.getPrototypeOf(Object.getPrototypeOf([].values())),
      ['map', 'filter', 'take', 'drop', 'flatMap', 'reduce', 'toArray', 'forEach', 'some', 'every', 'find'],
    ],
    [globalThis, ['Iterator']],
  ];
  for (const [owner, names] of young) {
    // Deleting a name that the owner does not have does nothing, so the list may name more than
    // the browser knows.
    names.forEach((name) => delete (owner as Record<string, unknown>)[name]);
  }
}

test('shows a document in a browser of two years ago', async ({ page }) => {
  // An init script runs before the scripts of the page but does not reach into a worker, so the
  // worker's file is changed on its way below.
  await page.addInitScript(forgetNewFunctions);
  await page.route('**/worker-*.js', async (route) => {
    const response = await route.fetch();
    // The function goes into the worker as source text and is called before the worker's own code.
    // It may therefore use nothing from outside its own body.
    await route.fulfill({ response, body: `(${forgetNewFunctions})();${await response.text()}` });
  });
  await telefonlisteOeffnen(page);

  await expect(page.locator('.pdfViewer').getByText('Telefonliste')).toBeVisible();
});
