import { HttpClient } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { API_URL } from './my.module';

@Injectable({ providedIn: 'root' })
export class DocumentService {
  private readonly http = inject(HttpClient);
  private readonly apiUrl = inject(API_URL);

  /** Loads a file of the server; the path begins with "/" (see `apiPath`). */
  getDocument(urlWithoutBaseUrl: string): Observable<Blob> {
    return this.getLocalDokument(this.apiUrl + urlWithoutBaseUrl);
  }

  getLocalDokument(url: string): Observable<Blob> {
    return this.http.get(url, { responseType: 'blob' });
  }

  async urltoFile(url: string, filename: string, mimeType?: string): Promise<File> {
    const type = mimeType || /^data:([^;,]+);/.exec(url)?.[1];
    const response = await fetch(url);
    return new File([await response.arrayBuffer()], filename, { type });
  }

  /** Hands data to the platform as a download. */
  saveFile(data: BlobPart | null | undefined, filename?: string, mimetype?: string): void {
    if (!data) {
      return;
    }
    const isPlainBlob = data instanceof Blob && !(data instanceof File);
    const blob = isPlainBlob ? data : new Blob([data], { type: mimetype || 'application/octet-stream' });
    const link = document.createElement('a');
    link.type = mimetype ?? '';
    link.download = filename || 'untitled';
    link.href = URL.createObjectURL(blob);
    link.click();
    setTimeout(() => URL.revokeObjectURL(link.href));
  }
}
