/*
 * Opens the journey screen in the app and checks it from the outside: the deadlines on the road,
 * the explanation sheet, the report on reaching the end, and the next filing date. Layout and
 * scroll events are fired by hand, because no real layout takes place in the test.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { openScreen } from '@/app/testing';
import { assetIndex } from '@/assets/images';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { recordedCalls } from '@/platform/recorder';
import { dispatch } from '@/store/storeRef';
import { setTaxProfileBatchAnswerToStore } from '@/taxProfile/backendActions';

afterEach(() => jest.useRealTimers());

/**
 * Counts the recorded calls that mention the event anywhere in their content.
 */
const reportsOfEnd = () =>
  recordedCalls().filter((call) => JSON.stringify(call).includes('SawRoadAheadJourney')).length;

test('the road shows what is due, explains the quarterly taxes and notes once that its end was seen', async () => {
  const { press, routes } = await openScreen('MyTaxJourney');
  screen.getByText('Q2 (Deadline: Jun 15, 2026)');
  screen.getByText('(Deadline: Apr 15, 2027)');
  expect(screen.queryByText(/^Q1/)).toBeNull();

  await press('About: Calculate quarterly taxes');
  screen.getByText(/the IRS requires you to pay taxes quarterly/);

  const view = screen.UNSAFE_getByType(ScrollView);
  const end = screen.UNSAFE_getByType(assetIndex.RoadAheadJourneyEnd);
  const scrollTo = (y: number) =>
    act(() => void fireEvent.scroll(view, { nativeEvent: { contentOffset: { y } } }));
  const layout = (height: number, y: number) => ({ nativeEvent: { layout: { height, y } } });
  // The view is 700 high and the end spans 1300 to 1380. Scrolled to 500 the view reaches down to
  // 1200, short of the end; at 650 it reaches 1350, which counts as seen although the last 30 are
  // still below.
  fireEvent(view, 'layout', layout(700, 0));
  fireEvent(end, 'layout', layout(80, 1300));
  scrollTo(500);
  expect(reportsOfEnd()).toBe(0);
  scrollTo(650);
  const first = reportsOfEnd();
  expect(first).toBeGreaterThan(0);
  scrollTo(0);
  scrollTo(650);
  expect(reportsOfEnd()).toBe(first);

  await press('Back');
  expect(routes()).toEqual(['tabBarScreens']);
});

// Months count from zero, so 2 is March and 6 is July. In July an extension moves the date to
// October of the same year, while without one the next April counts.
test.each([
  [true, '', 2, APP_CURR_YEAR + 1, 'Apr 15'],
  [false, '', 2, APP_CURR_YEAR, 'Apr 15'],
  [false, 'Yes', 6, APP_CURR_YEAR, 'Oct 15'],
  [false, 'No', 6, APP_CURR_YEAR + 1, 'Apr 15'],
])(
  'with last year filed (%s) or extended (%s), the next return of month %i is due in %i on %s',
  async (isFiled, extension, month, year, day) => {
    // The clock has to be set before the screen opens, since the screen reads the date once when
    // it mounts. The timers listed stay real, so that waiting for the screen still works.
    jest.useFakeTimers({
      now: new Date(APP_CURR_YEAR, month, 1),
      doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick', 'setTimeout', 'clearTimeout'],
    });
    await openScreen('MyTaxJourney');
    await act(async () => {
      const answers = [
        { question_id: Q.FILED_TAXES, answer: isFiled },
        { question_id: Q.FILED_TAX_EXTENSION, answer: extension },
      ];
      // Stored under the previous year, as the screen asks whether that year's return was filed or
      // extended.
      dispatch(setTaxProfileBatchAnswerToStore(answers, APP_PREV_YEAR));
    });
    screen.getByText(`(Deadline: ${day}, ${year})`);
  },
);
