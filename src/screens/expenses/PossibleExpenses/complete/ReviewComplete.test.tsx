/*
 * Tests how a review ends, from the pure decisions up to the rendered screen. Tables check the
 * reading of the backend's next step, the home button and the choice between standard and personal
 * deductions. Two further tests render ReviewComplete in a small navigator with the app's real
 * store and a scripted network, one where everything answers and one where the requests are
 * refused first.
 */
import { type LinkingOptions, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { APP_CURR_YEAR } from '@/constants/years';
import type { ItemizedDeductionSummary } from '@/contract/records/summaries';
import { expectReports } from '@/platform/crashReporting/testing';
import { refuse, startAsReturningUser } from '@/services/transactions/testing';
import { hasHomeButton, readPostPossibleFlow } from '@/shared/ReviewCompleteFlow';
import { store } from '@/store';
import { useSelector } from '@/store/useSelector';
import { PossibleCardsContext, type PossibleCardsValue } from '../PossibleCardsContext';
import { getDeductionRows } from './DeductionRows';
import { ReviewComplete } from './ReviewComplete';

/**
 * Stands in for the check whether the app can open a path; only one path counts as known.
 */
const known = (path: string) => path === '/QTC';

// A complete reply is taken as it is. An unknown path falls back to the picture but keeps its flow
// name, and a missing text becomes Continue. A path without a leading slash, a path with two, a
// number and an empty reply all lead to the fallback.
test.each([
  [{ flow_enum: 'QTC', deeplink: '/QTC', flow_readable_string: 'Pay' }, 'QTC /QTC Pay'],
  [{ flow_enum: 'RATE_US', deeplink: '/NOT_HERE' }, 'RATE_US /IMAGE_REWARD Continue'],
  [{ deeplink: 'QTC' }, 'IMAGE_REWARD /IMAGE_REWARD Continue'],
  [{ deeplink: '//QTC' }, 'IMAGE_REWARD /IMAGE_REWARD Continue'],
  [{ deeplink: 7, flow_readable_string: '' }, 'IMAGE_REWARD /IMAGE_REWARD Continue'],
  [null, 'IMAGE_REWARD /IMAGE_REWARD Continue'],
])('after the reply %j the next step is "%s"', (reply, step) => {
  // Also accepts the path with two slashes, so that row proves that readPostPossibleFlow refuses
  // it by itself and doesn't just rely on this check.
  const canOpen = (path: string) => known(path) || path === '//QTC';
  const { flow, deeplink, flowCta } = readPostPossibleFlow(reply, canOpen);
  expect(`${flow} ${deeplink} ${flowCta}`).toBe(step);
});

// The last row fixes the default: a step that the app doesn't know still gets the home button.
test.each([
  ['REFER_EARN_WELCOME', false],
  ['IMAGE_REWARD', true],
  ['SOMETHING_NEW', true],
])('beside the step %s the way home: %s', (flow, isOffered) => {
  expect(hasHomeButton(flow)).toBe(isOffered);
});

// Covers the tie, which goes to the personal deductions, and the smallest difference, 901 against
// 900, which goes to the standard one. A charity amount of 0 must add nothing to the title.
test.each([
  [{ standard_deductions: 900, sch_a_deductions: 900 }, 'Personal deductions: $900'],
  [{ standard_deductions: 901, sch_a_deductions: 900 }, 'Standard deduction: $901'],
  [{ standard_deductions: 901, charity_cap: 0 }, 'Standard deduction: $901'],
  [{ standard_deductions: 901, charity_cap: 300 }, 'Standard deduction: $901 + $300'],
])('of %j counts "%s"', (deduction, title) => {
  // Index 1 is the standard or personal row, as the business row comes first. The cast allows
  // summaries with just the fields under test.
  expect(getDeductionRows(deduction as ItemizedDeductionSummary)[1].title).toBe(title);
});

const Stack = createStackNavigator();
/**
 * Maps the paths used as deeplinks to the screens below. Links from outside are switched off, so a
 * test starts at the first screen.
 */
const linking = {
  enabled: false,
  prefixes: [],
  config: { screens: { ImageReward: 'IMAGE_REWARD', QtcFlow: 'QTC' } },
} as LinkingOptions<ReactNavigation.RootParamList>;

/**
 * Supplies only the two context fields set here, hence the cast. The deduction is read from the
 * store, so totals that arrive later render the review again.
 */
const Review = () => {
  const deduction = useSelector(
    ({ transactionsData }) => transactionsData.itemizedData[APP_CURR_YEAR],
  );
  return (
    <PossibleCardsContext.Provider
      value={{ appYear: APP_CURR_YEAR, deduction } as PossibleCardsValue}
    >
      <ReviewComplete screen="PossibleCards" />
    </PossibleCardsContext.Provider>
  );
};
const Reward = () => <Text>A picture for you</Text>;
const Quarterly = () => <Text>Quarterly taxes</Text>;

const finishReview = () =>
  render(
    <Provider store={store}>
      <NavigationContainer linking={linking}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="PossibleCards" component={Review} />
          <Stack.Screen name="ImageReward" component={Reward} />
          <Stack.Screen name="QtcFlow" component={Quarterly} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );

/**
 * The async act waits for promises and state updates that the press sets off, so a test can look
 * for the next screen straight away.
 */
const press = (name: string) =>
  act(async () => {
    fireEvent.press(screen.getByRole('button', { name }));
  });
const json = (body: object) =>
  new Response(JSON.stringify(body), { headers: { 'content-type': 'application/json' } });
/**
 * The progress bar alone takes 1000 ms, which is also the default limit of the find queries, so
 * they need longer here.
 */
const PATIENCE = { timeout: 4000 };

test('the review ends with its totals and with the step that the backend names', async () => {
  const { sent, network } = await startAsReturningUser();
  // Only the request for the next step gets a custom answer; undefined is returned for the other
  // paths.
  network.answer = async (path) =>
    path.includes('post_possible_flow')
      ? json({ flow_enum: 'QTC', deeplink: '/QTC', flow_readable_string: 'Pay quarterly taxes' })
      : undefined;
  finishReview();
  // Checked synchronously after rendering, so the loader has to be there from the first frame.
  screen.getByText('Analyzing your total estimated deductions');
  await screen.findByText('Awesome!', {}, PATIENCE);
  // The expected sum is read from the store after loading. Requiring more than 0 keeps the check
  // below from passing on a missing total.
  const total = store.getState().transactionsData.itemizedData[APP_CURR_YEAR]?.total_deductions;
  expect(total).toBeGreaterThan(0);
  // Looks for the spoken label because the visible sum counts up in parts. A total of 1234.5 would
  // have to read as $1,235.
  screen.getByLabelText(
    `You’ve claimed $${Math.round(total ?? 0).toLocaleString('en-US')} in deductions.`,
  );
  // The visit is sent under the review's own name and not under the "PossibleCards" passed as the
  // screen.
  expect(sent.find(({ url }) => url.includes('screen_visited'))?.data).toEqual({
    screen_name: 'REVIEW_COMPLETE',
  });
  await press('Pay quarterly taxes');
  screen.getByText('Quarterly taxes');
});

test('totals that do not come can be asked for again; without a step there is the picture', async () => {
  // Names both reports that the refused requests are expected to cause.
  expectReports('fetchItemizedData_failed', 'FailedToFetchReviewCompleteFlow');
  const { network } = await startAsReturningUser();
  // Read anew on each request, so setting it to false lets the retry of the totals through while
  // the next step stays refused until the end.
  let isDown = true;
  network.answer = async (path) =>
    path.includes('post_possible_flow') || (isDown && path.includes('schedule_wise'))
      ? refuse()
      : undefined;
  finishReview();
  await screen.findByText('Retry', {}, PATIENCE);
  isDown = false;
  await press('Retry');
  await screen.findByText('Awesome!', {}, PATIENCE);
  // With the next step refused, the button has the fallback text and leads to the picture.
  await press('Continue');
  screen.getByText('A picture for you');
});
