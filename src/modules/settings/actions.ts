import { ImageType, ThemeList, ThemeSettings } from './model';

export const THEME_SETZEN = '[Settings] Theme setzen';
export const THEME_RELOAD_IMAGES = '[Settings] Theme reload images';
export const THEME_REFRESH = '[Settings] Theme refresh';
export const THEME_FILE_GELADEN = '[Settings] Theme File geladen';
export const GET_FILE_ACTION = '[Settings] File laden';
export const GET_FILE_ERFOLGREICH_ACTION = '[Settings] File laden erfolgreich';
export const GET_FILE_FEHLER_ACTION = '[Settings] File laden Fehler';

export class ThemeSetzenAction {
  readonly type = THEME_SETZEN;
  constructor(readonly settings: ThemeSettings | null) {}
}

/** Publishes the stored pictures of the active variant. */
export class ThemeReloadImagesAction {
  readonly type = THEME_RELOAD_IMAGES;
}

/** Loads the tenant's theme again, whatever its version. */
export class ThemeRefreshAction {
  readonly type = THEME_REFRESH;
}

export class ThemeFileGeladenAction {
  readonly type = THEME_FILE_GELADEN;
  constructor(
    readonly themes: ThemeList | null,
    /** Id of the tenant, or the branding code. */
    readonly mandantId: string | null = null,
    readonly forceUpdate = false,
  ) {}
}

export class GetFileAction {
  readonly type = GET_FILE_ACTION;
  constructor(
    /** Id of the tenant, or the branding code. */
    readonly mandantId: string,
    readonly file: string,
    /** Last part of the storage key. */
    readonly key: string | null = null,
    readonly storeLocalstorage = false,
    readonly storeIndexedDb = false,
    readonly appendFileToHeader = false,
    /** The kind of a picture, … */
    readonly imageType: ImageType | null = null,
    /** … and whether it belongs to the variant that becomes active: only such a one is published. */
    readonly isDefault = false,
  ) {}
}

export class GetFileErfolgreichAction {
  readonly type = GET_FILE_ERFOLGREICH_ACTION;
}

export class GetFileFehlerAction {
  readonly type = GET_FILE_FEHLER_ACTION;
  constructor(readonly error: unknown) {}
}
