/** The messages of an event: who may write to whom, and what everybody has got. */
import { randomUUID } from 'node:crypto';
import { type Call, type Operation, Refused, veranstaltungOf } from '../operation.ts';
import { type Mitteilung, vorlagen } from '../world-nachrichten.ts';
import { type Person, type World, rollen } from '../world.ts';

/**
 * Sending uses this too, so ids of areas from other events never turn into recipients.
 */
const bereicheOf = ({ world }: Call, veranstaltung_id: string) =>
  world.funktionsbereiche.filter((each) => each.veranstaltung_id === veranstaltung_id);

/**
 * Tells the app beforehand what postMitteilungSenden2 will accept: whoever may release in at least
 * one area may send, but may write to the members of their own areas only. The full list of areas
 * is still given, because those who release can be addressed in any area.
 */
export const getVeranstaltungMitteilungBerechtigung: Operation = (call) => {
  const { user } = call;
  const bereiche = bereicheOf(call, veranstaltungOf(call).veranstaltung_id);
  return {
    darf_mitteilungen_senden: user.gibtFrei.length > 0,
    funktionsbereiche: bereiche.map(({ funktionsbereich_id, titel }) => ({ funktionsbereich_id, titel })),
    senden_an_benutzer_funktionsbereich_ids: bereiche
      .filter((each) => user.gibtFrei.includes(each.titel))
      .map((each) => each.funktionsbereich_id),
    rollen: rollen.map((rolle) => ({ rolle })),
  };
};

export const getVeranstaltungMitteilungsVorlagen: Operation = (call) => {
  // Called only to refuse an event that the call may not use. The templates are the same for every
  // event.
  veranstaltungOf(call);
  // Templates name their roles by title, and the answer needs the role records. A title that
  // matches no role drops out, and the order follows the list of roles.
  return vorlagen.map(({ titel, beschreibung, rollen: titelDerRollen }) => ({
    titel,
    beschreibung,
    empfaenger_rollen: rollen.filter((rolle) => titelDerRollen.includes(rolle.titel)).map((rolle) => ({ rolle })),
  }));
};

/** The newest day first, and the newest message of each day. */
function gruppiert(world: World, mitteilungen: Mitteilung[]) {
  // toSorted leaves the given list alone. Comparing the times as text works as long as they share
  // one ISO format. Groups keep the order in which their keys first appear, so sorting first also
  // puts the newest day on top.
  const tage = Object.groupBy(
    mitteilungen.toSorted((a, b) => b.zeitpunkt_utc.localeCompare(a.zeitpunkt_utc)),
    ({ zeitpunkt_utc }) => new Date(new Date(zeitpunkt_utc).setHours(0, 0, 0, 0)).toISOString(),
  );
  return Object.entries(tage).map(([datum_utc, desTages]) => ({
    datum_utc,
    mitteilungen: desTages?.map(({ mitteilung_id, absender_id, empfaenger_text, text, zeitpunkt_utc }) => {
      const absender = world.personal.find((each) => each.benutzer_id === absender_id);
      return {
        mitteilung_id,
        absender: absender && `${absender.vorname} ${absender.nachname}`,
        empfaenger_text,
        text,
        zeitpunkt_utc,
      };
    }),
  }));
}

const mitteilungenOf = (call: Call) => {
  const { veranstaltung_id } = veranstaltungOf(call);
  return call.world.mitteilungen.filter((each) => each.veranstaltung_id === veranstaltung_id);
};

/**
 * A sender who belongs to a group they wrote to finds the message here as well as among those
 * sent.
 */
export const getMitteilungenGruppiert: Operation = (call) =>
  gruppiert(
    call.world,
    mitteilungenOf(call).filter((each) => each.empfaenger_ids.includes(call.user.benutzer_id)),
  );

export const getMitteilungenGesendetGruppiert: Operation = (call) =>
  gruppiert(
    call.world,
    mitteilungenOf(call).filter((each) => each.absender_id === call.user.benutzer_id),
  );

export const postMitteilungSenden2: Operation = (call) => {
  const { world, user, body, changed, notify } = call;
  const { veranstaltung_id, titel: betreff } = veranstaltungOf(call, body.veranstaltung_id);
  const bereiche = bereicheOf(call, veranstaltung_id);
  const titelDer = (ids: string[]) =>
    bereiche.filter((each) => ids.includes(each.funktionsbereich_id)).map((each) => each.titel);
  // The three id lists are read before any switch is looked at, so the body must carry them as
  // arrays even when a group is not used.
  const mitglieder = titelDer(body.fb_benutzer_funktionsbereich_ids);
  const freigeber = titelDer(body.fb_freigeber_funktionsbereich_ids);
  const inRollen = rollen
    .filter((each) => body.rolle_benutzer_rollen_ids.includes(each.rolle_id))
    .map((each) => each.titel);
  // Release rights belong to the users and not to the staff records, so the two are joined by
  // benutzer_id. A person without a user record releases nothing.
  const gibtFrei = ({ benutzer_id }: Person, titel: string[]) =>
    world.users.some((each) => each.benutzer_id === benutzer_id && titel.some((one) => each.gibtFrei.includes(one)));
  if (!user.gibtFrei.length) {
    throw new Refused('Du darfst keine Mitteilungen senden.');
  } else if (body.senden_an_fb_benutzer && !mitglieder.every((titel) => user.gibtFrei.includes(titel))) {
    throw new Refused('Du darfst nur den Mitgliedern deiner eigenen Bereiche schreiben.');
  }

  const alle = bereiche.map((each) => each.titel);
  // Each group holds its switch from the body, the label shown to readers and the test for
  // membership. Supporting another kind of recipient takes one more row.
  const gruppen: [boolean, string, (person: Person) => boolean][] = [
    [body.senden_an_dienstplan, 'Alle im Dienstplan', ({ bereich }) => alle.includes(bereich)],
    [body.senden_an_alle_fb_freigeber, 'Freigeber aller Bereiche', (person) => gibtFrei(person, alle)],
    [body.senden_an_fb_benutzer, `Mitglieder: ${mitglieder.join(', ')}`, ({ bereich }) => mitglieder.includes(bereich)],
    [body.senden_an_fb_freigeber, `Freigeber: ${freigeber.join(', ')}`, (person) => gibtFrei(person, freigeber)],
    [body.senden_an_rolle_benutzer, `Rollen: ${inRollen.join(', ')}`, ({ funktion }) => inRollen.includes(funktion)],
  ];
  // A group that is switched off or reaches nobody drops out together with its label, so the text
  // of recipients names only groups that were reached.
  const erreicht = gruppen
    .map(([istAn, titel, gehoertDazu]) => ({ titel, personen: istAn ? world.personal.filter(gehoertDazu) : [] }))
    .filter(({ personen }) => personen.length);
  // Someone in the duty roster who also holds a chosen role is reached by two groups but listed
  // once. Both labels remain in the text.
  const empfaenger_ids = [...new Set(erreicht.flatMap(({ personen }) => personen.map((each) => each.benutzer_id)))];
  if (!empfaenger_ids.length) {
    throw new Refused('Zu diesen Empfängern gehört niemand.');
  }

  const { text, zeitpunkt_utc } = body;
  const mitteilung_id = randomUUID();
  const empfaenger_text = erreicht.map((each) => each.titel).join(' · ');
  const absender_id = user.benutzer_id;
  world.mitteilungen.push({
    mitteilung_id,
    veranstaltung_id,
    absender_id,
    empfaenger_ids,
    empfaenger_text,
    text,
    zeitpunkt_utc,
  });
  changed('KOM.MTLG', '', { mitteilung_id, korrelation_id: veranstaltung_id });
  // The sender gets no notification but stays in the stored recipients. If nobody else is in the
  // group, the message is still saved.
  notify({
    notification_type: 'KOMMUNIKATION.MITTEILUNG',
    content: { absender: `${user.vorname} ${user.nachname}`, betreff, text },
    users: empfaenger_ids.filter((id) => id !== absender_id),
  });
};
