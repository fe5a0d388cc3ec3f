import { Injectable, inject } from '@angular/core';
import { Router } from '@angular/router';
import { App, type RestoredListenerEvent } from '@capacitor/app';
import { Camera, CameraResultType, CameraSource } from '@capacitor/camera';
import { AuthService } from '@lumra-app/auth';
import { BusyService, NotificationService } from '@lumra-app/providers';
import { FOTO_SEITE_KEY, LOST_COMMAND_KEY } from 'app/storage-keys';
import { AnzeigeBild, bildTyp } from 'vrek/components/bild-vorschau';
import { FotoAblage } from './foto-ablage';

/** In a dead network an upload may stay open for minutes. So long the user waits for it after taking a photo, … */
const GEDULD = 5000;
/** … and so long when the form is sent, which needs it. */
const SENDE_GEDULD = 60_000;

/**
 * Takes or chooses a photo, keeps it on the device and uploads it into a folder of the server. Gives the picture at once,
 * under an id of this device, or null when the user has cancelled or something has failed; a failure is told to the user.
 */
@Injectable({ providedIn: 'root' })
export class FotoService {
  private readonly ablage = inject(FotoAblage);
  private readonly auth = inject(AuthService);
  private readonly busy = inject(BusyService);
  private readonly notifications = inject(NotificationService);
  private readonly router = inject(Router);
  /** The page that asks after a restart for its photo, for each folder: a form may lie above a page that has photos too. */
  private readonly seiten = new Map<string, string>();

  async fotoErstellen(ordner: string): Promise<AnzeigeBild | null> {
    return this.ablegen(await this.foto(CameraSource.Camera, ordner), ordner);
  }

  async fotoAuswaehlen(ordner: string): Promise<AnzeigeBild | null> {
    return this.ablegen(await this.foto(CameraSource.Photos, ordner), ordner);
  }

  /**
   * The photo that was being taken on this page when Android ended the app. A page that asks for it each time it is entered
   * is opened again after such a restart; a form in a dialog names the page that it can be opened as.
   */
  async fotoNachNeustart(ordner: string, seite = this.router.url): Promise<AnzeigeBild | null> {
    this.seiten.set(ordner, seite);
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
    return this.ablegen(data?.dataUrl, ordner);
  }

  /**
   * For a form that sends its photos together with its text: the ids that the server keeps them by, in the same order. What
   * is missing there is uploaded now. Null if that does not work: the user hears of it, and the form stays as it is.
   */
  async hochladen(bildIds: readonly string[], titel: string): Promise<string[] | null> {
    const hiesige = bildIds.filter((bildId) => this.ablage.finde(bildId));
    const uploadIds = await binnen(SENDE_GEDULD, Promise.all(bildIds.map((bildId) => this.ablage.hochladen(bildId))));
    if (uploadIds?.every((uploadId) => uploadId !== null)) {
      return uploadIds;
    }
    if (!hiesige.every((bildId) => this.ablage.finde(bildId))) {
      return null; // signed out: whoever is here by now must not hear of it
    }
    if (!this.auth.hasValidToken()) {
      sessionStorage.setItem(LOST_COMMAND_KEY, 'true');
    }
    const lesbar = await Promise.all(bildIds.map((bildId) => this.ablage.istLesbar(bildId)));
    await this.notifications.showError(
      lesbar.includes(false)
        ? 'Ein Foto ist auf diesem Gerät nicht mehr zu lesen. Bitte entferne es und nimm es noch einmal auf.'
        : 'Die Fotos konnten nicht hochgeladen werden. Bitte prüfe die Verbindung und versuche es erneut.',
      titel,
    );
    return null;
  }

  private async ablegen(data: string | undefined, ordner: string): Promise<AnzeigeBild | null> {
    if (!data) {
      return null;
    }
    try {
      const { bildId } = await this.ablage.ablegen(data, ordner);
      void this.busy.during({ message: 'Das Bild wird hochgeladen', spinner: 'dots' }, () =>
        binnen(GEDULD, this.ablage.hochladen(bildId)),
      );
      return { bildId, data, type: bildTyp(bildId) };
    } catch {
      await this.notifications.showError('Das Bild konnte nicht gelesen werden. Bitte nimm es noch einmal auf.');
      return null;
    }
  }

  private async foto(source: CameraSource, ordner: string): Promise<string | undefined> {
    const seite = this.seiten.get(ordner);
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

/** Gives nothing if the work takes longer; it goes on all the same. */
function binnen<T>(milliseconds: number, work: Promise<T>): Promise<T | undefined> {
  return Promise.race([work, new Promise<undefined>((resolve) => setTimeout(resolve, milliseconds))]);
}
