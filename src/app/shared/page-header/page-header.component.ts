import { AsyncPipe } from '@angular/common';
import { Component, inject, input } from '@angular/core';
import { IonBackButton } from '@ionic/angular/ion-back-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonMenuButton } from '@ionic/angular/ion-menu-button';
import { IonProgressBar } from '@ionic/angular/ion-progress-bar';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { SettingsProvider } from '@lumra-app/settings';

/** The bar above every screen: menu or way back, title, the screen's own buttons and the tenant's logo. */
@Component({
  selector: 'app-page-header',
  templateUrl: './page-header.component.html',
  styleUrl: './page-header.component.scss',
  imports: [AsyncPipe, IonBackButton, IonButtons, IonHeader, IonMenuButton, IonProgressBar, IonTitle, IonToolbar],
})
export class PageHeaderComponent {
  readonly titel = input.required<string | null | undefined>();
  /** Where the way back leads when the app was opened on this very screen. Without it the screen has the menu. */
  readonly zurueck = input<string>();
  readonly laden = input<boolean | null>(false);

  readonly logo$ = inject(SettingsProvider).getLogoHeaderSVG();
}
