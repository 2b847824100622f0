import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLASSIFICATION_STATUS } from '@/constants/classification';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { MerchantList } from './components/MerchantList';
import { useMedicalFlowContext } from './MedicalFlowContext';

/** Opening it decides all medical expenses at once; going back undoes that. */
export const MedicalNonDeductionList = () => {
  const navigation = useAppNavigation();
  const flow = useMedicalFlowContext();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once a visit
  useEffect(() => {
    flow.changeTxnsStatus(CLASSIFICATION_STATUS.NON_DEDUCTION);
  }, []);
  const goBack = () => {
    flow.undoClassification();
    navigation.goBack();
  };
  useBackHandler(goBack);
  const goOn = () => {
    flow.disableMedicalLearningCard();
    flow.navigateToCardScreen(true);
  };
  return (
    <VelmorScreen
      withBack
      withoutLogo
      onBackPress={goBack}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Next"
      primaryButtonOnPress={goOn}
      containerStyle={listStyles.content}
    >
      <View>
        <Text type="H6" fontWeight="SemiBold" accessibilityRole="header">
          Following Medical expenses moved to Non-Deduction:
        </Text>
        <Text color={themeColor.silver} style={listStyles.hint}>
          You can always change it later
        </Text>
      </View>
      <MerchantList {...flow.getMerchantWiseMedicalList()} icon={assetIndex.learnSolidReject} />
      <Text type="S" color={themeColor.silver}>
        {`We will let you know during tax time if your potential medical expenses cross $${flow.medicalIncome} from all your linked statements.`}
      </Text>
    </VelmorScreen>
  );
};

const listStyles = StyleSheet.create({
  content: { justifyContent: 'center', gap: 24 },
  hint: { marginTop: 4 },
});
