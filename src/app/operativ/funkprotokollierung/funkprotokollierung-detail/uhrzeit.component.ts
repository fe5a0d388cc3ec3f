import { DatePipe } from '@angular/common';
import { Component, input, output, signal } from '@angular/core';
import { IonInput } from '@ionic/angular/ion-input';

/** A time of day, always of 24 hours: a browser's own field follows the language of the phone. Also without the colon. */
@Component({
  selector: 'app-uhrzeit',
  imports: [DatePipe, IonInput],
  template: `
    <ion-input
      #feld
      inputmode="numeric"
      labelPlacement="stacked"
      [disabled]="disabled()"
      [label]="label()"
      [maxlength]="5"
      [value]="getippt() ?? (zeitpunkt() | date: 'HH:mm')"
      (ionFocus)="markieren(feld)"
      (ionInput)="tippen($event.detail.value ?? '')"
      (ionBlur)="getippt.set(null)"
    />
  `,
  styles: ':host { width: 6rem }',
})
export class UhrzeitComponent {
  readonly label = input.required<string>();
  readonly zeitpunkt = input<string | null>();
  readonly disabled = input(false);
  readonly uhrzeit = output<string>();

  /** Stands as it is typed until the user leaves the field. */
  protected readonly getippt = signal<string | null>(null);

  protected async markieren(feld: IonInput): Promise<void> {
    (await feld.getInputElement()).select();
  }

  protected tippen(text: string): void {
    this.getippt.set(text);
    const [, stunden, minuten = '00'] = /^(\d{1,2})(?:\D?(\d{2}))?$/.exec(text) ?? [];
    if (Number(stunden) < 24 && Number(minuten) < 60) {
      this.uhrzeit.emit(`${stunden}:${minuten}`);
    }
  }
}
