import { TestBed } from '@angular/core/testing';
import { provideIonicAngular } from '@ionic/angular';
import { DocumentViewerComponent } from './document-viewer.component';

describe('DocumentViewerComponent', () => {
  it('says when a document cannot be shown', async () => {
    TestBed.configureTestingModule({ providers: [provideIonicAngular()] });
    vi.spyOn(console, 'warn').mockReturnValue();
    const fixture = TestBed.createComponent(DocumentViewerComponent);
    fixture.componentRef.setInput('file', new Blob(['kein PDF']));
    fixture.componentRef.setInput('shareFileName', '');

    await vi.waitFor(() => expect(fixture.componentInstance.isLoaded()).toBe(true));
    await fixture.whenStable();

    expect(fixture.nativeElement.querySelector('[role=alert]').textContent).toBe(
      'Die Datei konnte nicht geladen werden.',
    );
    expect(fixture.nativeElement.querySelector('ion-title').textContent).toBe('document.pdf');
  });
});
