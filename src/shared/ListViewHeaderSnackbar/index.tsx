import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BUCKET, CLASSIFICATION_STATUS, TXN_STATE } from '@/constants/classification';
import type { TransactionId } from '@/contract/records/transactions';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { getTransactionById } from '@/services/transactions/selectors';
import { getState } from '@/store/storeRef';
import { getTransactionIcon } from '../TransactionList/transactionIcon';
import { AnimatedSnackbar } from './AnimatedSnackbar';

export { ROOM_FOR_SNACKBAR } from './AnimatedSnackbar';
export { useRoomForSnackbar } from './useRoomForSnackbar';

type Props = {
  depositIds?: readonly TransactionId[];
  /** Counted when there are no deposits. */
  expenseIds?: readonly TransactionId[];
  handleUndo?: () => void;
  /** Called when the bar has hidden itself. */
  closeSnackbar: () => void;
};

const NONE: readonly TransactionId[] = [];
const UNKNOWN = {
  bucket: BUCKET.NORMAL,
  classification_status: CLASSIFICATION_STATUS.POSSIBLE,
  state: TXN_STATE.READY,
};

/**
 * Tells under a review's header how many transactions were just classified. With the first id as
 * its `key`, the next action shows it anew.
 */
export const ListViewHeaderSnackbar = (props: Props) => {
  const { depositIds = NONE, expenseIds = NONE, handleUndo, closeSnackbar } = props;
  const isOfDeposits = depositIds.length > 0;
  const ids = isOfDeposits ? depositIds : expenseIds;
  // Stays as it is when the transaction changes again below the bar.
  const [icon] = useState(() =>
    getTransactionIcon(getTransactionById(getState(), ids[0]) ?? UNKNOWN, snackbarStyles.icon),
  );
  const noun = isOfDeposits ? 'deposit' : 'expense';
  return (
    <AnimatedSnackbar close={closeSnackbar}>
      <View style={snackbarStyles.row} accessibilityLiveRegion="polite">
        {icon}
        <Text
          fontSize={themefonts.font14}
        >{`${ids.length} ${noun}${ids.length > 1 ? 's' : ''} classified`}</Text>
        {handleUndo ? (
          <Touchable onPress={handleUndo} hitSlop={8} style={snackbarStyles.undo}>
            <Text fontSize={themefonts.font14} fontWeight="SemiBold" color={themeColor.velmorGreen}>
              UNDO
            </Text>
          </Touchable>
        ) : null}
      </View>
    </AnimatedSnackbar>
  );
};

const snackbarStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 16, height: 16, marginBottom: 0, marginRight: 12 },
  undo: { marginLeft: 12 },
});
