// The viewer classes take the library from the global object, where its own module puts it: that one comes first.
import { AnnotationMode, PDFWorker, TouchManager, getDocument } from 'pdfjs-dist/legacy/build/pdf.mjs';
import { EventBus, LinkTarget, PDFLinkService, PDFViewer } from 'pdfjs-dist/legacy/web/pdf_viewer.mjs';
import { supplyMissingFunctions } from './missing-functions';

supplyMissingFunctions();

/** A whole page, the page width, or a factor. */
export type Zoom = 'page-fit' | 'page-width' | number;

/** Shows the pages of one document in a scrolling element, with two-finger zoom. */
export class PdfPages {
  private readonly port = new Worker(new URL('./pdf.worker', import.meta.url), { type: 'module' });
  private readonly worker = new PDFWorker({ port: this.port as unknown as null });
  private readonly closed = new AbortController();
  private readonly eventBus = new EventBus();
  private readonly links = new PDFLinkService({ eventBus: this.eventBus, externalLinkTarget: LinkTarget.BLANK });
  private readonly viewer: PDFViewer;
  private readonly resized = new ResizeObserver(() => this.fit());

  constructor(container: HTMLDivElement, zoomChanged: (zoom: Zoom) => void) {
    this.viewer = new PDFViewer({
      container,
      eventBus: this.eventBus,
      linkService: this.links,
      annotationMode: AnnotationMode.ENABLE,
      removePageBorders: true,
      // Missing in the library's types.
      ...{ abortSignal: this.closed.signal },
    });
    this.links.setViewer(this.viewer);
    this.eventBus.on('scalechanging', ({ presetValue, scale }: { presetValue?: Zoom; scale: number }) =>
      zoomChanged(presetValue ?? scale),
    );
    this.resized.observe(container);
    new TouchManager({
      container,
      signal: this.closed.signal,
      onPinching: (origin: number[], before: number, now: number) =>
        this.viewer.updateScale({ drawingDelay: 400, scaleFactor: now / before, origin }),
    });
  }

  async open(file: Blob, zoom: string): Promise<void> {
    const { promise } = getDocument({
      data: new Uint8Array(await file.arrayBuffer()),
      worker: this.worker,
      wasmUrl: new URL('assets/pdfjs/', document.baseURI).href,
    });
    // The library waits for ever for a worker that could not be loaded.
    const workerFailed = new Promise<never>((_, reject) => (this.port.onerror = reject));
    const pdf = await Promise.race([promise, workerFailed]);
    // Before that the pages take no zoom, not the user's either.
    const ready = new Promise((resolve) => this.eventBus.on('pagesinit', resolve, { once: true }));
    this.viewer.setDocument(pdf);
    this.links.setDocument(pdf);
    await ready;
    this.setZoom(zoom);
  }

  setZoom(zoom: string): void {
    this.viewer.currentScaleValue = zoom;
  }

  close(): void {
    this.closed.abort();
    this.resized.disconnect();
    this.worker.destroy();
    this.port.terminate();
  }

  /** The element gets its size when the dialog opens, and another one when the phone is turned. */
  private fit(): void {
    const zoom = this.viewer.currentScaleValue;
    if (zoom?.startsWith('page-')) {
      this.setZoom(zoom);
    }
  }
}
