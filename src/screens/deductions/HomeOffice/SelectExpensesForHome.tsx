/*
 * Shows the deductions that may be for the home office, with a card for each merchant, and offers
 * to add others or go on. `useHomeOffice` supplies the lists and the actions; the screen keeps no
 * state of its own and decides which button is the main one.
 */
import { StyleSheet, View } from 'react-native';
import { TertiaryButton } from '@/kit/Buttons';
import type { ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { MerchantCard } from './components/MerchantCard';
import { useHomeOffice } from './hooks/useHomeOffice';

/** Asks which of the year's deductions are for the home office. */
export const SelectExpensesForHome = ({
  navigation,
  route,
}: ScreenProps<'SelectExpensesForHome'>) => {
  // Without an `onDone` in the parameters, finishing just goes back.
  const homeOffice = useHomeOffice({
    navigation,
    onDone: route.params?.onDone ?? navigation.goBack,
  });
  const { merchantWiseList, deExpenses, finalUserListSelectedIds, buttonProps } = homeOffice;
  // A set, because each card looks up every expense of its group.
  const ticked = new Set(finalUserListSelectedIds);
  const canAdd = deExpenses.length > 0;
  // The pair is taken by position. The second entry becomes the main button only if no merchant is
  // listed and there is something to add; once there are cards, adding moves to the smaller button
  // below them.
  const [next, addOrSkip] = buttonProps;
  return (
    <VelmorScreen
      screen="SelectExpensesForHome"
      withBack
      middleTitle="Home office expenses"
      withoutLogo
      scrollableChildren
      {...(merchantWiseList.size === 0 && canAdd ? addOrSkip : next)}
    >
      <View style={selectStyles.list}>
        <Text color={themeColor.silver}>
          {merchantWiseList.size > 0
            ? 'Select what you paid for the home in which you work.'
            : 'None of your deductions is for your home yet.'}
        </Text>
        {[...merchantWiseList].map(([merchantName, group]) => (
          <MerchantCard
            key={merchantName}
            merchantName={merchantName}
            group={group}
            ticked={ticked}
            onToggle={() => homeOffice.handleMerchantSelectCheckbox(group)}
            onOpen={() => homeOffice.openMerchantWiseList(group)}
          />
        ))}
        {merchantWiseList.size > 0 && canAdd ? (
          <TertiaryButton title="Add expenses" onPress={homeOffice.openDeductionList} />
        ) : null}
      </View>
    </VelmorScreen>
  );
};

const selectStyles = StyleSheet.create({ list: { gap: 16, paddingVertical: 16 } });
