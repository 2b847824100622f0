/*
 * Sets one label under each period, at a place taken from the same positionOf that the selection
 * uses, so the labels follow the drawing above them. The selected label becomes a light pill with
 * dark letters.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../Text';
import { themeColor } from '../theme';
import { X_AXIS_HEIGHT } from './constants';
import type { GraphValue } from './periods';

type Props = {
  data: readonly GraphValue[];
  /**
   * In the order of data. They also serve as React keys, so they must differ from each other;
   * where one is missing, the index takes its place.
   */
  labels: readonly string[];
  /** The selected period. */
  value: number;
  itemWidth: number;
  /**
   * Gives the middle of a period. Half an item is taken off for the left edge: a middle of 75 and
   * a width of 50 start at 50.
   */
  positionOf: (index: number) => number;
};

/** Here the selected name would reach over its neighbour's. */
const NARROW = 36;

/** The names of the periods, each in the middle of its own. */
export const XAxis = ({ data, labels, value, itemWidth, positionOf }: Props) => (
  <View style={styles.row}>
    {data.map((amount, index) => {
      // A selected period without an amount keeps its plain label.
      const isSelected = index === value && amount !== undefined;
      return (
        <View
          key={labels[index] ?? index}
          style={[styles.place, { left: positionOf(index) - itemWidth / 2, width: itemWidth }]}
        >
          <View
            style={[
              styles.pill,
              isSelected && styles.selected,
              itemWidth < NARROW && styles.narrow,
            ]}
          >
            <Text
              fontWeight={isSelected ? 'SemiBold' : 'Regular'}
              color={isSelected ? themeColor.black90 : themeColor.silver}
              style={styles.label}
            >
              {labels[index]}
            </Text>
          </View>
        </View>
      );
    })}
  </View>
);

/**
 * The places are absolute and give the row no height, so it has to be set.
 */
const styles = StyleSheet.create({
  row: { height: X_AXIS_HEIGHT },
  place: { position: 'absolute', top: 4, alignItems: 'center' },
  pill: { height: 17, justifyContent: 'center', paddingHorizontal: 5, borderRadius: 8.5 },
  selected: { backgroundColor: themeColor.white },
  narrow: { paddingHorizontal: 2 },
  label: { fontSize: 11, lineHeight: 17, letterSpacing: 0.7 },
});
