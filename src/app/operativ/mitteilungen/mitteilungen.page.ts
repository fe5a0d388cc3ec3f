/*
 * Shows the received or the sent messages of the current event and lets the user write a new one
 * or delete one. Entering the page resets its state and dispatches the load action; the lists then
 * come back through the store as signals. A deletion is marked locally first, then sent as a
 * command, and the mark goes again if sending fails, if any command is reported as failed, or at
 * the next load from this page. When sending fails, the sent list is asked for once more to see
 * whether the message has gone after all.
 */
import { DatePipe } from '@angular/common';
import { Component, computed, inject, linkedSignal, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonIcon } from '@ionic/angular/ion-icon';
import { NavController } from '@ionic/angular/nav-controller';
import { Actions, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { trashOutline } from 'ionicons/icons';
import { firstValueFrom, timer } from 'rxjs';
import { PostMitteilungLoeschenAction } from '@lumra-app/clients/kommunikation';
import * as op from '@lumra-app/clients/veranstaltungen';
import { NotificationService } from '@lumra-app/providers';
import { CommandService } from 'app/shared/formular/command.service';
import { ListPageComponent } from 'app/shared/list-page/list-page.component';
import { ReiterComponent } from 'app/shared/reiter/reiter.component';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { ZEIGEFRIST } from 'app/shared/zeigefrist';
import { WS_COMMAND_FAILED } from 'app/websocket.actions';
import { parseUtc } from 'vrek/utc';
import { getAktuelleVeranstaltung, getUserDarfVeranstaltungMitteilungSenden } from '../app-state/app.state.reducer';
import { selectKept } from '../app-state/select-kept';
import * as ui from './mitteilungen.actions.ui';
import {
  getMitteilungen,
  getMitteilungenGesendet,
  getUiZeigeMitteilungenGesendetLadefehler,
  getUiZeigeMitteilungenGesendetLaden,
  getUiZeigeMitteilungenLadefehler,
  getUiZeigeMitteilungenLaden,
} from './mitteilungen.reducer';

@Component({
  selector: 'app-mitteilungen',
  templateUrl: './mitteilungen.page.html',
  styleUrl: './mitteilungen.page.scss',
  imports: [DatePipe, IonButton, IonFooter, IonIcon, ListPageComponent, ReiterComponent, TranslatePipe],
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()' },
})
export class MitteilungenPage {
  private readonly store = inject(Store);
  private readonly commands = inject(CommandService);
  private readonly router = inject(Router);
  private readonly navController = inject(NavController);
  private readonly notifications = inject(NotificationService);
  private readonly rueckfrage = inject(Rueckfrage);
  private readonly translate = inject(TranslateService);
  /**
   * The names empfangen and gesendet are also the values of nachrichtenTyp: liste and anzahl use
   * them as keys into this class, so field and value must be renamed together.
   */
  private readonly empfangen = {
    tage: selectKept(getMitteilungen),
    laden: this.store.selectSignal(getUiZeigeMitteilungenLaden),
    ladefehler: this.store.selectSignal(getUiZeigeMitteilungenLadefehler),
    leerText: 'mitteilungen.keineEmpfangen',
  };
  private readonly gesendet = {
    tage: selectKept(getMitteilungenGesendet),
    laden: this.store.selectSignal(getUiZeigeMitteilungenGesendetLaden),
    ladefehler: this.store.selectSignal(getUiZeigeMitteilungenGesendetLadefehler),
    leerText: 'mitteilungen.keineGesendet',
  };

  readonly veranstaltung = this.store.selectSignal(getAktuelleVeranstaltung);
  readonly darfSenden = this.store.selectSignal(getUserDarfVeranstaltungMitteilungSenden);
  /** Falls back with the right to send: without it there is no way to choose. */
  readonly nachrichtenTyp = linkedSignal<boolean, 'empfangen' | 'gesendet'>({
    source: this.darfSenden,
    // Ignores the source value, so a change in either direction, gaining the right included, leads
    // back to the received messages.
    computation: () => 'empfangen',
  });
  readonly liste = computed(() => this[this.nachrichtenTyp()]);
  /** They stand on the list until the server has reported that they are gone, or that they stay. */
  readonly geloeschte = signal<readonly string[]>([]);
  /**
   * A template reaches only members of its component, hence these two fields for imported values.
   */
  readonly parseUtc = parseUtc;
  readonly trashOutline = trashOutline;

  /**
   * The failure is not matched to a message, so every mark is taken back, not just that of the
   * failed deletion.
   */
  constructor() {
    inject(Actions)
      .pipe(ofType(WS_COMMAND_FAILED), takeUntilDestroyed())
      .subscribe(() => this.geloeschte.set([]));
  }

  /**
   * Counts across the day groups: two days with 2 and 1 messages give 3. Undefined while there is
   * no list, which is different from 0.
   */
  anzahl(typ: 'empfangen' | 'gesendet'): number | undefined {
    return this[typ].tage()?.flatMap(({ mitteilungen }) => mitteilungen).length;
  }

  /**
   * The reset has to come first. After the load it would clear the event id in the state, and the
   * answers under way would be dropped.
   */
  viewWillEnterPage(): void {
    this.store.dispatch(new ui.PageStateResetAction());
    this.mitteilungenErneutLaden();
  }

  mitteilungenErneutLaden(): void {
    this.geloeschte.set([]);
    this.store.dispatch(new ui.PageLoadDataAction());
  }

  neueMitteilung(): void {
    // Drops the query: from /a/b?c=1 the way leads to /a/b/mitteilung, with /a/b as returnUrl.
    const [returnUrl] = this.router.url.split('?');
    void this.navController.navigateForward(`${returnUrl}/mitteilung`, { queryParams: { returnUrl } });
  }

  /** It goes from everybody's list. */
  async mitteilungLoeschen(mitteilung_id: string): Promise<void> {
    if (!(await this.rueckfrage.bestaetigtText('mitteilungen.loeschen'))) {
      return;
    }
    // Noted before the waiting begins, as the user may have moved to another event by the time it
    // is needed again.
    const veranstaltungId = this.veranstaltung()?.veranstaltung_id ?? '';
    const zeitpunkt_utc = new Date().toISOString();
    // A function, not a value: it is called again after the reload and must then see the new list.
    const gesendete = () => this.gesendet.tage()?.flatMap(({ mitteilungen }) => mitteilungen ?? []);
    const { text } = gesendete()?.find((each) => each.mitteilung_id === mitteilung_id) ?? {};
    // The text tells several deletions apart: "Tor 4" is appended after a colon, longer texts are
    // cut to 40 characters, and without a text the translated title stands alone. The same string
    // goes with the command and later to withdrawError, so both must stay equal.
    const titel = [this.translate.instant('mitteilungen.loeschen'), text?.slice(0, 40)].filter(Boolean).join(': ');
    this.geloeschte.update((ids) => [...ids, mitteilung_id]);
    if (!(await this.commands.send(new PostMitteilungLoeschenAction({ mitteilung_id, zeitpunkt_utc }, { titel })))) {
      this.geloeschte.update((ids) => ids.filter((id) => id !== mitteilung_id));
      // Maybe only the answer was lost: by then the list shows it.
      await firstValueFrom(timer(ZEIGEFRIST));
      const istGefragt = await this.commands.send(new op.GetMitteilungenGesendetGruppiertAction(veranstaltungId));
      // In the list of another event the message would be missing anyway, which proves nothing
      // about the deletion.
      const istHier = this.veranstaltung()?.veranstaltung_id === veranstaltungId;
      if (istGefragt && istHier && !gesendete()?.some((each) => each.mitteilung_id === mitteilung_id)) {
        this.notifications.withdrawError(titel);
      }
    }
  }
}
