/*
 * Checks that CONTENT_HEIGHT is kept out of the snapPoints handed to the sheet, even when that
 * leaves the list empty.
 */
import { render, screen } from '@testing-library/react-native';
import { BottomDrawer } from './BottomDrawer';

jest.mock('@gorhom/bottom-sheet', () => require('../BottomSheet/kitForTests'));

test.each([
  [['CONTENT_HEIGHT'], []],
  [['20%', 'CONTENT_HEIGHT'], ['20%']],
])('a drawer of %j opens at heights that the kit knows', (snapPoints, heights) => {
  render(<BottomDrawer snapPoints={snapPoints} index={0} />);
  expect(screen.getByTestId('bottomSheetKit')).toHaveProp('snapPoints', heights);
});
