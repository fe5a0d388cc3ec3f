import { defer, type Observable, type Subscriber, Subscription } from 'rxjs';

/** So many requests may leave at once, then one in each `PACE`. */
const BURST = 3;
const PACE = 1000;
/** After so long without an answer the next request leaves beside the slow one. */
const PATIENCE = 3000;
/** The user's own commands may overtake so many answers in a row; the next one counts. */
const OVERTAKEN = 4;

interface Attempt<T> {
  askers: Subscriber<T>[];
  sent: number;
  request: Subscription;
  /** Until what made somebody ask has told everybody else. */
  isNew: boolean;
}

/**
 * One question to the server, for all who want to know the same. Those who ask for the same reason, one right after the
 * other, share one request. Who asks while a request is under way shares the next one with all others who do: no answer is
 * older than its question.
 */
export class Question<T> {
  private waiting: Subscriber<T>[] = [];
  private underWay: Attempt<T>[] = [];
  private timer?: ReturnType<typeof setTimeout>;
  /** Each request takes one `PACE` of time, a burst of them in advance. */
  private takenUntil = 0;
  private overtaken = 0;

  private request!: () => Observable<T>;

  /** `commands` counts what the server has taken of the user, which may have changed the answer. */
  constructor(private readonly commands: () => number) {}

  get isIdle(): boolean {
    return !this.waiting.length && !this.underWay.length && this.takenUntil <= performance.now();
  }

  ask(request: () => Observable<T>, asker: Subscriber<T>): void {
    const last = this.underWay.at(-1);
    if (last?.isNew) {
      last.askers.push(asker);
      return;
    }
    this.request = request;
    this.waiting.push(asker);
    this.sendNext();
  }

  /** Ends without an answer for anybody. */
  drop(): void {
    const askers = [...this.underWay.flatMap((attempt) => attempt.askers), ...this.waiting];
    this.underWay.splice(0).forEach(({ request }) => request.unsubscribe());
    this.waiting = [];
    askers.forEach((asker) => asker.complete());
  }

  private sendNext(): void {
    clearTimeout(this.timer);
    if (!this.waiting.length) {
      return;
    }
    const now = performance.now();
    const last = this.underWay.at(-1);
    const due = Math.max(this.takenUntil - (BURST - 1) * PACE, last ? last.sent + PATIENCE : 0);
    if (due > now) {
      this.timer = setTimeout(() => this.sendNext(), due - now);
      return;
    }
    this.takenUntil = Math.max(this.takenUntil, now) + PACE;
    this.send({ askers: this.waiting.splice(0), sent: now, request: new Subscription(), isNew: true });
  }

  private send(attempt: Attempt<T>): void {
    const before = this.commands();
    this.underWay.push(attempt);
    queueMicrotask(() => (attempt.isNew = false));
    attempt.request.add(
      defer(this.request).subscribe({
        next: (answer) => this.take(answer, attempt, this.commands() !== before),
        error: (error: unknown) => this.end(attempt, (asker) => asker.error(error)),
        complete: () => this.end(attempt, (asker) => asker.complete()),
      }),
    );
  }

  /** Those who still wait for an older request hear the newer answer. */
  private take(answer: T, attempt: Attempt<T>, isOvertaken: boolean): void {
    const answered = this.underWay.splice(0, this.underWay.indexOf(attempt) + 1);
    answered.forEach(({ request }) => request.unsubscribe());
    const askers = answered.flatMap((each) => each.askers);
    if (isOvertaken && this.overtaken < OVERTAKEN) {
      this.overtaken++;
      this.waiting.unshift(...askers);
    } else {
      this.overtaken = 0;
      askers.forEach((asker) => {
        asker.next(answer);
        asker.complete();
      });
    }
    this.sendNext();
  }

  private end(attempt: Attempt<T>, tell: (asker: Subscriber<T>) => void): void {
    if (this.underWay.includes(attempt)) {
      this.underWay = this.underWay.filter((each) => each !== attempt);
      attempt.askers.forEach(tell);
      this.sendNext();
    }
  }
}
