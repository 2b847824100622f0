/*
 * Shows the year's total of business deductions and a box for each category that leads to its
 * expenses. The figures, their loading and the way to a category come from useExpenseSummary,
 * whose loadData is handed on to useLoadOnReturn. The screen does not know its next step: Continue
 * logs the press and leaves the rest to onContinue, which lets two flows share it.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { wholeDollars } from '@/constants/helpers/money';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent, trackScreenOpen } from '@/services/analytics/events';
import { CategoryBox } from './CategoryBox';
import type { DeductionCategoryRow } from './categoryRows';
import { SmallText } from './SmallText';
import { useExpenseSummary } from './useExpenseSummary';
import { useLoadOnReturn } from './useLoadOnReturn';

const SCREEN = 'reviewbusinessdedtaxfiling';
const SCREEN_IN_QTC = 'reviewbusinessdedQTC';

type Props = {
  /**
   * Only goBack is used, so any navigation object that has it will do.
   */
  navigation: { goBack: () => void };
  /** Whether it is a step of the quarterly tax calculator, not of the tax return. */
  isQtcFlow: boolean;
  onContinue: () => void;
};

/**
 * CategoryBox runs this as its onPress, so the click is logged before the category's expenses are
 * opened.
 */
const logCategory = ({ category_display_name }: DeductionCategoryRow) =>
  logClickEvent({
    short_desc: 'categoryl2_selection_business',
    type: CLICK_EVENT_TYPE.IMAGE,
    text: category_display_name,
    screen: SCREEN,
  });

/** The year's business deductions by category, before the person goes on. */
export const CommonBusinessDeduction = ({ navigation, isQtcFlow, onContinue }: Props) => {
  const { summaryItemizedData, loadData, goToCategoryDeduction } = useExpenseSummary();
  useLoadOnReturn(loadData);
  // The effect runs at each focus, and again if its callback changes while the screen is focused.
  // Without useCallback every render would therefore count as another opening. What
  // trackScreenOpen returns becomes the effect's cleanup.
  useFocusEffect(
    useCallback(() => trackScreenOpen(isQtcFlow ? SCREEN_IN_QTC : SCREEN), [isQtcFlow]),
  );
  const goOn = () => {
    const type = CLICK_EVENT_TYPE.PRIMARY;
    logClickEvent({ short_desc: 'continue', type, text: 'Continue', screen: SCREEN });
    onContinue();
  };
  // The total is read from business_deductions and not added up from the boxes. The boxes get
  // neither isStandard nor charityCap, so CategoryBox shows each row's own amount and passes on
  // false and null.
  return (
    <VelmorScreen
      withBack
      onBackPress={navigation.goBack}
      withoutLogo
      middleTitle="Business deduction"
      scrollableChildren
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Continue"
      primaryButtonOnPress={goOn}
    >
      <Text accessibilityRole="header" type="L" fontWeight="SemiBold" style={styles.heading}>
        Review your final business deduction summary
      </Text>
      <SmallText text="TOTAL BUSINESS DEDUCTIONS" />
      <Text type="H5" fontWeight="SemiBold" style={styles.total}>
        {wholeDollars(summaryItemizedData.business_deductions)}
      </Text>
      {summaryItemizedData.sch_c_category_wise_data.map((row) => (
        <CategoryBox
          key={row.category_display_name}
          data={row}
          onPress={() => logCategory(row)}
          goToCategoryDeduction={goToCategoryDeduction}
        />
      ))}
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  heading: { marginTop: 16, marginBottom: 24 },
  total: { marginBottom: 24 },
});
