/*
 * Drives the update dialog through its signals, with the live update, the modal controller and the
 * settings replaced by mocks. Each test sets what the steps available, download and reload answer,
 * awaits startUpdate, and then compares the signals and the calls made. The mocks are shared by
 * all tests and reset before each one.
 */
import { TestBed } from '@angular/core/testing';
import { Capacitor } from '@capacitor/core';
import { SplashScreen } from '@capacitor/splash-screen';
import { ModalController } from '@ionic/angular/modal-controller';
import { SettingsProvider } from '@lumra-app/settings';
import { provideTranslateService } from '@ngx-translate/core';
import { of } from 'rxjs';
import { LiveUpdateService } from './live-update.service';
import { UpdateModalComponent } from './update.modal';

vi.mock('@capacitor/splash-screen', () => ({ SplashScreen: { show: vi.fn(), hide: vi.fn() } }));

describe('UpdateModalComponent', () => {
  // The checksum and url can stay empty because the mocked download does not read them.
  const bundle = { version: '2.0.0', checksum: '', url: '' };
  const liveUpdate = { available: vi.fn(), download: vi.fn(), reload: vi.fn() };
  const modals = { dismiss: vi.fn() };
  let modal: UpdateModalComponent;

  beforeEach(() => {
    // Has to come before the spy below, whose return value it would undo. It also removes the
    // rejections set by the failure cases.
    vi.resetAllMocks();
    vi.spyOn(Capacitor, 'isNativePlatform').mockReturnValue(true);
    // The component calls these four getters while it is constructed, so they must be in place
    // before createComponent.
    const stream = () => of(null);
    const settings = {
      getThemeDefault: stream,
      getUpdateBackground: stream,
      getLogoSVGUnsafe: stream,
      getActiveTheme: stream,
    };
    TestBed.configureTestingModule({
      providers: [
        provideTranslateService(),
        { provide: LiveUpdateService, useValue: liveUpdate },
        { provide: ModalController, useValue: modals },
        { provide: SettingsProvider, useValue: settings },
      ],
    });
    modal = TestBed.createComponent(UpdateModalComponent).componentInstance;
  });

  // The order of these values is the order of the expected arrays below.
  const state = () => [modal.progress(), modal.download(), modal.unzip(), modal.inProgress(), modal.updateFinished()];

  it('downloads, unpacks and restarts the app', async () => {
    const states: unknown[] = [];
    liveUpdate.available.mockResolvedValue(bundle);
    // The state is recorded right after each report, since both phases are over once startUpdate
    // returns. A share of 0.4 still counts as downloading, and 1 switches to unpacking.
    liveUpdate.download.mockImplementation(async (_, progressed) => {
      for (const progress of [0.4, 1]) {
        progressed(progress);
        states.push(state());
      }
    });

    await modal.startUpdate();

    expect(states).toEqual([
      [0.4, true, false, true, false],
      [1, false, true, true, false],
    ]);
    // The last share stays at 1, while the two phase signals are cleared and so inProgress is
    // false.
    expect(state()).toEqual([1, false, false, false, true]);
    expect(liveUpdate.reload).toHaveBeenCalled();
  });

  it('closes when there is no update', async () => {
    liveUpdate.available.mockResolvedValue(null);

    await modal.startUpdate();

    expect(modals.dismiss).toHaveBeenCalled();
    expect(SplashScreen.show).not.toHaveBeenCalled();
  });

  it.each(['available', 'download', 'reload'] as const)(
    'can be left and tried again after "%s" failed',
    async (step) => {
      vi.spyOn(console, 'debug').mockReturnValue();
      liveUpdate.available.mockResolvedValue(bundle);
      // For "available" this replaces the bundle set just above; for the other two the earlier
      // steps succeed.
      liveUpdate[step].mockRejectedValue(new Error('offline'));

      await modal.startUpdate();

      expect(modal.failed()).toBe(true);
      expect([modal.inProgress(), modal.updateFinished()]).toEqual([false, false]);
      // The splash screen is hidden after a failure at any step, even when it was not shown yet.
      expect(SplashScreen.hide).toHaveBeenCalled();
    },
  );
});
