import { Injectable, inject } from '@angular/core';
import { LoadingController } from '@ionic/angular/loading-controller';
import type { LoadingOptions } from '@ionic/angular';

/** In a dead network the work may go on for minutes. */
const PATIENCE = 10_000;

@Injectable({ providedIn: 'root' })
export class BusyService {
  private readonly indicators = inject(LoadingController);

  /**
   * Covers the screen while the work runs; the indicator goes whatever comes of it. After a while the user can let go of
   * it: the signal tells work that is of no use then. Work that goes on without it calls `done`.
   */
  async during<T>(
    options: Pick<LoadingOptions, 'message' | 'spinner'>,
    work: (letGo: AbortSignal, done: () => void) => Promise<T>,
  ): Promise<T> {
    const { activeElement } = document;
    const focused = (activeElement?.shadowRoot?.activeElement ?? activeElement) as HTMLElement | null;
    const indicator = await this.indicators.create({
      ...options,
      translucent: true,
      backdropDismiss: false,
      keyboardClose: true,
    });
    await indicator.present();
    const letGo = new AbortController();
    const patience = setTimeout(() => {
      const message = `${options.message}`.replace(/\.+$/, '');
      indicator.message = `${message}. Das dauert länger als sonst: Tippe, um weiterzuarbeiten.`;
      indicator.backdropDismiss = true;
      void indicator.onWillDismiss().then(({ role }) => role === 'backdrop' && letGo.abort());
    }, PATIENCE);
    const done = () => {
      clearTimeout(patience);
      // A dialog that the work has opened gives the focus back to the indicator, which is gone by then.
      indicator.focus = () => focused?.focus();
      void indicator.dismiss();
    };
    try {
      return await work(letGo.signal, done);
    } finally {
      done();
    }
  }
}
