import { Component, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { NavController } from '@ionic/angular/nav-controller';
import { PageHeaderComponent } from '../page-header/page-header.component';

/** Stands where a screen is still to come. The route's data name it. */
@Component({
  selector: 'app-bereich-folgt',
  imports: [IonButton, IonContent, PageHeaderComponent],
  template: `
    <app-page-header [titel]="titel" />
    <ion-content>
      <div class="page">
        <p class="card">Dieser Bereich folgt.</p>
        <ion-button fill="outline" (click)="navController.back()">Zurück</ion-button>
      </div>
    </ion-content>
  `,
})
export class BereichFolgtPage {
  readonly navController = inject(NavController);
  readonly titel: string = inject(ActivatedRoute).snapshot.data['titel'];
}
