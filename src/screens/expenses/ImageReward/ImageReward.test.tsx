/*
 * Checks the life of the picture screen: the status bar is hidden while it has focus and returns
 * under a covering screen, the drawn words survive that trip, and Continue ends on the tab bar.
 */
import { act, screen } from '@testing-library/react-native';
import { StatusBar } from 'react-native';
import { openScreen } from '@/app/testing';

const isStatusBarHidden = () =>
  screen.UNSAFE_queryAllByType(StatusBar).some(({ props }) => props.hidden);
/**
 * Read from `aria-label`, since the heading is an empty view.
 */
const shownWords = () => screen.getByRole('header').props['aria-label'];

test('the picture has the whole screen until something covers it, and a tap leads home', async () => {
  const { container, press, pressBack, routes } = await openScreen('ImageReward');
  const words = shownWords();
  expect(isStatusBarHidden()).toBe(true);

  await act(async () => container.navigate('TOS'));
  expect(isStatusBarHidden()).toBe(false);
  await pressBack();
  expect(shownWords()).toBe(words);

  await press('Continue');
  expect(routes()).toEqual(['tabBarScreens']);
  expect(isStatusBarHidden()).toBe(false);
});
