/*
 * Shows a waiting screen on which the progress bar sets the pace: no expenses are fetched here,
 * and the flow gets NEXT when the bar reports its end. Each time the screen gains focus a counter
 * rises, and that counter is the bar's key, so a return to the screen begins a new wait.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { animationIndex } from '@/assets/animations';
import { useLevelsSubscriber } from '@/flows/levels/context';
import type { Send } from '@/flows/levels/service';
import { ColoredStatusBar } from '@/kit/ColoredStatusBar';
import { useBackHandler } from '@/kit/hooks';
import { ProgressBar } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { Animation } from '@/platform/animation';

/**
 * The bar is given 7 seconds to go from 0 to 30 percent, so the flow moves on while it is still
 * far from full.
 */
const WAIT_MS = 7000;
const LAST_PERCENT = 30;

/**
 * Takes send as a prop and so does not read the levels context itself.
 */
export const FetchingExpensesRevamp = ({ send }: { send: Send }) => {
  // Zero means that the screen has not had focus yet; no bar is mounted then, so nothing can send
  // NEXT early. The first focus gives key 1, the next one key 2, and React replaces the bar.
  const [visit, setVisit] = useState(0);
  // The callback must keep its identity: a new one on each render would run the effect again, and
  // since it sets state, that would never end.
  useFocusEffect(useCallback(() => setVisit((count) => count + 1), []));

  return (
    <SafeAreaView style={styles.screen}>
      <ColoredStatusBar backgroundColor={themeColor.offBlack} />
      <View style={styles.texts}>
        <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header">
          {'A.I. is fetching your\nexpenses'}
        </Text>
        <Text type="BASE" center color={themeColor.silver}>
          This may take a few minutes
        </Text>
      </View>
      <Animation source={animationIndex.fetchingExpenses} style={styles.animation} />
      <View>
        {visit > 0 ? (
          // Each visit waits anew; the bar of an earlier one must not report any more.
          <ProgressBar
            key={visit}
            time={WAIT_MS}
            startingStep={0}
            stoppingStep={LAST_PERCENT}
            finishCallback={() => send('NEXT')}
            showBottomPercentage
            containerStyle={styles.track}
            barStyle={styles.bar}
          />
        ) : null}
      </View>
    </SafeAreaView>
  );
};

/** The user can only wait here, so the back button does nothing. */
export const FetchingExpensesFC = () => {
  const { send } = useLevelsSubscriber();
  useBackHandler();
  return <FetchingExpensesRevamp send={send} />;
};

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'space-evenly',
    paddingHorizontal: 16,
    backgroundColor: themeColor.offBlack,
  },
  texts: { gap: 8 },
  animation: { width: '100%', height: 270 },
  track: { height: 6, backgroundColor: themeColor.black70 },
  bar: { height: 6 },
});
