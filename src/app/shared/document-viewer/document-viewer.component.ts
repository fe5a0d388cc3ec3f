/*
 * Shows a PDF in a modal, where it can be zoomed, saved and shared. The names are settled in
 * `ngOnInit`; after the first rendering `load` fetches the drawing code and hands it the container
 * and the file. From then on `PdfPages` draws and reports its zoom back through a callback into
 * the `zoom` signal, which feeds the list of steps. `closed` and `pages` tie loading to the life
 * of the component, so that leaving early starts nothing.
 */
import {
  Component,
  ElementRef,
  Input,
  OnDestroy,
  OnInit,
  ViewEncapsulation,
  afterNextRender,
  computed,
  inject,
  signal,
  viewChild,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { ModalController } from '@ionic/angular/modal-controller';
import { saveFile } from '@lumra-app/providers';
import { close, downloadOutline, shareSocialOutline } from 'ionicons/icons';
import type { PdfPages, Zoom } from './pdf-pages';

const ZOOM_LEVELS: Zoom[] = ['page-fit', 'page-width', 0.5, 1, 1.5, 2, 3, 4, 5];

/** The PDF viewer of a browser; a phone opens documents with an app of its own. */
@Component({
  selector: 'shared-document-viewer',
  imports: [IonButton, IonButtons, IonContent, IonFooter, IonHeader, IonIcon, IonSpinner, IonTitle, IonToolbar],
  templateUrl: './document-viewer.component.html',
  styleUrl: './document-viewer.component.scss',
  // The pages are drawn outside the template.
  encapsulation: ViewEncapsulation.None,
  host: { class: 'ion-page' },
})
export class DocumentViewerComponent implements OnInit, OnDestroy {
  @Input({ required: true }) file!: Blob;
  @Input() shareFileName = '';
  @Input() titel = '';

  readonly icons = { close, downloadOutline, shareSocialOutline };

  private readonly modals = inject(ModalController);
  private readonly container = viewChild.required<ElementRef<HTMLDivElement>>('container');
  private pages?: PdfPages;
  private closed = false;

  readonly isLoaded = signal(false);
  readonly failed = signal(false);
  readonly canShare = signal(false);
  readonly zoom = signal<Zoom>('page-width');
  /** Two fingers reach factors between the steps. */
  readonly zoomLevels = computed(() =>
    ZOOM_LEVELS.includes(this.zoom()) ? ZOOM_LEVELS : [this.zoom(), ...ZOOM_LEVELS],
  );

  /**
   * The container that `load` draws into exists only once the view has been rendered.
   */
  constructor() {
    afterNextRender(() => this.load());
  }

  ngOnInit(): void {
    // An empty name counts as missing. The title falls back to the file name, so this line must
    // come first.
    this.shareFileName ||= 'document.pdf';
    this.titel ||= this.shareFileName;
    // Asked with the file itself, as a browser may share some kinds of files and not others. Where
    // `canShare` does not exist the answer is false.
    this.canShare.set(navigator.canShare?.({ files: [this.namedFile()] }) ?? false);
  }

  ngOnDestroy(): void {
    this.closed = true;
    this.pages?.close();
  }

  zoomLabel(zoom: Zoom): string {
    switch (zoom) {
      case 'page-fit':
        return 'Ganze Seite';
      case 'page-width':
        return 'Seitenbreite';
      default:
        // A factor of 1.237, reached with two fingers, reads as 124 %.
        return `${Math.round(zoom * 100)} %`;
    }
  }

  setZoom(event: Event): void {
    // Hands on the text of the chosen option. The signal is not set here but by the callback given
    // to `PdfPages`.
    this.pages?.setZoom((event.target as HTMLSelectElement).value);
  }

  closeModal(): void {
    void this.modals.dismiss();
  }

  download(): void {
    saveFile(this.file, this.shareFileName);
  }

  async sharePDF(): Promise<void> {
    try {
      await navigator.share({ files: [this.namedFile()] });
    } catch {
      // The user has closed the share sheet.
    }
  }

  private namedFile(): File {
    return new File([this.file], this.shareFileName, { type: 'application/pdf' });
  }

  private async load(): Promise<void> {
    try {
      const { PdfPages } = await import('./pdf-pages');
      // The modal may have been closed during the import; `ngOnDestroy` found no pages to close
      // then, so none may be made now.
      if (this.closed) {
        return;
      }
      this.pages = new PdfPages(this.container().nativeElement, (zoom) => this.zoom.set(zoom));
      await this.pages.open(this.file, 'page-width');
    } catch {
      this.failed.set(true);
    }
    // Reached after a failure as well, so the waiting ends either way and `failed` tells the two
    // apart.
    this.isLoaded.set(true);
  }
}
