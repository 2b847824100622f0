/*
 * Shows one bank of the search list as a row with logo, name and web address. A press anywhere on
 * the row hands the whole bank record back through onPress, so the row itself knows nothing of
 * tokens or navigation.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Bank } from '@/contract/records/banks';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { BankLogo } from '@/shared/BankLogo';
import { SINGLE_ITEM_HEIGHT } from './layout';

type Props = { bank: Bank; onPress: (bank: Bank) => void };

export const ListItem = memo(function ListItem({ bank, onPress }: Props) {
  return (
    <Touchable onPress={() => onPress(bank)} style={styles.row}>
      <BankLogo
        base64Uri={bank.logo_base64_encoded}
        bankName={bank.display_name}
        style={styles.logo}
      />
      <View style={styles.texts}>
        <Text type="BASE" fontWeight="SemiBold" numberOfLines={1}>
          {bank.display_name}
        </Text>
        <Text type="S" color={themeColor.silver} numberOfLines={1}>
          {bank.url}
        </Text>
      </View>
    </Touchable>
  );
});

/**
 * The height is the same constant that layout.ts uses to count visible rows and to pad short
 * lists. A row of any other height would make both sums wrong.
 */
const styles = StyleSheet.create({
  row: {
    height: SINGLE_ITEM_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: themeColor.black60,
  },
  logo: { width: 44, height: 44, borderRadius: 22 },
  texts: { flex: 1, gap: 2 },
});
