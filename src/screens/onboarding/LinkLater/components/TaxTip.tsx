/*
 * Draws the entries of taxTipData as a sideways scrolling row of cards, in the order of the list.
 * A press logs the headline as a card click and then opens the TaxTip screen, telling it the
 * position of the pressed card.
 */
import { Image, ScrollView, StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { Touchable } from '@/kit/Buttons';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { taxTipData } from '../data/taxTipData';
import type { LinkLaterScreens } from '../flow';

/** The tips in a row; each opens its own page. */
export const TaxTip = () => {
  const navigation = useAppNavigation<LinkLaterScreens>();
  // The index is the position in taxTipData and not the tip's id: the first card has id 1 but
  // passes 0. The receiving screen has to count in the same list.
  const open = (initialIndex: number, headline: string) => {
    logClickEvent({
      short_desc: 'tax_tips',
      type: CLICK_EVENT_TYPE.CARD,
      text: headline,
      screen: 'link_later_home',
    });
    navigation.navigate('TaxTip', { initialIndex });
  };
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.cards}
    >
      {taxTipData.map(({ id, icon, headline }, index) => (
        <Touchable key={id} onPress={() => open(index, headline)} style={styles.card}>
          <Image source={assetIndex[icon]} style={styles.icon} />
          <Text type="S" fontWeight="SemiBold" center>
            {headline}
          </Text>
        </Touchable>
      ))}
    </ScrollView>
  );
};

/**
 * A card leaves its headline 110 - 2 * 8 - 2 * 1 = 92 points, which also holds the 65 point icon.
 * The -16 of the strip and the 16 of its content cancel out, so change them together.
 */
const styles = StyleSheet.create({
  // From edge to edge, while its first card stands in line with the rest of the page.
  strip: { marginHorizontal: -16 },
  cards: { gap: 12, paddingHorizontal: 16 },
  card: {
    width: 110,
    height: 148,
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 8,
    paddingTop: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: themeColor.black70,
  },
  icon: { width: 65, height: 65 },
});
