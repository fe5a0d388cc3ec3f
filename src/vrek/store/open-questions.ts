import { Injectable } from '@angular/core';
import type { Action } from '@ngrx/store';
import { Observable } from 'rxjs';
import { Question } from './question';

/** Two actions with the same key ask for the same, whoever asks and when. */
export const questionKey = (action: Action): string =>
  JSON.stringify(action, (name, value: unknown) =>
    name === 'optPayload' || name === 'zeitpunkt_utc' ? undefined : value,
  );

/** What the app wants to know of the server at the moment. */
@Injectable({ providedIn: 'root' })
export class OpenQuestions {
  private readonly questions = new Map<string, Question<unknown>>();
  /** How many commands of the user each backend module has taken. */
  private readonly commands = new Map<string, number>();

  ask<T>(action: Action, module: string, request: () => Observable<T>): Observable<T> {
    const key = questionKey(action);
    return new Observable<T>((asker) => {
      let question = this.questions.get(key) as Question<T> | undefined;
      if (!question) {
        this.forgetIdle();
        question = new Question(() => this.commands.get(module) ?? 0);
        this.questions.set(key, question);
      }
      question.ask(request, asker);
    });
  }

  commandTaken(module: string): void {
    this.commands.set(module, (this.commands.get(module) ?? 0) + 1);
  }

  /** The user signs out or leaves the tenant: neither their answers nor their questions concern whoever comes next. */
  drop(): void {
    const open = [...this.questions.values()];
    this.questions.clear();
    open.forEach((question) => question.drop());
  }

  private forgetIdle(): void {
    for (const [key, question] of this.questions) {
      if (question.isIdle) {
        this.questions.delete(key);
      }
    }
  }
}
