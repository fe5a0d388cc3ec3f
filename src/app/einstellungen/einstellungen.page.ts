/*
 * Offers the themes to choose from and some facts about the app in two views of one screen. The
 * themes and the active one are streams from SettingsProvider, and a choice goes back to it;
 * entering and refreshing the screen only dispatch actions. The one thing the screen keeps for
 * itself is which of the two views is open.
 */
import { AsyncPipe } from '@angular/common';
import { Component, inject, signal, ViewEncapsulation } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import { Store } from '@ngrx/store';
import { checkmarkCircle } from 'ionicons/icons';
import { map } from 'rxjs';
import { EnvironmentOptions } from '@lumra-app/env';
import { NO_MOBILE_DEVICE, ScannerServiceProvider } from '@lumra-app/providers';
import { SettingsProvider, ThemeSettings } from '@lumra-app/settings';
import { ThemeRefreshAction, ThemeReloadImagesAction } from '@lumra-app/settings/actions';
import { defaultSettings } from '@lumra-app/settings/model';
import { PageHeaderComponent } from 'app/shared/page-header/page-header.component';
import { PageRefresherDirective } from 'app/shared/page-refresher.directive';
import { ReiterComponent } from 'app/shared/reiter/reiter.component';
import * as ui from './einstellungen.actions.ui';

@Component({
  selector: 'app-einstellungen',
  templateUrl: './einstellungen.page.html',
  styleUrl: './einstellungen.page.scss',
  // The colours fade in every part of the screen, the kit's own elements too.
  encapsulation: ViewEncapsulation.None,
  imports: [
    AsyncPipe,
    IonContent,
    IonIcon,
    IonRefresher,
    IonRefresherContent,
    PageHeaderComponent,
    PageRefresherDirective,
    ReiterComponent,
  ],
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()' },
})
export class EinstellungenPage {
  private readonly store = inject(Store);
  private readonly settings = inject(SettingsProvider);

  /**
   * Null, a missing list and an empty one all end in the default theme alone, so there is at least
   * one to choose.
   */
  readonly themes$ = this.settings
    .getThemes()
    .pipe(map((themes) => (themes?.names?.length ? themes.names : [defaultSettings])));
  readonly activeTheme$ = this.settings.getActiveTheme();
  readonly scannerId = inject(ScannerServiceProvider).getDeviceId();
  /**
   * A template reaches only members of its class, so an imported constant must be held here to be
   * used there, like the icon below.
   */
  readonly noScanner = NO_MOBILE_DEVICE;
  readonly version = inject(EnvironmentOptions).version;
  readonly themesSelected = signal(true);
  readonly ansichten = [
    { wert: 'themes', titel: 'Darstellung' },
    { wert: 'info', titel: 'Info' },
  ] as const;
  readonly checkmarkCircle = checkmarkCircle;

  /**
   * Ionic keeps a screen alive below others, so this runs at each return to it, when a constructor
   * would not run again.
   */
  viewWillEnterPage(): void {
    this.store.dispatch(new ui.PageStateResetAction());
  }

  setAppTheme(theme: ThemeSettings): void {
    this.settings.setActiveTheme(theme);
    this.store.dispatch(new ThemeReloadImagesAction());
    // themeloader is a global, neither imported nor injected: it must have been loaded before a
    // theme is chosen.
    themeloader.setThemeClass(theme.value);
  }

  pageAktualisieren(): void {
    this.store.dispatch(new ThemeRefreshAction());
  }

  /**
   * Flips between the views without being told which one is meant, so it must be called only when
   * the other one was chosen.
   */
  changeThemesSelected(): void {
    this.themesSelected.update((selected) => !selected);
  }
}
