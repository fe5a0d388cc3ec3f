/*
 * Pins the bytes and the type that a data URL gives, for Base64 with and without padding,
 * percent-encoded text and a missing type, and that text without a comma-ready head or with broken
 * Base64 throws.
 */
import { ImageDataConverter } from './image-data-converter';

describe('ImageDataConverter', () => {
  it.each([
    ['data:image/jpeg;base64,QUJD', 'image/jpeg', [65, 66, 67]],
    ['data:image/jpeg;base64,/9j/4A', 'image/jpeg', [0xff, 0xd8, 0xff, 0xe0]],
    ['data:text/plain,a%20b,c', 'text/plain', [97, 32, 98, 44, 99]],
    ['data:,abc', '', [97, 98, 99]],
  ])('turns %s into bytes', async (dataUrl, type, bytes) => {
    const blob = new ImageDataConverter(dataUrl).dataURItoBlob();

    expect(blob.type).toBe(type);
    expect([...new Uint8Array(await blob.arrayBuffer())]).toEqual(bytes);
  });

  it.each(['kein Bild', 'data:image/jpeg;base64,*'])('refuses "%s"', (text) => {
    expect(() => new ImageDataConverter(text).dataURItoBlob()).toThrow();
  });
});
