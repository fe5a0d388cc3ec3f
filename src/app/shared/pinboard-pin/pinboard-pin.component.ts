/*
 * Lays out one card from its inputs alone: main and sub text with a row of states on the left, two
 * short rows with optional icons on the right. It holds no state and reports nothing back; what is
 * shown follows from which inputs are set.
 */
import { Component, input } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { FlagInput, TextInput } from '../core/inputs';
import { VrekStatusBubbleComponent } from '../vrek-status-bubble/vrek-status-bubble.component';

/** One pin of a pin board. */
@Component({
  selector: 'pinboard-pin',
  imports: [IonIcon, VrekStatusBubbleComponent],
  template: `
    <div class="grow">
      <b>{{ mainValue() }}</b>
      <span>{{ subValue() }}</span>
      <div class="states">
        @if (iconIstOk()) {
          <vrek-status-bubble size="M" status="OK" />
        }
        @if (iconIstNichtOk()) {
          <vrek-status-bubble size="M" status="NICHT_OK" />
        }
        @if (iconIstInBearbeitung()) {
          <vrek-status-bubble size="M" status="IN_BEARBEITUNG" />
        }
        @if (badgeEnabled() && (badgeValue() ?? '') !== '') {
          <span class="state {{ badgeStyleClass() }}">{{ badgeValue() }}</span>
        }
      </div>
    </div>
    <div class="right">
      <span>
        {{ rightRow1() }}
        @if (rightRow1IconName(); as name) {
          <ion-icon aria-hidden="true" [icon]="name" />
        }
      </span>
      <span>
        {{ rightRow2() }}
        @if (rightRow2IconName(); as name) {
          <ion-icon aria-hidden="true" [icon]="name" />
        }
      </span>
    </div>
  `,
  styles: `
    :host {
      display: flex;
      gap: var(--space-m);
      justify-content: space-between;
      padding: var(--space-m) var(--space-l);
      border-radius: var(--radius);
      background: var(--card-color);
    }
    .states,
    .right span {
      display: flex;
      flex-wrap: wrap;
      gap: 6px;
      align-items: center;
    }
    .states:empty {
      display: none;
    }
    .right {
      flex: none;
      color: var(--muted-color);
      font-size: var(--font-s);
      font-variant-numeric: tabular-nums;
    }
    .right span {
      justify-content: end;
    }
  `,
})
export class PinboardPinComponent {
  readonly mainValue = input<TextInput>(null);
  /**
   * Text and icon of a row are independent: either can stand without the other, and the text comes
   * first.
   */
  readonly rightRow1 = input<TextInput>(null);
  /** An icon of 'ionicons/icons', or the address of one of the app's own. */
  readonly rightRow1IconName = input<string | null>(null);
  readonly rightRow2 = input<TextInput>(null);
  /**
   * Null or an empty name draws no icon. Icons are hidden from screen readers, so what one means
   * has to be in the text too.
   */
  readonly rightRow2IconName = input<string | null>(null);
  readonly subValue = input<TextInput>(null);
  /**
   * The three bubbles do not exclude each other and are on by default: a pin that sets none of
   * these flags shows all three. Whoever wants one has to switch the other two off; null does that
   * as well, since the default holds only for an input that is not bound.
   */
  readonly iconIstOk = input<FlagInput>(true);
  readonly iconIstNichtOk = input<FlagInput>(true);
  readonly iconIstInBearbeitung = input<FlagInput>(true);
  /**
   * Not enough by itself: the badge also needs a value that is neither null nor empty, so a pin
   * without one shows no badge despite this default.
   */
  readonly badgeEnabled = input<FlagInput>(true);
  readonly badgeValue = input<TextInput>(null);
  /**
   * Added beside the class `state`, which the badge keeps; several classes can be given with
   * spaces between them.
   */
  readonly badgeStyleClass = input<string | null>(null);
}
