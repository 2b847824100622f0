/*
 * The closing page of the lesson: a grid as wide as the window lies behind two lines of praise and
 * invitation, which drift in together. It holds no state and reports nothing back.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { DriftAnimation } from '@/kit/DriftAnimation';
import { Text } from '@/kit/Text';
import { Highlighted } from './Highlighted';

const { CardTypeGrid } = assetIndex;

export const SwipeLearnComplete = () => {
  // Read through the hook so the grid follows a rotation; a width of 400 gives a height of 320.
  const { width } = useWindowDimensions();
  return (
    <View style={completeStyles.page}>
      <View style={completeStyles.grid}>
        <CardTypeGrid width={width} height={width * 0.8} />
      </View>
      <DriftAnimation initialPosition={60} duration={400} delay={0}>
        <Text type="H6" center fontWeight="SemiBold" accessibilityRole="header">
          Well done!
        </Text>
        <Highlighted type="L" before={'Now start classifying your\n'} words="actual expenses" />
      </DriftAnimation>
    </View>
  );
};

const completeStyles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
  grid: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
