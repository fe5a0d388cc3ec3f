/*
 * Turns a status code or a set of flags into one entry of a fixed table and draws it as icon, word
 * and tone class. `look` picks the entry, and `text` prefers the caller's own text to the entry's
 * word; the template reads both signals. When there is no text either way, the host is hidden, so
 * that an empty bubble takes up no room.
 */
import { Component, computed, input } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { checkmarkCircle, closeCircle, ellipseOutline, lockOpenOutline, syncCircle } from 'ionicons/icons';
import { FlagInput, TextInput } from '../core/inputs';

/**
 * The keys are the codes that `status` may hold and that the flags are translated to, so renaming
 * one means changing `look` as well. `tone` ends up as a CSS class.
 */
const STATUS = {
  NICHT_OK: { word: 'Nicht OK', icon: closeCircle, tone: 'nok' },
  IN_BEARBEITUNG: { word: 'In Arbeit', icon: syncCircle, tone: 'arbeit' },
  FREIGEGEBEN: { word: 'Freigegeben', icon: lockOpenOutline, tone: 'frei' },
  OK: { word: 'OK', icon: checkmarkCircle, tone: 'ok' },
  OFFEN: { word: 'Offen', icon: ellipseOutline, tone: 'offen' },
};

/**
 * A state as icon, word and colour, from its code (`status`) or from flags.
 * With the size "M" or "L" it is the icon alone; the word is then read out only.
 */
@Component({
  selector: 'vrek-status-bubble',
  imports: [IonIcon],
  template: `
    @if (size()) {
      @if (look(); as look) {
        <ion-icon class="{{ look.tone }} Size{{ size() }}" role="img" [icon]="look.icon" [attr.aria-label]="text()" />
      }
    } @else if (text() !== undefined) {
      <span class="state {{ look()?.tone }}">
        @if (look(); as look) {
          <ion-icon aria-hidden="true" [icon]="look.icon" />
        }
        {{ text() }}
      </span>
    }
  `,
  styles: `
    :host {
      display: inline-flex;
      flex: none;
    }
    :host([hidden]) {
      display: none;
    }
    .SizeM,
    .SizeL {
      color: var(--tone);
      font-size: 22px;
    }
    .SizeL {
      font-size: 28px;
    }
  `,
  host: { '[hidden]': 'text() === undefined' },
})
export class VrekStatusBubbleComponent {
  readonly status = input<string | null>();
  /**
   * Replaces the word only: status 'OK' with '12 von 12' keeps the icon and the tone of OK.
   */
  readonly mainValue = input<TextInput>(null);
  readonly size = input<'M' | 'L' | null>(null);
  readonly iconIstOffen = input<FlagInput>(false);
  readonly iconIstFreigegeben = input<FlagInput>(false);
  readonly iconIstOk = input<FlagInput>(false);
  readonly iconIstNichtOk = input<FlagInput>(false);
  readonly iconIstInBearbeitung = input<FlagInput>(false);

  /** Of several flags the loudest state counts. */
  protected readonly look = computed(() => {
    // The flags are asked before `status`, which counts only when none of them is set. With
    // `iconIstOk`, `iconIstNichtOk` and the status 'OK' together the result is NICHT_OK.
    const code = this.iconIstNichtOk()
      ? 'NICHT_OK'
      : this.iconIstInBearbeitung()
        ? 'IN_BEARBEITUNG'
        : this.iconIstFreigegeben()
          ? 'FREIGEGEBEN'
          : this.iconIstOk()
            ? 'OK'
            : this.iconIstOffen()
              ? 'OFFEN'
              : this.status();
    // The cast admits what the lookup can yield: a code outside the table, null or undefined gives
    // undefined, and the template then draws no icon.
    return STATUS[code as keyof typeof STATUS] as (typeof STATUS)['OK'] | undefined;
  });
  /**
   * Only null and undefined fall back to the word; an empty string counts as a text.
   */
  protected readonly text = computed(() => this.mainValue() ?? this.look()?.word);
}
