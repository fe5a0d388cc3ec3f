/*
 * Defines the action types and classes by which the events of the hub travel through the store.
 * Two classes tell of the connection and carry nothing; the others hold the content of a
 * notification as `message`. The init effects create the actions from what the hub pushes, and the
 * websocket effects pick many of them out by their type string to show something on the screen.
 * The notification types are imported as types only, so these imports load nothing at run time.
 */
import type {
  BenutzerZugriffUpdatedNotification,
  CommandFailedNotification,
  CommandSucceededNotification,
  MandantConfigUpdatedNotification,
  ReadModelUpdatedNotification,
} from '@lumra-app/clients/api';
import type {
  IncidentAbteilungNotification,
  IncidentDelegationNotification,
  IncidentZentraleNotification,
} from '@lumra-app/clients/incidents';
import type { MitteilungNotification } from '@lumra-app/clients/kommunikation';
import type {
  AufgabeErinnerungNotification,
  AufgabeEskalationNotification,
  AufgabeNichtOkNotification,
  FunktionsbereichOkNotification,
  MeinDienstplanNotification,
} from '@lumra-app/clients/veranstaltungen';

/** The hub listens for the first time: what was asked for before may have changed unheard. */
export const WS_VERBUNDEN = '[Websocket] Verbunden';
/** The hub is back after a gap: what changed meanwhile was missed. */
export const WS_WIEDER_VERBUNDEN = '[Websocket] Wieder verbunden';
/**
 * From here on the strings belong to actions that carry a notification. They are the store's own
 * names and need not equal the type that the hub sends: the init effects compare that with other
 * constants and choose the class by a table.
 */
export const WS_READ_MODEL_UPDATED = '[Websocket] READ_MODEL_UPDATED';
export const WS_MANDANT_CONFIG_UPDATED = '[Websocket] MANDANT_CONFIG_UPDATED';
export const WS_COMMAND_SUCCEEDED = '[Websocket] COMMAND_SUCCEEDED';
export const WS_COMMAND_FAILED = '[Websocket] COMMAND_FAILED';
export const WS_BENUTZER_ZUGRIFF_UPDATED = '[Websocket] BENUTZER_ZUGRIFF_UPDATED_NOTIFICATION';
export const WS_MITTEILUNG = '[Websocket] MITTEILUNG';
export const WS_AUFGABE_ERINNERUNG = '[Websocket] AUFGABE_ERINNERUNG';
export const WS_AUFGABE_ESKALATION = '[Websocket] AUFGABE_ESKALATION';
export const WS_AUFGABE_NICHT_OK = '[Websocket] AUFGABE_NICHT_OK';
export const WS_FUNKTIONSBEREICH_OK = '[Websocket] FUNKTIONSBEREICH_OK';
export const WS_MEIN_DIENSTPLAN = '[Websocket] MEIN_DIENSTPLAN_UPDATE';
/**
 * The incident notifications end in the same kind of alert, but have a type each, so that a
 * listener can pick out one of them.
 */
export const WS_INCIDENT_ZENTRALE = '[Websocket] INCMAN.ZENTRALE';
export const WS_INCIDENT_ABTEILUNG = '[Websocket] INCMAN.ABTEILUNG';
export const WS_INCIDENT_DELEGATION = '[Websocket] INCMAN.DELEGATION';

/**
 * `readonly` keeps the literal type of the string, by which a union of these classes can be
 * narrowed in a reducer.
 */
export class WsVerbundenAction {
  readonly type = WS_VERBUNDEN;
}

/**
 * Can be dispatched repeatedly, once for each emission of `reconnected$`.
 */
export class WsWiederVerbundenAction {
  readonly type = WS_WIEDER_VERBUNDEN;
}

/**
 * `message` is the parsed content alone, without the envelope it came in. Its type is claimed at
 * parsing, so a reader should reckon with missing fields.
 */
export class WsReadModelUpdatedAction {
  readonly type = WS_READ_MODEL_UPDATED;
  constructor(public message: ReadModelUpdatedNotification) {}
}

export class WsMandantConfigUpdatedAction {
  readonly type = WS_MANDANT_CONFIG_UPDATED;
  constructor(public message: MandantConfigUpdatedNotification) {}
}

export class WsCommandSucceededAction {
  readonly type = WS_COMMAND_SUCCEEDED;
  constructor(public message: CommandSucceededNotification) {}
}

/**
 * The one notification action that may reach the store late or not at all: the init effects first
 * wait to learn whether it concerns this user.
 */
export class WsCommandFailedAction {
  readonly type = WS_COMMAND_FAILED;
  constructor(public message: CommandFailedNotification) {}
}

export class WsBenutzerZugriffUpdatedAction {
  readonly type = WS_BENUTZER_ZUGRIFF_UPDATED;
  constructor(public message: BenutzerZugriffUpdatedNotification) {}
}

export class WsMitteilungAction {
  readonly type = WS_MITTEILUNG;
  constructor(public message: MitteilungNotification) {}
}

export class WsAufgabeErinnerungAction {
  readonly type = WS_AUFGABE_ERINNERUNG;
  constructor(public message: AufgabeErinnerungNotification) {}
}

export class WsAufgabeEskalationAction {
  readonly type = WS_AUFGABE_ESKALATION;
  constructor(public message: AufgabeEskalationNotification) {}
}

export class WsAufgabeNichtOkAction {
  readonly type = WS_AUFGABE_NICHT_OK;
  constructor(public message: AufgabeNichtOkNotification) {}
}

export class WsFunktionsbereichOkAction {
  readonly type = WS_FUNKTIONSBEREICH_OK;
  constructor(public message: FunktionsbereichOkNotification) {}
}

export class WsMeinDienstplanAction {
  readonly type = WS_MEIN_DIENSTPLAN;
  constructor(public message: MeinDienstplanNotification) {}
}

/**
 * This class and the two after it are handled by one shared builder in the websocket effects,
 * which reads `titel` and `text` of the message; a new incident action needs both fields to fit in
 * there.
 */
export class WsIncidentManagementZentraleAction {
  readonly type = WS_INCIDENT_ZENTRALE;
  constructor(public message: IncidentZentraleNotification) {}
}

export class WsIncidentManagementAbteilungAction {
  readonly type = WS_INCIDENT_ABTEILUNG;
  constructor(public message: IncidentAbteilungNotification) {}
}

export class WsIncidentManagementDelegationAction {
  readonly type = WS_INCIDENT_DELEGATION;
  constructor(public message: IncidentDelegationNotification) {}
}
