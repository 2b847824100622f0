import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { recordedCalls } from '@/platform/recorder';
import { store } from '@/store';
import { ErrorBoundary } from './ErrorBoundary';

let isBroken = true;
const Part = () => {
  if (isBroken) {
    throw Object.assign(new Error('broken'), { request: { headers: { authorization: 'token' } } });
  }
  return <Text>content</Text>;
};

test('a part that cannot be drawn gives way to a way back, without the details of a request', () => {
  // React writes every caught failure to the console.
  jest.mocked(console.error).mockImplementation(() => {});
  render(
    <Provider store={store}>
      <ErrorBoundary>
        <Part />
      </ErrorBoundary>
    </Provider>,
  );
  expect(screen.queryByText('content')).toBeNull();
  fireEvent.press(screen.getByText('Go Back'));
  expect(screen.queryByText('content')).toBeNull();

  isBroken = false;
  fireEvent.press(screen.getByText('Go Back'));
  expect(screen.getByText('content')).toBeTruthy();
  const reported = JSON.stringify(recordedCalls());
  expect(reported).toContain('ErrorBoundaryDidCatch');
  expect(reported).not.toContain('authorization');
});
