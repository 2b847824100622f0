import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormKit } from '@/kit/FormKit';

type Props = { of: string; amount: number; onEnter: (amount: number) => void };

/**
 * The field follows only an amount that changes. So it first gets back what was typed, and then what
 * the split made of it, even when that is what it held before.
 */
export const AmountField = ({ of, amount, onEnter }: Props) => {
  // Nothing entered yet leaves room for the placeholder.
  const [shown, setShown] = useState(amount || undefined);
  useEffect(() => {
    if ((shown ?? 0) !== amount) setShown(amount);
  }, [shown, amount]);
  return (
    <View style={fieldStyles.place}>
      <FormKit.CurrencyInput
        value={shown}
        onChange={(entered) => {
          // The field also reports what it was given, maybe when more has been typed elsewhere.
          if (entered === (shown ?? 0)) return;
          setShown(entered);
          onEnter(entered);
        }}
        accessibilityLabel={`Amount, ${of}`}
        placeholder="Amount"
        minValue={0}
        size={FormKit.SIZES.S}
      />
    </View>
  );
};

const fieldStyles = StyleSheet.create({ place: { width: 110 } });
