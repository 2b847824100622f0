/*
 * Builds the lists of accounts to tick, their headings and the placeholders shown in their stead.
 * ListContainerRevamp keeps the order it is given and passes one handler on to its cards, so the
 * state stays with the caller. The heading is a slot, which lets ListHeader or nothing at all be
 * put above the cards.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PendingAccount } from '@/contract/records/pendingAccounts';
import { Icon } from '@/kit/Icon';
import { Shimmer } from '@/kit/Shimmer';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { AccountCheckBoxRevamp } from './AccountCheckBox';

type ListProps = {
  headerComponent?: ReactNode;
  accounts: PendingAccount[];
  /**
   * Gets only the id, so the caller must know which kind of account this list holds.
   */
  onCheckBoxPress: (id: number) => void;
  showDivider?: boolean;
};

/**
 * With no accounts the heading would still be drawn, so callers leave out the whole list when it
 * is empty.
 */
export const ListContainerRevamp = (props: ListProps) => (
  <>
    {props.headerComponent}
    {props.accounts.map((account) => (
      <AccountCheckBoxRevamp key={account.id} item={account} onPress={props.onCheckBoxPress} />
    ))}
    {props.showDivider ? <View style={styles.divider} /> : null}
  </>
);

type HeaderProps = {
  icon: 'CHAIN_LINK' | 'CHAIN_UNLINK';
  title: string;
  children?: ReactNode;
};

export const ListHeader = ({ icon, title, children }: HeaderProps) => (
  <View style={styles.header}>
    <Icon type={icon} size={Icon.SIZES.XS} color={themeColor.silver} />
    <Text accessibilityRole="header" fontWeight="SemiBold">
      {title}
    </Text>
    {children}
  </View>
);

/**
 * These serve as React keys and set the number of bars; they are not displayed and must differ
 * from each other.
 */
const PLACES = ['first', 'second', 'third', 'fourth', 'fifth'];

/** Stands where accounts would be. */
export const LoadingList = () => (
  <View style={styles.loading}>
    {PLACES.map((place) => (
      <Shimmer key={place} style={styles.placeholder} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 12 },
  divider: { height: 1, marginTop: 12, marginBottom: 20, backgroundColor: themeColor.black70 },
  loading: { flex: 1, padding: 16, overflow: 'hidden' },
  placeholder: { height: 72, marginBottom: 12, borderRadius: 8 },
});
