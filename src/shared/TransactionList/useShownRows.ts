/*
 * Keeps the drawn rows a little longer than the items, so that rows which left the items can slide
 * away first. New items are taken over during render, the selection is adjusted with them, and an
 * effect moves the leaving rows out. When the time is up, only the current items are drawn and the
 * rest glide into place.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { EXIT_ANIMATION_TIME_MS } from '@/constants/classification';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { useEffectEvent } from '@/platform/effectEvent';
import { TRANSACTION_SELECT_MODES, type TransactionSelectMode } from './modes';
import { createRowMotion } from './rowMotion';
import { areSameRows, followItems, NOTHING_SELECTED, selectionAfter, showAll } from './shownRows';
import type { Selection } from './types';

type Options = {
  items: readonly TransactionRecord[];
  selectMode: TransactionSelectMode;
  preSelectedIds: readonly TransactionId[];
  /** Asked when rows begin to leave. */
  leaveToRight: () => boolean;
};

/** The rows that are drawn and the selection among them, both following the screen's items. */
export const useShownRows = (options: Options) => {
  const { items, selectMode, preSelectedIds, leaveToRight } = options;
  const { width } = useWindowDimensions();
  const [shown, setShown] = useState(() => showAll(items));
  const [mode, setMode] = useState(selectMode);
  // Read at the first render only; later changes of preSelectedIds do not touch the selection.
  const [selection, setSelection] = useState<Selection>(() => new Set(preSelectedIds));
  const translateXAnimate = useSharedValue(0);
  const [rowMotion] = useState(createRowMotion);

  // State set during render must be guarded by this comparison, or React would render without end.
  // Both calls below read the rows from before the change.
  if (!areSameRows(shown.items, items)) {
    setShown(followItems(shown, items));
    setSelection(selectionAfter(selection, shown, items));
  }
  if (mode !== selectMode) {
    setMode(selectMode);
    if (selectMode === TRANSACTION_SELECT_MODES.NONE) setSelection(NOTHING_SELECTED);
  }

  const { isExiting } = shown;
  const leave = useEffectEvent(() => {
    if (!isExiting) return;
    // On a screen 390 wide, the rows move to 390 or to -390.
    const distance = leaveToRight() ? width : -width;
    translateXAnimate.value = withTiming(distance, { duration: EXIT_ANIMATION_TIME_MS });
    const timer = setTimeout(() => {
      rowMotion.prepare();
      // Uses the latest items, since they may have changed again during the animation.
      setShown((latest) => showAll(latest.items));
    }, EXIT_ANIMATION_TIME_MS);
    return () => {
      clearTimeout(timer);
      translateXAnimate.value = 0;
    };
  });
  useEffect(() => leave(), [isExiting]);

  useLayoutEffect(rowMotion.glide, [shown]);

  return { expenses: shown.expenses, selection, setSelection, translateXAnimate, rowMotion };
};
