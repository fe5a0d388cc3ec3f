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
    const bytes = this.getByteString();
    return Uint8Array.from({ length: bytes.length }, (_, index) => bytes.charCodeAt(index));
  }

  dataURItoBlob(): Blob {
    return new Blob([this.convertToTypedArray()], { type: this.getMimeString() });
  }
}
