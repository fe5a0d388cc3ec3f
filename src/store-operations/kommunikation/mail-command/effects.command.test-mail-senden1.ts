// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MailCommandService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  POST_TEST_MAIL_SENDEN1,
  type PostTestMailSenden1Action,
  PostTestMailSenden1ErfolgreichAction,
  PostTestMailSenden1FehlerAction,
} from './actions.command.test-mail-senden1';

@Injectable()
export class KommunikationTestMailSenden1Effects {
  readonly TestMailSenden1$ = createEffect(() =>
    storeOperation(
      POST_TEST_MAIL_SENDEN1,
      MailCommandService,
      ({ testMailRequest, optPayload }: PostTestMailSenden1Action) => ({
        request: (service) => service.postTestMailSenden1(testMailRequest),
        success: () => new PostTestMailSenden1ErfolgreichAction(testMailRequest, optPayload),
        failure: (error) => new PostTestMailSenden1FehlerAction(error, testMailRequest, optPayload),
      }),
    ),
  );
}
