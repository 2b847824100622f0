/*
 * Walks through one card as a user would: open the menu, choose a period, open the explanation and
 * close it again. The analytics module is mocked, so the logged events can be compared at the end.
 */
import { PortalProvider } from '@gorhom/portal';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { logClickEvent } from '@/services/analytics/events';
import { GraphCard } from '.';

jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));
jest.mock('@/services/analytics/events', () => ({
  logClickEvent: jest.fn(),
  logInfoEvent: jest.fn(),
  trackDrawerOpen: jest.fn(),
}));

const press = (name: string, role: 'button' | 'radio' = 'button') => {
  fireEvent.press(screen.getByRole(role, { name }));
  act(() => jest.advanceTimersByTime(600));
};

test('the menu reports the chosen period, and the sheet explains the figures', () => {
  jest.useFakeTimers();
  // The menu opens only when the measurement calls back, so the mock does that at once with a
  // fixed place for the trigger.
  jest
    .spyOn(View.prototype, 'measureInWindow')
    .mockImplementation((report) => report(200, 100, 80, 16));
  const onChange = jest.fn();
  render(
    <PortalProvider>
      <GraphCard
        title="Savings"
        value="MONTHLY"
        onChange={onChange}
        detail="Income less expenses."
        logEvent={{ shortDesc: 'ivse', screen: 'FinancialTracker' }}
      >
        {null}
      </GraphCard>
    </PortalProvider>,
  );
  press('MONTHLY');
  // The first press found "MONTHLY" as a button, the trigger; the same name now also belongs to a
  // radio, hence the role.
  expect(screen.getByRole('radio', { name: 'MONTHLY' })).toBeChecked();
  press('IRS QUARTERLY', 'radio');
  expect(onChange.mock.calls).toEqual([['IRS QUARTERLY']]);
  expect(screen.queryByRole('radio')).toBeNull();

  press('HOW IS IT CALCULATED');
  screen.getByText('Income less expenses.');
  // The order counts, and opening the menu adds no event of its own.
  expect(
    jest.mocked(logClickEvent).mock.calls.map(([{ short_desc, text }]) => [short_desc, text]),
  ).toEqual([
    ['ivse_dropdown_item', 'IRS QUARTERLY'],
    ['ivse_how_is_it_calculated', 'HOW IS IT CALCULATED'],
  ]);
  press('Got it');
  expect(screen.queryByText('Income less expenses.')).toBeNull();
});
