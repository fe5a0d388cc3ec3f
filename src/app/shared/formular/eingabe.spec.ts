import { Eingabe } from './eingabe';
import { holeEntwuerfeZurueck } from './entwurf';

describe('Eingabe', () => {
  const oeffne = () => {
    const eingabe = new Eingabe(() => 'formular::A', '');
    eingabe.beginnen();
    return eingabe;
  };
  const stand = ({ wert, inzwischen }: Eingabe) => [wert(), inzwischen()];

  beforeEach(() => localStorage.clear());

  it('lets the user decide when somebody else has written meanwhile', () => {
    const form = oeffne();
    form.geladen('Alt');
    form.setzen('Meins');
    form.geladen('Alt');
    expect(stand(form)).toEqual(['Meins', null]);

    const spaeter = oeffne();
    spaeter.geladen('Von Kaya');
    spaeter.setzen('Meins!');
    expect(stand(spaeter)).toEqual(['Meins!', 'Von Kaya']);
    const nochmal = oeffne();
    nochmal.geladen('Von Kaya');
    expect(stand(nochmal)).toEqual(['Meins!', 'Von Kaya']);

    nochmal.behalten();
    nochmal.geladen('Von Kaya');
    expect(stand(nochmal)).toEqual(['Meins!', null]);
    nochmal.geladen('Von Brandt');
    nochmal.uebernehmen();
    expect([stand(nochmal), localStorage.length]).toEqual([['Von Brandt', null], 0]);
  });

  it('is sent once, stays until the server has taken it, and comes back when the server refuses it after all', async () => {
    const form = oeffne();
    form.setzen('Meins');
    let answer!: (angekommen: boolean) => void;
    const uebertragen = vi.fn(() => new Promise<boolean>((resolve) => (answer = resolve)));

    const erster = form.senden(uebertragen);
    expect(await form.senden(uebertragen)).toBe(false);
    expect(uebertragen).toHaveBeenCalledOnce();
    answer(false);
    expect([await erster, form.wirdGesendet(), oeffne().wert()]).toEqual([false, false, 'Meins']);

    const zweiter = form.senden(uebertragen);
    answer(true);
    expect([await zweiter, oeffne().wert()]).toEqual([true, '']);

    holeEntwuerfeZurueck();
    expect(oeffne().wert()).toBe('Meins');
  });
});
