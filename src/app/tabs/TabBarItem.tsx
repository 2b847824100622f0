/*
 * Draws one button of the tab bar and reports presses to its parent. It keeps no state: the focus
 * arrives as a prop and decides the icon, the colour and the label's font.
 */
import { Pressable, StyleSheet } from 'react-native';
import { pressByKeyboard } from '@/kit/Buttons';
import { Icon, type IconType } from '@/kit/Icon';
import { forgetPress } from '@/kit/Layers';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * Travels back with the press, so the bar can use one handler for its items and needn't look up
 * which was pressed.
 */
export type TabPress = { name: string; index: number; isFocused: boolean };

type Props = TabPress & {
  icon: IconType;
  activeIcon: IconType;
  onPress: (press: TabPress) => void;
};

export const TabBarItem = ({ name, icon, activeIcon, isFocused, index, onPress }: Props) => {
  const color = isFocused ? themeColor.velmorGreen : themeColor.silver;
  // Shared by touch and keyboard, so both take the same steps, with forgetPress before the
  // parent's handler.
  const press = () => {
    forgetPress();
    onPress({ name, index, isFocused });
  };
  return (
    <Pressable
      accessibilityRole="tab"
      accessibilityLabel={name}
      aria-selected={isFocused}
      {...pressByKeyboard('tab', press)}
      onPress={press}
      style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
    >
      <Icon type={isFocused ? activeIcon : icon} color={color} />
      <Text
        type="XS"
        color={color}
        style={isFocused ? styles.label : [styles.label, styles.quietLabel]}
      >
        {name}
      </Text>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  cell: {
    // In a narrow window all three give way.
    flexBasis: 96,
    flexShrink: 1,
    marginVertical: 4,
    paddingVertical: 6,
    paddingHorizontal: 12,
    gap: 2,
    alignItems: 'center',
    borderRadius: 12,
  },
  pressed: { backgroundColor: themeColor.black80 },
  label: { fontSize: 10 },
  quietLabel: { fontFamily: 'Inter-Regular', fontWeight: '400' },
});
