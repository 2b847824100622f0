/*
 * Fills the place of the detail screen with one of two bodies, depending on the load status of the
 * transactions: a waiting view at first, and a message that nothing was found after the load has
 * succeeded.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { SCREENS } from '@/constants/events';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { WaitForTransactions } from '@/shared/WaitForTransactions';
import { useSelector } from '@/store/useSelector';

/** Until the expense has arrived, or in its place when there is none. */
export const NoExpense = () => {
  const isFocused = useIsFocused();
  // Any status other than SUCCEEDED counts as still waiting, so the message cannot appear while
  // the transactions are merely on their way.
  const hasLoaded = useSelector(
    ({ transactionsData }) => transactionsData.status === REDUX_STATUS.SUCCEEDED,
  );
  return (
    <VelmorScreen withBack withoutLogo middleTitle="More information">
      {hasLoaded ? (
        <View style={noneStyles.place}>
          <Text center>This expense could not be found.</Text>
        </View>
      ) : (
        <WaitForTransactions isFocused={isFocused} screen={SCREENS.expenseDetail} />
      )}
    </VelmorScreen>
  );
};

const noneStyles = StyleSheet.create({ place: { flex: 1, justifyContent: 'center' } });
