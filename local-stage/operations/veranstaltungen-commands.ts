/** What the staff report and release. A rule that a command breaks is told in the words that the user will read. */
import { type Call, type Operation, Refused, veranstaltungOf } from '../operation.ts';
import { phasen } from '../world-texts.ts';
import { type Aufgabe, type World, istErledigt, statusOf } from '../world.ts';

/**
 * The order runs from the widest whole to the task itself. aufgabeOf matches a command against all
 * four ids, and postAufgabeNichtOkErfassen walks them to end releases, so a new level belongs here
 * as well.
 */
const idsOf = ({ veranstaltung_id, funktionsbereich_id, checkliste_id, aufgabe_id }: Aufgabe) => ({
  veranstaltung_id,
  funktionsbereich_id,
  checkliste_id,
  aufgabe_id,
});

/**
 * Rights are held as titles of function areas, not as ids, so each check of user.bearbeitet or
 * user.gibtFrei goes through this lookup. An unknown area gives an empty title.
 */
const bereichOf = (world: World, { funktionsbereich_id }: { funktionsbereich_id: string }) =>
  world.funktionsbereiche.find((each) => each.funktionsbereich_id === funktionsbereich_id)?.titel ?? '';

/**
 * Hands back the event, so that a caller can check the phase and go on with the same record.
 * postVeranstaltungPhaseBeenden relies on this.
 */
function refuseEndedPhase(call: Call, phase_id: string) {
  const veranstaltung = veranstaltungOf(call, call.body.veranstaltung_id);
  if (veranstaltung.beendetePhasen.has(phase_id)) {
    const phase = phasen.find((each) => each.phase_id === phase_id)?.titel;
    throw new Refused(`„${phase}“ ist beendet. Hier lässt sich nichts mehr ändern.`);
  }
  return veranstaltung;
}

/** The task that the body names, if the user may work on it. */
function aufgabeOf(call: Call): Aufgabe {
  const { world, user, body } = call;
  // All four ids have to agree. A known aufgabe_id sent with the wrong checklist or event counts
  // as a task that does not exist.
  const aufgabe = world.aufgaben.find((each) => Object.entries(idsOf(each)).every(([name, id]) => body[name] === id));
  if (!aufgabe) {
    throw new Refused('Diese Aufgabe gibt es nicht mehr.');
  } else if (!user.bearbeitet.includes(bereichOf(world, aufgabe))) {
    throw new Refused('Du darfst diese Aufgabe nicht bearbeiten.');
  }
  // The phase is taken from the stored task and not from the body, so a command cannot name
  // another phase to get past the check.
  refuseEndedPhase(call, aufgabe.phase_id);
  return aufgabe;
}

/** Changes tasks and reports them together with every checklist, function area and event whose state follows. */
function change(call: Call, aufgaben: Aufgabe[], apply: (aufgabe: Aufgabe) => void) {
  const { world, changed, notify } = call;
  // Collects the wholes around the tasks before anything is applied. Two tasks of one checklist in
  // the same phase yield six entries, but the key of id and phase leaves three: checklist, area
  // and event. Dropping the doubles loses nothing, since every state here is read before the first
  // change.
  const wholes = new Map(
    aufgaben.flatMap((aufgabe) => {
      const { veranstaltung_id, funktionsbereich_id, checkliste_id, phase_id } = aufgabe;
      return [
        { type: 'VER.CHECKL', ids: { veranstaltung_id, funktionsbereich_id, checkliste_id } },
        { type: 'VER.FB', ids: { veranstaltung_id, funktionsbereich_id } },
        { type: 'VER.VERANST', ids: { veranstaltung_id } },
      ].map(({ type, ids }) => {
        // The last id names the whole itself and those before it only say where it lies, so the
        // order of keys in the literals above matters.
        const id = Object.values(ids).at(-1) as string;
        // Called once now and once after all changes. It filters the tasks anew each time and
        // keeps to one phase, because the same checklist can have tasks in several phases.
        const state = () => {
          const parts = world.aufgaben.filter(
            (each) => each.phase_id === phase_id && Object.values(idsOf(each)).includes(id),
          );
          // A checklist also counts as changed when a single task in it moves while the overall
          // status stays. For areas and events only the overall status is compared.
          const progress = type === 'VER.CHECKL' ? parts.map((each) => each.status).join() : '';
          return { status: statusOf(world, id, phase_id, parts), progress };
        };
        return [id + phase_id, { type, id, ids, state, before: state() }] as const;
      });
    }),
  );
  for (const aufgabe of aufgaben) {
    // Compares the task as text, so a task that apply leaves alone is not reported. Setting a
    // field to undefined that was not there before makes no difference either, as JSON leaves it
    // out.
    const before = JSON.stringify(aufgabe);
    apply(aufgabe);
    if (JSON.stringify(aufgabe) !== before) {
      changed('VER.AUFG', '', idsOf(aufgabe));
    }
  }
  // Runs only after every task has been changed, so releasing ten tasks reports a whole at most
  // once and with its final state.
  for (const { type, id, ids, state, before } of wholes.values()) {
    const after = state();
    if (after.status !== before.status || after.progress !== before.progress) {
      changed(type, 'STATUS', ids);
    }
    // Only the step into OK is announced. An area that was OK before and still is sends no second
    // notification.
    if (type === 'VER.FB' && after.status === 'OK' && before.status !== 'OK') {
      const bereich = { funktionsbereich_id: id };
      const veranstaltung = world.veranstaltungen.find((each) => each.veranstaltung_id === ids.veranstaltung_id);
      notify({
        notification_type: 'VER.FB.OK',
        content: { funktionsbereich_titel: bereichOf(world, bereich), veranstaltung_titel: veranstaltung?.titel },
        users: leitung(call, bereich),
      });
    }
  }
}

/** Those who lead a function area, without the one who sends the command. */
const leitung = ({ world, user }: Call, bereich: { funktionsbereich_id: string }) =>
  world.users
    .filter((each) => each !== user && each.gibtFrei.includes(bereichOf(world, bereich)))
    .map((each) => each.benutzer_id);

/**
 * The titles that the task notifications share. They are looked up at the time of sending, and a
 * missing checklist leaves its title undefined.
 */
const titelOf = (world: World, aufgabe: Aufgabe) => ({
  aufgabe_titel: aufgabe.titel,
  funktionsbereich_titel: bereichOf(world, aufgabe),
  checkliste_titel: world.checklisten.find((each) => each.checkliste_id === aufgabe.checkliste_id)?.titel,
});

/**
 * The time comes from the command and not from the clock here, so it tells when the user says the
 * work was done.
 */
const bearbeitet = ({ user, body }: Call) => ({ benutzer_id: user.benutzer_id, zeitpunkt_utc: body.zeitpunkt_utc });

/**
 * Clears the reason of an earlier release and the whole fault with its description and pictures,
 * so that nothing from an older report clings to a task that is now OK.
 */
function meldeOk(call: Call, aufgabe: Aufgabe) {
  change(call, [aufgabe], () =>
    Object.assign(aufgabe, { status: 'OK', bearbeitet: bearbeitet(call), freigabe_text: undefined, fehler: undefined }),
  );
}

export const postAufgabeOkErfassen: Operation = (call) => meldeOk(call, aufgabeOf(call));

export const postAufgabeNichtOkErfassen: Operation = (call) => {
  const { world, user, notify } = call;
  const aufgabe = aufgabeOf(call);
  // The releases are deleted inside the callback because change has by then noted the old states.
  // Deleting them earlier would make the old state look like the new one.
  change(call, [aufgabe], () => {
    aufgabe.status = 'NICHT_OK';
    aufgabe.bearbeitet = bearbeitet(call);
    aufgabe.freigabe_text = undefined;
    // Keeps a fault that is already there, because its description or pictures may have been sent
    // before this report.
    aufgabe.fehler ??= { beschreibung: '', bilder_ids: [] };
    // A fault ends the release of everything it lies in.
    Object.values(idsOf(aufgabe)).forEach((id) => world.freigaben.delete(id + aufgabe.phase_id));
  });
  notify({
    notification_type: 'VER.AUFGABE.NOK',
    content: { ...titelOf(world, aufgabe), absender: `${user.vorname} ${user.nachname}` },
    users: leitung(call, aufgabe),
  });
};

/** The app offers the remark as "OK with a comment" and sends nothing else, so the remark itself reports the task OK. */
export const postAufgabeBemerkungErfassen: Operation = (call) => {
  const aufgabe = aufgabeOf(call);
  // The remark is stored and reported first. meldeOk does not touch it, and a task that is already
  // done keeps its status and the person who handled it.
  aufgabe.bemerkung = call.body.bemerkung;
  call.changed('VER.AUFG', 'BEMERKUNG', idsOf(aufgabe));
  if (!istErledigt(aufgabe)) {
    meldeOk(call, aufgabe);
  }
};

/**
 * The upload has to arrive before the command that names it. The id is pushed into the array it is
 * given, so callers must pass the stored array and not a copy.
 */
function addPicture({ world, body }: Call, bild_ids: string[]) {
  if (!world.uploads.has(body.bild_id)) {
    throw new Refused('Das Foto ist nicht angekommen. Bitte nimm es noch einmal auf.');
  }
  bild_ids.push(body.bild_id);
}

export const postAufgabeBildHinzufuegen: Operation = (call) => {
  const aufgabe = aufgabeOf(call);
  addPicture(call, aufgabe.bilder_ids);
  call.changed('VER.AUFG', 'BILD', idsOf(aufgabe));
};

export const postAufgabeBildEntfernen: Operation = (call) => {
  const aufgabe = aufgabeOf(call);
  // Filtering takes out every occurrence of the id. An id that is not in the list leaves the list
  // as it was, and the change is reported all the same.
  aufgabe.bilder_ids = aufgabe.bilder_ids.filter((id) => id !== call.body.bild_id);
  call.changed('VER.AUFG', 'BILD', idsOf(aufgabe));
};

/**
 * Creates the fault on first use and stores it on the task, so what the caller then writes into it
 * lasts. The status stays as it is; only postAufgabeNichtOkErfassen sets NICHT_OK.
 */
const fehlerOf = (aufgabe: Aufgabe) => (aufgabe.fehler ??= { beschreibung: '', bilder_ids: [] });

export const postFehlerbeschreibungHinzufuegen: Operation = (call) => {
  const aufgabe = aufgabeOf(call);
  fehlerOf(aufgabe).beschreibung = call.body.fehlerbeschreibung;
  call.changed('VER.FEHLR', 'BESCHREIBUNG', idsOf(aufgabe));
};

export const postFehlerbildHinzufuegen: Operation = (call) => {
  const aufgabe = aufgabeOf(call);
  addPicture(call, fehlerOf(aufgabe).bilder_ids);
  call.changed('VER.FEHLR', 'BILD', idsOf(aufgabe));
};

export const postFehlerbildEntfernen: Operation = (call) => {
  const aufgabe = aufgabeOf(call);
  const fehler = fehlerOf(aufgabe);
  fehler.bilder_ids = fehler.bilder_ids.filter((id) => id !== call.body.bild_id);
  call.changed('VER.FEHLR', 'BILD', idsOf(aufgabe));
};

/**
 * Changes nothing on the task, but still goes through aufgabeOf, so it needs the right to edit and
 * a phase that has not ended.
 */
export const postAufgabeErinnerungVersenden: Operation = (call) => {
  call.notify({ notification_type: 'VER.AUFGABE.ERINNERUNG', content: titelOf(call.world, aufgabeOf(call)) });
};

export const postAufgabeEskalationVersenden: Operation = (call) => {
  const aufgabe = aufgabeOf(call);
  // The time of escalation is read from the stored task, not from the command.
  const { eskalation_zeitpunkt_utc } = aufgabe;
  const content = { ...titelOf(call.world, aufgabe), eskalation_zeitpunkt_utc };
  call.notify({ notification_type: 'VER.AUFGABE.ESKALATION', content });
};

/** Releases what is not yet done; a whole that is released says so itself, whatever its parts say. */
function gibFrei(call: Call, aufgaben: Aufgabe[], whole?: { id: string; phase_id: string }) {
  const { world, user, body } = call;
  // every() is true for an empty list, so the check for no tasks has to come before this result is
  // used. It also makes sure that aufgaben[0] exists below.
  const darf = aufgaben.every((each) => user.gibtFrei.includes(bereichOf(world, each)));
  if (!aufgaben.length) {
    throw new Refused('Hier gibt es nichts freizugeben.');
  } else if (!darf || (whole?.id === body.veranstaltung_id && !user.veranstaltungsleiter)) {
    throw new Refused('Du darfst das nicht freigeben.');
  } else if (body.freigabe_text?.trim() === '') {
    throw new Refused('Bitte nenne einen Grund für die Freigabe.');
  }
  // Checking the first task is enough: the list is either a single task or was filtered to one
  // phase by gibGanzesFrei.
  refuseEndedPhase(call, aufgaben[0].phase_id);
  change(call, aufgaben, (aufgabe) => {
    // Added inside the callback so that change still sees the state without the release. The
    // callback runs for each task, but adding the same key to the set again has no effect.
    if (whole) {
      world.freigaben.add(whole.id + whole.phase_id);
    }
    // Of three tasks with two already done, only the third becomes FREIGEGEBEN. The other two keep
    // their status and who handled them.
    if (!istErledigt(aufgabe)) {
      const { freigabe_text } = body;
      Object.assign(aufgabe, { status: 'FREIGEGEBEN', freigabe_text, bearbeitet: bearbeitet(call) });
    }
  });
}

export const postAufgabeFreigeben: Operation = (call) => gibFrei(call, [aufgabeOf(call)]);

/**
 * Builds one command per level. The name picks the id from the body and the field that tasks are
 * compared with, and the id then goes along as the whole to release. An id that matches no task
 * ends in the refusal of gibFrei.
 */
const gibGanzesFrei =
  (name: 'checkliste_id' | 'funktionsbereich_id' | 'veranstaltung_id'): Operation =>
  (call) => {
    const { veranstaltung_id, phase_id, [name]: id } = call.body;
    const aufgaben = call.world.aufgaben.filter(
      (each) => each.veranstaltung_id === veranstaltung_id && each.phase_id === phase_id && each[name] === id,
    );
    gibFrei(call, aufgaben, { id, phase_id });
  };

export const postChecklisteFreigeben = gibGanzesFrei('checkliste_id');
export const postFunktionsbereichFreigeben = gibGanzesFrei('funktionsbereich_id');
export const postVeranstaltungFreigeben = gibGanzesFrei('veranstaltung_id');

export const postVeranstaltungPhaseBeenden: Operation = (call) => {
  const { user, body, changed } = call;
  if (!user.veranstaltungsleiter) {
    throw new Refused('Nur die Veranstaltungsleitung kann eine Phase beenden.');
  }
  // Ending a phase twice is refused by the same check that guards the tasks. From here on
  // aufgabeOf and gibFrei turn away commands for this phase; tasks that are still open do not hold
  // it back.
  refuseEndedPhase(call, body.phase_id).beendetePhasen.add(body.phase_id);
  changed('VER.VERANST', 'STATUS', { veranstaltung_id: body.veranstaltung_id });
};
