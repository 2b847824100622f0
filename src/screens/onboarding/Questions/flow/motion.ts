/** Milliseconds that a sheet takes; the moves around it take half as long. */
export const BOTTOM_SHEET_ANIMATION_DURATION = 500;
/** Where the animation of a question waits, beside the screen. */
export const LOTTIE_INITIAL_POSITION = 300;
