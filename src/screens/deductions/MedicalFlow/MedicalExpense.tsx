/*
 * Asks the question about the threshold and goes on to whichever screen the chosen option names.
 * The options and the choice come from useMedicalExpenses, the figures from the flow's context. If
 * the flow was entered from a possible card, the header also offers to skip: the expenses are
 * moved to the later bucket first, and the flow is left only once that is saved. An example can be
 * laid over the question.
 */
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { ABOUT_DECISION } from '@/constants/toasts';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Touchable } from '@/kit/Buttons';
import { Spinner } from '@/kit/Buttons/Spinner';
import { useIfInFront } from '@/kit/hooks';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { OnboardingScrollView } from '@/kit/OnboardingScrollView';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { notifyError } from '@/services/notices';
import { BottomOverlay } from './components/BottomOverlay';
import { MedicalExampleCarousel } from './components/MedicalExampleCarousel';
import { MedicalQuestionContent } from './components/MedicalQuestionContent';
import type { MedicalScreens } from './flow';
import { useMedicalExpenses } from './hooks/useMedicalExpenses';
import { useMedicalFlowContext } from './MedicalFlowContext';

const SkipMedical = () => {
  const { moveTxnsToLaterBucket, navigateToCardScreen } = useMedicalFlowContext();
  const ifInFront = useIfInFront();
  const [isMoving, setIsMoving] = useState(false);
  // Relies on the move answering with true or false. The spinner takes the arrow's place until the
  // answer is there, and is taken away before anything else happens, so that after a failure the
  // button is ready for another try.
  const skip = async () => {
    setIsMoving(true);
    const isSaved = await moveTxnsToLaterBucket();
    setIsMoving(false);
    // The user may have gone elsewhere during the save, so leaving for the cards goes through
    // ifInFront. The error is shown without that condition, as it matters wherever the user is by
    // then.
    if (isSaved) ifInFront(() => navigateToCardScreen(true));
    else notifyError('Your medical expenses could not be moved. Please try again.', ABOUT_DECISION);
  };
  return (
    <Touchable onPress={skip} hitSlop={tappableArea.imgIcon} style={expenseStyles.skip}>
      <Text type="S">Skip Medical</Text>
      {isMoving ? (
        <Spinner color={themeColor.white} size={16} />
      ) : (
        <Image
          source={assetIndex.rightHollowArrow}
          accessible={false}
          style={expenseStyles.arrow}
        />
      )}
    </Touchable>
  );
};

/** Asks whether the year's medical expenses can exceed what the IRS demands. */
export const MedicalExpense = () => {
  const navigation = useAppNavigation<MedicalScreens>();
  const flow = useMedicalFlowContext();
  // The hook gets the formatted figure, for example 3,750, the same text that the question shows.
  const question = useMedicalExpenses(flow.formattedMedicalIncome);
  const { selectedOption, showMedicalOverlay } = question;
  const goOn = () => {
    // The button is disabled without a choice as well; this check also tells the compiler that an
    // option exists below.
    if (!selectedOption) return;
    logClickEvent({
      short_desc: 'MedicalExpenseQuestionNext',
      text: 'Next',
      type: CLICK_EVENT_TYPE.PRIMARY,
      extraParams: { selectedOption },
    });
    // The option itself carries its destination, so a new answer needs no branch here. As the
    // tests show, Yes and Maybe lead to the cash question, while No goes straight to dropping the
    // expenses.
    navigation.navigate(selectedOption.nextScreen);
  };
  // The overlay comes after the scroll view and is therefore drawn on top of it. It is mounted
  // only while open, so each opening of the example starts with fresh state.
  return (
    <VelmorScreen
      withBack
      withoutLogo
      rightCta={flow.fromPossibleCard ? <SkipMedical /> : null}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Next"
      primaryButtonDisabled={!selectedOption}
      primaryButtonOnPress={goOn}
    >
      <OnboardingScrollView
        scrollEnabled
        gradientPosition={expenseStyles.fade}
        arrowPosition={expenseStyles.downArrow}
      >
        <MedicalQuestionContent
          medicalIncome={flow.formattedMedicalIncome}
          formattedTotalIncome={flow.formattedTotalIncome}
          medicalPercentage={flow.medicalPercentage}
          optionsList={question.optionsList}
          selectedOption={selectedOption}
          onPress={question.selectOption}
          showMedicalExample={() => showMedicalOverlay(true)}
        />
      </OnboardingScrollView>
      {question.medicalOverlay ? (
        <BottomOverlay>
          <MedicalExampleCarousel closeMedicalExample={() => showMedicalOverlay(false)} />
        </BottomOverlay>
      ) : null}
    </VelmorScreen>
  );
};

const expenseStyles = StyleSheet.create({
  skip: { flexDirection: 'row', alignItems: 'center', gap: 4, marginRight: 8 },
  arrow: { width: 16, height: 16, resizeMode: 'contain' },
  fade: { bottom: 10 },
  downArrow: { bottom: 12 },
});
