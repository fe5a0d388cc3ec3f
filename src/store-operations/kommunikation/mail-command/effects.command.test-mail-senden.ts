// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MailCommandService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  POST_TEST_MAIL_SENDEN,
  type PostTestMailSendenAction,
  PostTestMailSendenErfolgreichAction,
  PostTestMailSendenFehlerAction,
} from './actions.command.test-mail-senden';

@Injectable()
export class KommunikationTestMailSendenEffects {
  readonly TestMailSenden$ = createEffect(() =>
    storeOperation(
      POST_TEST_MAIL_SENDEN,
      MailCommandService,
      ({ testMailRequest, optPayload }: PostTestMailSendenAction) => ({
        request: (service) => service.postTestMailSenden(testMailRequest),
        success: () => new PostTestMailSendenErfolgreichAction(testMailRequest, optPayload),
        failure: (error) => new PostTestMailSendenFehlerAction(error, testMailRequest, optPayload),
      }),
    ),
  );
}
