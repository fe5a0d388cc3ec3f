import { Component, input } from '@angular/core';
import { ExpandCollapsiblePanelAnimation } from '../core/expand-collapsible-panel.animation';

/** A box for a short notice: calm in the mode "status", in the theme's info colours in the mode "info". */
@Component({
  selector: 'vrek-infobox',
  hostDirectives: [ExpandCollapsiblePanelAnimation],
  template: `
    <div class="collapsiblePanelWrapper">
      <div
        class="Infobox {{ mode() }}"
        [class.AutoShrink]="enableAutoShrink()"
        [class.borderRadiusTopRight]="borderRadiusTopRight()"
        [class.borderRadiusTopLeft]="borderRadiusTopLeft()"
        [class.borderRadiusBottomRight]="borderRadiusBottomRight()"
        [class.borderRadiusBottomLeft]="borderRadiusBottomLeft()"
      >
        <ng-content />
      </div>
    </div>
  `,
  styles: `
    :host {
      display: block;
    }
    .Infobox {
      min-height: 48px;
      padding: var(--space-m) var(--space-l);
      background: var(--card-color);
      font-size: var(--font-m);
      line-height: 1.4;
    }
    .AutoShrink {
      min-height: 0;
    }
    .AutoShrink:empty {
      display: none;
    }
    .info {
      background: var(--infobox-infomode-background-color);
      color: var(--infobox-infomode-text-color);
    }
  `,
})
export class VrekInfoboxComponent {
  readonly mode = input<string>('status');
  /** Off: the box keeps the height of a line when it has nothing to say. */
  readonly enableAutoShrink = input(true);
  readonly borderRadiusTopRight = input(false);
  readonly borderRadiusTopLeft = input(false);
  readonly borderRadiusBottomRight = input(false);
  readonly borderRadiusBottomLeft = input(false);
}
