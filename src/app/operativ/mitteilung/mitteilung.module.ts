/*
 * Puts the message form on its route, together with the store slice and the effects it works with.
 * The effects cover the page's requests for areas and templates, the sending itself and the list
 * of sent messages. The guard is consulted before the route is left.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/veranstaltungen';
import { fragtVorDemVerlassen } from 'app/shared/formular/verlassen.guard';
import { MitteilungPage } from './mitteilung.page';
import { MitteilungFeature, reducers } from './mitteilung.reducer';

@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: MitteilungPage, canDeactivate: [fragtVorDemVerlassen] }]),
    StoreModule.forFeature(MitteilungFeature, reducers),
    EffectsModule.forFeature([
      op.VeranstaltungenMitteilungenGesendetGruppiertEffects,
      op.VeranstaltungenMitteilungSenden2Effects,
      op.VeranstaltungenVeranstaltungFunktionsbereicheEffects,
      op.VeranstaltungenVeranstaltungMitteilungsVorlagenEffects,
    ]),
  ],
})
export class MitteilungPageModule {}
