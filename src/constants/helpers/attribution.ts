/*
 * Small helpers that unpack the parameters of a deep link, word labels and days, test values for
 * emptiness, count cards and tell whether the filing season is on. The tests for empty values draw
 * the line differently, so one cannot replace another: null counts as filled for
 * isStateFullyFilled alone, and a text of spaces is empty for isEmpty alone. The season helpers
 * also depend on the current time.
 */
import { differenceInDays } from 'date-fns';
import { DEADLINE_STRINGS } from '../years';
import { getDaysToFile } from './taxDeadlines';

export type OnelinkDeeplinkData = {
  /** The in-app path to open, still URI-encoded. */
  path: string;
  mediaSource: string;
  campaign: string;
  /** Experiment assignments such as "onbFlow-6|gtsFlow-3". */
  experimentValueStr: string;
  isExistingUser: boolean;
};

type LinkParameters = Partial<Record<string, string | null>>;

export const parseOnelinkDeeplinkData = (link?: LinkParameters | null): OnelinkDeeplinkData => {
  // "news|spring" gives the media source "news" and the campaign "spring"; further pieces are
  // dropped. A missing parameter splits into one empty text, and the default fills in the
  // campaign.
  const [mediaSource = '', campaign = ''] = (link?.deep_link_sub3 ?? '').split('|');
  return {
    path: link?.deep_link_value ?? '',
    mediaSource,
    campaign,
    experimentValueStr: link?.deep_link_sub4 ?? '',
    isExistingUser: (link?.deep_link_sub5 ?? '')
      .split('|')
      .some((piece) => piece.split('-')[0] === 'ut'),
  };
};

export const capitalizeText = (text = ''): string => {
  const words = text.toLowerCase().replaceAll('_', ' ');
  return words.charAt(0).toUpperCase() + words.slice(1);
};

/**
 * The teens are compared in full: "21" gives "st", but "11" falls through to "th".
 */
export const dateDigitSuffix = (day: string): 'st' | 'nd' | 'rd' | 'th' => {
  if (day.endsWith('1') && day !== '11') return 'st';
  if (day.endsWith('2') && day !== '12') return 'nd';
  if (day.endsWith('3') && day !== '13') return 'rd';
  return 'th';
};

export const isStateFullyFilled = <T extends object>(
  state: T,
  beforeCheck?: (state: T) => boolean,
  afterCheck?: (state: T) => boolean,
): boolean => {
  // A check that is passed replaces the test of the values below, and beforeCheck wins when both
  // are given.
  if (beforeCheck) return beforeCheck(state);
  if (afterCheck) return afterCheck(state);
  // Values are compared as text, so 0, false and null count as filled, but an empty array does
  // not.
  return Object.values(state).every((value) => value !== undefined && String(value) !== '');
};

type CardId = string | number;
type ActionCard = { id?: CardId; type?: string; card_list?: readonly { id?: CardId }[] | null };

/**
 * A multiple list counts through its inner cards, not by its own id, and an id that occurs twice
 * counts twice.
 */
export const countActionCards = (
  cards: readonly ActionCard[] | null | undefined,
  ids: readonly CardId[],
): number => {
  const isWanted = ({ id }: { id?: CardId }) => id !== undefined && ids.includes(id);
  return (cards ?? [])
    .flatMap((card) => (card.type === 'secondary_multiple_list' ? (card.card_list ?? []) : [card]))
    .filter(isWanted).length;
};

/** Whole days left until the end of the filing season, some days after its deadline; negative afterwards. */
export const getDaysDifferenceInTaxFilingSeasonEnd = (): number =>
  differenceInDays(DEADLINE_STRINGS.deadline1EndActual(), new Date());

export const isTaxFilingSeason = (): boolean =>
  getDaysDifferenceInTaxFilingSeasonEnd() > 0 || getDaysToFile(new Date()) !== undefined;

/** Whether the value, or anything inside it, is missing. White space counts as content. */
export const checkEmptyField = (value: unknown, ignoredKeys: readonly string[] = []): boolean => {
  if (value === null || value === undefined) return true;
  if (typeof value === 'string') return value === '';
  if (Array.isArray(value))
    return value.length === 0 || value.some((element) => checkEmptyField(element, ignoredKeys));
  if (typeof value !== 'object') return false;
  // An object without fields has nothing missing, unlike an empty array. Ignored keys are skipped
  // at every depth.
  return Object.entries(value).some(
    ([key, field]) => !ignoredKeys.includes(key) && checkEmptyField(field, ignoredKeys),
  );
};

/**
 * Looks one level deep: { a: null } is not empty. Numbers and booleans never are.
 */
export const isEmpty = (value: unknown): boolean => {
  if (value === null || value === undefined) return true;
  if (typeof value === 'string') return value.trim() === '';
  return typeof value === 'object' && Object.keys(value).length === 0;
};

/** The number a text stands for as a whole, else the empty text. */
export const getCurrencyAmount = (text?: string | number | null): number | '' =>
  text === '' || text === null || Number.isNaN(Number(text)) ? '' : Number(text);
