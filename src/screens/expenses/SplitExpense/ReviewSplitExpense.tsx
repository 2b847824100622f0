/*
 * Shows the parts of a split for a final check, with a way back and a button to confirm. The
 * screen only lays things out: useReviewSplit supplies the parent expense, the parts and both
 * handlers. Nothing is confirmed merely by opening it; that takes a press on Continue.
 */
import { StyleSheet, View } from 'react-native';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import type { ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { ReviewSplitExpenseList } from '@/shared/SplitParts';
import { useReviewSplit } from './hooks/useReviewSplit';

/** The last look at a split before it is stored. */
export const ReviewSplitExpense = (props: ScreenProps<'ReviewSplitExpense'>) => {
  // The parent can be absent, in which case the sentence below is shown without a merchant name
  // instead of failing.
  const { parent, parts, goBack, confirm } = useReviewSplit(props);
  return (
    <VelmorScreen
      useNewBackground
      withBack
      withoutLogo
      middleTitle="Split Expense"
      onBackPress={goBack}
      scrollableChildren
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Continue"
      primaryButtonOnPress={confirm}
    >
      <View style={reviewStyles.heading}>
        <Text type="L" fontWeight="SemiBold" accessibilityRole="header" level={2}>
          Review split expenses
        </Text>
        <Text type="BASE" color={themeColor.silver}>
          {`You’re splitting the ${parent?.merchant_name ?? ''} expense into the following expenses`}
        </Text>
      </View>
      <ReviewSplitExpenseList data={parts} />
    </VelmorScreen>
  );
};

const reviewStyles = StyleSheet.create({
  heading: { gap: 8, marginTop: 8, marginBottom: 16 },
});
