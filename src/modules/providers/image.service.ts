/*
 * Builds the server path for each kind of picture and loads it. Most methods go through `getImage`
 * to `DocumentService`, which adds the server's address and returns a blob. The two methods for
 * older checks add the address themselves and go through `getBild`, which returns the parsed
 * answer. `apiPath` encodes the ids, and where the server expects it `pathId` replaces their
 * slashes beforehand.
 */
import { HttpClient } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { DocumentService } from './document.service';
import { API_URL } from './my.module';
import { apiPath } from './utils/api-path';

/** Loads stored pictures; the server scales them to the size asked for. */
@Injectable({ providedIn: 'root' })
export class ImageService {
  private readonly documents = inject(DocumentService);
  private readonly http = inject(HttpClient);
  private readonly apiUrl = inject(API_URL);

  /**
   * Expects a path without the server's address, since `getDocument` adds it; a full address
   * belongs in `getLocalImage`.
   */
  getImage(urlWithoutBaseUrl: string, _settings?: object): Observable<Blob> {
    return this.documents.getDocument(urlWithoutBaseUrl);
  }

  getLocalImage(url: string, _settings?: object): Observable<Blob> {
    return this.documents.getLocalDokument(url);
  }

  urltoFile(url: string, filename: string, mimeType?: string): Promise<File> {
    return this.documents.urltoFile(url, filename, mimeType);
  }

  getAufgabeBemerkungBildWithHttpInfo(aufgabeId: string, bildId: string): Observable<Blob> {
    return this.getImage(apiPath`/api/query/veranstaltungen/aufgaben/${aufgabeId}/bild/${pathId(bildId)}`);
  }

  getAufgabeBemerkungBildScaledWithHttpInfo(
    aufgabeId: string,
    bildId: string,
    width: number,
    height: number,
  ): Observable<Blob> {
    // Width comes before height, as bare path segments: 500 and 400 end in "/scale/500/400".
    // Swapped arguments would go unnoticed, as both are numbers.
    return this.getImage(
      apiPath`/api/query/veranstaltungen/aufgaben/${aufgabeId}/bild/${pathId(bildId)}/scale/${width}/${height}`,
    );
  }

  getAufgabeFehlerBildWithHttpInfo(aufgabeId: string, bildId: string): Observable<Blob> {
    return this.getImage(apiPath`/api/query/veranstaltungen/aufgaben/${aufgabeId}/fehlerbild/${pathId(bildId)}`);
  }

  getAufgabeFehlerBildScaledWithHttpInfo(
    aufgabeId: string,
    bildId: string,
    width: number,
    height: number,
  ): Observable<Blob> {
    return this.getImage(
      apiPath`/api/query/veranstaltungen/aufgaben/${aufgabeId}/fehlerbild/${pathId(bildId)}/scale/${width}/${height}`,
    );
  }

  getIncidentBildScaledWithHttpInfo(
    incidentId: string,
    bildId: string,
    width: number,
    height: number,
  ): Observable<Blob> {
    // Here the picture id and the size travel in the query, not in the path as for the tasks
    // above.
    return this.getImage(
      apiPath`/api/incidents/query/incident/${incidentId}/bild/scaled/?bild_id=${pathId(bildId)}&width=${width}&height=${height}`,
    );
  }

  getPrueflaufAufgabeBildWithHttpInfo(
    prueflaufId: string,
    aufgabeId: string,
    bildId: string,
    width: number,
    height: number,
  ): Observable<Blob> {
    return this.getImage(
      apiPath`/api/qschecks/query/prueflauf/${prueflaufId}/aufgaben/${aufgabeId}/bild?bild_id=${pathId(bildId)}&width=${width}&height=${height}`,
    );
  }

  getPrueflaufBildWithHttpInfo(prueflaufId: string, bildId: string, width: number, height: number): Observable<Blob> {
    // The encoding matters in the query as well: the id "x&width=9.jpeg" is sent as
    // "x%26width%3D9.jpeg", so the server sees one width, the one given here.
    return this.getImage(
      apiPath`/api/qschecks/query/prueflauf/${prueflaufId}/bild?bild_id=${pathId(bildId)}&width=${width}&height=${height}`,
    );
  }

  getPruefungsaufgabeBildWithHttpInfo(
    veranstaltungId: string,
    counterId: string,
    pruefungId: string,
    aufgabeId: string,
    bildId: string,
    _settings?: object,
  ): Observable<unknown> {
    // The picture id goes in without `pathId`: "x/y.jpeg" is sent as "x%2Fy.jpeg".
    const path = apiPath`/api/query/gastrochecks/veranstaltungen/${veranstaltungId}/counter/${counterId}/pruefungen/${pruefungId}/aufgaben/${aufgabeId}/bilder/${bildId}`;
    // `getBild` does not pass through `getDocument`, so the server's address has to be added here.
    return this.getBild(this.apiUrl + path, aufgabeId, bildId);
  }

  getVipPruefungsaufgabeBildWithHttpInfo(
    veranstaltungId: string,
    counterId: string,
    pruefungId: string,
    aufgabeId: string,
    bildId: string,
    _settings?: object,
  ): Observable<unknown> {
    // The segment after "vipbereich" is filled from `counterId`; otherwise the path follows the
    // same pattern as for the counters.
    const path = apiPath`/api/query/vipchecks/veranstaltungen/${veranstaltungId}/vipbereich/${counterId}/pruefungen/${pruefungId}/aufgaben/${aufgabeId}/bilder/${bildId}`;
    return this.getBild(this.apiUrl + path, aufgabeId, bildId);
  }

  /** The older kinds of checks answer with a record in place of the picture's bytes. */
  getBild(path: string, aufgabeId: string, bildId: string, _settings?: object): Observable<unknown> {
    for (const [name, id] of Object.entries({ aufgabeId, bildId })) {
      // Loose equality catches null and undefined alike. The error is thrown at the call, not
      // delivered through the Observable.
      if (id == null) {
        throw new Error(`Required parameter ${name} was null or undefined when calling getAufgabeFehlerBild.`);
      }
    }
    // Without a `responseType` the client parses the answer as JSON; its shape is unchecked, hence
    // `unknown`.
    return this.http.get(path);
  }
}

/** The server reads "_~_" in a picture id as "/". */
function pathId(bildId: string): string {
  // Has to run before `apiPath` encodes the id, or no slash would be left to replace: "a//b.jpeg"
  // becomes "a_~__~_b.jpeg".
  return bildId.replaceAll('/', '_~_');
}
