/*
 * Takes the browser's Google sign-in through a failed load, a closed dialog and a finished
 * sign-in, with the script loader, the dialog and Google's global object replaced. The steps build
 * on each other, since the module keeps its loaded script between calls.
 */
import { signIn } from './google.web';

const mockLoad = jest.fn(async (_url: string) => {});
const mockDialog = { place: {}, close: jest.fn(), onClose: () => {} };
jest.mock('./loadScript', () => ({ loadScript: (url: string) => mockLoad(url) }));
jest.mock('./dialog', () => ({
  openDialog: (_title: string, onClose: () => void) => Object.assign(mockDialog, { onClose }),
}));

test("a browser signs in by Google's own button, which can be left and tried again", async () => {
  const initialize = jest.fn();
  const renderButton = jest.fn();
  Object.assign(globalThis, { google: { accounts: { id: { initialize, renderButton } } } });

  mockLoad.mockRejectedValueOnce(new Error('offline'));
  await expect(signIn()).rejects.toThrow('offline');

  const left = signIn();
  // Lets the promises of the load settle, so that the button is drawn before the check.
  await new Promise(setImmediate);
  expect(renderButton).toHaveBeenCalledWith(mockDialog.place, expect.anything());
  mockDialog.onClose();
  await expect(left).resolves.toBeNull();

  const finished = signIn();
  await new Promise(setImmediate);
  initialize.mock.lastCall[0].callback({ credential: 'token' });
  await expect(finished).resolves.toMatchObject({ provider: 'GMAIL', idToken: 'token' });
  expect(mockDialog.close).toHaveBeenCalledTimes(1);
  // The failed load never came as far as `initialize`, and the third sign-in reused the script of
  // the second.
  expect(initialize).toHaveBeenCalledTimes(1);
});
