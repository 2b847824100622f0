import {
  canGivenTextBePhoneNumberUS,
  getFormattedPhoneNumberUS,
} from '@/constants/helpers/formats';

/** One field takes phone numbers, which are shown with brackets, and addresses, which may begin like one. */
export type NumberOrEmail = {
  shown: string;
  /** What the person typed, without what the app added or left out. */
  typed: string;
};

export const nothingTyped: NumberOrEmail = { shown: '', typed: '' };

const withoutMask = (text: string) => text.replace(/[()\s-]/g, '');

const typedSince = (before: NumberOrEmail, text: string) => {
  if (text.startsWith(before.shown)) return before.typed + text.slice(before.shown.length);
  return text.startsWith('(') ? withoutMask(text) : text;
};

export const afterChange = (before: NumberOrEmail, text: string): NumberOrEmail => {
  const typed = typedSince(before, text);
  const number = canGivenTextBePhoneNumberUS(typed) ? getFormattedPhoneNumberUS(typed) : '';
  return { typed, shown: number || typed };
};
