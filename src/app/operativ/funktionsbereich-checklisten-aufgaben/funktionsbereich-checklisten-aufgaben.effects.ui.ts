import { inject, Injectable } from '@angular/core';
import { Actions, createEffect } from '@ngrx/effects';
import { concatLatestFrom } from '@ngrx/operators';
import { Store } from '@ngrx/store';
import { filter, map } from 'rxjs';
import { GetFunktionsbereichChecklistenAufgabenAction } from '@lumra-app/clients/veranstaltungen';
import { ofReadModel } from 'app/shared/read-model';
import { VeranstaltungenEntityTypes as entityTypes } from 'client-constants';
import { getAktuellerFunktionsbereich } from './funktionsbereich-checklisten-aufgaben.reducer';

/** Loads the checklists anew when something in the shown function area has changed. */
@Injectable()
export class FunktionsbereichChecklistenAufgabenPageUiEffects {
  private readonly actions$ = inject(Actions);
  private readonly store = inject(Store);

  readonly wsAufgabe$ = this.ladeNachAenderung(entityTypes.AUFGABE_ENTITY);
  readonly wsFehler$ = this.ladeNachAenderung(entityTypes.FEHLER_ENTITY);
  readonly wsCheckliste$ = this.ladeNachAenderung(entityTypes.CHECKLISTE_ENTITY);
  readonly wsFunktionsbereichStatus$ = this.ladeNachAenderung(
    entityTypes.FUNKTIONSBEREICH_ENTITY,
    entityTypes.FUNKTIONSBEREICH_ENTITY_PART_STATUS,
  );

  private ladeNachAenderung(entityType: string, ...entityParts: string[]) {
    return createEffect(() =>
      this.actions$.pipe(
        ofReadModel(entityType, ...entityParts),
        concatLatestFrom(() => this.store.select(getAktuellerFunktionsbereich)),
        filter(([{ entity }, gezeigter]) => entity['funktionsbereich_id'] === gezeigter?.funktionsbereich_id),
        map(([, gezeigter]) => gezeigter?.funktionsbereich_id),
        filter((funktionsbereichId) => funktionsbereichId != null),
        map((funktionsbereichId) => new GetFunktionsbereichChecklistenAufgabenAction(funktionsbereichId)),
      ),
    );
  }
}
