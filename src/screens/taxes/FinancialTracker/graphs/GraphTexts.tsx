import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import type { GraphValue } from '@/kit/graphs';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

export const PeriodText = ({ children }: { children: string }) => (
  <Text type="S" fontWeight="SemiBold" placeHolderWidth={91}>
    {children}
  </Text>
);

/** A period without an amount shows a dash. */
export const AmountText = ({ value, color }: { value: GraphValue; color: string }) => (
  <Text type="L" fontWeight="ExtraBold" color={color} placeHolderWidth={87}>
    {value === undefined ? '-' : CurrencyNumberFormatNoDec(value)}
  </Text>
);

/** The red of the graphs is too dark for words. */
export const LOSS_TEXT = themeColor.errorRed;

/** Nothing saved counts as a loss. */
export const savingColor = (value: GraphValue) =>
  value !== undefined && value <= 0 ? LOSS_TEXT : themeColor.profit;
