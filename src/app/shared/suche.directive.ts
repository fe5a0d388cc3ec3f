import { afterNextRender, Directive, ElementRef, inject, output } from '@angular/core';
import { IonSearchbar } from '@ionic/angular/ion-searchbar';

/**
 * A list's search field: empty at each visit, like the list's filter. The text is never bound back: a slow phone would
 * put back the one of a moment ago while the user types on.
 */
@Directive({ selector: 'ion-searchbar[appSuche]', host: { '(ionInput)': 'appSuche.emit($event.detail.value ?? "")' } })
export class SucheDirective {
  readonly appSuche = output<string>();

  private readonly searchbar = inject(IonSearchbar);
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  constructor() {
    this.searchbar.debounce = 150;
    afterNextRender(() => {
      this.element.closest('.ion-page')?.addEventListener('ionViewWillEnter', () => this.leeren());
      void this.benennen();
    });
  }

  private leeren(): void {
    if (this.searchbar.value) {
      this.searchbar.value = '';
      this.appSuche.emit('');
    }
  }

  /** The kit's own names are English. */
  private async benennen(): Promise<void> {
    const input = await this.searchbar.getInputElement();
    input.setAttribute('aria-label', this.searchbar.placeholder ?? 'Suchen');
    this.element.querySelector('.searchbar-clear-button')?.setAttribute('aria-label', 'Suche leeren');
  }
}
