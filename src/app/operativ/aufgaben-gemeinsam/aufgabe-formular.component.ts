/*
 * Gives the pages with a text and photos for a task their common look. The page passes itself in
 * as seite, while typed text and the wish to send go back as events, so each page decides what
 * they do.
 */
import { Component, input, output } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { cloudOfflineOutline } from 'ionicons/icons';
import { TextFotoFormularComponent } from 'app/shared/formular/text-foto-formular.component';
import { PageHeaderComponent } from 'app/shared/page-header/page-header.component';
import type { AufgabeFormularPage } from './aufgabe-formular.page';

/** What a page with a text and photos for a task looks like. */
@Component({
  selector: 'app-aufgabe-formular',
  templateUrl: './aufgabe-formular.component.html',
  styles: ':host { display: contents; }',
  imports: [IonContent, IonIcon, PageHeaderComponent, TextFotoFormularComponent, TranslatePipe],
})
export class AufgabeFormularComponent {
  readonly seite = input.required<AufgabeFormularPage>();
  readonly textChange = output<string>();
  readonly senden = output();

  /**
   * A template reaches only members of its component, so the imported icon needs a field.
   */
  protected readonly cloudOfflineOutline = cloudOfflineOutline;
}
