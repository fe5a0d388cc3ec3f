export type { ThemeList, ThemeSettings } from './model';
export { SettingsModule } from './settings.module';
export { SettingsProvider } from './settings.provider';
export * from './storage-keys';
