import { format } from 'date-fns';

const formatter = (options: Intl.NumberFormatOptions) => {
  // Costly to make, and the first screen of a new user shows no money.
  let numberFormat: Intl.NumberFormat | undefined;
  return (amount: number): string => {
    numberFormat ??= new Intl.NumberFormat('en-US', options);
    const text = numberFormat.format(amount);
    // What rounds to nothing is shown as nothing, not as "-$0".
    return /[1-9]/.test(text) ? text : text.replace('-', '');
  };
};

const dollars = { style: 'currency', currency: 'USD' } as const;
const noDecimals = { minimumFractionDigits: 0, maximumFractionDigits: 0 };
const twoDecimals = { minimumFractionDigits: 2, maximumFractionDigits: 2 };

/** Cents are two digits: "$65.30", but "$65". */
const withoutZeroCents = (formatAmount: (amount: number) => string) => (amount: number) =>
  formatAmount(amount).replace('.00', '');

export const CurrencyNumberFormat = formatter({ ...dollars, ...twoDecimals });
export const CurrencyNumberFormatNoDec = formatter({ ...dollars, ...noDecimals });
export const CurrencyNumberFormatNoDecNoSym = formatter(noDecimals);
export const CurrencyNumberFormatNoSym = withoutZeroCents(formatter(twoDecimals));
export const CurrencyNumberFormatWithOrWithoutDec = withoutZeroCents(CurrencyNumberFormat);

/** "$1,000" for 999.5; an amount that is not known counts as 0. */
export const wholeDollars = (amount?: number | null): string =>
  `$${CurrencyNumberFormatNoDecNoSym(amount ?? 0)}`;

/** Sums of dollars are off by a trace, so amounts are added up and compared in whole cents. */
export const toCents = (dollars: number): number => Math.round(dollars * 100);

/** "05 Mar 2024", in the device's time zone. */
export const getFormattedDate = (date: Date | number): string => format(date, 'dd MMM yyyy');

export const removeCommasFromAmount = (amount: string): string => amount.replaceAll(',', '');

export const parseAmountTextToFloat = (amount: string): number =>
  amount === '' ? 0 : Number.parseFloat(amount);

export const numberInputProcessor = (typed: string | number): number | '' => {
  const text = String(typed);
  return text === '' ? '' : Number.parseFloat(text) || 0;
};

/** 5000 gives "5K"; numbers that are no whole thousands stay as they are. */
export const roundOfToThousand = (amount: number): string =>
  amount !== 0 && amount % 1000 === 0 ? `${amount / 1000}K` : String(amount);

export const numberWithCommas = (amount: number | string): string => {
  const [whole = '', ...fraction] = String(amount).split('.');
  return [whole.replace(/\B(?=(\d{3})+(?!\d))/g, ','), ...fraction].join('.');
};

export const getDollarPrefixedAmount = (amount: string): string =>
  amount === '' || amount === '$' ? '$ ' : `$ ${amount.replace('$ ', '')}`;

export const removedDollarPrefixFromAmount = (amount?: string | null): string =>
  amount ? amount.replace('$', '').trim() : '0';

export const getValidTxnNumber = (amount?: number | null): number => amount || 0;
