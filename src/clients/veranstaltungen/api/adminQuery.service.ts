// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';

import { BASE_PATH } from '../variables';

/**
 * Reads the administrative view of events and of what belongs to them, with one GET for each
 * method and no state kept between calls. Paths start at /api/query/veranstaltungen/admin and then
 * go by event, role, checklist or functional area. Ids are passed under path, where the shorthand
 * key takes the parameter's name and so has to equal the placeholder in the URL. Answers are typed
 * unknown except for the two Excel exports, which are Blob. The trailing call options go unchanged
 * to the inherited request, and O defaults to 'body'.
 */
@Injectable({ providedIn: 'root' })
export class AdminQueryService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  /**
   * The empty options object means that the request has neither path values nor a body.
   */
  getVeranstaltungenAlleAdmin<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request('getVeranstaltungenAlleAdmin', 'GET', '/api/query/veranstaltungen/admin/alle', {}, call);
  }

  /**
   * The selection by state is a fixed path segment, not a parameter, so each state has its own
   * method.
   */
  getVeranstaltungenAngelegteAdmin<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request(
      'getVeranstaltungenAngelegteAdmin',
      'GET',
      '/api/query/veranstaltungen/admin/angelegte',
      {},
      call,
    );
  }

  /**
   * Differs from the lists of created and ended events only in operation name and last segment.
   */
  getVeranstaltungenVeroeffentlichteAdmin<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request(
      'getVeranstaltungenVeroeffentlichteAdmin',
      'GET',
      '/api/query/veranstaltungen/admin/veroeffentlichte',
      {},
      call,
    );
  }

  /**
   * Reads the ended events; postVeranstaltungBeenden in AdminCommandService is the matching
   * command.
   */
  getVeranstaltungenBeendeteAdmin<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request(
      'getVeranstaltungenBeendeteAdmin',
      'GET',
      '/api/query/veranstaltungen/admin/beendete',
      {},
      call,
    );
  }

  /**
   * Returns event types rather than events, although it sits beside the event lists.
   */
  getVeranstaltungsTypenAdmin<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request(
      'getVeranstaltungsTypenAdmin',
      'GET',
      '/api/query/veranstaltungen/admin/veranstaltungstypen',
      {},
      call,
    );
  }

  /**
   * The id takes the same position as the fixed words alle, angelegte or beendete. An id of 'alle'
   * would give the URL of getVeranstaltungenAlleAdmin.
   */
  getVeranstaltungDetailAdmin<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getVeranstaltungDetailAdmin',
      'GET',
      '/api/query/veranstaltungen/admin/{veranstaltungId}',
      { path: { veranstaltungId } },
      call,
    );
  }

  /**
   * With 'v1' the path stands for /api/query/veranstaltungen/admin/v1/benutzer.
   */
  getVeranstaltungBenutzerListeAdmin<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getVeranstaltungBenutzerListeAdmin',
      'GET',
      '/api/query/veranstaltungen/admin/{veranstaltungId}/benutzer',
      { path: { veranstaltungId } },
      call,
    );
  }

  /**
   * Covers the event as a whole; permissions on tasks are read per functional area by a separate
   * method.
   */
  getVeranstaltungBerechtigungenAdmin<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getVeranstaltungBerechtigungenAdmin',
      'GET',
      '/api/query/veranstaltungen/admin/{veranstaltungId}/berechtigungen',
      { path: { veranstaltungId } },
      call,
    );
  }

  /**
   * Lists roles by event, whereas getRolleBenutzerAdmin starts from a role id.
   */
  getVeranstaltungRollenAdmin<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getVeranstaltungRollenAdmin',
      'GET',
      '/api/query/veranstaltungen/admin/{veranstaltungId}/rollen',
      { path: { veranstaltungId } },
      call,
    );
  }

  /**
   * Needs only the role id, since the path runs through rollen and not through an event.
   */
  getRolleBenutzerAdmin<O extends Observe = 'body'>(rolleId: string, ...call: CallArguments<O>): Answer<unknown, O> {
    return this.request(
      'getRolleBenutzerAdmin',
      'GET',
      '/api/query/veranstaltungen/admin/rollen/{rolleId}/benutzer',
      { path: { rolleId } },
      call,
    );
  }

  /**
   * Separate from getVeranstaltungDienstplan2 in DienstplanQueryService, which has another path
   * and a typed answer.
   */
  getVeranstaltungDienstplanAdmin<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getVeranstaltungDienstplanAdmin',
      'GET',
      '/api/query/veranstaltungen/admin/{veranstaltungId}/dienstplan',
      { path: { veranstaltungId } },
      call,
    );
  }

  /**
   * Typed as Blob and sent with an empty accept list, which the reads with unknown answers leave
   * out. The path joins the words as aufgaben-berechtigungen-benutzer.
   */
  getVeranstaltungAufgabenBenutzerBerechtigungenExcel<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    return this.request(
      'getVeranstaltungAufgabenBenutzerBerechtigungenExcel',
      'GET',
      '/api/query/veranstaltungen/admin/{veranstaltungId}/aufgaben-berechtigungen-benutzer/excel',
      { path: { veranstaltungId }, accept: [] },
      call,
    );
  }

  /**
   * Supplies the areas of an event, whose ids the methods with funktionsbereichId expect.
   */
  getVeranstaltungFunktionsbereicheAdmin<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getVeranstaltungFunktionsbereicheAdmin',
      'GET',
      '/api/query/veranstaltungen/admin/{veranstaltungId}/funktionsbereiche',
      { path: { veranstaltungId } },
      call,
    );
  }

  /**
   * Reads areas and checklists for a whole event; getFunktionsbereichChecklistenAdmin does it for
   * one area.
   */
  getVeranstaltungFunktionsbereicheChecklistenAdmin<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getVeranstaltungFunktionsbereicheChecklistenAdmin',
      'GET',
      '/api/query/veranstaltungen/admin/{veranstaltungId}/funktionsbereichechecklisten',
      { path: { veranstaltungId } },
      call,
    );
  }

  /**
   * The path writes funktionsbereicherollen as one word, not as nested segments.
   */
  getVeranstaltungFunktionsbereicheRollenAdmin<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getVeranstaltungFunktionsbereicheRollenAdmin',
      'GET',
      '/api/query/veranstaltungen/admin/{veranstaltungId}/funktionsbereicherollen',
      { path: { veranstaltungId } },
      call,
    );
  }

  /**
   * Same path as the method above plus /alle, so the two are easily confused.
   */
  getVeranstaltungFunktionsbereicheRollenAdminAlle<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getVeranstaltungFunktionsbereicheRollenAdminAlle',
      'GET',
      '/api/query/veranstaltungen/admin/{veranstaltungId}/funktionsbereicherollen/alle',
      { path: { veranstaltungId } },
      call,
    );
  }

  /**
   * Both ids are plain strings, so swapping them compiles and asks for the wrong resource. The
   * event comes first, then the area.
   */
  getVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenAdmin<O extends Observe = 'body'>(
    veranstaltungId: string,
    funktionsbereichId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenAdmin',
      'GET',
      '/api/query/veranstaltungen/admin/{veranstaltungId}/funktionsbereiche/{funktionsbereichId}/aufgaben/berechtigungen/benutzer',
      { path: { veranstaltungId, funktionsbereichId } },
      call,
    );
  }

  /**
   * Excel form of the permissions for one area. Its path is not the one above with /excel added:
   * the segments are joined with hyphens.
   */
  getVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenExcel<O extends Observe = 'body'>(
    veranstaltungId: string,
    funktionsbereichId: string,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    return this.request(
      'getVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenExcel',
      'GET',
      '/api/query/veranstaltungen/admin/{veranstaltungId}/funktionsbereiche/{funktionsbereichId}/aufgaben-berechtigungen-benutzer/excel',
      { path: { veranstaltungId, funktionsbereichId }, accept: [] },
      call,
    );
  }

  /**
   * One of three role reads for a checklist; the others return freigaberollen and leserollen.
   */
  getChecklisteAbarbeiterRollenAdmin<O extends Observe = 'body'>(
    checklisteId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getChecklisteAbarbeiterRollenAdmin',
      'GET',
      '/api/query/veranstaltungen/admin/checklisten/{checklisteId}/abarbeiterrollen',
      { path: { checklisteId } },
      call,
    );
  }

  /**
   * Needs no event id, as the checklist id alone selects the tasks.
   */
  getChecklisteAufgabenAdmin<O extends Observe = 'body'>(
    checklisteId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getChecklisteAufgabenAdmin',
      'GET',
      '/api/query/veranstaltungen/admin/checklisten/{checklisteId}/aufgaben',
      { path: { checklisteId } },
      call,
    );
  }

  /**
   * Differs from the other two checklist role reads only in the last segment and the operation
   * name.
   */
  getChecklisteFreigabeRollenAdmin<O extends Observe = 'body'>(
    checklisteId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getChecklisteFreigabeRollenAdmin',
      'GET',
      '/api/query/veranstaltungen/admin/checklisten/{checklisteId}/freigaberollen',
      { path: { checklisteId } },
      call,
    );
  }

  /**
   * Reads the roles under leserollen; an answer says nothing about the other two role lists.
   */
  getChecklisteLeseRollenAdmin<O extends Observe = 'body'>(
    checklisteId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getChecklisteLeseRollenAdmin',
      'GET',
      '/api/query/veranstaltungen/admin/checklisten/{checklisteId}/leserollen',
      { path: { checklisteId } },
      call,
    );
  }

  /**
   * Identified by the area alone, although the area permissions above also need the event id.
   */
  getFunktionsbereichChecklistenAdmin<O extends Observe = 'body'>(
    funktionsbereichId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getFunktionsbereichChecklistenAdmin',
      'GET',
      '/api/query/veranstaltungen/admin/funktionsbereiche/{funktionsbereichId}/checklisten',
      { path: { funktionsbereichId } },
      call,
    );
  }

  /**
   * Lists the documents of an event; the path continues with a document id for a single one.
   */
  getVeranstaltungDokumenteAdmin<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getVeranstaltungDokumenteAdmin',
      'GET',
      '/api/query/veranstaltungen/admin/{veranstaltungId}/dokumente',
      { path: { veranstaltungId } },
      call,
    );
  }

  /**
   * With 'v1' and 'd2' the path ends in v1/dokumente/d2. Event first, document second.
   */
  getVeranstaltungDokumentAdmin<O extends Observe = 'body'>(
    veranstaltungId: string,
    dokumentId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getVeranstaltungDokumentAdmin',
      'GET',
      '/api/query/veranstaltungen/admin/{veranstaltungId}/dokumente/{dokumentId}',
      { path: { veranstaltungId, dokumentId } },
      call,
    );
  }

  /**
   * Reads the list that the aktion commands in AdminCommandService change.
   */
  getVeranstaltungAktionenAdmin<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getVeranstaltungAktionenAdmin',
      'GET',
      '/api/query/veranstaltungen/admin/{veranstaltungId}/aktionen',
      { path: { veranstaltungId } },
      call,
    );
  }

  /**
   * Needs the event id as well as aktionId, because the action is nested below its event in the
   * path.
   */
  getVeranstaltungAktionAdmin<O extends Observe = 'body'>(
    veranstaltungId: string,
    aktionId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getVeranstaltungAktionAdmin',
      'GET',
      '/api/query/veranstaltungen/admin/{veranstaltungId}/aktionen/{aktionId}',
      { path: { veranstaltungId, aktionId } },
      call,
    );
  }

  /**
   * Reads the categories of one event, without the id of a single category.
   */
  getVeranstaltungInfoKategorienAdmin<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getVeranstaltungInfoKategorienAdmin',
      'GET',
      '/api/query/veranstaltungen/admin/{veranstaltungId}/infokategorien',
      { path: { veranstaltungId } },
      call,
    );
  }

  /**
   * The name kagetorieId appears as parameter, path key and placeholder. The key comes from the
   * parameter by shorthand, so a rename has to change the placeholder as well.
   */
  getVeranstaltungInfoKategorieAdmin<O extends Observe = 'body'>(
    veranstaltungId: string,
    kagetorieId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getVeranstaltungInfoKategorieAdmin',
      'GET',
      '/api/query/veranstaltungen/admin/{veranstaltungId}/infokategorien/{kagetorieId}',
      { path: { veranstaltungId, kagetorieId } },
      call,
    );
  }
}
