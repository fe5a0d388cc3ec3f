/*
 * Starts a whole stage in this process and drives it as the app would, over HTTP and SignalR,
 * while looking straight into its world to see what has really changed. One sign-in at the top
 * supplies the token that the helpers for queries, commands and listening use by default. The
 * tests share this stage and run in the order they stand, so what one changes is there for the
 * next. The last one expires all sessions, the shared token included, and so has to stay last. The
 * descriptions are read from the relative folder api, so the working directory has to be the one
 * that contains it.
 */
import assert from 'node:assert/strict';
import { createHash, randomBytes } from 'node:crypto';
import { readdir, readFile } from 'node:fs/promises';
import { after, mock, test } from 'node:test';
import { setTimeout } from 'node:timers/promises';
import { HubConnectionBuilder, LogLevel } from '@microsoft/signalr';
import sharp from 'sharp';
import { parse } from 'yaml';
import { type Stage, startStage } from './stage.ts';
import { abteilungenOf, arbeitsplatzOf } from './world-incidents.ts';

mock.method(console, 'warn', () => {}); // the stage names every request that it refuses
/**
 * Port 0 lets the system choose a free one, so a stage that is already running does not get in the
 * way. The real address is in stage.url.
 */
const stage: Stage = await startStage({ port: 0 });
after(() => stage.close());
const [{ mandant_id }] = stage.world.mandanten;
const identity = `${stage.url}/identity/common/v2.0`;
const client_id = '00000000-0000-0000-0000-0000000000d2';
/**
 * Nothing has to listen here, as the redirect to this address is read and not followed. The port
 * differs on purpose from the 4200 in the client's record: any port on localhost has to do.
 */
const app = 'http://localhost:4299';

/** Signs in as the app and its browser do: code flow with PKCE, the page with the users, redirects with their cookies. */
async function signIn(name: string) {
  const cookies = new Map<string, string>();
  // Follows redirects by hand, because fetch keeps no cookies. It stops at the first answer that
  // is no 303, which is the page with the users, or at a redirect to the app, whose address then
  // carries the code.
  const follow = async (url: string): Promise<URL> => {
    const cookie = [...cookies].map((each) => each.join('=')).join('; ');
    const response = await fetch(url, { redirect: 'manual', headers: { cookie } });
    for (const line of response.headers.getSetCookie()) {
      // Takes name and value up to the first semicolon: "a=b; path=/" gives a and b. Later cookies
      // of the same name replace earlier ones, and attributes are ignored.
      const [, key, value] = /^([^=]+)=([^;]*)/.exec(line) ?? [];
      cookies.set(key, value);
    }
    const next = new URL(response.headers.get('location') ?? url, url);
    return response.status === 303 && next.origin !== app ? follow(next.href) : next;
  };
  // The provider first sees only the hash of this secret, as code_challenge, and gets the secret
  // itself when the code is exchanged. Both have to come from the same sign-in.
  const verifier = randomBytes(32).toString('base64url');
  const { authorization_endpoint, token_endpoint } = await fetch(`${identity}/.well-known/openid-configuration`).then(
    (response) => response.json(),
  );
  const page = await follow(
    `${authorization_endpoint}?${new URLSearchParams({
      client_id,
      redirect_uri: app,
      response_type: 'code',
      scope: 'openid profile offline_access 00000000-0000-0000-0000-0000000000d1/user_impersonation',
      prompt: 'select_account',
      state: 'state',
      nonce: 'nonce',
      code_challenge: createHash('sha256').update(verifier).digest('base64url'),
      code_challenge_method: 'S256',
    })}`,
  );
  const user = stage.world.users.find((each) => each.nachname === name);
  // Does what a press on the user's button does, and goes on with the cookies of the first visit,
  // by which the provider recognises the interaction.
  const back = await follow(`${page.href}?benutzer=${user?.benutzer_id}`);
  const token = (body: Record<string, string>) =>
    fetch(token_endpoint, {
      method: 'POST',
      headers: { origin: app },
      body: new URLSearchParams({ client_id, ...body }),
    });
  const answer = await token({
    grant_type: 'authorization_code',
    code: back.searchParams.get('code') ?? '',
    redirect_uri: app,
    code_verifier: verifier,
  });
  // Read before the status is checked, so that a failure can show what the provider said.
  const tokens = await answer.json();
  assert.equal(answer.status, 200, JSON.stringify(tokens));
  // refresh gives back the bare response, so a test can look at the status of a refusal too. It
  // sends the refresh token of this sign-in each time, not a newer one.
  return { ...tokens, refresh: () => token({ grant_type: 'refresh_token', refresh_token: tokens.refresh_token }) };
}

const lindner = await signIn('Lindner');
const headers = { authorization: `Bearer ${lindner.access_token}`, mandantid: mandant_id };
/**
 * Headers in more come last and win, which is how a test sends another tenant or an empty token.
 */
const get = (path: string, more = {}) => fetch(stage.url + path, { headers: { ...headers, ...more } });
const post = (path: string, body: object, more = {}) =>
  fetch(stage.url + path, {
    method: 'POST',
    headers: { ...headers, ...more, 'content-type': 'application/json' },
    body: JSON.stringify(body),
  });

type Heard = { type: string; content: Record<string, string> }[];

async function heardBy(heard: Heard, type: string) {
  // The limit covers the whole wait, not one round: after ten seconds the pause rejects and the
  // test fails. That leaves ample room for the 1200 ms after which the stage reports a change.
  const signal = AbortSignal.timeout(10_000);
  while (!heard.some((each) => each.type === type)) {
    await setTimeout(10, undefined, { signal });
  }
}

/**
 * The list is returned at once and keeps filling while the connection lives, so a test has to wait
 * with heardBy before it looks inside.
 */
async function listen(mandant: string, token = lindner.access_token): Promise<Heard> {
  const heard: Heard = [];
  const connection = new HubConnectionBuilder()
    .withUrl(`${stage.url}/api/websocket`, { accessTokenFactory: () => token })
    .configureLogging(LogLevel.None)
    .build();
  // Events are matched by this exact name; with another spelling the list would stay empty. The
  // content arrives as a JSON string and is parsed here.
  connection.on('Notitfy', ({ notification_type, content }) =>
    heard.push({ type: notification_type, content: JSON.parse(content) }),
  );
  await connection.start();
  await connection.invoke('RegisterMandant', mandant);
  after(() => connection.stop());
  return heard;
}

test('a task reported OK is told to everyone who registered the tenant, and to nobody else', async () => {
  // Both connections have to be registered before the command is sent, or they could miss its
  // reports.
  const [own, other] = [await listen(mandant_id), await listen(stage.world.mandanten[1].mandant_id)];
  const aufgabe = stage.world.aufgaben.find(({ status }) => status === 'OFFEN');
  assert(aufgabe);
  const { veranstaltung_id, funktionsbereich_id, checkliste_id, aufgabe_id } = aufgabe;
  const ids = { veranstaltung_id, funktionsbereich_id, checkliste_id, aufgabe_id };
  const path = '/api/command/veranstaltungen/aufgaben/ok';
  const response = await post(path, { ...ids, zeitpunkt_utc: new Date().toISOString() });
  assert.equal(response.status, 200);
  await heardBy(own, 'COMMAND.SUCCEEDED');
  // The order counts as well: the success comes after the changes that belong to it. It names no
  // entity, hence the two undefined.
  assert.deepEqual(
    own.map(({ type, content }) => [type, content.entity_type, content.entity_part]),
    [
      ['READMODEL.UPDATED', 'VER.AUFG', ''],
      ['READMODEL.UPDATED', 'VER.CHECKL', 'STATUS'],
      ['COMMAND.SUCCEEDED', undefined, undefined],
    ],
  );
  assert.deepEqual(JSON.parse(own[0].content.entity), ids);
  // Looked at only after the sender has heard the last report, since an empty list before that
  // would prove nothing.
  assert.deepEqual(other, []);
});

test('a command against the rules fails for the user who sent it, in German', async () => {
  const kaya = await listen(mandant_id, (await signIn('Kaya')).access_token);
  const others = await listen(mandant_id);
  const aufgabe = stage.world.aufgaben.find(({ status }) => status === 'OFFEN'); // in "Sicherheit", not hers
  // The status is split off to be compared at the end; the rest of the task serves as the body of
  // the command.
  const { status, ...body } = aufgabe ?? assert.fail();
  await stage.order({ command: 'postAufgabeOkErfassen', user: 'Kaya', body });
  await heardBy(kaya, 'COMMAND.FAILED');
  assert.equal(kaya[0].content.error_text, 'Du darfst diese Aufgabe nicht bearbeiten.');
  // aufgabe is the object in the stage's world and no copy, so this sees any change that the
  // refused command had made.
  assert.equal(aufgabe?.status, status);
  // These listen to the same tenant, but as Lindner. The empty list shows that a failure goes to
  // its sender alone.
  assert.deepEqual(others, []);
});

test('what belongs to another tenant is neither shown nor changed', async () => {
  const aufgabe = stage.world.aufgaben.find(({ status }) => status === 'OFFEN') ?? assert.fail();
  const { veranstaltung_id, funktionsbereich_id, checkliste_id, aufgabe_id } = aufgabe;
  const ids = { veranstaltung_id, funktionsbereich_id, checkliste_id, aufgabe_id };
  const other = { mandantid: stage.world.mandanten[1].mandant_id };
  const shown = await get(`/api/query/veranstaltungen/aufgaben/${aufgabe_id}`, other);
  const body = { ...ids, zeitpunkt_utc: new Date().toISOString() };
  // The status of this answer would say little, as a refused command is answered with 200 too. The
  // task itself has to show that nothing happened.
  await post('/api/command/veranstaltungen/aufgaben/ok', body, other);
  assert.deepEqual([shown.status, aufgabe.status], [404, 'OFFEN']);
});

test('a fault ends the release of its task and of the function area', async () => {
  const aufgabe = stage.world.aufgaben.find(({ status }) => status === 'OFFEN') ?? assert.fail();
  const { veranstaltung_id, funktionsbereich_id, checkliste_id, aufgabe_id, phase_id } = aufgabe;
  const ids = { veranstaltung_id, funktionsbereich_id, zeitpunkt_utc: new Date().toISOString() };
  // Releases of a function area are kept under its id and the id of the phase, joined without a
  // separator.
  const bereichIstFrei = () => stage.world.freigaben.has(funktionsbereich_id + phase_id);
  const freigabe_text = 'Entfällt heute';
  // The release comes first, so that there is something for the fault to end: the text on the task
  // and the entry of the area.
  await post('/api/command/veranstaltungen/funktionsbereiche/freigeben', { ...ids, phase_id, freigabe_text });
  assert.deepEqual([aufgabe.freigabe_text, bereichIstFrei()], [freigabe_text, true]);
  await post('/api/command/veranstaltungen/aufgaben/nok', { ...ids, checkliste_id, aufgabe_id });
  assert.deepEqual([aufgabe.freigabe_text, bereichIstFrei()], [undefined, false]);
});

test('a photo is uploaded, attached to a fault and delivered in the size asked for', async () => {
  const { aufgabe_id, veranstaltung_id, funktionsbereich_id, checkliste_id } = stage.world.aufgaben[0];
  const form = new FormData();
  const photo = await sharp({ create: { width: 800, height: 400, channels: 3, background: 'red' } })
    .jpeg()
    .toBuffer();
  form.set('file', new Blob([new Uint8Array(photo)], { type: 'image/jpeg' }));
  // No content type is set here: fetch derives it from the form, boundary included, and one set by
  // hand would lack that. The folder "a/b" is encoded to pass as a single value.
  const upload = await fetch(`${stage.url}/api/upload?folder=a%2Fb&uploadId=u.jpeg`, {
    method: 'POST',
    headers,
    body: form,
  });
  const { upload_id: bild_id } = await upload.json();
  const zeitpunkt_utc = new Date().toISOString();
  const ids = { aufgabe_id, veranstaltung_id, funktionsbereich_id, checkliste_id };
  await post('/api/command/veranstaltungen/fehler/bild/hinzufuegen', { ...ids, bild_id, zeitpunkt_utc });

  const fehler = await (await get(`/api/query/veranstaltungen/aufgaben/${aufgabe_id}/fehler/bild_ids`)).json();
  // Exactly one picture is expected, so the first task must have had none before this test.
  assert.deepEqual(fehler.bild_ids, [bild_id]);
  const scaled = await get(`/api/query/veranstaltungen/aufgaben/${aufgabe_id}/fehlerbild/${bild_id}/scale/200/200`);
  const { width, height } = await sharp(await scaled.arrayBuffer()).metadata();
  // The size asked for is a box into which the photo has to fit with its proportions kept: 800 by
  // 400 shrinks by 200/800 to 200 by 100.
  assert.deepEqual([width, height], [200, 100]);
});

test('an incident is told to the role it is given to, and a new department takes it from whoever has it', async () => {
  const yildiz = await listen(mandant_id, (await signIn('Yildiz')).access_token);
  const incident = stage.world.incidents.find((each) => each.ist_verantwortlichkeit_zentrale) ?? assert.fail();
  const { incident_id, veranstaltung_id } = incident;
  const [haustechnik, sanitaet] = abteilungenOf({ mandant_id });
  // Hands the incident from the centre to a department. Without a role nobody is delegated, and it
  // only changes department.
  const give = ({ abteilung }: typeof haustechnik, delegation_rolle_id?: string) => {
    const aktualisieren_request = {
      veranstaltung_id,
      ist_veranstaltungsrelevant: true,
      ist_verantwortlichkeit_zentrale: false,
      verantwortlichkeit_funktionsbereich_id: abteilung.funktionsbereich_id,
    };
    const body = { incident_id, veranstaltung_id, aktualisieren_request, delegation_request: { delegation_rolle_id } };
    return stage.order({ command: 'postIncidentAktualisieren2', body });
  };
  // Yildiz has to hold this role, or the wait for the delegation below runs into its limit.
  await give(haustechnik, haustechnik.rollen[0].rolle_id);
  await heardBy(yildiz, 'INCMAN.DELEGATION');
  const body = { incident_id, veranstaltung_id };
  await stage.order({ command: 'postIncidentUebernehmen', user: 'Yildiz', body });
  assert.equal(incident.status, 'IN_BEARBEITUNG');
  // The other department gets the incident fresh: open again, and without the user who had just
  // taken it.
  await give(sanitaet);
  assert.deepEqual([incident.status, incident.aktueller_benutzer_id], ['OFFEN', undefined]);
});

test('a request that leaves the description is refused with the reason', async () => {
  const veranstaltungen = '/api/query/veranstaltungen/aktuelle';
  const aufgabeOk = '/api/command/veranstaltungen/aufgaben/ok';
  // An empty header counts as missing, because the stage tests token and tenant for an empty value
  // too.
  const without = (name: string) => get(veranstaltungen, { [name]: '' });
  // The requests are sent one after the other while this list is built; the loop then only
  // compares. The body with two mistakes expects both in a single text, which works because the
  // check collects all errors.
  for (const [response, status, reason] of [
    [await without('authorization'), 401, /no token/],
    [await without('mandantid'), 400, /MandantId is missing/],
    [await get('/api/query/veranstaltung/aktuelle'), 404, /not described/],
    [
      await post(aufgabeOk, { aufgabe_id: 1, zeitpunkt: '' }),
      400,
      /required property 'veranstaltung_id'.* properties zeitpunkt/,
    ],
    [await post('/api/upload', {}), 400, /no part "file"/],
    [await get('/api/timezones'), 501, /getTimeZones has no answer yet/],
  ] as const) {
    assert.equal(response.status, status);
    assert.match(await response.text(), reason);
  }
});

test('every query that the stage answers fits its description', async () => {
  const { aufgaben, dokumente, anzeigebereiche, incidents } = stage.world;
  // A task with a fault is needed, since the paths for pictures take their id from it.
  const aufgabe = aufgaben.find(({ fehler }) => fehler);
  assert(aufgabe?.fehler);
  const dokument = dokumente.find(({ veranstaltung_id }) => veranstaltung_id === aufgabe.veranstaltung_id);
  const [leitstand] = arbeitsplatzOf(stage.world.users[0], { mandant_id }).abteilungen;
  // The keys are the parameter names in the descriptions, spelt as there, which is why the
  // picture's id appears twice.
  const values: Record<string, string | undefined> = {
    veranstaltungId: aufgabe.veranstaltung_id,
    funktionsbereichId: aufgabe.funktionsbereich_id,
    checklisteId: aufgabe.checkliste_id,
    aufgabeId: aufgabe.aufgabe_id,
    bildId: aufgabe.fehler.bilder_ids[0],
    bild_id: aufgabe.fehler.bilder_ids[0],
    dokumentId: dokument?.dokument_id,
    bereichId: anzeigebereiche[0].bereich_id,
    fallId: stage.world.funkprotokollFaelle[0].fall_id,
    prueflaufId: stage.world.prueflaeufe[0].prueflauf_id,
    incidentId: incidents[0].incident_id,
    width: '200',
    height: '100',
  };
  let answered = 0;
  for (const file of await readdir('api')) {
    const { paths } = parse(await readFile(`api/${file}`, 'utf8'));
    // For incidents the function area has to be a department from the user's own workplace, so
    // there it replaces the one of the task.
    const valuesOf: typeof values = {
      ...values,
      ...(file === 'incidents.yaml' && { funktionsbereichId: leitstand.abteilung.funktionsbereich_id }),
    };
    for (const path of Object.keys(paths).filter((each) => paths[each].get)) {
      // Only query parameters with a known value are sent. A required one without a value is
      // missing then, and the stage answers 400, which fails the test and points to the gap.
      const query = (paths[path].get.parameters ?? [])
        .filter((each: { in: string; name: string }) => each.in === 'query' && valuesOf[each.name])
        .map(({ name }: { name: string }) => `${name}=${valuesOf[name]}`);
      const response = await get(
        `${path.replace(/{(\w+)}/g, (_, name) => valuesOf[name] ?? 'unknown')}?${query.join('&')}`,
      );
      // Operations without an answer yet are passed over, so a new description alone does not
      // break this test.
      if (response.status !== 501) {
        const text = await response.text();
        assert.equal(response.status, 200, `${path}: ${text}`);
        // Finds times that end in Z or in a fraction with a zero at its end: "13:00:00.120" fails,
        // "13:00:00.12" passes.
        assert.doesNotMatch(text, /_utc":"[^"]*(Z|\.\d*0)"/); // as the server writes them
        answered += 1;
      }
    }
  }
  // Keeps the test from passing on skipped paths alone: at least 31 queries must really have been
  // answered.
  assert(answered > 30);
});

test('trouble comes as ordered: a held, a failing and a refused request, an expired session', async () => {
  const path = '/api/query/veranstaltungen/aktuelle';
  // Holds a single request: the second one to the same path is answered while the first still
  // waits.
  const held = stage.hold(path);
  let answered = false;
  const late = get(path).finally(() => (answered = true));
  // Waiting for the arrival makes sure that the first request is the one being held, and not the
  // next.
  await held.arrived;
  assert.deepEqual([(await get(path)).status, answered], [200, false]);
  held.release();
  assert.equal((await late).status, 200);

  await stage.order({ path, status: 503 });
  // The two requests run in turn, and the order is used up by the first: 503, then 200 again.
  assert.deepEqual([(await get(path)).status, (await get(path)).status], [503, 200]);

  const own = await listen(mandant_id);
  const { veranstaltung_id, funktionsbereich_id, checkliste_id, aufgabe_id, status } = stage.world.aufgaben[0];
  const ids = { veranstaltung_id, funktionsbereich_id, checkliste_id, aufgabe_id };
  // The path is only the beginning of the command's address, and that is enough for it to match.
  await stage.order({ path: '/api/command', refuse: 'Heute nicht.' });
  const taken = await post('/api/command/veranstaltungen/aufgaben/nok', {
    ...ids,
    zeitpunkt_utc: new Date().toISOString(),
  });
  await heardBy(own, 'COMMAND.FAILED');
  // The command is accepted with 200 although it is refused; the reason comes over the connection.
  assert.deepEqual([taken.status, own[0].content.error_text], [200, 'Heute nicht.']);
  assert.equal(stage.world.aufgaben[0].status, status);

  const brandt = await signIn('Brandt');
  assert.equal((await brandt.refresh()).status, 200);
  await stage.order({ session: 'expire' });
  // The new provider has no record of the old refresh token and answers 400, whereas the access
  // token fails with 401 on the new key.
  assert.equal((await brandt.refresh()).status, 400);
  assert.equal((await get(path)).status, 401);
  await assert.rejects(listen(mandant_id), /401/);
  // This id token was signed with a key that is gone. Signing out works all the same, because the
  // stage replaces the hint by the client's id.
  const signOut = new URLSearchParams({ id_token_hint: lindner.id_token, post_logout_redirect_uri: app });
  assert.equal((await fetch(`${identity}/session/end?${signOut}`)).status, 200);
});
