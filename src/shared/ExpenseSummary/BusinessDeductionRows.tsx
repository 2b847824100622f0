/*
 * Turns categories into rows with their amount, their share of the total and a bar as long as that
 * share. The total comes from the caller and is not summed here, so a caller that passes only some
 * categories can still measure them against the whole. The rows come back as a bare list, to be
 * placed in the caller's own layout.
 */
import { StyleSheet, View } from 'react-native';
import { wholeDollars } from '@/constants/helpers/money';
import { countOf } from '@/constants/helpers/texts';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import type { DeductionCategoryRow } from './categoryRows';

/** Whole percent of the total; nothing has no part of nothing. */
export const getPercentage = (total: number, amount: number): number =>
  total === 0 ? 0 : Math.round((amount * 100) / total);

/** The end of a full bar would touch the edge of the card. */
const WIDEST = 94;

type Props = {
  /**
   * Display names serve as keys, so each may appear only once.
   */
  categoryList: readonly DeductionCategoryRow[];
  /**
   * In the same unit as the rows' amounts. A total of 0 gives each row 0%.
   */
  totalBusinessDeduction: number;
  /**
   * Adds the number of txn_ids beneath the amount; a row without that list counts as 0.
   */
  showExpenses?: boolean;
  /**
   * Makes the rows pressable and adds the chevron; without it onClick is never called.
   */
  allowDetail?: boolean;
  onClick?: (row: DeductionCategoryRow) => void;
};

/** Each category with its part of the business deductions. */
export const BusinessDeductionRows = (props: Props) => {
  const { categoryList, totalBusinessDeduction, showExpenses, allowDetail, onClick } = props;
  return categoryList.map((row) => {
    // An amount of 250 in a total of 2000 is 12.5 and becomes 13. Each row is rounded by itself,
    // so the shares need not add up to 100.
    const share = getPercentage(totalBusinessDeduction, row.amount);
    // The text shows the share as it is, while the bar is held between 0 and WIDEST: a share of
    // 100 reads 100% but is drawn 94% wide, and a negative share gets a bar of no width instead of
    // an invalid one.
    const content = (
      <>
        <View style={styles.line}>
          <View style={styles.texts}>
            <Text fontWeight="SemiBold" fontSize={14}>
              {row.category_display_name}
            </Text>
            <Text type="S" color={themeColor.silver}>{`${share}% of total deduction`}</Text>
          </View>
          <View style={styles.figures}>
            <Text fontWeight="SemiBold" fontSize={14}>
              {wholeDollars(row.amount)}
            </Text>
            {showExpenses ? (
              <Text type="S" color={themeColor.silver}>
                {countOf(row.txn_ids?.length ?? 0, 'expense')}
              </Text>
            ) : null}
          </View>
          {allowDetail ? (
            <Icon type={Icon.TYPE.CHEVRON_RIGHT} size="XS" color={themeColor.silver} />
          ) : null}
        </View>
        <View style={[styles.bar, { width: `${Math.max(0, Math.min(share, WIDEST))}%` }]} />
      </>
    );
    const key = row.category_display_name;
    return allowDetail ? (
      <Touchable key={key} onPress={() => onClick?.(row)} style={styles.row}>
        {content}
      </Touchable>
    ) : (
      <View key={key} style={styles.row}>
        {content}
      </View>
    );
  });
};

const styles = StyleSheet.create({
  row: { gap: 8, paddingVertical: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 2 },
  figures: { alignItems: 'flex-end', gap: 2 },
  bar: { height: 4, borderRadius: 2, backgroundColor: themeColor.deductionGreen },
});
