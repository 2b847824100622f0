/*
 * Lets a person divide one expense into deductions and a remainder. The route gives a
 * transactionId, by which the expense and the parts of an earlier split are looked up; a notice
 * takes the place of the form when there is no expense. Otherwise Editor makes one editor with
 * useSplitExpense and hands it to the rows, the footer and the category step, so that they share
 * one split. The category step is mounted only while isCategorising is set.
 */
import { StyleSheet, View } from 'react-native';
import { CurrencyNumberFormat } from '@/constants/helpers/money';
import { HyperLinkButton } from '@/kit/Buttons';
import { KeyboardAwareView } from '@/kit/KeyboardView';
import type { ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { useGetSplitChildDetail } from '@/shared/SplitParts';
import { CategoryStep } from './components/CategoryStep';
import { NoExpense } from './components/NoExpense';
import { SplitExpenseItem } from './components/SplitExpenseItem';
import { SplitExpenseItemND } from './components/SplitExpenseItemND';
import { SplitFooter } from './components/SplitFooter';
import { type SplitEditorProps, useSplitExpense } from './hooks/useSplitExpense';

/** The field in use stands above the footer, which stands above the keyboard. */
const FOOTER_HEIGHT = 160;

/**
 * Joined to the card of a single deduction. Its link adds a second part, after which this bar
 * gives way to the link below the list.
 */
const SplitOnce = ({ onPress }: { onPress: () => void }) => (
  <View style={splitStyles.bar}>
    <Text type="S" color={themeColor.offWhite} style={splitStyles.barText}>
      Split into multiple categories
    </Text>
    <HyperLinkButton title="Split" onPress={onPress} />
  </View>
);

const Editor = (props: SplitEditorProps) => {
  // The one source of state for the screen. The children get the whole editor and call its
  // methods; they hold no copy of the split.
  const editor = useSplitExpense(props);
  const { merchant_name, current_amount } = props.expense;
  const { parts } = editor.split;
  // Counts the rows on screen, those still sliding out included. When one of two parts leaves, the
  // other keeps its number and its delete button until the leaving one is dropped. An earlier
  // split without any deduction gives no parts at all, and then the add link is shown.
  const isOnly = parts.length === 1;
  return (
    <VelmorScreen useNewBackground withBack withoutLogo middleTitle={merchant_name}>
      <KeyboardAwareView
        showsVerticalScrollIndicator={false}
        extraScrollHeightIOS={FOOTER_HEIGHT}
        extraScrollHeightAndroid={FOOTER_HEIGHT}
        contentContainerStyle={splitStyles.content}
      >
        <View style={splitStyles.heading}>
          <Text type="L" fontWeight="SemiBold" accessibilityRole="header" level={2}>
            {`Split ${CurrencyNumberFormat(current_amount)} into deduction and non-deduction`}
          </Text>
          <Text type="S" color={themeColor.silver}>
            You can also split it into multiple deductions and assign different categories to each
          </Text>
        </View>
        {parts.map((part, index) => (
          <SplitExpenseItem
            key={part.id}
            part={part}
            place={isOnly ? undefined : index + 1}
            editor={editor}
            below={isOnly ? <SplitOnce onPress={editor.add} /> : null}
          />
        ))}
        {isOnly ? null : (
          <View style={splitStyles.add}>
            <HyperLinkButton title="+ Add another deduction" onPress={editor.add} />
          </View>
        )}
        <SplitExpenseItemND editor={editor} />
      </KeyboardAwareView>
      <SplitFooter editor={editor} />
      {editor.isCategorising ? <CategoryStep editor={editor} /> : null}
    </VelmorScreen>
  );
};

/** Divides an expense into deductions and what is none. */
export const SplitExpense = ({ navigation, route }: ScreenProps<'SplitExpense'>) => {
  const { transactionId } = route.params;
  const { expense, childExpenses } = useGetSplitChildDetail({ transactionId });
  // Editor takes its starting state from the expense, so it may be mounted only once there is one.
  if (!expense) return <NoExpense title="Split Expense" />;
  return (
    <Editor
      navigation={navigation}
      params={route.params}
      expense={expense}
      earlierParts={childExpenses}
    />
  );
};

/**
 * The bar has square corners of its own; SplitRow clips it to the rounded card.
 */
const splitStyles = StyleSheet.create({
  content: { gap: 16, paddingBottom: 16 },
  heading: { gap: 8, marginTop: 8, marginBottom: 8 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 40,
    paddingHorizontal: 12,
    backgroundColor: themeColor.velmorGreen20,
  },
  barText: { flex: 1 },
  add: { alignItems: 'flex-start' },
});
