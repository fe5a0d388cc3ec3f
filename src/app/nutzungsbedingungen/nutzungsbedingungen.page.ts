/*
 * Shows the record of the user's decision on the terms of use and takes a new one. The component
 * holds no state of its own: what the template shows comes from the store through selectors, and
 * loading, accepting and refusing each leave as an action. The outcome of a decision therefore
 * returns through the reducer and its selectors, not as the result of a method here.
 */
import { AsyncPipe, DatePipe } from '@angular/common';
import { Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonIcon } from '@ionic/angular/ion-icon';
import { Store } from '@ngrx/store';
import { checkmarkCircle, closeCircle } from 'ionicons/icons';
import { ladeNachLuecke } from 'app/shared/lade-nach-luecke';
import { PageHeaderComponent } from 'app/shared/page-header/page-header.component';
import { ListFaceComponent } from 'vrek/components/list-face/list-face.component';
import { parseUtc } from 'vrek/utc';
import * as ui from './nutzungsbedingungen.actions.ui';
import {
  getBenutzerNutzungsBedingungen,
  getBenutzerNutzungsBedingungenFehler,
  getBenutzerNutzungsBedingungenLaden,
  getIstAkzeptiert,
  getNutzerbedingungenCommandErfolgreich,
  getNutzerbedingungenCommandFehler,
  getNutzerbedingungenCommandSenden,
} from './nutzungsbedingungen.reducer';

@Component({
  selector: 'app-nutzungsbedingungen',
  templateUrl: './nutzungsbedingungen.page.html',
  styleUrl: './nutzungsbedingungen.page.scss',
  imports: [AsyncPipe, DatePipe, IonButton, IonContent, IonFooter, IonIcon, ListFaceComponent, PageHeaderComponent],
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()' },
})
export class NutzungsbedingungenPage {
  /**
   * Declared first because the field initialisers below run in order and already read the store.
   */
  private readonly store = inject(Store);

  readonly bedingungen$ = this.store.select(getBenutzerNutzungsBedingungen);
  readonly laden$ = this.store.select(getBenutzerNutzungsBedingungenLaden);
  readonly ladefehler$ = this.store.select(getBenutzerNutzungsBedingungenFehler);
  readonly commandSenden$ = this.store.select(getNutzerbedingungenCommandSenden);
  readonly commandErfolgreich$ = this.store.select(getNutzerbedingungenCommandErfolgreich);
  readonly commandFehler$ = this.store.select(getNutzerbedingungenCommandFehler);
  readonly akzeptiert$ = this.store.select(getIstAkzeptiert);
  /**
   * A template reaches only members of its component, so the imported function and the icons are
   * repeated as fields.
   */
  readonly parseUtc = parseUtc;
  readonly checkmarkCircle = checkmarkCircle;
  readonly closeCircle = closeCircle;

  /**
   * Hands the helper the same load that entering the page triggers, so a load started by it takes
   * the same path through the store.
   */
  constructor() {
    ladeNachLuecke(() => this.viewWillEnterPage());
  }

  /**
   * Runs through the host listener when Ionic is about to show the page. Ionic can keep a page
   * alive in its navigation stack, so a load in the constructor alone would miss a return to it.
   * The record already in the store stays while the new one loads.
   */
  viewWillEnterPage(): void {
    this.store.dispatch(new ui.BenutzerNutzungsBedingungenLadenUiAction());
  }

  /**
   * Acceptance and refusal share one action and differ only in the flag, here true and in the
   * other method false.
   */
  akzeptieren(): void {
    this.store.dispatch(new ui.NutzungsbedingungenSendenAction(true));
  }

  ablehnen(): void {
    this.store.dispatch(new ui.NutzungsbedingungenSendenAction(false));
  }
}
