import type { Reply } from '../../src/contract/endpoints';
import { federalTaxesOf, taxesOf } from './incomeTax';
import { monthOfDay, toDay, yearOfDay } from './transactions';
import type { User } from './types';
import { taxCaseOf, type YearFigures, yearFiguresOf } from './yearFigures';
import { statesOf } from './yearIncome';

const COLORS = { income: '#4AFFE0', selfEmployment: '#FFC94A', state: '#855AFF' };

const monthlyTaxes = (figures: YearFigures) => {
  const { withheld } = figures;
  const taxes = taxesOf(taxCaseOf(figures));
  const { income, selfEmployment } = federalTaxesOf(taxes);
  const beyondIncomeTax = Math.max(withheld.federal - income, 0);
  const ofMonth = (amount: number) => Math.round(Math.max(amount, 0) / 12);
  const breakdown = [
    {
      field_name: 'Federal income tax',
      amount: ofMonth(income - withheld.federal),
      color: COLORS.income,
    },
    {
      field_name: 'Self-employment tax',
      amount: ofMonth(selfEmployment - beyondIncomeTax),
      color: COLORS.selfEmployment,
    },
    {
      field_name: 'State income tax',
      amount: ofMonth(taxes.state - withheld.state),
      color: COLORS.state,
    },
  ];
  return { breakdown, total_amount: breakdown.reduce((sum, { amount }) => sum + amount, 0) };
};

const NO_COSTS = { deductions: 0, homeOffice: 0, miles: 0, notes: [] };

/** A twelfth of what the year asks for beyond what an employer withholds. */
export const setAsideOf = (user: User, now: number): Reply<'GET /tax_engine/set_aside_result/'> => {
  const day = toDay(now);
  const year = yearOfDay(day);
  const [state = ''] = statesOf(user, year);
  const figures = yearFiguresOf(user, year, day, { state });
  const before = monthlyTaxes({ ...figures, business: NO_COSTS }).total_amount;
  const after = monthlyTaxes(figures);
  return {
    year,
    month: monthOfDay(day) + 1,
    ...after,
    percent_amount_changed: before > 0 ? (1 - after.total_amount / before) * 100 : 0,
  };
};
