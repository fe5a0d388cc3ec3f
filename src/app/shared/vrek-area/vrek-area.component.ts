/*
 * Renders a text field whose content can come from two sides: the parent gives a text, the user
 * types over it. The typed text lives only in the DOM field and reaches the parent through the
 * change event, while the component itself keeps just its length for the counter. A new text from
 * the parent overwrites both the field and that length.
 */
import { Component, EventEmitter, Output, computed, input, linkedSignal } from '@angular/core';

/** A labelled text field of several lines that counts the characters left. */
@Component({
  selector: 'vrek-area',
  template: `
    <div class="IncidentDetailsArea">
      <div class="head">
        <span class="VREK-Item-Label W30">{{ labelText() }}</span>
        @if (showLengthCounter()) {
          <span class="VREK-Area-Label">{{ maximumLength() - length() }} Zeichen übrig</span>
        }
      </div>
      <textarea
        #field
        class="VREK-Area"
        [value]="text()"
        [attr.aria-label]="labelText()"
        [placeholder]="placeholderText() ?? ''"
        [maxLength]="maximumLength()"
        [readOnly]="isReadOnly()"
        (input)="length.set(field.value.length); textAreaChanged($event)"
      ></textarea>
    </div>
  `,
  styles: `
    .IncidentDetailsArea {
      overflow: hidden;
      border: 1px solid var(--line-color);
      border-radius: var(--radius);
      background: var(--card-color);
    }
    .IncidentDetailsArea:focus-within {
      border-color: var(--button-background-color);
      outline: 1px solid var(--button-background-color);
    }
    .head {
      display: flex;
      flex-wrap: wrap;
      gap: 0 var(--space-m);
      align-items: baseline;
      justify-content: space-between;
      padding: var(--space-s) var(--space-l);
      background: var(--control-color);
      color: var(--control-text-color);
      font-size: var(--font-s);
    }
    .VREK-Item-Label {
      flex: 1 1 7rem;
      overflow-wrap: anywhere;
      font-weight: 600;
    }
    .VREK-Area-Label {
      flex: none;
      font-variant-numeric: tabular-nums;
    }
    .VREK-Area {
      display: block;
      width: 100%;
      height: 100px;
      padding: var(--space-m) var(--space-l);
      border: 0;
      outline: 0;
      background: none;
      font-size: var(--font-m);
      line-height: 1.4;
      resize: none;
    }
    .VREK-Area::placeholder {
      color: var(--muted-color);
    }
  `,
})
export class VrekAreaComponent {
  readonly labelText = input<string | null>(null);
  /**
   * Takes effect only when it changes: giving the same text again after the user has typed does
   * not bring it back.
   */
  readonly textValue = input<string | null | undefined>(null);
  readonly placeholderText = input<string | null>(null);
  readonly showLengthCounter = input(true);
  readonly isReadOnly = input(false);
  /**
   * Limits typing only. A longer text given by the parent is shown in full, and the counter goes
   * below zero: 170 characters at a limit of 160 give -10.
   */
  readonly maximumLength = input(160);

  /** The field's own change event; its target is the field with the whole text. */
  @Output() readonly outChanged = new EventEmitter<Event>(true);

  /** No text and an empty one are the same: neither takes away what was typed, nor may it reset the counter. */
  protected readonly text = computed(() => this.textValue() ?? '');
  /**
   * Writable, yet tied to the given text: typing sets it, and a changed `text()` resets it to that
   * text's length. A plain computed value would miss what is typed, a plain signal what the parent
   * gives.
   */
  protected readonly length = linkedSignal(() => this.text().length);

  /**
   * The emitter is asynchronous, so the parent's handler runs after this event has been
   * dispatched. The template sets the length before calling this, so the counter does not depend
   * on the parent.
   */
  textAreaChanged(event: Event): void {
    this.outChanged.emit(event);
  }
}
