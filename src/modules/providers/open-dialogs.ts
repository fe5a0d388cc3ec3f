import { Observable } from 'rxjs';

const dialogs = 'ion-app > :is(ion-action-sheet, ion-alert, ion-loading, ion-modal, ion-popover)';

/** What lies above the screen, whoever has opened it, the latest last. A toast is none: the screen goes on below it. */
export const openDialogs = () => [...document.querySelectorAll<HTMLIonModalElement>(dialogs)];

/** The same, now and after each change. */
export const openDialogs$ = new Observable<HTMLElement[]>((subscriber) => {
  const tell = () => subscriber.next(openDialogs());
  const observer = new MutationObserver(tell);
  observer.observe(document.querySelector('ion-app') ?? document.body, { childList: true });
  tell();
  return () => observer.disconnect();
});
