/**
 * One sentence for the dialog, the page and the section alike, so that a failed load reads the
 * same in each.
 */
export const LATE_CODE_TEXT = 'This could not be loaded. Check your connection and try again.';
