/*
 * Shows the first five categories it is given and a button to the full list. Nothing is sorted
 * here, so these are the top ones only if the caller passes them in that order. The month and year
 * props go only into the logged event and filter nothing.
 */
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { SecondaryButton } from '@/kit/Buttons';
import type { AppNavigation } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { BusinessDeductionRows } from './BusinessDeductionRows';
import { type DeductionCategoryRow, sumOfRows } from './categoryRows';

const SHOWN = 5;

type Props = {
  /**
   * Only navigate is needed, so callers may pass any object that offers it with these routes.
   */
  navigation: Pick<AppNavigation<{ BusinessDeduction: undefined }>, 'navigate'>;
  /** Outside of the summary's own screens. */
  fromHome?: boolean;
  /**
   * Missing or empty, the whole box is left out, with its heading and button.
   */
  categoryWiseTxnData?: readonly DeductionCategoryRow[];
  /** Of all categories; without it their sum. */
  totalBusinessDeduction?: number;
  isMonthlyView?: boolean;
  selectedMonth?: number;
  appYear?: number;
};

/** The categories that give most, as the backend orders them. */
export const TopBusinessDeduction = (props: Props) => {
  const { navigation, fromHome = false, categoryWiseTxnData = [] } = props;
  const { isMonthlyView, selectedMonth, appYear } = props;
  if (categoryWiseTxnData.length === 0) return null;

  const viewAll = () => {
    logClickEvent({
      short_desc: 'view_all_bd',
      type: CLICK_EVENT_TYPE.SECONDARY,
      text: 'View all',
      screen: fromHome ? 'HomeScreen' : 'DeductionSummary',
      extraParams: { isMonthlyView, selectedMonth, appYear },
    });
    // From outside, the summary's navigator is opened and told which of its screens to show; from
    // within, the screen's own name is enough.
    if (fromHome) navigation.navigate('DeductionSummary', { screen: 'BusinessDeduction' });
    else navigation.navigate('BusinessDeduction');
  };
  // The fallback sums the full list and not the five rows shown. With seven categories of 100
  // each, every row reads 14%; measured against the five alone it would read 20%.
  return (
    <View style={styles.box}>
      <Text type="XS" accessibilityRole="header" level={2} fontWeight="SemiBold">
        TOP BUSINESS DEDUCTION CATEGORIES
      </Text>
      <View style={styles.rows}>
        <BusinessDeductionRows
          categoryList={categoryWiseTxnData.slice(0, SHOWN)}
          totalBusinessDeduction={props.totalBusinessDeduction ?? sumOfRows(categoryWiseTxnData)}
        />
      </View>
      <SecondaryButton title="View all categories" onPress={viewAll} />
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    padding: 16,
    borderWidth: 1,
    borderColor: themeColor.black80,
    borderRadius: 12,
    backgroundColor: themeColor.black90,
  },
  rows: { marginTop: 8, marginBottom: 16 },
});
