import { Injectable, inject } from '@angular/core';
import { App } from '@capacitor/app';
import { LiveUpdate } from '@capawesome/capacitor-live-update';
import { EnvironmentOptions } from '@lumra-app/env';
import { compareVersions } from 'compare-versions';

/** A web bundle that lies ready on the downloads store. */
export interface WebBundle {
  version: string;
  url: string;
  /** SHA-256 of the file, in hex digits. */
  checksum: string;
}

const ALGORITHM = { name: 'RSASSA-PKCS1-v1_5', hash: 'SHA-256' };

/**
 * Replaces the web bundle inside the installed app. The downloads store holds, in the app's folder, the bundle as
 * "web-<version>.zip" and its record "web.json" with `version`, `checksum` and `signature`. The signature is made with
 * the key that belongs to the stage's public one:
 *
 *     printf '%s %s %s' "$app_id" "$version" "$checksum" | openssl dgst -sha256 -sign key.pem | base64 -w0
 */
@Injectable({ providedIn: 'root' })
export class LiveUpdateService {
  private readonly env = inject(EnvironmentOptions);

  /** Gives the newest bundle, or null when the app runs it already or the stage has no live update. */
  async available(): Promise<WebBundle | null> {
    const publicKey = this.env.mobile.liveUpdatePublicKey;
    const { downloadsBaseUrl } = this.env.appConfig;
    if (!publicKey || !downloadsBaseUrl.startsWith('https://')) {
      return null;
    }
    const { id } = await App.getInfo();
    const answer = await fetch(`${downloadsBaseUrl}/${id}/web.json`, { cache: 'no-cache' });
    if (answer.status === 404) {
      return null;
    }
    const { version, checksum, signature } = await answer.json();
    if (compareVersions(version, this.env.version!.version) <= 0) {
      return null;
    }
    if (!(await isSigned(`${id} ${version} ${checksum}`, signature, publicKey))) {
      throw new Error('The signature of the web bundle is wrong');
    }
    return { version, checksum, url: `${downloadsBaseUrl}/${id}/web-${version}.zip` };
  }

  /** Reports the share that has arrived; from 1 on the bundle is tested and unpacked. */
  async download({ version, checksum, url }: WebBundle, progressed: (progress: number) => void): Promise<void> {
    const { bundleIds } = await LiveUpdate.getDownloadedBundles();
    if (!bundleIds.includes(version)) {
      const listener = await LiveUpdate.addListener('downloadBundleProgress', ({ progress }) => progressed(progress));
      try {
        await LiveUpdate.downloadBundle({ bundleId: version, checksum, url });
      } finally {
        await listener.remove();
      }
    }
    await LiveUpdate.setNextBundle({ bundleId: version });
  }

  /** Starts the app anew with the bundle that was downloaded last. */
  reload(): Promise<void> {
    return LiveUpdate.reload();
  }
}

async function isSigned(text: string, signature: string, publicKey: string): Promise<boolean> {
  const key = await crypto.subtle.importKey(
    'spki',
    bytes(publicKey.replace(/-----[A-Z ]+-----/g, '')),
    ALGORITHM,
    false,
    ['verify'],
  );
  return crypto.subtle.verify(ALGORITHM, key, bytes(signature), new TextEncoder().encode(text));
}

function bytes(base64: string): Uint8Array<ArrayBuffer> {
  return Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
}
