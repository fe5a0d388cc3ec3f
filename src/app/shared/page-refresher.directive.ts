import { afterNextRender, DestroyRef, Directive, ElementRef, inject, input, output } from '@angular/core';

/**
 * Pull to refresh as every screen has it: on only while its page is shown, and the indicator closes soon after the
 * reload was asked for, whatever the answer.
 */
@Directive({ selector: 'ion-refresher', host: { '(ionRefresh)': 'refresh()' } })
export class PageRefresherDirective {
  readonly closeAfter = input(200);
  readonly appPageRefresher = output();

  private readonly refresher = inject<ElementRef<HTMLIonRefresherElement>>(ElementRef).nativeElement;

  constructor() {
    // A page may take its refresher away and bring a new one while it lives on.
    const gone = new AbortController();
    inject(DestroyRef).onDestroy(() => gone.abort());
    afterNextRender(() => {
      const page = this.refresher.closest('.ion-page');
      page?.addEventListener('ionViewDidEnter', () => (this.refresher.disabled = false), { signal: gone.signal });
      page?.addEventListener('ionViewWillLeave', () => (this.refresher.disabled = true), { signal: gone.signal });
    });
  }

  refresh(): void {
    this.appPageRefresher.emit();
    setTimeout(() => void this.refresher.complete(), this.closeAfter());
  }
}
