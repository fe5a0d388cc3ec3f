/*
 * Loads a picture only once its place has come into view. The directive sets `sichtbar`, the id
 * then passes through, and the answer becomes a data URL for the image. Until the first picture is
 * there, the sized box stays empty.
 */
import { Component, computed, inject, input, signal } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { catchError, EMPTY, Observable, switchMap } from 'rxjs';
import { ImageService, readDataUrl } from '@lumra-app/providers';
import { SichtbarDirective } from 'app/shared/sichtbar.directive';

/** The first picture of an incident, small. */
@Component({
  selector: 'app-incident-vorschaubild',
  template: `
    <div (appSichtbar)="sichtbar.set(true)">
      @if (bild(); as bild) {
        <img alt="" [src]="bild" />
      }
    </div>
  `,
  styles: `
    div,
    img {
      display: block;
      width: 52px;
      height: 52px;
      border-radius: 10px;
      background: var(--offen-soft);
      object-fit: cover;
    }
  `,
  imports: [SichtbarDirective],
})
export class IncidentVorschaubildComponent {
  readonly incidentId = input.required<string>();
  readonly bildId = input.required<string>();

  private readonly images = inject(ImageService);
  protected readonly sichtbar = signal(false);
  /**
   * False holds the id back until the box is in view. A new id cancels the load under way.
   */
  protected readonly bild = toSignal(
    toObservable(computed(() => this.sichtbar() && this.bildId())).pipe(
      switchMap((bildId) => (bildId ? this.laden(bildId) : EMPTY)),
    ),
  );

  private laden(bildId: string): Observable<string> {
    // The error is caught in here, so the outer stream lives on and a later id still loads.
    return this.images.getIncidentBildScaledWithHttpInfo(this.incidentId(), bildId, 200, 200).pipe(
      switchMap((blob) => readDataUrl(blob)),
      catchError(() => EMPTY),
    );
  }
}
