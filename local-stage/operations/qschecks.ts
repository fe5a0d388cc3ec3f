/*
 * Runs quality checks: users pick a plan and a role, begin a run on an object, answer its tasks
 * and add remarks with photos. Plans hold the questions and runs hold the answers, both living in
 * `world`, and the two are joined only when a run is queried. Access goes through two gates:
 * `pruefplanOf` checks the user's right and the role, `prueflaufOf` finds the run and checks its
 * tenant. The commands change the stored run and then report it by the ids from `idsOf`.
 */
import { picture } from '../files.ts';
import { type Call, type Operation, Refused, veranstaltungOf } from '../operation.ts';
import type { Bemerkung, Prueflauf, Pruefplan } from '../world-qschecks.ts';

export const getQsChecksBenutzerZugriff: Operation = ({ user }) => ({
  ist_qs_pruefer: user.zugriff.includes('qschecks'),
});

/** The plan of the body, if the user may check by it in the role of the body. */
function pruefplanOf(call: Call): Pruefplan {
  // `veranstaltungOf` comes first, so an event of another tenant is refused before the user's
  // right is looked at.
  const { world, user, body } = call;
  const { veranstaltung_id } = veranstaltungOf(call, body.veranstaltung_id);
  const plan = world.pruefplaene.find(
    (each) => each.pruefplan_id === body.pruefplan_id && each.veranstaltung_id === veranstaltung_id,
  );
  if (!user.zugriff.includes('qschecks')) {
    // An unknown plan and a role that the plan does not have end in the same refusal. After it,
    // `plan` is known to exist.
    throw new Refused('Du darfst keine Prüfungen durchführen.', 403);
  } else if (!plan?.rollen.some(({ rolle_id }) => rolle_id === body.rolle_id)) {
    throw new Refused('Diesen Prüfplan gibt es bei dieser Veranstaltung nicht.');
  }
  return plan;
}

/** The run that the path or the body names. */
function prueflaufOf(call: Call): Prueflauf {
  const { world, params, body } = call;
  // An id in the parameters takes precedence; the body is read only without one.
  const prueflauf_id = params.prueflaufId ?? body.prueflauf_id;
  const prueflauf = world.prueflaeufe.find((each) => each.prueflauf_id === prueflauf_id);
  if (!prueflauf) {
    throw new Refused('Diesen Prüflauf gibt es nicht mehr.');
  }
  // Called only for its refusal. A run carries no tenant itself, so its event must show that it
  // belongs to this one.
  veranstaltungOf(call, prueflauf.veranstaltung_id);
  return prueflauf;
}

const aufgabenOf = ({ checklisten }: Pruefplan) => checklisten.flatMap(({ aufgaben }) => aufgaben);

/**
 * Gives one entry for each pair of plan and role: plan "p1" with roles "r1" and "r2" becomes
 * "p1/r1" and "p1/r2".
 */
export const getVeranstaltungPruefplanRollenListe: Operation = (call) => {
  const { veranstaltung_id } = veranstaltungOf(call);
  return {
    pruefplan_rollen: call.world.pruefplaene
      .filter((each) => each.veranstaltung_id === veranstaltung_id)
      .flatMap(({ pruefplan_id, titel, rollen }) =>
        rollen.map((pruefer_rolle) => ({
          id: `${pruefplan_id}/${pruefer_rolle.rolle_id}`,
          pruefplan: { pruefplan_id, titel },
          pruefer_rolle,
        })),
      ),
  };
};

export const getVeranstaltungPrueflaufStatus: Operation = (call) => {
  const { world, body } = call;
  const plan = pruefplanOf(call);
  const { pruefplan_id, titel, rollen, pruefobjekte } = plan;
  // New runs are added at the end, so reversing puts the newest first. `reverse` works in place,
  // but here only on the copy made by `filter`.
  const laeufe = world.prueflaeufe
    .filter((each) => each.pruefplan_id === pruefplan_id && each.rolle_id === body.rolle_id)
    .reverse();
  const view = ({ prueflauf_id, pruefobjekt_id, benutzer_id, angelegt_zeitpunkt_utc }: Prueflauf) => {
    const person = world.personal.find((each) => each.benutzer_id === benutzer_id);
    return {
      prueflauf_id,
      pruefobjekt_id,
      pruefobjekt_titel: pruefobjekte.find((each) => each.pruefobjekt_id === pruefobjekt_id)?.titel,
      angelegt_benutzer: { benutzer_id, display_vorname_nachname: `${person?.vorname} ${person?.nachname}` },
      angelegt_zeitpunkt_utc,
    };
  };
  // Answers are keyed by task, so answering one again does not raise the count. With 3 tasks, a
  // run with 2 answers is still current and one with 3 is finished. A plan without tasks makes a
  // run finished at once.
  const istFertig = ({ antworten }: Prueflauf) => antworten.size === aufgabenOf(plan).length;
  // `anzahl` counts the runs on an object in this role, finished or not.
  return {
    pruefplan: { pruefplan_id, titel },
    pruefer_rolle: { rolle: rollen.find((each) => each.rolle_id === body.rolle_id) },
    pruefobjekte: pruefobjekte.map((objekt) => ({
      ...objekt,
      anzahl: laeufe.filter((each) => each.pruefobjekt_id === objekt.pruefobjekt_id).length,
    })),
    aktuelle: laeufe.filter((each) => !istFertig(each)).map(view),
    abgeschlossene: laeufe.filter(istFertig).map(view),
  };
};

const idsOf = ({ prueflauf_id, veranstaltung_id }: Prueflauf) => ({ prueflauf_id, veranstaltung_id });

/** Asking for a run that does not exist yet begins it. */
export const getVeranstaltungPrueflauf: Operation = (call) => {
  const { world, user, body, changed } = call;
  const { prueflauf_id, pruefobjekt_id, pruefplan_id, veranstaltung_id, rolle_id, zeitpunkt_utc } = body;
  const plan = pruefplanOf(call);
  // The client chooses the id, so repeating the request finds the run it began and neither creates
  // nor reports another.
  let prueflauf = world.prueflaeufe.find((each) => each.prueflauf_id === prueflauf_id);
  if (!prueflauf) {
    // Matters only when a run begins. An existing run keeps its own object, whatever the body
    // says.
    if (!plan.pruefobjekte.some((each) => each.pruefobjekt_id === pruefobjekt_id)) {
      throw new Refused('Dieses Prüfobjekt gehört nicht zum Prüfplan.');
    }
    prueflauf = {
      prueflauf_id,
      veranstaltung_id,
      pruefplan_id,
      pruefobjekt_id,
      rolle_id,
      benutzer_id: user.benutzer_id,
      angelegt_zeitpunkt_utc: zeitpunkt_utc,
      antworten: new Map(),
      aufgabenBemerkungen: new Map(),
    };
    world.prueflaeufe.push(prueflauf);
    // The client gets two reports for a new run, created before started.
    for (const event of ['PrueflaufAngelegtEvent', 'PrueflaufGestartetEvent']) {
      changed('QS.PRUEFLAUF', '', idsOf(prueflauf), `LumraApp.QsChecks.Messages.Events.${event}`);
    }
  }
  const { antworten, aufgabenBemerkungen } = prueflauf;
  // Lays the answers and remarks of the run over copies of the tasks. The plan itself must stay
  // untouched, because other runs use it too; tasks not yet answered get undefined.
  return {
    prueflauf_id,
    pruefobjekt_id: prueflauf.pruefobjekt_id,
    pruefplan_id,
    pruefobjekt_titel: plan.pruefobjekte.find((each) => each.pruefobjekt_id === prueflauf.pruefobjekt_id)?.titel,
    checklisten: plan.checklisten.map((checkliste) => ({
      ...checkliste,
      aufgaben: checkliste.aufgaben.map((aufgabe) => ({
        ...aufgabe,
        antwort_id: antworten.get(aufgabe.pruefaufgabe_id),
        bemerkung: aufgabenBemerkungen.get(aufgabe.pruefaufgabe_id)?.bemerkung,
      })),
    })),
  };
};

export const postAufgabePruefen: Operation = (call) => {
  const { pruefaufgabe_id, antwort_id } = call.body;
  // Going through `pruefplanOf` also checks the user's right and role before anything is stored.
  const aufgabe = aufgabenOf(pruefplanOf(call)).find((each) => each.pruefaufgabe_id === pruefaufgabe_id);
  // The answer must be one of this very task. An unknown task is refused in the same way.
  if (!aufgabe?.antworten.some((each) => each.antwort_id === antwort_id)) {
    throw new Refused('Diese Prüffrage wurde geändert. Bitte lade den Prüflauf neu.');
  }
  const prueflauf = prueflaufOf(call);
  // A second answer to the same task replaces the first.
  prueflauf.antworten.set(pruefaufgabe_id, antwort_id);
  call.changed('QS.PRUEFLAUF', '', idsOf(prueflauf));
};

export const postPrueflaufLoeschen: Operation = (call) => {
  const { world, notify } = call;
  const prueflauf = prueflaufOf(call);
  // Deleting twice fails at `prueflaufOf`, because the run is gone from the list by then.
  world.prueflaeufe = world.prueflaeufe.filter((each) => each !== prueflauf);
  // Built by hand because `changed` has no parameter for a method, and this message has to say
  // "DELETE". The ids travel as a JSON string, not as an object.
  const content = {
    entity_type: 'QS.PRUEFLAUF',
    entity_part: '',
    reason: 'LumraApp.QsChecks.Messages.Events.PrueflaufGeloeschtEvent',
    method: 'DELETE',
    entity: JSON.stringify(idsOf(prueflauf)),
  };
  notify({ notification_type: 'READMODEL.UPDATED', content });
};

/**
 * One shared object stands in for every missing remark. Users of it must copy it or only read it,
 * or all runs would show the change.
 */
const leer: Bemerkung = { bemerkung: '', bild_ids: [] };

export const getPrueflaufBemerkung: Operation = (call) => {
  const { prueflauf_id, bemerkung = leer } = prueflaufOf(call);
  return { prueflauf_id, ...bemerkung };
};

export const getPrueflaufAufgabeBemerkung: Operation = (call) => {
  const { prueflauf_id, aufgabenBemerkungen } = prueflaufOf(call);
  const pruefaufgabe_id = call.params.aufgabeId;
  return { prueflauf_id, pruefaufgabe_id, ...(aufgabenBemerkungen.get(pruefaufgabe_id) ?? leer) };
};

/** The remark of the body; every new photo of it must have arrived. */
function bemerkungOf(call: Call, vorher = leer): Bemerkung {
  const { bemerkung, bild_ids } = call.body;
  // Called only for its refusals; the plan itself is not needed here.
  pruefplanOf(call);
  // Photos that the remark already had are not looked up again. If it held "a" and the body names
  // "a" and "b", only "b" must be among the uploads.
  if (bild_ids.some((id: string) => !vorher.bild_ids.includes(id) && !call.world.uploads.has(id))) {
    throw new Refused('Ein Foto ist nicht angekommen. Bitte nimm es noch einmal auf.');
  }
  return { bemerkung, bild_ids };
}

export const postPrueflaufBemerkungSetzen: Operation = (call) => {
  const prueflauf = prueflaufOf(call);
  // Replaces the whole remark, so a photo missing from the body is no longer part of it. A refusal
  // is thrown before the assignment and leaves the old remark in place.
  prueflauf.bemerkung = bemerkungOf(call, prueflauf.bemerkung);
  call.changed('QS.PRUEFLAUF', 'BEMERKUNG', idsOf(prueflauf));
};

export const postAufgabeBemerkungSetzen: Operation = (call) => {
  const { pruefaufgabe_id } = call.body;
  const prueflauf = prueflaufOf(call);
  const { aufgabenBemerkungen } = prueflauf;
  // The earlier remark is passed along so that its photos count as known; a first remark has none,
  // and `leer` steps in.
  aufgabenBemerkungen.set(pruefaufgabe_id, bemerkungOf(call, aufgabenBemerkungen.get(pruefaufgabe_id)));
  call.changed('QS.PRUEFLAUF', 'AUFGABE-BEMERKUNG', idsOf(prueflauf));
};

export const getPrueflaufBild: Operation = ({ world, params }) =>
  picture(world, params.bild_id, params.width, params.height);

/**
 * The picture's id is enough to find it, so photos of tasks need no function of their own.
 */
export const getPrueflaufAufgabeBild = getPrueflaufBild;
