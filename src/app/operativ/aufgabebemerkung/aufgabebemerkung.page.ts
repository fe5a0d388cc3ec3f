import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { PageHeaderComponent } from 'app/shared/page-header/page-header.component';

@Component({
  selector: 'app-aufgabebemerkung',
  imports: [IonContent, PageHeaderComponent],
  template: `
    <app-page-header titel="Bemerkung" />
    <ion-content></ion-content>
  `,
})
export class AufgabebemerkungPage {}
