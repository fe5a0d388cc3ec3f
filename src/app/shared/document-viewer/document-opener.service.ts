import { Injectable, inject } from '@angular/core';
import { ModalController } from '@ionic/angular/modal-controller';
import { BusyService, DocumentService, NotificationService } from '@lumra-app/providers';
import { firstValueFrom, fromEvent, takeUntil } from 'rxjs';
import { showPdf } from './show-pdf';

/** Downloads a document of the server and shows it. */
@Injectable({ providedIn: 'root' })
export class DocumentOpener {
  private readonly busy = inject(BusyService);
  private readonly documents = inject(DocumentService);
  private readonly modals = inject(ModalController);
  private readonly notifications = inject(NotificationService);

  /**
   * Takes the path of the document (see `apiPath`), its file name, the text shown while it is loaded and its heading. The name may
   * hold a title as it stands; slashes, which would make folders, are replaced here.
   */
  async open(path: string, fileName: string, message: string, titel?: string): Promise<void> {
    try {
      const document = await this.busy.during({ message, spinner: 'lines' }, (letGo) =>
        firstValueFrom(this.documents.getDocument(path).pipe(takeUntil(fromEvent(letGo, 'abort')))),
      );
      if (!document?.size) {
        throw new Error('The answer holds no document');
      }
      await showPdf(document, fileName.replace(/[/\\]/g, '-'), this.modals, titel);
    } catch {
      await this.notifications.showMessageWithOk('Die Datei konnte nicht geladen werden.');
    }
  }
}
