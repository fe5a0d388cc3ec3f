import { Directive, effect, inject, input } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';

/** One choice of many: a field with this label that opens a sheet, where one tap chooses. */
@Directive({ selector: 'ion-select[appAuswahl]', host: { '(ionDismiss)': 'fokusLassen($event.target)' } })
export class AuswahlDirective {
  readonly appAuswahl = input.required<string>();

  constructor() {
    const select = inject(IonSelect);
    select.interface = 'action-sheet';
    select.labelPlacement = 'stacked';
    select.cancelText = 'Abbrechen';
    select.placeholder = 'Bitte wählen';
    effect(() => {
      select.label = this.appAuswahl();
      select.interfaceOptions = { header: this.appAuswahl() };
    });
  }

  /** Once its sheet is gone the kit takes the focus, also from a field in which the user types by then: here it cannot. */
  protected fokusLassen(select: HTMLElement): void {
    if (document.activeElement?.matches('input, textarea')) {
      select.inert = true;
      queueMicrotask(() => (select.inert = false));
    }
  }
}
