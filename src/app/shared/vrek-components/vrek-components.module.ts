/*
 * Gathers the shared components and a pipe in one list and hands them on together with Angular's
 * common directives and pipes. The same list serves as imports and exports, so an entry added to
 * it reaches every template that imports this module.
 */
import { CommonModule } from '@angular/common';
import { ModuleWithProviders, NgModule } from '@angular/core';
import { DayOfWeekPipe } from '../core/day-of-week.pipe';
import { EventSelectionButtonComponent } from '../event-selection-button/event-selection-button.component';
import { PinboardPinComponent } from '../pinboard-pin/pinboard-pin.component';
import { SystemMeldungComponent } from '../system-meldung/system-meldung.component';
import { VrekAreaComponent } from '../vrek-area/vrek-area.component';
import {
  VrekDockpanelBottomComponent,
  VrekDockpanelComponent,
  VrekDockpanelContentComponent,
  VrekDockpanelTopComponent,
} from '../vrek-dockpanel/vrek-dockpanel.component';
import { VrekFabComponent } from '../vrek-fab/vrek-fab.component';
import { VrekFooterComponent } from '../vrek-footer/vrek-footer.component';
import { VrekImageIconComponent } from '../vrek-image-icon/vrek-image-icon.component';
import { VrekInfoboxComponent } from '../vrek-infobox/vrek-infobox.component';
import { VrekInnerItemComponent } from '../vrek-inner-item/vrek-inner-item.component';
import { VrekListComponent } from '../vrek-list/vrek-list.component';
import { VrekNavButtonComponent } from '../vrek-nav-button/vrek-nav-button.component';
import { VrekStatusBubbleComponent } from '../vrek-status-bubble/vrek-status-bubble.component';

/**
 * Components and pipes in this list have to be standalone, because the module imports them and
 * declares none. They also have to be imported here before they can be exported, which is why the
 * list is used twice below.
 */
const COMPONENTS = [
  VrekAreaComponent,
  VrekInnerItemComponent,
  VrekInfoboxComponent,
  VrekDockpanelComponent,
  VrekDockpanelTopComponent,
  VrekDockpanelContentComponent,
  VrekDockpanelBottomComponent,
  VrekFooterComponent,
  VrekNavButtonComponent,
  VrekStatusBubbleComponent,
  VrekFabComponent,
  DayOfWeekPipe,
  EventSelectionButtonComponent,
  PinboardPinComponent,
  SystemMeldungComponent,
  VrekImageIconComponent,
  VrekListComponent,
];

/** All shared components in one import. A screen that needs only some of them imports those, and loads only those. */
@NgModule({ imports: COMPONENTS, exports: [CommonModule, ...COMPONENTS] })
export class VrekComponentsModule {
  /**
   * Brings no providers along, so importing its result has the same effect as importing the class
   * itself. A service added here later would be registered only where `forRoot()` is called, not
   * where the plain module is imported.
   */
  static forRoot(): ModuleWithProviders<VrekComponentsModule> {
    return { ngModule: VrekComponentsModule };
  }
}
