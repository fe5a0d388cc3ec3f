/*
 * Presents a stream of pictures in a Swiper inside an Ionic modal. The inputs come from whoever
 * opens the modal; Swiper itself is loaded and started only after the first render, because its
 * settings need the rendered element.
 */
import { AsyncPipe } from '@angular/common';
import {
  CUSTOM_ELEMENTS_SCHEMA,
  Component,
  ElementRef,
  Input,
  afterNextRender,
  inject,
  viewChild,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonContent } from '@ionic/angular/ion-content';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { ModalController } from '@ionic/angular/modal-controller';
import { close, imageOutline } from 'ionicons/icons';
import { Observable } from 'rxjs';
import type { SwiperContainer } from 'swiper/element/bundle';
import { AnzeigeBild } from './anzeige-bild';

/** Shows the pictures of a screen one by one; opened as a modal. */
@Component({
  selector: 'bild-vorschau',
  imports: [AsyncPipe, IonButton, IonButtons, IonContent, IonHeader, IonIcon, IonTitle, IonToolbar],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  templateUrl: './bild-vorschau.component.html',
  styleUrl: './bild-vorschau.component.scss',
})
export class BildVorschauComponent {
  /** A place is null until its picture has arrived. */
  @Input() bilder?: Observable<readonly (AnzeigeBild | null)[]>;
  /**
   * Zero-based slide to open with; null or nothing means the first.
   */
  @Input() initialImage?: number | null;
  @Input() title?: string;

  readonly icons = { close, imageOutline };

  private readonly modals = inject(ModalController);
  private readonly slides = viewChild.required<ElementRef<SwiperContainer>>('slides');

  /**
   * The dynamic import keeps Swiper out of the initial load. Registering comes first, as it
   * defines the custom element whose initialize method is called below.
   */
  constructor() {
    afterNextRender(async () => {
      const { register } = await import('swiper/element/bundle');
      register();
      const slides = this.slides().nativeElement;
      // Settings must be in place before initialize, which reads them. A 0 survives the ??, and
      // zooming stops at three times the size.
      Object.assign(slides, {
        initialSlide: this.initialImage ?? 0,
        pagination: { type: 'fraction' },
        zoom: { maxRatio: 3 },
      });
      slides.initialize();
    });
  }

  /**
   * Closes without handing a result to the opener.
   */
  closeModal(): void {
    void this.modals.dismiss();
  }
}
