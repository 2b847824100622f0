import { useEffect, useRef, useState } from 'react';
import type { TransactionId } from '@/contract/records/transactions';
import { useStable } from '@/kit/hooks/useStable';
import { useIsInTransition } from '@/kit/navigation/useIsInTransition';
import { useIsAskAIFeatureEnabled } from '@/shared/hooks/experimentFlags';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch, getState } from '@/store/storeRef';

const { isNewUserAskHelpShown, isAskHelpTipShown } = PERSIST_REDUX_PATHS;

const SHOWN_MS = 3000;
const CARDS_BEFORE_HINT = 5;

/** News for everybody once, and a reminder once after some cards. */
const KEYS = { introduction: isNewUserAskHelpShown, hint: isAskHelpTipShown } as const;
export type HelpTip = keyof typeof KEYS;

const isLeftToShow = (tip: HelpTip) => !getState().persistedUserData[KEYS[tip]];

/** Points at "Ask CPA", where the A.I. answers too. */
export const useHelpToolTip = (topCard: TransactionId | undefined, hasOverlay: boolean) => {
  const isEnabled = useIsAskAIFeatureEnabled();
  const [isAwaited] = useState(
    () => isEnabled && (isLeftToShow('introduction') || isLeftToShow('hint')),
  );
  // What points at a card that still slides in misses it.
  const isTransitionFinished = !useIsInTransition();
  const [helpTip, setHelpTip] = useState<HelpTip>();
  const countedCards = useRef(new Set<TransactionId>()).current;

  // After the card has asked for its tip: the one on top does not count for itself.
  useEffect(() => {
    if (topCard !== undefined) countedCards.add(topCard);
  }, [topCard, countedCards]);

  const hide = (tip: HelpTip) => {
    dispatch(savePersistedData(KEYS[tip], true));
    setHelpTip((shown) => (shown === tip ? undefined : shown));
  };

  const actions = useStable({
    showHelpButtonToolTip: () => {
      if (!isAwaited || hasOverlay || helpTip) return;
      const tip = isLeftToShow('introduction') ? 'introduction' : 'hint';
      if (tip === 'hint' && (!isLeftToShow('hint') || countedCards.size < CARDS_BEFORE_HINT))
        return;
      setHelpTip(tip);
      setTimeout(hide, SHOWN_MS, tip);
    },
    hideHelpButtonToolTip: () => {
      if (helpTip && !hasOverlay) hide(helpTip);
    },
  });

  return { helpTip, isTransitionFinished, actions };
};
