/*
 * Turns the client's success action for a recorded remark into the page's own action.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { map } from 'rxjs';
import * as op from '@lumra-app/clients/veranstaltungen';
import * as ui from './aufgabebemerkung.actions.ui';

@Injectable()
export class AufgabebemerkungPageUiEffects {
  /**
   * createEffect calls this function while the field is initialised, which is why inject works
   * inside it.
   */
  readonly aufgabebemerkungErfassenErfolgreich$ = createEffect(() =>
    inject(Actions).pipe(
      ofType(op.POST_AUFGABE_BEMERKUNG_ERFASSEN_ERFOLGREICH),
      map(() => new ui.AufgabebemerkungErfolgreichVersendetAction()),
    ),
  );
}
