/*
 * Shows the result of the analysis for the selected year and lets the user finish this step.
 * useCompleted supplies the numbers, the banks, the overlay and the completion call, and the
 * presentational component turns them into a picture, a status and a card of counts. While a bank
 * is still pending, the list of banks takes the place of the "Status: Complete" heading. The
 * support button appears only if the chat is available, and reads the user's name and email from
 * the store itself.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { animationIndex } from '@/assets/animations';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { getValidTxnNumber } from '@/constants/helpers/money';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE, VelmorScreen } from '@/kit/VelmorScreen';
import { Animation } from '@/platform/animation';
import { logClickEvent } from '@/services/analytics/events';
import { getName } from '@/services/userName';
import { openFreshchat, RightCTAHelpText, shouldShowFreshChatIcon } from '@/shared/SupportChat';
import { useSelector } from '@/store/useSelector';
import { BankLogoCard } from './components/BankLogoCard';
import { ExpenseAnalyticsCardRevamp } from './components/ExpenseAnalyticsCard';
import { useCompleted } from './hooks/useCompleted';

const SupportButton = () => {
  // The name arrives as an object whose fields are spread into the chat call. Comparing by field
  // spares a render when the selector returns a new object with equal content.
  const name = useSelector(getName, shallowEqual);
  const email = useSelector((state) => state.profile.email);
  // The click is logged before the chat opens. A null email is passed on as undefined.
  const open = () => {
    logClickEvent({
      short_desc: 'Chat Icon',
      text: '',
      type: CLICK_EVENT_TYPE.ICON,
      screen: 'Status-Complete',
    });
    openFreshchat({ ...name, email: email ?? undefined });
  };
  return <RightCTAHelpText onPress={open} />;
};

/**
 * The limit itself counts as high: a window of 699 gets a tick of 160, one of 700 a tick of 240.
 */
const LOW_WINDOW = 700;
/**
 * Runs from the background colour to the same colour with an alpha of 00, so the grid emerges
 * without a tint. This needs the theme colour to be a six-digit hex value, since the two digits
 * are simply appended.
 */
const GRID_FADE = [themeColor.onbRevampBgColor, `${themeColor.onbRevampBgColor}00`] as const;

/**
 * The overlay's "Go Back" title is only a default: overlayInfo is spread after it, so a
 * buttonTitle in there wins, as with "Try again" when the numbers fail to load.
 */
export const ClassificationCompleteRevamp = (props: ReturnType<typeof useCompleted>) => {
  const { historicalTransactions, selectedYear, plaidInstitutions } = props;
  // Picks one year out of a table of counts. A table that is not there yet yields undefined
  // instead of throwing, and getValidTxnNumber turns the result into what the card shows.
  const countOf = (name: 'total_expenses' | 'unique_merchants' | 'data_points_examined') =>
    getValidTxnNumber(historicalTransactions[name]?.[selectedYear]);
  // On a low window the picture leaves the numbers their place.
  const tickSize = useWindowDimensions().height < LOW_WINDOW ? 160 : 240;
  // Logs first, then completes. The button is disabled through isBtnPressed, so the hook must
  // reset that flag after an error for a second try to be possible.
  const onNext = () => {
    logClickEvent({
      short_desc: 'ClassificationCompleteOnPressNext',
      text: 'Next',
      type: CLICK_EVENT_TYPE.PRIMARY,
    });
    props.completeOnboarding();
  };
  return (
    <VelmorScreen
      withoutLogo
      useNewBackground
      scrollableChildren
      rightCta={shouldShowFreshChatIcon() ? <SupportButton /> : undefined}
      containerStyle={styles.wide}
      wrapperStyles={styles.content}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Next"
      primaryButtonOnPress={onNext}
      primaryButtonDisabled={props.isBtnPressed}
      overlayProps={{ buttonTitle: 'Go Back', ...props.overlayInfo }}
      screen="Completed"
    >
      <View style={styles.grid}>
        <assetIndex.W2LessSuitedGrid width="100%" />
      </View>
      <LinearGradient colors={GRID_FADE} style={styles.gridFade} />
      <Animation
        source={animationIndex.actionCardGreenTickAnalysisHook}
        loop={false}
        style={[styles.tick, { width: tickSize, height: tickSize }]}
      />
      {props.isAnyInstitutionPending ? (
        <BankLogoCard plaidInstitutions={plaidInstitutions} />
      ) : (
        <View>
          <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header">
            Status: Complete
          </Text>
        </View>
      )}
      <ExpenseAnalyticsCardRevamp
        total_expenses={countOf('total_expenses')}
        unique_merchants={countOf('unique_merchants')}
        data_points_examined={countOf('data_points_examined')}
      />
    </VelmorScreen>
  );
};

/**
 * Holds the hook apart from the drawing, so that the component above depends on its props for
 * everything about the result.
 */
export const ClassificationCompleteFC = () => {
  const completed = useCompleted();
  useBackHandler();
  return <ClassificationCompleteRevamp {...completed} />;
};

const styles = StyleSheet.create({
  // The picture behind reaches both edges of the window.
  wide: { marginHorizontal: 0 },
  content: { paddingHorizontal: MARGIN_SIDE, paddingBottom: 16 },
  grid: { position: 'absolute', top: 0, right: 0, left: 0, pointerEvents: 'none' },
  gridFade: { position: 'absolute', top: 0, right: 0, left: 0, height: 80 },
  tick: { alignSelf: 'center' },
});
