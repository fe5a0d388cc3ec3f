// Generated from api/kommunikation.yaml by "npm run generate".

import type { TestMailRequest } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

export const POST_TEST_MAIL_SENDEN = '[KommunikationModul] PostTestMailSenden laden';
export const POST_TEST_MAIL_SENDEN_AUSFUEHREN = '[KommunikationModul] PostTestMailSenden ausführen';
export const POST_TEST_MAIL_SENDEN_ERFOLGREICH = '[KommunikationModul] PostTestMailSenden laden erfolgreich';
export const POST_TEST_MAIL_SENDEN_FEHLER = '[KommunikationModul] PostTestMailSenden Ladefehler';
export const POST_TEST_MAIL_SENDEN_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] PostTestMailSenden nicht ausgeführt (evtl. Offline)';

export class PostTestMailSendenAction {
  readonly type = POST_TEST_MAIL_SENDEN;

  constructor(
    readonly testMailRequest: TestMailRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostTestMailSendenAusfuehrenAction {
  readonly type = POST_TEST_MAIL_SENDEN_AUSFUEHREN;

  constructor(
    readonly testMailRequest: TestMailRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostTestMailSendenErfolgreichAction {
  readonly type = POST_TEST_MAIL_SENDEN_ERFOLGREICH;

  constructor(
    readonly testMailRequest: TestMailRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostTestMailSendenFehlerAction {
  readonly type = POST_TEST_MAIL_SENDEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly testMailRequest: TestMailRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostTestMailSendenNichtAusgefuehrtAction {
  readonly type = POST_TEST_MAIL_SENDEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostTestMailSendenActions =
  PostTestMailSendenAction | PostTestMailSendenErfolgreichAction | PostTestMailSendenFehlerAction;
