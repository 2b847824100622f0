/*
 * Shows the classified amount as a passing headline and calls onEnd when its way is over, which
 * lets IncomeReviewComplete go on.
 */
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { Passing } from '../components/Passing';

/**
 * Positive y lies below the resting place, so going from 50 to -50 is an upward movement.
 */
const BELOW = { y: 50 };
const ABOVE = { y: -50 };

/** Rises into its place, stays for a moment and leaves upwards. */
export const ClassifiedAmount = ({ amount, onEnd }: { amount: number; onEnd: () => void }) => (
  <Passing from={BELOW} to={ABOVE} stayMs={2000} onEnd={onEnd}>
    <Text accessibilityRole="header" type="H6" fontWeight="SemiBold" center>
      <Text type="H6" fontWeight="SemiBold" color={themeColor.incomeViolet}>
        {CurrencyNumberFormatNoDec(amount)}
      </Text>
      {' in income deposits classified'}
    </Text>
  </Passing>
);
