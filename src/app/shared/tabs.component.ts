import {
  afterNextRender,
  Component,
  ContentChild,
  ContentChildren,
  ElementRef,
  inject,
  QueryList,
  ViewChild,
} from '@angular/core';
import { IonTabs } from '@ionic/angular/common';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { IonTabBar } from '@ionic/angular/ion-tab-bar';
import { NavController } from '@ionic/angular/nav-controller';

/**
 * Tabs with a route each. The kit's own ones bring every part of the kit that any screen uses into the first load, and when
 * the user leaves the tabs for another area and comes back, tell only the page around them. These tell the screen inside as
 * well, so that it loads anew.
 */
@Component({
  selector: 'ion-tabs',
  template: `
    <ng-content select="[slot=top]" />
    <div class="tabs-inner" #tabsInner>
      <ion-router-outlet
        #outlet
        tabs="true"
        (stackWillChange)="onStackWillChange($event)"
        (stackDidChange)="onStackDidChange($event)"
      />
    </div>
    <ng-content />
  `,
  styles: `
    :host {
      display: flex;
      position: absolute;
      inset: 0;
      flex-direction: column;
      contain: layout size style;
    }

    .tabs-inner {
      position: relative;
      flex: 1;
      contain: layout size style;
    }
  `,
  imports: [IonRouterOutlet],
})
export class TabsComponent extends IonTabs {
  @ViewChild('outlet', { read: IonRouterOutlet }) outlet!: IonRouterOutlet;
  @ContentChild(IonTabBar) tabBar!: IonTabBar;
  @ContentChildren(IonTabBar) tabBars!: QueryList<IonTabBar>;
  /** Those without a route, which this app has not. */
  readonly tabs = new QueryList<never>();

  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private left?: HTMLElement;

  constructor() {
    super(inject(NavController));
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
    return this.outlet.getLastRouteView(this.getSelected())?.element;
  }
}
