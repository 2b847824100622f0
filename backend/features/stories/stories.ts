import type { SharableStory } from '../../../src/contract/records/sharableStories';
import { TAX_RATE } from '../../domain/taxYear';
import { monthOfDay } from '../../domain/transactions';
import { months } from './art/months';
import { purchases } from './art/purchases';
import { radar } from './art/radar';
import { receipt } from './art/receipt';
import { ring } from './art/ring';
import type { Deductions, Spending } from './deductions';
import type { StoryPage } from './page';
import { PHRASES } from './phrases';

type Story = { page: StoryPage; fields: Omit<SharableStory, 'html'> };

const inDollars = (amount: number) => Math.round(amount).toLocaleString('en-US');
const amount = (value: number) => ({ should_use_de_perct: false, de_amt_str: inDollars(value) });

const ofYear = ({ year, all, categories }: Deductions): Story => ({
  page: {
    ground: ['#12302C', '#0D0F0F'],
    accent: '#4AFFE0',
    drawing: radar(categories),
    opening: 'You saved',
    figure: `$${inDollars(all.deducted * TAX_RATE)}`,
    rest: `on taxes with ${all.deductions.length} deductions in ${year}`,
  },
  fields: { story_type: 'YEAR', theme: 'dark', ...amount(all.deducted * TAX_RATE) },
});

const ofMerchant = (merchant: Spending): Story => ({
  page: {
    ground: ['#12897A', '#07473F'],
    accent: '#FFFFFF',
    drawing: receipt(merchant, '#12897A'),
    opening: 'You saved',
    figure: `$${inDollars(merchant.deducted * TAX_RATE)}`,
    rest: `on taxes by taking ${merchant.name} as a deduction`,
  },
  fields: {
    merchant_name: merchant.name,
    ...amount(merchant.deducted * TAX_RATE),
  },
});

const ofShare = ({ name, icon, deducted, spent }: Spending): Story => {
  const percent = Math.round((deducted / spent) * 100);
  return {
    page: {
      ground: ['#7B4DF5', '#3A1D94'],
      accent: '#FFC94A',
      drawing: ring(percent, icon, '#FFC94A'),
      opening: 'You deducted',
      figure: `${percent}%`,
      rest: `of the total spend at ${name}`,
    },
    fields: { merchant_name: name, should_use_de_perct: true, de_perct: percent },
  };
};

const ofCategory = (
  category: Spending,
  look: Pick<StoryPage, 'ground' | 'accent' | 'drawing'>,
): Story => ({
  page: {
    ...look,
    opening: 'You deducted',
    figure: `$${inDollars(category.deducted)}`,
    rest: `by ${PHRASES[category.name]}`,
  },
  fields: {
    story_type: category.name,
    bottom_text: PHRASES[category.name],
    ...amount(category.deducted),
  },
});

const ofFrequent = (category: Spending) =>
  ofCategory(category, {
    ground: ['#D2502E', '#6E1F0C'],
    accent: '#FFFFFF',
    drawing: purchases(category, '#FFC94A'),
  });

const ofSteady = (category: Spending) =>
  ofCategory(category, {
    ground: ['#2563C9', '#0E2A63'],
    accent: '#4AFFE0',
    drawing: months(category, '#4AFFE0'),
  });

/** A receipt with fewer lines tells nothing. */
const isRegular = ({ deductions }: Spending) => deductions.length >= 3;
const isPart = ({ deducted, spent }: Spending) => deducted / spent > 0.2 && deducted < spent * 0.95;

const first = <T>(list: T[], measure: (item: T) => number): T | undefined =>
  [...list].sort((one, other) => measure(other) - measure(one))[0];
const countMonths = ({ deductions }: Spending) =>
  new Set(deductions.map(({ txn_date }) => monthOfDay(txn_date))).size;

/** What is worth telling about a person's deductions; nothing before there are some. */
export const storiesToTell = (deductions: Deductions): Story[] => {
  const { categories, merchants } = deductions;
  if (categories.length === 0) return [];
  const merchant = merchants.find(isRegular);
  const shared = merchants.find((one) => one !== merchant && isRegular(one) && isPart(one));
  const told = categories.filter(({ name }) => PHRASES[name]);
  const frequent = first(told, (one) => one.deductions.length);
  const steady = first(
    told.filter((one) => one !== frequent),
    countMonths,
  );
  return [
    ofYear(deductions),
    merchant && ofMerchant(merchant),
    shared && ofShare(shared),
    frequent && ofFrequent(frequent),
    steady && ofSteady(steady),
  ].filter((story) => story !== undefined);
};
