import { Component, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonSkeletonText } from '@ionic/angular/ion-skeleton-text';
import { cloudOfflineOutline } from 'ionicons/icons';

/**
 * What stands in a list's place while it has nothing to show: rows to come, a sentence, or a way to try again.
 * Put it above the list. Entries already on screen stay as they are when a reload fails.
 */
@Component({
  selector: 'list-face',
  imports: [IonButton, IonIcon, IonSkeletonText],
  templateUrl: './list-face.component.html',
  styleUrl: './list-face.component.scss',
  host: { '[hidden]': '!empty()' },
})
export class ListFaceComponent {
  readonly loading = input<boolean | null>(false);
  readonly failed = input<boolean | null>(false);
  /** Whether the list has no entries. */
  readonly empty = input.required<boolean>();
  /** Off while nobody has said yet whether there are any: then the list is not called empty. */
  readonly known = input(true);
  readonly emptyText = input('Hier gibt es noch nichts.');
  readonly retry = output();

  protected readonly cloudOfflineOutline = cloudOfflineOutline;
}
