/*
 * Shows a line of text and a button to go on. The button does not navigate: it dispatches a new
 * restart time, and moving on is left to whatever reacts to that value in the store.
 */
import { PrimaryButton } from '@/common/Buttons';
import { ComingSoonFrame } from '@/common/ComingSoonFrame';
import { useAppNavigation } from '@/common/navigation/useAppNavigation';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import { setMachineRestartTime } from '@/services/actions/bookkeeping';
import { dispatch } from '@/store/storeRef';

/**
 * Needs nothing from the component, so it stands outside and stays the same function between
 * renders.
 */
const continueOnboarding = () => {
  dispatch(setMachineRestartTime());
};

export const QTCReengagementQuestions = () => {
  const navigation = useAppNavigation();
  return (
    <ComingSoonFrame onBack={navigation.goBack}>
      <Text center color={themeColor.silver}>
        Four questions about your year will be enough for an estimate here.
      </Text>
      <PrimaryButton title="Continue" onPress={continueOnboarding} />
    </ComingSoonFrame>
  );
};
