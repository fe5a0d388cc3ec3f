import { formatDate } from '@angular/common';
import { Pipe, PipeTransform } from '@angular/core';
import { parseUtc } from 'vrek/utc';

/** When something happened: the time alone for what is of today. */
@Pipe({ name: 'wann' })
export class WannPipe implements PipeTransform {
  transform(zeitpunkt_utc: string | null | undefined, heute: Date): string {
    const zeitpunkt = parseUtc(zeitpunkt_utc);
    if (!zeitpunkt) {
      return '';
    }
    const format = zeitpunkt.toDateString() === heute.toDateString() ? 'HH:mm' : 'dd.MM. HH:mm';
    return formatDate(zeitpunkt, format, 'de-DE');
  }
}
