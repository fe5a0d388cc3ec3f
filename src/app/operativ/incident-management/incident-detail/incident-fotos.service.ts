import { inject, Injectable } from '@angular/core';
import { catchError, firstValueFrom, of } from 'rxjs';
import * as op from '@lumra-app/clients/incidents';
import { CommandService } from 'app/shared/formular/command.service';

/** A photo is sent again when its answer was lost. If the incident has it by then, it would stand there twice. */
@Injectable({ providedIn: 'root' })
export class IncidentFotos {
  private readonly incidents = inject(op.IncidentsQueryService);

  constructor() {
    inject(CommandService).bedingen(
      op.POST_INCIDENT_BILD_HINZUFUEGEN,
      async ({ incidentBildRequest: { incident_id, upload_id } }: op.PostIncidentBildHinzufuegenAction) => {
        const bilder$ = this.incidents.getIncidentBildIds(incident_id).pipe(catchError(() => of(null)));
        const bilder = await firstValueFrom(bilder$, { defaultValue: null });
        return !bilder ? 'wartet' : bilder.bild_ids?.includes(upload_id) ? 'schonDa' : 'frei';
      },
    );
  }
}
