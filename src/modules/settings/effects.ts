/*
 * Turns changes of tenant, the start, a refresh and a sign-out into a theme on the page. A list is
 * loaded first and comes back as an action; it is then compared with the record in the device
 * database, a variant is chosen, and one action goes out for each file still needed. Every file
 * that arrives is stored, struck off the record and shown if it belongs to what is active. Several
 * loads may overlap, so each piece of work ends itself once another tenant or brand counts. The
 * global `themeloader` changes the class and the sheets of the page.
 */
import { inject, Injectable } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Action, Store } from '@ngrx/store';
import {
  catchError,
  EMPTY,
  filter,
  from,
  ignoreElements,
  map,
  merge,
  mergeMap,
  MonoTypeOperatorFunction,
  Observable,
  of,
  takeUntil,
  tap,
} from 'rxjs';
import { INIT_APP_ACTION } from '@lumra-app/appstart/actions';
import { AUTH_LOGOUT_ERFOLGREICH } from '@lumra-app/auth';
import { MANDANT_SETZEN } from '@lumra-app/mandant/actions';
import { getMandant } from '@lumra-app/mandant/reducer';
import {
  GET_FILE_ACTION,
  GetFileAction,
  GetFileErfolgreichAction,
  THEME_FILE_GELADEN,
  THEME_REFRESH,
  THEME_RELOAD_IMAGES,
  ThemeFileGeladenAction,
  ThemeSetzenAction,
} from './actions';
import { DeviceDatabase } from './device-database';
import { imageSetters, imageTypes, ThemeList, ThemeSettings } from './model';
import { SettingsProvider } from './settings.provider';
import { readStored, storeInLocalStorage, writeStored } from './storage';
import {
  localstorageKeyAppId,
  localstorageKeySettingsPrefix,
  localstorageKeyThemeSettings,
  localstorageKeyThemesUserSettings,
  themeFileKey,
} from './storage-keys';

/** Which version of a theme the device holds, and the keys of those files that have not arrived yet. */
interface StoredVersion {
  versionId?: string;
  /**
   * Holds the keys of all files before the downloads start and shrinks as they are stored, so that
   * an interrupted load goes on where it stopped.
   */
  missing: (string | null)[];
}

/**
 * One record for each theme, since lists of two tenants may carry the same version id.
 */
function versionKey(themeId: string): string {
  return `${localstorageKeySettingsPrefix}Version::${themeId}`;
}

/** The brand that the app is made for, if any; it stands in for the tenant while none is set. */
function getBrandingCode(): string | undefined {
  // A stored app id goes before the origin of the page. If the mapping lacks it, the result is
  // undefined; the origin is not tried as well.
  return originMappingList[localStorage.getItem(localstorageKeyAppId) || location.origin];
}

/** Loads the theme of each tenant that is set, puts it on the page and keeps its files for the next start. */
@Injectable()
export class SettingsEffects {
  private readonly actions$ = inject(Actions);
  private readonly store = inject(Store);
  private readonly settings = inject(SettingsProvider);
  private readonly database = inject(DeviceDatabase);
  /**
   * Reducers run before effects, so on `MANDANT_SETZEN` this already gives the new tenant.
   */
  private readonly mandant = this.store.selectSignal(getMandant);
  /** Not read from the storage: the pre-boot loader may write a list there after the service has started. */
  private readonly themes = toSignal(this.settings.getThemes(), { requireSync: true });

  /**
   * Without a tenant `loadThemes` ends at once; `resetThemes$` then brings in the brand.
   */
  readonly getThemes$ = createEffect(() => {
    return this.actions$.pipe(
      ofType(MANDANT_SETZEN, INIT_APP_ACTION),
      mergeMap(() => this.loadThemes(this.mandant()?.mandant_id)),
    );
  });

  readonly refreshThemes$ = createEffect(() => {
    return this.actions$.pipe(
      ofType(THEME_REFRESH),
      mergeMap(() => this.loadThemes(this.mandant()?.mandant_id, true)),
    );
  });

  /** The sign-in shows the brand of the app. A tenant that is stored at the start comes back in a moment. */
  readonly resetThemes$ = createEffect(() => {
    return this.actions$.pipe(
      ofType(AUTH_LOGOUT_ERFOLGREICH, INIT_APP_ACTION),
      filter(() => !localStorage.getItem('mandant_id')),
      mergeMap(() => this.loadThemes(getBrandingCode())),
    );
  });

  /** A tenant's stored pictures show at once, also when its theme is unchanged or cannot be loaded. */
  readonly reloadImages$ = createEffect(
    () => {
      return this.actions$.pipe(
        ofType(THEME_RELOAD_IMAGES, MANDANT_SETZEN),
        map(() => this.mandant()?.mandant_id),
        filter((mandantId) => mandantId !== undefined),
        tap((mandantId) => this.settings.reloadImages(mandantId)),
      );
    },
    { dispatch: false },
  );

  readonly getLadeBilder$ = createEffect(() => {
    return this.actions$.pipe(
      ofType<ThemeFileGeladenAction>(THEME_FILE_GELADEN),
      tap(({ themes }) => console.debug('SETTINGS :: ', themes)),
      mergeMap(({ themes, mandantId, forceUpdate }) => {
        // Without a list or an id the loader is called with no class name, and nothing is stored
        // or downloaded.
        if (!themes || !mandantId) {
          themeloader.setThemeClass();
          return EMPTY;
        }
        // A forced update hides the record, so `applyThemes` treats every file as missing and
        // starts a new record.
        return from(this.database.get<StoredVersion>(versionKey(mandantId))).pipe(
          mergeMap((stored) => this.applyThemes(themes, mandantId, forceUpdate ? undefined : stored)),
          this.whileInForce(mandantId),
        );
      }),
    );
  });

  readonly getLadeFile$ = createEffect(() => {
    return this.actions$.pipe(
      ofType<GetFileAction>(GET_FILE_ACTION),
      mergeMap((action) => {
        // Noted before the request, so that `showFile` can tell whether the variant has changed
        // meanwhile.
        const { value } = this.settings.getThemeSettings();
        // Storing comes before showing. If the tenant changes in between, the write still
        // finishes, but the file no longer reaches the page.
        return this.settings.getFile(action.mandantId, action.file).pipe(
          mergeMap((file) => this.storeFile(action, file)),
          tap((file) => this.showFile(action, file, value)),
          map(() => new GetFileErfolgreichAction()),
          this.whileInForce(action.mandantId),
        );
      }),
    );
  });

  private loadThemes(themeId: string | undefined, forceUpdate = false): Observable<ThemeFileGeladenAction> {
    return themeId
      ? this.settings.getTheme(themeId).pipe(
          map((themes) => new ThemeFileGeladenAction(themes, themeId, forceUpdate)),
          this.whileInForce(themeId),
        )
      : EMPTY;
  }

  /** Ends what is done for a theme as soon as another tenant's counts. A failure costs only that work. */
  private whileInForce<T>(themeId: string): MonoTypeOperatorFunction<T> {
    // `select` emits the present tenant on subscription, so work that is already out of date ends
    // before it begins. With t1 in force, setting t2 ends the work for t1; without a tenant the
    // brand's code is compared, and having no brand ends it too.
    const otherTheme$ = this.store.select(getMandant).pipe(
      map((mandant) => mandant?.mandant_id ?? getBrandingCode()),
      filter((current) => current !== themeId),
    );
    return (work$) =>
      work$.pipe(
        takeUntil(otherTheme$),
        catchError((error: unknown) => {
          // Caught inside the inner stream: an error that got out to the effect would end its
          // handling of the actions in progress.
          logFailure(error);
          return EMPTY;
        }),
      );
  }

  private applyThemes(themes: ThemeList, themeId: string, stored?: StoredVersion): Observable<Action> {
    const files = themes.files ?? [];
    const names = themes.names ?? [];
    const active = readStored<ThemeSettings>(localstorageKeyThemeSettings);
    const choices = readStored<Record<string, string>>(localstorageKeyThemesUserSettings) ?? {};
    // The first rule that finds a variant wins: the one last active, the user's choice for the
    // variant's club, a default, the first in the list. With `{"OST":"theme-chosen"}` the second
    // rule takes the variant of club OST whose value is theme-chosen. An empty list gives
    // undefined.
    const theme =
      names.find(({ value }) => value === active?.value) ??
      names.find(({ clubNameShort, value }) => value === choices[clubNameShort]) ??
      names.find(({ isDefault }) => isDefault) ??
      names[0];

    // Pictures of all variants are fetched, so that another one can be chosen later from what is
    // stored. A sheet's key is its file name, a picture's is like `theme-a::logoSVG`; `showFile`
    // relies on that form.
    const all = [
      ...files.map((file) => new GetFileAction(themeId, file, file, false, true, true)),
      ...names.flatMap((variant) =>
        imageTypes
          .filter((imageType) => variant[imageType])
          .map((imageType) => {
            const key = `${variant.value}::${imageType}`;
            return new GetFileAction(
              themeId,
              variant[imageType],
              key,
              false,
              true,
              false,
              imageType,
              variant === theme,
            );
          }),
      ),
    ];
    // A list without a version id never counts as stored, so its files are downloaded each time.
    const isStored = !!themes.versionId && themes.versionId === stored?.versionId;
    // If the record lists only `b.css` as missing, one of four files is requested.
    const downloads = isStored ? all.filter(({ key }) => stored.missing.includes(key)) : all;

    const current = this.themes();
    // The service already holds this very list, so the variant stays as it is and only missing
    // files follow. A forced update cannot end here, as it comes without a record.
    if (isStored && current?.mandantId === themeId && current.versionId === themes.versionId) {
      return of(...downloads);
    }

    if (!isStored) {
      // Started before the downloads are dispatched, because `storeFile` strikes their keys off
      // this record.
      const version: StoredVersion = { versionId: themes.versionId, missing: all.map(({ key }) => key) };
      this.database.set(versionKey(themeId), version).catch(logFailure);
    }
    // The tenant's id goes in with the list, so that the comparison above can tell two lists of
    // the same version apart.
    this.settings.setThemes({ ...themes, mandantId: themeId });
    // A list without variants leaves both the class and the stored choice as they were.
    if (theme) {
      themeloader.setThemeClass(theme.value);
      writeStored(localstorageKeyThemeSettings, theme);
    }
    void this.settings.reloadImages(themeId);

    // Sheets that need no download come from the device. One that cannot be read is skipped, and
    // the stream adds no actions of its own.
    const storedSheets$ = from(files.filter((file) => !downloads.some(({ key }) => key === file))).pipe(
      mergeMap(async (file) => ({ file, sheet: await this.database.get<Blob>(themeFileKey(themeId, file)) })),
      tap(({ file, sheet }) => sheet && themeloader.appendFile(themeId, file, sheet)),
      ignoreElements(),
    );
    return merge(of(...downloads, ...(theme ? [new ThemeSetzenAction(theme)] : [])), storedSheets$);
  }

  /** A file that cannot be kept is still shown; the next start asks for it again. */
  private async storeFile(action: GetFileAction, file: Blob): Promise<Blob> {
    const { mandantId, key } = action;
    try {
      if (action.storeLocalstorage) {
        await storeInLocalStorage(`${localstorageKeySettingsPrefix}File::${key}`, file);
      }
      if (action.storeIndexedDb) {
        await this.database.set(themeFileKey(mandantId, `${key}`), file);
        // Comes after the file is stored, so a failed write leaves the key in `missing`. Reading
        // and writing in one `update` keeps parallel downloads from undoing each other's entries.
        // If no record exists, the new one has no version id and so does not count as stored.
        await this.database.update<StoredVersion>(versionKey(mandantId), (version) => ({
          ...version,
          missing: version?.missing.filter((missing) => missing !== key) ?? [],
        }));
      }
    } catch (error) {
      logFailure(error);
    }
    return file;
  }

  private showFile(action: GetFileAction, blob: Blob, variantBefore: string): void {
    const { mandantId, file, key, appendFileToHeader, imageType, isDefault } = action;
    if (appendFileToHeader) {
      void themeloader.appendFile(mandantId, file, blob);
    }
    // The user may have chosen another variant since the download began.
    const { value } = this.settings.getThemeSettings();
    // While the variant is unchanged, `isDefault` decides. After a change from theme-a to theme-b,
    // the logo is shown only if its key is `theme-b::logoSVG`. Sheets have no image type and stop
    // at the first condition.
    if (imageType && (value === variantBefore ? isDefault : key === `${value}::${imageType}`)) {
      this.settings[imageSetters[imageType]](blob);
    }
  }
}

function logFailure(error: unknown): void {
  console.debug('SETTINGS :: Failed :: ', error);
}
