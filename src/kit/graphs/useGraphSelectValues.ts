/*
 * Measures a graph, places its periods and keeps track of the selected one. The layout callback
 * stores the visible width, from which come the width of an item and then the position of each
 * period. A released touch is compared with those same positions, and the period found goes
 * through the same selection step that callers can use directly. The selection lives either here
 * or with the caller, depending on whether a value is passed.
 */
import { useMemo, useState } from 'react';
import { type LayoutChangeEvent, PanResponder } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { vibrateLightly } from '@/platform/haptics';
import { isFeatureSupportedInThisBuild } from '@/platform/installedBuild';
import { logClickEvent } from '@/services/analytics/events';
import type { ClickLogEvent } from '../Buttons';
import { useStable } from '../hooks/useStable';
import { NUMBER_OF_TICKS_X_AXIS, Y_AXIS_DEFAULT_WIDTH } from './constants';
import type { GraphValue } from './periods';
import { type GraphScale, getScale, nearestPeriod } from './positions';

type Config = { data: readonly GraphValue[]; scale?: GraphScale };

export type GraphSelection = {
  /** Without it the graph keeps the selection itself, and begins with none. */
  value?: number;
  onChange?: (index: number) => void;
  labels?: readonly string[];
  logEvent?: ClickLogEvent;
};

/**
 * A shortDesc of "income" and the name "swipe" are logged as "income_graph_swipe". Fields not
 * named here travel as extra parameters, and extraParams wins where both have the same key.
 */
const logGraphEvent = (
  { shortDesc, screen, extraParams, ...others }: ClickLogEvent,
  event: { name: string; type: string; text?: string },
) =>
  logClickEvent({
    short_desc: `${shortDesc}_graph_${event.name}`,
    type: event.type,
    screen,
    text: event.text,
    extraParams: { ...others, ...extraParams },
  });

/** Whole points, so that a layout pass does not set off another one. */
const widthOf = ({ nativeEvent }: LayoutChangeEvent) => Math.floor(nativeEvent.layout.width);

/** How a graph is laid out sideways, and which of its periods is selected. */
export const useGraphSelectValues = (config: Config, options: GraphSelection) => {
  const { data, scale = 'linear' } = config;
  const { value, onChange, labels = [], logEvent } = options;
  const [visibleWidth, setVisibleWidth] = useState(0);
  const [yAxisWidth, setYAxisWidth] = useState(Y_AXIS_DEFAULT_WIDTH);
  // -1 is the index of no period, so nothing is selected at first.
  const [ownValue, setOwnValue] = useState(-1);

  const count = data.length;
  // Up to the tick count, the periods share the visible width; beyond it each keeps the width of
  // one tick and the content grows. Twice as many periods as ticks make it twice as wide as what
  // is visible. An empty series would divide by zero, hence the 0.
  const itemWidth = count ? visibleWidth / Math.min(count, NUMBER_OF_TICKS_X_AXIS) : 0;
  const positionOf = useMemo(
    () => getScale({ scale, width: itemWidth * count, count }),
    [scale, itemWidth, count],
  );

  // The function stays the same between renders, so the pan responder is not rebuilt for it, yet
  // it reads the current data, value and callbacks.
  const { select } = useStable({
    select: (index: number) => {
      // Stops periods that have not started, and also the index 0 that a touch on an empty series
      // yields. An amount of 0 can still be selected.
      if (data[index] === undefined) return;
      if (logEvent)
        logGraphEvent(logEvent, {
          name: 'change_selected_item',
          type: CLICK_EVENT_TYPE.IMAGE,
          text: labels[index],
        });
      if (isFeatureSupportedInThisBuild('RN_HAPTIC_FEEDBACK')) vibrateLightly();
      // With a value from the caller nothing is stored here: the selection moves only once a new
      // value comes in.
      if (value === undefined) setOwnValue(index);
      else onChange?.(index);
    },
  });

  const panResponder = useMemo(
    () =>
      PanResponder.create({
        onStartShouldSetPanResponder: () => true,
        // Claims the touch before the views inside the graph can, so that the release arrives
        // here.
        onStartShouldSetPanResponderCapture: () => true,
        // A drag belongs to the scroll view around the graph.
        onMoveShouldSetPanResponder: () => false,
        onShouldBlockNativeResponder: () => false,
        onPanResponderRelease: ({ nativeEvent }) =>
          select(nearestPeriod(nativeEvent.locationX, count, positionOf)),
      }),
    [count, positionOf, select],
  );

  return {
    panResponder,
    select,
    selectedValue: value ?? ownValue,
    itemWidth,
    yAxisWidth,
    positionOf,
    onLayout: (event: LayoutChangeEvent) => setVisibleWidth(widthOf(event)),
    onYAxisLayout: (event: LayoutChangeEvent) => setYAxisWidth(widthOf(event)),
    onScrollEndDrag: () => {
      if (logEvent) logGraphEvent(logEvent, { name: 'swipe', type: CLICK_EVENT_TYPE.SWIPE });
    },
  };
};
