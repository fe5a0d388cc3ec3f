/** Local-storage keys of the theming. The page's pre-boot scripts read and write the same ones. */
export const localstorageKeyThemeSettings = 'LUMRAApp::settings';
export const localstorageKeyThemes = 'LUMRAApp::themes';
export const localstorageKeyThemesDefault = 'LUMRAApp::themes::default';
export const localstorageKeyThemesUserSettings = 'LUMRAApp::themes::usersetting';
export const localstorageKeyAppId = 'LUMRAApp::appid';

/** Begins the key of every theme file, in the device database as in local storage. */
export const localstorageKeySettingsPrefix = 'LUMRAApp::Theme::';

/** Device-database key of a theme file: `key` is the path of a style sheet, or the variant and kind of a picture. */
export function themeFileKey(themeId: string, key: string): string {
  return `${localstorageKeySettingsPrefix}File::${themeId}::${key}`;
}
