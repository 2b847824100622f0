/*
 * Shows one stored part of a split expense between its parent and its siblings. The parent's id
 * from the route fetches the expense together with its children, and the part's own id then picks
 * the selected one among them.
 */
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { ReviewSplitExpenseItem, useGetSplitChildDetail } from '@/shared/SplitParts';
import { NoExpense } from './components/NoExpense';
import { ParentCard } from './components/ParentCard';

const TITLE = 'More information';

const Title = ({ text }: { text: string }) => (
  <Text type="BASE" fontWeight="SemiBold" accessibilityRole="header" level={2}>
    {text}
  </Text>
);

/** One part of a split expense, with the whole and the other parts. */
export const SplitExpenseDetail = ({ navigation, route }: ScreenProps<'SplitExpenseDetail'>) => {
  const { transactionId, parentTransactionId } = route.params;
  // Asks for the parent, not for the selected part, since the siblings hang on it. The empty
  // default lets the search below run when there are no children.
  const { expense, childExpenses = [] } = useGetSplitChildDetail({
    transactionId: parentTransactionId,
  });
  // This is the very object from the list, so the comparison by identity further down leaves out
  // just this part.
  const selected = childExpenses.find(({ id }) => id === transactionId);
  if (!expense || !selected) return <NoExpense title={TITLE} />;
  return (
    <VelmorScreen useNewBackground withBack withoutLogo middleTitle={TITLE} scrollableChildren>
      <ParentCard expense={expense} />
      <Title text="Selected split" />
      <ReviewSplitExpenseItem expense={selected} />
      <View style={detailStyles.others}>
        <Title text="Other splits from the expense" />
        {childExpenses.map((part) =>
          part === selected ? null : (
            <ReviewSplitExpenseItem
              key={part.id}
              expense={part}
              canGoToDetail
              navigation={navigation}
            />
          ),
        )}
      </View>
    </VelmorScreen>
  );
};

const detailStyles = StyleSheet.create({ others: { marginTop: 16 } });
