import { Pipe, PipeTransform } from '@angular/core';

/** A weekday's short name, counted from Sunday as 0. */
@Pipe({ name: 'dayOfWeek' })
export class DayOfWeekPipe implements PipeTransform {
  transform(day: number | null | undefined): string | undefined {
    return ['So', 'Mo', 'Di', 'Mi', 'Do', 'Fr', 'Sa'][day ?? -1];
  }
}
