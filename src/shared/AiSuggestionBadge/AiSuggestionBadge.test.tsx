/*
 * Tests the badge against the real store, with the event log mocked and the bottom sheet replaced
 * by a plain view. Each test renders through one helper and reads what was logged through another.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { logInfoEvent } from '@/services/analytics/events';
import { store } from '@/store';
import { savePersistedData } from '@/store/slices/persistedUserData';
import { AISuggestion } from '.';

jest.mock('@/services/analytics/events');
jest.mock('@/kit/BottomSheet', () => {
  const { Text, View } = require('react-native');
  return {
    DynamicBottomSheet: ({
      isVisible,
      title,
      children,
    }: {
      isVisible: boolean;
      title: string;
      children: ReactNode;
    }) =>
      isVisible && (
        <View>
          <Text>{title}</Text>
          {children}
        </View>
      ),
  };
});

const show = (type: string | undefined) =>
  render(
    <Provider store={store}>
      <AISuggestion type={type} merchantName="Hopcab" animate={false} />
    </Provider>,
  );
const seen = () => jest.mocked(logInfoEvent).mock.calls.map(([{ extraParams }]) => extraParams);

// Without this, events of an earlier test would show up in what seen() returns.
beforeEach(() => jest.mocked(logInfoEvent).mockClear());

test.each([
  ['DE', 'deduction', 'non-deduction'],
  ['ND', 'non-deduction', 'deduction'],
])('%s is suggested and explained', async (type, suggested, other) => {
  show(type);
  await act(async () => fireEvent.press(screen.getByRole('button')));
  // Once in the badge and once as the title of the sheet.
  expect(screen.getAllByText(`Most likely a ${suggested}`)).toHaveLength(2);
  expect(
    screen.getByText(
      `Freelancers like you mark Hopcab as a ${suggested}. If you still think otherwise, you can mark it as a ${other} or Ask CPA.`,
      { exact: false },
    ),
  ).toBeTruthy();
});

test('no recommendation shows nothing, and is counted all the same', () => {
  show('PS');
  expect(screen.toJSON()).toBeNull();
  expect(seen()).toEqual([{ type: 'PS', merchantName: 'Hopcab', blacklisted: false }]);
});

test('the badge goes as soon as the user knows better', () => {
  show('DE');
  act(() => {
    // This changes the shared store, which show() does not reset.
    store.dispatch(savePersistedData('merchantWithBlacklistedAISuggestions', { Hopcab: true }));
  });
  expect(screen.toJSON()).toBeNull();
  expect(seen().map((params) => params?.blacklisted)).toEqual([false, true]);
});
