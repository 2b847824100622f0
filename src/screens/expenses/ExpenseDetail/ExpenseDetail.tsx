/*
 * Finds the expenses that the route's params ask for and shows them in a screen frame, or a notice
 * if there are none. One call of useExpenseDetail yields the detail object, which the frame, the
 * facts, the tabs and the sheets all share; edit mode, loading and open sheets therefore live in a
 * single place. The frame's buttons call back into that object, and its new values flow down
 * again.
 */
import { StyleSheet } from 'react-native';
import type { TransactionRecord } from '@/contract/records/transactions';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Touchable } from '@/kit/Buttons';
import type { AppNavigation, ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import type { ExpenseDetailParams } from '@/shared/TransactionList/expenseDetailParams';
import { DetailSheets } from './components/DetailSheets';
import { Details } from './components/Details';
import { NoExpense } from './components/NoExpense';
import { TabView } from './components/TabView';
import { useExpenseDetail } from './hooks/useExpenseDetail';
import { useShownExpenses } from './hooks/useShownExpenses';

/**
 * At least one expense is in the list, because ExpenseDetail returns earlier for an empty one.
 */
type Props = {
  navigation: AppNavigation;
  params: ExpenseDetailParams;
  expenses: TransactionRecord[];
};

const EditControl = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} hitSlop={tappableArea.imgIcon} style={detailStyles.edit}>
    <Text fontWeight="SemiBold" color={themeColor.velmorGreen}>
      Edit
    </Text>
  </Touchable>
);

/**
 * Kept apart from ExpenseDetail so that useExpenseDetail runs just when there is an expense; a
 * hook may not be called after an early return.
 */
const FoundExpenses = (props: Props) => {
  const detail = useExpenseDetail(props);
  const { isEdit, isLoading } = detail;
  // The same element serves as the whole body for a single expense and as the details tab for a
  // group.
  const details = <Details detail={detail} />;
  return (
    <VelmorScreen
      withBack
      withoutLogo
      middleTitle="More information"
      onBackPress={detail.onBackPress}
      rightCta={detail.showEditButton ? <EditControl onPress={detail.onEditExpense} /> : null}
      containerStyle={[detailStyles.content, isEdit && detailStyles.aboveButtons]}
      // The way back stays open, should the answer never come.
      viewContainerStyle={isLoading && detailStyles.locked}
      buttonCase={isEdit ? BUTTON_GROUP.HORIZONTAL_TERTIARY_PRIMARY : BUTTON_GROUP.NO_BUTTONS}
      tertiaryButtonTitle="Cancel"
      tertiaryButtonOnPress={detail.onCancelEdit}
      tertiaryButtonDisabled={isLoading}
      primaryButtonTitle="Save"
      primaryButtonOnPress={detail.onSaveEdit}
      primaryButtonDisabled={detail.isSaveEditExpenseDisabled}
      primaryButtonLoading={isLoading}
    >
      {detail.isGroupDetails ? <TabView detail={detail} detailsComp={details} /> : details}
      <DetailSheets detail={detail} />
    </VelmorScreen>
  );
};

/**
 * Lives outside the component so that missing params are the same object on each render; a fresh
 * one would look like a change to hooks that compare it.
 */
const NO_PARAMS = {};

/** "More information" about one expense, or about all of one merchant. */
export const ExpenseDetail = ({ navigation, route }: ScreenProps<'ExpenseDetail'>) => {
  const params = route.params ?? NO_PARAMS;
  const expenses = useShownExpenses(params);
  if (expenses.length === 0) return <NoExpense />;
  return <FoundExpenses navigation={navigation} params={params} expenses={expenses} />;
};

const detailStyles = StyleSheet.create({
  // Rows reach from edge to edge.
  content: { marginHorizontal: 0 },
  aboveButtons: { marginBottom: 16 },
  locked: { pointerEvents: 'none' },
  edit: { paddingHorizontal: 11 },
});
