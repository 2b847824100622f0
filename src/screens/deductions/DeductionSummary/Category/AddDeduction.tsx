/*
 * Offers two ways to put more deductions into one category: a form filled in by hand, or a pick
 * from the existing transactions. The floating button opens a sheet, and both of its cards go
 * through `choose`, which logs the click, closes the sheet and then navigates. Both ways carry the
 * category and its optional detail along, so the result lands where the user started.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  CLASSIFICATION_STATUS,
  MANUAL_EXPENSE_ADD_POSSIBLE_SOURCE,
  TXN_STATE,
} from '@/constants/classification';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { Touchable } from '@/kit/Buttons';
import { ListCard } from '@/kit/FormKit';
import { Icon } from '@/kit/Icon';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { updateExpense } from '@/services/transactions/changes';
import { TRANSACTION_SELECT_MODES } from '@/shared/TransactionList';
import { dispatch } from '@/store/storeRef';

const TITLE = 'Add more deductions';
const BY_HAND = 'Add deduction manually';
const FROM_LIST = 'Add from all transactions';

const { SINGLE } = TRANSACTION_SELECT_MODES;

/**
 * `l2` is the detail within the category; without it the form gets no default and a picked
 * transaction has its detail emptied.
 */
type Props = { category: string; l2?: string };

/** The button over the list, and the ways to more deductions of the category that it offers. */
export const AddDeduction = ({ category, l2 }: Props) => {
  const navigation = useAppNavigation();
  const [isOpen, setIsOpen] = useState(false);

  // `open` is the navigation to run once the sheet has been told to close.
  const choose = (short_desc: string, text: string, open: () => void) => {
    const type = CLICK_EVENT_TYPE.SECONDARY;
    logClickEvent({ short_desc, type, text, screen: 'CategoryDeduction' });
    setIsOpen(false);
    // Navigation waits for the next frame, so that closing the sheet and opening a screen do not
    // start in the same one.
    requestAnimationFrame(open);
  };
  // Status and category are preset and their change is disabled, since the user came here to add
  // to this very category.
  const addByHand = () =>
    navigation.navigate('velmor.ManualExpense.AddManualExpense', {
      source: MANUAL_EXPENSE_ADD_POSSIBLE_SOURCE.CATEGORY_DEDUCTIONS,
      defaultClassificationStatus: CLASSIFICATION_STATUS.DEDUCTION,
      disableClassificationStatusChange: true,
      defaultCategory: category,
      disableIRSCategoryModification: true,
      defaultL2: l2,
    });
  const addFromList = () =>
    navigation.navigate('SingleSelectTransaction', {
      selectModeType: SINGLE,
      initialSelectMode: SINGLE,
      showBackButton: true,
      primaryButtonTitle: 'Confirm',
      // Runs on the list screen, after this component has handed over; `list` gives access to that
      // screen's own navigation.
      onPressPrimaryButton: async (picked, list) => {
        // Awaited so that the list closes after the update is done. If it rejects, `goBack` is not
        // reached and the list stays open.
        await dispatch(
          updateExpense([...picked], {
            irs_category: category,
            // The detail of another category would not fit this one.
            l2: l2 ?? '',
            classification_status: CLASSIFICATION_STATUS.DEDUCTION,
            state: TXN_STATE.USER_ACCEPTED,
          }),
        );
        // Goes back through the list's navigation, which returns to the category from which it was
        // opened.
        list.navigation.goBack();
      },
    });

  return (
    <>
      <Touchable
        accessibilityLabel={TITLE}
        onPress={() => setIsOpen(true)}
        style={addStyles.button}
      >
        <Icon type="PLUS" color={themeColor.black} size="M" />
      </Touchable>
      <DynamicBottomSheet isVisible={isOpen} title={TITLE} onClose={() => setIsOpen(false)}>
        <ListCard
          title={BY_HAND}
          leftIcon={{ type: 'EDIT', color: themeColor.silver }}
          onPress={() => choose('ManuallyAddDeduction', BY_HAND, addByHand)}
        />
        <ListCard
          title={FROM_LIST}
          leftIcon={{ type: 'LIST', color: themeColor.silver }}
          onPress={() => choose('AddDeductionFromAllTxns', FROM_LIST, addFromList)}
        />
      </DynamicBottomSheet>
    </>
  );
};

const addStyles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 0,
    bottom: 16,
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: themeColor.velmorGreen,
  },
});
