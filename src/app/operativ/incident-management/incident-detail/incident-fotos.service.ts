/*
 * Attaches waiting photos to incidents without doing so twice. The delivery asks which pictures an
 * incident already has and, from that list, derives either one command or none. The incident's id
 * travels inside the entry's key, so an entry can be delivered whatever screen is open.
 */
import { inject, Injectable } from '@angular/core';
import { catchError, map, throwError } from 'rxjs';
import * as op from '@lumra-app/clients/incidents';
import type { MitFotos } from 'app/shared/bilder/formular-fotos';
import { istAblehnung } from 'app/shared/formular/command.service';
import type { Eintrag } from 'app/shared/formular/eintrag';
import { Zustellung } from 'app/shared/formular/zustellung';
import { incidentRequest } from './incident-handler';

const INCIDENTFOTO = 'incidentfoto::';
export const incidentFotosOf = (incidentId: string) => `${INCIDENTFOTO}${incidentId}::`;

/** Brings photos to their incidents. */
@Injectable({ providedIn: 'root' })
export class IncidentFotos {
  private readonly incidents = inject(op.IncidentsQueryService);

  private readonly zustellung = new Zustellung<MitFotos, readonly string[]>({
    praefix: INCIDENTFOTO,
    // Only a refusal leads to the second query. Other errors, such as a lost connection, are
    // passed on, since they say nothing about the pictures.
    frage: (incidentId) =>
      this.incidents.getIncidentDetail(incidentId).pipe(
        map(({ bilder_ids }) => bilder_ids ?? []),
        // The detail is for those who work on the incident, its photos for the control room too.
        catchError((error) =>
          istAblehnung(error)
            ? this.incidents.getIncidentBildIds(incidentId).pipe(map(({ bild_ids }) => bild_ids ?? []))
            : throwError(() => error),
        ),
      ),
    schritt: ({ formular, titel }, bildIds, upload_id) => {
      // The key `incidentfoto::A::x` splits into `incidentfoto`, `A` and `x`; the second part is
      // the incident. An id containing `::` would be cut short.
      const [, incidentId] = formular.split('::');
      const bild = { ...incidentRequest(incidentId), upload_id };
      return bildIds.includes(upload_id)
        ? null
        : { befehl: new op.PostIncidentBildHinzufuegenAction(bild, { titel, wartet: true }) };
    },
  });

  senden(foto: Eintrag<MitFotos>): void {
    void this.zustellung.senden(foto);
  }
}
