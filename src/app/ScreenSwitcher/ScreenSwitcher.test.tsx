/*
 * Mocks the model picker so that the test itself calls the callback the picker would, then reads
 * the window size a child sees.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PixelRatio, Text, useWindowDimensions } from 'react-native';
import { ScreenSwitcher } from '.';
import { askForModel } from './askForModel';

jest.mock('./askForModel', () => ({ askForModel: jest.fn() }));

const Size = () => {
  const { width, height, scale, fontScale } = useWindowDimensions();
  return <Text>{[width, height, scale, fontScale].join(' ')}</Text>;
};

test('a picked model gives the app the window of that phone', () => {
  const fontScale = PixelRatio.getFontScale();
  render(
    <ScreenSwitcher>
      <Size />
    </ScreenSwitcher>,
  );
  fireEvent.press(screen.getByText('Default'));
  const [, names, choose] = jest.mocked(askForModel).mock.calls[0];
  expect(names).toHaveLength(5);
  act(() => choose(names[1]));
  // The second model has 1242 by 2208 physical pixels at scale 3, so the window is 414 by 736,
  // while the font scale stays the phone's.
  expect(screen.getByText(`414 736 3 ${fontScale}`)).toBeTruthy();
  expect(screen.getByText(names[1])).toBeTruthy();
});
