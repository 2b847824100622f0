/*
 * Lists the ways to pay a due as a radio group and reports the pressed one through setMethod. It
 * keeps no selection of its own: the option whose id equals the given method is the checked one.
 */
import { StyleSheet, View } from 'react-native';
import { RadioCheckBox } from '@/kit/Questions';
import { EdgeTag } from '@/kit/Tag';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import {
  DUE_TAX_OPTIONS,
  TAX_DUE_PAYMENT_METHOD,
  type TaxDuePaymentMethod,
} from '../data/payments';

type Props = { method: TaxDuePaymentMethod; setMethod: (method: TaxDuePaymentMethod) => void };

/**
 * A press shows no effect until the parent hands down the new method. The tag is tied to the id
 * for direct debit and not to a position, so the options may be reordered freely.
 */
export const TaxDueDrawerView = ({ method, setMethod }: Props) => (
  <>
    <Text type="L" fontWeight="SemiBold" accessibilityRole="header" level={2}>
      Choose payment method
    </Text>
    <View role="radiogroup" aria-label="Choose payment method" style={styles.options}>
      {DUE_TAX_OPTIONS.map(({ id, title, subTitle }) => (
        <View key={id}>
          <RadioCheckBox optionId={id} checked={id === method} onPress={setMethod}>
            <Text fontWeight="SemiBold">{title}</Text>
            <Text type="S" color={themeColor.silver}>
              {subTitle}
            </Text>
          </RadioCheckBox>
          {id === TAX_DUE_PAYMENT_METHOD.DIRECT_DEBIT ? <EdgeTag text="Recommended" /> : null}
        </View>
      ))}
    </View>
  </>
);

const styles = StyleSheet.create({ options: { gap: 16, marginTop: 4 } });
