/** What the sheets are opened with that say that a reminder is saved */
export interface SavedReminderParams {
  payload: readonly unknown[];
  /** False when no dose is to come any more. */
  rings?: boolean;
}
