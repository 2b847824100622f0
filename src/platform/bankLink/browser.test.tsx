/*
 * Drives `LinkWindow` with a fake Plaid hook: one object sets what the hook reports at the next
 * render, another keeps the options the component handed over. The test first walks from not ready
 * to open, then calls the kept callbacks as Plaid would, and at last reports an error.
 */
import { render } from '@testing-library/react-native';
import type { PlaidLinkOptionsWithLinkToken } from 'react-plaid-link';
import { LinkWindow } from './LinkWindow';

const mockLink = { given: undefined as PlaidLinkOptionsWithLinkToken | undefined };
/**
 * Changed between renders; the hook hands out a fresh copy each time, but `open` stays the same
 * function, so its calls add up.
 */
const mockState = { ready: false, error: null as unknown, open: jest.fn() };
jest.mock('react-plaid-link', () => ({
  usePlaidLink: (given: PlaidLinkOptionsWithLinkToken) => {
    mockLink.given = given;
    return { ...mockState };
  },
}));

const bank = { institution_id: 'ins_13', name: 'PNC' };
const session = { link_session_id: 's1', request_id: 'r1', status: null };

test('a browser opens the window once it is ready, and tells what phones tell', () => {
  const request = { token: 'link-1', onSuccess: jest.fn(), onExit: jest.fn(), onEvent: jest.fn() };
  const onOpen = jest.fn();
  const onFailure = jest.fn();
  const content = () => <LinkWindow request={request} onOpen={onOpen} onFailure={onFailure} />;
  const { rerender } = render(content());
  expect(onOpen).not.toHaveBeenCalled();
  mockState.ready = true;
  rerender(content());
  // A further render while still ready must not open a second window.
  rerender(content());
  expect(mockState.open).toHaveBeenCalledTimes(1);
  expect(onOpen).toHaveBeenCalledTimes(1);

  const { onEvent, onSuccess, onExit } = mockLink.given!;
  // Only the institution's id is expected to come through; the routing number and the empty error
  // code must not.
  const event = { institution_id: 'ins_13', routing_number: '021', error_code: null };
  onEvent?.('SELECT_INSTITUTION', event as never);
  expect(request.onEvent).toHaveBeenCalledWith({
    eventName: 'SELECT_INSTITUTION',
    metadata: { institutionId: 'ins_13' },
  });
  onSuccess('public-1', { institution: bank, accounts: [], link_session_id: 's1' });
  expect(request.onSuccess).toHaveBeenCalledWith({
    publicToken: 'public-1',
    metadata: { linkSessionId: 's1', institution: { id: 'ins_13', name: 'PNC' }, accounts: [] },
  });
  // Leaving without a failure: the null status becomes an empty text, while the null error and
  // institution stay null.
  onExit?.(null, { ...session, institution: null });
  const failure = { error_code: 'ITEM_LOCKED', error_type: 'ITEM_ERROR', error_message: 'Locked' };
  onExit?.({ ...failure, display_message: null }, { ...session, institution: bank });
  expect(request.onExit.mock.calls).toEqual([
    [{ error: null, metadata: { status: '', institution: null, linkSessionId: 's1' } }],
    [
      {
        error: { errorCode: 'ITEM_LOCKED', errorType: 'ITEM_ERROR', errorMessage: 'Locked' },
        metadata: { status: '', institution: { id: 'ins_13', name: 'PNC' }, linkSessionId: 's1' },
      },
    ],
  ]);

  expect(onFailure).not.toHaveBeenCalled();
  mockState.error = new Error('blocked');
  rerender(content());
  expect(onFailure).toHaveBeenCalledTimes(1);
});
