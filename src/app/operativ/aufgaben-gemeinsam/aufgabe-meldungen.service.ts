import { inject, Injectable, signal } from '@angular/core';
import { Actions, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { TranslateService } from '@ngx-translate/core';
import { map } from 'rxjs';
import { APP_RESET_ACTION } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/veranstaltungen';
import { getBenutzer } from '@lumra-app/mandant/reducer';
import { NotificationService } from '@lumra-app/providers';
import { FotoAblage } from 'app/shared/bilder/foto-ablage';
import type { MitFotos } from 'app/shared/bilder/formular-fotos';
import { BEDENKZEIT, Eintraege } from 'app/shared/formular/eintraege.service';
import { type Eintrag, istWeg } from 'app/shared/formular/eintrag';
import { Zustellung } from 'app/shared/formular/zustellung';
import { type AufgabeIds, aufgabeUrl, formularUrl, meldung } from './aufgabe-ids';
import {
  bleibtBekannt,
  type AufgabeFormular,
  gesehenes,
  kenntBericht,
  type Meldung,
  naechsterSchritt,
  type Schritt,
  schrittFuerFoto,
  type Stand,
  type Wort,
} from './aufgabe-wort';
import { istErledigt } from './ist-erledigt';

/** What has to be brought to the server lies in entries whose names begin so. */
const AUFGABE = 'aufgabe::';
export const fotosOf = (formular: Meldung, aufgabeId?: string) => `${AUFGABE}${aufgabeId}::foto::${formular}::`;
/** What is only typed. */
export const textOf = (formular: AufgabeFormular, aufgabeId?: string) => `aufgabetext::${aufgabeId}::${formular}`;

/** What waits of a task, and why. */
interface Offenes {
  status: Meldung;
  text?: string;
  /** It leaves by itself, the server has refused it, or … */
  grund: 'wartet' | 'abgelehnt' | NonNullable<Schritt['ungesehen']>;
  /** … it would replace what the user has not seen: they decide. */
  istStrittig: boolean;
}

/** What this user says of tasks: their last word on each, and the photos that go with it. */
@Injectable({ providedIn: 'root' })
export class AufgabeMeldungen {
  private readonly aufgaben = inject(op.AufgabenQueryService);
  private readonly eintraege = inject(Eintraege);
  private readonly fotos = inject(FotoAblage);
  private readonly notifications = inject(NotificationService);
  private readonly translate = inject(TranslateService);
  private readonly benutzer = inject(Store).selectSignal(getBenutzer);

  private readonly zustellung = new Zustellung<Wort | MitFotos, Stand>({
    praefix: AUFGABE,
    frage: (aufgabeId) =>
      this.aufgaben
        .getAufgabeDetail(aufgabeId)
        .pipe(map((detail) => (detail?.aufgabe ? { aufgabe: detail.aufgabe, fehler: detail.fehler ?? null } : null))),
    schritt: (eintrag, stand, uploadId) => {
      const schritt = this.schritt(eintrag, stand, uploadId);
      const request = { ...meldung(stand.aufgabe, eintrag.um), ...schritt?.inhalt };
      return (
        schritt && {
          befehl: new schritt.Befehl(request as never, { titel: eintrag.titel, wartet: true }),
          einwand: schritt.ungesehen && this.translate.instant(`aufgabe.inzwischen.${schritt.ungesehen}`),
        }
      );
    },
    angekommen: (eintrag) => istWort(eintrag) && this.angekommen(eintrag),
  });
  /** What has arrived, for as long as the lists may be older. */
  private readonly angekommene = signal<ReadonlyMap<string, Eintrag<Wort>>>(new Map());

  constructor() {
    const actions$ = inject(Actions);
    actions$.pipe(ofType(APP_RESET_ACTION)).subscribe(() => this.angekommene.set(new Map()));
    // What the user was to decide about can have been settled by others.
    actions$
      .pipe(ofType<op.GetAufgabeDetailErfolgreichAction>(op.GET_AUFGABE_DETAIL_ERFOLGREICH))
      .subscribe(({ payload }) => {
        const wort = payload?.aufgabe && this.wort(payload.aufgabe.aufgabe_id);
        if (wort?.lage === 'abgelehnt' && !this.schritt(wort, payload as Stand)) {
          void this.zustellung.senden(wort);
        }
      });
  }

  /** What the user has said last of a task and the server does not show yet, unless they have to decide about it. */
  kommenderStatus(aufgabe: op.Aufgabe): Meldung | null {
    const angekommenes = this.angekommene().get(aufgabe.aufgabe_id);
    const istAelter = angekommenes && kenntBericht(angekommenes.wert.bekannt, aufgabe); // else somebody has reported it since
    const wort = this.wort(aufgabe.aufgabe_id) ?? (istAelter ? angekommenes : null);
    const status = !wort || wort.lage === 'abgelehnt' ? null : wort.wert.status;
    return status === aufgabe.status ? null : status;
  }

  /** How that stands which was entered for a task; null if the server has it all. */
  lage(aufgabe: op.Aufgabe): 'unterwegs' | 'ungesendet' | null {
    const eintraege = this.zustellung.fuer(aufgabe.aufgabe_id);
    const istUnterwegs = eintraege.length ? eintraege.some(istWeg) : !!this.kommenderStatus(aufgabe);
    return istUnterwegs ? 'unterwegs' : eintraege.length || this.entwuerfe(aufgabe).length ? 'ungesendet' : null;
  }

  /** What did not get through, or needs a decision: the word, or photos of a fault whose word is there. */
  offenes(stand: Stand): Offenes | null {
    const { aufgabe_id } = stand.aufgabe;
    const wort = this.wort(aufgabe_id);
    const teile = wort ? [wort] : this.fotosFuer('NICHT_OK', aufgabe_id);
    if (!teile.length || teile.some(istWeg)) {
      return null;
    }
    const abgelehnter = teile.find(({ lage }) => lage === 'abgelehnt');
    const ungesehen = abgelehnter && this.schritt(abgelehnter, stand)?.ungesehen;
    const { status, texte } = wort?.wert ?? { status: 'NICHT_OK', texte: {} };
    const grund = ungesehen ?? (abgelehnter ? 'abgelehnt' : 'wartet');
    return { status, text: texte[status], grund, istStrittig: !!ungesehen };
  }

  /** "Nicht OK" has not got through: text and photos wait for it. */
  wartetNichtOk(aufgabeId: string): boolean {
    const wort = this.wort(aufgabeId);
    return wort?.lage === 'verloren' && wort.wert.status === 'NICHT_OK';
  }

  /** What the user has written last for a task and the server does not have. */
  text(formular: AufgabeFormular, aufgabeId: string): string | undefined {
    return this.wort(aufgabeId)?.wert.texte[formular];
  }

  /** The forms of a task in which something lies that was not sent, or stands alone. */
  entwuerfe({ aufgabe_id }: op.Aufgabe): AufgabeFormular[] {
    const hatFotos = !this.wort(aufgabe_id) && !this.fotosFuer('OK', aufgabe_id).every(istWeg);
    return (['NICHT_OK', 'OK'] as const).filter(
      (formular) => this.eintraege.offener(textOf(formular, aufgabe_id)) || (formular === 'OK' && hatFotos),
    );
  }

  /** The user's word on a task, with what they have seen of it. It takes the place of the one before. */
  melden(aufgabe: AufgabeIds & Partial<op.Aufgabe>, status: Meldung, gesehen: readonly string[], text?: string): void {
    const { aufgabe_id, titel } = aufgabe;
    const vorher = this.wort(aufgabe_id);
    const frueheres = (vorher ?? this.angekommene().get(aufgabe_id))?.wert.bekannt.filter(bleibtBekannt);
    const wert: Wort = {
      status,
      texte: { ...vorher?.wert.texte, ...(text !== undefined && { [status]: text }) },
      bekannt: [...new Set([frueheres, gesehen, this.benutzer()?.benutzer_id, text].flatMap((was) => was ?? []))],
    };
    // A tap on "Nicht OK" ends nobody's fault: it need not wait for an answer.
    const istNeuerFehler = status === 'NICHT_OK' && aufgabe.status !== status && text === undefined;
    if (vorher) {
      this.eintraege.verwerfen(vorher.id);
    } else if (istNeuerFehler) {
      this.fotosFuer(status, aufgabe_id).forEach((foto) => this.zustellung.anhalten(foto)); // of the one before
    }
    const eintrag = this.eintraege.setzen<Wort | MitFotos>({
      formular: `${AUFGABE}${aufgabe_id}::wort`,
      wert,
      anfang: wert,
      titel: [this.translate.instant(`aufgabe.wort.${status}`), titel].filter(Boolean).join(': '),
      seite: status === 'NICHT_OK' ? formularUrl(aufgabe, status) : aufgabeUrl(aufgabe),
    });
    void this.zustellung.senden(eintrag, istNeuerFehler ? { aufgabe: aufgabe as op.Aufgabe } : undefined);
  }

  /** Photos go with the word, each by a command of its own. */
  fotoSenden(foto: Eintrag<MitFotos>): void {
    void this.zustellung.senden(foto);
  }

  /** The user wants what waits to be sent, with what stands there before their eyes. */
  nochmal(stand: Stand): void {
    const { status } = this.offenes(stand)!;
    this.melden(stand.aufgabe, status, gesehenes(stand));
    this.fotosFuer('NICHT_OK', stand.aufgabe.aufgabe_id).forEach((foto) => this.fotoSenden(foto));
  }

  /** The user gives up what waits. Photos would mean nothing without their word. */
  aufgeben(stand: Stand): void {
    const { aufgabe_id } = stand.aufgabe;
    const status = this.offenes(stand)?.status; // none if it has left while the user was asked
    this.zustellung
      .fuer(aufgabe_id)
      .filter((eintrag) => status && (istWort(eintrag) || eintrag.formular.startsWith(fotosOf(status, aufgabe_id))))
      .forEach(({ id }) => this.eintraege.verwerfen(id));
  }

  private wort(aufgabeId: string): Eintrag<Wort> | undefined {
    return this.zustellung.fuer(aufgabeId).filter(istWort).at(-1);
  }

  private fotosFuer(formular: AufgabeFormular, aufgabeId: string): Eintrag<MitFotos>[] {
    return this.eintraege.mitPraefix<MitFotos>(fotosOf(formular, aufgabeId));
  }

  private schritt(eintrag: Eintrag<Wort | MitFotos>, stand: Stand, uploadId = ''): Schritt | null {
    if (!istWort(eintrag)) {
      const istFehler = eintrag.formular.startsWith(fotosOf('NICHT_OK', stand.aufgabe.aufgabe_id));
      return schrittFuerFoto(istFehler ? 'NICHT_OK' : 'OK', uploadId, stand);
    }
    const bekannt = [...eintrag.wert.bekannt, ...this.fotos.fotos().flatMap(({ uploadId }) => uploadId ?? [])];
    return naechsterSchritt({ ...eintrag.wert, bekannt }, stand);
  }

  private angekommen(wort: Eintrag<Wort>): void {
    const [, aufgabeId] = wort.formular.split('::');
    const { status, texte } = wort.wert;
    if (status !== 'FREIGEGEBEN' && texte[status] !== undefined) {
      void this.notifications.showMessage(this.translate.instant(`aufgabe.danke.${status}`));
    }
    if (istErledigt(status)) {
      // What was entered for the fault before is over with it.
      [textOf('NICHT_OK', aufgabeId), fotosOf('NICHT_OK', aufgabeId)]
        .flatMap((formular) => this.eintraege.mitPraefix(formular))
        .filter(({ um }) => um < wort.um)
        .forEach(({ id }) => this.eintraege.verwerfen(id));
    }
    this.angekommene.update((alle) => new Map([...alle, [aufgabeId, wort]]));
    const vergessen = () =>
      this.angekommene.update((alle) => new Map([...alle].filter(([, { id }]) => id !== wort.id)));
    setTimeout(vergessen, 2 * BEDENKZEIT); // on a weak network the list that shows it takes as long again
  }
}

const istWort = (eintrag: Eintrag<Wort | MitFotos>): eintrag is Eintrag<Wort> => !('bild_ids' in eintrag.wert);
