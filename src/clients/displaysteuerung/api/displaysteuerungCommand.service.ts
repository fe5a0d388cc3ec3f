// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { BereichTriggerRequest } from '../model/bereichTriggerRequest';
import type { DisplaysteuerungRolleBerechtigungenRequest } from '../model/displaysteuerungRolleBerechtigungenRequest';
import { BASE_PATH } from '../variables';

/**
 * Posts two commands of the Displaysteuerung API: firing a trigger and setting the permissions of
 * a role. Both methods pair a body with a fixed path and leave the sending to request, inherited
 * from RestService. The class adds no state of its own.
 */
@Injectable({ providedIn: 'root' })
export class DisplaysteuerungCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  /**
   * The three body fields are all required, so a trigger_id does not compile without its
   * bereich_id and zeitpunkt_utc.
   */
  postBereichTriggerAusloesen<O extends Observe = 'body'>(
    body: BereichTriggerRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postBereichTriggerAusloesen',
      'POST',
      '/api/displaysteuerung/command/bereich/trigger/ausloesen',
      { body },
      call,
    );
  }

  postDisplaysteuerungRolleBerechtigungenSetzen<O extends Observe = 'body'>(
    body: DisplaysteuerungRolleBerechtigungenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postDisplaysteuerungRolleBerechtigungenSetzen',
      'POST',
      '/api/displaysteuerung/command/rolle/berechtigungen',
      { body },
      call,
    );
  }
}
