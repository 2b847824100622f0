/*
 * Lays out a navigation bar, a banner and a card, and moves the card up when the keyboard opens.
 * The keyboard hook supplies a distance and a shared value; the value drives the card's shift and
 * is handed to children given as a function, so they can move in step. A visible loading overlay
 * swaps the layout for the loader, while other overlays go to the status overlay. The layout stays
 * mounted in both cases, so its children keep their state.
 */
import { type ReactNode, useLayoutEffect, useRef } from 'react';
import {
  Image,
  type ImageSourcePropType,
  Keyboard,
  Platform,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { assetIndex } from '@/assets/images';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { NavBar } from '@/kit/NavBar';
import { FadingAnimation } from '@/kit/Overlay';
import { CompStatusOverlay2 } from '@/kit/StatusOverlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import type { ScreenOverlayProps } from '@/kit/VelmorScreen';
import { Animation } from '@/platform/animation';
import { SignInLoader } from './components/SignInLoader';
import { isSmallDevice } from './components/smallDevice';
import { useKeyboardLift } from './hooks/useKeyboardLift';

/**
 * Also attached to the component below, so that callers can pick a variant without another import.
 */
const IMAGE_VARIANT = {
  RESPONSIVE: 'RESPONSIVE',
  HIDDEN_ON_SMALL_DEVICES: 'HIDDEN_ON_SMALL_DEVICES',
} as const;

export type LoginTemplateProps = {
  /** A function gets the value that moves the card: 0 with the keyboard down, 1 with it up. */
  children?: ReactNode | ((parts: { translateAnim: SharedValue<number> }) => ReactNode);
  /** Returns whether the press was handled. */
  onBack?: () => unknown;
  rightCta?: ReactNode;
  /**
   * A visible overlay of the loading type hides the content; other types are drawn by the status
   * overlay.
   */
  overlay?: ScreenOverlayProps;
  loading?: boolean;
  screen?: string;
  withoutLogo?: boolean;
  title?: string;
  description?: string;
  /** How far the card rises with the keyboard; without it the keyboard is measured. */
  positionToTranslate?: number;
  /**
   * Takes precedence over image; with neither, a default drawing is shown.
   */
  lottieAnimation?: object;
  imageVariant?: keyof typeof IMAGE_VARIANT;
  image?: ImageSourcePropType;
};

/**
 * The frame becomes the responder for touches that no child claims, and their release closes the
 * keyboard. Buttons and fields claim their own touches first, so they go on working.
 */
const dismissesKeyboard =
  // In a browser a click beside the field takes its focus anyway, and one on it would too.
  Platform.OS === 'web'
    ? {}
    : { onStartShouldSetResponder: () => true, onResponderRelease: () => Keyboard.dismiss() };

const Banner = (props: {
  lottieAnimation?: object;
  image?: ImageSourcePropType;
  isUp: boolean;
}) => {
  const { lottieAnimation, image, isUp } = props;
  if (!lottieAnimation) {
    if (!image) return <assetIndex.PhoneEmail width="100%" height="100%" />;
    return <Image source={image} resizeMode="contain" style={frameStyles.picture} />;
  }
  // Does not start by itself while the keyboard is up, when the banner is faded out anyway.
  return <Animation source={lottieAnimation} autoPlay={!isUp} style={frameStyles.picture} />;
};

/** The frame of the screens that ask for typed input: its card stays above the keyboard. */
export const LoginTemplate = (props: LoginTemplateProps) => {
  const { children, onBack, rightCta, overlay, loading = false, title, description } = props;
  // The fallback name is what the loader and the overlay receive when a screen passes none.
  const { screen = 'ScreenNameNotAvailable', withoutLogo = true } = props;
  const { imageVariant = IMAGE_VARIANT.RESPONSIVE } = props;
  const card = useRef<View>(null);
  // The hook gets the card's ref as well, as it has to measure when no fixed distance is given.
  const { isKeyboardUp, translateAnim, distance } = useKeyboardLift(
    card,
    props.positionToTranslate,
  );
  // Runs once on mount, before the first paint, so a keyboard left open by the previous screen
  // does not stay up over this one.
  useLayoutEffect(() => Keyboard.dismiss(), []);
  // Negative is upwards: with a distance of 110 and the value halfway at 0.5 the card sits 55
  // above its resting place, and at 0 it is back there.
  const lifted = useAnimatedStyle(() => ({
    transform: [{ translateY: -distance * translateAnim.value }],
  }));

  // Both conditions count: an overlay that is of the loading type but not visible leaves the
  // content on the screen.
  const isBusy = overlay?.isVisible === true && overlay.overlayType === OVERLAY_TYPE.LOADING;
  // Needs a small device and the matching variant. The empty banner space then grows and pushes
  // the card, at its own height, to the bottom; otherwise the card itself grows to fill what the
  // banner leaves.
  const isBannerHidden = isSmallDevice && imageVariant === IMAGE_VARIANT.HIDDEN_ON_SMALL_DEVICES;
  return (
    <SafeAreaView style={frameStyles.screen} {...dismissesKeyboard}>
      {isBusy ? (
        <SignInLoader screen={screen} onBack={onBack} isHeld={overlay.isHeld} />
      ) : (
        <CompStatusOverlay2
          overlayType={overlay?.overlayType ?? OVERLAY_TYPE.NONE}
          isVisible={overlay?.isVisible ?? false}
          title={overlay?.title}
          subTitle={overlay?.subTitle}
          buttonTitle={overlay?.buttonTitle ?? 'Go back'}
          onButtonPress={overlay?.onButtonPress}
          // What was typed is behind it.
          onBack={overlay?.onButtonPress}
          screen={screen}
        />
      )}
      {/* Hidden, not left out: what is typed has to be there after a wrong code. */}
      <View style={isBusy ? frameStyles.hidden : frameStyles.parts}>
        <NavBar
          showLoader={loading}
          withBack={Boolean(onBack)}
          onBackPress={onBack}
          withoutLogo={withoutLogo}
          rightCta={rightCta}
          mainContainerStyles={frameStyles.navBar}
        />
        <View style={isBannerHidden ? frameStyles.space : frameStyles.banner}>
          {isBannerHidden ? null : (
            <FadingAnimation isVisible={!isKeyboardUp} style={frameStyles.picture}>
              <Banner
                lottieAnimation={props.lottieAnimation}
                image={props.image}
                isUp={isKeyboardUp}
              />
            </FadingAnimation>
          )}
        </View>
        <Animated.View
          ref={card}
          style={[frameStyles.card, !isBannerHidden && frameStyles.space, lifted]}
        >
          <ScrollView
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={frameStyles.content}
          >
            {title ? (
              <Text type="H6" fontWeight="SemiBold" accessibilityRole="header">
                {title}
              </Text>
            ) : null}
            {description ? <Text style={frameStyles.description}>{description}</Text> : null}
            {typeof children === 'function' ? children({ translateAnim }) : children}
          </ScrollView>
        </Animated.View>
      </View>
    </SafeAreaView>
  );
};

LoginTemplate.IMAGE_VARIANT = IMAGE_VARIANT;

/**
 * The banner shrinks long before the card does. Shrinking is weighted by size, so with a banner of
 * 228, a card of 500 and 100 too little room, the weights are 22800 and 500: the banner gives up
 * about 98 and the card about 2. What still does not fit scrolls inside the card.
 */
const frameStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColor.onbRevampBgColor },
  parts: { flex: 1 },
  hidden: { display: 'none' },
  navBar: { backgroundColor: themeColor.onbRevampBgColor },
  space: { flexGrow: 1 },
  banner: { flexShrink: 100, height: isSmallDevice ? 200 : 228, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  card: {
    flexShrink: 1,
    borderTopWidth: 1,
    borderColor: themeColor.black70,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: themeColor.onbRevampBgColor,
  },
  content: { paddingHorizontal: 16, paddingTop: 24, paddingBottom: 24 },
  description: { color: themeColor.silver, marginTop: 8 },
});
