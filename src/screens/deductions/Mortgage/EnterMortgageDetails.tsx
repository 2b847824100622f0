/*
 * Takes the details of a mortgage typed in by hand and submits them as a new record for the
 * selected year. The form starts empty, turns its answers into a record when they are sent, and
 * lets the submission explain a refusal. After a successful save it empties itself and goes to the
 * mortgage overview.
 */
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { KeyboardAwareView } from '@/kit/KeyboardView';
import { goTo } from '@/kit/navigation/goTo';
import type { ScreenProps } from '@/kit/navigation/types';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { submitMortgage } from '@/services/submissions/kinds';
import { useSubmission } from '@/shared/hooks/useSubmission';
import { useSelector } from '@/store/useSelector';
import { MortgageFields } from './components/MortgageFields';
import { isComplete, NO_ANSWERS, newMortgageOf } from './data/mortgageForm';
import { useMortgageForm } from './hooks/useMortgageForm';

/** A mortgage that no linked account tells of. */
export const EnterMortgageDetails = ({ navigation }: ScreenProps<'EnterMortgageDetails'>) => {
  const appYear = useSelector((state) => state.appYear);
  // Sending and explaining must come from the same submission, since the message concerns that
  // attempt.
  const submission = useSubmission(submitMortgage);
  const form = useMortgageForm({
    start: NO_ANSWERS,
    // The year comes from the store and not from a field, so it is the year selected at the last
    // render.
    send: (answers) => submission.send(newMortgageOf(answers, appYear)),
    explain: submission.explain,
    onSaved: () => {
      // Reading form inside its own options works because this runs after a save, when the
      // constant has been set. Emptying it before leaving keeps old answers from showing again if
      // the screen stays mounted.
      form.setInputAnswers(NO_ANSWERS);
      goTo(navigation, 'Mortgage');
    },
  });
  const { answers, setInputAnswers, isSaving, sendMortgageDetails } = form;
  return (
    <VelmorScreen
      screen="EnterMortgageDetails"
      withBack
      withoutLogo
      showLoader={isSaving}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Save"
      primaryButtonDisabled={isSaving || !isComplete(answers)}
      primaryButtonOnPress={sendMortgageDetails}
    >
      <KeyboardAwareView>
        <MortgageFields answers={answers} setInputAnswers={setInputAnswers} year={appYear} />
      </KeyboardAwareView>
    </VelmorScreen>
  );
};
