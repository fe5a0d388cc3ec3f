import {
  afterNextRender,
  Component,
  ContentChild,
  ContentChildren,
  effect,
  ElementRef,
  inject,
  input,
  QueryList,
  ViewChild,
  viewChild,
} from '@angular/core';
import { IonTabs } from '@ionic/angular/common';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { IonTabBar } from '@ionic/angular/ion-tab-bar';
import { NavController } from '@ionic/angular/nav-controller';
import { cloudOfflineOutline } from 'ionicons/icons';
import { standAboveCommands } from '@lumra-app/providers';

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
    @if (offline()) {
      <p #hinweis class="notice" role="status">
        <ion-icon aria-hidden="true" [icon]="cloudOfflineOutline" />Keine Verbindung
      </p>
    }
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

    /* It lies above tabs and commands, so that nothing moves under the thumb when it comes and goes. */
    .notice {
      position: absolute;
      inset-inline: 0;
      bottom: max(var(--below, 0px), var(--ion-safe-area-bottom));
    }
  `,
  imports: [IonIcon, IonRouterOutlet],
  // Without a connection nothing is up to date, and trying again does not help.
  host: { '[style.--reload-failed]': "offline() ? 'none' : null" },
})
export class TabsComponent extends IonTabs {
  @ViewChild('outlet', { read: IonRouterOutlet }) outlet!: IonRouterOutlet;
  @ContentChild(IonTabBar) tabBar!: IonTabBar;
  @ContentChildren(IonTabBar) tabBars!: QueryList<IonTabBar>;
  /** Those without a route, which this app has not. */
  readonly tabs = new QueryList<never>();

  readonly offline = input(false);
  protected readonly cloudOfflineOutline = cloudOfflineOutline;
  private readonly hinweis = viewChild<ElementRef<HTMLElement>>('hinweis');

  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private left?: HTMLElement;

  constructor() {
    super(inject(NavController));
    effect(() => {
      const hinweis = this.hinweis();
      if (hinweis) {
        standAboveCommands(hinweis.nativeElement);
      }
    });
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
