/*
 * Shows the parts of a split expense for a last check before they are confirmed. The hook turns
 * the screen's props into the parent, the parts and the two ways out, so this component only lays
 * them out. Going back and confirming are both left to the hook.
 */
import { StyleSheet, View } from 'react-native';
import { BUTTON_GROUP } from '@/common/BottomContainer';
import type { ScreenProps } from '@/common/navigation/types';
import { ReviewSplitExpenseList } from '@/common/SplitParts';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import { VelmorScreen } from '@/common/VelmorScreen';
import { useReviewSplit } from './hooks/useReviewSplit';

/** The last look at a split before it is stored. */
export const ReviewSplitExpense = (props: ScreenProps<'ReviewSplitExpense'>) => {
  // The parent may be undefined, and the heading then simply leaves the merchant out. The parts
  // are listed regardless of it.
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
