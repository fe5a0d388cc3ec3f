/*
 * Translates the page's load action into the request for the list of display areas. The reducer
 * reacts to that request and not to the load action, so the loading flag depends on this step.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { map } from 'rxjs';
import * as op from '@lumra-app/clients/displaysteuerung';
import * as ui from './displaysteuerung-bereichsauswahl.actions.ui';

@Injectable()
export class DisplaysteuerungBereichsauswahlEffectsUi {
  private readonly actions$ = inject(Actions);

  readonly datenLaden$ = createEffect(() =>
    this.actions$.pipe(
      ofType(ui.PAGE_DATEN_LADEN),
      map(() => new op.GetBereicheListeAction()),
    ),
  );
}
