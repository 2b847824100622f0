/*
 * Draws the invitation card: gift box, two texts and a button over a dark gradient. The height
 * comes from useCardHeight and the words from the tax recommendation flow in the copies, while a
 * press goes straight to the caller's onInvite.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { WhiteButton } from '../Buttons';
import { useCardHeight } from '../TaxRecommendations/useCardHeight';
import { TextDecorator } from '../TextDecorator';
import { themeColor } from '../theme';
import { getReferEarnCopies, REFER_AND_EARN_FLOWS } from './copies';

/** Stands behind the recommendations, as large as they are. */
export const ReferAndEarnTaxRecommendation = ({ onInvite }: { onInvite: () => void }) => {
  const height = useCardHeight();
  // This reads the store when the card renders and subscribes to nothing, so a changed experiment
  // bucket shows up with the next render.
  const { h1, h2 } = getReferEarnCopies(REFER_AND_EARN_FLOWS.TAX_RECOMMENDATION);
  return (
    <LinearGradient
      colors={[themeColor.black80, themeColor.black90]}
      style={[cardStyles.card, { height }]}
    >
      <assetIndex.ReferAndEarnGiftBox width={149} height={136} />
      <View style={cardStyles.texts}>
        <TextDecorator {...h1} />
        <TextDecorator {...h2} />
      </View>
      <WhiteButton title="Invite now" onPress={onInvite} containerStyle={cardStyles.button} />
    </LinearGradient>
  );
};

/**
 * Spreading the space pins the gift box to the top and the button to the bottom, whatever the
 * height; alignSelf lets the button fill the width although the card centres its children.
 */
const cardStyles = StyleSheet.create({
  card: {
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 48,
    paddingBottom: 24,
    paddingHorizontal: 24,
    borderRadius: 16,
  },
  texts: { alignItems: 'center', gap: 12 },
  button: { alignSelf: 'stretch' },
});
