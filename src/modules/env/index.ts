export * from './app-config';
export * from './azure-ad';
export * from './mobile';
export { EnvironmentOptions } from './model';
export { versions } from './versions';
