/*
 * Draws a question mark in a circle, dark with a yellow rim or, when selected, filled yellow with
 * a dark mark; it handles no press itself.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/kit/Icon';
import { themeColor } from '@/kit/theme';

export const UnsureButton = ({ selected = false }: { selected?: boolean }) => (
  <View style={[unsureStyles.circle, selected && unsureStyles.selected]}>
    <Icon
      type="QUESTION_MARK"
      size="XS"
      color={selected ? themeColor.black80 : themeColor.velmorYellow}
    />
  </View>
);

/**
 * The radius is half of the 40 wide side, which makes the box round.
 */
const unsureStyles = StyleSheet.create({
  circle: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: themeColor.velmorYellow,
    backgroundColor: themeColor.black80,
    alignItems: 'center',
    justifyContent: 'center',
  },
  selected: { backgroundColor: themeColor.velmorYellow },
});
