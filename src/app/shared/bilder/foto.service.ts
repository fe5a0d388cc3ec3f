import { Injectable, inject } from '@angular/core';
import { Router } from '@angular/router';
import { App, type RestoredListenerEvent } from '@capacitor/app';
import { Camera, CameraResultType, CameraSource } from '@capacitor/camera';
import { BusyService, ImageDataConverter, NotificationService, UuidService } from '@lumra-app/providers';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { FOTO_SEITE_KEY } from 'app/storage-keys';
import { MyUploadService } from 'app/upload.service';
import { firstValueFrom } from 'rxjs';
import { AnzeigeBild, bildTyp } from 'vrek/components/bild-vorschau';

/**
 * Takes or chooses a photo and uploads it into a folder of the server. Gives the picture under the id that the server
 * keeps it by, or null when the user has cancelled or something has failed; a failure is told to the user.
 */
@Injectable({ providedIn: 'root' })
export class FotoService {
  private readonly busy = inject(BusyService);
  private readonly notifications = inject(NotificationService);
  private readonly rueckfrage = inject(Rueckfrage);
  private readonly uploads = inject(MyUploadService);
  private readonly uuids = inject(UuidService);
  private readonly router = inject(Router);
  /** The page that asks after a restart for its photo, for each folder: a form may lie above a page that has photos too. */
  private readonly seiten = new Map<string, string>();

  async fotoErstellen(folder: string): Promise<AnzeigeBild | null> {
    return this.fotoHochladen(await this.foto(CameraSource.Camera, folder), folder);
  }

  async fotoAuswaehlen(folder: string): Promise<AnzeigeBild | null> {
    return this.fotoHochladen(await this.foto(CameraSource.Photos, folder), folder);
  }

  /**
   * The photo that was being taken on this page when Android ended the app. A page that asks for it each time it is entered
   * is opened again after such a restart; a form in a dialog names the page that it can be opened as.
   */
  async fotoNachNeustart(folder: string, seite = this.router.url): Promise<AnzeigeBild | null> {
    this.seiten.set(folder, seite);
    if (localStorage.getItem(FOTO_SEITE_KEY) !== this.router.url) {
      return null;
    }
    localStorage.removeItem(FOTO_SEITE_KEY);
    const { data } = await new Promise<RestoredListenerEvent>((resolve) => {
      const listener = App.addListener('appRestoredResult', (result) => {
        void listener.then((handle) => handle.remove());
        resolve(result);
      });
    });
    return this.fotoHochladen(data?.dataUrl, folder);
  }

  private async fotoHochladen(data: string | undefined, folder: string): Promise<AnzeigeBild | null> {
    if (!data) {
      return null;
    }
    try {
      const file = new ImageDataConverter(data).dataURItoBlob();
      const bildId = await this.hochladen(folder, file);
      return bildId ? { bildId, data, type: bildTyp(bildId) } : null;
    } catch {
      await this.notifications.showError('Das Bild konnte nicht gelesen werden. Bitte nimm es noch einmal auf.');
      return null;
    }
  }

  /** Gives up only when the user does: what the photo showed may be gone by now. */
  private async hochladen(folder: string, file: Blob): Promise<string | null> {
    for (;;) {
      try {
        const { upload_id } = await this.busy.during({ message: 'Das Bild wird hochgeladen', spinner: 'dots' }, () =>
          firstValueFrom(this.uploads.postUpload(folder, `${this.uuids.generateUUID()}.jpeg`, file)),
        );
        return upload_id;
      } catch {
        const { role } = await this.rueckfrage.stellen(
          {
            header: 'Foto',
            backdropDismiss: false,
            buttons: [{ text: 'Verwerfen', role: 'cancel' }, 'Erneut versuchen'],
          },
          ['Das Bild konnte ', 'nicht hochgeladen', ' werden. Bitte prüfe die Verbindung.'],
        );
        if (role === 'cancel') {
          return null;
        }
      }
    }
  }

  private async foto(source: CameraSource, folder: string): Promise<string | undefined> {
    const seite = this.seiten.get(folder);
    if (seite) {
      localStorage.setItem(FOTO_SEITE_KEY, seite);
    }
    try {
      const photo = await Camera.getPhoto({
        quality: 90,
        allowEditing: false,
        resultType: CameraResultType.DataUrl,
        source,
        webUseInput: true,
      });
      return photo.dataUrl;
    } catch (error) {
      // The bridge reports a cancelled camera as an error too, and tells it apart by its text alone.
      if (!/cancel/i.test(`${error}`)) {
        await this.notifications.showError(
          'Das Foto konnte nicht übernommen werden. Bitte prüfe, ob die App auf Kamera und Fotos zugreifen darf.',
        );
      }
      return undefined;
    } finally {
      localStorage.removeItem(FOTO_SEITE_KEY);
    }
  }
}
