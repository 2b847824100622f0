/*
 * Draws one mortgage as a pressable row with its title, a badge for active or inactive, and the
 * interest for its year. A press opens the editor with the complete record, so the editor needs no
 * lookup by id.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { wholeDollars } from '@/constants/helpers/money';
import type { MortgageRecord } from '@/contract/records/mortgages';
import { Touchable } from '@/kit/Buttons';
import type { AppNavigation } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * Just navigate is required, which keeps the card usable from any screen that can open the editor.
 */
type Props = { item: MortgageRecord; navigation: Pick<AppNavigation, 'navigate'> };

export const MortgageCard = ({ item, navigation }: Props) => {
  // The interest is the record's own amount and is shown for inactive mortgages too, so the cards
  // can add up to more than the total above them: 8,000 active and 5,000 inactive show both
  // amounts, but only 8,000 counts.
  const { title, year, interest_amount, is_mortgage_active: isActive } = item;
  return (
    <Touchable
      onPress={() => navigation.navigate('EditMortgage', { data: item })}
      style={styles.card}
    >
      <View style={styles.texts}>
        <View style={styles.heading}>
          <Text fontWeight="SemiBold" numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          <Text
            type="XS"
            fontWeight="SemiBold"
            color={themeColor.black}
            style={[
              styles.badge,
              { backgroundColor: isActive ? themeColor.velmorGreen : themeColor.silver },
            ]}
          >
            {isActive ? 'ACTIVE' : 'INACTIVE'}
          </Text>
        </View>
        <Text type="S" color={themeColor.silver}>
          {`Interest for ${year}: ${wholeDollars(interest_amount)}`}
        </Text>
      </View>
      <Image source={assetIndex.rightHollowArrow} resizeMode="contain" style={styles.arrow} />
    </Touchable>
  );
};

/**
 * The texts take all free width, which pushes the arrow to the right edge. The title may shrink
 * and wrap to its two lines, so a long one does not push the badge out of the row.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: themeColor.black80,
    borderRadius: 8,
    backgroundColor: themeColor.black90,
  },
  texts: { flex: 1, gap: 4 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1 },
  badge: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 4, overflow: 'hidden' },
  arrow: { width: 16, height: 16 },
});
