/*
 * Draws the small label on a card in one of two forms: a plain grey one naming the account's use,
 * or a coloured badge naming its status. The caller picks the form through `isNormalCard`.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { CardStatusStyle } from '@/constants/categories';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { getCardUsageInfo } from '@/services/actions/accounts';

/**
 * The account is read only for the use label, so a caller that wants the status badge can leave it
 * out, as the details screen does. The flag defaults to false, which gives the badge.
 */
type Props = { account?: LinkedAccount; cardStatus: CardStatusStyle; isNormalCard?: boolean };

/** In the corner of a card: what it is used for, or else what is the matter with it. */
export const CardTag = ({ account, cardStatus, isNormalCard = false }: Props) => {
  if (isNormalCard) {
    const { card_title, card_icon } = getCardUsageInfo(account?.card_usage_type);
    return (
      <View style={styles.tag}>
        <Text fontSize={themefonts.font12} color={themeColor.silver} numberOfLines={1}>
          {card_title}
        </Text>
        {card_icon ? <Image source={card_icon} style={styles.icon} alt="" /> : null}
      </View>
    );
  }
  // Title and icon share the status's text colour: the icon is tinted with it, whatever colours
  // its image has. Without a background colour, the badge keeps its padding but has no fill.
  const { title, icon, bg_color, text_color } = cardStatus;
  const color = themeColor[text_color];
  const background = bg_color && { backgroundColor: themeColor[bg_color] };
  return (
    <View style={[styles.tag, styles.status, background]}>
      {icon ? (
        <Image source={icon} style={[styles.statusIcon, { tintColor: color }]} alt="" />
      ) : null}
      <Text fontSize={themefonts.font12} fontWeight="SemiBold" color={color} numberOfLines={1}>
        {title}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  tag: { flexShrink: 0, flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 16, height: 16, tintColor: themeColor.silver },
  status: { paddingVertical: 4, paddingHorizontal: 8, borderRadius: 6 },
  statusIcon: { width: 16, height: 16 },
});
