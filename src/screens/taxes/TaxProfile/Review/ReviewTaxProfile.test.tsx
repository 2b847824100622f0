/*
 * Walks through the review as a person would: open it, edit a name, save, come back and continue.
 * It runs once for each way of handing over the parameters, directly to the route or nested for
 * its first screen. Fake timers let the test outlast the banner without waiting.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { APP_FLOWS } from '@/constants/routeNames';
import { recordedCalls } from '@/platform/recorder';

afterEach(() => jest.useRealTimers());

const INFO = 'Great! Your tax profile is complete.';
const params = {
  appFlow: APP_FLOWS.QtcFlow,
  infoText: INFO,
  title: 'Review your tax profile',
  middleTitle: 'Quarterly taxes',
  taxProfileSectionList: ['INCOME', 'BASIC_DETAILS'] as const,
};

test.each(['the route', 'its first screen'])(
  'a review with parameters for %s leads to the editors and back, and on',
  async (receiver) => {
    // The callbacks named here stay real, so pending asynchronous work can go on while the timers
    // stand still.
    jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
    const onDone = jest.fn();
    const given = { ...params, onDone };
    const { press } = await openScreen(
      'ReviewTaxProfile',
      receiver === 'the route' ? given : { screen: 'ReviewTaxProfile', params: given },
    );
    const pressLater = async (name: string) => {
      act(() => jest.advanceTimersByTime(1000));
      await press(name);
    };
    screen.getByText('Quarterly taxes');
    screen.getByText(INFO);
    // One button for each of the two sections in taxProfileSectionList.
    expect(screen.getAllByRole('button', { name: /^Edit/ })).toHaveLength(2);
    await pressLater('Edit Your details');
    screen.getByText('Quarterly taxes');
    fireEvent.changeText(screen.getByLabelText('Last name'), 'Novak');
    await pressLater('Save');
    screen.getByText('Dana Novak');
    // Ten seconds are the banner's full time, so it must be gone whatever the earlier steps added.
    act(() => jest.advanceTimersByTime(10_000));
    expect(screen.queryByText(INFO)).toBeNull();
    // Saving in an editor leads back to the review; Continue alone ends it.
    expect(onDone).not.toHaveBeenCalled();
    await pressLater('Continue');
    expect(onDone).toHaveBeenCalledTimes(1);
    // The last name typed above must not turn up in any recorded call.
    expect(JSON.stringify(recordedCalls())).not.toContain('Novak');
  },
);
