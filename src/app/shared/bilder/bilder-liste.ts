import { inject, Injector } from '@angular/core';
import { ModalController } from '@ionic/angular/modal-controller';
import { readDataUrl } from '@lumra-app/providers';
import {
  BehaviorSubject,
  EMPTY,
  Observable,
  Subscription,
  catchError,
  defaultIfEmpty,
  defer,
  filter,
  map,
  of,
  switchMap,
} from 'rxjs';
import { AnzeigeBild, BildVorschauComponent, bildTyp } from 'vrek/components/bild-vorschau';
import { FotoAblage } from './foto-ablage';

export type LadeBild = (bildId: string) => Observable<Blob | null>;

interface Platz {
  bildId: string;
  bild: AnzeigeBild | null;
}

/**
 * The pictures of a screen in the order of their ids; a place is null until its picture has arrived. Photos that are still
 * on this device come from there. To be made in a field of the page.
 */
export class BilderListe {
  protected readonly ablage = inject(FotoAblage);
  private readonly injector = inject(Injector);
  private readonly plaetze = new BehaviorSubject<readonly Platz[]>([]);
  private readonly loads = new Map<string, Subscription>();

  readonly plaetze$ = this.plaetze.asObservable();
  readonly bilder$ = this.plaetze.pipe(map((plaetze) => plaetze.map(({ bild }) => bild)));

  /** Also the ids of pictures that have not arrived. */
  get bildIds(): string[] {
    return this.plaetze.value.map(({ bildId }) => bildId);
  }

  /** The server does not have it yet. */
  istUnterwegs(bildId: string): boolean {
    const foto = this.ablage.finde(bildId);
    return !!foto && !foto.uploadId;
  }

  /** It will not get there by itself. */
  istAbgelehnt(_bildId: string): boolean {
    return false;
  }

  async anzeigen(index = 0, title = ''): Promise<void> {
    const modal = await this.injector.get(ModalController).create({
      component: BildVorschauComponent,
      componentProps: { bilder: this.bilder$, initialImage: index, title },
      cssClass: 'ganz',
      htmlAttributes: { 'aria-label': title || 'Bilder' },
    });
    await modal.present();
  }

  /**
   * Shows a newer list. A picture that both have stays, also while it is still on its way; the loads of all others end.
   */
  laden(bildIds: readonly string[] | null | undefined, load: LadeBild): void {
    const vorher = this.plaetze.value;
    const plaetze = [...new Set(bildIds)].map((bildId) => {
      // The server may name a photo by its own id by now.
      const platz = vorher.find((each) => [each.bildId, this.ablage.finde(each.bildId)?.uploadId].includes(bildId));
      return { bildId, bild: platz?.bild ?? null };
    });
    this.plaetze.next(plaetze);
    for (const [bildId, laeuft] of this.loads) {
      if (laeuft.closed || !plaetze.some((platz) => platz.bildId === bildId)) {
        laeuft.unsubscribe();
        this.loads.delete(bildId);
      }
    }
    for (const { bildId, bild } of plaetze) {
      if (!bild && !this.loads.has(bildId)) {
        this.loads.set(
          bildId,
          this.ladeBild(bildId, load).subscribe((geladen) =>
            this.plaetze.next(
              geladen || this.ablage.finde(bildId)
                ? this.plaetze.value.map((platz) => (platz.bildId === bildId ? { ...platz, bild: geladen } : platz))
                : this.plaetze.value.filter((platz) => platz.bildId !== bildId),
            ),
          ),
        );
      }
    }
  }

  /** To be called when the screen is left. */
  beenden(): void {
    this.loads.forEach((laeuft) => laeuft.unsubscribe());
    this.loads.clear();
  }

  /** Null for a picture that cannot be loaded: it has no place, unless the user took it and has to hear of that. */
  private ladeBild(bildId: string, load: LadeBild): Observable<AnzeigeBild | null> {
    const type = bildTyp(bildId);
    const foto = this.ablage.finde(bildId);
    const vomServer$ = defer(() => load(bildId)).pipe(
      filter((blob) => !!blob?.size),
      switchMap((blob) => readDataUrl(new Blob([blob!], { type }))),
    );
    const data$ = foto
      ? defer(() => this.ablage.lesen(foto)).pipe(switchMap((data) => (data ? of(data) : vomServer$)))
      : vomServer$;
    return data$.pipe(
      map((data) => ({ bildId, data, type })),
      catchError(() => EMPTY),
      defaultIfEmpty(null),
    );
  }
}
