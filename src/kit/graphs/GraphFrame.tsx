/*
 * Puts a plot and its period labels into a view that scrolls sideways, with the amounts fixed at
 * its left, or shows a shimmer in place of it all. A period is chosen by touch through the pan
 * handlers, or by arrow keys and screen reader actions, which both go through step. The scroll
 * view is drawn even while the graph has no width, since its layout event feeds the selection
 * hook; the contents wait until there is a width.
 */
import { type ReactNode, useEffect } from 'react';
import { ScrollView, StyleSheet, View, type ViewProps } from 'react-native';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { useEffectEvent } from '@/platform/effectEvent';
import { watchSidewaysDrag } from '@/platform/sidewaysDrag';
import { Shimmer, useIsShimmering } from '../Shimmer';
import type { Bounds } from './bounds';
import { GRAPH_HEIGHT, NUMBER_OF_TICKS_X_AXIS } from './constants';
import type { GraphValue } from './periods';
import type { useGraphSelectValues } from './useGraphSelectValues';
import { useScrollToEnd } from './useScrollToEnd';
import { XAxis } from './XAxis';
import { YAxis } from './YAxis';

/** What a graph shows side by side; the names are for those who cannot see the colours. */
type NamedSeries = { data: readonly GraphValue[]; name?: string };

type Props = {
  series: readonly NamedSeries[];
  bounds: Bounds;
  labels: readonly string[];
  selection: ReturnType<typeof useGraphSelectValues>;
  /** The drawing above the labels of the periods. */
  children: ReactNode;
};

/**
 * Any other key reads undefined here, and onKeyDown then leaves it to the browser.
 */
const KEY_STEPS: Record<string, number | undefined> = { ArrowRight: 1, ArrowLeft: -1 };

const spokenAmounts = (series: readonly NamedSeries[], index: number) =>
  series
    .map(({ data, name }) => {
      // Only a missing amount is spoken as such; zero is read out as money. A series without a
      // name gives the bare amount, as in "Q3: -$300".
      const value = data[index];
      const amount = value === undefined ? 'no amount' : CurrencyNumberFormatNoDec(value);
      return name ? `${name} ${amount}` : amount;
    })
    .join(', ');

const ScrollingFrame = ({ series, bounds, labels, selection, children }: Props) => {
  const { selectedValue, itemWidth, positionOf, panResponder, select, onScrollEndDrag } = selection;
  // The first series stands for all: its length gives the width of the graph, and its gaps decide
  // where step may go. There must be at least one series.
  const [{ data }] = series;
  const graphWidth = itemWidth * data.length;
  const scrollRef = useScrollToEnd({ isLoading: false, graphWidth });

  const endDrag = useEffectEvent(onScrollEndDrag);
  // The handler is reached through endDrag, so a new onScrollEndDrag does not set up the watch
  // again. What the watch returns is React's clean-up for this effect.
  useEffect(() => watchSidewaysDrag(scrollRef.current, endDrag), [scrollRef]);

  const step = (by: number) => {
    const next = selectedValue + by;
    // Stops at both ends, where the index falls outside the data, and also before a period without
    // an amount, which is not skipped. With nothing selected, at -1, a step forward reaches the
    // first period.
    if (data[next] === undefined) return;
    select(next);
    // The width in view: six periods, or all of them if there are fewer. Taking off half of it
    // brings the chosen period to the middle: with items 50 wide and a position of 425, the view
    // scrolls to 275.
    const seen = itemWidth * Math.min(data.length, NUMBER_OF_TICKS_X_AXIS);
    scrollRef.current?.scrollTo({ x: positionOf(next) - seen / 2, animated: true });
  };
  // Only browsers know keys here.
  const keys = {
    tabIndex: 0,
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      const by = KEY_STEPS[event.key];
      if (!by) return;
      // Otherwise the browser would also scroll by itself on the arrow key.
      event.preventDefault();
      step(by);
    },
  } as ViewProps;

  return (
    <View style={styles.graph}>
      <ScrollView
        ref={scrollRef}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={{ marginLeft: selection.yAxisWidth }}
        onLayout={selection.onLayout}
        onScrollEndDrag={onScrollEndDrag}
      >
        {graphWidth ? (
          <View
            {...keys}
            {...panResponder.panHandlers}
            accessible
            accessibilityRole="adjustable"
            accessibilityLabel="Amounts by period"
            aria-valuemin={0}
            aria-valuemax={data.length - 1}
            aria-valuenow={Math.max(selectedValue, 0)}
            aria-valuetext={
              selectedValue < 0
                ? 'None selected'
                : `${labels[selectedValue]}: ${spokenAmounts(series, selectedValue)}`
            }
            accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
            onAccessibilityAction={({ nativeEvent }) =>
              step(nativeEvent.actionName === 'increment' ? 1 : -1)
            }
            style={{ width: graphWidth }}
          >
            <View style={styles.untouchable}>
              {children}
              <XAxis
                data={data}
                labels={labels}
                value={selectedValue}
                itemWidth={itemWidth}
                positionOf={positionOf}
              />
            </View>
          </View>
        ) : null}
      </ScrollView>
      <YAxis {...bounds} width={selection.yAxisWidth} onLayout={selection.onYAxisLayout} />
    </View>
  );
};

/** What all graphs have in common: both axes, scrolling, and the selection of a period. */
export const GraphFrame = (props: Props) =>
  useIsShimmering() ? <Shimmer style={styles.graph} /> : <ScrollingFrame {...props} />;

const styles = StyleSheet.create({
  graph: { height: GRAPH_HEIGHT },
  // A touch is measured from the left edge of what it lands on.
  untouchable: { pointerEvents: 'none' },
});
