// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { FunkprotokollEintragRequest } from '../model/funkprotokollEintragRequest';
import type { FunkprotokollFallRequest } from '../model/funkprotokollFallRequest';
import type { FunkprotokollMeldeartDatenRequest } from '../model/funkprotokollMeldeartDatenRequest';
import type { FunkprotokollMeldeartRequest } from '../model/funkprotokollMeldeartRequest';
import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class FunkprotokollCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  postFunkprotokollEintragEntfernen<O extends Observe = 'body'>(
    body: FunkprotokollEintragRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postFunkprotokollEintragEntfernen',
      'POST',
      '/api/command/veranstaltungen/funkprotokoll/eintrag/entfernen',
      { body },
      call,
    );
  }

  postFunkprotokollEintragErfassen<O extends Observe = 'body'>(
    body: FunkprotokollEintragRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postFunkprotokollEintragErfassen',
      'POST',
      '/api/command/veranstaltungen/funkprotokoll/eintrag/erfassen',
      { body },
      call,
    );
  }

  postFunkprotokollFallAbschliessen<O extends Observe = 'body'>(
    body: FunkprotokollFallRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postFunkprotokollFallAbschliessen',
      'POST',
      '/api/command/veranstaltungen/funkprotokoll/fall/abschliessen',
      { body },
      call,
    );
  }

  postFunkprotokollFallEntfernen<O extends Observe = 'body'>(
    body: FunkprotokollFallRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postFunkprotokollFallEntfernen',
      'POST',
      '/api/command/veranstaltungen/funkprotokoll/fall/entfernen',
      { body },
      call,
    );
  }

  postFunkprotokollFallErfassen<O extends Observe = 'body'>(
    body: FunkprotokollFallRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postFunkprotokollFallErfassen',
      'POST',
      '/api/command/veranstaltungen/funkprotokoll/fall/erfassen',
      { body },
      call,
    );
  }

  postFunkprotokollFallErinnerungSetzen<O extends Observe = 'body'>(
    body: FunkprotokollFallRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postFunkprotokollFallErinnerungSetzen',
      'POST',
      '/api/command/veranstaltungen/funkprotokoll/fall/erinnerung',
      { body },
      call,
    );
  }

  postFunkprotokollFallReaktivieren<O extends Observe = 'body'>(
    body: FunkprotokollFallRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postFunkprotokollFallReaktivieren',
      'POST',
      '/api/command/veranstaltungen/funkprotokoll/fall/reaktivieren',
      { body },
      call,
    );
  }

  postFunkprotokollMeldeartAktualisieren<O extends Observe = 'body'>(
    body: FunkprotokollMeldeartDatenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postFunkprotokollMeldeartAktualisieren',
      'POST',
      '/api/command/veranstaltungen/funkprotokoll/meldeart/aktualisieren',
      { body },
      call,
    );
  }

  postFunkprotokollMeldeartAnlegen<O extends Observe = 'body'>(
    body: FunkprotokollMeldeartDatenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postFunkprotokollMeldeartAnlegen',
      'POST',
      '/api/command/veranstaltungen/funkprotokoll/meldeart/anlegen',
      { body },
      call,
    );
  }

  postFunkprotokollMeldeartEntfernen<O extends Observe = 'body'>(
    body: FunkprotokollMeldeartRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postFunkprotokollMeldeartEntfernen',
      'POST',
      '/api/command/veranstaltungen/funkprotokoll/meldeart/entfernen',
      { body },
      call,
    );
  }
}
