/*
 * Checks the document steps: how the upload page is opened and obeyed, the list of documents, and
 * the dates of the deadline reminder. The web view is replaced by a component that draws nothing
 * and keeps its props in mockPage, so a test can read what the page was given and play its
 * navigation back to the app. openUpload brings a test to the point where that page is open.
 */
import { act, screen } from '@testing-library/react-native';
import type { WebViewProps } from 'react-native-webview';
import { VelmorWebConfig } from '@/constants/buildConfig';
import { expectReports } from '@/platform/crashReporting/testing';
import { credentialStore } from '@/platform/credentialStore';
import { getAuthToken } from '@/services/storage/authToken';
import { openFiling } from '../testing';
import { getDeadlineReminder } from './reminderTexts';

/**
 * Jest lifts jest.mock above the other code and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockPage: { props?: WebViewProps } = {};
jest.mock('react-native-webview', () => ({
  WebView: (props: WebViewProps) => {
    mockPage.props = props;
    return null;
  },
}));
jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));

const PAGE = `${VelmorWebConfig.baseUrl}/webapp/doc-upload/user-dashboard`;

const openUpload = async () => {
  const app = await openFiling({ screen: 'FileTaxDocumentIntro' });
  await app.press('Upload documents');
  // Plays a change of address inside the page, then waits until the session has settled before the
  // test looks at the route.
  const report = (url: string) =>
    act(async () => {
      mockPage.props?.onNavigationStateChange?.({ url } as never);
      await app.session.settled();
    });
  return { ...app, report };
};

test.each(['submit', 'close'])(
  'the upload page ends with "%s", and only it is obeyed',
  async (end) => {
    const { report, steps } = await openUpload();
    // The stored value is a scheme and a token with a space between them; the page gets just the
    // second part.
    const [, token] = (await getAuthToken())?.split(' ') ?? [];
    expect(mockPage.props).toMatchObject({ source: { uri: PAGE }, incognito: true });
    expect(mockPage.props?.injectedJavaScript).toContain(JSON.stringify(token));
    // None of these may end the upload: the bare page, an unknown fragment, and the right fragment
    // on another host.
    for (const url of [PAGE, `${PAGE}#other`, `https://evil.test/#${end}`]) await report(url);
    expect(steps()).toEqual(['FileTaxDocumentIntro']);
    await report(`${PAGE}#${end}`);
    expect(steps()).toEqual(['FileTaxProgressStatus']);
  },
);

test('the upload page leads to the invitation of friends', async () => {
  const { report, routes } = await openUpload();
  await report(`${PAGE}#referral`);
  expect(routes().at(-1)).toBe('ReferAndEarnInvite');
});

test('without a session the page does not open, and there is a way out', async () => {
  const app = await openFiling({ screen: 'FileTaxDocumentIntro' });
  // The object outlives a single test, so props from an earlier one would hide that no page was
  // opened here.
  mockPage.props = undefined;
  expectReports('DocUploadAuthTokenFetchError');
  // The store answers null just while the upload is opened; afterwards the real lookup is back for
  // the way out.
  const get = jest.spyOn(credentialStore, 'get').mockResolvedValue(null);
  await app.press('Upload documents');
  get.mockRestore();
  expect(mockPage.props).toBeUndefined();
  await app.press('Close');
  expect(app.steps()).toEqual(['FileTaxProgressStatus']);
});

test('the documents are listed', async () => {
  await openFiling({ screen: 'FileTaxMailDocuments' });
  screen.getByText('1099 forms');
});

// Both sides of each border: the month's start, the 12th as the last day of the first text, and
// the 15th as the last day of the second.
test.each([
  ['2026-09-30', undefined],
  ['2026-10-01', /by Oct. 12/],
  ['2026-10-12', /by Oct. 12/],
  ['2026-10-13', /may not make/],
  ['2026-10-15', /may not make/],
  ['2026-10-16', undefined],
])('on %s people are reminded of %s', (day, title) => {
  // A time without an offset is read as local time, whereas a bare date would be UTC and could
  // fall on the day before.
  const reminder = getDeadlineReminder(new Date(`${day}T12:00:00`));
  if (title) expect(reminder?.title).toMatch(title);
  else expect(reminder).toBeUndefined();
});
