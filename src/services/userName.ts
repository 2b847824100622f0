/*
 * Works out the name and the initials to show for the user from the store's state. The legal name
 * in the tax profile comes first, then the profile's own name, then the fixed pair 'No' and
 * 'Name', so callers get a record in every case. A module variable keeps the last record, and the
 * initials are cut from that same record.
 */
import { fieldOf } from '@/constants/helpers/answers';
import { FIELD_ID, TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { SUPPORTED_YEARS } from '@/constants/years';
import { logDebugEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import type { RootState } from '@/store/rootState';
import { getCurrentAppYearTaxProfileQuestionDetails } from '@/store/slices/taxProfile';

export type UserName = { firstName: string; lastName: string };
type WithNames = Pick<RootState, 'taxProfile' | 'appYear' | 'profile'>;

/** A single name stands first, whichever of the two it is. */
const nameOf = (first?: string | null, last?: string | null): UserName | undefined => {
  if (first && last) return { firstName: first, lastName: last };
  // An empty text counts as missing, like null: '' and 'Lee' give firstName 'Lee' and lastName ''.
  const only = first || last;
  return only ? { firstName: only, lastName: '' } : undefined;
};

const reportMissingAnswer = (appYear: number) => {
  // Years outside the supported list are passed over without a report.
  if (!SUPPORTED_YEARS.includes(appYear)) return;
  const name = 'UndefinedTaxProfileLegalNameAnswer';
  logDebugEvent({ short_desc: 'LogAppYear', extraParams: { appYear } });
  logDebugEvent({ short_desc: 'LoggingTaxProfile' });
  logDebugEvent({ short_desc: name });
  captureSentryException(new Error(name), name);
};

const findName = (state: WithNames): UserName => {
  const { answer } = getCurrentAppYearTaxProfileQuestionDetails(
    state,
    TAX_PROFILE_QUESTIONS.LEGAL_NAME,
  );
  if (!answer) reportMissingAnswer(state.appYear);
  return (
    nameOf(fieldOf(answer, FIELD_ID.FIRST_NAME), fieldOf(answer, FIELD_ID.LAST_NAME)) ??
    nameOf(state.profile.firstName, state.profile.lastName) ?? { firstName: 'No', lastName: 'Name' }
  );
};

let last: UserName | undefined;

/** The legal name, else that of the profile; the same record until the name changes. */
export const getName = (state: WithNames): UserName => {
  const found = findName(state);
  // On the first call `last` is undefined, so the first comparison differs and `last` is set
  // before it is read again.
  if (found.firstName !== last?.firstName || found.lastName !== last.lastName) last = found;
  return last;
};

/** Whole characters: an emoji or a rare letter takes two places in a text. */
export const getInitiails = (state: WithNames): string => {
  const { firstName, lastName } = getName(state);
  const [first = '', second = ''] = firstName;
  const [ofLast = ''] = lastName;
  // 'ann' and 'lee' give 'AL'; 'ann' alone gives 'An', its second letter left as typed.
  return ofLast ? (first + ofLast).toUpperCase() : first.toUpperCase() + second;
};
