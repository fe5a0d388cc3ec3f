import { AbstractSecurityStorage } from 'angular-auth-oidc-client';

/** Where the identity client keeps its records, so that a sign-in survives a restart of the app. */
export class LocalStorageStorageService implements AbstractSecurityStorage {
  read(key: string): string | null {
    return localStorage.getItem(key);
  }

  write(key: string, value: string): void {
    localStorage.setItem(key, value);
  }

  remove(key: string): void {
    localStorage.removeItem(key);
  }

  clear(): void {
    localStorage.clear();
  }
}
