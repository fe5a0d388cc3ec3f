/*
 * Shows the photos of a form in a card, with one button to take a photo and one to choose one. The
 * page handed in as `seite` owns the list and does the work; clicks and the index of an opened
 * picture are passed on to it. Only taking a photo away has a step of its own here, since the list
 * is asked before the page is told.
 */
import { Component, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { cameraOutline, imagesOutline } from 'ionicons/icons';
import { BilderComponent } from './bilder.component';
import { FotoSeite } from './foto-seite';

/** The photos of a form, to look at, to add to and to take away. */
@Component({
  selector: 'app-fotos',
  template: `
    <section class="card">
      <h3>{{ 'bilder.fotos' | translate }}</h3>
      <app-bilder
        entfernbar
        [liste]="seite().bilder"
        (anzeigen)="seite().bilderAnzeigen($event)"
        (entfernen)="entfernen($event)"
      />
      <div class="quellen">
        <ion-button fill="outline" (click)="seite().fotoErstellen()">
          <ion-icon slot="start" aria-hidden="true" [icon]="cameraOutline" />
          {{ 'bilder.aufnehmen' | translate }}
        </ion-button>
        <ion-button fill="outline" (click)="seite().fotoAuswaehlen()">
          <ion-icon slot="start" aria-hidden="true" [icon]="imagesOutline" />
          {{ 'bilder.auswaehlen' | translate }}
        </ion-button>
      </div>
    </section>
  `,
  styles: `
    .quellen {
      display: grid;
      grid-template-columns: repeat(auto-fit, minmax(8rem, 1fr));
      gap: var(--space-s);
    }
    ion-button {
      --padding-start: 8px;
      --padding-end: 8px;
      margin: 0;
    }
  `,
  imports: [BilderComponent, IonButton, IonIcon, TranslatePipe],
})
export class FotosComponent {
  readonly seite = input.required<FotoSeite>();

  /**
   * The template reaches only members of the class, so the imported icons are held as fields.
   */
  protected readonly cameraOutline = cameraOutline;
  protected readonly imagesOutline = imagesOutline;

  protected async entfernen(bildId: string): Promise<void> {
    // The answer may take a while, as a list can put a question of its own here. By default it is
    // true and the photo goes at once; on false nothing happens.
    if (await this.seite().bilder.darfEntfernen(bildId)) {
      this.seite().bildEntfernen(bildId);
    }
  }
}
