/*
 * Connects the home office lists with the screens that change them. Ticks and added deductions go
 * straight to the store through the selection functions, and the lists read from the store bring
 * them back on the next render. The expense list screen gets its texts and its button handler as
 * navigation params, so one screen serves both adding deductions and ticking a merchant's
 * expenses. Next saves the ticked ids as a tax profile answer before onDone is told.
 */
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useWhenInFront } from '@/kit/hooks';
import type { AppNavigation } from '@/kit/navigation/types';
import type { VelmorScreenProps } from '@/kit/VelmorScreen';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { notify, notifyError } from '@/services/notices';
import {
  getLeftSubtitle,
  getLeftTitle,
  getRightSubtitle,
  getRightTitle,
} from '@/shared/TransactionList';
import { dispatch, getState } from '@/store/storeRef';
import { saveTaxProfileQuestion } from '@/taxProfile/answerSaves';
import type { HomeOffice } from '../data/homeOffice';
import { addToUserSelectedList, handleMerchantTxnSelection } from '../data/selection';
import { useHomeOfficeLists } from './useHomeOfficeLists';

export type ChosenForHomeOffice = Pick<HomeOffice, 'merchantWiseList'> & {
  selectedTxnsIds: TransactionId[];
};

type Options = {
  navigation: Pick<AppNavigation, 'navigate'>;
  /** Told once the choice has been saved. */
  onDone: (chosen: ChosenForHomeOffice) => void;
};

const idsOf = (group: readonly TransactionRecord[]) => group.map(({ id }) => id);

/** Lets the user say which deductions are for the home office. */
export const useHomeOffice = ({ navigation, onDone }: Options) => {
  const whenInFront = useWhenInFront();
  const lists = useHomeOfficeLists();
  const { merchantWiseList, finalUserListSelectedIds } = lists;
  // A set, as membership is asked for each expense of a group; it is rebuilt from the store's list
  // on each render.
  const ticked = new Set(finalUserListSelectedIds);

  const openDeductionList = () =>
    navigation.navigate('DeductionExpenseList', {
      isDeList: true,
      backText: 'Add Home office expenses',
      getLeftTitle,
      getLeftSubtitle,
      getRightTitle,
      getRightSubtitle,
      handleButtonAction: addToUserSelectedList,
    });

  const openMerchantWiseList = (group: readonly TransactionRecord[]) => {
    // The group must hold at least one expense, since destructuring a missing first one would
    // throw. Its name and category speak for the whole group.
    const [{ merchant_name, txn_category }] = group;
    logClickEvent({
      short_desc: 'GoToMerchantwiseExpense',
      type: CLICK_EVENT_TYPE.IMAGE,
      text: '',
      extraParams: {
        txnList: idsOf(group),
        merchantName: merchant_name,
        expenseCategory: txn_category,
        nextScreen: 'DeductionExpenseList',
      },
    });
    navigation.navigate('DeductionExpenseList', {
      isDeList: false,
      backText: merchant_name,
      getLeftTitle: getLeftSubtitle,
      getRightTitle,
      preSelectedIds: idsOf(group).filter((id) => ticked.has(id)),
      // The whole group is passed along with the selection, so that expenses unticked on the other
      // screen lose their stored tick too.
      handleButtonAction: (selected) => handleMerchantTxnSelection(selected, group),
    });
  };

  const handleMerchantSelectCheckbox = (group: readonly TransactionRecord[]) => {
    // This is the state before the press. With 4 and 5 in the group and only 4 ticked it is false,
    // so the press ticks both; the next press finds it true and clears both. The event logged
    // below carries this earlier state as well.
    const isChecked = group.every(({ id }) => ticked.has(id));
    handleMerchantTxnSelection(isChecked ? [] : idsOf(group), group);
    logInfoEvent({
      short_desc: 'ToggleParentCheckbox',
      screen: 'SelectExpenseForHome',
      extraParams: { txns: idsOf(group), isChecked },
    });
  };

  const handleNextButton = async () => {
    logClickEvent({
      short_desc: 'SelectExpensesForHomeOnClickNext',
      text: 'Next',
      type: CLICK_EVENT_TYPE.PRIMARY,
      screen: 'SelectExpensesForHome',
    });
    // A failed save ends here with a notice: onDone is not called, and the ticks stay in the store
    // for another try.
    try {
      await dispatch(
        saveTaxProfileQuestion({
          questionId: TAX_PROFILE_QUESTIONS.HOME_OFFICE_TXNS,
          answer: finalUserListSelectedIds,
          appYear: getState().appYear,
        }),
      );
    } catch {
      notifyError('Your home office expenses could not be saved. Please try again.');
      return;
    }
    // Reached only after a successful save. The ids handed over are those of the render in which
    // the button was pressed, the same array that was just saved as the answer.
    whenInFront(
      () => onDone({ selectedTxnsIds: finalUserListSelectedIds, merchantWiseList }),
      () => notify({ message: 'Your home office expenses were saved.' }),
    );
  };

  // Skipping shares its handler with Next, so it too saves the current ticks, even an empty list,
  // before onDone is told.
  return {
    ...lists,
    /** For when there is something to tick, and for when there is nothing. */
    buttonProps: [
      {
        buttonCase: BUTTON_GROUP.ONLY_PRIMARY,
        primaryButtonTitle: 'Next',
        primaryButtonOnPress: handleNextButton,
      },
      {
        buttonCase: BUTTON_GROUP.PRIMARY_TERTIARY,
        primaryButtonTitle: 'Add expenses',
        primaryButtonOnPress: openDeductionList,
        tertiaryButtonTitle: 'Skip for now',
        tertiaryButtonOnPress: handleNextButton,
      },
    ] satisfies [VelmorScreenProps, VelmorScreenProps],
    openDeductionList,
    openMerchantWiseList,
    handleMerchantSelectCheckbox,
  };
};
