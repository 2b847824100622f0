/*
 * Draws one deduction with its amount field and, among several, a delete button. Deleting takes
 * two steps: editor.remove marks the part as exiting, which starts the slide here, and after the
 * animation time editor.drop takes it out of the split. Until then the row stays mounted, though
 * the rules no longer count its amount.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions, type View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { EXIT_ANIMATION_TIME_MS } from '@/constants/classification';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { withShield } from '@/kit/Layers';
import { themeColor } from '@/kit/theme';
import { useEffectEvent } from '@/platform/effectEvent';
import type { SplitPart } from '../data/splitRules';
import type { SplitEditor } from '../hooks/useSplitExpense';
import { AmountField } from './AmountField';
import { SplitRow } from './SplitRow';

type Props = {
  /**
   * Carries isExiting as well, which sets off the slide.
   */
  part: SplitPart;
  /** Among several, counted from 1. */
  place?: number;
  editor: SplitEditor;
  below?: ReactNode;
};

/** The part is dropped by the clock: an animation may never end in a tab that nobody sees. */
const useSlideOut = (isExiting: boolean, onGone: () => void) => {
  const { width } = useWindowDimensions();
  const offset = useSharedValue(0);
  // Calls the onGone of the latest render, though the timer was started in an earlier one.
  const drop = useEffectEvent(onGone);
  const leave = useEffectEvent(() => {
    if (!isExiting) return;
    offset.value = withTiming(width, { duration: EXIT_ANIMATION_TIME_MS });
    const timer = setTimeout(drop, EXIT_ANIMATION_TIME_MS);
    // Unmounting the row stops the timer, so drop is not called for a screen that has been closed.
    return () => clearTimeout(timer);
  });
  // Depends on isExiting alone: a new window width during the slide neither restarts the animation
  // nor puts off the drop.
  useEffect(() => leave(), [isExiting]);
  return useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));
};

/** A part of the expense that is a deduction. */
export const SplitExpenseItem = ({ part, place, editor, below }: Props) => {
  const { id, isExiting = false } = part;
  const { rowMotion } = editor;
  const row = useRef<View>(null);
  // The ref is set by the time effects run. What addRow returns goes to React as the cleanup.
  useEffect(() => rowMotion.addRow(id, row.current), [rowMotion, id]);
  const sliding = useSlideOut(isExiting, () => editor.drop(id));
  const title = place === undefined ? 'Deduction' : `Deduction ${place}`;
  return (
    <Animated.View ref={row} style={[sliding, isExiting && itemStyles.leaving]}>
      <SplitRow
        icon={{ type: 'TICK', color: themeColor.velmorGreen }}
        title={title}
        subtitle="Business expense"
        below={below}
      >
        <AmountField
          of={title}
          amount={part.current_amount}
          onEnter={(amount) => editor.enterDeduction(id, amount)}
        />
        {place === undefined ? null : (
          <Touchable
            accessibilityLabel={`Delete ${title}`}
            hitSlop={8}
            onPress={withShield(() => editor.remove(id))}
          >
            <Icon type="DELETE" color={themeColor.velmorOrange} />
          </Touchable>
        )}
      </SplitRow>
    </Animated.View>
  );
};

/**
 * A row on its way out takes no more touches, so it cannot be deleted twice or typed into.
 */
const itemStyles = StyleSheet.create({ leaving: { pointerEvents: 'none' } });
