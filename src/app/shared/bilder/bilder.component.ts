import { AsyncPipe } from '@angular/common';
import { booleanAttribute, Component, input, output } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { closeOutline, imageOutline } from 'ionicons/icons';
import { BilderListe } from './bilder-liste';

/** The pictures of a list side by side. */
@Component({
  selector: 'app-bilder',
  templateUrl: './bilder.component.html',
  styleUrl: './bilder.component.scss',
  imports: [AsyncPipe, IonIcon, TranslatePipe],
})
export class BilderComponent {
  readonly liste = input.required<BilderListe>();
  readonly entfernbar = input(false, { transform: booleanAttribute });
  /** The place of the picture that was tapped. */
  readonly anzeigen = output<number>();
  /** The id of the picture whose cross was tapped. */
  readonly entfernen = output<string>();

  protected readonly closeOutline = closeOutline;
  protected readonly imageOutline = imageOutline;
}
