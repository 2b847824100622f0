/*
 * Currency input that keeps no state and hands the amount on as text.
 */
import { TextInputBox } from '@/kit/TextInputBox';

type Props = {
  title: string;
  placeholder: string;
  /**
   * Text and not a number; null means that nothing has been entered.
   */
  amount: string | null;
  onChange: (amount: string | null) => void;
};

/**
 * An emptied field gives an empty string, which is saved as null, while the text 0 is truthy and
 * stays an amount.
 */
export const AmountField = ({ title, placeholder, amount, onChange }: Props) => (
  <TextInputBox
    type="CURRENCY"
    title={title}
    placeholder={placeholder}
    value={amount}
    onChangeText={(text: string) => onChange(text || null)}
    returnKeyType="done"
  />
);
