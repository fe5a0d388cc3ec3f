import { Component, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { ellipsisHorizontal } from 'ionicons/icons';
import { BilderComponent } from 'app/shared/bilder/bilder.component';
import { FotosComponent } from 'app/shared/bilder/fotos.component';
import { PageHeaderComponent } from 'app/shared/page-header/page-header.component';
import { PageRefresherDirective } from 'app/shared/page-refresher.directive';
import { ReiterComponent } from 'app/shared/reiter/reiter.component';
import { ScrollAnchorDirective } from 'app/shared/scroll-anchor.directive';
import { ListFaceComponent } from 'vrek/components/list-face/list-face.component';
import type { IncidentDetailPage } from './incident-detail.page';
import { IncidentKopfComponent } from './incident-kopf.component';
import { IncidentVerlaufComponent } from './incident-verlauf.component';

/**
 * The frame of both detail screens. A screen puts its cards inside; buttons for the bar carry the attribute `leiste`, an
 * `ion-footer` goes to its place. On a phone messages have a tab of their own, on a wider screen they stand beside.
 */
@Component({
  selector: 'app-incident-detail',
  templateUrl: './incident-detail.component.html',
  styleUrl: './incident-detail.component.scss',
  imports: [
    BilderComponent,
    FotosComponent,
    IncidentKopfComponent,
    IncidentVerlaufComponent,
    IonButton,
    IonContent,
    IonIcon,
    IonRefresher,
    IonRefresherContent,
    ListFaceComponent,
    PageHeaderComponent,
    PageRefresherDirective,
    ReiterComponent,
    ScrollAnchorDirective,
    TranslatePipe,
  ],
})
export class IncidentDetailComponent {
  readonly seite = input.required<IncidentDetailPage>();

  protected readonly ellipsisHorizontal = ellipsisHorizontal;
}
