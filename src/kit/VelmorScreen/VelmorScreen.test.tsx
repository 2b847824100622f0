/*
 * Checks that a screen renders and reacts to its button without any provider around it, and that
 * the new background overrides the header's own style.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, View } from 'react-native';
import { BUTTON_GROUP } from '../BottomContainer';
import { Text } from '../Text';
import { VelmorScreen } from '.';

// Rendered bare on purpose: no navigation, no safe-area provider, no store.
test('stands without navigation, safe-area measures and store', () => {
  const save = jest.fn();
  render(
    <VelmorScreen
      middleTitle="Buckets"
      scrollableChildren
      shouldShowLinearGradient
      stickyfooter={<Text>Footer</Text>}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Save"
      primaryButtonOnPress={save}
    >
      <Text>Content</Text>
    </VelmorScreen>,
  );
  // getByText throws when a text is missing, so a lost part fails the test by itself.
  for (const text of ['Buckets', 'Content', 'Footer']) expect(screen.getByText(text)).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  expect(save).toHaveBeenCalledTimes(1);
});

test('the new background wins over what a screen gives its header', () => {
  render(
    <VelmorScreen useNewBackground headerContainerStyle={{ backgroundColor: 'red' }}>
      <View />
    </VelmorScreen>,
  );
  // The header is recognised by its height and zIndex alone, so changing either in the nav bar
  // means changing them here.
  const [header] = screen.UNSAFE_getAllByType(View).filter((view) => {
    const style = StyleSheet.flatten(view.props.style) ?? {};
    return style.height === 50 && style.zIndex === 10000;
  });
  // With no matching view, flatten returns undefined and reading the colour fails the test.
  expect(StyleSheet.flatten(header?.props.style).backgroundColor).toBe('#0D0F0F');
});
