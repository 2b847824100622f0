/*
 * Draws a grey full circle and, over it, a green arc whose dash length is the completed share,
 * with initials and percentage in the middle. Size, radius and length are worked out once from two
 * numbers, so a new size or thickness carries through to the whole drawing. The arc is turned by
 * -90 degrees, since a circle's stroke starts at three o'clock and should start at the top.
 */
import { StyleSheet } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { Touchable } from '@/kit/Buttons';
import { Spoken } from '@/kit/Spoken';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { getInitiails } from '@/services/userName';
import { getCurrentAppYearTaxProfileCompletePercentage } from '@/store/slices/taxProfile';
import { useSelector } from '@/store/useSelector';

const SIZE = 88;
const THICKNESS = 4;
/**
 * Half of a stroke falls outside its radius, so half the thickness is taken off: (88 - 4) / 2 =
 * 42, and 42 + 2 reaches exactly the edge at 44.
 */
const RADIUS = (SIZE - THICKNESS) / 2;
/**
 * The circumference, about 263.9. At 25 percent the dash is about 66, and the gap after it is a
 * full circumference, so no second dash begins.
 */
const LENGTH = 2 * Math.PI * RADIUS;
const RING = { cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, strokeWidth: THICKNESS, fill: 'none' };

/** The user's initials in a ring that fills up with the tax profile. */
export const CompletionRing = ({ onPress }: { onPress: () => void }) => {
  const initials = useSelector(getInitiails);
  // A missing value counts as 0. Rounding comes before the check for the arc, so 0.4 reads "0%"
  // and draws none; with round caps, a dash of length zero would still leave a dot.
  const percentage = Math.round(useSelector(getCurrentAppYearTaxProfileCompletePercentage) ?? 0);
  return (
    <Touchable onPress={onPress} style={styles.ring}>
      <Svg width={SIZE} height={SIZE} style={StyleSheet.absoluteFill}>
        <Circle {...RING} stroke={themeColor.black70} />
        {percentage > 0 ? (
          <Circle
            {...RING}
            stroke={themeColor.velmorGreen}
            strokeLinecap="round"
            strokeDasharray={[(LENGTH * percentage) / 100, LENGTH]}
            transform={`rotate(-90 ${SIZE / 2} ${SIZE / 2})`}
          />
        ) : null}
      </Svg>
      <Text fontWeight="SemiBold" style={styles.initials}>
        {initials}
      </Text>
      <Text type="S" color={themeColor.velmorGreen}>{`${percentage}%`}</Text>
      <Spoken text="of your profile is complete" />
    </Touchable>
  );
};

const styles = StyleSheet.create({
  ring: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  initials: { fontSize: 24, lineHeight: 30 },
});
