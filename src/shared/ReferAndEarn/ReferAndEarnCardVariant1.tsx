/*
 * Lays out a card with the headline on top and the second text, button and gift below it.
 */
import { StyleSheet, View } from 'react-native';
import { TextDecorator } from '@/kit/TextDecorator';
import { GiftIconWithGlow } from './GiftIconWithGlow';
import { NewCard } from './NewCard';
import type { ReferCardProps } from './props';
import { WhiteInviteNowButton } from './WhiteInviteNowButton';

/**
 * `onInvite` goes to the card as a whole, and the button gets only its text. Without a `glowType`
 * the gift has no glow.
 */
export const ReferAndEarnCardVariant1 = ({ copy, onInvite }: ReferCardProps) => (
  <NewCard onPress={onInvite}>
    <View style={styles.headline}>
      <TextDecorator {...copy.h1} />
    </View>
    <View style={styles.row}>
      <View style={styles.texts}>
        <TextDecorator {...copy.h2} />
        <WhiteInviteNowButton cta={copy.cta} />
      </View>
      <GiftIconWithGlow iconWidth={109} iconHeight={100} />
    </View>
  </NewCard>
);

const styles = StyleSheet.create({
  // Clear of the tag in the corner.
  headline: { paddingRight: 28 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 16 },
});
