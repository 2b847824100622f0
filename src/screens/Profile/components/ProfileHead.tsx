/*
 * Shows the user's initials, name and professions, with the progress of the tax profile drawn as a
 * ring around the initials. The values come from the store, and the single prop handles a press on
 * the ring. The ring is two circles of the same geometry: a full track and, over it, an arc whose
 * dash length follows the percentage.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { Touchable } from '@/common/Buttons';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import { listOf } from '@/constants/helpers/answers';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { getInitiails, getName } from '@/services/userName';
import type { RootState } from '@/store/rootState';
import {
  getCurrentAppYearTaxProfileCompletePercentage,
  getCurrentAppYearTaxProfileQuestionDetails,
} from '@/store/slices/shell/taxProfile';
import { useSelector } from '@/store/useSelector';

const SIZE = 88;
const THICKNESS = 4;
/**
 * A stroke lies half inside and half outside its radius, so the thickness comes off first: (88 -
 * 4) / 2 = 42. The outer edge then lands at 44, just within the drawing.
 */
const RADIUS = (SIZE - THICKNESS) / 2;
/**
 * The circumference, about 263.9, turns a percentage into a dash length: 25% gives a dash of about
 * 66.
 */
const LENGTH = 2 * Math.PI * RADIUS;
const RING = { cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, strokeWidth: THICKNESS, fill: 'none' };

/**
 * Joining gives the selector a string, which compares by value, where a new array would differ on
 * every call. An empty result leaves out the line under the name.
 */
const selectProfessions = (state: RootState) =>
  listOf(
    getCurrentAppYearTaxProfileQuestionDetails(state, TAX_PROFILE_QUESTIONS.PROFESSION).answer,
  ).join(', ');

/** Who the user is, in a ring that fills up with the tax profile. */
export const ProfileHead = ({ onPressRing }: { onPressRing: () => void }) => {
  const { firstName, lastName } = useSelector(getName);
  const initials = useSelector(getInitiails);
  const professions = useSelector(selectProfessions);
  // A missing percentage counts as 0. Rounding once keeps the label, the arc and the printed
  // figure in agreement. At 0.4 the result is 0 and the arc is left out, since a round cap would
  // draw a dot even on a dash of no length.
  const percentage = Math.round(useSelector(getCurrentAppYearTaxProfileCompletePercentage) ?? 0);
  // The gap after the dash is a whole circumference long, so no second dash can begin on the
  // circle. Turning by -90 degrees moves the start of the arc from three o'clock to twelve.
  return (
    <View style={styles.head}>
      <Touchable
        accessibilityLabel={`Your profile is ${percentage}% complete`}
        onPress={onPressRing}
        style={styles.ring}
      >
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
      </Touchable>
      <Text
        fontWeight="SemiBold"
        center
        numberOfLines={1}
        accessibilityRole="header"
        style={styles.name}
      >
        {`${firstName} ${lastName}`.trim()}
      </Text>
      {professions ? (
        <Text type="S" color={themeColor.silver} numberOfLines={1}>
          {professions}
        </Text>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  head: { alignItems: 'center', marginTop: 16 },
  ring: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 16,
  },
  initials: { fontSize: 24, lineHeight: 30 },
  name: { fontSize: 20, lineHeight: 28 },
});
