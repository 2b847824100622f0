/*
 * Bar below a deposit list that picks a category on another screen and then saves it for the
 * selected deposits. Picking and saving are two steps: the choice rests in local state, shown in
 * the field, until the confirm button writes it to the store and tells the caller.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { TransactionId } from '@/contract/records/transactions';
import { PrimaryButton } from '@/kit/Buttons';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { getIncomeIrsDisplayCategory } from '@/services/transactions/categories';
import { updateDeposit } from '@/services/transactions/changes';
import { dispatch } from '@/store/storeRef';
import { CategoryField, categoryBarStyles } from './CategoryField';

type Props = {
  txnIds: TransactionId[];
  /**
   * Gets the ids and the raw category after the update was awaited. The income list needs this to
   * notice a category that equals the old one.
   */
  postTaxonomyEditCategory?: (ids: TransactionId[], category: string) => void;
};

/** Gives the selected deposits an income category. */
export const IncomeTaxonomyBottomBar = ({ txnIds, postTaxonomyEditCategory }: Props) => {
  const navigation = useAppNavigation();
  // Holds the raw category value; the display name is looked up at render. Empty means no choice
  // and keeps the confirm button disabled.
  const [chosen, setChosen] = useState('');

  const pick = () =>
    navigation.navigate('EditIncomeIrsCategory', {
      depositIds: txnIds,
      defaultSelectedCategory: chosen,
      isTaxonomy: true,
      shouldShowSnackbar: false,
      // Returning without a category clears an earlier choice instead of keeping it.
      onGoBack: (category) => setChosen(category ?? ''),
    });

  const confirm = async () => {
    await dispatch(updateDeposit(txnIds, { irs_category: chosen }));
    postTaxonomyEditCategory?.(txnIds, chosen);
  };

  return (
    <View style={categoryBarStyles.bar}>
      <CategoryField
        selected="incomes"
        category={getIncomeIrsDisplayCategory(chosen) ?? chosen}
        onPress={pick}
      />
      <PrimaryButton title="Confirm IRS category" disabled={!chosen} onPress={confirm} />
    </View>
  );
};
