import { inject, Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { map } from 'rxjs';
import * as op from '@lumra-app/clients/qschecks';
import { VeranstaltungAnlass } from '../../app-state/veranstaltung-anlass.service';
import * as ui from './qschecks-einstellungen.actions.ui';

@Injectable()
export class QschecksEinstellungenEffectsUi {
  private readonly anlass = inject(VeranstaltungAnlass);

  readonly datenLaden$ = createEffect(() =>
    this.anlass.aktion(ui.PAGE_DATEN_LADEN).pipe(map((id) => new op.GetVeranstaltungPruefplanRollenListeAction(id))),
  );
}
