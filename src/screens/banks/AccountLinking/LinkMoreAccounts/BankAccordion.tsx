/*
 * Draws one bank as a box that folds: a press on the header shows or hides a card for each of its
 * accounts. Every box keeps its own open state, so opening one does not close another. AccountCard
 * can also be used by itself, with its own background and without the classification.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { getCardUsageInfo } from '@/services/actions/accounts';
import { BankLogo } from '@/shared/BankLogo';

type CardProps = {
  account: LinkedAccount;
  /**
   * Off unless set; the accordion turns it on for its cards.
   */
  shouldShowClassification?: boolean;
  backgroundColor?: string;
};

/**
 * Without children this still renders an empty text. AccountCard relies on that: its details row
 * spreads its items apart, so the empty left one keeps the balance on the right.
 */
const Detail = ({ children }: { children?: string }) => (
  <Text fontSize={themefonts.font13} color={themeColor.silver}>
    {children}
  </Text>
);

export const AccountCard = (props: CardProps) => {
  const { account, shouldShowClassification, backgroundColor = themeColor.black70 } = props;
  const { name, mask, balance, card_usage_type } = account;
  // The check is for a number and not for truthiness, so a balance of 0 is shown while a missing
  // one leaves its place out.
  return (
    <View style={[styles.card, { backgroundColor }]}>
      <Text numberOfLines={1}>{`${name}, ${mask}`}</Text>
      <View style={styles.details}>
        <Detail>
          {shouldShowClassification ? getCardUsageInfo(card_usage_type).card_title : undefined}
        </Detail>
        {typeof balance === 'number' ? <Detail>{CurrencyNumberFormatNoDec(balance)}</Detail> : null}
      </View>
    </View>
  );
};

type AccordionProps = {
  bankName: string;
  accounts: LinkedAccount[];
  /** Its place in the list: the first bank starts open. */
  index: number;
  backgroundColor?: string;
  borderColor?: string;
};

export const BankAccordion = (props: AccordionProps) => {
  const { bankName, accounts, index } = props;
  const { backgroundColor = themeColor.black90, borderColor = themeColor.black60 } = props;
  // The index counts only when the box is first mounted: 0 starts open, 1 and up start collapsed.
  // A later change of index does not fold or unfold it.
  const [collapsed, setCollapsed] = useState(index !== 0);
  // The logo comes from the first account; with an empty list it is undefined and the header still
  // renders. Collapsing removes the cards from the tree instead of hiding them.
  return (
    <View style={[styles.box, { backgroundColor, borderColor }]}>
      <Touchable
        accessibilityLabel={bankName}
        aria-expanded={!collapsed}
        onPress={() => setCollapsed(!collapsed)}
        style={styles.header}
      >
        <BankLogo
          bankName={bankName}
          base64Uri={accounts[0]?.plaid_institution.logo_base64_encoded}
          customFontSize={themefonts.font14}
          style={styles.logo}
        />
        <Text numberOfLines={1} style={styles.name}>
          {bankName}
        </Text>
        <Image
          source={assetIndex.postLinkCollapseArrow}
          resizeMode="contain"
          alt=""
          style={[styles.arrow, collapsed && styles.turned]}
        />
      </Touchable>
      {collapsed ? null : (
        <View style={styles.accounts}>
          {accounts.map((account) => (
            <AccountCard
              key={account.id}
              account={account}
              shouldShowClassification
              backgroundColor={themeColor.black90}
            />
          ))}
        </View>
      )}
    </View>
  );
};

/**
 * A radius of 14 on a 28 by 28 logo makes it a circle. The arrow is turned by 180 degrees while
 * collapsed, so the picture as drawn stands for the open state. The fixed card height keeps cards
 * equal with or without a balance.
 */
const styles = StyleSheet.create({
  box: { marginBottom: 12, borderWidth: 1, borderRadius: 12 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14 },
  logo: { width: 28, height: 28, borderRadius: 14 },
  name: { flex: 1 },
  arrow: { width: 16, height: 16 },
  turned: { transform: [{ rotate: '180deg' }] },
  accounts: { gap: 8, paddingHorizontal: 14, paddingBottom: 14 },
  card: { height: 62, justifyContent: 'center', gap: 4, paddingHorizontal: 12, borderRadius: 8 },
  details: { flexDirection: 'row', justifyContent: 'space-between' },
});
