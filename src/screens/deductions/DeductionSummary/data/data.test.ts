/*
 * Checks the calculations behind the summary with plain values and without rendering a screen:
 * changes, donut sections, the personal deduction and the tax rules by year. The tax rules are
 * matched by pattern, so wording outside the patterns is free to change.
 */
import { personalDeduction } from '@/shared/PersonalDeduction';
import { describeChange } from './change';
import { describeClassification } from './donut';
import { getInfoText } from './taxRules';

/**
 * A status that is left out gets no row at all, which is a different case from a total of 0.
 */
const totals = (byStatus: Record<string, number>) => ({
  summary: Object.entries(byStatus).map(([classification_status, total]) => ({
    classification_status,
    count: 1,
    total,
  })),
});

// The table has the earlier amount first, whereas `describeChange` takes the later one first.
test.each([
  [1000, 1200, '20%↑'],
  [1000, 750, '-25%↓'],
  [1000, 997, '-0%↓'],
  [0, 750, undefined],
  [1000, 1000, undefined],
])('from %p to %p is a change of %p', (before, now, text) => {
  expect(describeChange(now, before)?.text).toBe(text);
});

// In the first case PS is 5 of 10,000, or 0.05%, too thin for a section. The second comes out in
// the order of the kinds, not of the input.
test.each([
  [{ DE: 5000, ND: 4995, PS: 5 }, [50, 49.95]],
  [{ PS: 30, DE: 10 }, [25, 75]],
  [{ DE: 0, ND: 0 }, [100]],
  [{}, [100]],
])('the sections of %j are %j', (byStatus, percentages) => {
  const { sections } = describeClassification(totals(byStatus));
  expect(sections.map(({ percentage }) => percentage)).toEqual(percentages);
});

// The gifts come on top of the standard deduction: 900 + 50 = 950 beats 600 but not 990. The
// student loan payment adds its 200 as well, which makes 1,150.
test('the larger personal deduction counts', () => {
  const standard = { standard_deductions: 900, charity_cap: 50 };
  expect(personalDeduction({ ...standard, sch_a_deductions: 600 })).toBe(950);
  expect(personalDeduction({ ...standard, sch_a_deductions: 990 })).toBe(990);
  expect(personalDeduction({})).toBe(0);
  const rows = [{ category_display_name: 'Student loan payment', amount: 200 }];
  expect(personalDeduction({ ...standard, sch_a_category_wise_data: rows })).toBe(1150);
});

test.each([
  [2024, 'State and local income tax', /up to a combined total of \$10,000 \(\$5,000 if/],
  [2025, 'State and local income tax', /\$40,000 \(\$20,000 if.+above \$500,000 \(\$250,000\)/],
  [2026, 'State and local income tax', /\$40,400 \(\$20,200 if.+above \$505,000 \(\$252,500\)/],
  [2025, 'Charitable contributions', /can’t be deducted if you take the standard deduction/],
  [2026, 'Charitable contributions', /\$2,000 if married filing jointly and \$1,000 for all other/],
])('in %i, %s has the limit of that year', (appYear, category, text) => {
  expect(getInfoText(category, { appYear, isStandard: true }).text).toMatch(text);
});

test.each([
  [2025, /there is no limit/],
  [2026, /only the part over 0\.5% of your adjusted gross income/],
])('in %i, itemized gifts count by the rule of that year', (appYear, text) => {
  const rule = getInfoText('Charitable contributions', { appYear, isStandard: false });
  expect(rule.text).toMatch(text);
});
