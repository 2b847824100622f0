import type { SheetKit } from '.';

let kit: SheetKit | undefined;

/** What moves the sheets. It comes with the first one, or before when nothing else is to do. */
export const getSheetKit = (): SheetKit => {
  if (!kit) throw new Error('No sheet is open yet');
  return kit;
};

export const sheetKit = {
  isThere: () => kit !== undefined,
  load: async () => {
    kit ??= await import('@gorhom/bottom-sheet');
  },
};
