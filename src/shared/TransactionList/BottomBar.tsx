import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { PrimaryButton } from '@/kit/Buttons';
import { shieldNewcomer, useHeldLowerEdge } from '@/kit/Layers';
import { logClickEvent } from '@/services/analytics/events';
import { ActionButtons } from './ActionButtons';
import { CategoryBar } from './CategoryBar';
import { useTransactionListContext } from './context';
import { DetailBar } from './DetailBar';
import { TRANSACTION_SELECT_MODES } from './modes';

const SingleButton = () => {
  const { actionIcons, selectedTransactionsIds, singleButtonAction } = useTransactionListContext();
  const { buttonLabel = '', getIsSingleButtonDisable } = actionIcons;
  const press = async () => {
    logClickEvent({
      short_desc: 'SingleButtonPressed',
      text: buttonLabel,
      type: CLICK_EVENT_TYPE.PRIMARY,
      extraParams: { component: 'CommonList', selected: selectedTransactionsIds.size },
    });
    await singleButtonAction();
  };
  return (
    <View style={barStyles.single}>
      <PrimaryButton
        title={buttonLabel}
        disabled={getIsSingleButtonDisable?.(selectedTransactionsIds) ?? false}
        onPress={press}
      />
    </View>
  );
};

/** What can be done with the selection. */
export const BottomBar = () => {
  const list = useTransactionListContext();
  const { actionIcons, isTaxonomy, selectMode, selectedTransactionsIds } = list;
  const isSelecting = selectMode !== TRANSACTION_SELECT_MODES.NONE;
  const isShown = isSelecting && selectedTransactionsIds.size > 0;
  const hasSingleButton = actionIcons.isSingleBtn && isSelecting;
  useHeldLowerEdge(isShown || hasSingleButton || Boolean(list.l2PreviousUserFlow));
  // Where the bar stood, the tab bar or the last rows are next.
  useEffect(() => {
    if (isShown) return shieldNewcomer;
  }, [isShown]);
  if (list.l2PreviousUserFlow) return <DetailBar />;
  if (isTaxonomy && selectedTransactionsIds.size > 0) return <CategoryBar />;
  if (hasSingleButton) return <SingleButton />;
  if (!isSelecting || selectedTransactionsIds.size === 0) return null;
  return <ActionButtons />;
};

const barStyles = StyleSheet.create({
  single: { paddingHorizontal: 16, paddingVertical: 16 },
});
