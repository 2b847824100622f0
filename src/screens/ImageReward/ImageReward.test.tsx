/*
 * Checks that the reward keeps its picture while open, and that the status bar is hidden only
 * while the picture is in front.
 */
import { act, screen } from '@testing-library/react-native';
import { StatusBar } from 'react-native';
import { openScreen } from '@/app/testing';
import { REWARD_IMAGES } from '@/assets/images/rewardImages';

const isStatusBarHidden = () => {
  // With no status bar mounted the list is empty and the result is false.
  const bars = screen.UNSAFE_queryAllByType(StatusBar);
  return bars.some(({ props }) => props.hidden);
};

test('a picture stays while it is open, and a tap leads back to the home', async () => {
  const random = jest.spyOn(Math, 'random').mockReturnValue(0.9999);
  const { press, routes } = await openScreen('ImageReward');
  // A second draw would now get 0 instead of 0.9999, so finding picture 21 shows that the first
  // choice was kept.
  random.mockReturnValue(0);
  screen.getByRole('header', { name: REWARD_IMAGES[21].words });
  expect(isStatusBarHidden()).toBe(true);
  await press('Continue');
  expect(routes()).toEqual(['tabBarScreens']);
  expect(isStatusBarHidden()).toBe(false);
  random.mockRestore();
});

test('the status bar comes back when another screen covers the picture', async () => {
  const { container } = await openScreen('ImageReward');
  await act(async () => container.navigate('MyCards'));
  expect(isStatusBarHidden()).toBe(false);
});
