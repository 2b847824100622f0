/*
 * Turns the buckets and the state of the animation into three stops, each with the line before it.
 * The phase picks colours and markers and changes with a render, while the shared values move
 * widths and opacities in between.
 */
import type { SharedValue } from 'react-native-reanimated';
import { themeColor } from '@/kit/theme';
import { PHASE, type useMilestoneSteps } from '../../hooks/useMilestoneSteps';

const { velmorGreen, velmorYellow, black70 } = themeColor;

type Opacity = number | SharedValue<number>;

/** A milestone and the line that leads to it. */
export type Stop = {
  bucket: string | undefined;
  /** Grey beyond its progress. */
  line: { color: string; progress?: SharedValue<number> };
  /** A tick, or a ring of this colour. */
  marker: 'tick' | string;
  markerOpacity?: Opacity;
  labelColor: string;
  labelOpacity?: Opacity;
};

type Buckets = { current: string; past: readonly string[]; future: readonly string[] };

const FULL = { color: velmorGreen };
const GREY = { color: black70 };
/**
 * The look of a stop not reached yet; its line is grey as well.
 */
const AHEAD = { line: GREY, marker: black70, labelColor: black70 };
const DONE = { line: FULL, marker: 'tick', labelColor: themeColor.white };

/** From left to right: what is finished, what was just finished, what comes next. */
export const getStops = (
  { current, past, future }: Buckets,
  steps: ReturnType<typeof useMilestoneSteps>,
): Stop[] => {
  const { phase, solidAcquaProgress, firstMilestoneOpacity } = steps;
  const { secondProgress, secondMilestoneOpacity } = steps;
  // Phases are compared by order, so their values must rise along the animation.
  const isReached = phase >= PHASE.SOLID_PROGRESS_DONE;
  const isGoingOn = phase >= PHASE.FIRST_MILESTONE_REACHED;

  // The card uses the same test to choose its first phase, so both must change together.
  if (future.length !== 1 && future.length !== 2) {
    // The last stop keeps a grey ring while its line fills; then the ring is left out, and the
    // tick of DONE shows and fades in.
    const last: Stop = {
      ...DONE,
      bucket: current,
      line: { color: velmorGreen, progress: secondProgress },
      labelOpacity: secondMilestoneOpacity,
      ...(phase >= PHASE.SECOND_PROGRESS_DONE
        ? { markerOpacity: firstMilestoneOpacity }
        : { marker: black70 }),
    };
    return [
      { ...DONE, bucket: past[0] },
      { ...DONE, bucket: past[1] },
      isGoingOn ? last : { ...AHEAD, bucket: current },
    ];
  }

  // The line is set after the spread, so it can fill while the rest still looks unreached. Before
  // that point the last spread gets false and adds nothing.
  const finished: Stop = {
    ...(isReached ? DONE : AHEAD),
    bucket: current,
    line: { color: velmorGreen, progress: solidAcquaProgress },
    ...(isReached && {
      labelOpacity: firstMilestoneOpacity,
      markerOpacity: future.length === 2 ? firstMilestoneOpacity : 1,
    }),
  };
  const next: Stop = isGoingOn
    ? {
        bucket: future[0],
        line: { color: velmorYellow, progress: secondProgress },
        marker: velmorYellow,
        markerOpacity: secondMilestoneOpacity,
        labelColor: themeColor.white,
        labelOpacity: secondMilestoneOpacity,
      }
    : { ...AHEAD, bucket: future[0] };
  // With current 'ND', past ['PS'] and future ['DE'], the stops are PS, ND, DE; with future ['DE',
  // 'PS'] they are ND, DE, PS.
  return future.length === 2
    ? [finished, next, { ...AHEAD, bucket: future[1] }]
    : [{ ...DONE, bucket: past[0] }, finished, next];
};
