import { HttpBackend, HttpClient, HttpErrorResponse } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { DomSanitizer, SafeUrl } from '@angular/platform-browser';
import { Store } from '@ngrx/store';
import { BehaviorSubject, catchError, concatMap, defer, EMPTY, map, Observable, of, tap } from 'rxjs';
import { EnvironmentOptions } from '@lumra-app/env';
import { ThemeSetzenAction } from './actions';
import { DeviceDatabase } from './device-database';
import { defaultSettings, ImageType, imageSetters, imageTypes, ThemeList, ThemeSettings } from './model';
import { readStored, writeStored } from './storage';
import {
  localstorageKeyThemes,
  localstorageKeyThemesDefault,
  localstorageKeyThemeSettings,
  localstorageKeyThemesUserSettings,
  themeFileKey,
} from './storage-keys';
import { THEME_TYPE, THEME_URL } from './variables';

const defaultFolder = '/assets/mandanten/default/';

/** The one owner of the theme while the app runs: the active variant, the theme list and the pictures. */
@Injectable({ providedIn: 'root' })
export class SettingsProvider {
  private readonly store = inject(Store);
  private readonly sanitizer = inject(DomSanitizer);
  private readonly database = inject(DeviceDatabase);
  private readonly themeUrl = inject(THEME_URL);
  private readonly themeType = inject(THEME_TYPE);
  private readonly release = inject(EnvironmentOptions).version?.versionLong;
  /** Past the interceptors: the theme store is open to all and gets neither token nor tenant. */
  private readonly http = new HttpClient(inject(HttpBackend));

  private themeSettings = readStored<ThemeSettings>(localstorageKeyThemeSettings) ?? defaultSettings;
  private readonly activeTheme = new BehaviorSubject<ThemeSettings | null>(this.themeSettings);
  private readonly themes = new BehaviorSubject(readStored<ThemeList>(localstorageKeyThemes));
  private readonly images: Record<ImageType, BehaviorSubject<string | null>> = {
    loginBackground: new BehaviorSubject<string | null>(null),
    updateBackground: new BehaviorSubject<string | null>(null),
    logoSVG: new BehaviorSubject<string | null>(null),
    logoHeaderSVG: new BehaviorSubject<string | null>(null),
    loadingBackground: new BehaviorSubject<string | null>(null),
  };
  /** Per tenant id or branding code: whether its list came from the theme store, or is the app's own. */
  private readonly isOnlineTheme = new Map<string, boolean>();
  private imageReloads = 0;

  constructor() {
    this.store.dispatch(new ThemeSetzenAction(this.themeSettings));
    const mandantId = this.themes.value?.mandantId;
    if (mandantId) {
      void this.reloadImages(mandantId);
    }
  }

  getThemeDefault(): Observable<ThemeSettings> {
    return of(defaultSettings);
  }

  getActiveTheme(): Observable<ThemeSettings | null> {
    return this.activeTheme.asObservable();
  }

  /** Leaves the body class alone: who changes the variant sets it as well. */
  setActiveTheme(theme: ThemeSettings | null): void {
    if (theme) {
      const choices = readStored<Record<string, string>>(localstorageKeyThemesUserSettings);
      writeStored(localstorageKeyThemeSettings, theme);
      writeStored(localstorageKeyThemesUserSettings, { ...choices, [theme.clubNameShort]: theme.value });
    } else {
      localStorage.removeItem(localstorageKeyThemeSettings);
    }
    this.activeTheme.next(theme);
    this.store.dispatch(new ThemeSetzenAction(theme));
  }

  /** Publishes the variant that is stored as the active one. */
  reloadThemeSettings(): void {
    this.themeSettings = readStored<ThemeSettings>(localstorageKeyThemeSettings) ?? defaultSettings;
    this.activeTheme.next(this.themeSettings);
  }

  getThemeSettings(): ThemeSettings {
    return this.themeSettings;
  }

  getThemes(): Observable<ThemeList | null> {
    return this.themes.asObservable();
  }

  setThemes(themes: ThemeList): void {
    writeStored(localstorageKeyThemes, themes);
    this.themes.next(themes);
  }

  reloadThemes(): void {
    this.themes.next(readStored<ThemeList>(localstorageKeyThemes));
  }

  /** Publishes the pictures that are stored for the active variant, and none where nothing is stored. */
  async reloadImages(mandantId?: string): Promise<void> {
    this.reloadThemeSettings();
    const { value } = this.themeSettings;
    const reload = ++this.imageReloads;
    await Promise.all(
      imageTypes.map(async (imageType) => {
        const picture = mandantId && (await this.database.get<Blob>(themeFileKey(mandantId, `${value}::${imageType}`)));
        if (reload === this.imageReloads) {
          this[imageSetters[imageType]](picture || null);
        }
      }),
    );
  }

  setImageLoginBackground(picture: Blob | null): void {
    this.publish('loginBackground', picture);
  }

  setImageUpdateBackground(picture: Blob | null): void {
    this.publish('updateBackground', picture);
  }

  setImageLogoSVG(picture: Blob | null): void {
    this.publish('logoSVG', picture);
  }

  setImageLogoHeaderSVG(picture: Blob | null): void {
    this.publish('logoHeaderSVG', picture);
  }

  setImageLoadingBackground(picture: Blob | null): void {
    this.publish('loadingBackground', picture);
  }

  getLoginBackground(): Observable<string | null> {
    return this.images.loginBackground.asObservable();
  }

  getUpdateBackground(): Observable<string | null> {
    return this.images.updateBackground.asObservable();
  }

  getLogoSVG(): Observable<SafeUrl | null> {
    return this.trusted('logoSVG');
  }

  getLogoSVGUnsafe(): Observable<string | null> {
    return this.images.logoSVG.asObservable();
  }

  getLogoHeaderSVG(): Observable<SafeUrl | null> {
    return this.trusted('logoHeaderSVG');
  }

  getLoadingBackground(): Observable<SafeUrl | null> {
    return this.trusted('loadingBackground');
  }

  /**
   * Loads the theme list of a tenant or a brand, else the app's own. Gives null when there is neither, and nothing when
   * the theme store cannot be reached or answers nonsense: then the page keeps its theme.
   */
  getTheme(mandantId: string): Observable<ThemeList | null> {
    return defer(() => {
      const onlineUrl = `${this.themeUrl}/${encodeURIComponent(mandantId)}/${this.themeType}/themes.json`;
      console.log('onlineUrl', onlineUrl);
      return this.loadThemeList(onlineUrl);
    }).pipe(
      tap((themes) => this.isOnlineTheme.set(mandantId, themes !== null)),
      concatMap((themes) =>
        themes
          ? of(themes)
          : this.loadThemeList(`${defaultFolder}themes.json`).pipe(
              // Each release can change the app's own look, and its versions are not those of the theme store.
              map((own) => own && { ...own, versionId: `${this.release} ${own.versionId}` }),
            ),
      ),
      tap((themes) => {
        if (!themes) {
          this.resetTheme();
        }
      }),
    );
  }

  /** Loads a theme file from where the list of its tenant or brand came from. */
  getFile(mandantId: string, file: string): Observable<Blob> {
    return defer(() => {
      const folder =
        this.isOnlineTheme.get(mandantId) === false
          ? defaultFolder
          : `${this.themeUrl}/${encodeURIComponent(mandantId)}/${this.themeType}/`;
      return this.http.get(folder + file, { responseType: 'blob' });
    }).pipe(catchError(() => EMPTY));
  }

  private loadThemeList(url: string): Observable<ThemeList | null> {
    return this.http.get(`${url}?${Date.now()}`, { responseType: 'text' }).pipe(
      concatMap((text) => {
        const themes: unknown = JSON.parse(text);
        return themes && typeof themes === 'object' ? of(themes) : EMPTY;
      }),
      catchError((error: unknown) => (error instanceof HttpErrorResponse && error.status === 404 ? of(null) : EMPTY)),
    );
  }

  private resetTheme(): void {
    console.debug('THEME::KEIN ONLINE THEME');
    this.setActiveTheme(null);
    void this.reloadImages();
    const themes = localStorage.getItem(localstorageKeyThemesDefault);
    if (themes) {
      localStorage.setItem(localstorageKeyThemes, themes);
    } else {
      localStorage.removeItem(localstorageKeyThemes);
    }
    this.reloadThemes();
  }

  private publish(imageType: ImageType, picture: Blob | null): void {
    const image = this.images[imageType];
    const former = image.value;
    image.next(picture && URL.createObjectURL(picture));
    if (former) {
      URL.revokeObjectURL(former);
    }
  }

  private trusted(imageType: ImageType): Observable<SafeUrl | null> {
    return this.images[imageType].pipe(map((url) => url && this.sanitizer.bypassSecurityTrustUrl(url)));
  }
}
