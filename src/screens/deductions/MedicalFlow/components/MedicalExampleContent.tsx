/*
 * Draws one example as a framed picture, the deductible amount, the reason for it and a row of
 * dots for the position. It holds no state: the example passed in decides everything, including
 * which dot is lit.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

export type MedicalExample = {
  /**
   * Counts from zero and is compared with the entries of DOTS; a value outside them would light no
   * dot.
   */
  index: number;
  /**
   * Shown as it is behind a dollar sign, so any thousands separator has to be in the string
   * already.
   */
  amount: string;
  picture: ImageSourcePropType;
  explanation: string;
};

/**
 * One entry for each example of the carousel. A third example needs a 2 here, or its slide would
 * show no active dot.
 */
const DOTS = [0, 1];

export const MedicalExampleContent = ({ example }: { example: MedicalExample }) => (
  <View style={exampleStyles.slide}>
    <View style={exampleStyles.frame}>
      <Image source={example.picture} accessible={false} style={exampleStyles.picture} />
    </View>
    <Text center>Medical Deductions applicable for Arlo are</Text>
    <Text type="H5" fontWeight="Bold" center>
      {`$${example.amount}`}
    </Text>
    <Text type="S" center color={themeColor.silver}>
      {example.explanation}
    </Text>
    <View style={exampleStyles.dots}>
      {DOTS.map((index) => (
        <View
          key={index}
          style={[exampleStyles.dot, index === example.index && exampleStyles.active]}
        />
      ))}
    </View>
  </View>
);

const exampleStyles = StyleSheet.create({
  slide: { flex: 1, gap: 8, paddingHorizontal: 16 },
  frame: {
    marginVertical: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: themeColor.black70,
  },
  picture: { width: '100%', height: 180, resizeMode: 'contain' },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginTop: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: themeColor.black70 },
  active: { backgroundColor: themeColor.velmorGreen },
});
