import { afterNextRender, Directive, ElementRef, inject, output } from '@angular/core';
import { IonSearchbar } from '@ionic/angular/ion-searchbar';

/**
 * A list's search field: empty at each visit, like the list's filter. The text is never bound back: a slow phone would
 * put back the one of a moment ago while the user types on.
 */
@Directive({ selector: 'ion-searchbar[appSuche]', host: { '(ionInput)': 'appSuche.emit($event.detail.value ?? "")' } })
export class SucheDirective {
  readonly appSuche = output<string>();

  constructor() {
    const searchbar = inject(IonSearchbar);
    const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    searchbar.debounce = 150;
    afterNextRender(() =>
      element.closest('.ion-page')?.addEventListener('ionViewWillEnter', () => (searchbar.value = '')),
    );
  }
}
