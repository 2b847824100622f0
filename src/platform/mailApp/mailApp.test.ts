/**
 * Checks which way `openInbox` takes on each system, with the intent launcher and the links
 * replaced by mocks that record their calls.
 */
const mockStart = jest.fn(async () => ({ resultCode: 0 }));
const mockOpen = jest.fn(async (_url: string) => {});
jest.mock('expo-intent-launcher', () => ({ startActivityAsync: mockStart }));
jest.mock('../links', () => ({ openLink: mockOpen }));

const openOn = (isAndroid: boolean) => {
  // `isAndroid` is imported when the module loads, so the module has to load afresh after each
  // change of the mocked device.
  jest.resetModules();
  jest.doMock('../device', () => ({ isAndroid }));
  return (require('.') as typeof import('.')).openInbox();
};

test('an Android phone opens the inbox, not a new message', async () => {
  await openOn(true);
  expect(mockStart.mock.calls).toEqual([
    ['android.intent.action.MAIN', expect.objectContaining({ category: expect.any(String) })],
  ]);
  expect(mockOpen).not.toHaveBeenCalled();
});

test('an iPhone without its own mail app opens another, and tells when there is none', async () => {
  const missing = new Error('Mail was removed');
  mockOpen.mockRejectedValueOnce(missing);
  await openOn(false);
  expect(mockOpen.mock.calls).toEqual([['message:'], ['googlegmail:']]);
  // The first app fails with `missing` and the other three with another error; the caller must get
  // the first one.
  mockOpen.mockRejectedValueOnce(missing).mockRejectedValue(new Error('nor this'));
  await expect(openOn(false)).rejects.toBe(missing);
});
