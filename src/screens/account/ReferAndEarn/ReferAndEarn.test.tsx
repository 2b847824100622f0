/*
 * Opens the referral screens by route name and follows them by button presses, with the native
 * share sheet replaced by a spy. The first tests cover the invitation: its text, the link fetched
 * when none is kept, and the notice when that fetch fails. The others check where the buttons lead
 * and that a failed request leaves the screen after a review usable. The spy is shared, so it is
 * reset before each test.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Share } from 'react-native';
import { openScreen } from '@/app/testing';
import { expectReports } from '@/platform/crashReporting/testing';
import { savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch, getState } from '@/store/storeRef';

const LINK_REQUEST = '/users/get_referral_link';
const INVITE = 'Invite & Earn';
/**
 * A function, because the link in the store can change between two looks within one test.
 */
const linkKept = () => getState().persistedUserData.referralLink;

const share = jest.spyOn(Share, 'share');
// Clears the calls of earlier tests, so that calls[0] belongs to the test that runs, and lets the
// sheet report a completed share.
beforeEach(() => share.mockReset().mockResolvedValue({ action: Share.sharedAction }));

test('the invitation ends with the own link, and two quick presses open one share sheet', async () => {
  const { settled } = await openScreen('ReferAndEarnInvite');
  expect(linkKept()).toMatch(/^http.+to=app$/);
  const button = screen.getByRole('button', { name: INVITE });
  // One act around both presses puts the second before any update from the first has been
  // rendered.
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await settled();
  expect(share).toHaveBeenCalledTimes(1);
  // The link becomes part of a pattern, in which a bare question mark would make the character
  // before it optional, so it is escaped.
  expect(share.mock.calls[0][0]).toEqual({
    message: expect.stringMatching(
      new RegExp(`Check out how it works: ${linkKept().replace('?', '\\?')}$`),
    ),
  });
});

/**
 * Passed as before, so the store is changed ahead of the screen being opened.
 */
const withoutLink = () => void dispatch(savePersistedData('referralLink', ''));

test('a missing link is fetched before the invitation goes out', async () => {
  const { press } = await openScreen('ReferAndEarnInvite', undefined, { before: withoutLink });
  await press(INVITE);
  expect(linkKept()).not.toBe('');
  expect(share.mock.calls[0][0]).toEqual({ message: expect.stringContaining(linkKept()) });
});

test('no invitation goes out without a link', async () => {
  const { failing, press } = await openScreen('ReferAndEarnInvite', undefined, {
    before: withoutLink,
  });
  expectReports('FailedToGetReferralLink');
  // Set after opening and before the press, so it is the fetch started by the press that fails.
  failing.add(LINK_REQUEST);
  await press(INVITE);
  expect(share).not.toHaveBeenCalled();
  await screen.findByText(/^We could not get your invitation link/);
});

test('opened by a link with nothing below, the way back leads home', async () => {
  const { press, routes } = await openScreen('ReferAndEarnInvite', undefined, { below: null });
  await press('Back');
  expect(routes()).toEqual(['tabBarScreens']);
});

test('after a review it offers the invitation, the next step and the way home', async () => {
  const { press, routes, sent } = await openScreen('ReferAndEarnPossibleComplete');
  // Opening the screen must send this request once, however often it renders.
  expect(sent.filter(({ url }) => url.includes('post_possible_flow'))).toHaveLength(1);
  screen.getByRole('button', { name: 'Continue' });
  await press('Invite now');
  expect(routes().at(-1)).toBe('ReferAndEarnInvite');
  await press('Back');
  await press('Skip');
  // The whole stack is compared: Skip has to remove the referral screen, not put the home on top
  // of it.
  expect(routes()).toEqual(['tabBarScreens']);
});

test('a failed request for the next step does not keep the screen covered', async () => {
  expectReports('FailedToFetchReviewCompleteFlow');
  const { press, routes } = await openScreen('ReferAndEarnPossibleComplete', undefined, {
    // The screen sends this request as it mounts, so the failure must be in place before it opens.
    before: ({ failing }) => failing.add('post_possible_flow'),
  });
  screen.getByRole('button', { name: 'Continue' });
  await press('Invite now');
  expect(routes().at(-1)).toBe('ReferAndEarnInvite');
});
