/*
 * Drives the app in WebKit by what a user reads: the helpers walk from the sign-in to an event or
 * a task, and the tests go on from there. Taps and looks retry until the name is on screen, so
 * they also serve as waits between steps. Positions and sizes, which have no name, are measured by
 * functions run in the page.
 */
import { randomUUID } from 'node:crypto';
import { writeFile } from 'node:fs/promises';
import { foto } from './journey.ts';
import { expect, test, type WebKit } from './webkit.ts';

/**
 * A name matches as part of a label and the shortest label wins, so a button that says just "SV
 * Ostwind" is taken before one with the full name of the match.
 */
async function heimspiel(webkit: WebKit, benutzer: string): Promise<void> {
  await webkit.see('Du wirst zur Anmeldung deines Vereins weitergeleitet.');
  await webkit.tap('Anmelden');
  await webkit.tap(benutzer);
  await webkit.tap('SV Ostwind');
  await webkit.tap('SV Ostwind – TSG Hafenstadt');
}

async function aufgabe(webkit: WebKit): Promise<void> {
  await heimspiel(webkit, 'Aylin Kaya');
  await webkit.tap('Checklisten');
  await webkit.tap('Drehkreuze');
  await webkit.tap('Drehkreuze laufen frei (Eingang West)');
}

test('WebKit reports a task OK', async ({ webkit }) => {
  await aufgabe(webkit);
  await webkit.tap('OK');
  await webkit.see('Erledigt · Aylin Kaya');
});

test('WebKit reports a fault with a photo', async ({ webkit }, testInfo) => {
  // The file input is given a path, so the photo has to be on disk first.
  const bild = testInfo.outputPath(foto.name);
  await writeFile(bild, foto.buffer);
  await aufgabe(webkit);
  await webkit.tap('Nicht OK');
  await webkit.type('Beschreibung', 'Der dritte Arm klemmt.');
  await webkit.choose(bild, 'Kamera');
  await webkit.see('Bild 1 öffnen');
  await webkit.tap('Senden');
  await webkit.see('Fehler gemeldet · Aylin Kaya');
});

test('WebKit keeps an incident where the user looks at it, also after a visit', async ({ webkit, stage }) => {
  await heimspiel(webkit, 'Petra Lindner');
  await webkit.menue('Incident Management');
  await webkit.tap('Alle');
  await webkit.see('Wasser läuft aus der Decke');
  // Functions given to run reach the page as source text, so they cannot use variables of the
  // test.
  const liste = () =>
    webkit.run(() => ({
      lage: Math.round(document.querySelector('[data-mark]')!.getBoundingClientRect().top),
      neuer: document.querySelector('app-incident-zeilen')!.textContent.includes('Rauch im Lager'),
    }));
  // The mark sits on the element itself: a list built anew would lose it, and the measurement
  // would fail.
  await webkit.run(() => {
    const zeile = document.querySelector('app-incident-zeilen button:nth-of-type(3)')!;
    zeile.setAttribute('data-mark', 'same');
    zeile.scrollIntoView();
  });
  const { lage } = await liste();
  await webkit.run(() => document.querySelector<HTMLElement>('[data-mark]')!.click());
  await webkit.see('Verlauf');
  await webkit.tap('Zurück');
  await webkit.see('Alle');

  const incident_id = randomUUID();
  const anlegen_request = { titel: 'Rauch im Lager', ort: 'Ebene 2', bilder_upload_ids: [] };
  await stage.order({ command: 'postIncidentAnlegen2', user: 'Osterloh', body: { incident_id, anlegen_request } });
  await webkit.tap('OK');
  // Both must hold at once: the new incident is in the list, and the marked row is where it was
  // before the visit, to the rounded pixel.
  await expect.poll(liste).toEqual({ lage, neuer: true });
});

test('WebKit gives each row the room for its text again when the phone is turned', async ({ webkit }) => {
  await heimspiel(webkit, 'Aylin Kaya');
  await webkit.tap('Checklisten');
  await webkit.tap('Drehkreuze');
  await webkit.see('Drehkreuze laufen frei (Eingang West)');
  await webkit.run(() => void (document.querySelector<HTMLElement>('ion-app')!.style.width = '260px'));
  const zeile = () =>
    webkit.run(() => {
      // A text 40 pixels high needs a row of at least 60.
      const { clientWidth, clientHeight, firstElementChild } = document.querySelector('app-checkliste-slide .row')!;
      const text = firstElementChild!.nextElementSibling!;
      return { schmal: clientWidth < 260, hochGenug: clientHeight >= text.clientHeight + 20 };
    });
  await expect.poll(zeile).toEqual({ schmal: true, hochGenug: true });
});

test('WebKit shows a document', async ({ webkit }) => {
  await heimspiel(webkit, 'Aylin Kaya');
  await webkit.tap('Dokumente');
  await webkit.tap('Ohne Gruppe');
  await webkit.tap('Telefonliste');
  // Until the viewer exists there is no text, and the poll asks again.
  await expect
    .poll(() => webkit.run(() => document.querySelector('.pdfViewer')?.textContent))
    .toContain('Telefonliste');
});
