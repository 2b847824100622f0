/*
 * Shows the category carousel in a transparent modal that slides in, and slides back out before
 * its owner is told to hide it. One shared offset drives both position and opacity. Content is
 * mounted only while the overlay is visible, so each opening starts with a new offset and newly
 * made cards. The animation callbacks run on the UI runtime and must hand calls to ordinary
 * functions back through scheduleOnRN.
 */
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { BackAwareModal } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { trackPopUpOpen } from '@/services/analytics/events';
import { deductionCategoriesText } from './CategoryCard';
import {
  DeductionCategoryCarousel,
  type DeductionCategoryCarouselProps,
} from './DeductionCategoryCarousel';
import { useFirstPress } from './useFirstPress';

type ContentProps = DeductionCategoryCarouselProps & {
  /** From how far below its place the content comes; a negative one comes from above. */
  initialAnimationvalue: number;
  /**
   * Supplied by the caller for the title; it is not worked out from the cards below.
   */
  categoryCount: number;
  /** Called once the content has left. */
  hideCarousel: () => void;
};

/**
 * Distance over which the content fades: opacity is 1 at offset 0, 0.5 at 25, and 0 at 50 or more.
 */
const FADES_WITHIN = 50;
const easing = Easing.inOut(Easing.ease);
const reportOpen = () => trackPopUpOpen({ short_desc: 'Counterpopup' });

const Content = (props: ContentProps) => {
  const { initialAnimationvalue, categoryCount, hideCarousel, ...carousel } = props;
  const { height } = useWindowDimensions();
  const offset = useSharedValue(initialAnimationvalue);
  useEffect(() => {
    // Closing during these 750 ms replaces the animation, which then ends with isFinished false,
    // so an opening that was cut short is not reported.
    offset.value = withTiming(0, { duration: 750, easing }, (isFinished) => {
      if (isFinished) scheduleOnRN(reportOpen);
    });
  }, [offset]);
  // The close button and the modal's own close request share this handler, so both play the way
  // out.
  const close = useFirstPress(() => {
    // Unlike the opening, this ignores whether the animation finished: the owner must hear of the
    // closing even if it is interrupted, or the modal would stay mounted.
    offset.value = withTiming(initialAnimationvalue, { duration: 250, easing }, () =>
      scheduleOnRN(hideCarousel),
    );
  });
  const moving = useAnimatedStyle(() => ({
    opacity: interpolate(offset.value, [0, FADES_WITHIN], [1, 0], 'clamp'),
    transform: [{ translateY: offset.value }],
  }));
  return (
    <BackAwareModal transparent onRequestClose={close}>
      <SafeAreaView style={styles.area}>
        <Animated.View style={[styles.content, moving]}>
          <Text fontSize={20} fontWeight="SemiBold" center accessibilityRole="header">
            {`${categoryCount} total ${deductionCategoriesText(categoryCount)}`}
          </Text>
          <View style={{ height: height > 680 ? 24 : 10 }} />
          <DeductionCategoryCarousel {...carousel} />
          <Touchable accessibilityLabel="Close" onPress={close} style={styles.close}>
            <Icon type={Icon.TYPE.CROSS_OUTLINED} color={themeColor.white} />
            <Text>Close</Text>
          </Touchable>
        </Animated.View>
      </SafeAreaView>
    </BackAwareModal>
  );
};

/** The deduction categories behind the counter of the onboarding, over the whole screen. */
export const RewardCarouselOverlay = ({
  isVisible,
  ...content
}: ContentProps & { isVisible: boolean }) => (isVisible ? <Content {...content} /> : null);

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: themeColor.defaultBGColor },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  close: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 },
});
