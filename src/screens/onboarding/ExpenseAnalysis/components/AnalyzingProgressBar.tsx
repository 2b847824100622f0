import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ProgressBar } from '@/kit/Overlay';

type Progress = {
  continuePolling: boolean;
  firstTrySuccessful: boolean;
  canMoveFwd: boolean;
  /** 1 once the slow phase has ended. */
  loadingFinishCount: 0 | 1;
  /** Where the bar rests until the analysis is complete. */
  pseudoStoppingPoint: number;
};

export type AnalyzingProgressBarProps = Progress & {
  goToNextScreen: () => void;
  continueNextProgress: () => void;
  showPercentage?: boolean;
  showBottomPercentage?: boolean;
  lessMargin?: boolean;
  barStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

const phaseOf = (progress: Progress) => {
  const { pseudoStoppingPoint: rest } = progress;
  if (!progress.continuePolling && progress.firstTrySuccessful)
    return { name: 'fast', from: 40, to: 100, time: 1000 };
  if (progress.loadingFinishCount === 0 || !progress.canMoveFwd)
    return { name: 'slow', from: 30, to: rest, time: 20_000 };
  return { name: 'finish', from: rest, to: 100, time: 1500 };
};

export const AnalyzingProgressBar = (props: AnalyzingProgressBarProps) => {
  const isFocused = useIsFocused();
  const phase = phaseOf(props);
  const [shown, setShown] = useState(phase);
  // Out of focus the analysis counts as not begun; the bar must not jump back while it slides away.
  if (isFocused && shown.name !== phase.name) setShown(phase);
  const { name, from, to, time } = shown;
  const goOn = isFocused ? props.goToNextScreen : () => {};
  return (
    <ProgressBar
      key={name}
      startingStep={from}
      stoppingStep={to}
      time={time}
      finishCallback={name === 'slow' ? props.continueNextProgress : goOn}
      showPercentage={props.showPercentage}
      showBottomPercentage={props.showBottomPercentage}
      style={props.lessMargin && { marginTop: 14 }}
      barStyle={props.barStyle}
      containerStyle={props.containerStyle}
    />
  );
};
