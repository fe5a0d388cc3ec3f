/*
 * Draws either the chosen event with its time or the request to choose one, from its inputs alone.
 * `hasEvent` decides between the two, and `hasTime` counts only within the first. There is no
 * output or click handler here, so reacting to a click is up to whoever places the element.
 */
import { DatePipe } from '@angular/common';
import { Component, input } from '@angular/core';
import { toDate } from 'vrek/utc';
import { TextInput } from '../core/inputs';

/** The face of the control that leads to the choice of the event. */
@Component({
  selector: 'event-selection-button',
  imports: [DatePipe],
  template: `
    @if (hasEvent()) {
      <div class="ColTime">
        @if (hasTime()) {
          <div class="TimeRow1">{{ timeRow1() | date: 'HH:mm' : undefined : 'de-DE' }}</div>
          <div class="TimeRow2">{{ timeRow2() | date: 'EEEEEE dd.MM.' : undefined : 'de-DE' }}</div>
        } @else {
          <div class="TimeRow1">fehlt</div>
        }
      </div>
      <div class="ColEvent">
        <div class="EventRow1">{{ eventRow1() }}</div>
        <div class="EventRow2">{{ eventRow2() }}</div>
      </div>
    } @else {
      <div>
        <div class="TimeRow1 AmFettesten">Keine Veranstaltung</div>
        <div class="TimeRow2">Bitte <b>hier</b> klicken</div>
      </div>
    }
  `,
  styles: `
    :host {
      display: flex;
      align-items: center;
      gap: var(--space-l);
      min-height: 56px;
    }
    .ColTime {
      flex: none;
      text-align: center;
    }
    .ColEvent {
      min-width: 0;
    }
    .TimeRow1,
    .EventRow1 {
      font-size: var(--font-m);
      font-weight: 600;
      font-variant-numeric: tabular-nums;
      line-height: 1.3;
    }
    .TimeRow2,
    .EventRow2 {
      font-size: var(--font-s);
      line-height: 1.35;
      opacity: 0.85;
    }
    .EventRow2 {
      overflow-wrap: anywhere;
    }
    .AmFettesten {
      font-weight: 800;
    }
  `,
})
export class EventSelectionButtonComponent {
  /**
   * The transform runs on bound values, not on the initial null, for which the date pipe shows
   * nothing.
   */
  readonly timeRow1 = input(null, { transform: toDate });
  readonly timeRow2 = input(null, { transform: toDate });
  readonly eventRow1 = input<TextInput>(null);
  readonly eventRow2 = input<TextInput>(null);
  /**
   * A parent that binds neither flag gets the rows of an event with a time; null counts as false
   * in the template.
   */
  readonly hasEvent = input<boolean | null>(true);
  /**
   * With false the word 'fehlt' replaces both time rows, while the event's rows stay.
   */
  readonly hasTime = input<boolean | null>(true);
}
