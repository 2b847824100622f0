/*
 * Lists the linked accounts in a bottom sheet, grouped by bank, with name, mask and balance. The
 * outer component reports the opening and supplies the sheet; Content lies inside it and takes the
 * close function from the sheet's context; Institution draws one group. Groups arrive ready-made
 * as arrays of accounts, and none of them may be empty, as bank details are read from the first
 * account.
 */
import { useContext, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { BottomSheetContext, DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent, trackDrawerOpen } from '@/services/analytics/events';
import { BankLogo } from '@/shared/BankLogo';
import type { LinkedAccount } from '../types';

const DRAWER = 'LinkedAccountsDrawer';
const DONE = 'Got it';

/**
 * An unknown balance, meaning undefined, and a negative one such as -5 leave the cell blank. Null
 * is different: Number(null) is 0, so it passes the check and is formatted as 0.
 */
const balanceText = ({ balance }: LinkedAccount) =>
  balance === undefined || Number(balance) < 0 ? '' : CurrencyNumberFormatNoDec(balance ?? 0);

/**
 * Name and logo come from the first account and stand for the whole group, so accounts of
 * different banks must not be mixed in one array.
 */
const Institution = ({ accounts }: { accounts: LinkedAccount[] }) => {
  const { name, logo_base64_encoded } = accounts[0]!.plaid_institution;
  return (
    <View>
      <View style={styles.band}>
        <BankLogo
          base64Uri={logo_base64_encoded}
          bankName={name}
          customFontSize={15}
          style={styles.logo}
        />
        <Text center fontWeight="Medium" numberOfLines={1} style={styles.bankName}>
          {name}
        </Text>
      </View>
      <View style={styles.row}>
        <Text type="XS" fontWeight="ExtraBold" color={themeColor.silver}>
          Account
        </Text>
        <Text type="XS" fontWeight="ExtraBold" color={themeColor.silver}>
          Balance
        </Text>
      </View>
      {accounts.map((account) => (
        <View key={account.id} style={[styles.row, styles.account]}>
          <Text type="BASE" style={styles.accountName}>{`${account.name}, ${account.mask}`}</Text>
          <Text type="BASE">{balanceText(account)}</Text>
        </View>
      ))}
    </View>
  );
};

/**
 * A component of its own because useContext looks upward: called in the outer component, it would
 * miss the context of the sheet rendered there.
 */
const Content = ({ plaidAccounts }: { plaidAccounts: LinkedAccount[][] }) => {
  const { close } = useContext(BottomSheetContext);
  return (
    <>
      <ScrollView bounces={false} overScrollMode="never" style={styles.list}>
        {plaidAccounts.map((accounts) => (
          <Institution key={accounts[0]!.plaid_institution.institution_id} accounts={accounts} />
        ))}
      </ScrollView>
      <PrimaryButton
        title={DONE}
        onPress={() => {
          logClickEvent({
            short_desc: 'ViewLinkedAccountsPrimaryClick',
            text: DONE,
            type: CLICK_EVENT_TYPE.PRIMARY,
            screen: DRAWER,
          });
          // Optional, since the context may hold no close function; the press is logged either
          // way.
          close?.();
        }}
      />
    </>
  );
};

type Props = { plaidAccounts: LinkedAccount[][]; closeBottomSheet: () => void };

export const LinkedAccountsRevampBottomSheet = ({ plaidAccounts, closeBottomSheet }: Props) => {
  // The empty dependency list gives one report per mount. LessExpensesRevamp mounts the sheet anew
  // for each opening, so reports and openings match.
  useEffect(() => trackDrawerOpen({ short_desc: DRAWER }), []);
  return (
    <DynamicBottomSheet isVisible title="Accounts Linked" onClose={closeBottomSheet}>
      <Content plaidAccounts={plaidAccounts} />
    </DynamicBottomSheet>
  );
};

/**
 * The list may shrink, which lets a long one scroll while the button below keeps its place.
 */
const styles = StyleSheet.create({
  list: { flexShrink: 1, marginBottom: 16 },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    marginBottom: 12,
    padding: 10,
    borderRadius: 8,
    backgroundColor: themeColor.black80,
  },
  logo: { width: 28, height: 28, borderRadius: 14 },
  bankName: { flexShrink: 1 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  account: {
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: themeColor.black60,
  },
  accountName: { flex: 1 },
});
