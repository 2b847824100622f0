/*
 * Lists accounts as cards below a header that the caller passes in. AccountListHeader is the
 * matching header, kept apart so that each screen can choose its icon, colour and title. The
 * balance appears only where the caller asks for it.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { getCardUsageInfo } from '@/services/actions/accounts';

type IconProps = ComponentProps<typeof Icon>;

/**
 * Without an iconColor the icon takes the same silver as the details; the screen for expired
 * logins passes red.
 */
type HeaderProps = { title: string; icon: IconProps['type']; iconColor?: string };

export const AccountListHeader = (props: HeaderProps) => (
  <View style={styles.header}>
    <Icon type={props.icon} size={Icon.SIZES.XXS} color={props.iconColor ?? themeColor.silver} />
    <Text accessibilityRole="header" fontWeight="SemiBold">
      {props.title}
    </Text>
  </View>
);

const Detail = ({ children }: { children: string }) => (
  <Text fontSize={themefonts.font13} color={themeColor.silver}>
    {children}
  </Text>
);

type CardProps = { account: LinkedAccount; showBalance: boolean };

const AccountCard = ({ account, showBalance }: CardProps) => {
  // With showBalance set, a falsy balance such as null or the number 0 is still left out. The
  // condition yields null instead of the value itself, because React Native cannot render a bare 0
  // outside a Text.
  const { subtype, mask, card_usage_type, balance } = account;
  return (
    <View style={styles.card}>
      <Text numberOfLines={1} style={styles.name}>{`${subtype}, ${mask}`}</Text>
      <View style={styles.details}>
        <Detail>{getCardUsageInfo(card_usage_type).card_title}</Detail>
        {showBalance && balance ? <Detail>{CurrencyNumberFormatNoDec(balance)}</Detail> : null}
      </View>
    </View>
  );
};

type Props = { headerComponent: ReactNode; accounts: LinkedAccount[]; showBalance?: boolean };

/**
 * The account's id is the React key, so an account must not occur twice in one list.
 */
export const AccountList = ({ headerComponent, accounts, showBalance = false }: Props) => (
  <View style={styles.list}>
    {headerComponent}
    {accounts.map((account) => (
      <AccountCard key={account.id} account={account} showBalance={showBalance} />
    ))}
  </View>
);

/**
 * Capitalizing changes only the display: "checking" with the digits 1111 reads "Checking, 1111",
 * while the text in the tree stays in lower case.
 */
const styles = StyleSheet.create({
  list: { gap: 8, marginBottom: 20 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 4 },
  card: {
    gap: 4,
    paddingVertical: 12,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: themeColor.black70,
    backgroundColor: themeColor.black90,
  },
  name: { textTransform: 'capitalize' },
  details: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
});
