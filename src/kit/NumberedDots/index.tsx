/*
 * Draws one mark for each page of a carousel. The current page gets a label such as "3/5", the
 * others a small dot, which becomes a button when `onPress` is given. The component holds no
 * state: a press only reports an index, and the label moves once the parent passes a new
 * `activeDotIndex`.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Touchable } from '../Buttons';
import { Text } from '../Text';
import { themeColor } from '../theme';

type ActiveDotProps = {
  /** Counted from 1. */
  dotIndex: number;
  dotsLength: number;
  activeDotStyle?: StyleProp<ViewStyle>;
  activeDotTextStyle?: StyleProp<TextStyle>;
};

export type NumberedDotsProps = Omit<ActiveDotProps, 'dotIndex'> & {
  /**
   * Counted from 0, unlike `dotIndex`: 2 of 5 pages shows "3/5". A value outside the range leaves
   * plain dots and no label.
   */
  activeDotIndex: number;
  containerStyle?: StyleProp<ViewStyle>;
  /** Without it the dots only tell where the carousel stands. */
  onPress?: (index: number) => void;
};

export const ActiveDot = (props: ActiveDotProps) => (
  <View style={[styles.active, props.activeDotStyle]}>
    <Text
      fontSize={12}
      numberOfLines={1}
      color={themeColor.black}
      style={[styles.activeText, props.activeDotTextStyle]}
    >
      {`${props.dotIndex}/${props.dotsLength}`}
    </Text>
  </View>
);

/** Shows where a carousel stands: a dot for each page, and the current one with its number. */
export const NumberedDots = (props: NumberedDotsProps) => {
  // What remains in `active` are the two styles of the label, passed on as they are.
  const { activeDotIndex, dotsLength, containerStyle, onPress, ...active } = props;
  return (
    <View style={[styles.row, containerStyle]}>
      {Array.from({ length: dotsLength }, (_, index) => {
        const isActive = index === activeDotIndex;
        const dot = isActive ? (
          <ActiveDot dotIndex={index + 1} dotsLength={dotsLength} {...active} />
        ) : (
          <View style={styles.dot} />
        );
        // Pages have no identity but their position, so the position is the key.
        const key = `${index + 1}`;
        // The current page is no button, even with `onPress`: there is nowhere to go.
        if (isActive || !onPress) return <View key={key}>{dot}</View>;
        return (
          <Touchable
            key={key}
            accessibilityLabel={`Page ${index + 1} of ${dotsLength}`}
            onPress={() => onPress(index)}
            style={styles.target}
          >
            {dot}
          </Touchable>
        );
      })}
    </View>
  );
};

/**
 * A plain dot takes 14 across with its margins, a pressable one 24, so the row grows wider once
 * `onPress` is given.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  active: { margin: 3.5, borderRadius: 10, backgroundColor: themeColor.white },
  activeText: { paddingHorizontal: 6, paddingVertical: 1 },
  target: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  dot: {
    width: 7,
    height: 7,
    borderRadius: 3.5,
    marginHorizontal: 3.5,
    backgroundColor: themeColor.black70,
  },
});
