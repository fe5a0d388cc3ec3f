import { Pipe, PipeTransform, SecurityContext, inject } from '@angular/core';
import { DomSanitizer, SafeValue } from '@angular/platform-browser';

type Kind = 'html' | 'style' | 'script' | 'url' | 'resourceUrl';

/**
 * Makes a text fit for the place that its kind names. The texts come from the server, so nothing is trusted unseen:
 * markup loses what could run, addresses lead only to pictures, own paths and https, and no text becomes a script.
 */
@Pipe({ name: 'safe' })
export class SafePipe implements PipeTransform {
  private readonly sanitizer = inject(DomSanitizer);

  transform(value: string | null | undefined, kind: Kind): SafeValue | null {
    switch (kind) {
      case 'html':
        return this.sanitizer.sanitize(SecurityContext.HTML, value ?? '');
      case 'style':
        return this.sanitizer.sanitize(SecurityContext.STYLE, value ?? '');
      case 'script':
        return null;
      case 'url':
        return allowedAddress(value);
      case 'resourceUrl':
        return this.sanitizer.bypassSecurityTrustResourceUrl(allowedAddress(value));
      default:
        throw new Error(`Invalid safe type specified: ${kind}`);
    }
  }
}

function allowedAddress(address: string | null | undefined): string {
  if (!address || !URL.canParse(address, document.baseURI)) {
    return '';
  }
  const { protocol, host, pathname } = new URL(address, document.baseURI);
  const allowed =
    protocol === 'https:' ||
    protocol === 'blob:' ||
    (protocol === 'data:' && pathname.startsWith('image/')) ||
    (protocol === location.protocol && host === location.host);
  return allowed ? address : '';
}
