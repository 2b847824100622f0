/*
 * Holds the information icon and the two sheets it can open, one explaining unlinked accounts and
 * one listing the accounts already linked at a bank. Neither sheet keeps its visibility: isVisible
 * is fixed, and the owner mounts a sheet to open it and drops it in onClose. The GotIt button
 * closes whichever sheet surrounds it through the sheet's context.
 */
import { type ReactNode, useContext } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import type { PendingAccountInfo } from '@/contract/records/pendingAccounts';
import { BottomSheetContext, DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton, Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { device } from '@/platform/device';
import { BankLogo } from '@/shared/BankLogo';

const GotIt = () => {
  // It must be rendered inside a sheet to have a close function; the optional call does nothing if
  // there is none.
  const { close } = useContext(BottomSheetContext);
  return <PrimaryButton title="Got it" onPress={() => close?.()} containerStyle={styles.button} />;
};

/**
 * The icon carries no text, so the label is its only name for screen readers. The hit slop adds 12
 * on each side because the icon itself is very small.
 */
export const InfoButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Touchable accessibilityLabel={label} hitSlop={12} onPress={onPress}>
    <Icon type={Icon.TYPE.INFORMATION} size={Icon.SIZES.XS} color={themeColor.white} />
  </Touchable>
);

export const InfoBottomSheet = ({ onClose }: { onClose: () => void }) => (
  <DynamicBottomSheet isVisible title="Unlinked accounts" onClose={onClose}>
    <Text color={themeColor.silver} style={styles.text}>
      If you have any transaction in these accounts which could be income or deductions please link
      them. We'll not be able to fetch any new transactions for the unlinked accounts.
    </Text>
    <GotIt />
  </DynamicBottomSheet>
);

/**
 * The left cell takes the spare width and the right one only what it needs, so the column heads
 * and the amounts end at the same edge. Without a right part the left one spans the row.
 */
const Row = ({ left, right }: { left: ReactNode; right?: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.name}>{left}</View>
    {right}
  </View>
);

const ColumnHead = ({ title }: { title: string }) => (
  <Text fontSize={themefonts.font12} color={themeColor.silver}>
    {title}
  </Text>
);

type AccountListProps = {
  /**
   * The bank comes from the pending info while the accounts are stored linked ones, so the caller
   * has to pass accounts that belong to this bank.
   */
  institution: PendingAccountInfo['institution'];
  accounts: LinkedAccount[];
  onClose: () => void;
};

export const AccountListBottomSheet = ({ institution, accounts, onClose }: AccountListProps) => {
  // The list is capped by the current window height: at 880 it gets 440 on iOS and 400 elsewhere.
  // A longer list scrolls within that, which leaves room for the bank above and the button below.
  const { height } = useWindowDimensions();
  const { name = '', logo_base64_encoded } = institution;
  // The balance is shown only for a number of at least 0. Thus 0 is printed, while a missing or
  // negative balance leaves the cell empty.
  return (
    <DynamicBottomSheet isVisible onClose={onClose}>
      <View style={styles.bank}>
        <BankLogo bankName={name} base64Uri={logo_base64_encoded} style={styles.logo} />
        <Text fontWeight="SemiBold" style={styles.name}>
          {name}
        </Text>
      </View>
      <Text style={styles.count}>{`Accounts already linked: ${accounts.length}`}</Text>
      <Row left={<ColumnHead title="ACCOUNT" />} right={<ColumnHead title="BALANCE" />} />
      <ScrollView style={{ maxHeight: height / (device.isIOS ? 2 : 2.2) }}>
        {accounts.map(({ id, name: accountName, mask, balance }) => (
          <View key={id} style={styles.line}>
            <Row
              left={<Text numberOfLines={1}>{`${accountName}, ${mask}`}</Text>}
              right={
                typeof balance === 'number' && balance >= 0 ? (
                  <Text>{CurrencyNumberFormatNoDec(balance)}</Text>
                ) : null
              }
            />
          </View>
        ))}
      </ScrollView>
      <GotIt />
    </DynamicBottomSheet>
  );
};

/**
 * The name style serves both the bank's title and the left cell of a row, so a change to it moves
 * both.
 */
const styles = StyleSheet.create({
  text: { lineHeight: 24 },
  button: { marginTop: 24 },
  bank: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: themeColor.black80,
  },
  logo: { width: 32, height: 32, borderRadius: 16 },
  count: { marginTop: 16, marginBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 36 },
  name: { flex: 1 },
  line: { borderTopWidth: 1, borderColor: themeColor.black70, paddingVertical: 6 },
});
