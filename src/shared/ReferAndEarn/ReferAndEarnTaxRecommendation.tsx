/*
 * Draws a gradient card with a glowing gift icon, two lines of copy and an invite button. The
 * texts come from the copy it is given, while the button's title is fixed, so a cta in that copy
 * is not shown here. Pressing the button does nothing but call onInvite.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { WhiteButton } from '@/kit/Buttons';
import { TextDecorator } from '@/kit/TextDecorator';
import { themeColor } from '@/kit/theme';
import { useCardHeight } from '../TaxRecommendations/useCardHeight';
import { GiftIconWithGlow } from './GiftIconWithGlow';
import type { ReferCardProps } from './props';

/** Stands behind the recommendations, as large as they are. */
export const ReferAndEarnTaxRecommendation = ({ copy, onInvite }: ReferCardProps) => {
  // Shares its height with the tax recommendation cards through their own hook, so it must be set
  // inline and not in cardStyles.
  const height = useCardHeight();
  return (
    <LinearGradient
      colors={[themeColor.black80, themeColor.black90]}
      style={[cardStyles.card, { height }]}
    >
      <GiftIconWithGlow iconWidth={149} iconHeight={136} />
      <View style={cardStyles.texts}>
        <TextDecorator {...copy.h1} />
        <TextDecorator {...copy.h2} />
      </View>
      <WhiteButton title="Invite now" onPress={onInvite} containerStyle={cardStyles.button} />
    </LinearGradient>
  );
};

/**
 * With space-between the icon stays at the top and the button at the bottom, whatever the height.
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
