/*
 * Offers the choice of who answers for an incident and, if there are roles to offer, of the role
 * it is delegated to. Nothing is changed or saved here: the current values come in through the
 * inputs, a pick goes out through one of three outputs, and the parent has to apply it.
 */
import { Component, inject, input, output } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { Store } from '@ngrx/store';
import { TranslatePipe } from '@ngx-translate/core';
import type { Rolle } from '@lumra-app/clients/incidents';
import { AuswahlDirective } from 'app/shared/auswahl.directive';
import { getZentraleText } from './zentrale-text';

/** A department as both the incident and the user's rights name it. */
interface Abteilung {
  funktionsbereich_id?: string | null;
  bezeichnung?: string | null;
}

/**
 * Shares one select with the department ids, and stelleGewaehlt tells them apart by this string
 * alone, so no funktionsbereich_id may equal it.
 */
const ZENTRALE = 'zentrale';

/** Who takes care of an incident: the central control room or a department, and there perhaps a role. */
@Component({
  selector: 'app-zustaendigkeit',
  template: `
    <ion-select
      [disabled]="gesperrt()"
      [appAuswahl]="'incident.verantwortlich' | translate"
      [value]="istZentrale() ? ZENTRALE : abteilungId()"
      (ionChange)="stelleGewaehlt($event.detail.value)"
    >
      <ion-select-option [value]="ZENTRALE">{{ zentraleText() || 'Zentraler Leitstand' }}</ion-select-option>
      @for (abteilung of abteilungen(); track abteilung.funktionsbereich_id) {
        <ion-select-option [value]="abteilung.funktionsbereich_id">{{ abteilung.bezeichnung }}</ion-select-option>
      }
    </ion-select>
    @if (rollen().length) {
      <ion-select
        [disabled]="gesperrt()"
        [appAuswahl]="'incident.delegiert' | translate"
        [value]="rolleId()"
        (ionChange)="rolleGewaehlt($event.detail.value)"
      >
        @for (rolle of rollen(); track rolle.rolle_id) {
          <ion-select-option [value]="rolle.rolle_id">{{ rolle.titel }}</ion-select-option>
        }
      </ion-select>
    }
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
  imports: [AuswahlDirective, IonSelect, IonSelectOption, TranslatePipe],
})
export class ZustaendigkeitComponent {
  readonly istZentrale = input<boolean>();
  readonly abteilungId = input<string | null>();
  readonly abteilungen = input.required<readonly Abteilung[] | null | undefined>();
  readonly rolleId = input<string | null>();
  readonly rollen = input.required<readonly Rolle[]>();
  readonly gesperrt = input(false);

  /**
   * A change of the first select fires either this or abteilung, not both.
   */
  readonly zentrale = output();
  readonly abteilung = output<string>();
  readonly rolle = output<Rolle>();

  /**
   * A template reaches members of its class only, not constants of the module.
   */
  protected readonly ZENTRALE = ZENTRALE;
  protected readonly zentraleText = inject(Store).selectSignal(getZentraleText);

  protected stelleGewaehlt(stelle: string): void {
    if (stelle === ZENTRALE) {
      this.zentrale.emit();
    } else {
      this.abteilung.emit(stelle);
    }
  }

  /**
   * The select yields just the id, but the output carries the whole Rolle, because a delegation
   * also needs its funktionsbereich_id. An id that is not among the current rollen emits nothing.
   */
  protected rolleGewaehlt(rolleId: string): void {
    const rolle = this.rollen().find(({ rolle_id }) => rolle_id === rolleId);
    if (rolle) {
      this.rolle.emit(rolle);
    }
  }
}
