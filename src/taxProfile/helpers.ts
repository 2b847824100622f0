/**
 * The share of a part in the whole in percent; null when there is no whole. What cannot be read as a
 * number gives `NaN`.
 */
export const getPercentageValue = (part: unknown, whole: unknown): number | null => {
  if (Number.isNaN(part) || Number.isNaN(whole) || Number(whole) === 0) return null;
  return Math.round((Number(part) / Number(whole)) * 100);
};

/** An emptied field is saved as null where the backend takes no empty text. */
export const getValidEmptyAnswer = <T>(answer: T): T | null => (answer === '' ? null : answer);

export const addItemInArrayIfNotExist = <T>(list: T[], item: T): T[] =>
  list.includes(item) ? list : [...list, item];

export const removeItemFromArray = <T>(list: readonly T[], item: T): T[] =>
  list.filter((one) => one !== item);
