export const HEADER_MAX_HEIGHT = 152;
/** The list moves this far while the header folds up. */
export const HEADER_SCROLL_DISTANCE = 82;
export const HEADER_MIN_HEIGHT = HEADER_MAX_HEIGHT - HEADER_SCROLL_DISTANCE;
export const SINGLE_ITEM_HEIGHT = 88;

export const countVisibleRows = (listHeight: number) =>
  Math.round((listHeight - HEADER_MAX_HEIGHT) / SINGLE_ITEM_HEIGHT);

/** Lets even a short list scroll far enough for the header to fold up. */
export const getExtraBottomPadding = (visibleRows: number, shownBanks: number) =>
  Math.max(0, Math.round((visibleRows - shownBanks) * SINGLE_ITEM_HEIGHT));
