/**
 * Turns raw values into text for the screen and, at the end, filters and orders a list for a
 * search. The helpers keep no state and leave their arguments unchanged.
 */
export const capitalizeFirstLetter = (text: string): string =>
  text.charAt(0).toUpperCase() + text.slice(1);

/**
 * The dots come on top of `maximum`: "abcdef" clipped at 3 gives "abc...", six characters.
 */
export const stringClipper = (text: string, maximum: number): string =>
  text.length > maximum ? `${text.slice(0, maximum)}...` : text;

/** As `stringClipper`, but the dots count as well. */
export const shortenTo = (text: string, maximum: number): string =>
  text.length > maximum ? `${text.slice(0, maximum - 3)}...` : text;

/**
 * A missing or null count is taken as 1 and gives the singular; 0 gives the plural.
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

/** "1 deposit", "1,200 deposits". */
export const countOf = (count: number, thing: string): string =>
  `${count.toLocaleString('en-US')} ${thing}${count === 1 ? '' : 's'}`;

/**
 * 11 to 13 are caught first, also in 111 (111 % 100 = 11), or they would end in "st", "nd" or
 * "rd".
 */
export const getOrdinalSuffix = (number: number): string => {
  const isTeen = [11, 12, 13].includes(number % 100);
  // Last digits 4 to 9 lie past the end of the list and give undefined, hence "th" below.
  const suffix = isTeen ? undefined : ['th', 'st', 'nd', 'rd'][number % 10];
  return `${number}${suffix ?? 'th'}`;
};

/**
 * Four names a, b, c, d give "a, b + 2"; null or an empty list gives "".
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
    // Without a key, or where the item has no value under it, the item itself is turned into text.
    const value = key ? (item as Record<string, unknown>)[key] : undefined;
    return String(value ?? item).toLowerCase();
  };
  const matching = items.filter((item) => textOf(item).includes(wanted));
  const begins = (item: T) => textOf(item).startsWith(wanted);
  return [...matching.filter(begins).sort(), ...matching.filter((item) => !begins(item)).sort()];
};
