/*
 * Turns three occasions into requests for the received and the sent messages: the page asks for
 * its data, an event is chosen, or a message of the current event changes. The results are plain
 * actions, which the store passes on to reducers and other effects.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { mergeMap } from 'rxjs';
import { KommunikationEntityTypes } from '@lumra-app/clients/kommunikation';
import * as op from '@lumra-app/clients/veranstaltungen';
import { ofShownRecord } from 'app/shared/read-model';
import { getAktuelleVeranstaltung } from '../app-state/app.state.reducer';
import { VeranstaltungAnlass } from '../app-state/veranstaltung-anlass.service';
import * as ui from './mitteilungen.actions.ui';

@Injectable()
export class MitteilungenPageUiEffects {
  private readonly anlass = inject(VeranstaltungAnlass);
  private readonly veranstaltung = inject(Store).selectSignal(getAktuelleVeranstaltung);

  /**
   * The right to send is asked for here alone; the other two occasions reload just the lists.
   */
  readonly datenLaden$ = createEffect(() =>
    this.anlass
      .aktion(ui.PAGE_DATEN_LADEN)
      .pipe(mergeMap((id) => [...listenLaden(id), new op.GetVeranstaltungMitteilungBerechtigungAction(id)])),
  );

  readonly aktuelleVeranstaltungSetzen$ = createEffect(() => this.anlass.gewaehlt$.pipe(mergeMap(listenLaden)));

  readonly wsMitteilung$ = createEffect(() =>
    inject(Actions).pipe(
      // A message calls its event by another name.
      ofShownRecord(
        'korrelation_id',
        () => ({ korrelation_id: this.veranstaltung()?.veranstaltung_id }),
        KommunikationEntityTypes.MITTEILUNG_ENTITY,
      ),
      mergeMap(listenLaden),
    ),
  );
}

/**
 * Standing below the class is fine: the effects read this constant when the class is instantiated,
 * after the module has been evaluated.
 */
const listenLaden = (id: string) => [
  new op.GetMitteilungenGruppiertAction(id),
  new op.GetMitteilungenGesendetGruppiertAction(id),
];
