import { Component, computed, input, output } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { chatboxEllipses, chatboxOutline } from 'ionicons/icons';
import type { PrueflaufAntwort, PrueflaufAufgabe } from '@lumra-app/clients/qschecks';
import { verlorenId } from './prueflauf-antworten.service';
import type { GegebeneAntwort } from './qschecks-prueflauf-uebersicht.reducer';

/** One check item: a tap gives the answer, and the server's word marks it. */
@Component({
  selector: 'app-prueflauf-aufgabe',
  templateUrl: './prueflauf-aufgabe.component.html',
  styleUrl: './prueflauf-aufgabe.component.scss',
  imports: [IonIcon, TranslatePipe],
  host: {
    '[class.offen]': '!gesperrt() && !aufgabe().antwort_id && !unterwegsId()',
    '[class.fehlt]': '!!nichtAngekommen()',
  },
})
export class PrueflaufAufgabeComponent {
  readonly aufgabe = input.required<PrueflaufAufgabe>();
  /** What the user has answered and the server does not show yet. */
  readonly gegeben = input<GegebeneAntwort>();
  /** An answer of which nobody knows that it has arrived. */
  readonly ungewiss = input<string>();
  readonly gesperrt = input(false);
  readonly antworten = output<PrueflaufAntwort>();
  readonly bemerken = output();

  protected readonly verlorenId = verlorenId;
  protected readonly icons = { chatboxEllipses, chatboxOutline };
  /** It has to be given again, unless the server shows the same. */
  protected readonly nichtAngekommen = computed(() =>
    this.ungewiss() === this.aufgabe().antwort_id ? undefined : this.ungewiss(),
  );
  protected readonly unterwegsId = computed(() => (this.ungewiss() ? undefined : this.gegeben()?.request.antwort_id));
}
