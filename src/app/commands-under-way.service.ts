import { inject, Injectable } from '@angular/core';
import { Actions } from '@ngrx/effects';
import { APP_RESET_ACTION } from '@lumra-app/appstart/actions';
import { operationOf } from 'vrek/store';

/** How many commands the server has not answered yet: whoever leaves the page cuts them off. */
@Injectable({ providedIn: 'root' })
export class CommandsUnderWay {
  count = 0;

  constructor() {
    inject(Actions).subscribe((action) => {
      const operation = operationOf(action);
      if (operation?.isCommand) {
        this.count += operation.state === 'requested' ? 1 : -1;
      } else if (action.type === APP_RESET_ACTION) {
        this.count = 0; // nobody gets an answer after a sign-out
      }
    });
  }
}
