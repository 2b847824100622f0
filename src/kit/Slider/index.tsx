import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { fontFamilyDeterminer } from '@/constants/typography';
import { Text } from '../Text';
import { themeColor } from '../theme';
import { getLabelOffset } from './labelOffset';
import { SlideTrack } from './SlideTrack';

export type SliderProps = {
  /** 0 to 100. */
  percentage: number;
  /** Called at each step while the thumb moves. */
  setPercentage: (percentage: number) => void;
  steps?: number;
  /** Leaves out "0%" and "100%" below the track. */
  hideMinMax?: boolean;
  customTrackStyle?: StyleProp<ViewStyle>;
  /** Of the value that floats above the thumb. */
  customThumbStyle?: StyleProp<TextStyle>;
  /** What screen readers call it. */
  label?: string;
};

/** Takes a percentage; the value stands above the thumb. */
export const Slider = (props: SliderProps) => {
  const { percentage, setPercentage, steps = 5, hideMinMax = false, label } = props;
  return (
    <View>
      <View style={[sliderStyles.control, props.customTrackStyle]}>
        <Text
          aria-hidden
          style={[
            sliderStyles.value,
            { left: `${getLabelOffset(percentage)}%` },
            props.customThumbStyle,
          ]}
        >
          {`${percentage}%`}
        </Text>
        <SlideTrack value={percentage} step={steps} onSlide={setPercentage} label={label} />
      </View>
      {hideMinMax ? null : (
        <View style={sliderStyles.ends}>
          <Text fontSize={12}>0%</Text>
          <Text fontSize={12}>100%</Text>
        </View>
      )}
    </View>
  );
};

const sliderStyles = StyleSheet.create({
  control: { marginTop: 36 },
  value: {
    position: 'absolute',
    top: -36,
    fontFamily: fontFamilyDeterminer(),
    fontSize: 24,
    lineHeight: 32,
    color: themeColor.velmorGreen,
  },
  ends: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 4 },
});
