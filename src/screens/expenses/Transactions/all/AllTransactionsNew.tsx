/*
 * Shows the year's deposits, alone or together with its expenses, below a header with a menu and a
 * row of filter chips. The rows are gathered and sorted, narrowed down by the chosen chip and
 * given to the shared list; when none are left, a short text takes its place. The list type picks
 * the title, markers and swipe actions from VIEWS as well as the menu entries. The chosen chips
 * and the selection mode are local state, so they are lost when the screen is unmounted.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import {
  ALL_TRANSACTION_TYPE,
  MANUAL_EXPENSE_ADD_POSSIBLE_SOURCE,
  SELECT_ALL_LABELS,
  SWIPE_ACTIONS,
} from '@/constants/classification';
import { SCREENS } from '@/constants/events';
import type { TransactionRecord } from '@/contract/records/transactions';
import type { AppNavigation } from '@/kit/navigation/types';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { TopMenu, type TopMenuOption } from '@/kit/TopMenu';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';
import { SafeArea } from '@/kit/VelmorScreen/SafeArea';
import {
  getExpenseIrsDisplayCategory,
  getIncomeIrsDisplayCategory,
} from '@/services/transactions/categories';
import {
  getLeftSubtitle,
  getLeftTitle,
  getRightTitle,
  getTransactionKind,
  type RowText,
  TRANSACTION_SELECT_MODES,
  TransactionListWithContext,
} from '@/shared/TransactionList';
import { FilterBar } from '../filters/FilterBar';
import { renderDepositMarker, renderDirectionMarker } from '../filters/Marker';
import { ListHeader } from '../ListHeader';
import {
  chooseChip,
  chosenChip,
  filterByChip,
  getRows,
  INITIAL_FILTER,
  type ListType,
} from './listTypes';

type Props = {
  type: ListType;
  screen?: string;
  year: number;
  /**
   * Keyed by number, unlike the expenses; getRows takes out the values and brings both into one
   * order.
   */
  deposits: Readonly<Record<number, TransactionRecord>>;
  expenses: readonly TransactionRecord[];
};

const { acceptIncome, rejectIncome } = SWIPE_ACTIONS;

/**
 * The two kinds have lookups of their own, so the row's flag picks one. With || an empty name
 * becomes "Unknown" too, not just a missing one.
 */
const getRightSubtitle: RowText = ({ isDeposit, irs_category }) =>
  (isDeposit
    ? getIncomeIrsDisplayCategory(irs_category)
    : getExpenseIrsDisplayCategory(irs_category)) || 'Unknown';

/**
 * A row without the flag counts as an expense, in line with the "Expenses" chip.
 */
const getDirection: RowText = ({ isDeposit }) => (isDeposit ? 'Deposit' : 'Expense');

/**
 * Holds what differs between the two lists. Mixed rows cannot be swiped and are marked by
 * direction; deposits can be accepted or rejected by a swipe and are marked by their kind. Both
 * types of ListType need an entry, as the component looks its own up without a fallback.
 */
const VIEWS = {
  [ALL_TRANSACTION_TYPE.all]: {
    title: 'All Transactions',
    list: {
      isIncome: false as const,
      actionIcons: {},
      disableRowSwipe: true,
      customIcon: renderDirectionMarker,
      getCustomIconText: getDirection,
    },
  },
  [ALL_TRANSACTION_TYPE.deposit]: {
    title: 'All Deposits',
    list: {
      isIncome: true as const,
      actionIcons: { actionButtons: [acceptIncome, rejectIncome] },
      disableRowSwipe: false,
      customIcon: renderDepositMarker,
      getCustomIconText: getTransactionKind,
    },
  },
};

const getOptions = (
  type: ListType,
  navigation: AppNavigation,
  select: () => void,
): TopMenuOption[] => {
  const addIncome = {
    text: 'Add income',
    rightIcon: assetIndex.plusIcon,
    onClick: () => navigation.navigate('AddManualIncome'),
  };
  // Only deposits can be selected from the menu; the mixed list offers a way to add an expense
  // instead, and there select goes unused.
  if (type === ALL_TRANSACTION_TYPE.deposit)
    return [
      { text: 'Select', rightIcon: assetIndex.menuSelectCheckbox, onClick: select },
      addIncome,
    ];
  const source = MANUAL_EXPENSE_ADD_POSSIBLE_SOURCE.EXPENSE_TAB;
  return [
    addIncome,
    {
      text: 'Add expense',
      rightIcon: assetIndex.plusIcon,
      onClick: () => navigation.navigate('velmor.ManualExpense.AddManualExpense', { source }),
    },
  ];
};

/** All deposits of the year, or all that came and went. */
export const AllTransactionsNew = ({ type, screen, year, deposits, expenses }: Props) => {
  const navigation = useAppNavigation();
  // Holds the chip groups of both types, of which only the one belonging to the current type is
  // read.
  const [filterDetails, setFilterDetails] = useState(INITIAL_FILTER);
  const [isSelecting, setIsSelecting] = useState(false);
  const { title, list } = VIEWS[type];
  const chip = chosenChip(filterDetails, type);
  // Sorting a whole year is kept apart from the chip, so a press on a chip only filters the sorted
  // rows again.
  const rows = useMemo(() => getRows(type, deposits, expenses), [type, deposits, expenses]);
  const shownRows = useMemo(() => filterByChip(rows, chip), [rows, chip]);
  // Reached from the menu and by a long press on a row, both for deposits only.
  const select = () => setIsSelecting(true);
  return (
    <SafeArea style={allStyles.screen}>
      <View style={allStyles.header}>
        <ListHeader withBack title={title} year={year}>
          <TopMenu options={getOptions(type, navigation, select)} />
        </ListHeader>
      </View>
      <FilterBar
        filterDetails={filterDetails}
        updateFilterDetails={(group, key) =>
          setFilterDetails((before) => chooseChip(before, group, key))
        }
        type={type}
        screen={screen}
      />
      {shownRows.length > 0 ? (
        <View style={allStyles.list}>
          <TransactionListWithContext
            {...list}
            // Begins anew with each chip; a decided row slides out.
            key={chip}
            items={shownRows}
            selectMode={
              isSelecting ? TRANSACTION_SELECT_MODES.MULTIPLE : TRANSACTION_SELECT_MODES.NONE
            }
            selectAllLabel={SELECT_ALL_LABELS.EXPORT_DATA}
            getLeftTitle={getLeftTitle}
            getLeftSubtitle={getLeftSubtitle}
            getRightTitle={getRightTitle}
            getRightSubtitle={getRightSubtitle}
            currentScreen={SCREENS.allDeposits}
            snackbarBottomMargin={100}
            onLongPressAction={type === ALL_TRANSACTION_TYPE.deposit ? select : undefined}
          />
        </View>
      ) : (
        <Text center color={themeColor.silver} style={allStyles.none}>
          No transactions found
        </Text>
      )}
    </SafeArea>
  );
};

const allStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColor.black },
  header: { paddingHorizontal: MARGIN_SIDE },
  list: { flex: 1, marginHorizontal: MARGIN_SIDE },
  none: { marginTop: 48 },
});
