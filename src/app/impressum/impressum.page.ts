import { AsyncPipe } from '@angular/common';
import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { Store } from '@ngrx/store';
import { TranslatePipe } from '@ngx-translate/core';
import { callOutline, mailOutline } from 'ionicons/icons';
import { getMandantStammOptions } from '@lumra-app/mandant/reducer';
import { PageHeaderComponent } from 'app/shared/page-header/page-header.component';

@Component({
  selector: 'app-impressum',
  templateUrl: './impressum.page.html',
  imports: [AsyncPipe, IonContent, IonIcon, PageHeaderComponent, TranslatePipe],
})
export class ImpressumPage {
  readonly mandantStammOptions$ = inject(Store).select(getMandantStammOptions);
  readonly callOutline = callOutline;
  readonly mailOutline = mailOutline;
}
