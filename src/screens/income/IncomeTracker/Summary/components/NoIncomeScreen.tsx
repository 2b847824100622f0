/*
 * Explains why there is no income to show and offers the next step. The deposit piles decide both
 * the message and the buttons: with deposits left to decide, review is the main action and
 * connecting an account the second; otherwise connecting is the only one. Each press is logged
 * before the navigation starts.
 */
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BUCKET } from '@/constants/classification';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { APP_CURR_MONTH, APP_CURR_YEAR } from '@/constants/years';
import { BUTTON_TO_EDGE } from '@/kit/BottomContainer';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import { useHeldLowerEdge } from '@/kit/Layers';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { ScreenScroll } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { useSelector } from '@/store/useSelector';
import { useDepositPiles } from '../../hooks/useDepositPiles';

const { NoIncome } = assetIndex;

const CONNECT = 'Connect your income statement';
const REVIEW = 'Review deposits';

/**
 * Each entry is a title followed by its explanation, and the screen takes them apart in that
 * order. The keys double as the result type of `caseOf`, so a case without texts does not compile.
 */
const TEXTS = {
  review: [
    'Review your deposits to set up Income Tracker!',
    'Connect all your statements to classify every deposit.',
  ],
  nonIncome: [
    'All your deposits are classified as non-income',
    'Connect a valid income statement to set up income tracker',
  ],
  cpa: [
    'The CPA team is looking at your deposits',
    'They show up here once they are classified as income.',
  ],
  notYet: [
    'No deposits this year yet',
    'They show up here the day after they arrive in a connected account.',
  ],
  none: [
    'We’re not seeing any deposits!',
    'Your connected account/s do not show any deposits. Please connect another account.',
  ],
};

/**
 * `type` picks a key of the event types, not its value. `text` stays empty unless the caller
 * passes the button's title, as the review press does.
 */
const logPress = (short_desc: string, type: 'PRIMARY' | 'SECONDARY', text = '') =>
  logClickEvent({
    short_desc,
    type: CLICK_EVENT_TYPE[type],
    text,
    screen: 'Incometrackeremptystatenodf',
  });

/** Stands in the place of the summary until a deposit counts as income. */
export const NoIncomeScreen = () => {
  const { navigate, replace } = useAppNavigation();
  useHeldLowerEdge();
  const appYear = useSelector((state) => state.appYear);
  const { possible, normal, later, nonIncome } = useDepositPiles();
  // Both undecided piles count, so a user who has only put deposits off still gets the review
  // button.
  const isPending = normal.length + later.length > 0;
  // The order matters, because several piles can be filled at once and the first match wins. With
  // nothing undecided, 3 possible and 5 non-income deposits the answer is "cpa": claiming that all
  // are non-income would be untrue while some are still being looked at. The last line is reached
  // only when all four piles are empty.
  const caseOf = (): keyof typeof TEXTS => {
    if (isPending) return 'review';
    if (possible.length > 0) return 'cpa';
    if (nonIncome.length > 0) return 'nonIncome';
    // Empty piles are put down to the young year only if the year on show is the current one and
    // its month is 0. An earlier year with no deposits gets "none".
    return appYear === APP_CURR_YEAR && APP_CURR_MONTH === 0 ? 'notYet' : 'none';
  };
  const [title, text] = TEXTS[caseOf()];

  const review = () => {
    logPress('review_deposits_income_summary', 'PRIMARY', REVIEW);
    // The normal pile goes first, and no parameters are needed for it. With 0 normal and 4 later
    // deposits, the bucket has to be named, or the review would not be told to open the later
    // ones. Replacing this screen keeps a step back from landing on it after the review.
    replace('PossibleIncomeCards', normal.length > 0 ? undefined : { bucket: BUCKET.LATER });
  };
  const connect = () => {
    // The event name records whether deposits were waiting, and the type follows the button's
    // rank, which changes with `isPending` in the same way below.
    if (isPending) logPress('connect_income_statement_df', 'SECONDARY');
    else logPress('connect_income_statement_nodf', 'PRIMARY');
    // This navigates instead of replacing, so the user can come back here from connecting an
    // account.
    navigate('PlaidLink');
  };
  return (
    <>
      <ScreenScroll contentContainerStyle={styles.content}>
        <NoIncome width={160} height={160} />
        <Text
          accessibilityRole="header"
          level={2}
          fontSize={themefonts.font20}
          fontWeight="SemiBold"
          center
          style={styles.title}
        >
          {title}
        </Text>
        <Text center color={themeColor.offWhite} style={styles.text}>
          {text}
        </Text>
      </ScreenScroll>
      <View style={styles.buttons}>
        {isPending ? (
          <>
            <PrimaryButton title={REVIEW} onPress={review} />
            <SecondaryButton title={CONNECT} onPress={connect} />
          </>
        ) : (
          <PrimaryButton title={CONNECT} onPress={connect} />
        )}
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  title: { maxWidth: 300, marginTop: 20, lineHeight: 28 },
  text: { maxWidth: 350, marginTop: 5, lineHeight: 24 },
  buttons: { gap: 20, paddingTop: 20, paddingHorizontal: 16, paddingBottom: BUTTON_TO_EDGE },
});
