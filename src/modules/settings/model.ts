/** One look of the app. In a theme list the picture paths are relative to the folder of that list. */
export interface ThemeSettings {
  /** The variant's class on the page body, and its identity. */
  value: string;
  title: string;
  color: string;
  loginBackground: string;
  updateBackground: string;
  logoSVG: string;
  logoHeaderSVG: string;
  loadingBackground: string;
  clubName: string;
  /** Key of the user's choice: one variant is remembered for each club. */
  clubNameShort: string;
  statusBarDarkText: boolean;
  statusBarBackgroundColorByHex?: string;
  isDefault?: boolean;
}

/** The file "themes.json" of a tenant, a brand or the app itself. */
export interface ThemeList {
  versionId?: string;
  files?: string[];
  names?: ThemeSettings[];
  /** Whose list it is; written when the list is stored, absent in the app's own list. */
  mandantId?: string;
}

export const defaultSettings: ThemeSettings = {
  value: 'theme-lumra-hell',
  title: 'LUMRA-APP Hell',
  color: '#455a64',
  loginBackground: '../assets/mandanten/default/images/loginbackground.jpg',
  updateBackground: '../assets/mandanten/default/images/update-background.jpg',
  logoSVG: 'assets/mandanten/default/images/logo.svg',
  logoHeaderSVG: 'assets/mandanten/default/images/logo-header.svg',
  loadingBackground: 'assets/mandanten/default/images/loadingbackground.jpg',
  clubName: 'Halvent',
  clubNameShort: 'Halvent',
  statusBarDarkText: false,
};

/** The pictures of a variant, each with the operation of the settings service that publishes it. */
export const imageSetters = {
  loginBackground: 'setImageLoginBackground',
  updateBackground: 'setImageUpdateBackground',
  logoSVG: 'setImageLogoSVG',
  logoHeaderSVG: 'setImageLogoHeaderSVG',
  loadingBackground: 'setImageLoadingBackground',
} as const;

export type ImageType = keyof typeof imageSetters;

export const imageTypes = Object.keys(imageSetters) as ImageType[];
