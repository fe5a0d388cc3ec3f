import { Component, input, model, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { IonTextarea } from '@ionic/angular/ion-textarea';
import { TranslatePipe } from '@ngx-translate/core';
import { ListFaceComponent } from 'vrek/components/list-face/list-face.component';
import { FotoSeite } from '../bilder/foto-seite';
import { FotosComponent } from '../bilder/fotos.component';
import { PageHeaderComponent } from '../page-header/page-header.component';
import { Eingabe } from './eingabe';
import { InzwischenComponent } from './inzwischen.component';

/** A screen with a text, photos and the command that sends them. Further fields of a form go inside, above the text. */
@Component({
  selector: 'app-text-foto-formular',
  templateUrl: './text-foto-formular.component.html',
  styles: `
    :host {
      display: contents;
    }
    .page > [inert] {
      opacity: 0.5;
    }
  `,
  imports: [
    FotosComponent,
    InzwischenComponent,
    IonButton,
    IonContent,
    IonFooter,
    IonSpinner,
    IonTextarea,
    ListFaceComponent,
    PageHeaderComponent,
    TranslatePipe,
  ],
})
export class TextFotoFormularComponent {
  readonly titel = input.required<string>();
  readonly zurueck = input<string>();
  readonly textTitel = input.required<string>();
  readonly beispiel = input('');
  readonly text = model.required<string>();
  readonly eingabe = input.required<Pick<Eingabe, 'behalten' | 'uebernehmen' | 'wirdGesendet'>>();
  /** The text that somebody else has sent since the user began. */
  readonly inzwischen = input<string | null>();
  readonly seite = input.required<FotoSeite>();
  /** The stored text or the stored photos are on their way. */
  readonly laden = input<boolean | null>(false);
  /** They have never arrived. */
  readonly ladefehler = input<boolean | null>(false);
  /** Off until what the form would replace has arrived. */
  readonly kannSenden = input(true);
  readonly sendenText = input('formular.senden');

  readonly neuLaden = output();
  readonly senden = output();
}
