/*
 * Shows the tax tips in an endless carousel over a background in the colours of the current tip.
 * Swipes and the two arrows both end in `current`, which selects the background, the carousel
 * position and the side given to each card. The arrows also make the background pulse, while a
 * swipe only sets the position. Positions wrap around at the number of tips.
 */
import type { RouteProp } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { assetIndex } from '@/assets/images';
import { Touchable } from '@/kit/Buttons';
import { NavBar } from '@/kit/NavBar';
import { SnapCarousel } from '@/kit/SnapCarousel';
import { themeColor } from '@/kit/theme';
import { SafeArea } from '@/kit/VelmorScreen/SafeArea';
import { TaxTipCarouselCard, TIP_HEIGHT } from './components/TaxTipCarouselCard';
import { taxTipData } from './data/taxTipData';
import type { LinkLaterScreens } from './flow';
import { useWayBack } from './hooks/useWayBack';

const COUNT = taxTipData.length;
/**
 * Length of each half of the pulse, so that a full one takes two seconds.
 */
const PULSE = { duration: 1000 };
/**
 * Steps to the neighbours, counted forwards only. Going back is written as COUNT - 1 because `%`
 * keeps the sign in JavaScript, and -1 would give a negative index. With 5 tips, going back from 0
 * is (0 + 4) % 5 = 4.
 */
const NEXT_TO = { before: COUNT - 1, after: 1 };

/** All tips in a loop, opened on one of them. */
export const TaxTips = ({ route }: { route: RouteProp<LinkLaterScreens, 'TaxTip'> }) => {
  const goBack = useWayBack();
  const { width } = useWindowDimensions();
  const { initialIndex } = route.params ?? {};
  // Looks the tip up first, so a missing or out-of-range index opens the first tip instead of
  // leaving the background without colours.
  const [current, setCurrent] = useState(taxTipData[initialIndex] ? initialIndex : 0);
  const opacity = useSharedValue(1);
  // Reads the shared value in a worklet, so the pulse runs without rendering the screen again.
  const pulsing = useAnimatedStyle(() => ({ opacity: opacity.value }));

  const move = (steps: number) => {
    // Dims slightly to 0.95 and returns to 1. The black of the screen behind shows through
    // meanwhile.
    opacity.value = withSequence(withTiming(0.95, PULSE), withTiming(1, PULSE));
    setCurrent((current + steps) % COUNT);
  };

  return (
    <View style={styles.screen}>
      <Animated.View style={[StyleSheet.absoluteFill, pulsing]}>
        <LinearGradient colors={taxTipData[current].backgroundColor} style={styles.filling} />
      </Animated.View>
      <SafeArea style={styles.filling}>
        <NavBar
          withBack
          withoutLogo
          middleTitle="Tax tips"
          onBackPress={goBack}
          mainContainerStyles={styles.clear}
        />
        <SnapCarousel
          items={taxTipData}
          keyOf={({ id }) => id}
          snapWidth={width}
          index={current}
          onSettle={setCurrent}
          isLooping
          style={styles.tips}
          renderItem={(tip) => {
            // Forward distance from the current tip, from 0 to COUNT - 1. With 5 tips and the last
            // one (4) in front, tip 0 gives (0 - 4 + 5) % 5 = 1 and lies to the right, while tip 3
            // gives 4 and lies to the left. The tip in front and those further away get side 0.
            const ahead = (taxTipData.indexOf(tip) - current + COUNT) % COUNT;
            return (
              <TaxTipCarouselCard
                data={tip}
                side={ahead === NEXT_TO.after ? 1 : ahead === NEXT_TO.before ? -1 : 0}
              />
            );
          }}
        />
        <View style={styles.arrows}>
          <Touchable
            accessibilityLabel="Previous tip"
            onPress={() => move(NEXT_TO.before)}
            style={styles.arrow}
          >
            <assetIndex.LeftArrow color={themeColor.black} />
          </Touchable>
          <Touchable
            accessibilityLabel="Next tip"
            onPress={() => move(NEXT_TO.after)}
            style={[styles.arrow, styles.turned]}
          >
            <assetIndex.LeftArrow color={themeColor.black} />
          </Touchable>
        </View>
      </SafeArea>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColor.black },
  filling: { flex: 1 },
  tips: { height: TIP_HEIGHT, marginTop: 'auto' },
  clear: { backgroundColor: 'transparent' },
  arrows: { flexDirection: 'row', justifyContent: 'center', gap: 16, marginVertical: 32 },
  arrow: {
    width: 72,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: themeColor.offWhite,
  },
  turned: { transform: [{ rotate: '180deg' }] },
});
