/*
 * Draws the row above the cards, with back or home, undo while the stack holds something, and a
 * button to the merchant list, plus the tutorial overlay for that button. The front group of the
 * queue supplies the expense that the button and its logging depend on. The year's expenses and
 * the tutorial flag come from the store. Opening the list and dismissing the overlay both dispatch
 * the action that marks the tutorial as seen.
 */
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CATEGORY_LINE_ICON } from '@/constants/categories';
import {
  HETEROGENEOUS_MERCHANT,
  RECOMMENDED_ACTION,
  SKU_MERCHANT,
} from '@/constants/helpers/recommendations';
import { getRecommendedAction } from '@/constants/helpers/recommendedAction';
import type { TransactionRecord, UndoStackEntry } from '@/contract/records/transactions';
import { Touchable } from '@/kit/Buttons';
import { Icon, type IconType } from '@/kit/Icon';
import { themeColor } from '@/kit/theme';
import { logInfoEvent } from '@/services/analytics/events';
import { setMerchantWiseListTutorialSeen } from '@/store/slices/totalActions';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import {
  countAcceptedMerchants,
  countMerchantsOfCategory,
  countOtherMerchants,
} from '../data/merchants';
import type { ReviewGroup } from '../data/reviewQueue';
import { ListButton } from './ListButton';
import { MerchantWiseListTutorialOverlay } from './MerchantWiseListTutorialOverlay';

type Props = {
  onBackPress: () => unknown;
  expenseCategory?: string;
  possibleExpenses: TransactionRecord[];
  sortedGroupedPossibleExpenses: ReviewGroup[];
  /**
   * May be left out; a press then still logs and marks the tutorial as seen, but opens nothing.
   */
  openMultipleMerchantView?: () => void;
  isTaxonomyOpen: boolean;
  undoCardStack: UndoStackEntry[];
  handleCardUndo: () => void;
  /**
   * HOME also changes the accessibility label; without a value the back chevron is drawn.
   */
  backIcon?: IconType;
};

/**
 * One shared array, so the selector returns the same reference for a year without expenses; a
 * literal in its place would be a new value on each run.
 */
const NO_EXPENSES: TransactionRecord[] = [];
/**
 * Both minimums are inclusive: 10 other merchants are enough, 9 are not.
 */
const LEAST_OTHER_MERCHANTS = 10;
const LEAST_ACCEPTED_MERCHANTS = 2;

export const GroupedCardHeader = (props: Props) => {
  const { expenseCategory, possibleExpenses, sortedGroupedPossibleExpenses, backIcon } = props;
  const expenses = useSelector(
    ({ transactionsData, appYear }) => transactionsData.allYearsExpenses[appYear] ?? NO_EXPENSES,
  );
  const isTutorialDue = useSelector((state) => state.total.showMerchantWiseListOverlay);
  // A missing or unlisted category falls back to the general outline icon.
  const icon = CATEGORY_LINE_ICON[expenseCategory ?? ''] ?? assetIndex.otherCategoriesOutline;
  // An empty queue leaves both group and top undefined, which hides the list button and stops the
  // logging.
  const group = sortedGroupedPossibleExpenses[0];
  const top = group?.[0];

  const closeMerchantListTutorial = () => dispatch(setMerchantWiseListTutorialSeen());

  // Logs a press only if the merchant list was the recommended step. Unlike the card's own check,
  // this one counts the merchants of the category among the possible expenses.
  const logIfRecommended = () => {
    if (!top) return;
    const isMixed = Object.hasOwn(HETEROGENEOUS_MERCHANT, top.merchant_name);
    const { recommendation } = getRecommendedAction(
      expenseCategory ?? '',
      group.length,
      countMerchantsOfCategory(possibleExpenses, expenseCategory),
      isMixed,
      Object.hasOwn(SKU_MERCHANT, top.merchant_name),
    );
    if (recommendation !== RECOMMENDED_ACTION.MERCHANT_LIST_VIEW) return;
    logInfoEvent({
      short_desc: 'recd_action_taken',
      extraParams: {
        top_txn_id: top.id,
        count_of_expenses: group.length,
        merchant: top.merchant_name,
        type: isMixed ? 'heterogenous' : expenseCategory,
        recd_action: recommendation,
      },
    });
  };
  // Serves both the list button and the overlay, so someone who finds the button unaided also has
  // the tutorial marked as seen.
  const handleMerchantIconClick = () => {
    logIfRecommended();
    props.openMultipleMerchantView?.();
    closeMerchantListTutorial();
  };

  // The two flags come first, so the merchants are not counted when the tutorial is not due or the
  // taxonomy is open. Twelve other merchants with only one accepted still show nothing.
  const showsTutorial =
    isTutorialDue &&
    !props.isTaxonomyOpen &&
    countOtherMerchants(top, possibleExpenses) >= LEAST_OTHER_MERCHANTS &&
    countAcceptedMerchants(expenses) >= LEAST_ACCEPTED_MERCHANTS;
  return (
    <>
      <View style={headerStyles.row}>
        <Touchable
          accessibilityLabel={backIcon === 'HOME' ? 'Home' : 'Back'}
          onPress={props.onBackPress}
          style={headerStyles.button}
        >
          <Icon type={backIcon ?? 'CHEVRON_LEFT'} color={themeColor.white} />
        </Touchable>
        <View style={headerStyles.right}>
          {props.undoCardStack.length > 0 ? (
            <Touchable
              accessibilityLabel="Undo"
              onPress={props.handleCardUndo}
              style={headerStyles.button}
            >
              <Icon type="UNDO" color={themeColor.white} />
            </Touchable>
          ) : null}
          {top ? <ListButton icon={icon} onPress={handleMerchantIconClick} /> : null}
        </View>
      </View>
      {showsTutorial ? (
        <MerchantWiseListTutorialOverlay
          openMerchantWiseList={handleMerchantIconClick}
          merchantWiseIcon={icon}
          closeOverlay={closeMerchantListTutorial}
          expenseCategory={expenseCategory}
        />
      ) : null}
    </>
  );
};

/**
 * The buttons are 44 square in a row 56 high, which leaves 6 above and below. The negative margin
 * lets the row reach 8 beyond its parent's content on each side.
 */
const headerStyles = StyleSheet.create({
  row: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: -8,
  },
  right: { flexDirection: 'row', alignItems: 'center' },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
