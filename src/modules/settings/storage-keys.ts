/** Local-storage keys of the theming. The page's pre-boot scripts read and write the same ones. */
export const localstorageKeyThemeSettings = 'LUMRAApp::settings';
export const localstorageKeyThemes = 'LUMRAApp::themes';
export const localstorageKeyThemesDefault = 'LUMRAApp::themes::default';
export const localstorageKeyThemesUserSettings = 'LUMRAApp::themes::usersetting';
export const localstorageKeyAppId = 'LUMRAApp::appid';

/** Begins the key of every theme file, in the device database as in local storage. */
export const localstorageKeySettingsPrefix = 'LUMRAApp::Theme::';
