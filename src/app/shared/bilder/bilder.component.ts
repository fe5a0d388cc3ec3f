import { AsyncPipe } from '@angular/common';
import { booleanAttribute, Component, inject, input, output } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { ModalController } from '@ionic/angular/modal-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { closeOutline, imageOutline } from 'ionicons/icons';
import { BildVorschauComponent } from 'vrek/components/bild-vorschau';
import { BilderListe } from './bilder-liste';

/** The pictures of a list side by side; a tap shows them large, one by one. */
@Component({
  selector: 'app-bilder',
  templateUrl: './bilder.component.html',
  styleUrl: './bilder.component.scss',
  imports: [AsyncPipe, IonIcon, TranslatePipe],
})
export class BilderComponent {
  private readonly modals = inject(ModalController);

  readonly liste = input.required<BilderListe>();
  /** Heading of the large view. */
  readonly titel = input<string>();
  readonly entfernbar = input(false, { transform: booleanAttribute });
  /** The id of the picture whose cross was tapped. */
  readonly entfernen = output<string>();

  protected readonly closeOutline = closeOutline;
  protected readonly imageOutline = imageOutline;

  async bilderAnzeigen(index = 0): Promise<void> {
    const modal = await this.modals.create({
      component: BildVorschauComponent,
      componentProps: { bilder: this.liste().bilder$, initialImage: index, title: this.titel() },
      cssClass: 'ganz',
      htmlAttributes: { 'aria-label': this.titel() ?? 'Bilder' },
    });
    await modal.present();
  }
}
