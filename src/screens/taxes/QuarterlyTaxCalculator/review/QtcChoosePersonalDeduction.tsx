/*
 * Puts the shared choice of a personal deduction into the QTC flow: the option is stored, then the
 * flow goes on.
 */
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { ChoosePersonalDeduction } from '@/shared/ChoosePersonalDeduction';
import { dispatch } from '@/store/storeRef';
import { setPersonalDeductionOption } from '../flow/actions';
import type { QtcScreens } from '../flow/flow';
import { useQtcFlowContext } from '../flow/QtcFlowContext';

export const QtcChoosePersonalDeduction = () => {
  const navigation = useAppNavigation<QtcScreens>();
  const { handleNext } = useQtcFlowContext();
  return (
    <ChoosePersonalDeduction
      appFlow="QtcFlow"
      showViewDetails={false}
      onPressDeductionOption={(option) => {
        // The dispatch comes before handleNext, so that a step reached by it can already find the
        // option.
        dispatch(setPersonalDeductionOption(option));
        handleNext(navigation, 'QtcChoosePersonalDeduction');
      }}
    />
  );
};
