/*
 * Shows an icon for one picture, for several, or both, each with an optional text before it. The
 * two flags decide which markers exist, and with neither set the host stays empty. The error flag
 * colours the host and also changes the label read aloud, so the fault is not told by colour
 * alone.
 */
import { Component, computed, input } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { image, images } from 'ionicons/icons';
import { FlagInput, TextInput } from '../core/inputs';

/** Marks a row that has one picture or several, in the error colour when they show a fault. */
@Component({
  selector: 'vrek-image-icon',
  imports: [IonIcon],
  template: `
    @for (marker of markers(); track marker.icon) {
      <span [class]="mainValue() ? 'MitValue' : 'OhneValue'">
        {{ mainValue() }}
        <ion-icon
          role="img"
          [icon]="marker.icon"
          [class]="size() === 'L' ? 'SizeL' : 'SizeM'"
          [attr.aria-label]="(isErrorImage() ? 'Fehler' : '') + marker.word"
        />
      </span>
    }
  `,
  styles: `
    :host {
      display: inline-flex;
      flex: none;
      gap: var(--space-s);
      color: var(--muted-color);
      font-size: var(--font-s);
    }
    :host(.error) {
      color: var(--negativ);
    }
    span {
      display: inline-flex;
      align-items: center;
    }
    .MitValue {
      gap: 4px;
      font-variant-numeric: tabular-nums;
    }
    .SizeM {
      font-size: 20px;
    }
    .SizeL {
      font-size: 28px;
    }
  `,
  host: { '[class.error]': 'isErrorImage()' },
})
export class VrekImageIconComponent {
  /**
   * Repeated in front of each marker, so it appears twice when both flags are set.
   */
  readonly mainValue = input<TextInput>(null);
  /**
   * Only exactly 'L' gives the large icon; null or another value gives the 20px one.
   */
  readonly size = input<string | null>(null);
  readonly isErrorImage = input<FlagInput>(false);
  readonly iconHasImage = input<FlagInput>(false);
  readonly iconHasImages = input<FlagInput>(false);

  protected readonly markers = computed(() => [
    ...(this.iconHasImage() ? [{ icon: image, word: 'Bild' }] : []),
    ...(this.iconHasImages() ? [{ icon: images, word: 'Bilder' }] : []),
  ]);
}
