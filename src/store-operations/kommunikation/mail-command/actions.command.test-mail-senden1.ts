// Generated from api/kommunikation.yaml by "npm run generate".

import type { TestMailRequest } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

export const POST_TEST_MAIL_SENDEN1 = '[KommunikationModul] PostTestMailSenden1 laden';
export const POST_TEST_MAIL_SENDEN1_AUSFUEHREN = '[KommunikationModul] PostTestMailSenden1 ausführen';
export const POST_TEST_MAIL_SENDEN1_ERFOLGREICH = '[KommunikationModul] PostTestMailSenden1 laden erfolgreich';
export const POST_TEST_MAIL_SENDEN1_FEHLER = '[KommunikationModul] PostTestMailSenden1 Ladefehler';
export const POST_TEST_MAIL_SENDEN1_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] PostTestMailSenden1 nicht ausgeführt (evtl. Offline)';

export class PostTestMailSenden1Action {
  readonly type = POST_TEST_MAIL_SENDEN1;

  constructor(
    readonly testMailRequest: TestMailRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostTestMailSenden1AusfuehrenAction {
  readonly type = POST_TEST_MAIL_SENDEN1_AUSFUEHREN;

  constructor(
    readonly testMailRequest: TestMailRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostTestMailSenden1ErfolgreichAction {
  readonly type = POST_TEST_MAIL_SENDEN1_ERFOLGREICH;

  constructor(
    readonly testMailRequest: TestMailRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostTestMailSenden1FehlerAction {
  readonly type = POST_TEST_MAIL_SENDEN1_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly testMailRequest: TestMailRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostTestMailSenden1NichtAusgefuehrtAction {
  readonly type = POST_TEST_MAIL_SENDEN1_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostTestMailSenden1Actions =
  PostTestMailSenden1Action | PostTestMailSenden1ErfolgreichAction | PostTestMailSenden1FehlerAction;
