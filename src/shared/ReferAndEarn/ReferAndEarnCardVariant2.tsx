/*
 * Lays out the invitation without a card around it, so only the button can be pressed and not the
 * texts or the gift.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { TextDecorator } from '@/kit/TextDecorator';
import { GiftIconWithGlow } from './GiftIconWithGlow';
import type { ReferCardProps } from './props';
import { WhiteInviteNowButton } from './WhiteInviteNowButton';

export const ReferAndEarnCardVariant2 = ({ copy, onInvite }: ReferCardProps) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <TextDecorator {...copy.h1} />
      <TextDecorator {...copy.h2} />
      <Touchable onPress={onInvite} style={styles.pill}>
        <WhiteInviteNowButton cta={copy.cta} />
      </Touchable>
    </View>
    <GiftIconWithGlow iconWidth={132} iconHeight={124} glowType="GLOW_2" />
  </View>
);

/**
 * At a gift height of 124 the glow starts 37.2 down and is as wide as the screen, so it also lies
 * behind the texts; `zIndex` keeps them above it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  // The glow reaches below them.
  texts: { flex: 1, gap: 8, zIndex: 1 },
  pill: { alignSelf: 'flex-start', marginTop: 8 },
});
