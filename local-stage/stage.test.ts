import assert from 'node:assert/strict';
import { createHash, randomBytes } from 'node:crypto';
import { after, test } from 'node:test';
import { setTimeout } from 'node:timers/promises';
import { HubConnectionBuilder, LogLevel } from '@microsoft/signalr';
import { type Stage, startStage } from './stage.ts';

const stage: Stage = await startStage({ port: 7109 });
after(() => stage.close());
const [{ mandant_id }] = stage.world.mandanten;
const identity = `${stage.url}/identity/common/v2.0`;
const client_id = '00000000-0000-0000-0000-0000000000d2';
const app = 'http://localhost:4299';

/** Signs in as the app and its browser do: code flow with PKCE, the page with the users, redirects with their cookies. */
async function signIn(name: string) {
  const cookies = new Map<string, string>();
  const follow = async (url: string): Promise<URL> => {
    const cookie = [...cookies].map((each) => each.join('=')).join('; ');
    const response = await fetch(url, { redirect: 'manual', headers: { cookie } });
    for (const line of response.headers.getSetCookie()) {
      const [, key, value] = /^([^=]+)=([^;]*)/.exec(line) ?? [];
      cookies.set(key, value);
    }
    const next = new URL(response.headers.get('location') ?? url, url);
    return response.status === 303 && next.origin !== app ? follow(next.href) : next;
  };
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
  const tokens = await answer.json();
  assert.equal(answer.status, 200, JSON.stringify(tokens));
  return { ...tokens, refresh: () => token({ grant_type: 'refresh_token', refresh_token: tokens.refresh_token }) };
}

const lindner = await signIn('Lindner');
const headers = { authorization: `Bearer ${lindner.access_token}`, mandantid: mandant_id };
const get = (path: string) => fetch(stage.url + path, { headers });
const post = (path: string, body: object) =>
  fetch(stage.url + path, {
    method: 'POST',
    headers: { ...headers, 'content-type': 'application/json' },
    body: JSON.stringify(body),
  });

async function listen(mandant: string, token = lindner.access_token) {
  const heard: { type: string; content: Record<string, string> }[] = [];
  const connection = new HubConnectionBuilder()
    .withUrl(`${stage.url}/api/websocket`, { accessTokenFactory: () => token })
    .configureLogging(LogLevel.None)
    .build();
  connection.on('Notitfy', ({ notification_type, content }) =>
    heard.push({ type: notification_type, content: JSON.parse(content) }),
  );
  await connection.start();
  await connection.invoke('RegisterMandant', mandant);
  after(() => connection.stop());
  return heard;
}

test('a task reported OK is told to everyone who registered the tenant, and to nobody else', async () => {
  const [own, other] = [await listen(mandant_id), await listen(stage.world.mandanten[1].mandant_id)];
  const aufgabe = stage.world.aufgaben.find(({ status }) => status === 'OFFEN');
  assert(aufgabe);
  const { veranstaltung_id, funktionsbereich_id, checkliste_id, aufgabe_id } = aufgabe;
  const ids = { veranstaltung_id, funktionsbereich_id, checkliste_id, aufgabe_id };
  const path = '/api/command/veranstaltungen/aufgaben/ok';
  const response = await post(path, { ...ids, zeitpunkt_utc: new Date().toISOString() });
  assert.equal(response.status, 200);
  while (!own.some(({ type }) => type === 'COMMAND.SUCCEEDED')) {
    await setTimeout(10);
  }
  assert.deepEqual(
    own.map(({ type, content }) => [type, content.entity_type, content.entity_part]),
    [
      ['READMODEL.UPDATED', 'VER.AUFG', ''],
      ['READMODEL.UPDATED', 'VER.CHECKL', 'STATUS'],
      ['COMMAND.SUCCEEDED', undefined, undefined],
    ],
  );
  assert.deepEqual(JSON.parse(own[0].content.entity), ids);
  assert.deepEqual(other, []);
});

test('a request that leaves the description is refused with the reason', async () => {
  const veranstaltungen = '/api/query/veranstaltungen/aktuelle';
  const aufgabeOk = '/api/command/veranstaltungen/aufgaben/ok';
  const without = (name: string) => fetch(stage.url + veranstaltungen, { headers: { ...headers, [name]: '' } });
  for (const [response, status, reason] of [
    [await without('authorization'), 401, /no token/],
    [await without('mandantid'), 400, /MandantId is missing/],
    [await get('/api/query/veranstaltung/aktuelle'), 404, /not described/],
    [
      await post(aufgabeOk, { aufgabe_id: 1, zeitpunkt: '' }),
      400,
      /required property 'veranstaltung_id'.* properties zeitpunkt/,
    ],
    [await get('/api/timezones'), 501, /getTimeZones has no answer yet/],
  ] as const) {
    assert.equal(response.status, status);
    assert.match(await response.text(), reason);
  }
});
