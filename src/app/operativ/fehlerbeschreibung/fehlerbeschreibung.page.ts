import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { PageHeaderComponent } from 'app/shared/page-header/page-header.component';

@Component({
  selector: 'app-fehlerbeschreibung',
  imports: [IonContent, PageHeaderComponent],
  template: `
    <app-page-header titel="Fehler" />
    <ion-content></ion-content>
  `,
})
export class FehlerbeschreibungPage {}
