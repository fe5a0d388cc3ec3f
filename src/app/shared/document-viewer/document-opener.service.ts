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
   * Takes the path of the document (see `apiPath`), its file name and the text shown while it is loaded; also its heading.
   * The name may hold a title as it stands; slashes, which would make folders, are replaced here. A failure is told in a
   * toast unless the screen has a way of its own. The indicator stays until the user sees one or the other.
   */
  open(
    path: string,
    fileName: string,
    message: string,
    {
      titel,
      spinner = 'lines',
      melden = (text) => this.notifications.showMessageWithOk(text),
    }: { titel?: string; spinner?: 'lines' | 'dots'; melden?: (text: string) => unknown } = {},
  ): Promise<void> {
    return this.busy.during({ message, spinner }, async (letGo, done) => {
      try {
        const document = await firstValueFrom(
          this.documents.getDocument(path).pipe(takeUntil(fromEvent(letGo, 'abort'))),
        );
        if (!document?.size) {
          throw new Error('The answer holds no document');
        }
        await showPdf(document, fileName.replace(/[/\\]/g, '-'), this.modals, titel, done);
      } catch {
        await melden('Die Datei konnte nicht geladen werden.');
      }
    });
  }
}
