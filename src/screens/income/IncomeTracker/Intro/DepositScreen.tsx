/*
 * Tells the user how many deposits were found and what they add up to, then offers to review them
 * or to connect more accounts. The amount starts at 0 and gets its real value shortly after mount,
 * so that it has something to roll up from. Opening the screen, going back and connecting are
 * reported to analytics on the way.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { countOf } from '@/constants/helpers/texts';
import type { TransactionRecord } from '@/contract/records/transactions';
import { BUTTON_TO_EDGE, ButtonContainer } from '@/kit/BottomContainer';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import { useHeldLowerEdge } from '@/kit/Layers';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { useAppRoute } from '@/kit/navigation/useAppRoute';
import { RollingAmount } from '@/kit/RollingAmount';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { Animation } from '@/platform/animation';
import { logClickEvent, trackScreenOpen } from '@/services/analytics/events';
import { IncomeScreen } from '@/shared/IncomeScreen';
import { totalOf } from '../hooks/useDepositPiles';

/**
 * Part of the analytics events of this screen, so a change here changes the name they are filed
 * under. The back button is the exception and reports a different screen.
 */
const SCREEN = 'Depositsfound';
const FRAME_LOG = { shortDesc: SCREEN, screen: SCREEN };
const CONNECT = 'connect_statements_df';
const CONNECT_LOG = { shortDesc: CONNECT, screen: SCREEN };

/**
 * Leaves RollingAmount at 0 for a moment before the total arrives; a total given at the first
 * render would leave no change to show.
 */
const ROLL_WAITS_MS = 100;

type Props = { onBack: () => void; possibleDeposits: TransactionRecord[] };

/** Says what came in, and leads to the review. */
export const DepositScreen = ({ onBack, possibleDeposits }: Props) => {
  const navigation = useAppNavigation();
  useHeldLowerEdge();
  // The route may have no params. The callback is then undefined and is passed on to the review as
  // such.
  const { onDoneReview } = useAppRoute<'IncomeModuleIntro'>().params ?? {};
  const count = possibleDeposits.length;
  const total = totalOf(possibleDeposits);
  // useState keeps the sum of the first render. The effect below depends on it, so a total that
  // later changes, say from 300 to 350, neither starts the timer again nor reports the opening a
  // second time.
  const [totalAtFirst] = useState(total);
  const [shownTotal, setShownTotal] = useState(0);

  useEffect(() => {
    trackScreenOpen(SCREEN);
    const timer = setTimeout(() => setShownTotal(totalAtFirst), ROLL_WAITS_MS);
    // Leaving within the 100 ms drops the timer, so no state is set on a screen that is gone.
    return () => clearTimeout(timer);
  }, [totalAtFirst]);

  const back = () => {
    logClickEvent({
      short_desc: 'x_button_income_tracker_popup',
      type: CLICK_EVENT_TYPE.IMAGE,
      text: '',
      screen: 'IncomeTrackerHomeIntervention',
    });
    onBack();
  };
  const connect = () => {
    logClickEvent({
      short_desc: CONNECT,
      type: CLICK_EVENT_TYPE.SECONDARY,
      text: 'Connect more statements',
      screen: SCREEN,
    });
    // A plain navigate keeps this screen in the stack, so the user can come back to it from the
    // linking.
    navigation.navigate('PlaidLink');
  };
  // The review replaces this screen instead of covering it, so going back from the cards does not
  // lead here again. Its button logs the current total, not the amount that is still rolling.
  return (
    <IncomeScreen logEvent={FRAME_LOG} onBack={back}>
      <View style={styles.body}>
        <Text accessibilityRole="header" type="H6" fontWeight="SemiBold" center>
          Let’s review your deposits
        </Text>
        <Animation
          source={animationIndex.reviewYourDeposits}
          loop={false}
          style={styles.animation}
        />
        <View style={styles.box}>
          <Text type="BASE" center>
            {`We found ${countOf(count, 'deposit')} totalling`}
          </Text>
          <RollingAmount amount={shownTotal} lineHeight={44} style={styles.amount} />
        </View>
      </View>
      <View style={styles.footer}>
        <Text type="S" center color={themeColor.offWhite}>
          If you have more income accounts, connect them now or continue reviewing deposits
        </Text>
        <ButtonContainer>
          <PrimaryButton
            title="Review deposits"
            logEvent={{
              shortDesc: 'continue_deposits_found',
              screen: SCREEN,
              extraParams: { total_deposits: count, total_amount: total },
            }}
            onPress={() => navigation.replace('PossibleIncomeCards', { onDoneReview })}
          />
          <SecondaryButton title="Connect more accounts" logEvent={CONNECT_LOG} onPress={connect} />
        </ButtonContainer>
      </View>
    </IncomeScreen>
  );
};

/**
 * The animation is 232 high but may shrink. Views in React Native do not shrink by default, so on
 * a short screen it gives up height while the box below keeps its own.
 */
const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
  animation: { width: '100%', height: 232, flexShrink: 1 },
  box: {
    alignSelf: 'stretch',
    gap: 4,
    paddingVertical: 16,
    borderRadius: 12,
    backgroundColor: themeColor.black90,
  },
  amount: { fontSize: themefonts.font36, color: themeColor.incomeViolet },
  footer: { gap: 16, paddingTop: 16, paddingHorizontal: 16, paddingBottom: BUTTON_TO_EDGE },
});
