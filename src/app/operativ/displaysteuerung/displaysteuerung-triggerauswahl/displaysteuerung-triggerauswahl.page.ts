import { AsyncPipe } from '@angular/common';
import { Component, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { AlertController } from '@ionic/angular/alert-controller';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import { Store } from '@ngrx/store';
import { TranslatePipe } from '@ngx-translate/core';
import { playCircleOutline } from 'ionicons/icons';
import { PageHeaderComponent } from 'app/shared/page-header/page-header.component';
import { PageRefresherDirective } from 'app/shared/page-refresher.directive';
import type { BereichTrigger } from '@lumra-app/clients/displaysteuerung';
import { ListFaceComponent } from 'vrek/components/list-face/list-face.component';
import * as ui from './displaysteuerung-triggerauswahl.actions.ui';
import { getBereich, getBereichFehler, getBereichLaden } from './displaysteuerung-triggerauswahl.reducer';

@Component({
  selector: 'app-displaysteuerung-triggerauswahl',
  templateUrl: './displaysteuerung-triggerauswahl.page.html',
  imports: [
    AsyncPipe,
    IonContent,
    IonIcon,
    IonRefresher,
    IonRefresherContent,
    ListFaceComponent,
    PageHeaderComponent,
    PageRefresherDirective,
    TranslatePipe,
  ],
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()' },
})
export class DisplaysteuerungTriggerauswahlPage {
  private readonly store = inject(Store);
  private readonly alertController = inject(AlertController);

  readonly bereich$ = this.store.select(getBereich);
  readonly bereichLaden$ = this.store.select(getBereichLaden);
  readonly bereichFehler$ = this.store.select(getBereichFehler);
  readonly playCircleOutline = playCircleOutline;
  bereichId = '';

  constructor() {
    inject(ActivatedRoute)
      .params.pipe(takeUntilDestroyed())
      .subscribe((params) => {
        console.log('Params: ', params);
        const { bereich_id } = params;
        this.bereichId = !bereich_id || bereich_id === 'null' ? '' : bereich_id;
        this.bereichErneutLaden();
      });
  }

  viewWillEnterPage(): void {
    this.bereichErneutLaden();
  }

  bereichErneutLaden(): void {
    this.store.dispatch(new ui.PageStateResetAction(this.bereichId));
  }

  /** Switches what thousands of people see, so it asks first. */
  async triggerAusloesen(trigger: BereichTrigger): Promise<void> {
    const alert = await this.alertController.create({
      header: 'ACHTUNG',
      message: 'Soll der Trigger wirklich ausgeführt werden?',
      buttons: [
        { text: 'Ja', handler: () => this.store.dispatch(new ui.TriggerAusloesenAction(trigger)) },
        { text: 'Nein', role: 'cancel' },
      ],
      cssClass: 'alertCustomCss',
    });
    await alert.present();
  }
}
