import { Injectable, inject } from '@angular/core';
import { LoadingController } from '@ionic/angular/loading-controller';
import type { LoadingOptions } from '@ionic/angular';

@Injectable({ providedIn: 'root' })
export class BusyService {
  private readonly indicators = inject(LoadingController);

  /** Covers the screen while the work runs; the indicator goes whatever comes of it. */
  async during<T>(options: Pick<LoadingOptions, 'message' | 'spinner'>, work: () => Promise<T>): Promise<T> {
    const indicator = await this.indicators.create({
      ...options,
      translucent: true,
      backdropDismiss: false,
      keyboardClose: true,
    });
    await indicator.present();
    try {
      return await work();
    } finally {
      void indicator.dismiss();
    }
  }
}
