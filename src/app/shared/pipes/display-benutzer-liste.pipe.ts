/*
 * Joins the single-user texts into one line. The pipe is impure, so it runs at each change
 * detection and also notices a list that was changed in place.
 */
import { Pipe, PipeTransform } from '@angular/core';
import { BenutzerAnzeige, DisplayBenutzerPipe } from './display-benutzer.pipe';

/** The names of several users, with commas between them. */
@Pipe({ name: 'displaybenutzerliste', pure: false })
export class DisplayBenutzerListePipe implements PipeTransform {
  static readonly getDisplayBenutzerText = DisplayBenutzerPipe.getDisplayBenutzerText;

  transform(liste: readonly BenutzerAnzeige[] | null | undefined, format?: number): string {
    // A comma is set only once there is text before it: an empty name at the start leaves none
    // behind. Null gives an empty text.
    return (liste ?? []).reduce((text, benutzer) => {
      const name = DisplayBenutzerListePipe.getDisplayBenutzerText(benutzer.benutzer_id, benutzer, format);
      return text ? `${text}, ${name}` : name;
    }, '');
  }
}
