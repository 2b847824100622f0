/*
 * Shows a category's name and amount as one pressable box. A press runs the optional onPress first
 * and then hands the row, with isStandard and charityCap, to goToCategoryDeduction. The box does
 * not navigate by itself, so where a press leads is up to the function passed in.
 */
import { Image, StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { wholeDollars } from '@/constants/helpers/money';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import type { DeductionCategoryRow } from './categoryRows';
import type { CategoryDeductionOptions } from './useExpenseSummary';

type Props = {
  data: DeductionCategoryRow;
  /**
   * Only passed on; it changes nothing in the box itself.
   */
  isStandard?: boolean;
  /** In dollars: shown in the place of the row's amount. */
  charityCap?: number | null;
  /**
   * For side effects of the caller, such as logging. Its result is not looked at, so it cannot
   * hold back the opening by returning something.
   */
  onPress?: () => void;
  goToCategoryDeduction: (category: CategoryDeductionOptions) => void;
};

/** One category with its deduction; leads to its expenses. */
export const CategoryBox = (props: Props) => {
  // A cap left out becomes null, so goToCategoryDeduction gets either a number or null, not
  // undefined.
  const { data, isStandard = false, charityCap = null, onPress, goToCategoryDeduction } = props;
  const open = () => {
    onPress?.();
    goToCategoryDeduction({ data, isStandard, charityCap });
  };
  // A cap of 0 is still a cap: ?? passes over only null and undefined, so 0 is shown rather than
  // the row's amount.
  return (
    <Touchable onPress={open} style={styles.box}>
      <Text fontWeight="SemiBold" style={styles.name}>
        {data.category_display_name}
      </Text>
      <Text>{wholeDollars(charityCap ?? data.amount)}</Text>
      <Image source={assetIndex.rightHollowArrow} resizeMode="contain" style={styles.arrow} />
    </Touchable>
  );
};

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 64,
    marginBottom: 12,
    paddingLeft: 16,
    paddingRight: 8,
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: themeColor.black80,
    borderRadius: 8,
    backgroundColor: themeColor.black90,
  },
  name: { flex: 1 },
  arrow: { width: 24, height: 24 },
});
