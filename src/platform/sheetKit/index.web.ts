import { useEffect, useState } from 'react';
import type { SheetKit } from '.';

let kit: SheetKit | undefined;

/** What moves the sheets. It comes with the first one, or before when nothing else is to do. */
export const getSheetKit = (): SheetKit => {
  if (!kit) throw new Error('No sheet is open yet');
  return kit;
};

export const loadSheetKit = async () => {
  kit ??= await import('@gorhom/bottom-sheet');
};

const PATIENCE_MS = 1000;

/** Whether it is there; asks for it once it is needed, until it comes. */
export const useHasSheetKit = (isNeeded: boolean) => {
  const [hasKit, setHasKit] = useState(kit !== undefined);
  useEffect(() => {
    if (!isNeeded || hasKit) return;
    let timer: ReturnType<typeof setTimeout>;
    let isWanted = true;
    const load = () =>
      loadSheetKit().then(
        () => isWanted && setHasKit(true),
        () => {
          if (isWanted) timer = setTimeout(load, PATIENCE_MS);
        },
      );
    void load();
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [isNeeded, hasKit]);
  return hasKit;
};
