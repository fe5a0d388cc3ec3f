/**
 * Gets the expiry date out of a JWT by decoding its middle part as base64url, UTF-8 and JSON. A
 * missing token or expiry gives null, but a malformed token throws, so callers must be ready to
 * catch.
 */
interface TokenPayload {
  /** Seconds since 1970. */
  exp?: number;
}

/** Reads the payload of an access token; the server alone checks its signature. */
export class TokenUtil {
  getTokenExpirationDate(token: string | null): Date | null {
    const payload = this.decodeToken(token);
    // Compared with undefined because an expiry of 0 is a valid date.
    return payload?.exp === undefined ? null : new Date(payload.exp * 1000);
  }

  decodeToken(token: string | null): TokenPayload | null {
    if (!token) {
      return null;
    }
    const parts = token.split('.');
    if (parts.length !== 3) {
      throw new Error('The inspected token does not appear to be a JWT: it must have three parts.');
    }
    const decoded = this.urlBase64Decode(parts[1]);
    if (!decoded) {
      throw new Error('Cannot decode the token.');
    }
    return JSON.parse(decoded);
  }

  urlBase64Decode(text: string): string {
    // Each character carries 6 bits, so a single one left over cannot make a byte.
    if (text.length % 4 === 1) {
      throw new Error('Illegal base64url string!');
    }
    const base64 = text.replaceAll('-', '+').replaceAll('_', '/');
    const bytes = atob(base64.replace(/[^A-Za-z0-9+/]/g, ''));
    return new TextDecoder('utf-8', { fatal: true }).decode(Uint8Array.from(bytes, (byte) => byte.charCodeAt(0)));
  }
}
