import type { FileTaxStatusEntry, TaxFilingStatusData } from '../../src/contract/records/taxFiling';
import type { Backend } from '../backend';
import { happening } from '../time';
import { raiseRequest } from './cpaTeam';
import { FILED_TAXES } from './taxQuestions';
import type { User } from './types';
import { userState } from './userState';

const PREPARING = 20_000;
const FILING = 30_000;
const APPROVING = 60_000;

type Step = FileTaxStatusEntry & { parts: FileTaxStatusEntry[] };

/** The parts stand in the order of the filing, which is not that of their numbers. */
const step = (id: number, display_name: string, ...parts: [number, string][]): Step => ({
  id,
  display_name,
  parts: parts.map(([part, name]) => ({ id: part, display_name: name })),
});

const STEPS = [
  step(1, 'Find deductions', [1, 'Link all accounts'], [2, 'Review your expenses']),
  step(2, 'Complete tax profile'),
  step(3, 'Review tax profile'),
  step(4, 'Choose deduction method'),
  step(5, 'Upload documents', [3, 'Send your tax documents']),
  step(6, 'CPA team prepares your return'),
  step(7, 'Review & e-sign', [7, 'Review your tax return'], [8, 'Authorize e-filing']),
  step(
    8,
    'CPA team files your return',
    [11, 'Add payment details'],
    [9, 'CPA team e-files your return'],
    [10, 'IRS approves your return'],
  ),
];

type Place = readonly [stepId: number, part: number | null];

/** Everything that a filing passes, one after the other. */
const PLACES = STEPS.flatMap(({ id, parts }): Place[] =>
  parts.length > 0 ? parts.map((part) => [id, part.id]) : [[id, null]],
);

/** When something of a return was settled, in milliseconds since the epoch. */
type Dates = Partial<Record<'signed' | 'filed', number>>;

const filingsOf = userState(
  (): { filings: Record<string, number>; filingDates: Record<string, Dates> } => ({
    filings: {},
    filingDates: {},
  }),
);

export const filingDatesOf = (user: User, year: number): Dates =>
  filingsOf(user).filingDates[year] ?? {};

const remember = (user: User, year: number, dates: Dates) => {
  filingsOf(user).filingDates[year] = { ...filingDatesOf(user, year), ...dates };
};

const indexOf = (stepId: number, part?: number) =>
  PLACES.findIndex(([id, own]) => id === stepId && (part === undefined || own === part));

/** The pending step and part; undefined before the start, null when all is done. */
export const filingPlaceOf = (user: User, year: number) => {
  const index = filingsOf(user).filings[year];
  return index === undefined ? undefined : (PLACES[index] ?? null);
};

/** What our accountants have filed stays filed, whatever is answered afterwards. */
export const hasOwnReturn = (user: User, year: number) => filingPlaceOf(user, year) === null;

export const isYearFiled = (user: User, year: number) =>
  hasOwnReturn(user, year) || user.taxAnswers[year]?.[FILED_TAXES] === true;

/** Brings a filing to a step, or leaves it where it is when that lies behind it. */
export const advanceTo = (user: User, year: number, stepId: number, part?: number) => {
  const { filings } = filingsOf(user);
  filings[year] = Math.max(filings[year] ?? 0, indexOf(stepId, part));
};

/** Ends the pending step or part, if it is this one. */
const end = (user: User, year: number, stepId: number, part?: number) => {
  const place = filingPlaceOf(user, year);
  if (place?.[0] !== stepId || (part !== undefined && place[1] !== part)) return false;
  const { filings } = filingsOf(user);
  const lastOfStep = PLACES.findLastIndex(([id]) => id === stepId);
  filings[year] = (part === undefined ? lastOfStep : filings[year]!) + 1;
  return true;
};

type Names = Partial<Record<number, string>>;

const entry = ({ id, display_name }: FileTaxStatusEntry) => ({ id, display_name });

/** The names of what is finished say what came of it: those of the steps, and of their parts. */
export const describeFiling = (
  user: User,
  year: number,
  finished: { steps: Names; parts: Names },
): TaxFilingStatusData['status_data'] => {
  const rename =
    (names: Names) =>
    ({ id, display_name }: FileTaxStatusEntry) => ({ id, display_name: names[id] ?? display_name });
  const place = filingPlaceOf(user, year) === undefined ? PLACES[0]! : filingPlaceOf(user, year);
  const at = place ? STEPS.findIndex(({ id }) => id === place[0]) : STEPS.length;
  const pending = STEPS[at];
  const part = pending?.parts.findIndex(({ id }) => id === place?.[1]) ?? -1;
  return {
    completed_status_list: STEPS.slice(0, at).map(rename(finished.steps)),
    in_progress_status_data: pending
      ? {
          status: entry(pending),
          sub_status_data: pending.parts[part]
            ? {
                completed_sub_status_list: pending.parts.slice(0, part).map(rename(finished.parts)),
                in_progress_sub_status: pending.parts[part],
                not_initiated_sub_status_list: pending.parts.slice(part + 1),
              }
            : null,
        }
      : null,
    not_initiated_status_list: STEPS.slice(at + 1).map(entry),
  };
};

const yearToFile = ({ now }: Backend) => new Date(now()).getFullYear() - 1;

export const chooseDeductionMethod = (user: User, year: number) => end(user, year, 4);

export const returnPrepared = happening<{ year: number }>(
  'returnPrepared',
  (backend, user, { year }) => {
    if (!end(user, year, 6)) return;
    raiseRequest(backend, user, {
      sub_type: 'TAX_RETURN_REVIEW',
      query: `Your ${year} tax return is ready. Please review and sign it.`,
      app_year: year,
    });
  },
);

/** The upload page's "submit": the accountants have what they need. */
export const submitDocuments = (backend: Backend, user: User) => {
  const year = yearToFile(backend);
  if (end(user, year, 5)) returnPrepared.later(backend, user, PREPARING, { year });
};

/** The signing page was completed. */
export const signReturn = ({ now }: Backend, user: User, year: number) => {
  if (!end(user, year, 7)) return false;
  remember(user, year, { signed: now() });
  // With the signature nothing is left open between the user and the accountants.
  for (const question of user.cpaQuestions) {
    if (question.type === 'TAX_FILING' && question.app_year === year) question.status = 'RESOLVED';
  }
  return true;
};

const returnApproved = happening<{ year: number }>('returnApproved', (_, user, { year }) => {
  end(user, year, 8, 10);
});

const returnFiled = happening<{ year: number }>('returnFiled', (backend, user, { year }) => {
  if (!end(user, year, 8, 9)) return;
  remember(user, year, { filed: backend.now() });
  returnApproved.later(backend, user, APPROVING, { year });
});

/** How the tax is paid or comes back is settled, so that the return can go to the IRS. */
export const settlePayment = (backend: Backend, user: User, year: number) => {
  if (end(user, year, 8, 11)) returnFiled.later(backend, user, FILING, { year });
};
