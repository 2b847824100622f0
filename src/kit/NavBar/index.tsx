/*
 * Draws the bar at the top of a screen: an element at the left, a logo or title in the middle, an
 * optional one at the right, and a loading line on request. `BaseNavBar` chooses between two
 * layouts. With a variant or `withBack` the middle lies centred behind the ends, and `LeftElement`
 * picks the left one; otherwise the three parts share the row side by side.
 */
import type { ReactNode } from 'react';
import {
  Image,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { assetIndex } from '@/assets/images';
import { OpacityView } from '../OpacityView';
import { Text } from '../Text';
import { themeColor } from '../theme';
import { BackButton, type BackButtonProps } from './BackButton';
import { HomeButton } from './HomeButton';
import { LoadingLine } from './LoadingLine';

export { BackButton, type BackButtonProps } from './BackButton';
export { HomeButton } from './HomeButton';

/**
 * Each value repeats its key, so the type made from the keys also fits the values. A new entry has
 * to keep to that.
 */
export const VARIANT = { DEFAULT: 'DEFAULT', BACK: 'BACK', HOME: 'HOME' } as const;
export type NavBarVariant = keyof typeof VARIANT;

type MiddleProps = {
  withoutLogo?: boolean;
  whiteLogo?: boolean;
  middleTitle?: string;
  /**
   * A shared value is an object and so counts as given even while it holds 0: the title stays
   * mounted and only turns transparent.
   */
  middleTitleOpacity?: SharedValue<number>;
  middleTitleStyle?: StyleProp<TextStyle>;
};

export type NavBarProps = BackButtonProps &
  MiddleProps & {
    /** Chooses the element at the left; wins over `withBack`. */
    variant?: NavBarVariant;
    withBack?: boolean;
    /**
     * Shown without a variant and `withBack`, or with the variant DEFAULT; the back and home
     * buttons take its place otherwise.
     */
    leftCta?: ReactNode;
    rightCta?: ReactNode;
    showLoader?: boolean;
    mainContainerStyles?: StyleProp<ViewStyle>;
    style?: StyleProp<ViewStyle>;
    bringToFront?: boolean;
    flexGrowFalse?: boolean;
  };

const Middle = (props: MiddleProps) => {
  const { withoutLogo, whiteLogo, middleTitle, middleTitleOpacity, middleTitleStyle } = props;
  // An empty title counts as none, so no empty header is rendered.
  const title = middleTitle ? (
    <Text
      accessibilityRole="header"
      fontWeight="SemiBold"
      center
      numberOfLines={2}
      style={middleTitleStyle}
    >
      {middleTitle}
    </Text>
  ) : null;
  return (
    <>
      {withoutLogo ? null : (
        <Image
          accessibilityLabel="Velmor"
          source={whiteLogo ? assetIndex.velmorWhite : assetIndex.velmorLogoSmall}
          resizeMode="contain"
          style={styles.logo}
        />
      )}
      {title && middleTitleOpacity ? (
        <OpacityView opacity={middleTitleOpacity}>{title}</OpacityView>
      ) : (
        title
      )}
    </>
  );
};

/**
 * Without a variant this is rendered only for `withBack`, which is why the last case can be the
 * back button.
 */
const LeftElement = ({ variant, leftCta, ...back }: NavBarProps) => {
  if (variant === VARIANT.HOME) return <HomeButton />;
  if (variant === VARIANT.DEFAULT) return leftCta ?? <View style={styles.spacer} />;
  return (
    <BackButton backText={back.backText} onBackPress={back.onBackPress} logEvent={back.logEvent} />
  );
};

const BaseNavBar = (props: NavBarProps) => {
  const { variant, withBack, leftCta, rightCta, showLoader, bringToFront } = props;
  // DEFAULT is a non-empty string too, so it also selects the centred layout, though it brings no
  // button.
  const isCentred = Boolean(variant || withBack);
  return (
    <View style={[styles.container, props.mainContainerStyles]}>
      <View
        style={[
          styles.row,
          isCentred && styles.spread,
          bringToFront && styles.inFront,
          props.style,
        ]}
      >
        {isCentred ? (
          <>
            <LeftElement {...props} />
            <View style={styles.centred}>
              <Middle {...props} />
            </View>
            <View style={styles.right}>{rightCta}</View>
          </>
        ) : (
          <>
            {leftCta ?? <View style={styles.spacer} />}
            <View style={styles.plain}>
              <Middle {...props} />
            </View>
            {rightCta}
          </>
        )}
      </View>
      {showLoader ? <LoadingLine /> : null}
    </View>
  );
};

/**
 * Lets callers write `NavBar.VARIANT.HOME` without a second import.
 */
export const NavBar = Object.assign(BaseNavBar, { VARIANT });

/**
 * The row fills the container's 50, so the loading line hangs below the bar and moves nothing. In
 * the plain layout, a spacer of 10% and a middle of 80% leave 10% for the right element.
 */
const styles = StyleSheet.create({
  container: { height: 50, backgroundColor: themeColor.defaultBGColor, zIndex: 10000 },
  row: { height: 50, flexDirection: 'row', alignItems: 'center' },
  spread: { justifyContent: 'space-between' },
  inFront: { zIndex: 9999, backgroundColor: themeColor.defaultBGColor },
  spacer: { width: '10%' },
  centred: {
    ...StyleSheet.absoluteFill,
    zIndex: -1,
    alignItems: 'center',
    justifyContent: 'center',
    // Keeps a long title clear of the buttons at both ends.
    paddingHorizontal: 52,
  },
  plain: { width: '80%', justifyContent: 'center' },
  right: { marginRight: 5 },
  logo: { width: 94, height: 17, alignSelf: 'center' },
});
