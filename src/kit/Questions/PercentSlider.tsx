/*
 * Shows a percentage as a number that travels above a slide track, with the two ends marked
 * beneath. It keeps no value: a slide goes to `onSlide`, and the number moves once the caller
 * passes the new `answer`.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { fontFamilyDeterminer } from '@/constants/typography';
import { SlideTrack } from '../Slider/SlideTrack';
import { Text } from '../Text';
import { themeColor } from '../theme';

type Props = { answer?: number; onSlide: (value: number) => void; label?: string };

export const PercentSlider = ({ answer = 0, onSlide, label }: Props) => {
  const { width: screen } = useWindowDimensions();
  // On a screen 400 wide the row is 340 and the column around it 360.
  const rowWidth = screen * 0.85;
  const row = [sliderStyles.row, { width: rowWidth }];
  // The number moves by 0.65% of the screen for each point: on a screen 400 wide, 40 gives a
  // margin of 104 and 100 gives 260, which leaves 80 of the row for the text.
  return (
    <View style={[sliderStyles.column, { width: screen * 0.9 }]}>
      <View style={row}>
        <Text style={[sliderStyles.value, { marginLeft: screen * 0.0065 * answer }]}>
          {`${answer}%`}
        </Text>
      </View>
      <SlideTrack
        value={answer}
        onSlide={onSlide}
        label={label}
        expectedWidth={rowWidth}
        style={row}
      />
      <View style={[row, sliderStyles.ends]}>
        <Text fontSize={12}>0%</Text>
        <Text fontSize={12}>100%</Text>
      </View>
    </View>
  );
};

const sliderStyles = StyleSheet.create({
  column: { maxWidth: '100%', alignItems: 'center' },
  row: { maxWidth: '100%' },
  value: {
    alignSelf: 'flex-start',
    fontFamily: fontFamilyDeterminer(),
    fontSize: 24,
    lineHeight: 32,
    color: themeColor.velmorGreen,
  },
  ends: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 7 },
});
