/**
 * Tests shareFile on both phone systems and in a browser. The phone tests load the module afresh
 * for each system; the browser test replaces the globals it uses and goes through each way a share
 * can end.
 */
const ADDRESS = 'file:///story.png';
const TITLE = { title: 'Share file' };

const mockShareAsync = jest.fn(async () => {});
// The factory reads mockShareAsync as soon as it runs, so the share module is loaded inside the
// tests, when that constant is set.
jest.mock('expo-sharing', () => ({ shareAsync: mockShareAsync }));

const shareOn = (isIOS: boolean, action: string) => {
  // Without a reset the second call would get the module that is already bound to the first isIOS.
  // Share is required after it, so that the spy sits on the same object that shareFile uses.
  jest.resetModules();
  jest.doMock('../device', () => ({ isIOS }));
  const { Share } = require('react-native') as typeof import('react-native');
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: action as 'sharedAction' });
  const { shareFile } = require('.') as typeof import('.');
  return { share, outcome: shareFile(ADDRESS, TITLE) };
};

test('iPhones tell whether a file was shared', async () => {
  const { share, outcome } = shareOn(true, 'dismissedAction');
  expect(await outcome).toBe('dismissed');
  expect(share).toHaveBeenCalledWith({ url: ADDRESS });
  expect(await shareOn(true, 'sharedAction').outcome).toBe('shared');
});

test('Android phones share the file itself, not its address', async () => {
  const { share, outcome } = shareOn(false, '');
  expect(await outcome).toBe('shared');
  expect(share).not.toHaveBeenCalled();
  expect(mockShareAsync).toHaveBeenCalledWith(ADDRESS, { dialogTitle: 'Share file' });
});

// Columns: what canShare answers, the name of the error that share throws, the outcome, and the
// name of the saved file, empty when nothing is saved.
test.each([
  ['shares a file', true, undefined, 'shared', ''],
  ['tells that nobody was chosen', true, 'AbortError', 'dismissed', ''],
  ['saves what it may not share', true, 'NotAllowedError', 'shared', 'velmor.png'],
  ['saves what it cannot share', false, undefined, 'shared', 'velmor.png'],
])('a browser %s', async (_, canShare, failure, outcome, saved) => {
  const link = { click: jest.fn(), download: '' };
  const share = jest.fn(async (_sheet: { files: File[] }) => {
    if (failure) throw new DOMException('', failure);
  });
  const browser = {
    navigator: { canShare: () => canShare, share },
    document: { createElement: () => link },
    fetch: async () => ({ blob: async () => new Blob(['picture'], { type: 'image/png' }) }),
  };
  // Defined as configurable so that the next row can replace them again.
  for (const [name, value] of Object.entries(browser))
    Object.defineProperty(global, name, { value, configurable: true });

  const { shareFile } = require('./index.web') as typeof import('./index.web');
  expect(await shareFile('data:image/png;base64,', TITLE)).toBe(outcome);
  expect(link.download).toBe(saved);
  expect(link.click).toHaveBeenCalledTimes(saved ? 1 : 0);
  // With canShare false the sheet is never opened, so there is no call to look at.
  if (canShare) expect(share.mock.calls[0][0].files[0]).toMatchObject({ type: 'image/png' });
});
