/**
 * Defines the action that reports the app's resume event.
 */
export const NATIVE_RESUME = '[NativeActions] App Ausführung fortsetzen. (Resume Event)';

export class NativeResumeAction {
  readonly type = NATIVE_RESUME;
}
