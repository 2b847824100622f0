/** Side margin of the content of every screen. */
export const MARGIN_SIDE = 16;
