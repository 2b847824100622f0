/*
 * Shows marked-up strings through `TextDecorator` and two gradient texts, one between plain words
 * and one running vertically. The strings are fixed, so the section keeps no state.
 */
import { View } from 'react-native';
import { GradientText } from '@/kit/GradientText';
import { TextDecorator } from '@/kit/TextDecorator';
import { themeColor } from '@/kit/theme';

export const title = 'Decorated and gradient text';

/**
 * Double braces enclose a decorated part: its text first, then its marks, separated by bars.
 * `color` is followed by its value, and a gradient can take several colours joined by semicolons.
 * The strings double as keys, so no two may be equal.
 */
const EXAMPLES = [
  '{{Pay before|color|silver}} {{Sept 15|SemiBold}} {{to avoid penalties|color|silver}}',
  'A link was sent to {{email|ExtraBold|color|deductionGreen}} to upload your bank statements',
  'You saved {{$1,240|gradient}} this year, and {{more is on its way|gradient|color|velmorGreen;white;incomeViolet}}',
  '{{Medium|Medium}} {{SemiBold|SemiBold}} {{Bold|Bold}} {{ExtraBold|ExtraBold}}',
];

const AMOUNT = '$3,480';
const UPWARD = 'From bottom to top';
const COLORS = [themeColor.velmorGreen, themeColor.velmorYellow];

/**
 * Every example gets the same `variables`, though only the second one contains `email`.
 */
export default function DecoratedTextSection() {
  return (
    <View style={{ gap: 20 }}>
      {EXAMPLES.map((value) => (
        <TextDecorator key={value} value={value} variables={{ email: 'sam@example.com' }} />
      ))}
      <TextDecorator type="H6" center value="Get {{every deduction|SemiBold|color|velmorGreen}}" />
      <GradientText
        type="H6"
        fontWeight="SemiBold"
        gradientColors={COLORS}
        alternateColor={themeColor.velmorGreen}
        textBeforeGradient="You need to set aside "
        textAfterGradient=" for taxes"
      >
        {AMOUNT}
      </GradientText>
      <GradientText
        type="H5"
        fontWeight="Bold"
        gradientColors={COLORS}
        gradientOrientation="VERTICAL"
      >
        {UPWARD}
      </GradientText>
    </View>
  );
}
