import { Component, computed, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { timeOutline } from 'ionicons/icons';
import { distinctUntilChanged, map, share, startWith, timer } from 'rxjs';
import { parseUtc } from 'vrek/utc';
import { wann } from 'vrek/wann';

const MINUTE = 60_000;
const minuteNow = () => Math.floor(Date.now() / MINUTE);

/** One clock for all deadlines on the screen: a list may show dozens. */
const minute$ = timer(1000, 1000).pipe(map(minuteNow), distinctUntilChanged(), share());

/** By when something is to be done, and how soon that is; red once it is too late. */
@Component({
  selector: 'app-frist',
  imports: [IonIcon, TranslatePipe],
  template: `
    @if (frist(); as frist) {
      <span class="due" [class.late]="frist.vorbei">
        <ion-icon aria-hidden="true" [icon]="timeOutline" />
        {{ frist.text | translate: frist }}
      </span>
    }
  `,
})
export class FristComponent {
  readonly bis = input.required<string | null | undefined>();
  /** The texts under this name say what is to be done. */
  readonly texte = input('frist');

  protected readonly timeOutline = timeOutline;
  private readonly minute = toSignal(minute$.pipe(startWith(minuteNow())), { requireSync: true });

  protected readonly frist = computed(() => {
    const bis = parseUtc(this.bis());
    if (!bis) {
      return null;
    }
    const minuten = Math.floor(bis.getTime() / MINUTE) - this.minute();
    const text = minuten < 0 ? 'vorbei' : minuten < 60 ? 'bald' : 'bis';
    return { vorbei: minuten < 0, text: `${this.texte()}.${text}`, zeit: wann(this.bis()), minuten };
  });
}
