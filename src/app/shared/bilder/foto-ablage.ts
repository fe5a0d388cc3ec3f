import { computed, inject, Injectable, signal } from '@angular/core';
import { Action, Store } from '@ngrx/store';
import { firstValueFrom } from 'rxjs';
import { getMandant } from '@lumra-app/mandant/reducer';
import { ImageDataConverter, UuidService } from '@lumra-app/providers';
import { DeviceDatabase } from '@lumra-app/settings/device-database';
import { MyUploadService } from 'app/upload.service';
import { Fenster } from '../formular/fenster.service';

/** Tells the id of a photo on this device from one that the server gave. */
const PREFIX = 'foto:';
/** For so long a photo may be on its way into its form, also in another tab. */
const FRISCH = 3_600_000;

/** A photo that lies on this device, because its form has not been sent or the server does not show it yet. */
export interface Foto {
  bildId: string;
  mandant?: string;
  um: number;
  /** Folder of the server. */
  ordner: string;
  /** The id that the server keeps it by, once it has been uploaded. */
  uploadId?: string;
  /** The window in which it was taken or sent last. */
  fenster?: string;
  /** How the user is told of it, … */
  titel?: string;
  /** … and the page that attaches it by a command of its own; any other photo goes out with the text of its form. */
  seite?: string;
  /** That command, with this photo's id: a later run of the app sends it without the page. */
  befehl?: Action;
  /** The server has taken that command. */
  angenommen?: boolean;
  /** But has refused it since, or something else: it is sent again when the user wants that. */
  istAbgelehnt?: boolean;
  /** And has not refused it since: what its list does not have, somebody has taken away again. */
  istSicher?: boolean;
}

/**
 * The photos on this device, from the camera on until their form has been sent or has given them up. Their list lies in
 * the local storage, where it is at hand at once; the pictures are too large for that.
 */
@Injectable({ providedIn: 'root' })
export class FotoAblage {
  private readonly database = inject(DeviceDatabase);
  private readonly fenster = inject(Fenster);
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

  /** Those that go to their record one by one and have not arrived there. */
  readonly wartende = computed(() => this.fotos().filter(({ seite, angenommen }) => seite && !angenommen));

  /** Also by the id that the server keeps it by. */
  finde(bildId: string): Foto | undefined {
    return this.fotos().find((foto) => foto.bildId === bildId || foto.uploadId === bildId);
  }

  /** Keeps a photo and begins to upload it. Throws if it is none. */
  async ablegen(data: string, ordner: string): Promise<Foto> {
    const datei = new ImageDataConverter(data).dataURItoBlob();
    const bildId = `${PREFIX}${this.uuids.generateUUID()}.jpeg`;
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
    return foto ? !!foto.uploadId || !!(await this.lesen(foto)) : !bildId.startsWith(PREFIX);
  }

  /** The server does not have it yet, or does not show it yet. */
  istUnterwegs(bildId: string): boolean {
    const foto = this.finde(bildId);
    return !!foto && (!foto.uploadId || !!foto.seite);
  }

  /**
   * Gives the id that the server keeps a photo by; null if it cannot be uploaded now. An id that the server gave is given
   * back. Who has to wait for it may have signed out meanwhile, or work for another tenant: nothing may go out with it.
   */
  async hochladen(bildId: string, datei?: Blob): Promise<string | null> {
    const uploadId = await this.uploadIdOf(bildId, datei);
    const foto = this.finde(bildId);
    const istVonHier = foto ? foto.mandant === this.mandant()?.mandant_id : !bildId.startsWith(PREFIX);
    return istVonHier ? uploadId : null;
  }

  aendern(bildId: string, aenderung: Partial<Foto>): void {
    const foto = this.finde(bildId);
    if (foto) {
      this.merken({ ...foto, ...aenderung });
    }
  }

  /** Their form has given them up, or no longer needs them since the server has them. */
  verwerfen(bildIds: readonly string[]): void {
    const weg = bildIds.filter((bildId) => bildId.startsWith(PREFIX));
    for (const bildId of weg) {
      localStorage.removeItem(bildId);
      this.ohnePlatz.delete(bildId);
    }
    this.ablage.update((fotos) => fotos.filter(({ bildId }) => !weg.includes(bildId)));
    void this.database.delete(weg).catch(() => undefined);
  }

  /** To be called when another user, or nobody, takes the place of this one. */
  alleVerwerfen(): void {
    this.verwerfen(Object.keys(localStorage));
  }

  /** To be called at the start, with the ids in all entries that are still on the device. */
  async aufraeumen(benutzt: readonly string[]): Promise<void> {
    const gespeichert = await this.database.keys().catch(() => []);
    const uebrig = this.fotos().filter(
      ({ bildId, um, seite, angenommen }) =>
        !benutzt.includes(bildId) && !(seite && !angenommen) && Date.now() - um > FRISCH,
    );
    this.verwerfen([...uebrig.map(({ bildId }) => bildId), ...gespeichert.filter((bildId) => !this.finde(bildId))]);
  }

  /** A photo is uploaded once: whoever asks meanwhile shares the answer. */
  private uploadIdOf(bildId: string, datei?: Blob): Promise<string | null> {
    const foto = this.finde(bildId);
    if (foto?.uploadId || !bildId.startsWith(PREFIX)) {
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
          bildId.slice(PREFIX.length),
          typeof data === 'string' ? new ImageDataConverter(data).dataURItoBlob() : data,
        ),
      );
      this.aendern(bildId, { uploadId: upload_id });
      return upload_id;
    } catch {
      return null;
    }
  }

  private merken(eintrag: Foto): void {
    const foto = { ...eintrag, fenster: this.fenster.id };
    localStorage.setItem(foto.bildId, JSON.stringify(foto));
    this.ablage.update((fotos) =>
      fotos.some(({ bildId }) => bildId === foto.bildId)
        ? fotos.map((each) => (each.bildId === foto.bildId ? foto : each))
        : [...fotos, foto],
    );
  }
}

function leseFotos(): Foto[] {
  return Object.keys(localStorage)
    .filter((key) => key.startsWith(PREFIX))
    .map((key) => JSON.parse(localStorage.getItem(key)!) as Foto)
    .sort((a, b) => a.um - b.um);
}
