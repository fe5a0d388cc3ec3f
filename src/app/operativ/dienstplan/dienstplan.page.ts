import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { PageHeaderComponent } from 'app/shared/page-header/page-header.component';

@Component({
  selector: 'app-dienstplan',
  imports: [IonContent, PageHeaderComponent],
  template: `
    <app-page-header titel="Dienstplan" />
    <ion-content></ion-content>
  `,
})
export class DienstplanPage {}
