/*
 * Follows what a user types until the server has it for good: kept in localStorage, sent, refused,
 * lost, or recognised among the server's records. `Eingabe` is the form's side, `Eintraege` the
 * shared service that is told of refusals and of records seen. The tests drive both with a fake
 * clock, a signal for the hub's connection and answers given by hand. `starte` builds new services
 * over the same localStorage, so a form opened before it still belongs to the old ones.
 */
import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideMockStore } from '@ngrx/store/testing';
import { TranslateService } from '@ngx-translate/core';
import { getMandant } from '@lumra-app/mandant/reducer';
import { NotificationService } from '@lumra-app/providers';
import { WebsocketService } from '@lumra-app/websocket/websocket.service';
import { CommandService } from './command.service';
import { Eingabe } from './eingabe';
import { Eintraege } from './eintraege.service';

describe('Eingabe', () => {
  // Null while the hub is away, otherwise the time since which it is connected. It lives outside
  // the injector and so outlasts `starte`.
  const verbundenSeit = signal<number | null>(1);
  const notifications = { showError: vi.fn(), showMessage: vi.fn(), withdrawError: vi.fn() };
  // Looked up at each use, because an instance kept from before `starte` would be that of the
  // ended app.
  const eintraege = () => TestBed.inject(Eintraege);
  // Each call makes another form with the same key, as if the screen were opened again. With
  // `sofortFrei` the field is empty as soon as its text is sent.
  const oeffne = (sofortFrei = false) =>
    TestBed.runInInjectionContext(
      () =>
        new Eingabe<string>(() => 'formular::A', '', {
          titel: () => 'Meldung',
          senden: ({ id }) => {
            // `sende` has pushed its attempt just before, so the last entry is the one being sent.
            // This holds only while the handler runs within the call of `form.senden`.
            versuche.at(-1)!.id = id;
            return new Promise((resolve) => (versuche.at(-1)!.antwort = resolve));
          },
          sofortFrei,
        }),
    );

  /** Also a restart of the app: only what lies on the device is left. */
  const starte = (mandant_id = 'M') => {
    // Without the reset TestBed refuses a new configuration once something has been injected.
    TestBed.resetTestingModule();
    TestBed.configureTestingModule({
      providers: [
        provideMockStore({ selectors: [{ selector: getMandant, value: { mandant_id } }] }),
        { provide: NotificationService, useValue: notifications },
        { provide: TranslateService, useValue: { instant: (key: string) => key } },
        { provide: WebsocketService, useValue: { verbundenSeit } },
        { provide: CommandService, useValue: { ausgang: vi.fn() } },
      ],
    });
    // The service has to be at work before any form is opened: one case below expects its notice
    // after a restart without a form. The tick runs its effects.
    eintraege();
    TestBed.tick();
  };
  // The tick lets effects see each change. Without it, null followed at once by a new time would
  // look like a single change.
  const verbinde = (seit: number | null) => {
    verbundenSeit.set(seit);
    TestBed.tick();
  };
  // Long enough after a connection for an entry that nobody has seen to be called lost; 4 seconds
  // are not. Being synchronous, it does not wait for promises.
  const spaeter = () => vi.advanceTimersByTime(6000);

  beforeEach(() => {
    // `starte` comes last, since the services must find the fake clock, an empty localStorage and
    // a standing connection.
    vi.useFakeTimers();
    vi.clearAllMocks();
    localStorage.clear();
    verbundenSeit.set(1);
    starte();
  });
  afterEach(() => vi.useRealTimers());

  // The answer and the arrival are two things: `angekommen` can be false after a good answer if a
  // refusal comes, and true after a bad one if the record was seen.
  interface Versuch {
    id: string;
    antwort: (angenommen: boolean) => void;
    angekommen: Promise<boolean>;
  }
  // Never emptied, which does no harm: the handler writes into the last entry only.
  const versuche: Versuch[] = [];

  /** Sends what is in the form; the answer comes when the test gives it. */
  const sende = (form: Eingabe, eintrag?: Parameters<Eingabe['senden']>[0]) => {
    // If the form turns the sending down without calling the handler, the id stays empty and the
    // answer does nothing.
    const versuch: Versuch = { id: '', antwort: () => {}, angekommen: null! };
    versuche.push(versuch);
    versuch.angekommen = form.senden(eintrag);
    return versuch;
  };

  it('outlives the app, for the tenant that it was written for', () => {
    oeffne().setzen('Meins');
    starte();
    expect(oeffne().wert()).toBe('Meins');
    // The key of the form is the same; only the tenant in the store differs.
    starte('anderer');
    expect(oeffne().wert()).toBe('');
  });

  it('lets the user decide when somebody else has written meanwhile', () => {
    const form = oeffne();
    const stand = () => [form.wert(), form.inzwischen()];
    form.geladen('Alt');
    form.setzen('Meins');
    // The same value as before is no news, so there is nothing to decide.
    form.geladen('Alt');
    expect(stand()).toEqual(['Meins', null]);
    form.geladen('Von Kaya');
    // Typing on does not settle the question; only `behalten` or `verwerfen` does.
    form.setzen('Meins!');
    expect(stand()).toEqual(['Meins!', 'Von Kaya']);
    form.behalten();
    expect(stand()).toEqual(['Meins!', null]);
    form.geladen('Von Brandt');
    form.verwerfen();
    expect([stand(), localStorage.length]).toEqual([['Von Brandt', null], 0]);
  });

  it('is sent once, stays until the server has taken it, and keeps its id until it is changed', async () => {
    const form = oeffne();
    form.setzen('Meins');
    const erster = sende(form);
    // The first attempt has no answer yet, so the second is turned down at once.
    expect(await sende(form).angekommen).toBe(false);
    expect([form.wert(), form.wirdGesendet()]).toEqual(['Meins', true]);
    erster.antwort(false);
    expect([await erster.angekommen, form.wert(), form.istGescheitert()]).toEqual([false, 'Meins', true]);

    // The id has to come from the device here: the unchanged text goes out after the restart under
    // the id of the first attempt.
    starte();
    const nachher = oeffne();
    const zweiter = sende(nachher);
    zweiter.antwort(false);
    await zweiter.angekommen;
    nachher.setzen('Anders');
    const dritter = sende(nachher);
    expect(notifications.withdrawError).toHaveBeenCalledWith('Meldung: Meins'); // nobody needs to read that any more
    dritter.antwort(true);
    await vi.advanceTimersByTimeAsync(3000);
    expect([await dritter.angekommen, nachher.wert()]).toEqual([true, '']);
    expect(zweiter.id).toBe(erster.id);
    expect(dritter.id).not.toBe(erster.id);

    spaeter();
    expect([nachher.wert(), localStorage.length]).toEqual(['', 0]);
  });

  // Each case brings the sent text into another kind of doubt; the shared end then expects it back
  // in the form.
  it.each([
    [
      'before the answer',
      async (versuch: ReturnType<typeof sende>) => {
        // The refusal overtakes the answer, so the yes that follows no longer counts.
        eintraege().ablehnen();
        versuch.antwort(true);
        expect(await versuch.angekommen).toBe(false);
      },
    ],
    [
      'after the answer',
      async (versuch: ReturnType<typeof sende>) => {
        versuch.antwort(true);
        // A yes is held back for a while, in which a refusal still turns it into a no: 100 ms lie
        // within that while, 3 seconds beyond it.
        await vi.advanceTimersByTimeAsync(100);
        expect(eintraege().ablehnen()).toEqual(['Meldung: Meins']);
        expect(await versuch.angekommen).toBe(false);
      },
    ],
    [
      'long after the answer',
      async (versuch: ReturnType<typeof sende>) => {
        versuch.antwort(true);
        await vi.advanceTimersByTimeAsync(3000);
        expect(await versuch.angekommen).toBe(true);
        // The promise has already said yes and cannot be taken back, but the text still returns.
        expect(eintraege().ablehnen()).toEqual(['Meldung: Meins']);
      },
    ],
    [
      'while the hub was away',
      async (versuch: ReturnType<typeof sende>) => {
        verbinde(null);
        versuch.antwort(true);
        // No time is advanced before this, so with the hub away the promise must settle without
        // the usual wait.
        await versuch.angekommen;
        spaeter();
        // The connection is younger than the sending, so a refusal may have been missed in
        // between.
        verbinde(Date.now());
        spaeter();
        expect(notifications.showError).toHaveBeenCalledOnce();
      },
    ],
    [
      'while the app was ended',
      async () => {
        // The answer never comes; only what lies on the device tells the new service that
        // something was under way.
        starte();
        spaeter();
        expect(notifications.showError).toHaveBeenCalledOnce();
      },
    ],
  ])('comes back into its form when the server may have refused it %s', async (_, geschehen) => {
    const form = oeffne();
    form.setzen('Meins');
    await geschehen(sende(form));
    // A new form, because one of the cases has restarted the app.
    expect(oeffne().wert()).toBe('Meins');
  });

  it('comes back each time that the server refuses it after its answer, however soon it was sent again', async () => {
    const form = oeffne();
    form.setzen('Meins');
    // The text is set only once: the second round sends what the first refusal has brought back.
    for (let i = 0; i < 2; i++) {
      sende(form).antwort(true);
      await vi.advanceTimersByTimeAsync(3000);
      eintraege().ablehnen();
      expect(form.wert()).toBe('Meins');
    }
  });

  it('comes back when the server refuses to delete its record, and is not called refused itself', () => {
    const form = oeffne();
    form.setzen('Meins');
    eintraege().mitgeben(eintraege().offener('formular::A')!);
    // The elements are evaluated from left to right: the field is empty, the refusal is reported,
    // the text is back. The report names the title alone, where an entry refused itself reads
    // 'Meldung: Meins'.
    expect([form.wert(), eintraege().ablehnen(), form.wert()]).toEqual(['', ['Meldung'], 'Meins']);
  });

  it('is not called lost before the hub has listened for a while', async () => {
    const form = oeffne();
    form.setzen('Meins');
    verbinde(null);
    const versuch = sende(form);
    versuch.antwort(true);
    await vi.advanceTimersByTimeAsync(4000);
    verbinde(Date.now());
    // By now 8 seconds have passed since the answer, but only 4 since the connection, and only
    // those count.
    await vi.advanceTimersByTimeAsync(4000);
    eintraege().gesehen([{ id: versuch.id }]);
    spaeter();
    expect(notifications.showError).not.toHaveBeenCalled();
  });

  it('is not called lost while the user goes on with it after a restart', () => {
    const form = oeffne();
    form.setzen('Meins');
    sende(form);
    starte();
    // Without this change the unanswered 'Meins' would be called lost, as in the case where the
    // app was ended.
    oeffne().setzen('Meins, und mehr');
    verbinde(null);
    verbinde(Date.now());
    spaeter();
    expect(notifications.showError).not.toHaveBeenCalled();
  });

  it('bothers nobody with what had succeeded before the phone went into the pocket, or is on screen again', async () => {
    const form = oeffne();
    form.setzen('Meins');
    const erster = sende(form);
    erster.antwort(true);
    // The wait runs out while the hub is still connected, so the first entry is settled before the
    // connection goes.
    await vi.advanceTimersByTimeAsync(3000);
    verbinde(null);
    spaeter();
    form.setzen('Noch etwas');
    const zweiter = sende(form);
    starte();
    verbinde(Date.now());
    // The second entry was sent without a hub and never answered; its id among the records is what
    // clears it.
    eintraege().gesehen([{ id: zweiter.id }]);
    spaeter();
    expect([oeffne().wert(), localStorage.length]).toEqual(['', 0]);
    expect([notifications.showError, notifications.showMessage].map(({ mock }) => mock.calls)).toEqual([[], []]);
  });

  it('leaves nothing behind that the server had shown when the app was ended', () => {
    const form = oeffne();
    form.setzen('Meins');
    // The record is seen while the answer is still due, and the restart means that no answer will
    // come.
    eintraege().gesehen([{ id: sende(form).id }]);
    starte();
    expect(localStorage).toHaveLength(0);
  });

  it('never returns into a field that was free at once', async () => {
    const form = oeffne(true);
    const reihen = () => form.ungesendete().map(({ wert, lage }) => [wert, lage]);
    form.setzen('Erste');
    const erste = sende(form);
    expect([form.wert(), reihen()]).toEqual(['', [['Erste', 'unterwegs']]]);
    form.setzen('Zwei');
    // The failure arrives while the next text is being typed, so it may only change the row, not
    // the field.
    erste.antwort(false);
    await erste.angekommen;
    form.setzen('Zweite');
    expect([form.wert(), reihen()]).toEqual(['Zweite', [['Erste', 'verloren']]]);

    // What did not arrive can be corrected in the field, while the next one waits behind it.
    form.korrigieren(form.ungesendete()[0]);
    expect(form.wert()).toBe('Erste');
    // An emptied correction stays empty: the waiting 'Zweite' returns only once the correction is
    // sent.
    form.setzen('');
    expect(form.wert()).toBe('');
    form.setzen('Erste Meldung');
    const korrigierte = sende(form);
    expect([form.wert(), korrigierte.id === erste.id]).toEqual(['Zweite', false]);
    korrigierte.antwort(false);
    await korrigierte.angekommen;
    expect(form.wert()).toBe('Zweite');

    // A row can be sent again from where it stands. Its text is unchanged and so is its id, and
    // the field keeps 'Zweite'.
    const nochmal = sende(form, form.ungesendete()[0]);
    expect([nochmal.id, form.wert()]).toEqual([korrigierte.id, 'Zweite']);
    nochmal.antwort(true);
    await vi.advanceTimersByTimeAsync(9000);
    expect(reihen()).toEqual([]);
  });

  it('has arrived once the server shows its record, also when the answer was lost', async () => {
    const form = oeffne();
    form.setzen('Meins');
    const versuch = sende(form);
    // One report of the hub and one reload may both show it before the answer comes.
    eintraege().gesehen([{ id: versuch.id }]);
    eintraege().gesehen([{ id: versuch.id }]);
    // The record has been seen already, so the lost answer does not matter.
    versuch.antwort(false);
    expect([await versuch.angekommen, form.wert()]).toEqual([true, '']);

    form.setzen('Meins');
    const zweiter = sende(form);
    zweiter.antwort(false);
    await zweiter.angekommen;
    // Records may also come as JSON text, in which the id is found just the same.
    eintraege().gesehen(`{"id":"${zweiter.id}"}`);
    expect(form.wert()).toBe('');
    // The message belongs to the second attempt, whose failure was already known; the first was
    // seen before its answer.
    expect(notifications.showMessage).toHaveBeenCalledOnce();

    form.setzen('Meins');
    const dritter = sende(form);
    dritter.antwort(true);
    await vi.advanceTimersByTimeAsync(100);
    eintraege().gesehen([{ id: dritter.id }]);
    await vi.advanceTimersByTimeAsync(3000);
    expect(await dritter.angekommen).toBe(true);
  });

  it('has arrived once the server has the same, in a form for one record', async () => {
    const form = oeffne();
    form.geladen('Alt');
    // 'Neu' is loaded only after its failure, so the user gets a message and the error is
    // withdrawn. 'Neuer' is loaded before the answer, which makes the attempt a success without
    // any notice.
    for (const [text, vorher] of [
      ['Neu', false],
      ['Neuer', true],
    ] as const) {
      form.setzen(text);
      const versuch = sende(form);
      if (vorher) {
        form.geladen(text);
      }
      versuch.antwort(false);
      expect(await versuch.angekommen).toBe(vorher);
      form.geladen(text);
      expect([form.wert(), localStorage.length]).toEqual([text, 0]);
    }
    expect(notifications.showMessage).toHaveBeenCalledOnce();
    expect(notifications.withdrawError).toHaveBeenCalledExactlyOnceWith('Meldung: Neu');
  });

  it('goes on with what was sent, in a form for one record', async () => {
    const form = oeffne();
    form.geladen('Alt');
    form.setzen('Neu');
    const versuch = sende(form);
    versuch.antwort(true);
    await vi.advanceTimersByTimeAsync(3000);
    // The last loaded value is still 'Alt', but the form goes on from what the server has
    // accepted.
    expect(form.wert()).toBe('Neu');
    form.setzen('Neuer');
    // The refused 'Neu' must not overwrite what has been typed since; it waits behind it until
    // `verwerfen`.
    eintraege().ablehnen();
    expect(form.wert()).toBe('Neuer');
    form.verwerfen();
    expect(form.wert()).toBe('Neu');
  });

  it("goes on from the user's own words where only their answer was lost, in a form for one record", async () => {
    const form = oeffne();
    form.geladen('Alt');
    form.setzen('Neu');
    // 'Neu' and 'Neuer' are both sent and lost, and 'Neuester' is left in the field. Loading 'Neu'
    // then shows the user's own words and raises no question, unlike 'Fremd'.
    for (const text of ['Neuer', 'Neuester']) {
      const versuch = sende(form);
      versuch.antwort(false);
      await versuch.angekommen;
      form.setzen(text);
    }
    form.geladen('Neu');
    expect([form.wert(), form.inzwischen()]).toEqual(['Neuester', null]);
    form.geladen('Fremd');
    expect([form.wert(), form.inzwischen()]).toEqual(['Neuester', 'Fremd']);
  });

  it("asks about the user's own words too where they could not see them: the form had not loaded yet", () => {
    const form = oeffne();
    form.geladen('');
    form.setzen('Erstes');
    sende(form);
    // This form has loaded nothing when the typing starts, so its user has not seen 'Erstes'.
    const naechste = oeffne();
    naechste.setzen('Zweites');
    naechste.geladen('Erstes');
    expect([naechste.wert(), naechste.inzwischen()]).toEqual(['Zweites', 'Erstes']);
  });

  it("takes for nobody else's word what was there before", async () => {
    const form = oeffne();
    form.geladen('Alt');
    form.setzen('Neu');
    sende(form).antwort(true);
    await vi.advanceTimersByTimeAsync(3000);
    form.setzen('Neuer');
    eintraege().ablehnen();
    // After the refusal the server shows the old value again, which is not a change by somebody
    // else.
    form.geladen('Alt');
    expect([form.wert(), form.inzwischen()]).toEqual(['Neuer', null]);
  });

  it('leaves nothing of an older text that was refused once a newer one has arrived, in a form for one record', async () => {
    const form = oeffne();
    form.geladen('Alt');
    form.setzen('Neu');
    const erster = sende(form);
    const nachher = oeffne();
    nachher.geladen('Alt');
    nachher.setzen('Neuer');
    const zweiter = sende(nachher);
    // The older text fails when the newer one is already on its way, so it must neither return to
    // the field nor stay on the device.
    erster.antwort(false);
    await erster.angekommen;
    zweiter.antwort(true);
    await vi.advanceTimersByTimeAsync(9000);
    expect([nachher.wert(), localStorage.length]).toEqual(['Neuer', 0]);
  });

  it.each([true, false])('never goes back to an older text than the server shows, answered: %s', async (angekommen) => {
    const form = oeffne();
    form.geladen('Alt');
    for (const [text, antwort] of [
      ['Neu', true],
      ['Neuer', angekommen],
    ] as const) {
      form.setzen(text);
      sende(form).antwort(antwort);
      await vi.advanceTimersByTimeAsync(1000);
    }
    // The server shows the newer text, which settles the older entry too, although 'Neu' itself
    // was never loaded.
    form.geladen('Neuer');
    expect([form.wert(), localStorage.length]).toEqual(['Neuer', 0]);
  });
});
