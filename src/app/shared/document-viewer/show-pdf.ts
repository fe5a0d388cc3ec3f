import { FileOpener } from '@capacitor-community/file-opener';
import { Capacitor } from '@capacitor/core';
import { Directory, Filesystem } from '@capacitor/filesystem';
import type { ModalController } from '@ionic/angular';
import { readDataUrl, saveFile } from '@lumra-app/providers';

/** Where a phone keeps the documents for the apps that show them. */
const FOLDER = 'dokumente';

/**
 * Shows a downloaded document: on a phone in the app that the phone has for it, in a browser in the PDF viewer. An iPhone
 * answers only when its user has closed the document; `handedOver` is called before that.
 */
export async function showPdf(
  document: Blob,
  shareFileName: string,
  modalController: ModalController,
  titel = shareFileName,
  handedOver?: () => void,
): Promise<void> {
  const isPdf = /\.pdf$/i.test(shareFileName);
  if (Capacitor.isNativePlatform()) {
    const [, data] = (await readDataUrl(document)).split(',');
    const { uri } = await Filesystem.writeFile({
      // Titles are part of the name: they may make folders, but not leave this one.
      path: [FOLDER, ...shareFileName.split('/').filter((segment) => !['', '.', '..'].includes(segment))].join('/'),
      data,
      directory: Directory.Cache,
      recursive: true,
    });
    handedOver?.();
    // The opener finds no type of its own for names with umlauts or blanks.
    await FileOpener.open({ filePath: uri, contentType: isPdf ? 'application/pdf' : document.type });
  } else if (isPdf) {
    const { DocumentViewerComponent } = await import('./document-viewer.component');
    const modal = await modalController.create({
      component: DocumentViewerComponent,
      componentProps: { file: document, shareFileName, titel },
      cssClass: 'ganz',
      htmlAttributes: { 'aria-label': titel },
    });
    await modal.present();
  } else {
    saveFile(document, shareFileName);
  }
}

export async function deleteShownDocuments(): Promise<void> {
  if (Capacitor.isNativePlatform()) {
    await Filesystem.rmdir({ path: FOLDER, directory: Directory.Cache, recursive: true }).catch(() => undefined); // none
  }
}
