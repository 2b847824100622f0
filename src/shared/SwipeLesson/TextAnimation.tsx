/*
 * Covers its parent with a black layer and fades one text out on it, then calls onEnd. The layer
 * lies outside the fade and stays opaque, so the caller has to take it away.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { FadeSteps } from './FadeSteps';

/**
 * Without a wait the fade starts at once and onEnd follows after 4000 ms.
 */
const STEPS = [{ to: 0, duration: 4000 }];

type Props = { animationText: string; onEnd: () => void };

/** The last words, over everything. */
export const TextAnimation = ({ animationText, onEnd }: Props) => (
  <View style={closingStyles.layer}>
    <FadeSteps from={1} steps={STEPS} onEnd={onEnd}>
      <Text center fontWeight="SemiBold" aria-live="polite" style={closingStyles.text}>
        {animationText}
      </Text>
    </FadeSteps>
  </View>
);

const closingStyles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    backgroundColor: themeColor.black,
  },
  text: { fontSize: themefonts.font24, lineHeight: 34 },
});
