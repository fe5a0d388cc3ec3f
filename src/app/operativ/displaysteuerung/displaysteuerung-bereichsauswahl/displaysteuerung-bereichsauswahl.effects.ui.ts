import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { map } from 'rxjs';
import { GetBereicheListeAction } from 'store-operations/displaysteuerung';
import { PAGE_DATEN_LADEN } from './displaysteuerung-bereichsauswahl.actions.ui';

@Injectable()
export class DisplaysteuerungBereichsauswahlEffectsUi {
  private readonly actions$ = inject(Actions);

  readonly datenLaden$ = createEffect(() =>
    this.actions$.pipe(
      ofType(PAGE_DATEN_LADEN),
      map(() => new GetBereicheListeAction()),
    ),
  );
}
