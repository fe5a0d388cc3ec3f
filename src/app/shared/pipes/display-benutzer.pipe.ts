import { Pipe, PipeTransform } from '@angular/core';

/** What every user record carries, whatever read model it is part of. */
export interface BenutzerAnzeige {
  benutzer_id?: string | null;
  display_vorname_nachname?: string | null;
  display_nachname_vorname?: string | null;
}

/** A user's name: the first name first, or with the format 2 the last name. */
@Pipe({ name: 'displaybenutzer', pure: false })
export class DisplayBenutzerPipe implements PipeTransform {
  static getDisplayBenutzerText(
    benutzerId: string | null | undefined,
    benutzer: BenutzerAnzeige | null | undefined,
    format?: number,
  ): string {
    if (!benutzer) {
      return benutzerId === null || benutzerId === undefined ? '' : 'Benutzer ausgeschieden?';
    }
    return (format === 2 ? benutzer.display_nachname_vorname : benutzer.display_vorname_nachname) ?? '';
  }

  transform(
    benutzerId: string | null | undefined,
    benutzer: BenutzerAnzeige | null | undefined,
    format?: number,
  ): string {
    return DisplayBenutzerPipe.getDisplayBenutzerText(benutzerId, benutzer, format);
  }
}
