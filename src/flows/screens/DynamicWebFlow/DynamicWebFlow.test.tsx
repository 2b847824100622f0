/*
 * Drives the server-described flow through its buttons, its overlay and the back key, with screens
 * put into the real store. The navigator is a mock, so moving to another screen shows up as a push
 * and not as a new drawing. Leaving the flow at either end shows up as an event sent by the step.
 * The PDF view is replaced as well, so that a test can play its loading by hand.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import type {
  DynamicWebButtons,
  DynamicWebScreen,
  DynamicWebScreenView,
} from '@/contract/records/dynamicWebFlow';
import { expectReports } from '@/platform/crashReporting/testing';
import { runHandlers } from '@/platform/hardwareBack/handlers';
import type { PdfViewProps } from '@/platform/pdfView';
import { store } from '@/store';
import { SET_DYNAMIC_WEB_FLOW } from '@/store/actionTypes';
import { renderStep } from '../testing';
import { DynamicWebFlow } from '.';

// There is no navigator here to give focus, so a plain effect runs the focus callbacks on mount.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.requireActual('react').useEffect,
}));

/**
 * Jest lifts mock factories above the imports and lets them use outer variables only if their
 * names begin with mock, so the prefix has to stay.
 */
let mockPdf: PdfViewProps;
jest.mock('@/platform/pdfView', () => ({
  canShowPdf: true,
  // Draws nothing and keeps the latest props, through which the test calls the progress and error
  // callbacks.
  PdfView: (props: PdfViewProps) => {
    mockPdf = props;
    return null;
  },
}));

const buttons: DynamicWebButtons = { buttonGroup: 'PRIMARY_TERTIARY', tertiaryButtonTitle: 'More' };
/**
 * Every text carries the given name, so a test can tell which screen, view or overlay is on show.
 * The primary button and the close button of the overlay both end up at the second view, while its
 * tertiary button moves on.
 */
const view = (h1: string): DynamicWebScreenView => ({
  h1,
  ...buttons,
  primaryButtonTitle: 'Next',
  primaryButtonOnPress: 'MOVE_NEXT',
  tertiaryButtonOnPress: 'OPEN_OVERLAY',
  overlayData: {
    ...buttons,
    title: `About ${h1}`,
    withClose: true,
    onCloseAction: 'secondView',
    primaryButtonTitle: 'Back to it',
    primaryButtonOnPress: 'CLOSE',
    tertiaryButtonTitle: 'Go on',
    tertiaryButtonOnPress: 'MOVE_NEXT',
  },
});
/** The server may name layouts that only newer versions of the app can draw. */
const described = (name: string, templateType = 'TEMPLATE_1') => ({
  templateType: templateType as DynamicWebScreen['templateType'],
  firstView: view(`${name} first`),
  secondView: view(`${name} second`),
});

const navigation = { push: jest.fn(), goBack: jest.fn() };

/**
 * Stores the screens, then renders the flow as if it had been navigated to, and returns the mock
 * that collects the events the step sends. Without currentScreen the route has no params, and the
 * flow shows the screen named DynamicWebFlow. The screens spread in from others come first, so the
 * four fixed ones win on an equal name.
 */
const open = (dynamicScreens: string[], currentScreen?: string, others = {}) => {
  const screensData = {
    ...others,
    DynamicWebFlow: described('A'),
    B: described('B', 'TEMPLATE_2'),
    C: described('C'),
    New: described('New', 'TEMPLATE_9'),
  };
  store.dispatch({ type: SET_DYNAMIC_WEB_FLOW, payload: { dynamicScreens, screensData } });
  const props = { navigation, route: { params: currentScreen && { currentScreen } } };
  return renderStep(
    <DynamicWebFlow {...(props as never as ComponentProps<typeof DynamicWebFlow>)} />,
  );
};
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

// The navigation mocks are shared by the whole file, so their calls must be cleared before each
// test counts them.
beforeEach(() => jest.clearAllMocks());

const END = 'GO_TO_SECURELY_LINK_EXPENSES';

// From the last listed screen the flow ends, and so it does when the shown screen is not in the
// list, as with B and C alone. Back pops only on a screen that was opened by name; the one without
// params sends PREV.
test.each<[string[], string | undefined, next: string, back: string]>([
  [['DynamicWebFlow'], undefined, END, 'PREV'],
  [['B', 'C'], undefined, END, 'PREV'],
  [['DynamicWebFlow', 'B', 'C'], undefined, 'B', 'PREV'],
  [['DynamicWebFlow', 'B', 'C'], 'B', 'C', 'pops'],
  [['DynamicWebFlow', 'B', 'C'], 'C', END, 'pops'],
])('of %j, %s leads on to %s, and back: %s', (screens, current, next, back) => {
  const send = open(screens, current);
  press('Next');
  if (next === END) expect(send.mock.calls).toEqual([[END]]);
  else expect(navigation.push.mock.calls).toEqual([['DynamicWebFlow', { currentScreen: next }]]);
  // Forgets the event of the forward press, so that the next check sees only what the back key
  // sent.
  send.mockClear();
  expect(runHandlers()).toBe(true);
  expect(send.mock.calls).toEqual(back === 'pops' ? [] : [['PREV']]);
  expect(navigation.goBack).toHaveBeenCalledTimes(back === 'pops' ? 1 : 0);
});

// Closing by either button leads to the second view without a push. Moving on pushes once and
// leaves the first view in place underneath.
test.each([
  ['Back to it', 'A second', 0],
  ['Close', 'A second', 0],
  ['Go on', 'A first', 1],
])('the overlay is left by "%s" to "%s"', (button, heading, moves) => {
  open(['DynamicWebFlow', 'B']);
  press('More');
  screen.getByText('About A first');
  press(button);
  expect(screen.queryByText('About A first')).toBeNull();
  screen.getByText(heading);
  expect(navigation.push).toHaveBeenCalledTimes(moves);
});

test('a document tells how much of it has arrived, and that it did not', () => {
  // Announces the report that the failed load is bound to make, so that it counts as expected.
  expectReports('FailedToLoadDynamicWebFlowPDF');
  const { overlayData, ...page } = view('Guide');
  const document = { ...overlayData!, contentType: 'PDF', content: 'https://velmor.test/guide' };
  const firstView = { ...page, overlayData: document };
  open(['Guide'], 'Guide', { Guide: { templateType: 'TEMPLATE_1', firstView } });
  press('More');
  // The share arrives as a fraction and is shown as a rounded percentage: 0.417 becomes 42%.
  act(() => mockPdf.onProgress?.(0.417));
  screen.getByText('42%');
  act(() => mockPdf.onError?.(new Error('lost')));
  screen.getByText('The document could not be loaded.');
  press('Close');
  expect(screen.queryByText(/document/)).toBeNull();
});

// The unknown layout must not draw its content, but one button has to remain. getByRole fails on
// none or on several, so this also proves there is exactly one.
test('a template that the app does not know leaves a way back', () => {
  const send = open(['New'], 'New');
  expect(screen.queryByText('New first')).toBeNull();
  fireEvent.press(screen.getByRole('button'));
  expect(send.mock.calls).toEqual([['PREV']]);
});
