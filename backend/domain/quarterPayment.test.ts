import { estimateOf } from './quarterPayment';
import type { PaidAhead } from './yearIncome';

/** Each quarter asks for $4,000 of federal and $400 of state taxes. */
const YEARLY = { year: 2026, federal: 16_000, state: 1600, isApproximate: false };

const NONE = [0, 0, 0, 0];
const UNTOLD: PaidAhead = {};

type Due = [federal: number, state: number, deadline: string, note?: string];

test.each<[day: string, paid: PaidAhead, due: Due]>([
  ['2026-03-10', UNTOLD, [4000, 400, '2026-04-15']],
  ['2026-04-15', { federal: NONE, state: NONE }, [4000, 400, '2026-04-15']],
  ['2026-04-15', { federal: [4000], state: NONE }, [0, 400, '2026-04-15']],
  [
    '2026-04-16',
    { federal: NONE, state: NONE },
    [8000, 800, '2026-04-16', 'Overdue: $4,000 of federal taxes and $400 of state taxes.'],
  ],
  [
    '2026-10-03',
    UNTOLD,
    [4000, 400, '2027-01-15', 'If you have paid nothing for 2026 yet, $12,000 of federal taxes'],
  ],
  // Only one of the two has been told.
  [
    '2026-10-03',
    { federal: [9000.4, 0, 0] },
    [7000, 400, '2026-10-03', 'Overdue: $3,000 of federal taxes. Pay'],
  ],
  [
    '2026-10-03',
    { federal: [9000, 0, 0] },
    [7000, 400, '2026-10-03', 'The rest is due by Jan 15.'],
  ],
  ['2026-10-03', { federal: [12_000, 0, 0], state: [1200, 0, 0] }, [4000, 400, '2027-01-15']],
  [
    '2026-10-03',
    { federal: [18_000, 0, 0], state: [1000, 0, 0] },
    [0, 600, '2026-10-03', 'You have paid $2,000 of federal taxes more than is due by now.'],
  ],
  // By now more is asked for each quarter than when it was paid.
  [
    '2026-10-03',
    { federal: [2000, 2000, 2000], state: NONE },
    [10_000, 1600, '2026-10-03', 'Overdue: $1,200 of state taxes.'],
  ],
  [
    '2026-10-03',
    { federal: [2000, 2000, 2000], state: [400, 1, 400] },
    [10_000, 799, '2027-01-15'],
  ],
  ['2026-10-03', { federal: [10_800, 0, 0], state: [1200, 0, 0] }, [5200, 400, '2027-01-15']],
  [
    '2026-10-03',
    { federal: [10_799, 0, 0], state: [1200, 0, 0] },
    [5201, 400, '2026-10-03', 'Overdue: $1,201 of federal taxes.'],
  ],
  // This quarter was paid before the estimate rose.
  ['2026-06-15', { federal: [3900, 3900], state: [400, 300] }, [0, 100, '2026-06-15']],
  ['2026-06-16', { federal: [3900, 3900], state: [400, 300] }, [4200, 500, '2026-09-15']],
  // Nobody knows what became of the quarters since.
  [
    '2026-10-03',
    { federal: [4000], state: [0] },
    [
      4000,
      400,
      '2027-01-15',
      'If you have paid no more for 2026 than you entered, $8,000 of federal taxes and $1,200',
    ],
  ],
  ['2026-10-03', { federal: [13_000], state: [1600] }, [3000, 0, '2027-01-15']],
  ['2027-01-15', { federal: [12_000, 0, 0], state: [1600, 0, 0] }, [4000, 0, '2027-01-15']],
  // Nobody was asked about the quarters before the first payment entered.
  [
    '2026-09-10',
    { federal: [undefined, undefined, 4000] },
    [0, 400, '2026-09-15', 'If you have paid no more for 2026 than you entered, $8,000 of federal'],
  ],
  [
    '2026-12-20',
    { federal: [undefined, 4000, 0], state: [undefined, 400, 400] },
    [
      8000,
      400,
      '2026-12-20',
      'than you entered, another $4,000 of federal taxes and $400 of state',
    ],
  ],
  // One payment for all three, whether the first two boxes are empty or not.
  [
    '2026-12-20',
    { federal: [undefined, undefined, 12_000], state: NONE },
    [4000, 1600, '2026-12-20', 'Overdue: $1,200 of state'],
  ],
  ['2026-09-10', { federal: [undefined, 8000], state: [0, 0, 1200] }, [4000, 0, '2026-09-15']],
  // The payment of June leaves the one of April open.
  [
    '2026-06-10',
    { federal: [0, 4000], state: [400, 400] },
    [4000, 0, '2026-06-10', 'Overdue: $4,000'],
  ],
  // After the last deadline the rest is due with the return.
  [
    '2027-02-01',
    { federal: [12_000, 0, 0, 0], state: NONE },
    [4000, 1600, '2027-02-01', 'Overdue: $4,000'],
  ],
  [
    '2027-02-01',
    { federal: [4000, 4000, 4000, 3000], state: [1600, 0, 0, 0] },
    [1000, 0, '2027-04-15', 'paid with your tax return'],
  ],
  ['2027-02-01', UNTOLD, [0, 0, '2027-04-15', 'nothing for 2026 yet, $16,000 of federal']],
  ['2027-02-01', UNTOLD, [0, 0, '2027-04-15', 'Enter your payments under “Tax Payments”']],
])('on %s, with %j paid, %j is due', (day, paid, [federal, state, deadline, note]) => {
  const estimate = estimateOf([], YEARLY, { day, paid });
  expect(estimate).toMatchObject({
    federal_quarterly_tax: federal,
    state_quarterly_tax: state,
    quarter_info: { payment_deadline: deadline },
  });
  const notes = estimate.tax_breakdown?.at(-1)?.calculations_steps?.join(' ');
  if (note) expect(notes).toContain(note);
  else expect(notes).not.toMatch(/overdue|more than/i);
});

test('whoever pays what is asked has paid the amount of the year, to the dollar', () => {
  for (const federal of [11_345, 11_346, 11_347]) {
    const paid: number[] = [];
    for (const day of ['2026-04-10', '2026-06-10', '2026-09-10', '2027-01-10']) {
      const payments = { day, paid: { federal: paid, state: NONE } };
      const asked = estimateOf([], { ...YEARLY, federal, state: 0 }, payments);
      expect(asked.quarter_info?.payment_deadline).not.toBe(day);
      paid.push(asked.federal_quarterly_tax ?? 0);
    }
    expect(paid.reduce((sum, one) => sum + one)).toBe(federal);
  }
});
