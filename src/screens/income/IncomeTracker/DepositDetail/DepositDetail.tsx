/*
 * Shows one deposit, or several as a group, found by the ids in the route params. The outer
 * component looks the ids up in the store and chooses between a fallback and the full view. That
 * split lets the hook behind the full view rely on a list that is not empty. Rows, decision
 * buttons and the type sheet share the one object this hook returns, so a press on a row can open
 * the sheet that is drawn next to it.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { useWhileFocused } from '@/kit/hooks/useWhileFocused';
import type { AppNavigation, ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { ScreenScroll, VelmorScreen } from '@/kit/VelmorScreen';
import { getDepositsByIds } from '@/services/transactions/selectors';
import { DetailActions } from '@/shared/DetailActions';
import { INCOME_ACTIONS } from '../PossibleIncome/data/incomeActions';
import { DetailRows } from './components/DetailRows';
import { NoDeposit } from './components/NoDeposit';
import { TransactionTypesOverlay } from './components/TransactionTypesOverlay';
import { getDepositLook } from './data/depositLooks';
import type { DepositDetailParams } from './data/params';
import { useDepositDetail } from './hooks/useDepositDetail';

type Props = {
  navigation: AppNavigation;
  params: DepositDetailParams;
  deposits: TransactionRecord[];
};

const FoundDeposits = ({ navigation, params, deposits }: Props) => {
  const { navBarText, openListView } = params;
  const detail = useDepositDetail({ navigation, deposits, openListView });
  return (
    <VelmorScreen withBack withoutLogo backText={navBarText} containerStyle={styles.frame}>
      <ScreenScroll contentContainerStyle={styles.content}>
        <Text type="H6" fontWeight="SemiBold" accessibilityRole="header" style={styles.title}>
          Deposit details
        </Text>
        <DetailRows detail={detail} />
      </ScreenScroll>
      {deposits.length === 1 ? (
        <DetailActions
          actions={INCOME_ACTIONS}
          lookOf={(action) => getDepositLook(action, detail.deposit)}
          onPress={detail.classify}
          highlight={themeColor.black70}
        />
      ) : null}
      <TransactionTypesOverlay
        isOpen={detail.isTypeSheetOpen}
        setIsOpen={detail.setIsTypeSheetOpen}
        onEdit={detail.editTransactionType}
      />
    </VelmorScreen>
  );
};

/**
 * Kept outside the component so that a missing param gives the same object and the same array on
 * each render, not a fresh one.
 */
const NO_PARAMS: DepositDetailParams = {};
const NO_IDS: TransactionId[] = [];

/** One deposit, or those of a merchant, with what the bank and the A.I. said about them. */
export const DepositDetail = ({ navigation, route }: ScreenProps<'DepositDetail'>) => {
  const params = route.params ?? NO_PARAMS;
  const { depositIds = NO_IDS } = params;
  // The focus hook is called as an argument here, above the early return, so it runs on each
  // render as React demands of hooks.
  const deposits = useWhileFocused((state) => getDepositsByIds(state, depositIds), useIsFocused());
  // An empty result has to stop here: the hook in FoundDeposits takes the first deposit and its
  // handlers read fields from it.
  if (deposits.length === 0) return <NoDeposit navigation={navigation} />;
  return <FoundDeposits navigation={navigation} params={params} deposits={deposits} />;
};

const styles = StyleSheet.create({
  // The decisions reach from edge to edge.
  frame: { marginHorizontal: 0 },
  content: { paddingHorizontal: 16, paddingBottom: 24 },
  title: { marginTop: 8, marginBottom: 12 },
});
