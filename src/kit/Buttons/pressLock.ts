/** For how long an impatient second tap may follow the first. */
export const PRESS_LOCK_MS = 500;
