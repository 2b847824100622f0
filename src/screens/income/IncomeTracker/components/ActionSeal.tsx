/*
 * Draws a tilted label, such as a green "Accept", on a dimmed strip along the top of a card. The
 * action passed in picks the text, colour, tilt and place from one table; following the drag is
 * left to the owner.
 */
import { StyleSheet, View } from 'react-native';
import { SWIPE_ACTIONS } from '@/constants/classification';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import type { IncomeAction } from '../PossibleIncome/data/incomeActions';

const { acceptIncome, rejectIncome, skipLaterIncome } = SWIPE_ACTIONS;

const TILT = 11.32;
/**
 * Accept sits 15 from the left edge at -11.32 degrees, and Reject mirrors it on the right. There
 * is no fallback, so an action without an entry here would fail on render.
 */
const LOOKS = {
  [acceptIncome]: {
    text: 'Accept',
    color: themeColor.velmorGreen,
    tilt: -TILT,
    place: { left: 15 },
  },
  [rejectIncome]: {
    text: 'Reject',
    color: themeColor.velmorOrange,
    tilt: TILT,
    place: { right: 15 },
  },
  [skipLaterIncome]: {
    text: 'Later',
    color: themeColor.white,
    tilt: TILT,
    place: { alignSelf: 'center' },
  },
} as const;

/** Stamps what the drag stands for on a deposit's card. */
export const ActionSeal = ({ sealType }: { sealType: IncomeAction }) => {
  const { text, color, tilt, place } = LOOKS[sealType];
  const label = { borderColor: color, transform: [{ rotate: `${tilt}deg` }] };
  return (
    <View style={sealStyles.band}>
      <View style={[sealStyles.label, place, label]}>
        <Text fontWeight="SemiBold" color={color}>
          {text}
        </Text>
      </View>
    </View>
  );
};

/**
 * The strip takes no touches, so the card under it can still be dragged. Its upper corners have
 * the radius of 20 that cardFrame uses.
 */
const sealStyles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 80,
    zIndex: 2,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
    pointerEvents: 'none',
  },
  label: {
    position: 'absolute',
    top: 20,
    width: 135,
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    backgroundColor: '#2B2D30',
  },
});
