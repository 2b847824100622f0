/*
 * Drives the whole missing-details flow through the opened app: the list, the editors it leads to
 * and the final call of onDone. Each test starts from a set of saved answers with a few changed,
 * so that known sections come up as missing. The bullets on the list and the "n of m issues" line
 * show which sections the flow holds at that moment.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { APP_FLOWS, type AppFlow } from '@/constants/routeNames';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { themeColor } from '@/constants/themeColors';
import { expectReports } from '@/platform/crashReporting/testing';
import type { TestSession } from '@/services/testing';
import { dispatch } from '@/store/storeRef';
import { REMAINING_ANSWERS, saveAnswers } from '@/taxProfile/testing';

const INFO = 'Your tax profile is incomplete.';

const open = async (
  answers: Record<number, unknown>,
  appFlow: AppFlow = APP_FLOWS.FileTaxReturn,
  prepare?: (session: TestSession) => void,
) => {
  const onDone = jest.fn();
  const app = await openScreen(
    'MissingInformation',
    { appFlow, onDone, infoText: INFO },
    {
      before: (session) => {
        // The given answers are spread last and so replace the prepared ones; a test names just
        // the questions that matter to it.
        void saveAnswers({ ...REMAINING_ANSWERS, ...answers });
        prepare?.(session);
      },
    },
  );
  return { ...app, onDone };
};

const enter = (label: string | RegExp, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);
/**
 * Works because a bullet line has one string as its child. Completed sections have no bullets, and
 * without a match the result is an empty list.
 */
const missing = () => screen.queryAllByText(/•/).map(({ props }) => props.children);

test('a complete profile is passed without a stop', async () => {
  const { onDone } = await open({});
  expect(onDone).toHaveBeenCalledTimes(1);
  // The heading belongs to the list, which stays hidden when nothing was found.
  expect(screen.queryByText('Missing Details')).toBeNull();
});

test('section after section is asked for, and a completed one can be edited', async () => {
  const { onDone, press, pressBack } = await open({
    [Q.SSN]: '',
    [Q.MILES]: { total_miles: '', business_miles: 300 },
  });
  screen.getByText(INFO);
  expect(missing()).toEqual([' • Social Security number', ' • Personal vehicle business usage']);
  await press('Add missing details');
  screen.getByText('1 of 2 issues');
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  enter('Social Security number', '123456789');
  await press('Next');
  screen.getByText('2 of 2 issues');

  // The first step back leads from the second editor to the first, the next one to the list.
  await pressBack();
  await pressBack();
  expect(missing()).toEqual([' • Personal vehicle business usage']);
  await press('Edit Your details');
  // The completed section kept its place in the flow, so a save there leads to the second section
  // again and not to onDone.
  await press('Next');
  expect(onDone).not.toHaveBeenCalled();
  enter(/^Miles driven so far/, '900');
  await press('Next');
  expect(onDone).toHaveBeenCalledTimes(1);
});

test('what the new answers make necessary is asked for as well', async () => {
  const { onDone, press } = await open(
    { [Q.INCOME_SOURCES]: [], [Q.FEDERAL_TAX_PAID]: null },
    APP_FLOWS.QtcFlow,
  );
  // Federal tax is null from the start but is not listed yet; it becomes necessary through the W2
  // income chosen below.
  expect(missing()).toEqual([' • Combined income sources']);
  await press('Add missing details');
  await press(/^Combined income sources/);
  await press('W2 income', 'checkbox');
  await press('Done');
  enter(/annual W-2 income/, '30000');
  await press('Next');
  // The flow began with one entry. After its save the search found another, which was appended:
  // index 1 of 2 entries reads "2 of 2".
  screen.getByText('2 of 2 issues');
  enter(/^Monthly federal tax/, '200');
  enter(/^Monthly Oregon state tax/, '50');
  await press('Next');
  expect(onDone).toHaveBeenCalledTimes(1);
});

test('an older guess is marked until it is changed', async () => {
  // The same answers and the same flow pass without a stop in the first test; what differs here is
  // the call of pass before the screen opens.
  const { press } = await open({}, APP_FLOWS.FileTaxReturn, ({ pass }) => pass(86_400_000));
  expect(missing()).toContain(' • 1099 income');
  await press('Add missing details');
  const title = /^Estimated annual 1099 income/;
  const marked = { color: themeColor.velmorYellow };
  expect(screen.getByText(title)).toHaveStyle(marked);
  enter(title, '70000');
  expect(screen.getByText(title)).not.toHaveStyle(marked);
});

test('nothing is called missing before the answers and the rules are there', async () => {
  expectReports('FetchTaxProfileRulesFailed');
  // Both requests fail and the logout comes before the screen opens, so neither answers nor rules
  // can be at hand.
  const { failing, onDone, press } = await open({}, APP_FLOWS.FileTaxReturn, ({ failing }) => {
    failing.add('/get_tax_profile_v2').add('/get_tax_profile_dependency_rules');
    dispatch({ type: 'USER_LOGOUT' });
  });
  expect(screen.queryByText('Missing Details')).toBeNull();
  // The requests have to work again before Retry is pressed. The search then finds nothing missing
  // and onDone follows without another press.
  failing.clear();
  await press('Retry');
  expect(missing()).toEqual([]);
  expect(onDone).toHaveBeenCalledTimes(1);
});
