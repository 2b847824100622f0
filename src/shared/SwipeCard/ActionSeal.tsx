/*
 * Draws a dark veil over the top of a card, as tall as the caller says, with a tilted label in the
 * middle or near one side. Colour, tilt and side come from a table keyed by the seal type. Two
 * experiment flags then change the wording or leave the veil out. Touches pass through to what
 * lies beneath.
 */
import { StyleSheet, View } from 'react-native';
import type { SealType } from '@/constants/helpers/seal';
import { Text } from '@/kit/Text';
import { useIsAskAIFeatureEnabled, useIsPossibleUnsureVariant } from '../hooks/experimentFlags';

const LOOKS = {
  Accept: { color: '#4AFFE0', tilt: '-11.32deg', place: { left: 15 } },
  Reject: { color: '#FF6E4A', tilt: '11.32deg', place: { right: 15 } },
  Later: { color: '#FFFFFF', tilt: '11.32deg', place: { alignSelf: 'center' } },
  CPA: { color: '#FFD159', tilt: '-11.32deg', place: { alignSelf: 'center' } },
} as const;

/** Stamps what the drag stands for on the card. */
export const ActionSeal = ({ sealType, height }: { sealType: SealType; height: number }) => {
  const isUnsureVariant = useIsPossibleUnsureVariant();
  const isAskAIEnabled = useIsAskAIFeatureEnabled();
  // Has to stay below both hooks, since React needs the same hooks in the same order on each
  // render.
  if (isUnsureVariant && sealType === 'Later') return null;
  const { color, tilt, place } = LOOKS[sealType];
  const cpaText = isAskAIEnabled ? 'CPA & Ask AI' : 'CPA';
  // Matters for the CPA seal alone. The unsure variant wins over Ask AI: with both flags on it
  // reads "Unsure", with Ask AI alone "CPA & Ask AI".
  const unsureText = isUnsureVariant ? 'Unsure' : cpaText;
  return (
    <View style={[sealStyles.veil, { height }]}>
      <View style={[sealStyles.seal, place, { borderColor: color, transform: [{ rotate: tilt }] }]}>
        <Text center fontWeight="SemiBold" color={color}>
          {sealType === 'CPA' ? unsureText : sealType}
        </Text>
      </View>
    </View>
  );
};

const sealStyles = StyleSheet.create({
  veil: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 2,
    alignItems: 'center',
    backgroundColor: 'rgba(33, 33, 33, 0.8)',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    pointerEvents: 'none',
  },
  seal: {
    position: 'absolute',
    top: 30,
    width: 138,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 6,
    backgroundColor: 'rgba(13, 15, 15, 0.85)',
  },
});
