/*
 * Runs the app inside a Phone, which answers the calls to native plugins, and checks what depends
 * on the device: sign-in in a separate browser page, camera, push messages, back button, sleep and
 * an app ended by the system. Most tests come in through anmelden, act on phone.page, and look for
 * the result on the screen, on the phone or in stage.world. A restart puts a new page into
 * phone.page but keeps the browser context and with it the app's storage. Locators and page
 * constants made before a restart therefore belong to the closed page and must be made again.
 */
import config from '../capacitor.config.ts';
import { menue } from './journey.ts';
import { expect, type Phone, test } from './phone.ts';

const verein = 'SV Ostwind';
const titel = 'Drehkreuze laufen frei (Eingang West)';

/**
 * Start and sign-in in one go. A test that has to set something up between the two calls
 * phone.start() and uebernehmen itself.
 */
async function anmelden(phone: Phone, benutzer = 'Aylin Kaya'): Promise<void> {
  await phone.start();
  await uebernehmen(phone, benutzer);
}

/** Signs in where nobody is signed in. */
async function uebernehmen(phone: Phone, benutzer: string): Promise<void> {
  await phone.page.getByRole('button', { name: 'Anmelden' }).click();
  // The user is chosen on the page of the in-app browser, not on phone.page. Its redirect to the
  // app's own scheme is what brings the app back to the front.
  await (await phone.signInOpened()).getByRole('button', { name: benutzer }).click();
  await phone.page.getByRole('button', { name: verein }).click();
  await phone.page.getByRole('button', { name: 'SV Ostwind – TSG Hafenstadt' }).click();
  await phone.page.getByRole('tab', { name: 'Checklisten' }).click();
}

/**
 * Fills in the report and leaves it open without sending it, so that the caller can add a photo,
 * end the app or send.
 */
async function fehlerMelden({ page }: Phone): Promise<void> {
  await page.getByRole('button', { name: 'Drehkreuze' }).click();
  await page.getByRole('button', { name: titel }).click();
  await page.getByRole('button', { name: 'Nicht OK' }).click();
  await page.getByRole('textbox', { name: 'Beschreibung' }).fill('Der dritte Arm klemmt.');
}

async function dokumentOeffnen(phone: Phone): Promise<void> {
  await phone.page.getByRole('tab', { name: 'Dokumente' }).click();
  await phone.page.getByRole('button', { name: 'Ablauf 2' }).click(); // the home screen has an "Ablauf" too
  await phone.page.getByRole('button', { name: 'Minutenplan' }).click();
  // Waits for the file to be written, not for the viewer, whose call stays unanswered on an
  // iPhone. The cache must be empty beforehand, since the count is compared with exactly 1.
  await expect.poll(() => phone.cache).toHaveLength(1);
}

for (const platform of ['android', 'ios'] as const) {
  test.describe(platform, () => {
    // With push set, registering does not depend on whether the project file lies on this machine.
    // Without that file an Android phone would close the app's page at the registration.
    test.use({ phoneOptions: { platform, push: true } });

    test('signs in, registers for push messages once and takes a photo', async ({ phone }) => {
      await phone.start();
      const registrations: string[] = [];
      // Attached between start and sign-in, so that no registration after the sign-in escapes the
      // count.
      phone.page.on('request', (request) => {
        if (request.url().endsWith('/push/registriere')) {
          registrations.push(request.url());
        }
      });
      await uebernehmen(phone, 'Aylin Kaya');
      await expect.poll(() => [phone.splash, phone.signInPage]).toEqual([false, undefined]);

      await fehlerMelden(phone);
      await phone.page.getByRole('button', { name: 'Kamera' }).click();
      await expect(phone.page.getByRole('button', { name: 'Bild 1 öffnen' })).toBeVisible();
      // Android reports its token twice and an iPhone once, yet one request is expected on both.
      // The check comes after the photo, which leaves a second request time to show up.
      await expect.poll(() => registrations).toHaveLength(1);
    });
  });
}

test('offers the sign-in only where a tap on it leads on', async ({ phone }) => {
  await phone.start();
  const firstScreen = phone.page.evaluate(
    () =>
      new Promise((resolve) => {
        // Runs at each change of the document and settles on the first button that appears; later
        // calls of resolve have no effect. The result is the name of the screen around that
        // button, so a button shown while still loading would give app-loading.
        const look = () => {
          const button = document.querySelector('app-root ion-router-outlet ion-button');
          return button && resolve(button.closest('app-loading, app-login')?.localName);
        };
        new MutationObserver(look).observe(document, { childList: true, subtree: true });
      }),
  );
  expect(await firstScreen).toBe('app-login');
});

test('offers the sign-in again when Android has cleared its page away', async ({ phone }) => {
  await phone.start();
  await phone.page.getByRole('button', { name: 'Anmelden' }).click();
  await phone.signInOpened();
  // Takes the sign-in page away without any event about it, so the app still believes it to be
  // open. As signInPage is empty again, the next signInOpened can't return the old page.
  phone.tapIcon();
  await phone.page.getByRole('button', { name: 'Anmelden' }).click();
  await (await phone.signInOpened()).getByRole('button', { name: 'Aylin Kaya' }).click();
  await expect(phone.page.getByRole('button', { name: verein })).toBeVisible();
});

test('completes a sign-in although Android has ended the app behind its page', async ({ phone }) => {
  await phone.start();
  phone.shortOfMemory = true;
  await phone.page.getByRole('button', { name: 'Anmelden' }).click();
  await (await phone.signInOpened()).getByRole('button', { name: 'Aylin Kaya' }).click();
  // The app's page was closed when the sign-in opened. The redirect finds it closed, keeps the
  // address and starts the app anew; the poll reads phone.page afresh each time and so notices the
  // new page.
  await expect.poll(() => phone.page.isClosed()).toBe(false);
  await expect(phone.page.getByRole('button', { name: verein })).toBeVisible();
});

test('leaves a signed-in user where they are when a web page opens the app', async ({ phone }) => {
  await anmelden(phone);
  // An answer to a sign-in that this app never began. It reaches the running app as an event and
  // must not disturb the session.
  await phone.openAddress(`${config.appId}:/login?code=1&state=2`);
  await phone.page.getByRole('button', { name: 'Drehkreuze' }).click();
  await expect(phone.page.getByRole('button', { name: titel })).toBeVisible();
});

test('shows somebody else their tenants when the session of the user before ended at the tenant choice', async ({
  phone,
  stage,
}) => {
  await phone.start();
  await phone.page.getByRole('button', { name: 'Anmelden' }).click();
  await (await phone.signInOpened()).getByRole('button', { name: 'Aylin Kaya' }).click();
  await phone.page.getByRole('button', { name: verein }).waitFor();
  // Renamed after the first user's list has loaded. If the second user were shown that list again,
  // the button would still carry the old name.
  stage.world.mandanten[0].beschreibung = 'Neuer Verein';
  await stage.order({ session: 'expire' });
  // The refresh sends a request, which meets the expired session and thereby opens the sign-in.
  await phone.page.locator('app-mandanten-auswahl ion-refresher').dispatchEvent('ionRefresh');
  await (await phone.signInOpened()).getByRole('button', { name: 'Petra Lindner' }).click();
  await phone.page.getByRole('button', { name: 'Neuer Verein' }).click();
  await expect(phone.page).toHaveURL(/veranstaltung-auswaehlen$/);
});

test('sends nothing in the name of the next user, and leaves them their login, after a slow renewal', async ({
  phone,
  stage,
}) => {
  await anmelden(phone, 'Petra Lindner');
  const { page } = phone;
  await page.getByRole('button', { name: 'Drehkreuze' }).click();
  await page.getByRole('button', { name: titel }).click();
  // Must be in place before the sleep, because waking up 61 minutes later sets off the renewal at
  // once. From here on the first user's new token is under way until release.
  const renewal = stage.hold('/identity/common/v2.0/token');
  await phone.sleep(61);
  await renewal.arrived;
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.getByRole('button', { name: titel }).waitFor();
  await page.getByRole('button', { name: 'Zurück' }).click();
  await menue(page, 'Abmelden');
  await page.getByRole('alertdialog', { name: 'Abmelden' }).getByRole('button', { name: 'Ja' }).click();
  // One page for the sign-in and one for the sign-out make 2. Before that the sign-out is not
  // through, and the next user could not begin.
  await expect.poll(() => phone.closedPages).toBe(2);

  await uebernehmen(phone, 'Jonas Brandt');
  // The late answer arrives when the other user is already signed in. It must neither send the OK
  // tapped before the sign-out nor end the new session, which the checks below look at in turn.
  renewal.release();
  await page.getByRole('button', { name: 'Drehkreuze' }).click();
  await expect(page.getByRole('button', { name: titel })).not.toContainText('Erledigt');
  await page.getByRole('button', { name: titel }).click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(page.getByRole('button', { name: titel })).toContainText('Erledigt · Jonas Brandt');
  await expect(page.getByText('Deine Anmeldung ist beendet.')).toBeHidden();
});

test.describe('on an iPhone', () => {
  test.use({ phoneOptions: { platform: 'ios' } });

  test('has no indicator left behind an opened document', async ({ phone }) => {
    await anmelden(phone);
    await dokumentOeffnen(phone);
    // Opening a document on an iPhone is answered when the viewer is closed, which never happens
    // here. An indicator that waited for that answer would stay for good.
    await expect(phone.page.getByText('Dokument wird geladen')).toBeHidden();
  });
});

test.describe('with push messages', () => {
  test.use({ phoneOptions: { push: true } });

  test('ends them at the sign-out and deletes the opened documents', async ({ phone }) => {
    await anmelden(phone);
    await dokumentOeffnen(phone);
    // Without this the false at the end would prove nothing, as hearsPush is false from the start.
    await expect.poll(() => phone.hearsPush).toBe(true);

    await menue(phone.page, 'Abmelden');
    await expect(phone.page.getByRole('button', { name: 'Anmelden' })).toBeVisible();
    // Polled together because the clearing up may still be running when the sign-in button shows.
    // The 2 is one page at the sign-in and one at the sign-out.
    await expect.poll(() => [phone.cache, phone.hearsPush, phone.closedPages]).toEqual([[], false, 2]);
  });
});

test('keeps text and photo of a form when Android ends the app while the camera is open', async ({ phone }) => {
  await anmelden(phone);
  await fehlerMelden(phone);
  // Set after the sign-in, since the in-app browser would end the app under the same flag.
  phone.shortOfMemory = true;
  // Waits from before the tap, as the page may close while the click is still being carried out.
  const ended = phone.page.waitForEvent('close');
  await phone.page.getByRole('button', { name: 'Kamera' }).click();
  await ended;

  await phone.start();
  // The text comes from what the app has stored. The photo is handed over separately: the phone
  // keeps the camera's result until the new page listens for it.
  await expect(phone.page.getByRole('textbox', { name: 'Beschreibung' })).toHaveValue('Der dritte Arm klemmt.');
  await expect(phone.page.getByRole('button', { name: 'Bild 1 öffnen' })).toBeVisible();
});

test('sends the photo of a dead network at the next start, and has the text still in its form', async ({
  phone,
  stage,
}) => {
  await anmelden(phone);
  await fehlerMelden(phone);
  await stage.order({ path: '/api/upload', hang: 60_000 });
  await phone.page.getByRole('button', { name: 'Kamera' }).click();
  await expect(phone.page.getByRole('button', { name: 'Bild 1 öffnen, noch unterwegs' })).toBeVisible();
  // The indicator goes although the upload is still hanging. Closing the page after that leaves a
  // photo that the app shows as under way and the server does not have.
  await phone.page.getByText('Das Bild wird hochgeladen').waitFor({ state: 'hidden' });
  await phone.page.close();

  await phone.start();
  const fehler = () => stage.world.aufgaben.find((each) => each.titel === titel)?.fehler;
  // The photo arrives without a tap after the start, and before the report itself is sent. Until
  // there is a fault the function gives undefined, which the poll simply tries again.
  await expect.poll(() => fehler()?.bilder_ids.length).toBe(1);
  await phone.page.getByRole('tab', { name: 'Checklisten' }).click();
  await phone.page.getByRole('button', { name: 'Drehkreuze' }).click();
  await phone.page.getByRole('button', { name: titel }).click();
  await phone.page.getByRole('button', { name: 'Fehler beschreiben' }).click();
  // The exact name matters: a photo still under way has a longer one, which a partial match would
  // accept too.
  await expect(phone.page.getByRole('button', { name: 'Bild 1 öffnen', exact: true })).toBeVisible();
  await phone.page.getByRole('button', { name: 'Senden', exact: true }).click();
  await expect.poll(fehler).toMatchObject({ beschreibung: 'Der dritte Arm klemmt.', bilder_ids: [expect.anything()] });
});

test('keeps nothing of a fault that a colleague has repaired while the app was ended', async ({ phone, stage }) => {
  const aufgabe = () => stage.world.aufgaben.find((each) => each.titel === titel)!;
  await anmelden(phone);
  await expect.poll(() => stage.listeners).toBe(1);
  await fehlerMelden(phone);
  // The last that the phone hears is that the server has taken the photo: what came of it remains a question.
  await phone.page.route('**/fehler/bild/hinzufuegen', async (route) => {
    // This handler neither answers nor passes on, so reading the task stays open for good. It is
    // in place before the photo is fetched through, which leaves no gap in which the app could
    // read the result.
    await phone.page.route(`**/query/veranstaltungen/aufgaben/${aufgabe().aufgabe_id}**`, () => undefined);
    await route.fulfill({ response: await route.fetch() });
  });
  await phone.page.getByRole('button', { name: 'Kamera' }).click();
  await expect.poll(() => aufgabe().fehler?.bilder_ids.length).toBe(1);
  await phone.page.close();
  // Sends the task as the stage holds it at this moment, photo included, with the app closed so
  // that it hears nothing of the repair.
  await stage.order({ command: 'postAufgabeOkErfassen', user: 'Lindner', body: { ...aufgabe() } });

  await phone.start();
  await phone.page.getByRole('tab', { name: 'Checklisten' }).click();
  await phone.page.getByRole('button', { name: 'Drehkreuze' }).click();
  await phone.page.getByRole('button', { name: titel }).click();
  await phone.page.getByRole('button', { name: 'Nicht OK' }).click();
  await phone.page.getByRole('button', { name: 'Senden', exact: true }).click();
  await expect(phone.page.getByText('Danke, dein Fehlerbericht ist angekommen.')).toBeVisible();
  // The text was never sent and comes back from the phone; nobody types it again here. The photo
  // belonged to the repaired fault, so the new one has an empty list instead of 1 entry.
  await expect.poll(() => aufgabe().fehler).toEqual({ beschreibung: 'Der dritte Arm klemmt.', bilder_ids: [] });
});

test('has a back button that leaves no screen in the middle of an upload, and at last the app', async ({ phone }) => {
  await anmelden(phone);
  await fehlerMelden(phone);
  // The indicator goes after some seconds, and a busy machine may need as long: the button is pressed as soon as it shows.
  const closedBy = phone.page.evaluate(
    () =>
      new Promise((resolve) => {
        document.addEventListener('ionLoadingDidPresent', () => document.dispatchEvent(new Event('backbutton')));
        // A dismissal without a role is the app's own at the end of the upload and becomes
        // "upload". One caused by the back button would bring its role along and fail the
        // comparison below.
        document.addEventListener('ionLoadingDidDismiss', ({ detail }: CustomEventInit) =>
          resolve(detail.role ?? 'upload'),
        );
      }),
  );
  await phone.page.getByRole('button', { name: 'Kamera' }).click();
  expect(await closedBy).toBe('upload');
  await expect(phone.page.getByRole('textbox', { name: 'Beschreibung' })).toBeVisible();

  // Goes back once per attempt until the app is minimized, so the number of screens in between
  // need not be known. The address afterwards tells on which screen that happened.
  await expect(async () => {
    await phone.back();
    expect(phone.active).toBe(false);
  }).toPass();
  await expect(phone.page).toHaveURL(/funktionsbereiche-checklisten$/);
});

test('has a back button that closes a form above the screen, and first what lies above that', async ({ phone }) => {
  await anmelden(phone, 'Martin Osterloh');
  await menue(phone.page, 'Incident Management');
  await phone.page.getByRole('button', { name: 'Incident melden' }).click();
  const formular = phone.page.locator('ion-modal');
  const auswahl = phone.page.locator('ion-action-sheet');
  await formular.locator('ion-select', { hasText: 'Zuständig' }).click();
  // The selection has to be open before the button is pressed, or the press would reach the form
  // beneath it.
  await auswahl.getByText('Haustechnik').waitFor();
  await phone.back();
  await expect(auswahl).toBeHidden();
  await expect(formular).toBeVisible();
  await phone.back();
  await expect(formular).toBeHidden();
  await expect(phone.page).toHaveURL(/incident-abteilungsleitstelle$/);
});

test('has a back button that also answers the question whether to drop a message', async ({ phone }) => {
  await anmelden(phone, 'Petra Lindner');
  await phone.page.getByRole('tab', { name: 'Mitteilungen' }).click();
  await phone.page.getByRole('button', { name: 'Neue Mitteilung' }).click();
  const text = phone.page.getByRole('textbox', { name: 'Nachricht' });
  await text.fill('Tor 3 bleibt zu.');
  const frage = phone.page.getByRole('alertdialog', { name: 'Nicht gespeichert' });
  await phone.back();
  await expect(frage).toBeVisible();
  // A second press answers the question with no: the form stays and keeps its text. The third asks
  // again, and Ja then leaves.
  await phone.back();
  await expect(frage).toBeHidden();
  await expect(text).toHaveValue('Tor 3 bleibt zu.');
  await phone.back();
  await frage.getByRole('button', { name: 'Ja' }).click();
  await expect(phone.page).toHaveURL(/\/mitteilungen$/);
});

test('keeps a report, and asks nothing more about it, where a new session leads to another screen', async ({
  phone,
  stage,
}) => {
  await anmelden(phone, 'Martin Osterloh');
  await menue(phone.page, 'Incident Management');
  const formular = phone.page.locator('ion-modal');
  const titelFeld = formular.getByRole('textbox', { name: 'Was ist passiert?' });
  const frage = phone.page.getByRole('alertdialog', { name: 'Nicht gespeichert' });
  await phone.page.getByRole('button', { name: 'Incident melden' }).click();
  await titelFeld.fill('Rolltor klemmt');
  await phone.back();
  await expect(frage).toBeVisible();

  await stage.order({ session: 'expire' });
  // Waking up makes the app notice the expired session while the question still lies above the
  // form. Both have to go with their screen, as the sign-in leads to the home screen instead.
  await phone.sleep(30);
  await (await phone.signInOpened()).getByRole('button', { name: 'Martin Osterloh' }).click();
  await expect(phone.page).toHaveURL(/veranstaltung-home$/);
  await expect(frage).toBeHidden();
  await expect(formular).toBeHidden();
  await menue(phone.page, 'Incident Management');
  await phone.page.getByRole('button', { name: 'Incident melden' }).click();
  // The question was never answered, so the draft counts as kept.
  await expect(titelFeld).toHaveValue('Rolltor klemmt');
});

test('works on after an hour in the pocket', async ({ phone }) => {
  await anmelden(phone);
  // Moves the clocks of page and stage alike, so the login has aged on both sides. The taps follow
  // at once, without waiting for a renewal.
  await phone.sleep(61);
  await phone.page.getByRole('button', { name: 'Drehkreuze' }).click();
  await phone.page.getByRole('button', { name: titel }).click();
  await phone.page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(phone.page.getByRole('button', { name: titel })).toContainText('Erledigt · Aylin Kaya');
});

test('offers a new app without lying on a command, and after what is unread', async ({ phone, stage }) => {
  await anmelden(phone, 'Petra Lindner');
  const { page } = phone;
  await menue(page, 'Nach Updates suchen');
  const angebot = page.getByRole('button', { name: 'Download' });
  await expect(angebot).toBeInViewport();
  // A trial click checks that the tab could be hit but does not click. It fails if the offer
  // covers the tab.
  await page.getByRole('tab', { name: 'Checklisten' }).click({ trial: true });
  await page.getByRole('button', { name: 'Drehkreuze' }).click();
  await page.getByRole('button', { name: titel }).click();
  await stage.order({ path: '/api/command/veranstaltungen/aufgaben/ok', refuse: 'Gerade nicht.' });
  // Looks inside the task screen, because the notices have buttons named OK as well.
  await page.locator('app-aufgaben').getByRole('button', { name: 'OK', exact: true }).click();

  const fehler = page.locator('ion-toast', { hasText: titel });
  await expect(fehler).toBeInViewport();
  await expect(angebot).not.toBeInViewport();
  await fehler.getByRole('button', { name: 'OK' }).click();
  await angebot.click();
  // Waits for whatever page the in-app browser opens, here that of the download.
  await phone.signInOpened();
  await expect(angebot).toBeHidden();
});

test('takes a Wi-Fi for a connection although the phone has no internet on it', async ({ phone }) => {
  await anmelden(phone);
  const notice = phone.page.getByText('Keine Verbindung');
  phone.connect('none');
  await notice.waitFor();
  // The type says wifi while connected is false. The notice must go by the type, or it would stay.
  phone.connect('wifi', false);
  await notice.waitFor({ state: 'hidden' });
});
