/*
 * Collects the values of one list row as inputs and prepares two sets of them for the template.
 * The picture inputs become counts, and the three numbered sets of bottom inputs become one array
 * of equally shaped rows. Both are computed signals, so they follow the inputs without any call
 * from outside.
 */
import { Component, computed, input } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { locationOutline, lockClosedOutline } from 'ionicons/icons';
import { FlagInput, TextInput } from '../core/inputs';
import { VrekImageIconComponent } from '../vrek-image-icon/vrek-image-icon.component';
import { VrekStatusBubbleComponent } from '../vrek-status-bubble/vrek-status-bubble.component';

/** The pictures themselves, their ids, or how many there are. */
type PicturesInput = readonly unknown[] | number | null | undefined;

/** The content of one list row. A line without a value takes no room. */
@Component({
  selector: 'vrek-inner-item',
  imports: [IonIcon, VrekImageIconComponent, VrekStatusBubbleComponent],
  templateUrl: './vrek-inner-item.component.html',
  styleUrl: './vrek-inner-item.component.scss',
})
export class VrekInnerItemComponent {
  readonly counterActive = input<FlagInput>(false);
  readonly rowTopEnabled = input<FlagInput>(true);
  readonly topLeftEnabled = input<FlagInput>(true);
  readonly topLeftValue = input<TextInput>(null);
  readonly topRightEnabled = input<FlagInput>(true);
  readonly topRightValue = input<TextInput>(null);
  readonly showOnlyReadingHint = input<FlagInput>(false);
  readonly writingRights = input<FlagInput>(false);
  readonly mainValue = input<TextInput>(null);
  /**
   * The three picture inputs take an array, which is counted by its length, or a number, which is
   * taken as the count itself. Null and undefined count as 0.
   */
  readonly errorImages = input<PicturesInput>(null);
  readonly images = input<PicturesInput>(null);
  readonly taskImages = input<PicturesInput>(null);
  readonly rowSubEnabled = input<FlagInput>(true);
  readonly subValue = input<TextInput>(null);
  readonly iconIstOk = input<FlagInput>(false);
  readonly iconIstNichtOk = input<FlagInput>(false);
  readonly iconIstFreigegeben = input<FlagInput>(false);
  readonly iconIstInBearbeitung = input<FlagInput>(false);
  readonly badgeEnabled = input<FlagInput>(true);
  readonly badgeValue = input<TextInput>(null);
  readonly badgeStyleClass = input<string | null>(null);
  readonly rowBottomSubEnabled = input<FlagInput>(true);
  /**
   * A switch and its value work together: with the switch off, bottomRows passes on null, whatever
   * the value is.
   */
  readonly bottomIconEnabled = input<FlagInput>(true);
  /** An icon of 'ionicons/icons', or the address of one of the app's own. */
  readonly bottomIconName = input<string | null>(null);
  readonly bottomLeftEnabled = input<FlagInput>(true);
  readonly bottomLeftValue = input<TextInput>(null);
  readonly bottomRightEnabled = input<FlagInput>(true);
  readonly bottomRightValue = input<TextInput>(null);
  readonly bottomSubValue = input<TextInput>(null);
  /**
   * The second and third sets repeat the first one. A field added to one set has to be added to
   * the others and to bottomRows too, so that the rows keep the same shape.
   */
  readonly rowBottom2SubEnabled = input<FlagInput>(true);
  readonly bottom2IconEnabled = input<FlagInput>(true);
  readonly bottom2IconName = input<string | null>(null);
  readonly bottom2LeftEnabled = input<FlagInput>(true);
  readonly bottom2LeftValue = input<TextInput>(null);
  readonly bottom2RightEnabled = input<FlagInput>(true);
  readonly bottom2RightValue = input<TextInput>(null);
  readonly bottom2SubValue = input<TextInput>(null);
  readonly rowBottom3SubEnabled = input<FlagInput>(true);
  readonly bottom3IconEnabled = input<FlagInput>(true);
  readonly bottom3IconName = input<string | null>(null);
  readonly bottom3LeftEnabled = input<FlagInput>(true);
  readonly bottom3LeftValue = input<TextInput>(null);
  readonly bottom3RightEnabled = input<FlagInput>(true);
  readonly bottom3RightValue = input<TextInput>(null);
  readonly bottom3SubValue = input<TextInput>(null);
  readonly showLocation = input<FlagInput>(false);
  readonly locationValue = input<TextInput>(null);

  /**
   * A template can read only members of its class, so the imported icons are handed on here.
   */
  protected readonly locationOutline = locationOutline;
  protected readonly lockClosedOutline = lockClosedOutline;

  /**
   * Gives three entries in a fixed order, also for a count of 0. With errorImages 3, images
   * holding two elements and taskImages null, the counts are 3, 2 and 0.
   */
  protected readonly pictureMarkers = computed(() =>
    [
      { kind: 'error', pictures: this.errorImages() },
      { kind: 'own', pictures: this.images() },
      { kind: 'task', pictures: this.taskImages() },
    ].map(({ kind, pictures }) => ({ kind, count: typeof pictures === 'number' ? pictures : (pictures?.length ?? 0) })),
  );

  /**
   * A row that is switched off becomes a falsy value and is dropped by the filter at the end. With
   * the second row off, the third one moves to index 1, so an index does not tell which inputs a
   * row came from. A row that is switched on stays in the array even when its four values are
   * null. The sub value has no switch of its own and goes with the row.
   */
  protected readonly bottomRows = computed(() =>
    [
      this.rowBottomSubEnabled() && {
        icon: this.bottomIconEnabled() ? this.bottomIconName() : null,
        left: this.bottomLeftEnabled() ? this.bottomLeftValue() : null,
        right: this.bottomRightEnabled() ? this.bottomRightValue() : null,
        sub: this.bottomSubValue(),
      },
      this.rowBottom2SubEnabled() && {
        icon: this.bottom2IconEnabled() ? this.bottom2IconName() : null,
        left: this.bottom2LeftEnabled() ? this.bottom2LeftValue() : null,
        right: this.bottom2RightEnabled() ? this.bottom2RightValue() : null,
        sub: this.bottom2SubValue(),
      },
      this.rowBottom3SubEnabled() && {
        icon: this.bottom3IconEnabled() ? this.bottom3IconName() : null,
        left: this.bottom3LeftEnabled() ? this.bottom3LeftValue() : null,
        right: this.bottom3RightEnabled() ? this.bottom3RightValue() : null,
        sub: this.bottom3SubValue(),
      },
    ].filter((row) => !!row),
  );
}
