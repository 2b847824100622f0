/*
 * Tests the bottom sheets: opening, closing, logging, the back button and stacks of pages. The
 * analytics events are mocked, and the tests compare the full lists of calls, so an event logged
 * twice fails as surely as a missing one. Small owner components hold the index as a screen would,
 * which lets a sheet's report come back to it as a new prop.
 */
import { PortalProvider } from '@gorhom/portal';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createElement, type ReactElement, useState } from 'react';
import { runHandlers } from '@/platform/hardwareBack/handlers';
import {
  logClickEvent,
  logInfoEvent,
  trackDrawerOpen,
  trackPopUpOpen,
} from '@/services/analytics/events';
import { Text } from '../Text';
import {
  BottomSheet,
  type BottomSheetProps,
  BottomSheetStack,
  DynamicBottomSheet,
  DynamicBottomSheetStack,
  HANDLE_VARIANT,
} from '.';

// Jest lifts this above the imports, so the sheets get the mocked functions as well.
jest.mock('@/services/analytics/events');

const show = (sheet: ReactElement) => render(<PortalProvider>{sheet}</PortalProvider>);

/**
 * Runs the registered back handlers in place of a real press, and tells whether one of them took
 * it. `act` applies the state changes before the test goes on; the outer variable carries the
 * result out of its callback.
 */
const pressBack = () => {
  let isTaken = false;
  act(() => {
    isTaken = runHandlers();
  });
  return isTaken;
};

// Without this, calls from earlier tests would show up in the exact lists compared below.
beforeEach(() => {
  jest.clearAllMocks();
});

/**
 * Starts open at index 0 and feeds each reported index back into the sheet. The fixed props stand
 * after the spread, so a test cannot override them, while its own `onChange` is still called.
 */
const Owner = (props: BottomSheetProps) => {
  const [index, setIndex] = useState(0);
  const change = (next: number) => {
    props.onChange?.(next);
    setIndex(next);
  };
  return (
    <BottomSheet {...props} index={index} snapPoints={['60%']} onChange={change}>
      <Text>Inside</Text>
    </BottomSheet>
  );
};

test('a closed sheet draws nothing and leaves the back button to the screen', () => {
  show(<BottomSheet index={-1}>{createElement(Text, null, 'Inside')}</BottomSheet>);
  expect(screen.queryByText('Inside')).toBeNull();
  expect(pressBack()).toBe(false);
});

// The short description gets a suffix for opening or closing, `screen` stays at the top level, and
// the remaining field, `tip`, moves into `extraParams`.
test('opening and closing are logged, and the owner hears of the close once', () => {
  const onChange = jest.fn();
  const onClose = jest.fn();
  const logEvent = { shortDesc: 'ExpenseIRSCategoryTip', screen: 'Expense', tip: 4 };
  show(<Owner {...{ logEvent, onChange, onClose }} handleVariant={HANDLE_VARIANT.CLOSE} />);
  const event = { screen: 'Expense', extraParams: { tip: 4 } };
  expect(jest.mocked(trackDrawerOpen).mock.calls).toEqual([
    [{ short_desc: 'ExpenseIRSCategoryTip_bottom_sheet_open', ...event }],
  ]);
  // The close is logged through another function, which must stay silent while the sheet is open.
  expect(logInfoEvent).not.toHaveBeenCalled();

  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(logClickEvent).toHaveBeenCalledWith({
    short_desc: 'bottomSheet_close',
    text: '',
    type: 'IMAGE',
  });
  expect(jest.mocked(logInfoEvent).mock.calls).toEqual([
    [{ short_desc: 'ExpenseIRSCategoryTip_bottom_sheet_close', ...event }],
  ]);
  // The owner answers the -1 by setting its index to -1. That change must not be reported as a
  // second close.
  expect(onChange.mock.calls).toEqual([[-1]]);
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Inside')).toBeNull();
  expect(pressBack()).toBe(false);
});

test('the back button goes back where the sheet says how, and else closes it', () => {
  const onBack = jest.fn();
  show(<Owner onBack={onBack} />);
  expect(pressBack()).toBe(true);
  expect(onBack).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Inside')).toBeTruthy();

  // `show` wraps only the first render, so the provider is repeated here. The tree keeps its
  // shape, so `Owner` keeps its index of 0 and the sheet is still open, now without `onBack`.
  screen.rerender(
    <PortalProvider>
      <Owner />
    </PortalProvider>,
  );
  expect(pressBack()).toBe(true);
  expect(screen.queryByText('Inside')).toBeNull();
});

// This variant is steered by `isVisible` and reports true or false, where the plain sheet reports
// an index.
test('a content-sized sheet tells whether it is open', () => {
  const onChange = jest.fn();
  const onClose = jest.fn();
  show(
    <DynamicBottomSheet isVisible title="Tip" onChange={onChange} onClose={onClose}>
      <Text>Inside</Text>
    </DynamicBottomSheet>,
  );
  expect(screen.getByText('Tip')).toBeTruthy();
  expect(screen.getByText('Inside')).toBeTruthy();
  const kit = screen.getByTestId('bottomSheetKit');
  expect(kit.props.enableDynamicSizing).toBe(true);
  // The height comes from the content, so no snap points may be passed down.
  expect(kit.props.snapPoints).toBeUndefined();
  // Calls the inner sheet's own callback by hand to report that it has reached its open position.
  act(() => kit.props.onChange(0));
  pressBack();
  expect(onChange.mock.calls).toEqual([[true], [false]]);
  expect(onClose).toHaveBeenCalledTimes(1);
});

/**
 * Used by both kinds of stack. Each page has its own description, so the log shows which page was
 * opened.
 */
const pages = [
  <BottomSheetStack.Item key="a" title="First" logEvent={{ shortDesc: 'FirstPage' }}>
    <Text>One</Text>
  </BottomSheetStack.Item>,
  <BottomSheetStack.Item key="b" title="Second" logEvent={{ shortDesc: 'SecondPage' }}>
    <Text>Two</Text>
  </BottomSheetStack.Item>,
];

const Stack = () => {
  // Starts on the second page, so that there is one to go back to.
  const [page, setPage] = useState(1);
  return (
    <BottomSheetStack
      index={0}
      snapPoints={['50%']}
      activeStackIndex={page}
      onStackIndexChange={setPage}
    >
      {pages}
    </BottomSheetStack>
  );
};

test('a stack goes one page back by its arrow and by the back button', () => {
  show(<Stack />);
  expect(screen.getByText('Second')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(logClickEvent).toHaveBeenCalledWith({
    short_desc: 'bottomSheetStack_back',
    text: '',
    type: 'BACK',
  });
  expect(screen.getByText('First')).toBeTruthy();
  // The first page has nothing before it, so the arrow is gone.
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
  // Each page is logged when it becomes the active one, in the order visited, with its description
  // unchanged: no suffix as for a plain sheet.
  expect(jest.mocked(trackPopUpOpen).mock.calls).toEqual([
    [{ short_desc: 'SecondPage' }],
    [{ short_desc: 'FirstPage' }],
  ]);
});

// The index callback is an empty mock, so the page changes only through the rerender with another
// index. The inactive page must be missing from the tree, not merely hidden.
test('a stack as tall as its page holds only that page', () => {
  const stack = (activeStackIndex: number) => (
    <PortalProvider>
      <DynamicBottomSheetStack
        isVisible
        activeStackIndex={activeStackIndex}
        onStackIndexChange={jest.fn()}
      >
        {pages}
      </DynamicBottomSheetStack>
    </PortalProvider>
  );
  render(stack(0));
  expect(screen.queryByText('Two')).toBeNull();
  screen.rerender(stack(1));
  expect(screen.getByText('Two')).toBeTruthy();
  expect(screen.queryByText('One')).toBeNull();
});
