import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';

// By itself the package would fetch its machine code from a public server.
const ready = fetch(new URL('assets/scanner/zxing_reader.wasm', location.href))
  .then((file) => file.arrayBuffer())
  .then((wasmBinary) => prepareZXingModule({ overrides: { wasmBinary }, fireImmediately: true }));
ready.catch(() => undefined); // told with the first picture

const canvas = new OffscreenCanvas(0, 0);
const context = canvas.getContext('2d', { willReadFrequently: true })!;

/** Answers each picture with the text of the QR code in it, or null. */
addEventListener('message', async ({ data: picture }: MessageEvent<ImageBitmap>) => {
  const { width, height } = Object.assign(canvas, { width: picture.width, height: picture.height });
  context.drawImage(picture, 0, 0);
  picture.close();
  try {
    await ready;
    const pixels = context.getImageData(0, 0, width, height);
    const [code] = await readBarcodes(pixels, { formats: ['QRCode'], maxNumberOfSymbols: 1 });
    postMessage(code?.text ?? null);
  } catch (error) {
    reportError(error);
  }
});
