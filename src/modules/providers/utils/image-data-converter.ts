/** Turns a data URL, as the camera delivers it, into a blob. */
export class ImageDataConverter {
  constructor(private readonly dataURI: string) {}

  getMimeString(): string {
    const [head] = this.dataURI.split(',', 1);
    if (!head.includes(':')) {
      throw new Error('Not a data URL');
    }
    return head.split(':')[1].split(';')[0];
  }

  getByteString(): string {
    const comma = this.dataURI.indexOf(',');
    const data = this.dataURI.slice(comma + 1);
    return this.dataURI.slice(0, comma).includes('base64') ? atob(data) : decodeURI(data);
  }

  convertToTypedArray(): Uint8Array<ArrayBuffer> {
    const text = this.getByteString();
    const bytes = new Uint8Array(text.length);
    // A callback for each byte would hold the screen up for as long again as a photo takes on a phone.
    for (let i = 0; i < text.length; i++) {
      bytes[i] = text.charCodeAt(i);
    }
    return bytes;
  }

  dataURItoBlob(): Blob {
    return new Blob([this.convertToTypedArray()], { type: this.getMimeString() });
  }
}
