import { Component, input } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { chevronDown, chevronUp } from 'ionicons/icons';

/** A row that opens and closes what stands below it; the screen keeps the state. */
@Component({
  selector: 'button[app-fold-row]',
  imports: [IonIcon],
  template: `
    <ng-content />
    <ion-icon aria-hidden="true" [icon]="open() ? chevronUp : chevronDown" />
  `,
  host: { class: 'row', type: 'button', '[attr.aria-expanded]': 'open()' },
})
export class FoldRowComponent {
  readonly open = input.required<boolean>();

  protected readonly chevronDown = chevronDown;
  protected readonly chevronUp = chevronUp;
}
