/*
 * Recomputes a time span every second from the clock and the inputs, and publishes it through
 * signals. Each tick measures afresh instead of counting down, so a late tick causes no lasting
 * drift. The template shows one chosen part, while displayTime offers the whole span to the
 * surroundings. The interval lives from ngOnInit to ngOnDestroy.
 */
import { Component, EventEmitter, OnDestroy, OnInit, Output, input, signal } from '@angular/core';
import { type Moment, toDate } from 'vrek/utc';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** Shows, once a second, one part of the time left until `end` or gone by since `start`. */
@Component({
  selector: 'countdown-timer',
  template: '<span class="countdown-timer-value">{{ timerValue() }}</span>',
  styles: `
    .countdown-timer-value {
      font-family: 'Roboto Mono', monospace !important;
    }
  `,
})
export class CountdownTimerComponent implements OnInit, OnDestroy {
  /**
   * Ignored as soon as start is set.
   */
  readonly end = input<Moment>();
  readonly start = input<Moment>();
  readonly timeOnly = input<boolean>();
  readonly value = input<'days' | 'hours' | 'minutes' | 'seconds'>('days');

  /** Never raised: past zero it would be raised again at every second. */
  @Output() readonly zeroTrigger = new EventEmitter<string>(true);

  readonly days = signal(0);
  readonly hours = signal(0);
  readonly minutes = signal(0);
  readonly seconds = signal(0);
  readonly timerValue = signal<number | undefined>(undefined);
  /** The whole span as days, hours and minutes, for the screen around the timer. */
  readonly displayTime = signal<string | undefined>(undefined);
  timer?: ReturnType<typeof setInterval>;

  ngOnInit(): void {
    this.timer = setInterval(() => this.tick(), SECOND);
  }

  ngOnDestroy(): void {
    this.stopTimer();
  }

  /**
   * Can be called more than once, since clearing an undefined timer does nothing.
   */
  stopTimer(): void {
    clearInterval(this.timer);
    this.timer = undefined;
  }

  twoDigit(num: number): string {
    return String(num).padStart(2, '0');
  }

  private tick(): void {
    const start = this.start();
    const span = start ? Date.now() - toTime(start) : toTime(this.end()) - Date.now();
    this.displayTime.set(this.spanAsText(span));
    if (Number.isNaN(span)) {
      // An unreadable or missing moment empties displayTime but leaves the numbers of the last
      // good tick.
      return;
    }
    // Stops the parts at zero; flooring a negative span would give negative numbers.
    const left = Math.max(span, 0);
    // Each remainder drops the larger units: 1 day, 2 hours, 5 minutes and 30 seconds give 1, 2, 5
    // and 30.
    this.days.set(Math.floor(left / DAY));
    this.hours.set(Math.floor((left % DAY) / HOUR));
    this.minutes.set(Math.floor((left % HOUR) / MINUTE));
    this.seconds.set(Math.floor((left % MINUTE) / SECOND));
    const parts = {
      days: this.days(),
      hours: this.hours(),
      minutes: this.minutes(),
      seconds: this.seconds(),
    };
    // A value that names no part keeps the number already shown.
    this.timerValue.update((shown) => parts[this.value()] ?? shown);
  }

  private spanAsText(span: number): string {
    if (Number.isNaN(span)) {
      return '';
    }
    if (span <= 0) {
      return '00:00';
    }
    const days = Math.floor(span / DAY);
    const minutes = this.twoDigit(Math.floor((span % HOUR) / MINUTE));
    if (this.timeOnly()) {
      // Hours are not cut at a day here: 4 days and 4 hours become 100:00.
      return `${this.twoDigit(Math.floor(span / HOUR))}:${minutes}`;
    }
    const dayPart = days === 0 ? '' : days === 1 ? '1 Tag ' : `${days} Tage `;
    return `${dayPart}${this.twoDigit(Math.floor((span % DAY) / HOUR))}:${minutes}`;
  }
}

function toTime(moment: Moment): number {
  // NaN stands for no usable moment, and tick and spanAsText both test for it.
  return toDate(moment)?.getTime() ?? NaN;
}
