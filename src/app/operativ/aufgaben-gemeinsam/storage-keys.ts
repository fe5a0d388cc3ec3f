/**
 * How the screens of checklists and tasks find back to where the user was. The checklists tab, the checklist slider and
 * the task screens hand these local-storage entries over to each other.
 */

/** The checklist under whose address the slider stands in the page stack: the way back from a task leads there. */
export const RETURN_CHECKLISTE_ID_KEY = 'returnChecklisteId';

/** The checklist from which a task was opened; the slider shows it on return. */
export const SLIDER_CHECKLISTE_ID_KEY = 'FunktionsbereichChecklistenAufgabenPage::checklisteId';

/** The task that was opened; the slider scrolls to it on return. */
export const SLIDER_SCROLL_TO_AUFGABE_ID_KEY = 'FunktionsbereichChecklistenAufgabenPage::scrollToAufgabeId';

/** The element id of the row that was opened in the checklists tab, which scrolls to it on return. */
export const TAB_SCROLL_TO_CHECKLISTE_ID_KEY = 'FunktionsbereichChecklistenPage::scrollToChecklisteId';
