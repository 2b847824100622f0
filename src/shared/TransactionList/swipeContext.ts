import { createContext, type RefObject, useContext } from 'react';
import type { RowMotion } from './rowMotionTypes';

type RowSwipes = {
  /** Closes the row that is open: a list has one at most. */
  openRow: RefObject<(() => void) | undefined>;
  noteDrag: () => void;
  addRow?: RowMotion['addRow'];
};

/** What the rows of one list share while they are swiped. */
export const SwipeContext = createContext<RowSwipes>({
  openRow: { current: undefined },
  noteDrag: () => {},
});

export const useRowSwipes = () => useContext(SwipeContext);
