import { personalDeduction } from '@/shared/PersonalDeduction';
import { describeChange } from './change';
import { describeClassification } from './donut';

const totals = (byStatus: Record<string, number>) => ({
  summary: Object.entries(byStatus).map(([classification_status, total]) => ({
    classification_status,
    count: 1,
    total,
  })),
});

test.each([
  [1000, 1200, '20%↑'],
  [1000, 750, '-25%↓'],
  [1000, 997, '-0%↓'],
  [0, 750, undefined],
  [1000, 1000, undefined],
])('from %p to %p is a change of %p', (before, now, text) => {
  expect(describeChange(totals({ DE: now }), totals({ DE: before }))?.text).toBe(text);
});

test.each([
  [{ DE: 5000, ND: 4995, PS: 5 }, [50, 49.95]],
  [{ PS: 30, DE: 10 }, [25, 75]],
  [{ DE: 0, ND: 0 }, [100]],
  [{}, [100]],
])('the sections of %j are %j', (byStatus, percentages) => {
  const { sections } = describeClassification(totals(byStatus));
  expect(sections.map(({ percentage }) => percentage)).toEqual(percentages);
});

test('the larger personal deduction counts', () => {
  const standard = { standard_deductions: 900, charity_cap: 50 };
  expect(personalDeduction({ ...standard, sch_a_deductions: 600 })).toBe(950);
  expect(personalDeduction({ ...standard, sch_a_deductions: 990 })).toBe(990);
  expect(personalDeduction({})).toBe(0);
});
