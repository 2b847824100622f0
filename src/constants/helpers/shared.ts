/*
 * Collects small helpers for the app: versions, fonts, US number masks, e-mail checks, amounts,
 * texts, error logging and the tax season. They keep no state between calls; the interval checks,
 * getSecondsSinceEpoch and getRandomNumberBetween depend on the clock or on chance. Many accept
 * null or undefined and answer with a default, so that callers can pass on optional fields. The
 * format functions mask text while it is typed, and the validate functions judge the finished,
 * masked text.
 */
import { USER_TYPE, WEB_SIGNUP_FLOW } from '../buckets';
import { INVALID_EMAIL_ERROR_TEXT } from '../environment';
import { FONT_WEIGHT } from '../events';
import { type LookupTable, lookupTable } from '../lookupTable';
import { APP_ROUTE_NAMES } from '../routeNames';
import { themeColor, themeObject } from '../themeColors';
import { DEADLINE_STRINGS } from '../years';

type Maybe<T> = T | null | undefined;

// Versions

const partsOf = (version: string | number) =>
  String(version)
    .split('.')
    .map((part) => Number.parseInt(part, 10) || 0);

/** Above 0 when version a is the later one, 0 when both are equal; missing parts count as 0. */
export const compareVersions = (a: string, b: string): number => {
  // Parts are compared as numbers, so "1.10.0" is later than "1.9.0". A fourth part is ignored.
  const [partsOfA, partsOfB] = [partsOf(a), partsOf(b)];
  for (const index of [0, 1, 2]) {
    const difference = (partsOfA[index] ?? 0) - (partsOfB[index] ?? 0);
    if (difference !== 0) return difference;
  }
  return 0;
};

/**
 * Equal versions give false, and so does a later patch alone: "2.3.9" is not greater than "2.3.1".
 * Pass 1.10 as text, because the number turns into "1.1".
 */
export const isMajorMinorVersionGreater = (a: string | number, b: string | number): boolean => {
  const [majorOfA = 0, minorOfA = 0] = partsOf(a);
  const [majorOfB = 0, minorOfB = 0] = partsOf(b);
  return majorOfA === majorOfB ? minorOfA > minorOfB : majorOfA > majorOfB;
};

// Fonts

const FONT_FAMILIES: readonly string[] = [
  themeObject.font,
  themeObject.fontCaveat,
  themeObject.fontKalam,
];

/**
 * An unknown family falls back to the theme's font, but the weight is appended unchecked.
 */
export const fontFamilyDeterminer = (
  weight: string = FONT_WEIGHT.Regular,
  family: string = themeObject.font,
): string => `${FONT_FAMILIES.includes(family) ? family : themeObject.font}-${weight}`;

type StyleWeight = 'normal' | 'bold' | '300' | '500' | '800';

const STYLE_WEIGHTS: LookupTable<StyleWeight> = lookupTable({
  SemiBold: 'bold',
  Bold: 'bold',
  Regular: 'normal',
  Light: '300',
  Medium: '500',
  ExtraBold: '800',
});

/**
 * A weight without an entry in STYLE_WEIGHTS becomes "normal".
 */
export const fontWeightFromFontFamilyWeightDeterminer = (
  weight: string = FONT_WEIGHT.Regular,
): StyleWeight => STYLE_WEIGHTS[weight] ?? 'normal';

// US phone numbers, SSN, EIN and ZIP code

const COUNTRY_CODE = /^\s*\+1/;

/** Masks what was typed so far; never ends in ")" or "-", so that deleting works. */
export const getFormattedPhoneNumberUS = (typed?: string | null): string => {
  // The "+1" must go before the other characters are stripped, or its 1 would stay as the first
  // digit.
  const digits = (typed ?? '').replace(COUNTRY_CODE, '').replace(/\D/g, '');
  // No area code begins with 1: it is the country's, typed without its plus.
  const national = /^1\d{10}/.test(digits) ? digits.slice(1) : digits;
  // Digits after the tenth are dropped. "2125" gives "(212) 5", and "2125550100" gives "(212)
  // 555-0100".
  const area = national.slice(0, 3);
  const exchange = national.slice(3, 6);
  const line = national.slice(6, 10);
  if (!area) return '';
  if (!exchange) return `(${area}`;
  return line ? `(${area}) ${exchange}-${line}` : `(${area}) ${exchange}`;
};

/**
 * The minimum of 3 counts every character typed, including the country code and spaces.
 */
export const canGivenTextBePhoneNumberUS = (text: string): boolean =>
  text.length >= 3 && /^[\d().\-\s]*$/.test(text.replace(COUNTRY_CODE, ''));

/**
 * Needs the exact form that getFormattedPhoneNumberUS gives for ten digits, but does not look at
 * what follows them.
 */
export const isPhoneNumberInSupportedFormatUS = (text?: string | null): boolean =>
  /^\(\d{3}\) \d{3}-\d{4}/.test(text ?? '');

/**
 * Keeps the 1 of a country code. Text without a digit gives undefined, not an empty string.
 */
export const getOnlyDigitsFromPhoneNumberUS = (text?: string | null): string | undefined =>
  text?.match(/\d/g)?.join('');

/**
 * Drops a hyphen that is out of place or at the very end, so that the user can delete backwards
 * past it: "123-" becomes "123". Positions refer to the text before anything is dropped, so the
 * mask has to be applied first.
 */
const keepHyphensAt = (text: string, positions: readonly number[], maximum: number): string =>
  [...text]
    .filter(
      (character, index) =>
        character !== '-' || (index !== text.length - 1 && positions.includes(index)),
    )
    .join('')
    .slice(0, maximum);

const digitsAndHyphens = (text: string) => text.replace(/[^\d-]/g, '');

export const formatSSN = (typed: string): string => {
  // The first replacement serves four or five digits, "1234" giving "123-4"; the second needs at
  // least six and turns "123456789" into "123-45-6789".
  const masked = digitsAndHyphens(typed)
    .replace(/^(\d{3})-?(\d{1,2})/, '$1-$2')
    .replace(/^(\d{3})-?(\d{2})-?(\d{1,4})/, '$1-$2-$3');
  return keepHyphensAt(masked, [3, 6], 11);
};

/**
 * The hyphen appears with the third digit: "123" gives "12-3". The maximum of 10 is nine digits
 * and the hyphen.
 */
export const formatEIN = (typed: string): string =>
  keepHyphensAt(digitsAndHyphens(typed).replace(/^(\d{2})-?(\d{1,7})/, '$1-$2'), [2], 10);

/**
 * Five digits stay as they are; the sixth brings the hyphen, so "123456" gives "12345-6".
 */
export const formatZipCode = (typed: string): string =>
  keepHyphensAt(digitsAndHyphens(typed).replace(/^(\d{5})-?(\d{1,4})/, '$1-$2'), [5], 10);

/**
 * Refuses the first group 000, 666 and 900 to 999, the second 00 and the third 0000. The hyphens
 * are required, so run formatSSN first.
 */
export const validateSSN = (text: string): boolean =>
  /^(?!000|666|9)\d{3}-(?!00)\d{2}-(?!0000)\d{4}$/.test(text);

export const validateEIN = (text: string): boolean => /^\d{2}-\d{7}$/.test(text);

/**
 * Takes five digits, or nine with the hyphen; a half-typed ending such as "12345-6" fails.
 */
export const validateZipcode = (text: string): boolean => /^\d{5}(-\d{4})?$/.test(text);

// E-mail

const STAFF_MAIL_DOMAIN = process.env.EXPO_PUBLIC_STAFF_MAIL_DOMAIN || 'velmor.app';
const APPLE_RELAY_MAIL_DOMAIN = 'privaterelay.appleid.com';
const APPLE_MAIL_DOMAINS = [APPLE_RELAY_MAIL_DOMAIN, 'icloud.com', 'me.com'];

const isAtDomain = (email: Maybe<string>, domain: string) => !!email?.endsWith(`@${domain}`);

export const validateEmail = (email?: string | null): boolean =>
  /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email ?? '');

export const checkIfAppleIdIsHidden = (email?: string | null): boolean =>
  isAtDomain(email, APPLE_RELAY_MAIL_DOMAIN);

/**
 * Relay addresses are in the list too, so whatever checkIfAppleIdIsHidden accepts passes here as
 * well.
 */
export const checkIfAppleId = (email?: string | null): boolean =>
  APPLE_MAIL_DOMAINS.some((domain) => isAtDomain(email, domain));

/**
 * The format comes first, so a missing address is reported as WRONG_FORMAT. NONE stands for an
 * address without complaint.
 */
export const getInvalidEmailErrorText = (email?: string | null): string => {
  if (!validateEmail(email)) return INVALID_EMAIL_ERROR_TEXT.WRONG_FORMAT;
  return checkIfAppleId(email) ? INVALID_EMAIL_ERROR_TEXT.APPLE_ID : INVALID_EMAIL_ERROR_TEXT.NONE;
};

export const isInternalUser = (email?: string | null): boolean =>
  isAtDomain(email, STAFF_MAIL_DOMAIN);

// Amounts and numbers

export const numberWithCommas = (amount: number | string): string => {
  // The fraction is set aside so that its digits get no commas: 1234567.8912 gives
  // "1,234,567.8912". The \B keeps a comma from the front, also after a minus sign: -123456 gives
  // "-123,456".
  const [whole = '', ...fraction] = String(amount).split('.');
  return [whole.replace(/\B(?=(\d{3})+(?!\d))/g, ','), ...fraction].join('.');
};

/**
 * An existing "$ " is taken off before the new one is added, so repeated calls on a field's text
 * do not pile up prefixes.
 */
export const getDollarPrefixedAmount = (amount: string): string =>
  amount === '' || amount === '$' ? '$ ' : `$ ${amount.replace('$ ', '')}`;

/**
 * Missing or empty text gives "0", but a prefix with nothing behind it gives an empty string.
 */
export const removedDollarPrefixFromAmount = (amount?: string | null): string =>
  amount ? amount.replace('$', '').trim() : '0';

/**
 * NaN becomes 0 as well, since it is falsy.
 */
export const getValidTxnNumber = (amount?: number | null): number => amount || 0;

export const findTotalExpensesFromYearWiseData = (countOfYear: Record<string, number>): number =>
  Object.values(countOfYear).reduce((sum, count) => sum + count, 0);

// Words and texts

export const capitalizeFirstLetter = (text: string): string =>
  text.charAt(0).toUpperCase() + text.slice(1);

/**
 * The dots come on top of the maximum: "abcdef" cut at 4 gives "abcd...", seven characters.
 */
export const stringClipper = (text: string, maximum: number): string =>
  text.length > maximum ? `${text.slice(0, maximum)}...` : text;

/** As `stringClipper`, but the dots count as well. */
export const shortenTo = (text: string, maximum: number): string =>
  text.length > maximum ? `${text.slice(0, maximum - 3)}...` : text;

/**
 * Zero takes the plural, and a missing count is treated as 1.
 */
export const pluralizeWord = ({
  singularWord,
  pluralWord,
  count,
}: {
  singularWord: string;
  pluralWord: string;
  count?: number | null;
}): string => (count === 0 || (count ?? 1) > 1 ? pluralWord : singularWord);

/**
 * 11, 12 and 13 are caught first, so 112 gives "112th" while 22 gives "22nd". Last digits from 4
 * to 9 run past the list and fall back to "th".
 */
export const getOrdinalSuffix = (number: number): string => {
  const isTeen = [11, 12, 13].includes(number % 100);
  const suffix = isTeen ? undefined : ['th', 'st', 'nd', 'rd'][number % 10];
  return `${number}${suffix ?? 'th'}`;
};

/**
 * Names the first two and counts the rest: four professions end in " + 2", and none give an empty
 * string.
 */
export const getDisplayableProfession = (professions?: readonly string[] | null): string => {
  const names = professions ?? [];
  const more = names.length > 2 ? ` + ${names.length - 2}` : '';
  return names.slice(0, 2).join(', ') + more;
};

/** "velmor.TaxReport.GetYourTaxReport" gives "GetYourTaxReport". */
export const getScreenNameFromLongName = (routeName: string): string =>
  routeName.slice(routeName.lastIndexOf('.') + 1);

/** Items that match the search, those that begin with it first. */
export const sortInputFirst = <T>(search: string, items: readonly T[], key = ''): T[] => {
  const wanted = search.toLowerCase();
  const textOf = (item: T) => {
    // Without a key, or when the item has no value under it, the item itself is searched as text.
    const value = key ? (item as Record<string, unknown>)[key] : undefined;
    return String(value ?? item).toLowerCase();
  };
  const matching = items.filter((item) => textOf(item).includes(wanted));
  const begins = (item: T) => textOf(item).startsWith(wanted);
  // sort() compares items as strings, capitals before small letters. Plain objects all read
  // "[object Object]" and so keep their order. The filters make new arrays, which leaves `items`
  // untouched.
  return [...matching.filter(begins).sort(), ...matching.filter((item) => !begins(item)).sort()];
};

const UNKNOWN_ERROR = 'error: <unknown>';

type RequestFailure = { response?: { data?: unknown } | null; request?: unknown };

/**
 * What may be written about an error: the answer's body or the error's own properties, never the
 * request, whose headers hold the session token.
 */
export const getNonSensitiveErrStringForLogging = (error?: unknown): string | undefined => {
  // Also keeps null and undefined from the destructuring below, which would throw.
  if (!error) return UNKNOWN_ERROR;
  const { response, request } = error as RequestFailure;
  try {
    // Looked at before the request, because a failed call can carry both. An answer without data
    // gives undefined, hence the return type.
    if (response) return JSON.stringify(response.data);
    // An Error's message and stack are not enumerable, so without the list of names the result
    // would be "{}".
    if (!request) return JSON.stringify(error, Object.getOwnPropertyNames(error));
  } catch {
    // Logging must not fail because a value refers to itself.
    return UNKNOWN_ERROR;
  }
  return 'no response and not logging request';
};

/**
 * Keys are whole messages, compared character by character; a message worded differently gets the
 * empty string from getQTCFailCaseEvents.
 */
const QTC_FAILURE_EVENTS: LookupTable<string> = lookupTable({
  "Spouse's freelance income for married filing jointly is not yet supported.":
    'QTCErrorSpouseFreelanceincome',
  'Multiple states is not yet supported.': 'QTCErrorMultipleStates',
  'Freelance income of more than $142,800 is not yet supported.':
    'QTCErrorFreelanceIncomeAbove142K',
  'Total income of more than $200,000 is not yet supported.': 'QTCErrorTotalIcomeAbove200K',
});

export const getQTCFailCaseEvents = (message: string): string => QTC_FAILURE_EVENTS[message] ?? '';

const CONDITIONAL_CATEGORIES: readonly string[] = [
  'Gas & vehicle services',
  'Medical',
  'Phone & internet services',
  'Loan',
  'Mortgage',
  'Mortgage insurance',
  'Vehicle',
  'Home improvement',
  'Repair & maintenance',
  'Utilities',
  'Interest',
];

/** Categories whose final deduction may come out smaller than the amount spent. */
export const isConditionalCategory = (category: string): boolean =>
  CONDITIONAL_CATEGORIES.includes(category);

// Tax season and flows

const isNowBetween = (start: Date, end: Date) => {
  // Read once, so that both ends are compared with the same moment.
  const now = Date.now();
  return start.getTime() <= now && now <= end.getTime();
};

/**
 * The bounds are functions, called anew for each check, so the answer may change while the app is
 * open.
 */
export const inInterval1 = (): boolean =>
  isNowBetween(DEADLINE_STRINGS.deadline1Start(), DEADLINE_STRINGS.deadline1End());
export const inInterval2 = (): boolean =>
  isNowBetween(DEADLINE_STRINGS.deadline2Start(), DEADLINE_STRINGS.deadline2End());
export const inInterval3 = (): boolean =>
  isNowBetween(DEADLINE_STRINGS.deadline3Start(), DEADLINE_STRINGS.deadline3End());

export const isThisTaxFiling15octWebSignupFlow = (flow?: string | null): boolean =>
  flow === WEB_SIGNUP_FLOW.TAX_FILING_FLOW_15_OCT;

/** Whether all expenses come from uploaded statements, with no account linked. */
export const checkHasOnlyUploadedStatements = (
  levels: readonly string[] | '' | null | undefined,
  webSignupFlow?: string | null,
): boolean => {
  // A linked account rules the answer out, and an upload is required. The fetching level may be
  // absent only in the 15 October flow.
  const { LinkMoreAccounts, UploadStatements, FetchingExpenses } = APP_ROUTE_NAMES.Levels;
  // Null, undefined and "" all turn into an empty list, on which includes() is false.
  const levelsReached = levels || [];
  return (
    !levelsReached.includes(LinkMoreAccounts) &&
    levelsReached.includes(UploadStatements) &&
    (levelsReached.includes(FetchingExpenses) || isThisTaxFiling15octWebSignupFlow(webSignupFlow))
  );
};

export const shouldShowQTCOptionOnIntent = (): boolean => false;

export const isAuthTokenExpectedToBePresent = (userType?: string | null): boolean =>
  !!userType && userType !== USER_TYPE.NONE;

// Time, chance and the rest

export const noNetworkSnackbarConfig = () => ({
  toastInfo: { messageTitle: 'No Network', message: 'Please check your internet connection' },
  position: 'top' as const,
  top: 100,
  bottom: 10,
  messageColor: '#000',
  backgroundColor: themeColor.velmorOrange,
  /** 0: stays until it is closed. */
  snackbarTime: 0,
});

/**
 * Cannot be cancelled: the promise resolves even if the caller no longer needs it.
 */
export const sleep = (milliseconds: number): Promise<void> =>
  new Promise((resolve) => {
    setTimeout(resolve, milliseconds);
  });

/** A whole number from `min` up to, but never, `max`. */
export const getRandomNumberBetween = (min: number, max: number): number =>
  min + Math.floor(Math.random() * (max - min));

/**
 * Rounded down to whole seconds, unlike the milliseconds of Date.now().
 */
export const getSecondsSinceEpoch = (): number => Math.floor(Date.now() / 1000);
