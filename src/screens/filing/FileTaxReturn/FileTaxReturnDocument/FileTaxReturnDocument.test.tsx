import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { expectReports } from '@/platform/crashReporting/testing';
import type { PdfViewProps } from '@/platform/pdfView';

/**
 * The name has to begin with "mock": Jest lifts jest.mock above the other code and lets its
 * factory use only outer variables named that way.
 */
let mockPdf: PdfViewProps | undefined;
jest.mock('@/platform/pdfView', () => ({
  canShowPdf: true,
  PdfView: (props: PdfViewProps) => {
    // Keeps the latest props, so a test can report the document as loaded when it wants to.
    mockPdf = props;
    return null;
  },
}));

beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

const open = async (
  step: 'FileTaxReturnSummary' | 'ReviewAndEsignViewDoc' | 'FileTaxEsignSuccess',
) => {
  const app = await openScreen('FileTaxReturn', { screen: step }, { scenario: 'tax-return' });
  const pass = async (seconds: number) => {
    // Goes second by second and settles after each, so that timers started by an answer in between
    // also get their share of the time.
    for (let second = 0; second < seconds; second += 1) {
      act(() => jest.advanceTimersByTime(1000));
      await app.settled();
    }
  };
  // Looks into the navigator nested in the topmost route, which is the filing itself.
  const steps = () =>
    app.container
      .getRootState()
      ?.routes.at(-1)
      ?.state?.routes.map(({ name }) => name);
  const statuses = () =>
    app.sent
      .filter(({ url }) => url.includes('review_esign_docs_update'))
      .map(({ data }) => (data as { status: string }).status);
  const press = async (name: string | RegExp) => {
    // Lets a second go by before each press.
    await pass(1);
    await app.press(name);
  };
  return { ...app, pass, steps, statuses, press };
};

test('the return is summed up, read, asked about, and handed on to be signed', async () => {
  const { press, steps, statuses, settled } = await open('FileTaxReturnSummary');
  screen.getByText('FEDERAL');
  await press('Continue');
  act(() => mockPdf?.onLoad?.());
  await settled();
  expect(statuses()).toEqual(['VIEW_RETURNS']);
  await press('Pinch in to Zoom and review');

  await press('Ask a CPA about your return');
  fireEvent.changeText(screen.getByLabelText('Your question'), '  Why is this so much?');
  await press('Submit');
  screen.getByText('We’ve sent your concern to the CPA team');
  await press('Got it');
  screen.getByText('Check your submitted questions');
  await press('Proceed to e-sign');
  screen.getByText('Our CPA team is addressing your 1 question.');
  expect(steps()?.at(-1)).toBe('ReviewAndEsignViewDoc');
});

test('the link for a computer is announced once it was sent', async () => {
  const { press, pass, failing } = await open('ReviewAndEsignViewDoc');
  const link = /Get a link to review on computer/;
  failing.add('/send_link_email');
  await press(link);
  await pass(1);
  screen.getByText('The link could not be sent. Please try again.');
  // A failed request must show its error and not the confirmation.
  expect(screen.queryByText(/We’ve sent a link/)).toBeNull();
  failing.clear();
  await press(link);
  screen.getByText('We’ve sent a link to demo@velmor.test');
  await press('Got it');
  // Once sent and acknowledged, the offer is gone.
  expect(screen.queryByRole('button', { name: link })).toBeNull();
});

test('without a signature the filing does not count as signed', async () => {
  expectReports('LoadingOverlayTimeExceeded-FileTaxEsignSuccess');
  const { pass, steps, statuses } = await open('FileTaxEsignSuccess');
  expect(screen.queryByText('Review & e-sign complete')).toBeNull();
  // Twelve seconds without a signature are enough for the overlay to give up and the flow to
  // return to the status.
  await pass(12);
  expect(steps()).toEqual(['FileTaxProgressStatus']);
  expect(statuses()).toEqual([]);
  screen.getByText('Your signature is not confirmed yet. Please check again later.');
});
