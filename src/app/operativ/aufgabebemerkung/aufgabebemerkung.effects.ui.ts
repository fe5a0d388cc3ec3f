import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { map } from 'rxjs';
import { POST_AUFGABE_BEMERKUNG_ERFASSEN_ERFOLGREICH } from '@lumra-app/clients/veranstaltungen';
import { AufgabebemerkungErfolgreichVersendetAction } from './aufgabebemerkung.actions.ui';

@Injectable()
export class AufgabebemerkungPageUiEffects {
  readonly aufgabebemerkungErfassenErfolgreich$ = createEffect(() =>
    inject(Actions).pipe(
      ofType(POST_AUFGABE_BEMERKUNG_ERFASSEN_ERFOLGREICH),
      map(() => new AufgabebemerkungErfolgreichVersendetAction()),
    ),
  );
}
