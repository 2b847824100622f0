import { View } from 'react-native';
import { SWIPE_ACTIONS } from '@/constants/classification';
import type { TransactionId } from '@/contract/records/transactions';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { CategoryField, categoryBarStyles } from './CategoryField';
import type { AskedFromPicker, IrsCategoryPickerResult } from './pickerRoute';

type Props = {
  /** In the order in which they were selected. */
  txnIds: TransactionId[];
  /** Told with no category when the expenses went to the CPA instead. */
  postTaxonomyEditCategory: (category: string | null, ids: TransactionId[]) => void;
  continueCPAAction?: (question: AskedFromPicker) => unknown;
};

const wasQuestionAsked = (result: IrsCategoryPickerResult): result is AskedFromPicker =>
  result.action === SWIPE_ACTIONS.cpa;

/** Lets an IRS category be picked for the selected expenses; the list's owner saves it. */
export const TaxonomyBottomBar = (props: Props) => {
  const { txnIds, postTaxonomyEditCategory, continueCPAAction } = props;
  const navigation = useAppNavigation();

  const onGoBack = (result: IrsCategoryPickerResult) => {
    if (result.newCategory) postTaxonomyEditCategory(result.newCategory, txnIds);
    else if (wasQuestionAsked(result) && continueCPAAction) {
      continueCPAAction({ ...result, ids: txnIds });
      postTaxonomyEditCategory(null, txnIds);
    }
  };

  return (
    <View style={categoryBarStyles.bar}>
      <CategoryField
        selected="expenses"
        onPress={() =>
          navigation.navigate('EditExpenseIrsCategory', {
            expenseIds: txnIds,
            askForBulkUpdate: false,
            isTaxonomy: true,
            showMarkCPAButton: Boolean(continueCPAAction),
            shouldShowSnackbar: false,
            onGoBack,
          })
        }
      />
    </View>
  );
};
