import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PHASE, useMilestoneSteps } from '../../hooks/useMilestoneSteps';
import { Line } from './Line';
import { MARKER_SIZE, Milestone } from './Milestone';
import { getStops } from './stops';

type Props = { current: string; past: readonly string[]; future: readonly string[] };

/** The way through the three buckets: what is finished fills, what comes next lights up. */
export const AnimatedMilestone = (props: Props) => {
  const { width, height } = useWindowDimensions();
  // At the end of the way there is no line to fill before the last milestone.
  const [firstPhase] = useState(
    props.future.length === 1 || props.future.length === 2
      ? PHASE.NOT_STARTED
      : PHASE.SOLID_PROGRESS_DONE,
  );
  const steps = useMilestoneSteps(firstPhase);
  const between = width * (height < 800 ? 0.13 : 0.15);
  const size = { width: width * 0.9, height: Math.min(140, Math.max(130, height * 0.14)) };
  // The last milestone stands as far from its edge as the first one.
  const before = (size.width - 2 * between - 3 * MARKER_SIZE) / 2;
  return (
    <View style={[cardStyles.card, size]}>
      {getStops(props, steps).map((stop, index) => (
        <View key={stop.bucket ?? index} style={cardStyles.stop}>
          <Line {...stop.line} width={index === 0 ? before : between} />
          <Milestone {...stop} />
        </View>
      ))}
    </View>
  );
};

const cardStyles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    borderWidth: 1,
    borderColor: '#404040',
    borderRadius: 16,
    overflow: 'hidden',
  },
  stop: { flexDirection: 'row', alignItems: 'center' },
});
