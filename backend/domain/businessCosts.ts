/*
 * Works out the business deductions of a whole year, with home office and mileage as separate
 * amounts. Reviewed costs are projected with the pace, unless an entered total replaces them; the
 * flat rates then say how much of the real costs they replace. Mileage comes first, because the
 * profit passed to the home office rate already has the car costs taken off.
 */
import { homeOfficeRate, mileageRate } from './flatRates';
import type { Pace } from './pace';
import { dollars } from './quarterlySteps';
import { reviewedCosts } from './reviewedCosts';
import type { User } from './types';

export type BusinessCosts = {
  deductions: number;
  homeOffice: number;
  miles: number;
  /** How they were found, as far as there is something to tell. */
  notes: string[];
};

/** What the work costs in the whole year; `entered` stands in for all reviewed expenses. */
export const businessCostsOf = (
  user: User,
  year: number,
  pace: Pace,
  { income, entered }: { income: number; entered?: number },
): BusinessCosts => {
  const { begun, toYear } = pace;
  const soFar = entered === undefined ? reviewedCosts(user, year) : { total: 0, home: 0, car: 0 };
  const whole = (amount: number) => Math.round(toYear(amount));
  const total = Math.round(entered ?? toYear(soFar.total));
  const real = { home: whole(soFar.home), car: whole(soFar.car) };
  const car = mileageRate(user, year, { real: real.car, pace });
  // With a total of 10,000, 2,000 of it for the home, and 1,000 of car costs replaced by 1,500,
  // the others are 8,500; an income of 20,000 leaves 11,500, and a loss counts as 0.
  const others = total - real.home - car.replaced + car.amount;
  const profit = Math.max(Math.round(income) - others, 0);
  const home = homeOfficeRate(user, year, { real: real.home, profit });
  const notes = [
    begun < 12 && soFar.total > 0
      ? `Your business deductions of ${dollars(soFar.total)} so far count as those of ${begun} months, and so come to ${dollars(total)} a year.`
      : undefined,
    home.note,
    car.note,
    entered !== undefined && home.amount + car.amount > 0
      ? 'This comes on top of the business deductions that you entered, so leave rent, utilities and car costs out of them.'
      : undefined,
  ];
  return {
    deductions: total - home.replaced - car.replaced,
    homeOffice: home.amount,
    miles: car.amount,
    notes: notes.filter((note) => note !== undefined),
  };
};
