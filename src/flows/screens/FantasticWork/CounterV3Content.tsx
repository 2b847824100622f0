/*
 * Shows a short praise animation and then, in its place, a counter of deduction categories with a
 * carousel to view them and a primary button to go on. One call of useEntrance drives the whole
 * timeline: its frame decides whether the praise or the counter is mounted, and its shared values
 * move the pieces by opacity and transform. The big number follows the hook's countTo, while the
 * "View all" button, its click event and the carousel follow the current prop.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { AnimatedNumber } from '@/kit/AnimatedNumber';
import { PrimaryButton, Touchable } from '@/kit/Buttons';
import { useIsLow } from '@/kit/hooks';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { Animation } from '@/platform/animation';
import { logClickEvent } from '@/services/analytics/events';
import { RewardCarouselOverlay } from '../../questions/RewardCarouselOverlay';
import { useFirstPress } from '../../questions/useFirstPress';
import { Circles } from './Circles';
import { Moving } from './Moving';
import { TwinklingStars } from './TwinklingStars';
import { FRAME_TYPE, useEntrance } from './useEntrance';

type Entrance = ReturnType<typeof useEntrance>;

type Props = {
  categoryCount: number;
  primaryButtonTitle: string;
  primaryButtonOnPress: () => void;
  isPostSignUp: boolean;
};

const Done = ({ doneOpacity, doneOffset }: Entrance) => {
  // Read once, at the mount, so a later render hands the player the same source.
  const [animation] = useState(() => animationIndex.lcDone);
  return (
    <Moving opacity={doneOpacity} offset={doneOffset} style={styles.done}>
      <Animation source={animation} loop={false} style={styles.doneAnimation} />
      <Text fontSize={24} fontWeight="SemiBold" center style={styles.doneText}>
        Fantastic!
      </Text>
    </Moving>
  );
};

const Count = ({ value, color }: { value: number; color?: string }) => (
  <>
    <AnimatedNumber value={value} fontSize={56} color={color} />
    <Text fontSize={14} fontWeight="SemiBold" center color={color} style={styles.countLabel}>
      {'DEDUCTION\nCATEGORIES'}
    </Text>
  </>
);

/**
 * The number is drawn twice: first a copy in the background colour, 2 points lower and 1 to the
 * right, then the real one over it. The order makes the copy a shadow that sets the digits off
 * from the rings, and aria-hidden keeps a screen reader from reading the count twice.
 */
const Counter = ({ countTo, circles, glowOpacity, twinkle }: Entrance) => (
  <>
    <Circles scales={circles} glowOpacity={glowOpacity} />
    <View style={styles.shadow} aria-hidden>
      <Count value={countTo} color={themeColor.onbRevampBgColor} />
    </View>
    <Count value={countTo} />
    <TwinklingStars twinkle={twinkle} />
  </>
);

export const CounterV3Content = (props: Props) => {
  const { categoryCount, isPostSignUp } = props;
  // The hook takes the count at the mount, so a prop that changes later does not move the number
  // on show: 38 stays 38 even if the carousel already says 10.
  const entrance = useEntrance(categoryCount);
  const isLow = useIsLow();
  const [isCarouselVisible, setIsCarouselVisible] = useState(false);
  const viewAll = useFirstPress(() => {
    logClickEvent({
      short_desc: 'counter_fantastic',
      type: CLICK_EVENT_TYPE.IMAGE,
      text: `${categoryCount}_deduction_categories`,
    });
    setIsCarouselVisible(true);
  });

  // This return must stay below the hooks, since the frame changes while the component is mounted
  // and the number of hooks may not change with it.
  if (entrance.frame === FRAME_TYPE.FRAME_1) return <Done {...entrance} />;
  // The buttons are mounted with the counter but still have opacity 0. Without 'none' on their
  // parents they could be pressed unseen, from 1800 ms until the result appears at 4300 ms.
  const isUsable = entrance.isResultShown ? 'auto' : 'none';
  return (
    <View style={styles.content}>
      <Moving
        opacity={entrance.groupOpacity}
        offset={entrance.groupOffset}
        style={[styles.group, { pointerEvents: isUsable }]}
      >
        <Moving offset={entrance.headingOffset}>
          <Text fontSize={20} fontWeight="SemiBold" center accessibilityRole="header">
            A.I. will now scan for
          </Text>
        </Moving>
        <View style={[styles.count, isLow && styles.lowCount]}>
          <Counter {...entrance} />
          <Moving
            opacity={entrance.viewAllOpacity}
            offset={entrance.viewAllOffset}
            style={styles.viewAllPlace}
          >
            <Touchable
              accessibilityLabel="View all"
              disabled={categoryCount === 0}
              onPress={viewAll}
              style={[styles.viewAll, categoryCount === 0 && styles.disabled]}
            >
              <Text fontSize={14} fontWeight="SemiBold" color={themeColor.black}>
                View all
              </Text>
            </Touchable>
          </Moving>
        </View>
      </Moving>
      <Moving opacity={entrance.bottomOpacity} style={[styles.bottom, { pointerEvents: isUsable }]}>
        <Text color={themeColor.silver} center>
          A.I. will analyze your expenses across 29 million merchants to find all business and
          personal deductions applicable to you
        </Text>
        <PrimaryButton title={props.primaryButtonTitle} onPress={props.primaryButtonOnPress} />
      </Moving>
      <RewardCarouselOverlay
        initialAnimationvalue={50}
        isVisible={isCarouselVisible}
        categoryCount={categoryCount}
        hideCarousel={() => setIsCarouselVisible(false)}
        shouldCountFromTaxProfile={isPostSignUp}
      />
    </View>
  );
};

/**
 * The "View all" button hangs 35 points below the count column, out of the flow, so it takes no
 * room there. The shadow's left of 1 and right of -1 shift it without changing its width.
 */
const styles = StyleSheet.create({
  done: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  doneAnimation: { width: 224, height: 224 },
  doneText: { marginTop: 8 },
  content: { flex: 1, justifyContent: 'flex-end' },
  group: { alignItems: 'center' },
  count: { width: 110, marginTop: 70 },
  lowCount: { marginTop: 12 },
  countLabel: { lineHeight: 18 },
  shadow: { position: 'absolute', top: 2, left: 1, right: -1 },
  viewAllPlace: { position: 'absolute', bottom: -35, alignSelf: 'center' },
  viewAll: {
    borderRadius: 100,
    paddingHorizontal: 16,
    paddingVertical: 5,
    backgroundColor: themeColor.velmorGreen,
  },
  disabled: { opacity: 0.4 },
  bottom: { gap: 24, paddingTop: 24, paddingBottom: 16 },
});
