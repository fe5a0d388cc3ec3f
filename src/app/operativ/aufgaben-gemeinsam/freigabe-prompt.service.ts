import { inject, Injectable } from '@angular/core';
import { Actions, ofType } from '@ngrx/effects';
import { Action } from '@ngrx/store';
import { APP_RESET_ACTION } from '@lumra-app/appstart/actions';
import { CommandService } from 'app/shared/formular/command.service';
import { Rueckfrage } from 'app/shared/rueckfrage.service';

/** Releases a task, a checklist or a function area, for a reason that the user gives. */
@Injectable({ providedIn: 'root' })
export class FreigabePrompt {
  private readonly commands = inject(CommandService);
  private readonly rueckfrage = inject(Rueckfrage);
  /** The reasons that did not reach the server, by question: nobody has to type them again. */
  private readonly gruende = new Map<string, string>();

  constructor() {
    inject(Actions)
      .pipe(ofType(APP_RESET_ACTION))
      .subscribe(() => this.gruende.clear());
  }

  /** Takes the reason as typed, the empty text too. Tells whether the release is on its way. */
  async freigeben(header: string, frage: string, titel: string, befehl: (grund: string) => Action): Promise<boolean> {
    const { role, data } = await this.rueckfrage.stellen<{ values: { freigabegrund: string } }>(
      {
        header,
        inputs: [
          {
            name: 'freigabegrund',
            type: 'text',
            placeholder: 'Freigabe Grund...',
            id: 'alertInput',
            value: this.gruende.get(frage + titel),
          },
        ],
        buttons: [
          { text: 'Abbrechen', role: 'cancel' },
          { text: 'Freigeben', role: 'confirm' },
        ],
        cssClass: 'alertCustomCss',
      },
      [frage, titel],
    );
    if (role !== 'confirm' || !data) {
      return false;
    }
    const grund = data.values.freigabegrund;
    this.gruende.set(frage + titel, grund);
    void this.commands.send(befehl(grund)).then((angekommen) => angekommen && this.gruende.delete(frage + titel));
    return true;
  }
}
