/*
 * Shows one randomly drawn picture over the whole screen, lets a Continue label follow it, and
 * takes a tap anywhere as the way out. The draw is kept in state, so picture and words stay paired
 * for as long as the screen is mounted. Focus decides whether the status bar is hidden, and the
 * onboarding state at the moment of the tap decides which way home is taken.
 */
import { useIsFocused } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Image, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { REWARD_IMAGES } from '@/assets/images/rewardImages';
import { TAB_BAR_ROUTE_NAMES } from '@/constants/routeNames';
import { Touchable } from '@/kit/Buttons';
import { DriftAnimation } from '@/kit/DriftAnimation';
import { useBackHandler } from '@/kit/hooks';
import { goTo } from '@/kit/navigation/goTo';
import { leaveForHome } from '@/kit/navigation/leaveForHome';
import type { ScreenProps } from '@/kit/navigation/types';
import { useGoBack } from '@/kit/navigation/useGoBack';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';
import { logInfoEvent } from '@/services/analytics/events';

/**
 * The label starts after 800 + 200 = 1000 ms, once the picture's own fade of 800 ms is over.
 */
const FADE_MS = 800;
const PAUSE_MS = 200;
/** Share of the screen's height by which the label rises. */
const RISE = 0.08;

/**
 * Must be a six-digit hex colour, because the gradient appends an alpha byte: `00` is transparent,
 * `F2` is 242/255, about 95% opaque.
 */
const ground = themeColor.defaultBGColor;

/**
 * `Math.random()` stays below 1, so the index never reaches the length. The list must not be
 * empty, or the destructuring in the component would throw.
 */
const drawOne = () => REWARD_IMAGES[Math.floor(Math.random() * REWARD_IMAGES.length)];

/** A picture for finished work; a tap anywhere leads home. */
export const ImageReward = ({ navigation }: ScreenProps<'ImageReward'>) => {
  // The function itself is passed, so the draw runs on mount and not again when focus or window
  // size changes.
  const [{ image, words }] = useState(drawOne);
  const { height } = useWindowDimensions();
  // The screen stays mounted beneath others, so hiding the bar must follow focus.
  const isFocused = useIsFocused();
  useBackHandler(useGoBack());
  useEffect(() => logInfoEvent({ short_desc: 'ImageRewardSeen' }), []);

  const leave = () => {
    logInfoEvent({ short_desc: 'ImageRewardEndDefault' });
    if (isOnboardingComplete())
      goTo(navigation, 'tabBarScreens', { screen: TAB_BAR_ROUTE_NAMES.home });
    else leaveForHome(navigation);
  };

  return (
    <View style={styles.screen}>
      {isFocused ? <StatusBar hidden /> : null}
      <Touchable activeOpacity={0.8} onPress={leave} style={styles.fill}>
        <DriftAnimation initialPosition={0} delay={0} duration={FADE_MS} style={styles.fill}>
          <Image source={image} resizeMode="cover" aria-hidden style={styles.picture} />
          <LinearGradient
            colors={[`${ground}00`, `${ground}F2`]}
            locations={[0.6, 1]}
            style={StyleSheet.absoluteFill}
          />
          <View style={[styles.label, { bottom: height * RISE }]}>
            <DriftAnimation
              initialPosition={height * RISE}
              delay={FADE_MS + PAUSE_MS}
              duration={FADE_MS}
            >
              <Text fontSize={themefonts.fontM} fontWeight="Medium" color={themeColor.velmorGreen}>
                Continue
              </Text>
            </DriftAnimation>
          </View>
        </DriftAnimation>
      </Touchable>
      {/* A button's content has no heading, so the words of the picture stand beside it. */}
      <View accessible accessibilityRole="header" aria-label={words} style={styles.words} />
    </View>
  );
};

/**
 * `words` lies over the touchable, so `pointerEvents: 'none'` lets taps on it through.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColor.black },
  fill: { flex: 1 },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  label: { position: 'absolute', left: 0, right: 0, alignItems: 'center', paddingBottom: 16 },
  words: { position: 'absolute', top: '20%', left: 0, right: 0, height: 80, pointerEvents: 'none' },
});
