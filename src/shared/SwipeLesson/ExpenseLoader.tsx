/*
 * Plays two timed scenes in a full-screen modal and then calls onEnd; no data is fetched. The
 * loading scene fades out, its end flips a flag, and the flag swaps in the loaded scene, whose end
 * is the caller's. The two scenes carry different keys because FadeSteps reads its steps once:
 * without a fresh mount the second list would not run.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { BackAwareModal } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { Animation } from '@/platform/animation';
import { FadeSteps } from './FadeSteps';

/**
 * Stays readable for 1500 ms, then fades for 1000 ms, so the second scene starts after 2500 ms.
 */
const LOADING = [{ wait: 1500, to: 0, duration: 1000 }];
/**
 * Fades in, holds and fades out, 1000 ms each: 3000 ms, which puts onEnd about 5500 ms after the
 * modal first appears.
 */
const LOADED = [
  { to: 1, duration: 1000 },
  { wait: 1000, to: 0, duration: 1000 },
];

type Props = { onEnd: () => void; onBack: () => void };

/** Pretends to load the sample expenses. */
export const ExpenseLoader = ({ onEnd, onBack }: Props) => {
  const [isLoaded, setIsLoaded] = useState(false);
  return (
    <BackAwareModal animationType="none" transparent onRequestClose={onBack}>
      <View style={loaderStyles.layer}>
        {isLoaded ? (
          <FadeSteps key="loaded" from={0} steps={LOADED} onEnd={onEnd} style={loaderStyles.column}>
            <Animation
              source={animationIndex.expenseLoaded}
              loop={false}
              style={loaderStyles.animation}
            />
            <Text type="H6" center fontWeight="SemiBold" aria-live="polite">
              Expenses Loaded
            </Text>
          </FadeSteps>
        ) : (
          <FadeSteps
            key="loading"
            from={1}
            steps={LOADING}
            onEnd={() => setIsLoaded(true)}
            style={loaderStyles.column}
          >
            <Animation source={animationIndex.expenseLoader} style={loaderStyles.animation} />
            <Text type="H6" center fontWeight="SemiBold">
              Loading sample expenses
            </Text>
          </FadeSteps>
        )}
      </View>
    </BackAwareModal>
  );
};

const loaderStyles = StyleSheet.create({
  layer: { flex: 1, justifyContent: 'center', backgroundColor: themeColor.black },
  column: { alignItems: 'center', gap: 16 },
  animation: { width: 150, height: 150 },
});
