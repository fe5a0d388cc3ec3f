/** Sign-in without a password: an OpenID Connect provider whose login page lists the demo users. */
import { generateKeyPairSync, randomUUID } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { jwtVerify } from 'jose';
import Provider, { type Adapter, type AdapterPayload, interactionPolicy } from 'oidc-provider';
import type { User, World } from './world.ts';

/** The app's ids at this provider, the same as in the app's stage record. */
const clientId = '00000000-0000-0000-0000-0000000000d2';
const resource = '00000000-0000-0000-0000-0000000000d1';
const scope = `${resource}/user_impersonation`;
const accessTokenSeconds = 3600;

/**
 * Part of the issuer and of the login page's address, and cut off again in handle. All three have
 * to agree, or tokens and redirects no longer fit.
 */
export const directory = '/identity/common/v2.0';

export interface SignIn {
  handle(request: IncomingMessage, response: ServerResponse): void;
  /** The user a token belongs to; throws with the reason when the token is not good. */
  userOf(token: string): Promise<User>;
  /** Ends every session: tokens given out so far are refused, refresh tokens included. */
  expireSessions(): void;
}

export function createSignIn(url: string, world: () => World): SignIn {
  const issuer = url + directory;
  // The benutzer_id serves as account id and as subject of the tokens, so the same lookup works
  // for the login page, the claims and the check of a token.
  const userWith = (id: unknown) => world().users.find((user) => user.benutzer_id === id);

  // Keys and sessions live and die with one provider.
  const createProvider = () => {
    // A fresh key for each provider is what makes older access tokens fail in userOf once
    // expireSessions has replaced the provider.
    const { privateKey, publicKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
    const policy = interactionPolicy.base();
    // Without the consent prompt nobody is asked to approve scopes; loadExistingGrant below grants
    // them instead. The added prompt stands first and may be requested, so the app can send
    // prompt=select_account and reach the list of users.
    policy.remove('consent');
    policy.add(new interactionPolicy.Prompt({ name: 'select_account', requestable: true }), 0);

    const records = new Map<string, AdapterPayload>();
    // All models share one map, with the model's name in front of the id to keep them apart.
    // Nothing is removed when its time is up; the provider judges that by the payload.
    const adapter = (model: string): Adapter => ({
      upsert: async (id, payload) => void records.set(model + id, payload),
      find: async (id) => records.get(model + id),
      findByUid: async (uid) => [...records].find(([key, each]) => key.startsWith(model) && each.uid === uid)?.[1],
      findByUserCode: async () => undefined,
      // The mark is in seconds, as the provider's other times are. For an unknown id it lands on a
      // throwaway object and nothing is stored.
      consume: async (id) => void Object.assign(records.get(model + id) ?? {}, { consumed: Date.now() / 1000 }),
      destroy: async (id) => void records.delete(model + id),
      // Looks through every model, so codes, access and refresh tokens of one grant disappear
      // together.
      revokeByGrantId: async (grantId) =>
        records.forEach((each, key) => each.grantId === grantId && records.delete(key)),
    });

    const provider = new Provider(issuer, {
      adapter,
      clients: [
        {
          client_id: clientId,
          token_endpoint_auth_method: 'none',
          grant_types: ['authorization_code', 'refresh_token'],
          redirect_uris: ['http://localhost:4200'],
        },
      ],
      jwks: { keys: [{ ...privateKey.export({ format: 'jwk' }), kid: randomUUID(), use: 'sig', alg: 'RS256' }] },
      cookies: { keys: [randomUUID()] },
      scopes: ['openid', 'profile', 'offline_access'],
      claims: { openid: ['sub'], profile: ['name', 'preferred_username'] },
      conformIdTokenClaims: false,
      clientBasedCORS: () => true,
      issueRefreshToken: () => true,
      // Tokens last as long as their own ttl says, and are not tied to the browser's session.
      expiresWithSession: () => false,
      ttl: {
        AccessToken: accessTokenSeconds,
        IdToken: accessTokenSeconds,
        Session: 86_400,
        Grant: 86_400,
        RefreshToken: 86_400,
        Interaction: 3600,
      },
      features: {
        devInteractions: { enabled: false },
        revocation: { enabled: true },
        rpInitiatedLogout: {
          enabled: true,
          logoutSource(ctx, form) {
            const confirmed = '<input type="hidden" name="logout" value="yes">';
            // The page submits itself, so signing out asks no question. A form sent by script does
            // not include the value of a button, hence the hidden logout field.
            ctx.body = `${form.replace('</form>', `${confirmed}</form>`)}<script>document.forms[0].submit()</script>`;
          },
        },
        resourceIndicators: {
          enabled: true,
          // The app names no resource in its requests. This default, together with
          // useGrantedResource at the token endpoint, gives it a JWT for the resource; otherwise
          // it would get an opaque token that userOf could not verify.
          defaultResource: () => `api://${resource}`,
          useGrantedResource: () => true,
          getResourceServerInfo: () => ({
            scope,
            audience: resource,
            accessTokenTTL: accessTokenSeconds,
            accessTokenFormat: 'jwt',
            jwt: { sign: { alg: 'RS256' } },
          }),
        },
      },
      interactions: { policy, url: (_, { uid }) => `${directory}/anmelden/${uid}` },
      findAccount(_, sub) {
        const user = userWith(sub);
        const name = user && `${user.vorname} ${user.nachname}`;
        return user && { accountId: sub, claims: () => ({ sub, name, preferred_username: user.mail }) };
      },
      // Takes the place of the consent page: whoever is signed in gets a grant with all scopes. It
      // has to be saved, because codes and tokens refer to it by its id.
      async loadExistingGrant({ oidc }) {
        const grant = new oidc.provider.Grant({ clientId, accountId: oidc.session?.accountId });
        grant.addOIDCScope('openid profile offline_access');
        grant.addResourceScope(`api://${resource}`, scope);
        await grant.save();
        return grant;
      },
    });

    // Each port on this machine may be the app, and so may an app on a phone with its own address scheme.
    const isApp = (uri: string) => new URL(uri).hostname === 'localhost' || /^com\.[\w.]+:\//.test(uri);
    provider.Client.prototype.redirectUriAllowed = isApp;
    provider.Client.prototype.postLogoutRedirectUriAllowed = isApp;

    provider.use(async (ctx, next) => {
      // The path is the shortened one, without the directory, because handle has cut that off
      // before.
      if (!ctx.path.startsWith('/anmelden/')) {
        return next();
      }
      // Page and choice share one address: without a known benutzer the list is shown, and a
      // button calls the same address again with ?benutzer= and the id.
      const user = userWith(ctx.query['benutzer']);
      if (user) {
        // interactionFinished writes the redirect to the raw response, so Koa must not write one
        // of its own.
        ctx.respond = false;
        // Answers both prompts at once. Without select_account the provider would ask for it again
        // and lead back to the list.
        const result = { select_account: {}, login: { accountId: user.benutzer_id } };
        return provider.interactionFinished(ctx.req, ctx.res, result);
      }
      ctx.body = loginPage(world().users);
    });
    return { publicKey, handle: provider.callback() };
  };

  // handle and userOf read this at each call, so after expireSessions both use the new provider
  // and its key from the same moment.
  let current = createProvider();
  return {
    handle(request, response) {
      // Signing out says whose session it is by an id token, which nobody can check any more once the stage was restarted.
      const originalUrl = (request.url ?? '').replace(/\bid_token_hint=[^&]*/, `client_id=${clientId}`);
      // The provider thinks that it lives at the root; it finds its real place from the original address.
      Object.assign(request, { originalUrl, url: originalUrl.slice(directory.length) });
      current.handle(request, response);
    },
    async userOf(token) {
      // Checks signature, expiry, issuer and audience, and rejects with the reason that the 401
      // then shows.
      const { payload } = await jwtVerify(token, current.publicKey, { issuer, audience: resource });
      const user = userWith(payload.sub);
      if (!user) {
        throw new Error('the token names no user of this stage');
      }
      return user;
    },
    expireSessions() {
      // Keys, records and cookie keys are all replaced at once, which leaves nothing that an old
      // token or session could refer to.
      current = createProvider();
    },
  };
}

/**
 * The form has neither action nor method, so the browser sends the pressed button as a query to
 * the page's own address, which carries the uid of the interaction.
 */
const loginPage = (users: User[]) => `<!doctype html>
<html lang="de">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Anmelden</title>
<style>
  * { box-sizing: border-box }
  body { margin: 0; min-height: 100vh; padding: 32px 16px; background: linear-gradient(170deg, #37474f, #182226 75%) fixed; color: #1c262b; font: 1rem/1.4 system-ui, Roboto, sans-serif }
  form { max-width: 420px; margin: auto; display: grid; gap: 12px }
  h1 { margin: 0; color: #fff; font-size: 1.5rem }
  p { margin: 0 0 8px; color: #dde3e6 }
  button { display: flex; gap: 14px; align-items: center; min-height: 72px; padding: 12px 16px; border: 0; border-radius: 14px; background: #fff; color: inherit; font: inherit; text-align: left; cursor: pointer }
  button:hover, button:focus-visible { outline: 3px solid #8fb0bf }
  i { flex: none; width: 48px; height: 48px; border-radius: 50%; background: #455a64; color: #fff; font-style: normal; font-weight: 600; display: grid; place-items: center }
  b { display: block }
  small { font-size: .875rem; color: #55666f }
</style>
<form>
  <h1>Wer bist du heute?</h1>
  <p>Entwicklungsserver, ohne Passwort.</p>
  ${users
    .map(
      ({ benutzer_id, vorname, nachname, funktion }) =>
        `<button name="benutzer" value="${benutzer_id}"><i>${vorname[0]}${nachname[0]}</i><span><b>${vorname} ${nachname}</b><small>${funktion}</small></span></button>`,
    )
    .join('\n  ')}
</form>
</html>`;
