/*
 * Tests the scanner service together with its camera class, while the worker, the camera stream
 * and the video's playback are stubs. A test starts the scanner, plays the worker by handing
 * results to the handler that the camera has set, and checks what reaches the delegate or the
 * state.
 */
import { TestBed } from '@angular/core/testing';
import { EnvironmentOptions } from '@lumra-app/env';
import { ScannerServiceProvider } from './scanner.service';

describe('the scanner', () => {
  const track = { stop: vi.fn() };
  const getUserMedia = vi.fn();
  const didScan = vi.fn();
  let worker: Partial<Worker>;
  let scanner: ScannerServiceProvider;

  beforeEach(() => {
    vi.clearAllMocks();
    // An arrow function could not be called with new. The returned object takes the place of the
    // instance, so this variable holds the worker of the camera started last.
    vi.stubGlobal('Worker', function () {
      return (worker = { postMessage: vi.fn(), terminate: vi.fn() });
    });
    vi.stubGlobal('createImageBitmap', vi.fn());
    // Has to stand before the injection: the service looks for mediaDevices once, when it is
    // created.
    vi.stubGlobal('navigator', { mediaDevices: { getUserMedia } });
    vi.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue();
    getUserMedia.mockResolvedValue({ getTracks: () => [track], getVideoTracks: () => [track] });
    TestBed.configureTestingModule({ providers: [{ provide: EnvironmentOptions, useValue: { debug: false } }] });
    scanner = TestBed.inject(ScannerServiceProvider);
    scanner.delegate = { didScan };
  });

  afterEach(() => vi.unstubAllGlobals());

  /** What the worker reads in the next pictures. */
  const pictures = (code: string | null, count = 1) => {
    for (let i = 0; i < count; i++) {
      worker.onmessage?.call(worker as Worker, new MessageEvent('message', { data: code }));
    }
  };
  // A code read last at 0 counts up to 8 in eight pictures without it and is dropped in the ninth,
  // so ten are enough and the three used below are not.
  const gone = 10;

  it('reports a code once for as long as it stays in view, however shaky', () => {
    scanner.start();
    pictures('A', 5);
    pictures(null, 3);
    pictures('A', 5);
    expect(didScan.mock.calls).toEqual([['A']]);
    pictures(null, gone);
    for (const code of ['A', 'B', 'A', 'B']) {
      pictures(code);
    }
    expect(didScan.mock.calls).toEqual([['A'], ['A'], ['B']]);
  });

  it('reports nothing during a pause, and afterwards only what is new', () => {
    scanner.start();
    pictures('A');
    scanner.pause();
    pictures('A', gone);
    scanner.resume();
    pictures('A');
    expect(didScan.mock.calls).toEqual([['A']]);
    scanner.pause();
    // A is dropped during these ten pictures. B is not noted while paused, so it still counts as
    // new after resuming.
    pictures('B', gone);
    scanner.resume();
    pictures('B');
    expect(didScan.mock.calls).toEqual([['A'], ['B']]);
  });

  it('reports what is still in view once more after its result was dropped', () => {
    scanner.start();
    pictures('A', 2);
    scanner.forget();
    pictures('A', 2);
    expect(didScan.mock.calls).toEqual([['A'], ['A']]);
  });

  it('switches the camera off, also one that has not opened yet', async () => {
    scanner.start();
    scanner.stop();
    // The first close found no stream yet. Once the stream arrives, the camera sees that it is
    // closed and stops the track.
    await expect.poll(() => track.stop).toHaveBeenCalledOnce();
    expect(scanner.state()).toBe('off');
  });

  it.each([
    ['NotAllowedError', 'refused'],
    ['NotFoundError', 'missing'],
    ['NotReadableError', 'failed'],
  ])('tells after a %s that the camera is %s, and tries again', async (name, state) => {
    getUserMedia.mockRejectedValueOnce(new DOMException('', name));
    scanner.start();
    await expect.poll(() => scanner.state()).toBe(state);
    scanner.start();
    // Opening alone leaves the state at "starting"; the first result, even without a code, makes
    // it "running".
    pictures(null);
    expect(scanner.state()).toBe('running');
  });

  it('switches the camera off when the codes cannot be read', async () => {
    scanner.start();
    // By now the stream is open, so there is a track to stop when the worker fails.
    await expect.poll(() => createImageBitmap).toHaveBeenCalled();
    worker.onerror?.call(worker as Worker, new ErrorEvent('error'));
    expect(scanner.state()).toBe('failed');
    expect(track.stop).toHaveBeenCalled();
  });
});
