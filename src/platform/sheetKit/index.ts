import * as kit from '@gorhom/bottom-sheet';

export type SheetKit = typeof kit;

/** What moves the sheets. A phone got it with the app. */
export const getSheetKit = (): SheetKit => kit;

export const sheetKit = { isThere: () => true, load: async () => {} };
