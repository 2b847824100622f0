import * as kit from '@gorhom/bottom-sheet';

export type SheetKit = typeof kit;

/** What moves the sheets. A phone got it with the app. */
export const getSheetKit = (): SheetKit => kit;

/** Whether it is there; asks for it once it is needed. */
export const useHasSheetKit = (_isNeeded: boolean) => true;

export const loadSheetKit = async () => {};
