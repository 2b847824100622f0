/*
 * Renders the whole tip sheet with the real store and checks what a person sees, what is stored
 * and which events are logged. `show` mounts it, `press` acts on it by role and name, and
 * `clicks`, `seenSlides` and `stored` read the results. Analytics are mocked, so their calls can
 * be read back.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { runHandlers } from '@/platform/hardwareBack/handlers';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { store } from '@/store';
import { savePersistedData } from '@/store/slices/persistedUserData';
import { LearningTaxTip, type LearningTaxTipProps } from '.';

jest.mock('@/services/analytics/events');
// Renders the children in place, where the queries of `screen` can find them.
jest.mock('@gorhom/portal', () => ({
  Portal: ({ children }: { children: unknown }) => children,
}));

const CAR = { name: 'Car', tax_tip: 'Write down your miles.' };

/**
 * The cast is needed because a partial of the union fits neither kind of tip for certain. The mock
 * that comes back counts how often the sheet asks to be hidden.
 */
const show = (props: Partial<LearningTaxTipProps>) => {
  const onHide = jest.fn();
  const all = { headerTitle: 'Tips', onHide, ...props } as LearningTaxTipProps;
  render(
    <Provider store={store}>
      <LearningTaxTip {...all} />
    </Provider>,
  );
  return onHide;
};
/**
 * The async `act` lets promises and state updates settle before the test goes on.
 */
const press = (name: string, role: 'button' | 'radio' = 'button') =>
  act(async () => fireEvent.press(screen.getByRole(role, { name })));
/**
 * Flattens each click to its description followed by its extra values, such as
 * `['lc_tip_feedback_given', 'Car', 'bad']`.
 */
const clicks = () =>
  jest
    .mocked(logClickEvent)
    .mock.calls.map(([{ short_desc, extraParams }]) => [
      short_desc,
      ...Object.values(extraParams ?? {}),
    ]);
const seenSlides = () =>
  jest.mocked(logInfoEvent).mock.calls.map(([{ extraParams }]) => extraParams?.screen_sub_type);
const stored = () => store.getState().persistedUserData.learningCardFeedback;

// The store outlives each test, so the feedback is set again here. The answer for Meals also shows
// whether storing another card's answer leaves it alone.
beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  store.dispatch(savePersistedData('learningCardFeedback', { Meals: 'POSITIVE' }));
});

test.each([
  [{ deductibles: [], non_deductibles: [] }, ['feedback']],
  [{ non_deductibles: ['Parking tickets'] }, ['nondeductible', 'feedback']],
  [
    { deductibles: ['Gas'], non_deductibles: ['Fines'] },
    ['deductible', 'nondeductible', 'feedback'],
  ],
])('a learning card with %o', async (examples, slides) => {
  show({ isIRSTip: false, cardDetails: { ...CAR, ...examples } });
  // Starts at 2 because the first page is already open. With the feedback slide alone the loop
  // does not run.
  for (let page = 2; page <= slides.length; page += 1) {
    await press(`Page ${page} of ${slides.length}`);
    jest.advanceTimersByTime(1000);
  }
  screen.getByText(`${slides.length}/${slides.length}`);
  // Each slide has to be logged once and in the order shown, the first one without a press.
  expect(seenSlides()).toEqual(slides);
});

test('feedback is kept for its card and can be taken back', async () => {
  show({ isIRSTip: false, cardDetails: CAR });
  // A function, because the button goes away after Submit and comes back after Edit; each call
  // finds the current one.
  const submit = () => screen.getByRole('button', { name: 'Submit' });
  expect(submit().props.accessibilityState?.disabled).toBe(true);
  await press('Yes', 'radio');
  // Changing the choice before Submit neither stores nor logs anything, so only No appears below.
  await press('No', 'radio');
  await press('Submit');
  expect(stored()).toEqual({ Meals: 'POSITIVE', Car: 'NEGATIVE' });
  screen.getByText('Thanks for sharing the feedback');
  // Longer than the 600 ms in which the faces meet.
  jest.advanceTimersByTime(1000);
  await press('Edit');
  expect(stored()).toEqual({ Meals: 'POSITIVE', Car: 'INACTIVE' });
  expect(submit().props.accessibilityState?.disabled).toBe(true);
  expect(clicks()).toEqual([
    ['lc_tip_feedback_given', 'Car', 'bad'],
    [' lc_tip_feedback_edited', 'Car'],
  ]);
});

// Nothing was chosen since mounting, so the stored Yes is shown without its counterpart until
// Edit.
test('an answer given before stands alone', async () => {
  show({ isIRSTip: false, cardDetails: { ...CAR, name: 'Meals' } });
  screen.getByText('Yes');
  expect(screen.queryByText('No')).toBeNull();
  await press('Edit');
  screen.getByText('No');
});

test.each([
  [true, '#855AFF'],
  [false, '#4AFFE0'],
])('the tip of an IRS category names what it includes (income: %s)', (isIncome, borderColor) => {
  show({ isIncome, cardDetails: { ...CAR, included: ['Gas', 'Tolls'] } });
  screen.getByText('Gas, Tolls, etc.');
  expect(StyleSheet.flatten(screen.getByTestId('tipCard').props.style)).toMatchObject({
    borderColor,
  });
});

test('a mortgage has a tip of its own; without examples there is no line of them', () => {
  show({ cardDetails: { ...CAR, included: [] } });
  expect(screen.queryByText(/etc\./)).toBeNull();
  // `screen` now refers to this second render.
  show({ cardDetails: { name: 'Mortgage payment', tax_tip: 'Never seen.' } });
  screen.getByText(/up to \$750,000/);
  expect(screen.queryByText('Never seen.')).toBeNull();
});

test('"Close" tells which tip was read; the back key hides it at once', async () => {
  const onHide = show({ cardDetails: CAR });
  await press('Close');
  expect(clicks()).toEqual([['learnintaxBottomsheet_close'], ['dc_tax_tip_clicked', 'Car']]);
  expect(onHide).toHaveBeenCalledTimes(1);
  // The back handler calls `onHide` directly and skips `onClose`, hence a second call but no
  // further click.
  expect(runHandlers()).toBe(true);
  expect(onHide).toHaveBeenCalledTimes(2);
  expect(clicks()).toHaveLength(2);
});
