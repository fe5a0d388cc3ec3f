/*
 * Lists the display areas and opens the chosen one, either as an external web page or as the list
 * of its triggers. Each entry of the page resets its state and loads the list again through the
 * store. External addresses pass through webAdresse first; if it returns null, an alert is shown
 * and nothing opens.
 */
import { Component, inject } from '@angular/core';
import { Router } from '@angular/router';
import { Capacitor } from '@capacitor/core';
import { AlertController } from '@ionic/angular/alert-controller';
import { IonIcon } from '@ionic/angular/ion-icon';
import { Store } from '@ngrx/store';
import { TranslatePipe } from '@ngx-translate/core';
import { chevronForward, openOutline } from 'ionicons/icons';
import { openInAppBrowser } from '@lumra-app/providers';
import { ListPageComponent } from 'app/shared/list-page/list-page.component';
import type { BereichListItem } from '@lumra-app/clients/displaysteuerung';
import { selectKept } from '../../app-state/select-kept';
import * as ui from './displaysteuerung-bereichsauswahl.actions.ui';
import { getBereiche, getBereicheFehler, getBereicheLaden } from './displaysteuerung-bereichsauswahl.reducer';

@Component({
  selector: 'app-displaysteuerung-bereichsauswahl',
  templateUrl: './displaysteuerung-bereichsauswahl.page.html',
  imports: [IonIcon, ListPageComponent, TranslatePipe],
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()' },
})
export class DisplaysteuerungBereichsauswahlPage {
  private readonly store = inject(Store);
  private readonly router = inject(Router);
  private readonly alertController = inject(AlertController);

  readonly bereiche = selectKept(getBereiche);
  readonly bereicheLaden = this.store.selectSignal(getBereicheLaden);
  readonly bereicheFehler = this.store.selectSignal(getBereicheFehler);
  readonly chevronForward = chevronForward;
  readonly openOutline = openOutline;

  /**
   * Reset before load: the other way round, the reset would clear the loading flag that the
   * request had just set.
   */
  viewWillEnterPage(): void {
    this.store.dispatch(new ui.PageStateResetAction());
    this.bereicheErneutLaden();
  }

  bereicheErneutLaden(): void {
    this.store.dispatch(new ui.PageLoadDataAction());
  }

  async triggerAnzeigen(bereich: BereichListItem): Promise<void> {
    if (!bereich.ist_externe_url) {
      await this.router.navigate(['/displaysteuerung/triggerauswahl', bereich.bereich_id]);
      return;
    }
    // From here on only the checked result is used, since the raw text may lack its scheme or hold
    // a different one.
    const url = webAdresse(bereich.externe_url);
    if (!url) {
      await this.zeigeFalscheUrl();
      return;
    }
    console.log('Displaysteuerung: Externe Url', url);
    if (Capacitor.isNativePlatform()) {
      console.debug('open in inapp browser');
      // A failure to open is logged and goes no further, so the tap does not end in an unhandled
      // rejection.
      await openInAppBrowser(url, { windowName: '_blank' }).catch((error: unknown) =>
        console.warn('The page could not be opened', error),
      );
      return;
    }
    console.debug('open with window');
    const opened = window.open(url, '_system', 'location=yes');
    // The browser returns null if it blocks the window. Otherwise the link back is cut, so that
    // the opened page cannot reach the app's window through its opener.
    if (opened) {
      opened.opener = null;
    }
  }

  private async zeigeFalscheUrl(): Promise<void> {
    const alert = await this.alertController.create({
      header: 'INFO',
      message: 'Die externe URL wurde nicht korrekt angegeben. Bitte melde dich bei der Verwaltung.',
      buttons: ['Ok'],
      cssClass: 'alertCustomCss',
    });
    await alert.present();
  }
}

/**
 * The address as one of the web, whether it says so or not: without its scheme it would lead into the app itself, and
 * another scheme could run as script beside the sign-in's tokens.
 */
function webAdresse(text: string | null | undefined): string | null {
  // Null and undefined stay undefined here, and text that is only blanks becomes empty. The last
  // line rejects both.
  const adresse = text?.trim();
  const url = adresse && /^https?:/i.test(adresse) ? adresse : `https://${adresse}`;
  return adresse && URL.canParse(url) ? url : null;
}
