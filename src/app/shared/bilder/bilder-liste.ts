import { readDataUrl } from '@lumra-app/providers';
import {
  BehaviorSubject,
  EMPTY,
  Observable,
  Subscription,
  catchError,
  defer,
  filter,
  map,
  merge,
  switchMap,
} from 'rxjs';
import { AnzeigeBild, bildTyp } from 'vrek/components/bild-vorschau';

interface Platz {
  bildId: string;
  bild: AnzeigeBild | null;
}

/** The pictures of a screen in the order of their ids; a place is null until its picture has arrived. */
export class BilderListe {
  private readonly plaetze = new BehaviorSubject<readonly Platz[]>([]);
  private loads = Subscription.EMPTY;

  readonly bilder$ = this.plaetze.pipe(map((plaetze) => plaetze.map(({ bild }) => bild)));

  /** Also the ids of pictures that have not arrived. */
  get bildIds(): string[] {
    return this.plaetze.value.map(({ bildId }) => bildId);
  }

  /**
   * Shows a newer list and ends the loads of the former one. A picture that both have stays and is not asked for again.
   */
  laden(bildIds: readonly string[] | null | undefined, load: (bildId: string) => Observable<Blob | null>): void {
    this.beenden();
    const vorher = this.plaetze.value;
    const plaetze = [...new Set(bildIds)].map(
      (bildId) => vorher.find((platz) => platz.bildId === bildId) ?? { bildId, bild: null },
    );
    this.plaetze.next(plaetze);
    this.loads = merge(...plaetze.filter(({ bild }) => !bild).map(({ bildId }) => ladeBild(bildId, load))).subscribe(
      (bild) =>
        this.plaetze.next(
          this.plaetze.value.map((platz) => (platz.bildId === bild.bildId ? { ...platz, bild } : platz)),
        ),
    );
  }

  /** For forms that send their photos together with the text: until then the list is theirs. */
  hinzufuegen(bild: AnzeigeBild): void {
    this.plaetze.next([...this.plaetze.value, { bildId: bild.bildId, bild }]);
  }

  entfernen(bildId: string): void {
    this.plaetze.next(this.plaetze.value.filter((platz) => platz.bildId !== bildId));
  }

  /** To be called when the screen is left. */
  beenden(): void {
    this.loads.unsubscribe();
  }
}

/** The place of a picture that cannot be loaded stays empty. */
function ladeBild(bildId: string, load: (bildId: string) => Observable<Blob | null>): Observable<AnzeigeBild> {
  const type = bildTyp(bildId);
  return defer(() => load(bildId)).pipe(
    filter((blob): blob is Blob => !!blob?.size),
    switchMap((blob) => readDataUrl(new Blob([blob], { type }))),
    map((data) => ({ bildId, data, type })),
    catchError(() => EMPTY),
  );
}
