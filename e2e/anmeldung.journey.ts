/*
 * Drives the app in a browser through the life of a session: sign-in, lost connection, expiry,
 * sign-out, and what a second tab or the next user then sees. `anmelden` takes a test past the
 * sign-in, and `stage` plays the server: `order` changes how it behaves, `hold` keeps a request
 * waiting until `release`, and `world` shows what has arrived there. Where a request is held, the
 * order matters: hold before the tap, await `arrived`, and end the session after that, so that the
 * session still stood when the request went out.
 */
import { anmelden, expect, menue, test } from './journey.ts';

const verein = 'SV Ostwind';
const veranstaltung = 'SV Ostwind – TSG Hafenstadt';

test('a sign-in fails without a connection, then works and ends with the sign-out', async ({ page, context }) => {
  await page.goto('/');
  const command = page.getByRole('button', { name: 'Anmelden' });
  await command.waitFor();
  // The connection goes after the button is there, because the page itself has to load over it.
  await context.setOffline(true);
  await command.click();
  await expect(page.getByRole('alert')).toContainText('Prüfe deine Verbindung');

  await context.setOffline(false);
  // The same button is tapped again without a reload, so the failed attempt must have left the
  // page usable.
  await command.click();
  await page.getByRole('button', { name: 'Petra Lindner' }).click();
  await page.getByRole('button', { name: verein }).click();

  await menue(page, 'Abmelden');
  await command.waitFor();
  // This page is still on its way to the identity server and back.
  const next = await context.newPage();
  // A page of the same context shares its storage, so it would still find a login that the
  // sign-out had left behind.
  await next.goto('/');
  await expect(next.getByRole('button', { name: 'Anmelden' })).toBeVisible();
});

test('a restart hours later leads back to the event, without a connection after one tap', async ({ page }) => {
  await anmelden(page, 'Petra Lindner', verein);
  await page.getByRole('button', { name: veranstaltung }).click();
  await expect(page).toHaveURL(/veranstaltung-home/);

  await page.evaluate(() => {
    // The spread keeps the rest of the login and changes its expiry alone. A time of 1 lies at the
    // very start of the epoch, so the next load finds the access token long expired and has to get
    // by without it.
    const login = JSON.parse(localStorage['aad-5']);
    localStorage['aad-5'] = JSON.stringify({ ...login, access_token_expires_at: 1 });
  });
  await page.goto('/');
  await expect(page).toHaveURL(/veranstaltung-home/);

  // The token is still the one renewed or kept by the load before. Now requests to the identity
  // server fail, and the app has to offer "Weiter" instead of a new sign-in.
  await page.route('**/identity/**', (route) => route.abort());
  await page.goto('/');
  const weiter = page.getByRole('button', { name: 'Weiter' });
  await weiter.waitFor();
  // The way is cleared before the tap, since one tap has to be enough.
  await page.unroute('**/identity/**');
  await weiter.click();
  await expect(page).toHaveURL(/veranstaltung-home/);
});

test('a session that the server has ended leads to a new sign-in and back to work', async ({ page, stage }) => {
  // The page's clock has to be in the test's hands before the app starts its timers, or the jump
  // below would not reach them.
  await page.clock.install();
  await anmelden(page, 'Petra Lindner', verein);
  const command = page.getByRole('button', { name: veranstaltung });
  await command.waitFor();
  // The session ends before the clock jumps. The other way round, the renewal could still succeed
  // and the test would show nothing.
  await stage.order({ session: 'expire' });
  // Past the time at which the token is renewed.
  await page.clock.fastForward('58:00');
  await command.click();

  // The provider's clock has not moved.
  await page.clock.setSystemTime(Date.now());
  await page.getByRole('button', { name: 'Petra Lindner' }).click();
  await expect(page).toHaveURL(/veranstaltung-home/);
});

test('messages reach the user, also after the connection was lost', async ({ page, stage }) => {
  const hear = async (text: string) => {
    // A message ordered while no listener is connected would reach nobody. After the drop of the
    // hub this also gives the app time to connect again.
    await expect.poll(() => stage.listeners).toBe(1);
    const content = { absender: 'Leitstelle', betreff: 'Einlass', text };
    await stage.order({ notify: { notification_type: 'KOMMUNIKATION.MITTEILUNG', content } });
    // The text picks the alert, so the second message cannot be mistaken for the first.
    const message = page.locator('ion-alert', { hasText: text });
    await expect(message).toBeVisible();
    return message;
  };

  await anmelden(page, 'Petra Lindner', verein);
  const first = await hear('Durchsage 1');
  await first.getByRole('button').click();
  await expect(first).toBeHidden();
  await stage.order({ hub: 'drop' });
  const message = await hear('Durchsage 2');

  // A tap that was meant for the screen below closes no message.
  await message.getByRole('button').click({ trial: true });
  // Not awaited here, because the promise settles when the alert closes. The listener has to be in
  // place before the two taps: the first dismissal decides the role, so a tap beside the alert
  // that closed it would yield something other than "close".
  const closedBy = page.evaluate(
    () =>
      new Promise((resolve) =>
        document.addEventListener('ionAlertDidDismiss', ({ detail }: CustomEventInit) => resolve(detail.role)),
      ),
  );
  await page.touchscreen.tap(10, 200);
  await message.getByRole('button').click();
  expect(await closedBy).toBe('close');
});

// In the first case the held command is let through to a server whose session is over. In the
// second it stays unanswered while another request of the app leads to the sign-in page.
for (const [what, isCutOff] of [
  ['refused', false],
  ['cut off by the way to the sign-in page', true],
] as const) {
  test(`after the end of the session the user hears of a command that was ${what}`, async ({ page, stage }) => {
    await anmelden(page, 'Petra Lindner', verein);
    await page.getByRole('button', { name: veranstaltung }).click();
    await menue(page, 'Incident Management');
    await page.getByRole('button', { name: 'Kind sucht seine Eltern' }).click();
    const command = stage.hold('/api/incidents/command/');
    await page.getByRole('button', { name: 'Abschließen' }).click();
    // The command has left the app before the session ends, so the user cannot know whether it
    // took effect. That doubt is what the notice at the end is about.
    await command.arrived;
    await stage.order({ session: 'expire' });
    if (isCutOff) {
      await page.getByRole('button', { name: 'Zurück' }).click(); // the list loads anew
    } else {
      command.release();
    }

    await expect(page).toHaveURL(/anmelden/);
    await page.getByRole('button', { name: 'Petra Lindner' }).click();
    await expect(page).toHaveURL(/veranstaltung-home/);
    await expect(page.getByText('Bitte sieh nach, ob deine letzte Aktion angekommen ist')).toBeVisible();
  });
}

test('a report that the end of the session cut off arrives after the next sign-in', async ({ page, stage }) => {
  const titel = 'Drehkreuze laufen frei (Eingang West)';
  await anmelden(page, 'Aylin Kaya', verein);
  await page.getByRole('button', { name: veranstaltung }).click();
  await page.getByRole('tab', { name: 'Checklisten' }).click();
  await page.getByRole('button', { name: 'Drehkreuze' }).click();
  await page.getByRole('button', { name: titel }).click();
  // What hangs here is a query that the tap on "OK" sets off, not the report itself. Once
  // released, it meets the ended session.
  const frage = stage.hold('/api/query/veranstaltungen/aufgaben/');
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await frage.arrived;
  await stage.order({ session: 'expire' });
  frage.release();
  await expect(page).toHaveURL(/anmelden/);
  await page.getByRole('button', { name: 'Aylin Kaya' }).click();
  // The server's own data is asked, since a screen could show the report as done before it has
  // arrived.
  await expect.poll(() => stage.world.aufgaben.find((each) => each.titel === titel)?.status).toBe('OK');
});

test('whoever signs in after another user finds nothing of theirs', async ({ page, stage }) => {
  await anmelden(page, 'Aylin Kaya', verein);
  await page.getByRole('button', { name: veranstaltung }).click();
  await page.getByRole('tab', { name: 'Checklisten' }).click();
  await page.getByRole('button', { name: 'Drehkreuze' }).click();
  await page.getByRole('button', { name: 'Drehkreuze laufen frei (Eingang West)' }).click();
  await page.getByRole('button', { name: 'Nicht OK' }).click();
  await page.getByRole('textbox', { name: 'Beschreibung' }).fill('Der dritte Arm klemmt.');
  // The whole storage as one string, so that a leftover is found under whichever key it lies.
  const belongings = () => page.evaluate(() => JSON.stringify(localStorage));
  // Without proof that the draft was stored, the check at the end would also pass if nothing had
  // ever been there to remove.
  await expect.poll(belongings).toContain('Der dritte Arm klemmt.');

  await stage.order({ session: 'expire' });
  await page.goto('/');
  await page.getByRole('button', { name: 'Anmelden' }).click();
  await page.getByRole('button', { name: 'Petra Lindner' }).click();
  await page.getByRole('button', { name: verein }).waitFor();
  await expect(page.getByText('hatte noch nicht alles gesendet')).toBeVisible();
  // Beside the draft, the ids of the tenant and the event have to go as well. It is polled, as the
  // clearing may end after the notice appears.
  await expect.poll(belongings).not.toMatch(/klemmt|mandant_id|veranstaltung_id/);
});

test('a sign-out counts for all tabs, also while the identity server is in trouble', async ({ page, stage }) => {
  await anmelden(page, 'Petra Lindner', verein);
  await page.getByRole('button', { name: veranstaltung }).click();
  const other = await page.context().newPage();
  await other.goto('/');
  await expect(other).toHaveURL(/veranstaltung-home/);

  // The sign-out has to work on the device even if the identity server answers with 503.
  await stage.order({ path: '/identity', status: 503, times: 9 });
  await menue(page, 'Abmelden');
  // The tab in which nobody tapped comes first, as it has to learn of the sign-out from the other
  // one.
  for (const tab of [other, page]) {
    await expect(tab.getByRole('button', { name: 'Anmelden' })).toBeVisible();
  }
  // A reload starts from what is stored, so it shows that the login is gone and not merely hidden.
  await other.reload();
  await expect(other.getByRole('button', { name: 'Anmelden' })).toBeVisible();
});

test('a clock that is ten minutes off is named as the reason why the sign-in fails', async ({ page }) => {
  // Eleven minutes, 660,000 ms, lie just beyond the ten of the title. The clock is set before the
  // first load, so the app never sees the right time.
  await page.clock.install({ time: Date.now() + 11 * 60_000 });
  await page.goto('/');
  await page.getByRole('button', { name: 'Anmelden' }).click();
  await page.getByRole('button', { name: 'Petra Lindner' }).click();
  await expect(page.getByRole('alert')).toContainText('Uhr');
});
