/*
 * Lets the user pick a filing status and saves it. The choice is local until Confirm; then the
 * save has to succeed before `onContinue` runs. Callers without `onContinue` rely on the store's
 * change to move on.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FILING_STATUS_ANSWER, TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { RadioGroup, Section } from '@/kit/FormKit';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { notifyError } from '@/services/notices';
import { dispatch, getState } from '@/store/storeRef';
import { saveTaxProfileQuestion } from '@/taxProfile/answerSaves';
import { getFilingStatus } from '../data/filingStatus';

const STATUSES = Object.values(FILING_STATUS_ANSWER);

/**
 * The year is read at the moment of saving, so it is the one selected then.
 */
const save = (answer: string) =>
  dispatch(
    saveTaxProfileQuestion({
      questionId: TAX_PROFILE_QUESTIONS.FILING_STATUS,
      answer,
      appYear: getState().appYear,
    }),
  );

type Props = { onBack: () => void; onContinue?: () => unknown };

export const FilingStatusQuestion = ({ onBack, onContinue }: Props) => {
  // Starts from the stored answer, read once. An empty string means no answer and keeps Confirm
  // disabled; later changes in the store do not overwrite the choice.
  const [chosen, setChosen] = useState(() => getFilingStatus(getState()));
  const confirm = async () => {
    try {
      // Awaited inside the `try`, since a rejected promise would otherwise slip past the `catch`.
      await save(chosen);
    } catch {
      notifyError('Your filing status could not be saved. Please try again.');
      // Stays on the question with the choice intact, so Confirm can simply be pressed again.
      return;
    }
    // Outside the `try`, so a failure to continue is not reported as a failure to save.
    await onContinue?.();
  };
  return (
    <VelmorScreen
      withBack
      withoutLogo
      middleTitle="Pending information"
      onBackPress={onBack}
      scrollableChildren
      wrapperStyles={questionStyles.content}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Confirm"
      primaryButtonDisabled={!chosen}
      primaryButtonOnPress={confirm}
    >
      <Section
        label="What is your tax filing status?"
        description="We use this information to estimate your taxes according to your financial situation."
      >
        <RadioGroup value={chosen} onChange={(status: string) => setChosen(status)}>
          {STATUSES.map((status) => (
            <RadioGroup.Radio key={status} title={status} value={status} />
          ))}
        </RadioGroup>
      </Section>
    </VelmorScreen>
  );
};

const questionStyles = StyleSheet.create({ content: { paddingTop: 16 } });
