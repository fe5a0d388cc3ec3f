/*
 * Turns scans into requests to the server: one to check the certificate and, until it is known to
 * have arrived, one to log the scanning device. Both effects draw on `scans$`, which lets nothing
 * through without a code or without access. They dispatch further actions instead of calling the
 * server themselves. The settings come with the scan action, whereas access, scan number and log
 * state are read from the store at the moment of the scan.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { filter, map } from 'rxjs';
import { PostSchreibeScannerlogAction } from '@lumra-app/clients/benutzerverwaltung';
import { PostCoronaCertValidationAction } from '@lumra-app/clients/einlasskontrolle';
import { NO_MOBILE_DEVICE, ScannerServiceProvider } from '@lumra-app/providers';
import { getZugriffEinlasskontrolle } from 'app/navi/navi.reducer';
import * as ui from './einlasskontrolle.actions.ui';
import { EinlasskontrolleModi, Pruefung } from './einlasskontrolle.besucher';
import { getIsScannerLogged, getPageState } from './einlasskontrolle.reducer';

@Injectable()
export class EinlasskontrollePageUiEffects {
  private readonly store = inject(Store);
  private readonly scanner = inject(ScannerServiceProvider);
  private readonly zugriff = this.store.selectSignal(getZugriffEinlasskontrolle);
  private readonly page = this.store.selectSignal(getPageState);
  /**
   * Read anew at each scan, so the log is sent again until the store reports it done. Two quick
   * scans before that send it twice.
   */
  private readonly isScannerLogged = this.store.selectSignal(getIsScannerLogged);

  /**
   * Has to stand above the effects, because `createEffect` calls its function at once, while the
   * fields are still being set up.
   */
  private readonly scans$ = inject(Actions).pipe(
    ofType<ui.QrScanUiAction>(ui.QR_SCAN_UI),
    filter(({ payload }) => !!payload && !!this.zugriff()),
  );

  /**
   * NgRx runs the reducers before the effects, so `scan` already counts the code being sent. Each
   * request gets an object of its own, even for a repeated scan number, because `antworten` and
   * `verlieren` look for that very object in `resultLaden`. A later scan does not cancel the
   * request of an earlier one. The log is asked for only if the setting wants it and the access
   * allows it.
   */
  readonly qrScan$ = createEffect(() =>
    this.scans$.pipe(
      map(
        ({ payload, modus, demoModus, iterator, protokollierungAktiv, stichprobeImmerAktiv }) =>
          new PostCoronaCertValidationAction(
            {
              qr_code: payload,
              test_erlaubt: modus === EinlasskontrolleModi.DREI_G || modus === EinlasskontrolleModi.ZWEI_G_PLUS,
              demo_modus: demoModus,
              demo_index: iterator,
              protokoll_aktiv: protokollierungAktiv && !!this.zugriff()?.ist_protokollierung_aktivierbar,
              immer_stichprobe: stichprobeImmerAktiv,
            },
            { scan: this.page().scan } satisfies Pruefung,
          ),
      ),
    ),
  );

  /** Tells the server once which device scans here. */
  readonly logScanner$ = createEffect(() =>
    this.scans$.pipe(
      filter(({ demoModus }) => !demoModus && !this.isScannerLogged()),
      map(() => this.scanner.getDeviceId()),
      filter((device_id) => device_id !== NO_MOBILE_DEVICE),
      map((device_id) => new PostSchreibeScannerlogAction({ device_id, zeitpunkt_utc: new Date().toISOString() })),
    ),
  );
}
