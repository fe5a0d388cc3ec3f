/*
 * Shows the cover sheet of the chosen event: head data, info categories, roles with their people,
 * and the logo. Entering the page resets what was folded and asks for the data; the answer comes
 * back through the store's selectors, joined with flags for what is open or closed. Folding goes
 * through the store as well, except for two sections that the component keeps itself. The logo is
 * loaded past the store, as a blob whose object URL belongs to this component, which therefore has
 * to revoke it.
 */
import { AsyncPipe, DatePipe, NgTemplateOutlet } from '@angular/common';
import { Component, DestroyRef, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonIcon } from '@ionic/angular/ion-icon';
import { Store } from '@ngrx/store';
import { TranslatePipe } from '@ngx-translate/core';
import { call, callOutline, informationCircle, warning } from 'ionicons/icons';
import { catchError, EMPTY, filter, map, of, switchMap, tap } from 'rxjs';
import type {
  Benutzer,
  InfoKategorie,
  RolleBenutzer,
  VeranstaltungDetail,
  VeranstaltungKopfdatenFeld,
} from '@lumra-app/clients/veranstaltungen';
import { apiPath, ImageService } from '@lumra-app/providers';
import { FoldRowComponent } from 'app/shared/fold-row/fold-row.component';
import { KontaktSheet } from 'app/shared/kontakt/kontakt-sheet.service';
import { MarkdownComponent } from 'app/shared/markdown/markdown.component';
import { ListPageComponent } from 'app/shared/list-page/list-page.component';
import { fuellePlatzhalter, summenText, wertText } from 'app/shared/platzhalter';
import { parseUtc } from 'vrek/utc';
import { PageLoadDataAction } from '../app-state/actions/veranstaltung.actions';
import {
  getVeranstaltungDeckblatt,
  getVeranstaltungDeckblattFehler,
  getVeranstaltungDeckblattLaden,
} from '../app-state/app.state.reducer';
import * as ui from './veranstaltung-home.actions.ui';
import { getFunktionsbereicheRollenListe, getInfoKategorien, getKopfdatenFelder } from './veranstaltung-home.reducer';

const istGruppe = ({ feld_typ }: VeranstaltungKopfdatenFeld) => feld_typ === 'GRUPPE';

@Component({
  selector: 'app-veranstung-home',
  templateUrl: './veranstaltung-home.page.html',
  styleUrl: './veranstaltung-home.page.scss',
  imports: [
    AsyncPipe,
    DatePipe,
    FoldRowComponent,
    IonIcon,
    ListPageComponent,
    MarkdownComponent,
    NgTemplateOutlet,
    TranslatePipe,
  ],
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()' },
})
export class VeranstaltungHomePage {
  private readonly store = inject(Store);
  private readonly imageService = inject(ImageService);
  private readonly kontaktSheet = inject(KontaktSheet);

  readonly veranstaltungDeckblatt$ = this.store.select(getVeranstaltungDeckblatt);
  readonly uiZeigeVeranstaltungDeckblattLaden$ = this.store.select(getVeranstaltungDeckblattLaden);
  readonly uiZeigeVeranstaltungDeckblattLadefehler$ = this.store.select(getVeranstaltungDeckblattFehler);
  readonly kopfdatenFelder$ = this.store.select(getKopfdatenFelder);
  readonly infoKategorien$ = this.store.select(getInfoKategorien);
  readonly fbRollen$ = this.store.select(getFunktionsbereicheRollenListe);

  /**
   * One predicate splits the head data, so each field lands in exactly one of the two lists and
   * keeps its order there. Without a cover sheet both give `undefined`, not an empty list.
   */
  readonly gruppen$ = this.kopfdatenFelder$.pipe(map((felder) => felder?.filter(istGruppe)));
  readonly einzelneFelder$ = this.kopfdatenFelder$.pipe(map((felder) => felder?.filter((feld) => !istGruppe(feld))));
  /** What to do in an emergency stands first. */
  readonly infos$ = this.infoKategorien$.pipe(
    map((kategorien) =>
      kategorien
        ?.map((kategorie) => ({ ...kategorie, notfall: /notfall/i.test(kategorie.titel ?? '') }))
        .sort((a, b) => Number(b.notfall) - Number(a.notfall)),
    ),
  );

  /**
   * These two are not part of the store's page state: the reset in `viewWillEnterPage` leaves them
   * as the user set them.
   */
  readonly sectionVlIstOffen = signal(true);
  readonly sectionOrdnerIstOffen = signal(false);
  /** Local address of the event's logo. */
  readonly image = signal<string | null>(null);
  /** Event and logo asked for last: while they stay the same, a new cover sheet costs no other download. */
  private veranstaltungsId?: string;
  /**
   * `undefined` until the first cover sheet, `null` after a failed download. A missing cover sheet
   * at the start therefore equals both fields and is filtered out, while one that goes missing
   * later gets through and clears the logo.
   */
  private logoBlobId?: string | null;

  /**
   * Takes the event first and the text second, the reverse of `fuellePlatzhalter`.
   */
  readonly parseAnzeigeFeld = (veranstaltung: VeranstaltungDetail, parseString: string | null | undefined) =>
    fuellePlatzhalter(parseString, veranstaltung);
  readonly summe = summenText;
  readonly wert = wertText;
  readonly parseUtc = parseUtc;
  readonly callOutline = callOutline;
  readonly warning = warning;

  /**
   * The filter compares with the fields that `logoLaden` writes, so it has to stand before the
   * `switchMap`. That in turn drops a download still running for the former event, whose late
   * answer would otherwise put the wrong logo on the page.
   */
  constructor() {
    this.veranstaltungDeckblatt$
      .pipe(
        filter(
          (deckblatt) =>
            deckblatt?.veranstaltung_id !== this.veranstaltungsId || deckblatt?.logo_blob_id !== this.logoBlobId,
        ),
        switchMap((deckblatt) => this.logoLaden(deckblatt)),
        takeUntilDestroyed(),
      )
      .subscribe();
    // `takeUntilDestroyed` ends a running download but revokes nothing, so the last object URL is
    // given back here.
    inject(DestroyRef).onDestroy(() => this.logoEntfernen());
  }

  /**
   * Runs at each entry, also when the user comes back to a page that Ionic kept in its stack, so
   * the data is asked for again then.
   */
  viewWillEnterPage(): void {
    this.store.dispatch(new ui.PageStateResetAction());
    this.datenErneutLaden();
  }

  /**
   * Only asks, and leaves open and closed sections as they are; the answer arrives through
   * `veranstaltungDeckblatt$`.
   */
  datenErneutLaden(): void {
    this.store.dispatch(new PageLoadDataAction());
  }

  toggleSection({ kategorie_id }: InfoKategorie): void {
    this.store.dispatch(new ui.ToggleInfoKategorieAction(kategorie_id));
  }

  /**
   * For groups the store notes the closed ones, for categories and roles the open ones.
   */
  toggleSectionKopfdaten({ key }: VeranstaltungKopfdatenFeld): void {
    this.store.dispatch(new ui.ToggleKopfdatenGruppeAction(key));
  }

  toggleSectionRolle({ rolle }: RolleBenutzer): void {
    this.store.dispatch(new ui.ToggleRolleAction(rolle.rolle_id));
  }

  toggleSectionVl(): void {
    this.sectionVlIstOffen.update((offen) => !offen);
  }

  toggleSectionOrdner(): void {
    this.sectionOrdnerIstOffen.update((offen) => !offen);
  }

  /**
   * Only a missing `anzeige_name` gives way to the other name; an empty one stays. A number 123
   * becomes the entry "123 anrufen" with the link `tel:123`; a missing or empty list becomes a
   * single entry without a link.
   */
  presentActionSheet({ anzeige_name, display_vorname_nachname, telefone }: Benutzer): Promise<void> {
    return this.kontaktSheet.present(
      anzeige_name ?? display_vorname_nachname,
      telefone?.length
        ? telefone.map(({ nummer }) => ({ text: `${nummer} anrufen`, icon: call, href: `tel:${nummer}` }))
        : [{ text: 'Keine Telefonnummern hinterlegt', icon: informationCircle }],
    );
  }

  /**
   * The old logo goes first, so that it does not stand beside another event's data while the new
   * one loads. Both ids are noted before the request: a further cover sheet with the same ids is
   * then filtered out and does not restart the download.
   */
  private logoLaden(deckblatt: VeranstaltungDetail | null) {
    this.logoEntfernen();
    this.veranstaltungsId = deckblatt?.veranstaltung_id;
    this.logoBlobId = deckblatt?.logo_blob_id;
    if (!this.logoBlobId) {
      return EMPTY;
    }
    return this.imageService
      .getImage(apiPath`/api/query/veranstaltungen/${this.veranstaltungsId}/logo/scale/200/200`)
      .pipe(
        catchError(() => of(null)),
        tap((bild) => {
          // The error is caught inside the inner stream, so a failed download does not end the
          // subscription in the constructor. It arrives here as `null` and is treated like an
          // empty blob.
          if (bild?.size) {
            this.image.set(URL.createObjectURL(bild));
          } else {
            this.logoBlobId = null; // the next cover sheet asks again
          }
        }),
      );
  }

  /**
   * Does nothing without a logo. Setting the signal to `null` after revoking keeps the page off a
   * dead address and makes a second call harmless.
   */
  private logoEntfernen(): void {
    const adresse = this.image();
    if (adresse) {
      URL.revokeObjectURL(adresse);
      this.image.set(null);
    }
  }
}
