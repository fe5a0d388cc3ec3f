/** Leaves the processor some time for the rest of the page. */
const PAUSE_BETWEEN_PICTURES = 50;

/** The rear camera from its opening to its closing, with a worker that reads the QR codes in its picture. */
export class ScannerCamera {
  private readonly worker = new Worker(new URL('./scanner.worker', import.meta.url));
  private readonly video = document.createElement('video');
  private stream?: MediaStream;
  /** Nobody touches the phone between two visitors: it would lock itself. */
  private wakeLock?: Promise<WakeLockSentinel | void>;
  private closed = false;

  /** `read` hears of each picture: the text of its code, or null. With `failed` the camera is closed already. */
  constructor(
    private readonly read: (code: string | null) => void,
    private readonly failed: (error: unknown) => void,
  ) {
    this.worker.onerror = () => this.fail(new Error('The scanner could not be loaded'));
    this.worker.onmessage = ({ data }: MessageEvent<string | null>) => {
      this.read(data);
      setTimeout(() => this.sendPicture().catch((error) => this.fail(error)), PAUSE_BETWEEN_PICTURES);
    };
  }

  async open(preview: HTMLElement | null): Promise<void> {
    try {
      this.stream = await navigator.mediaDevices.getUserMedia({
        video: { facingMode: 'environment', width: { ideal: 1280 }, height: { ideal: 720 } },
      });
      if (this.closed) {
        this.close();
        return;
      }
      this.stream.getVideoTracks()[0].onended = () => this.fail(new Error('The camera was taken away'));
      Object.assign(this.video, { muted: true, playsInline: true, srcObject: this.stream });
      preview?.append(this.video);
      await this.video.play();
      this.wakeLock = navigator.wakeLock?.request('screen').catch(() => undefined);
      await this.sendPicture();
    } catch (error) {
      this.fail(error);
    }
  }

  /** The camera's light goes off at once, also while it is still being opened. */
  close(): void {
    this.closed = true;
    this.worker.terminate();
    this.stream?.getTracks().forEach((track) => track.stop());
    this.video.remove();
    void this.wakeLock?.then((lock) => lock?.release());
  }

  private async sendPicture(): Promise<void> {
    if (!this.closed) {
      const picture = await createImageBitmap(this.video);
      this.worker.postMessage(picture, [picture]);
    }
  }

  private fail(error: unknown): void {
    if (!this.closed) {
      this.close();
      this.failed(error);
    }
  }
}
