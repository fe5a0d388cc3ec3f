import { afterNextRender, Component, computed, ElementRef, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonIcon } from '@ionic/angular/ion-icon';
import { cloudOfflineOutline } from 'ionicons/icons';
import { NetworkService, standAboveCommands } from '@lumra-app/providers';
import { SessionDataEffects } from './session-data.effects';

/**
 * Says in one line that the screen may be older than what the server has. It lies above commands and tabs, so that nothing
 * moves under the thumb when it comes and goes.
 */
@Component({
  selector: 'app-connection-strip',
  template: `
    @if (text(); as text) {
      <p class="notice"><ion-icon aria-hidden="true" [icon]="cloudOfflineOutline" />{{ text }}</p>
    }
  `,
  styles: `
    :host {
      position: absolute;
      inset-inline: 0;
      bottom: max(var(--below, 0px), var(--ion-safe-area-bottom));
    }
  `,
  imports: [IonIcon],
  host: { role: 'status' },
})
export class ConnectionStripComponent {
  private readonly isOnline = toSignal(inject(NetworkService).isOnline());
  private readonly isBehind = inject(SessionDataEffects).isBehind;

  protected readonly text = computed(() =>
    this.isOnline() ? this.isBehind() && 'Nicht aktualisiert' : 'Keine Verbindung',
  );
  protected readonly cloudOfflineOutline = cloudOfflineOutline;

  constructor() {
    const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    afterNextRender(() => standAboveCommands(element));
  }
}
