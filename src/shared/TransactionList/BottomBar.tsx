/*
 * Chooses the bar that fits the list's mode and selection and puts it on a NoticeFloor. The bars
 * take what they need from the list's context, so nothing is passed to them.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { PrimaryButton } from '@/kit/Buttons';
import { NoticeFloor, shieldPlace } from '@/kit/Layers';
import { logClickEvent } from '@/services/analytics/events';
import { ActionButtons } from './ActionButtons';
import { CategoryBar } from './CategoryBar';
import { useTransactionListContext } from './context';
import { DetailBar } from './DetailBar';
import { TRANSACTION_SELECT_MODES } from './modes';
import type { TransactionListValue } from './useTransactionList';

const SingleButton = () => {
  const { actionIcons, selectedTransactionsIds, singleButtonAction } = useTransactionListContext();
  // A list that sets no rule for disabling has a button that can be pressed at any time, even with
  // nothing selected.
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

/**
 * The first match wins. The detail bar comes before everything and stays with an empty selection;
 * a taxonomy list with nothing selected falls through and may still get the single button; the
 * action buttons need both a mode and a selection.
 */
const barOf = (list: TransactionListValue) => {
  const isSelecting = list.selectMode !== TRANSACTION_SELECT_MODES.NONE;
  const isEmpty = list.selectedTransactionsIds.size === 0;
  if (list.l2PreviousUserFlow) return DetailBar;
  if (list.isTaxonomy && !isEmpty) return CategoryBar;
  if (list.actionIcons.isSingleBtn && isSelecting) return SingleButton;
  return isSelecting && !isEmpty ? ActionButtons : undefined;
};

/** What can be done with the selection. */
export const BottomBar = () => {
  const list = useTransactionListContext();
  const isShown =
    list.selectMode !== TRANSACTION_SELECT_MODES.NONE && list.selectedTransactionsIds.size > 0;
  // Where the bar stood, the tab bar or the last rows are next.
  useEffect(() => {
    // Returned and not called, so it runs as the effect's cleanup: when the selection ends or the
    // bar unmounts, not when the bar appears.
    if (isShown) return shieldPlace;
  }, [isShown]);
  // Each choice is a component defined at module level, so a new render keeps the bar mounted and
  // its state intact.
  const Bar = barOf(list);
  return Bar ? (
    <NoticeFloor>
      <Bar />
    </NoticeFloor>
  ) : null;
};

const barStyles = StyleSheet.create({
  single: { paddingHorizontal: 16, paddingVertical: 16 },
});
