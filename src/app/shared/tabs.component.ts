import { afterNextRender, Directive, ElementRef, inject } from '@angular/core';
import { IonTabs } from '@ionic/angular/ion-tabs';

/**
 * When the user leaves the tabs for another area and comes back, the kit tells only the page around them. This tells the
 * screen inside as well, so that it loads anew.
 */
@Directive({ selector: 'ion-tabs' })
export class TabsLifecycleDirective {
  private readonly tabs = inject(IonTabs);
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private left?: HTMLElement;

  constructor() {
    afterNextRender(() => {
      const frame = this.element.closest('.ion-page');
      for (const type of ['ionViewWillLeave', 'ionViewDidLeave']) {
        frame?.addEventListener(type, () => {
          this.left = this.activeScreen();
          this.left?.dispatchEvent(new CustomEvent(type));
        });
      }
      for (const type of ['ionViewWillEnter', 'ionViewDidEnter']) {
        frame?.addEventListener(type, () => {
          // Any other screen than the one left has just been entered by way of its own transition.
          if (this.left && this.left === this.activeScreen()) {
            this.left.dispatchEvent(new CustomEvent(type));
          }
        });
      }
    });
  }

  private activeScreen(): HTMLElement | undefined {
    return this.tabs.outlet.getLastRouteView(this.tabs.getSelected())?.element;
  }
}
