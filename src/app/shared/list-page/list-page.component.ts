import { booleanAttribute, Component, computed, input, output } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import { TranslatePipe } from '@ngx-translate/core';
import { ListFaceComponent } from 'vrek/components/list-face/list-face.component';
import { ladeNachLuecke } from '../lade-nach-luecke';
import { PageHeaderComponent } from '../page-header/page-header.component';
import { PageRefresherDirective } from '../page-refresher.directive';
import { ScrollAnchorDirective } from '../scroll-anchor.directive';

/**
 * The frame of every screen that shows a list: bar, pull to refresh, the list's four faces. The screen puts its rows
 * inside. What has a place of its own goes there by itself: search field, `app-reiter`, `.filter` (in this order where a
 * screen has several), `ion-footer`, an element that floats (`slot="fixed"`); buttons for the bar carry the attribute
 * `leiste`.
 */
@Component({
  selector: 'app-list-page',
  templateUrl: './list-page.component.html',
  styles: ':host { display: contents }',
  imports: [
    IonContent,
    IonRefresher,
    IonRefresherContent,
    ListFaceComponent,
    PageHeaderComponent,
    PageRefresherDirective,
    ScrollAnchorDirective,
    TranslatePipe,
  ],
})
export class ListPageComponent {
  readonly titel = input.required<string | null | undefined>();
  /** See the page header. */
  readonly zurueck = input<string>();
  /** What the screen shows; null while nobody knows whether there is anything. */
  readonly liste = input.required<readonly unknown[] | null | undefined>();
  readonly leerText = input.required<string>();
  /** Nobody has chosen the event to which the list belongs. */
  readonly ohneVeranstaltung = input(false);
  readonly laden = input<boolean | null>(false);
  readonly ladefehler = input<boolean | null>(false);
  /** How long the pull-to-refresh indicator stays. */
  readonly closeAfter = input(200);
  /** Uses the width of a tablet or a desk: the cards stand side by side. */
  readonly breit = input(false, { transform: booleanAttribute });
  /** The user wants to see the present state, or the app has missed changes of it ("luecke") and must not disturb. */
  readonly neuLaden = output<'nutzer' | 'luecke'>();

  protected readonly leer = computed(() => !this.liste()?.length);
  protected readonly fehltVeranstaltung = computed(() => this.ohneVeranstaltung() && !this.liste());

  constructor() {
    ladeNachLuecke(() => this.neuLaden.emit('luecke'));
  }
}
