/*
 * Checks that the viewer stops loading and shows its error text and default title when the PDF
 * library cannot be loaded.
 */
import { TestBed } from '@angular/core/testing';
import { provideIonicAngular } from '@ionic/angular/provide';
import { DocumentViewerComponent } from './document-viewer.component';

// The factory throws, so the import inside `load` is rejected as it would be without a network.
vi.mock('pdfjs-dist/legacy/build/pdf.mjs', () => {
  throw new Error('offline');
});
vi.mock('pdfjs-dist/legacy/web/pdf_viewer.mjs', () => ({}));

describe('DocumentViewerComponent', () => {
  it('says so when the document cannot be shown', async () => {
    TestBed.configureTestingModule({ providers: [provideIonicAngular()] });
    const fixture = TestBed.createComponent(DocumentViewerComponent);
    fixture.componentRef.setInput('file', new Blob(['%PDF-1.7']));

    // Turns true after a failure too; it only says that the waiting is over.
    await expect.poll(() => fixture.componentInstance.isLoaded()).toBe(true);
    await fixture.whenStable();

    const view: HTMLElement = fixture.nativeElement;
    expect(view.querySelector('[role=alert]')!.textContent).toBe('Die Datei konnte nicht geladen werden.');
    expect(view.querySelector('ion-title')!.textContent).toBe('document.pdf');
  });
});
