/*
 * Lists the parts of the itemized deductions from the rows of the summary. The rows are split in
 * two by their category name: those that aren't state taxes get a `CategoryBox` each, and the
 * state ones become lines of one shared box. A press tells the caller through `onPressCategory`
 * and leads to the category's own screen through `goToCategoryDeduction`. The shared box is drawn
 * even when it has no lines.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { stateDeductionsCategorySet } from '@/constants/categories';
import { wholeDollars } from '@/constants/helpers/money';
import { countOf } from '@/constants/helpers/texts';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import {
  CategoryBox,
  type DeductionCategoryRow,
  type ExpenseSummaryValue,
} from '../ExpenseSummary';

type Props = {
  summary: Pick<ExpenseSummaryValue, 'summaryItemizedData' | 'goToCategoryDeduction'>;
  /**
   * Told of a press in addition to the navigation, not in place of it.
   */
  onPressCategory?: (row: DeductionCategoryRow) => void;
  /** Tells of how many expenses the state and local taxes consist. */
  showExpenses?: boolean;
  /** Stands beside the title of the state and local taxes. */
  taxInfo?: ReactNode;
};

/**
 * Goes by the display name, so a name missing from the set puts its row among the separate boxes.
 */
const isStateTax = ({ category_display_name }: DeductionCategoryRow) =>
  stateDeductionsCategorySet.has(category_display_name);

/** What makes up the itemized deductions; state and local taxes share a limit, and so a box. */
export const ItemizedParts = ({ summary, onPressCategory, showExpenses, taxInfo }: Props) => {
  const { summaryItemizedData, goToCategoryDeduction } = summary;
  // Display names serve as React keys below, so they have to be unique among the rows.
  const rows = summaryItemizedData.sch_a_category_wise_data;
  // For the lines of the shared box, which have no `CategoryBox` to navigate for them. The caller
  // hears of the press before the screen changes. The total above these lines is `tax_deductions`
  // as the summary gives it, not a sum of the lines, so a limit can make it smaller than they are
  // together. A row without `txn_ids` counts as 0 expenses.
  const open = (data: DeductionCategoryRow) => {
    onPressCategory?.(data);
    goToCategoryDeduction({ data });
  };
  return (
    <>
      {rows
        .filter((row) => !isStateTax(row))
        .map((row) => (
          <CategoryBox
            key={row.category_display_name}
            data={row}
            onPress={() => onPressCategory?.(row)}
            goToCategoryDeduction={goToCategoryDeduction}
          />
        ))}
      <View style={styles.box}>
        <View style={styles.line}>
          <Text fontWeight="SemiBold">State and local taxes</Text>
          {taxInfo}
          <Text style={styles.total}>{wholeDollars(summaryItemizedData.tax_deductions)}</Text>
        </View>
        {rows.filter(isStateTax).map((row) => (
          <Touchable
            key={row.category_display_name}
            onPress={() => open(row)}
            style={[styles.line, styles.row]}
          >
            <View style={styles.name}>
              <Text type="S" color={themeColor.offWhite}>
                {row.category_display_name}
              </Text>
              {showExpenses ? (
                <Text type="S" color={themeColor.silver}>
                  {countOf(row.txn_ids?.length ?? 0, 'expense')}
                </Text>
              ) : null}
            </View>
            <Text type="S">{wholeDollars(row.amount)}</Text>
            <Image source={assetIndex.rightHollowArrow} resizeMode="contain" style={styles.arrow} />
          </Touchable>
        ))}
      </View>
    </>
  );
};

/**
 * The total's right margin of 32 is the arrow's width of 24 plus the gap of 8, which lines it up
 * with the amounts in the rows below. Change the three together.
 */
const styles = StyleSheet.create({
  box: {
    paddingLeft: 16,
    paddingRight: 8,
    borderWidth: 1,
    borderColor: themeColor.black80,
    borderRadius: 8,
    backgroundColor: themeColor.black90,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 56 },
  row: { minHeight: 48, paddingVertical: 8, borderTopWidth: 1, borderColor: themeColor.black80 },
  name: { flex: 1 },
  total: { marginLeft: 'auto', marginRight: 32 },
  arrow: { width: 24, height: 24 },
});
