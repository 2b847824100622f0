/*
 * Draws initials on a disc inside a progress ring, with a pill below that shows the percentage.
 * The ring is computed in unscaled units and scaled by the Svg view box, whereas the plain views
 * multiply each measure by size themselves. Both drawn parts are hidden from screen readers, and
 * one transparent button on top takes the presses and speaks for them.
 */
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { assetIndex } from '@/assets/images';
import { Touchable } from '@/kit/Buttons';
import { ShimmerProvider } from '@/kit/Shimmer';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

export type ProfileLogoProps = {
  /** Scales all measures. */
  size?: number;
  /** From 0 to 1. */
  progress?: number;
  /** As long as the progress is not known. */
  isLoading?: boolean;
  /**
   * Should match what lies behind the logo: it also colours the pill's border, which sets the pill
   * off from the ring, and the percentage text.
   */
  backgroundColor?: string;
  progressColor?: string;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  middleText?: string;
};

const DISC = 60;
const THICKNESS = 4;
const BORDER = 2;
/**
 * The disc plus ring and gap on both sides: 60 + 2 * (4 + 2) = 72.
 */
const OUTER = DISC + 2 * (THICKNESS + BORDER);
/**
 * Bottom padding that lets the pill, fixed to the bottom edge, reach below the ring and still lie
 * inside the box and its press area.
 */
const HANGS_BELOW = 9;

const nothing = () => {};

/** The initials in a ring that fills up with the tax profile. */
export const ProfileLogo = (props: ProfileLogoProps) => {
  // Callers that leave out progress get an arc of 76%, so one that does not know the value yet
  // should pass 0 and isLoading, as Header does.
  const { size = 1, progress = 0.76, isLoading = false, middleText = '' } = props;
  const { backgroundColor = themeColor.defaultBGColor, progressColor = themeColor.velmorGreen } =
    props;
  const outer = OUTER * size;
  // A stroke is centred on its path, so the radius is reduced by half the thickness: (72 - 4) / 2
  // = 34. The stroke then covers 32 to 36, ending exactly at the view box and leaving a gap of 2
  // around the disc's 30.
  const radius = (OUTER - THICKNESS) / 2;
  // The full circumference, about 213.6. At a progress of 0.5 the dash is 106.8 long, and the gap
  // of a whole circumference prevents a second dash. The arc is capped at a full circle, while the
  // percentage text is not. Circles start at three o'clock, so the arc is turned by -90 degrees to
  // begin at the top. At 0 it is left out, since the round cap could still paint a dot.
  const length = 2 * Math.PI * radius;
  const percentage = `${Math.round(progress * 100)}%`;
  const name = middleText ? `Tax profile of ${middleText}` : 'Tax profile';
  const ring = { cx: OUTER / 2, cy: OUTER / 2, r: radius, strokeWidth: THICKNESS, fill: 'none' };
  return (
    <View
      style={[
        styles.box,
        { backgroundColor, paddingBottom: HANGS_BELOW * size },
        props.containerStyle,
      ]}
    >
      <View aria-hidden style={[styles.box, { width: outer, height: outer }]}>
        <Svg width={outer} height={outer} viewBox={`0 0 ${OUTER} ${OUTER}`} style={styles.ring}>
          <Circle {...ring} stroke={themeColor.black70} />
          {progress > 0 ? (
            <Circle
              {...ring}
              stroke={progressColor}
              strokeLinecap="round"
              strokeDasharray={[length * Math.min(progress, 1), length]}
              transform={`rotate(-90 ${OUTER / 2} ${OUTER / 2})`}
            />
          ) : null}
        </Svg>
        <View
          style={[
            styles.disc,
            { width: DISC * size, height: DISC * size, borderRadius: (DISC * size) / 2 },
          ]}
        >
          <Text fontWeight="SemiBold" style={{ fontSize: 20 * size, lineHeight: 28 * size }}>
            {middleText}
          </Text>
        </View>
      </View>
      <View
        aria-hidden
        style={[
          styles.pill,
          {
            backgroundColor: isLoading ? themeColor.black70 : progressColor,
            borderColor: backgroundColor,
            borderWidth: BORDER * size,
            paddingHorizontal: 6 * size,
            paddingVertical: 3 * size,
            gap: 4 * size,
          },
        ]}
      >
        <ShimmerProvider isLoading={isLoading}>
          <Text
            fontWeight="SemiBold"
            color={backgroundColor}
            placeHolderWidth={24 * size}
            style={{ fontSize: 13 * size, lineHeight: 18 * size, height: 18 * size }}
          >
            {percentage}
          </Text>
        </ShimmerProvider>
        <Image
          source={assetIndex.rightHollowArrow}
          resizeMode="contain"
          tintColor={themeColor.black90}
          style={[styles.arrow, { transform: [{ scale: size }] }]}
        />
      </View>
      {/* Lies over the drawing and says all that it shows. */}
      <Touchable
        onPress={props.onPress ?? nothing}
        accessibilityLabel={isLoading ? name : `${name}, ${percentage} complete`}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
};

/**
 * The arrow's negative margins leave it 18 - 12 = 6 of layout width. Its scale is a transform,
 * which does not affect layout, so that width stays the same at any size.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute' },
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: themeColor.black80 },
  // The arrow stands in the middle of a square picture.
  arrow: { width: 18, height: 18, marginHorizontal: -6 },
  pill: {
    position: 'absolute',
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 100,
  },
});
