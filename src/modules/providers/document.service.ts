/*
 * Fetches files as blobs and turns addresses into `File` objects. `getDocument` puts the server's
 * address in front, while `getLocalDokument` takes the address as it is.
 */
import { HttpClient } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { API_URL } from './my.module';
import { saveFile } from './utils/save-file';

@Injectable({ providedIn: 'root' })
export class DocumentService {
  readonly saveFile = saveFile;

  private readonly http = inject(HttpClient);
  private readonly apiUrl = inject(API_URL);

  /** Loads a file of the server; the path begins with "/" (see `apiPath`). */
  getDocument(urlWithoutBaseUrl: string, _settings?: object): Observable<Blob> {
    return this.getLocalDokument(this.apiUrl + urlWithoutBaseUrl);
  }

  getLocalDokument(url: string, _settings?: object): Observable<Blob> {
    return this.http.get(url, { responseType: 'blob' });
  }

  async urltoFile(url: string, filename: string, mimeType?: string): Promise<File> {
    // An empty `mimeType` counts as none. "data:image/png;base64,..." yields "image/png"; an
    // address without a match leaves the type undefined, and `File` makes it empty.
    const type = mimeType || /^data:([^;,]+);/.exec(url)?.[1];
    const response = await fetch(url);
    return new File([await response.arrayBuffer()], filename, { type });
  }
}
