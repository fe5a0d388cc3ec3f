/** Local-storage keys of the check plan and the checker role that the user works with, and of the pair of both. */
export const PRUEFPLAN_ID_KEY = 'qschecks_pruefplanId';
export const ROLLE_ID_KEY = 'qschecks_rolleId';
export const PRUEFPLANROLLE_ID_KEY = 'qschecks_pruefplanrolleId';

/** Local-storage key of the remark that was open last, by the id of what it is about. */
export const BEMERKUNG_ID_KEY = 'qschecks_bemerkungId';

/** The name of each form for a remark begins so, before the id of the run. */
export const BEMERKUNG_FORMULAR = 'qschecksBemerkung::';
