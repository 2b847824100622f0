/*
 * Lays out the smallest of the cards: a little gift with the headline beside it.
 */
import { StyleSheet, View } from 'react-native';
import { TextDecorator } from '@/kit/TextDecorator';
import { GiftIconWithGlow } from './GiftIconWithGlow';
import { NewCard } from './NewCard';
import type { ReferCardProps } from './props';

/**
 * Leaves out `h2` and `cta` of the copy; a press anywhere on the card invites.
 */
export const ReferAndEarnCardVariant3 = ({ copy, onInvite }: ReferCardProps) => (
  <NewCard onPress={onInvite}>
    <View style={styles.row}>
      <GiftIconWithGlow iconWidth={65} iconHeight={55} />
      <View style={styles.headline}>
        <TextDecorator {...copy.h1} />
      </View>
    </View>
  </NewCard>
);

/**
 * `flex` gives the headline the width left by the gift, so long text wraps there.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  headline: { flex: 1 },
});
