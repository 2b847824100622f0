import { useCallback, useEffect, useState } from 'react';
import { useIsAttentionHeld } from '@/kit/Layers';

/**
 * For what opens over the home by itself: it waits until no sheet or pop-up is open, and goes when
 * the person goes.
 */
export const usePrompt = (isFocused: boolean) => {
  const [stage, setStage] = useState<'none' | 'due' | 'open'>('none');
  const isAttentionHeld = useIsAttentionHeld();
  useEffect(() => {
    if (!isFocused) setStage('none');
    else if (stage === 'due' && !isAttentionHeld) setStage('open');
  }, [isFocused, isAttentionHeld, stage]);
  return {
    isOpen: stage === 'open',
    ask: useCallback(() => setStage((before) => (before === 'none' ? 'due' : before)), []),
    close: useCallback(() => setStage('none'), []),
  };
};
