import { Browser, OpenOptions } from '@capacitor/browser';

/** Resolves once the in-app browser has opened the address; rejects when it cannot. */
export function openInAppBrowser(
  url: string,
  options: Pick<OpenOptions, 'windowName' | 'presentationStyle'> = {},
): Promise<void> {
  return Browser.open({ ...options, url });
}
