/*
 * Draws the card picture shared by the list and the details screen: bank and tag above, account
 * and arrow below, with room for children between. It decides nothing about the account's state;
 * the caller passes the status, the texts and the optional parts.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CardStatusStyle } from '@/constants/categories';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { BankLogo } from '@/shared/BankLogo';
import type { CardTexts } from '../data/cardTexts';

type Props = CardTexts & {
  account: LinkedAccount;
  cardStatus: CardStatusStyle;
  /**
   * The caller decides on the tag: the list always passes one, the details screen passes null for
   * a normal account.
   */
  tag?: ReactNode;
  /**
   * Fades the logo and bank name only; the tag and the account line keep their full strength.
   */
  isDimmed?: boolean;
  /** Between the bank and the account. */
  children?: ReactNode;
  arrow?: ReactNode;
};

export const CardFace = (props: Props) => {
  const { account, cardStatus, bankName, detail } = props;
  // This stored name goes to the logo, whereas the visible label is the `bankName` passed in. The
  // institution must be present, as it is read without a check.
  const { name, logo_base64_encoded } = account.plaid_institution;
  // A status with a background colour gets a border of 2 in that colour. It comes after the card's
  // own style and so overrides the grey border of 1. Without a colour the value is falsy, which
  // React Native ignores in a style array.
  const frame = cardStatus.bg_color && {
    borderWidth: 2,
    borderColor: themeColor[cardStatus.bg_color],
  };
  return (
    <LinearGradient
      colors={[themeColor.cardBlack, themeColor.offBlack]}
      style={[styles.card, frame]}
    >
      <View style={styles.row}>
        <View style={[styles.bank, props.isDimmed && styles.dimmed]}>
          <BankLogo
            base64Uri={logo_base64_encoded}
            bankName={name}
            customFontSize={themefonts.font14}
            style={styles.logo}
          />
          <Text
            fontWeight="SemiBold"
            fontSize={themefonts.font13}
            numberOfLines={1}
            style={styles.bankName}
          >
            {bankName}
          </Text>
        </View>
        {props.tag}
      </View>
      {props.children}
      <View style={styles.row}>
        <View style={styles.account}>
          <Text type="S" numberOfLines={1}>
            {detail}
          </Text>
          <Text type="S" color={themeColor.silver}>{`•••• •••• ••••   ${account.mask}`}</Text>
        </View>
        {props.arrow}
      </View>
    </LinearGradient>
  );
};

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16, borderWidth: 1, borderColor: themeColor.grey, borderRadius: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bank: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  dimmed: { opacity: 0.3 },
  logo: { width: 28, height: 28, borderRadius: 14 },
  bankName: { flexShrink: 1, textTransform: 'uppercase' },
  account: { flex: 1, gap: 4 },
});
