/** Phones give a press to what the finger went down on. */
export const followMovedButtons = (): (() => void) => () => {};
