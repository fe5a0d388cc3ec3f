import { inject, Injectable, signal } from '@angular/core';
import { Store } from '@ngrx/store';
import { firstValueFrom } from 'rxjs';
import { getMandant } from '@lumra-app/mandant/reducer';
import { ImageDataConverter, UuidService } from '@lumra-app/providers';
import { DeviceDatabase } from '@lumra-app/settings/device-database';
import { MyUploadService } from 'app/upload.service';
import { FOTO_PREFIX } from './foto-ids';

/** For so long a photo may be on its way into its form, also in another tab. */
const FRISCH = 3_600_000;

/** A photo that lies on this device. What it belongs to is an entry that names it. */
export interface Foto {
  bildId: string;
  mandant?: string;
  um: number;
  /** Folder of the server. */
  ordner: string;
  /** The id that the server keeps it by, once it has been uploaded. */
  uploadId?: string;
}

/**
 * The photos on this device, from the camera on until no entry needs them any more. Their list lies in the local storage,
 * where it is at hand at once; the pictures are too large for that.
 */
@Injectable({ providedIn: 'root' })
export class FotoAblage {
  private readonly database = inject(DeviceDatabase);
  private readonly uploads = inject(MyUploadService);
  private readonly uuids = inject(UuidService);
  private readonly mandant = inject(Store).selectSignal(getMandant);

  private readonly ablage = signal(leseFotos());
  readonly fotos = this.ablage.asReadonly();
  /** Photos that the device had no room for: they last as long as the app runs. */
  private readonly ohnePlatz = new Map<string, string>();
  private readonly laufend = new Map<string, Promise<string | null>>();

  constructor() {
    // Another window of the browser has taken or sent some.
    window.addEventListener('storage', () => this.ablage.set(leseFotos()));
  }

  /** Also by the id that the server keeps it by. */
  finde(bildId: string): Foto | undefined {
    return this.fotos().find((foto) => foto.bildId === bildId || foto.uploadId === bildId);
  }

  /** Keeps a photo and begins to upload it. Throws if it is none. */
  async ablegen(data: string, ordner: string): Promise<Foto> {
    const datei = new ImageDataConverter(data).dataURItoBlob();
    const bildId = `${FOTO_PREFIX}${this.uuids.generateUUID()}.jpeg`;
    const foto = { bildId, mandant: this.mandant()?.mandant_id, um: Date.now(), ordner };
    this.merken(foto);
    await this.database.set(foto.bildId, data).catch(() => this.ohnePlatz.set(foto.bildId, data));
    void this.hochladen(foto.bildId, datei);
    return foto;
  }

  /** The picture as a data URL. */
  async lesen({ bildId }: Foto): Promise<string | undefined> {
    return this.ohnePlatz.get(bildId) ?? (await this.database.get(bildId));
  }

  /** False for a photo that was on this device, is not on the server and can never be sent. */
  async istLesbar(bildId: string): Promise<boolean> {
    const foto = this.finde(bildId);
    return foto ? !!foto.uploadId || !!(await this.lesen(foto)) : !bildId.startsWith(FOTO_PREFIX);
  }

  /**
   * Gives the id that the server keeps a photo by; null if it cannot be uploaded now. An id that the server gave is given
   * back. Who has to wait for it may have signed out meanwhile, or work for another tenant: nothing may go out with it.
   */
  async hochladen(bildId: string, datei?: Blob): Promise<string | null> {
    const uploadId = await this.uploadIdOf(bildId, datei);
    const foto = this.finde(bildId);
    const istVonHier = foto ? foto.mandant === this.mandant()?.mandant_id : !bildId.startsWith(FOTO_PREFIX);
    return istVonHier ? uploadId : null;
  }

  /** To be called when another user, or nobody, takes the place of this one. */
  alleVerwerfen(): void {
    this.verwerfen(Object.keys(localStorage));
  }

  /** To be called now and then, with the ids in all entries that are still on the device. */
  async aufraeumen(benutzt: readonly string[]): Promise<void> {
    const gespeichert = await this.database.keys().catch(() => []);
    const uebrig = this.fotos().filter(({ bildId, um }) => !benutzt.includes(bildId) && Date.now() - um > FRISCH);
    this.verwerfen([...uebrig.map(({ bildId }) => bildId), ...gespeichert.filter((bildId) => !this.finde(bildId))]);
  }

  private verwerfen(bildIds: readonly string[]): void {
    const weg = bildIds.filter((bildId) => bildId.startsWith(FOTO_PREFIX));
    for (const bildId of weg) {
      localStorage.removeItem(bildId);
      this.ohnePlatz.delete(bildId);
    }
    this.ablage.update((fotos) => fotos.filter(({ bildId }) => !weg.includes(bildId)));
    void this.database.delete(weg).catch(() => undefined);
  }

  wirdHochgeladen(bildId: string): boolean {
    return this.laufend.has(bildId);
  }

  /** A photo is uploaded once: whoever asks meanwhile shares the answer. */
  private uploadIdOf(bildId: string, datei?: Blob): Promise<string | null> {
    const foto = this.finde(bildId);
    if (foto?.uploadId || !bildId.startsWith(FOTO_PREFIX)) {
      return Promise.resolve(foto?.uploadId ?? bildId);
    }
    let laufend = this.laufend.get(bildId);
    if (!laufend) {
      laufend = this.uebertragen(bildId, datei).finally(() => this.laufend.delete(bildId));
      this.laufend.set(bildId, laufend);
    }
    return laufend;
  }

  private async uebertragen(bildId: string, datei?: Blob): Promise<string | null> {
    const foto = this.finde(bildId);
    const data = datei ?? (foto && (await this.lesen(foto)));
    if (!foto || !data) {
      return null;
    }
    try {
      // Always under the same name: an upload whose answer was lost is the same photo.
      const { upload_id } = await firstValueFrom(
        this.uploads.postUpload(
          foto.ordner,
          bildId.slice(FOTO_PREFIX.length),
          typeof data === 'string' ? new ImageDataConverter(data).dataURItoBlob() : data,
        ),
      );
      if (this.finde(bildId)) {
        this.merken({ ...foto, uploadId: upload_id });
      }
      return upload_id;
    } catch {
      return null;
    }
  }

  private merken(foto: Foto): void {
    localStorage.setItem(foto.bildId, JSON.stringify(foto));
    this.ablage.update((fotos) => [...fotos.filter(({ bildId }) => bildId !== foto.bildId), foto]);
  }
}

function leseFotos(): Foto[] {
  return Object.keys(localStorage)
    .filter((key) => key.startsWith(FOTO_PREFIX))
    .map((key) => JSON.parse(localStorage.getItem(key)!) as Foto);
}
