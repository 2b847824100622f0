/*
 * Draws one merchant's group as a checkbox for the whole of it and, beside that, a row that opens
 * the single expenses. The box and the text both follow from how many of the group are ticked; the
 * card changes nothing itself and passes taps on to its callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { CurrencyNumberFormat } from '@/constants/helpers/money';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = {
  merchantName: string;
  group: readonly TransactionRecord[];
  /**
   * May hold ids of other merchants too; only those of the group are counted.
   */
  ticked: ReadonlySet<TransactionId>;
  onToggle: () => void;
  onOpen: () => void;
};

/** All of a merchant's expenses, to be ticked at once or looked into. */
export const MerchantCard = ({ merchantName, group, ticked, onToggle, onOpen }: Props) => {
  const count = group.filter(({ id }) => ticked.has(id)).length;
  // Needs a group with at least one expense, as 0 of 0 would pass for all. `getHomeOffice` starts
  // a group only with an expense in it.
  const isAll = count === group.length;
  // Adds up the whole group, ticked or not, so ticking does not change the amount.
  const total = group.reduce((sum, { current_amount }) => sum + current_amount, 0);
  // Used only when something is ticked: 5 of 5 is checked, 2 of 5 is in between, and 0 of 5 gets
  // the plain box below.
  const checked = isAll ? 'CHECK_BOX_CHECKED' : 'CHECK_BOX_INTERMEDIATE';
  return (
    <View style={cardStyles.card}>
      <Touchable
        accessibilityRole="checkbox"
        aria-checked={isAll || (count > 0 ? 'mixed' : false)}
        accessibilityLabel={`All of ${merchantName}`}
        onPress={onToggle}
        style={cardStyles.box}
      >
        <Icon
          type={count > 0 ? checked : 'CHECK_BOX'}
          size="M"
          color={count > 0 ? themeColor.velmorGreen : themeColor.silver}
        />
      </Touchable>
      <Touchable onPress={onOpen} style={cardStyles.merchant}>
        <View style={cardStyles.texts}>
          <Text type="BASE" fontWeight="SemiBold" numberOfLines={2}>
            {merchantName}
          </Text>
          <Text type="S" color={themeColor.silver}>
            {`${count} of ${group.length} selected`}
          </Text>
        </View>
        <Text type="BASE">{CurrencyNumberFormat(total)}</Text>
        <Icon type="CHEVRON_RIGHT" size="XS" color={themeColor.white} />
      </Touchable>
    </View>
  );
};

/**
 * The texts take the width that is left, which keeps the amount and the chevron at the right edge.
 */
const cardStyles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: themeColor.black80,
    backgroundColor: themeColor.black90,
  },
  box: { justifyContent: 'center', paddingHorizontal: 16 },
  merchant: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 16,
    paddingRight: 16,
  },
  texts: { flex: 1, gap: 4 },
});
