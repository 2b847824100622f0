/*
 * Checks which name getName picks from the tax profile's legal name and the user profile, and
 * which initials follow from it. Each row builds a state, compares the name and counts the reports
 * sent on the way.
 */
import { expectReports } from '@/platform/crashReporting/testing';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { store } from '@/store';
import { getInitiails, getName } from './userName';

beforeEach(forgetRecordedCalls);

type State = Parameters<typeof getName>[0];
type Names = [string?, string?];

const stateWith = (legal: Names | null, [firstName, lastName]: Names): State => {
  const state = store.getState();
  // Null leaves the answer out altogether, which is reported once; two empty names are an answer,
  // so the profile's name is used without a report.
  const answer = legal && { first_name_and_middle_initial: legal[0], last_name: legal[1] };
  const details = { 1: answer ? { answer } : {} };
  return {
    appYear: state.appYear,
    profile: { ...state.profile, firstName: firstName ?? null, lastName: lastName ?? null },
    taxProfile: { ...state.taxProfile, [state.appYear]: { details, completePercentage: 0 } },
  } as State;
};

// Columns: legal name, profile name, expected name, initials, reports. An emoji counts as one
// letter.
test.each<[Names | null, Names, Names, string, number]>([
  [['Ada', 'Byron'], ['x', 'y'], ['Ada', 'Byron'], 'AB', 0],
  [['', 'byron'], [], ['byron', ''], 'By', 0],
  [['', ''], ['ada', 'lace'], ['ada', 'lace'], 'AL', 0],
  [null, ['A'], ['A', ''], 'A', 1],
  [['😀😀', 'Lee'], [], ['😀😀', 'Lee'], '😀L', 0],
  [null, [], ['No', 'Name'], 'NN', 1],
])(
  'legal name %j and profile %j give %j',
  (legal, profile, [firstName, lastName], initials, reports) => {
    expectReports('UndefinedTaxProfileLegalNameAnswer');
    const state = stateWith(legal, profile);
    expect(getName(state)).toEqual({ firstName, lastName });
    expect(
      recordedCalls('crashReporting').filter(({ operation }) => operation === 'captureException'),
    ).toHaveLength(reports);
    // Compares identity: the same state must give the same object, not an equal copy.
    expect(getName(state)).toBe(getName(state));
    expect(getInitiails(state)).toBe(initials);
  },
);
