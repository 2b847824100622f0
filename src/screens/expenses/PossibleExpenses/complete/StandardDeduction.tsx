/*
 * Explains whether the standard or the Schedule A deduction is the higher one and offers the
 * matching next steps. useStandardDeduction owns all state and handlers; the components here only
 * draw it, each from the same state object. Progress comes first, then either a failure with a
 * retry or the result. The breakdown popup and the filing status drawer lie over both of these.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Touchable } from '@/kit/Buttons';
import type { ScreenProps } from '@/kit/navigation/types';
import { possibleSummaryStyles } from '@/kit/styles';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { DeductionBreakOutPopUp } from '@/shared/DeductionBreakOutPopUp';
import { SummaryFailure } from '@/shared/ExpenseSummary/SummaryFailure';
import { SelectFilingStatusOverlay } from '@/shared/SelectFilingStatusOverlay';
import { FilingStatusNote, StandardAmount, StandardIsHigher } from '@/shared/StandardDeduction';
import { ProgressLoader } from './ProgressLoader';
import {
  GOT_IT,
  type StandardDeductionState,
  useStandardDeduction,
  VIEW_SCHEDULE_A,
} from './useStandardDeduction';

/**
 * Rendered as a component with its own width and height, unlike the invoice asset, which is the
 * source of an Image.
 */
const { EditIcon } = assetIndex;

/**
 * An empty status shows "Not chosen yet", and the trim removes the space it would leave at the end
 * of the spoken label. Pressing calls the hook's handler; the drawer itself is rendered by the
 * screen.
 */
const FilingStatus = ({ state }: { state: StandardDeductionState }) => (
  <FilingStatusNote>
    <Touchable
      accessibilityLabel={`Change filing status ${state.filingStatus}`.trim()}
      hitSlop={tappableArea.imgIcon}
      onPress={state.onFilingStatusPress}
      style={styles.answer}
    >
      <Text type="BASE" color={themeColor.velmorGreen}>
        {state.filingStatus || 'Not chosen yet'}
      </Text>
      <EditIcon width={20} height={20} />
    </Touchable>
  </FilingStatusNote>
);

/**
 * The charity amount is passed separately from the standard one, so StandardAmount receives both
 * parts and not a sum.
 */
const Standard = ({ state }: { state: StandardDeductionState }) => (
  <>
    <StandardAmount
      standard={state.standard}
      gifts={state.charityCap}
      onInfoPress={state.onInfoPress}
    />
    <StandardIsHigher />
    <FilingStatus state={state} />
  </>
);

/**
 * Leaves out the filing status and the info button, so in this case the screen body offers no way
 * to open either from here.
 */
const Itemized = ({ state }: { state: StandardDeductionState }) => (
  <>
    <Text type="L">Schedule A deduction:</Text>
    <Text style={possibleSummaryStyles.screenTitleFont}>
      {CurrencyNumberFormatNoDec(state.itemized)}
    </Text>
    <Text type="BASE" center color={themeColor.offWhite}>
      Your Schedule A (itemized) deductions are higher than standard deductions.
    </Text>
  </>
);

/**
 * Chooses the buttons for a result that hasn't failed; the screen handles failure before calling
 * this.
 */
const buttonsOf = ({ isRefreshed, isStandardHigher }: StandardDeductionState) => {
  // Until the figures are refreshed only the Schedule A button is offered, whichever deduction is
  // higher.
  if (!isRefreshed) return BUTTON_GROUP.ONLY_TERTIARY;
  // When the standard deduction is higher, "got it" is enough. When Schedule A is higher, its
  // button is added so that the user can see what it consists of.
  return isStandardHigher ? BUTTON_GROUP.ONLY_PRIMARY : BUTTON_GROUP.PRIMARY_TERTIARY;
};

/** Which of the two personal deductions saves more, and why. */
export const StandardDeduction = ({ navigation }: ScreenProps<'StandardDeduction'>) => {
  // Navigation goes into the hook because its handlers leave the screen; the component itself
  // never navigates.
  const state = useStandardDeduction(navigation);
  // Comes after the hook so that the hooks run in the same order on every render. The bar stops at
  // 95 and reports to onAnalyzed, and this view stays until the hook clears isLoading.
  if (state.isLoading) return <ProgressLoader start={0} end={95} onDone={state.onAnalyzed} />;
  // Failure removes all bottom buttons, leaving the retry in the body. The popup and the drawer
  // sit outside the choice between failure and result, so switching between the two doesn't
  // unmount them. Their open flags live in the hook, and closing has to go through its handlers.
  return (
    <VelmorScreen
      withBack
      withoutLogo
      middleTitle="Standard deduction"
      scrollableChildren
      wrapperStyles={styles.content}
      buttonCase={state.hasFailed ? BUTTON_GROUP.NO_BUTTONS : buttonsOf(state)}
      primaryButtonTitle={GOT_IT}
      primaryButtonOnPress={state.onGotIt}
      tertiaryButtonTitle={VIEW_SCHEDULE_A}
      tertiaryButtonOnPress={state.onViewScheduleA}
    >
      {state.hasFailed ? (
        <SummaryFailure onRetry={state.onRetry} />
      ) : (
        <View style={styles.column}>
          <Text type="L" fontWeight="SemiBold">
            A.I. recommends
          </Text>
          <Image source={assetIndex.invoice} resizeMode="contain" style={styles.picture} />
          {state.isStandardHigher ? <Standard state={state} /> : <Itemized state={state} />}
        </View>
      )}
      <DeductionBreakOutPopUp
        isOpen={state.isBreakdownOpen}
        onClickOkay={state.toggleBreakdown}
        data={state.breakdown}
      />
      <SelectFilingStatusOverlay
        isOpen={state.isDrawerOpen}
        isSingleSelect
        savedAnswer={state.filingStatus}
        middleText="Filing status"
        onClose={state.closeDrawer}
        saveAnswer={state.saveFilingStatus}
      />
    </VelmorScreen>
  );
};

/**
 * The content style goes to the wrapper of a scrolling screen and centres a result that is shorter
 * than the window.
 */
const styles = StyleSheet.create({
  content: { justifyContent: 'center' },
  column: { alignItems: 'center', gap: 16, paddingVertical: 16 },
  picture: { width: 140, height: 140 },
  answer: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
