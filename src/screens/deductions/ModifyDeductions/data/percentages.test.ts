/*
 * Checks the arithmetic behind the drawer: the starting amount, the limit in cents, the way from
 * percentage to amount and back, and the zero cases.
 */
import { EXPENSE_PCT_TYPE } from '@/constants/taxProfileVocabulary';
import { amountsOf, percentageIn, withPercentage, withTypedAmount } from './percentages';

const { BIZ_USAGE_PCT, INTEREST_PCT } = EXPENSE_PCT_TYPE;

// For business use, 50 at 20 % gives 10, and 30 and 20 count in full, so 60 of 100. For interest,
// 25 + 30 + 20 gives 75.
test.each([
  [BIZ_USAGE_PCT, '60', 60],
  [INTEREST_PCT, '75', 75],
  [undefined, '0', 0],
])('the drawer begins with the %s of the expenses; none means all', (type, pctAmount, pct) => {
  const amounts = amountsOf(
    [
      { current_amount: 50, biz_usage_pct: 20, interest_pct: 50 },
      { current_amount: 30, biz_usage_pct: 0, interest_pct: null },
      { current_amount: 20 },
    ],
    type,
  );
  expect(amounts).toEqual({ pctAmount, totalAmount: 100, isValid: true });
  expect(percentageIn(amounts)).toBe(pct);
});

// Summed in cents, 1010 + 1070 is exactly 2080.
test('the exact total is no more than the total, and a cent above it is', () => {
  const { totalAmount } = amountsOf([{ current_amount: 10.1 }, { current_amount: 10.7 }]);
  expect(withTypedAmount(totalAmount, '20.80').isValid).toBe(true);
  expect(withTypedAmount(totalAmount, '20.81').isValid).toBe(false);
  expect(withPercentage(totalAmount, 100)).toMatchObject({ pctAmount: '20.8', isValid: true });
});

// Amounts keep fractions of a cent: 1 % of 0.11 is 0.0011, and rounding it to cents would lead
// back to 0 %.
test('each percentage of the slider gives an amount that leads back to it', () => {
  expect(withPercentage(123.45, 37).pctAmount).toBe('45.6765');
  for (const total of [0.11, 1.15, 123.45, 99_999.99])
    for (let pct = 0; pct <= 100; pct += 1)
      expect(percentageIn(withPercentage(total, pct))).toBe(pct);
});

test('nothing typed, and nothing spent, is 0 %', () => {
  expect(percentageIn(withTypedAmount(10, ''))).toBe(0);
  expect(percentageIn(withTypedAmount(0, '5'))).toBe(0);
  expect(percentageIn(amountsOf([], BIZ_USAGE_PCT))).toBe(0);
});
