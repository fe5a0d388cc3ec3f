/*
 * Lists the display areas of a tenant with their triggers and checks whether a user may fire one.
 * The detail query and the command both go through `bereichWith`, which limits them to the tenant
 * of the call.
 */
import { type Call, type Operation, Refused } from '../operation.ts';

export const getDisplaysteuerungBenutzerZugriff: Operation = ({ user }) => ({
  ist_aktiv: user.zugriff.includes('displays'),
});

export const getBereicheListe: Operation = ({ world, mandant }) =>
  world.anzeigebereiche
    .filter((bereich) => bereich.mandant_id === mandant.mandant_id)
    .map(({ bereich_id, titel, externe_url }) => ({
      bereich_id,
      titel,
      externe_url,
      ist_externe_url: externe_url !== undefined,
    }));

/**
 * An area of another tenant is refused just like an unknown one.
 */
function bereichWith({ world, mandant }: Call, bereich_id: string) {
  const bereich = world.anzeigebereiche.find(
    (each) => each.bereich_id === bereich_id && each.mandant_id === mandant.mandant_id,
  );
  if (!bereich) {
    throw new Refused('Diesen Anzeigebereich gibt es nicht.');
  }
  return bereich;
}

export const getBereichDetail: Operation = (call) => {
  const { bereich_id, titel, trigger } = bereichWith(call, call.params.bereichId);
  // Copies each trigger, so adding `bereich_id` leaves the stored ones as they are.
  return { titel, trigger: trigger.map((each) => ({ ...each, bereich_id })) };
};

export const postBereichTriggerAusloesen: Operation = (call) => {
  const { user, body } = call;
  if (!user.zugriff.includes('displays')) {
    // The right comes first; only then does `bereichWith` look for the area, with its own refusal.
    throw new Refused('Du darfst keine Anzeigen schalten.');
  } else if (!bereichWith(call, body.bereich_id).trigger.some((each) => each.trigger_id === body.trigger_id)) {
    throw new Refused('Diesen Trigger gibt es nicht mehr.');
  }
};
