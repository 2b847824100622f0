/*
 * Draws one found account as a card with a check box, with the subtype and mask on the left and
 * the balance on the right. It keeps no tick of its own: a press reports the id, and the card
 * changes when a new item arrives with another isSelected.
 */
import { StyleSheet, View } from 'react-native';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import type { PendingAccount } from '@/contract/records/pendingAccounts';
import { CheckBoxWithTitle } from '@/kit/CheckBox';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';

type Props = { item: PendingAccount; onPress: (id: number) => void };

const Line = ({ text, isQuiet = false }: { text: string; isQuiet?: boolean }) => (
  <Text
    numberOfLines={1}
    fontSize={isQuiet ? themefonts.font13 : themefonts.font16}
    color={isQuiet ? themeColor.silver : themeColor.white}
    style={styles.line}
  >
    {text}
  </Text>
);

export const AccountCheckBoxRevamp = ({ item, onPress }: Props) => {
  const { id, subtype, mask, balance, isSelected } = item;
  // A balance of 0 is treated like a missing one: amount stays undefined, and both the right
  // column and the spoken balance are left out.
  const amount = balance ? CurrencyNumberFormatNoDec(balance) : undefined;
  // The filter drops a missing amount before joining, so the label is then just "checking ending
  // in 1234", without a trailing comma.
  return (
    <CheckBoxWithTitle
      checked={isSelected}
      value={id}
      onPress={(_checked, pressed) => onPress(pressed)}
      accessibilityLabel={[`${subtype} ending in ${mask}`, amount && `balance ${amount}`]
        .filter(Boolean)
        .join(', ')}
      containerStyle={[styles.card, isSelected && styles.selected]}
      title={
        <View style={styles.content}>
          <View style={styles.account}>
            <Line text={subtype} />
            <Line isQuiet text={`•••• ${mask}`} />
          </View>
          {amount ? (
            <View style={styles.balance}>
              <Line isQuiet text="Balance" />
              <Line text={amount} />
            </View>
          ) : null}
        </View>
      }
    />
  );
};

/**
 * Capitals are added by the style alone, so the spoken label keeps the subtype as it came.
 */
const styles = StyleSheet.create({
  card: { borderColor: themeColor.black70, paddingVertical: 12, paddingHorizontal: 14 },
  selected: { borderColor: themeColor.velmorGreen },
  content: { flex: 1, flexDirection: 'row', marginLeft: 12 },
  account: { flex: 1 },
  balance: { alignItems: 'flex-end', marginLeft: 12 },
  line: { lineHeight: 22, textTransform: 'capitalize' },
});
