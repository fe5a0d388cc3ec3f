// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { KommunikationTemplatesService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  GET_SMTP_MANDANT_OPTIONS,
  type GetSmtpMandantOptionsAction,
  GetSmtpMandantOptionsErfolgreichAction,
  GetSmtpMandantOptionsFehlerAction,
} from './actions.query.smtp-mandant-options';

@Injectable()
export class KommunikationSmtpMandantOptionsEffects {
  readonly SmtpMandantOptions$ = createEffect(() =>
    storeOperation(
      GET_SMTP_MANDANT_OPTIONS,
      KommunikationTemplatesService,
      ({ optPayload }: GetSmtpMandantOptionsAction) => ({
        request: (service) => service.getSmtpMandantOptions(),
        success: (payload) => new GetSmtpMandantOptionsErfolgreichAction(payload, optPayload),
        failure: (error) => new GetSmtpMandantOptionsFehlerAction(error, optPayload),
      }),
    ),
  );
}
