/*
 * Shows one message with its time at the right edge, purely from its two inputs; it keeps no state
 * and emits nothing.
 */
import { Component, input } from '@angular/core';
import { TextInput } from '../core/inputs';

/** A notice of the system in one row: its text, in which simple markup counts, and its time. */
@Component({
  selector: 'system-meldung',
  template: `
    <div class="IncidentDetailsUpdateInfo">
      <span class="InfoText" [innerHTML]="mainValue()"></span>
      <span class="InfoTime">{{ rightValue() }}</span>
    </div>
  `,
  styles: `
    .IncidentDetailsUpdateInfo {
      display: flex;
      gap: var(--space-m);
      align-items: baseline;
      padding: var(--space-s) 0;
      color: var(--muted-color);
      font-size: var(--font-s);
      line-height: 1.4;
    }
    .InfoText {
      flex: 1;
      min-width: 0;
      overflow-wrap: anywhere;
    }
    .InfoTime {
      flex: none;
      font-variant-numeric: tabular-nums;
    }
  `,
})
export class SystemMeldungComponent {
  /**
   * Bound as `innerHTML`, so Angular's sanitizer filters it first: `<b>` still takes effect,
   * scripts are dropped.
   */
  readonly mainValue = input<string | null | undefined>(null);
  /**
   * Interpolated, so markup in it would show up as plain characters; null shows nothing.
   */
  readonly rightValue = input<TextInput>(null);
}
