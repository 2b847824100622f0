import { type RefObject, useEffect, useState } from 'react';
import type { View } from 'react-native';
import { nameByContent, setInert, takeFocus } from '@/platform/reach';
import { useHeldAttention } from './attention';
import { addLayer } from './layers';

/** For a view whose screen reader must not go into it. */
export const OUT_OF_REACH = {
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
} as const;

type Options = {
  isOpen?: boolean;
  isModal?: boolean;
  /** Takes the focus when it opens, and gives it back. */
  takesFocus?: boolean;
};

/**
 * Puts all that lies under an open view out of reach, and the view itself once another one covers
 * it. Returns the props that tell a phone so.
 */
export const useLayer = (view: RefObject<View | null>, options: Options = {}) => {
  const { isOpen = true, isModal = false, takesFocus = false } = options;
  const [isCovered, setIsCovered] = useState(false);

  useEffect(() => {
    if (!isOpen) return;
    const giveBack = takesFocus ? takeFocus(view.current) : undefined;
    const remove = addLayer({
      isModal,
      cover: (covered) => {
        setInert(view.current, covered);
        setIsCovered(covered);
      },
    });
    return () => {
      remove();
      giveBack?.();
    };
  }, [isOpen, isModal, takesFocus, view]);

  return isCovered ? OUT_OF_REACH : undefined;
};

/** For dialogs: a layer that always has a name, if need be from what it holds. */
export const useDialog = (view: RefObject<View | null>, options: Options = {}) => {
  const { isOpen = true } = options;
  useEffect(() => {
    if (isOpen) nameByContent(view.current);
  });
  useHeldAttention(isOpen);
  return useLayer(view, options);
};
