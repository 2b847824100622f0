import { act } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { setCurrentYear } from '@/services/actions/session';
import type { TestSession } from '@/services/testing';
import { fetchTransactions } from '@/services/transactions/loads';
import { dispatch } from '@/store/storeRef';
import { saveTaxProfileAnswerToStore } from '@/taxProfile/backendActions';
import type { Scenario } from '../../../../backend/scenarios';
import { TAX_FILING_YEAR } from './data/vocabulary';
import type { FileTaxScreens } from './flow';

type Params = Parameters<typeof openScreen<'FileTaxReturn'>>[1];

/** Last year's taxes are not filed, and that year is selected. */
const openTheYear = ({ send }: TestSession) => {
  const questionId = TAX_PROFILE_QUESTIONS.FILED_TAXES;
  const answer = { question_id: questionId, answer: false, years: [TAX_FILING_YEAR] };
  void send('POST', '/tax_engine/save_tax_profile_question_v2/', answer);
  dispatch(saveTaxProfileAnswerToStore({ questionId, answer: false }, TAX_FILING_YEAR));
  dispatch(setCurrentYear(TAX_FILING_YEAR));
  dispatch(fetchTransactions());
};

/** For tests: the filing of the known user, who has not filed last year's taxes. */
export const openFiling = async (
  params?: Params,
  before: (session: TestSession) => void = () => {},
  scenario?: Scenario,
) => {
  const app = await openScreen('FileTaxReturn', params, {
    ...(scenario && { scenario }),
    before: (session) => {
      openTheYear(session);
      before(session);
    },
  });
  return {
    ...app,
    /** The open steps, the one in front last. */
    steps: () => {
      const group = app.container
        .getRootState()
        ?.routes.findLast(({ name }) => name === 'FileTaxReturn');
      return (group?.state?.routes ?? []).map(({ name }) => name as keyof FileTaxScreens);
    },
  };
};

type Press = Awaited<ReturnType<typeof openFiling>>['press'];

/** With fake timers: a button ignores a second press for a moment, and a toast comes a moment later. */
export const unhurried =
  (press: Press): Press =>
  async (...button) => {
    act(() => jest.advanceTimersByTime(1000));
    await press(...button);
    act(() => jest.advanceTimersByTime(100));
  };
