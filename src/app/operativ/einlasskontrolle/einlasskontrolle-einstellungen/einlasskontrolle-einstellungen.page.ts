/*
 * Lets the user change the admission control settings and save them on the device. The signal
 * einstellungen is a working copy: it is filled from storage, each change is merged into it, and
 * storage is written in speichern alone. Entering the page reads storage again and so discards
 * unsaved changes. The mode comes from a menu that reports its choice late, which is why saving
 * waits for it.
 */
import { DecimalPipe } from '@angular/common';
import { Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonRange } from '@ionic/angular/ion-range';
import { IonToggle } from '@ionic/angular/ion-toggle';
import { Store } from '@ngrx/store';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { chevronForward } from 'ionicons/icons';
import { NotificationService } from '@lumra-app/providers';
import { getZugriffEinlasskontrolle } from 'app/navi/navi.reducer';
import { BefehleMenue } from 'app/shared/befehle-menue.service';
import { PageHeaderComponent } from 'app/shared/page-header/page-header.component';
import { Einstellungen, ladeEinstellungen, speichereEinstellungen } from '../einlasskontrolle.einstellungen';
import { EinlasskontrolleModi } from '../einlasskontrolle.besucher';

/**
 * Keyed by plain strings, so a mode without an entry gives undefined and has no description.
 */
const beschreibungen: Record<string, string> = {
  [EinlasskontrolleModi.ZWEI_G]: 'Genesen- oder Impfzertifikat erforderlich',
  [EinlasskontrolleModi.DREI_G]: 'Genesen- oder Impfzertifikat oder aktueller Negativ-Test erforderlich',
  [EinlasskontrolleModi.ZWEI_G_PLUS]: 'Genesen- oder Impfzertifikat UND aktueller Negativ-Test erforderlich',
};

@Component({
  selector: 'app-einlasskontrolle-einstellungen',
  templateUrl: './einlasskontrolle-einstellungen.page.html',
  imports: [
    DecimalPipe,
    IonButton,
    IonContent,
    IonFooter,
    IonIcon,
    IonRange,
    IonToggle,
    PageHeaderComponent,
    TranslatePipe,
  ],
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()' },
})
export class EinlasskontrolleEinstellungenPage {
  private readonly befehleMenue = inject(BefehleMenue);
  private readonly notificationService = inject(NotificationService);
  private readonly texte = inject(TranslateService);
  private readonly zugriff = inject(Store).selectSignal(getZugriffEinlasskontrolle);

  /** The menu is gone from the screen a moment before its choice is made. */
  private modusWahl?: Promise<void>;

  readonly einstellungen = signal(ladeEinstellungen());
  readonly modusDescription = computed(() => beschreibungen[this.einstellungen().modus]);
  /**
   * False as well while the permission is missing from the store.
   */
  readonly darfProtokollieren = computed(() => !!this.zugriff()?.ist_protokollierung_aktivierbar);
  readonly chevronForward = chevronForward;

  viewWillEnterPage(): void {
    const gespeichert = ladeEinstellungen();
    this.einstellungen.set({
      ...gespeichert,
      protokollierungAktiv: gespeichert.protokollierungAktiv && this.darfProtokollieren(),
    });
  }

  /**
   * Replaces the object instead of changing it, so the signal notices; fields not named in the
   * change keep their values.
   */
  aendern(aenderung: Partial<Einstellungen>): void {
    this.einstellungen.update((einstellungen) => ({ ...einstellungen, ...aenderung }));
  }

  /**
   * The event does not type its value, hence the conversion to a number.
   */
  changeShowResultTime({ detail }: CustomEvent<{ value: unknown }>): void {
    this.aendern({ showResultTime: Number(detail.value) });
  }

  presentActionSheetModus(): void {
    // The promise is kept so that speichern can wait for the menu. The choice itself arrives
    // through ausfuehren, which merges the mode into the working copy.
    this.modusWahl = this.befehleMenue.oeffnen(
      Object.values(EinlasskontrolleModi).map((modus) => ({ text: modus, ausfuehren: () => this.aendern({ modus }) })),
      'Wähle den Modus zur G-Status Überpüfung',
    );
  }

  async speichern(): Promise<void> {
    // If the menu was never opened this is undefined and the wait ends at once. The settings must
    // be read after it, as reading them earlier would miss the choice.
    await this.modusWahl;
    speichereEinstellungen(this.einstellungen());
    // The message is not waited for, so saving is finished without it.
    void this.notificationService.showInfo(this.texte.instant('einlasskontrolle.gespeichert'));
  }
}
