/*
 * Explains that the deductions get worked out in onboarding, says across how many categories, and
 * offers one button to go on. The number is derived from the current year's tax profile in the
 * store. Back returns to the screen before, which is either the result or the questions, depending
 * on how the user came here.
 */
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { calculateDeductionCategoryCountExperimentP } from '@/flows/questions/deductionCategories';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { TextDecorator } from '@/kit/TextDecorator';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { setMachineRestartTime } from '@/services/actions/bookkeeping';
import { logClickEvent } from '@/services/analytics/events';
import { getCurrentAppYearTaxProfileDetails } from '@/store/slices/taxProfile';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

/**
 * Does not navigate: it dispatches a new restart time, and the move into onboarding has to follow
 * from that change in the store. It uses nothing from the component and so stands outside it.
 */
const continueOnboarding = () => {
  dispatch(setMachineRestartTime());
};

/** Leads back into onboarding, in which the deductions are found. */
export const QTCReengagementOutro = () => {
  const navigation = useAppNavigation();
  // Counting inside the selector hands the component a plain number instead of the profile. When
  // it is 0 the sentence about categories is left out, so nobody reads of 0 deduction categories.
  const totalDeductionCategories = useSelector((state) =>
    calculateDeductionCategoryCountExperimentP(getCurrentAppYearTaxProfileDetails(state)),
  );
  // Serves the header button as well as the system's back, so both log the same event before
  // leaving.
  const goBack = () => {
    logClickEvent({ short_desc: 'QTCReengagementOutroBack', type: CLICK_EVENT_TYPE.BACK });
    navigation.goBack();
  };
  useBackHandler(goBack);
  return (
    <VelmorScreen
      useNewBackground
      hasExplicitStatusBar
      withBack
      withoutLogo
      onBackPress={goBack}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Continue"
      primaryButtonOnPress={continueOnboarding}
      primaryLogEvent={{ shortDesc: 'QTCReengagementOutroContinue' }}
    >
      <View style={outroStyles.content}>
        <Text type="H5" fontWeight="Bold" center accessibilityRole="header">
          Accurately find all deductions to reduce your tax burden
        </Text>
        <assetIndex.EstimatedDeductionCategories />
        {totalDeductionCategories > 0 ? (
          <TextDecorator
            center
            value="A.I. will analyze your expenses across {{totalDeductionCategories|SemiBold}} deduction categories applicable for you"
            variables={{ totalDeductionCategories }}
          />
        ) : null}
      </View>
    </VelmorScreen>
  );
};

const outroStyles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 32 },
});
