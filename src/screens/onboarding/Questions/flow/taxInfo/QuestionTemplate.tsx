/*
 * Provides what the tax pages share: their props, their heading and a ready question with a single
 * choice. In that question a press moves from the local selection to saveAnswerToLocal and then to
 * two analytics calls.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE, WEBENGAGE_EVENT_NAMES } from '@/constants/events';
import { OnboardingRevampCheckBox } from '@/kit/StepControls';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { webengageTrackEvent } from '@/services/analytics/sinks';

/**
 * The answer is unknown because its shape depends on the question: a boolean for filed taxes, a
 * list for income sources, a string for the template below. Each page has to check or convert it
 * itself.
 */
export type TaxInfoPageProps = {
  savedAnswer: unknown;
  saveAnswerToLocal: (questionId: number, answer: unknown) => void;
  filedTaxExtensionAnswer?: string;
  showSubtitle?: boolean;
  currentQuestionId?: number;
};

/**
 * The option is what is saved, compared and logged; optionToShow replaces only its label.
 */
type Option = { option: string; optionToShow?: string };
type Props = Pick<TaxInfoPageProps, 'savedAnswer' | 'saveAnswerToLocal'> & {
  question: string;
  subText?: string;
  questionId: number;
  options: readonly Option[];
};

export const Heading = ({ title }: { title: string }) => (
  <Text fontSize={20} fontWeight="SemiBold" accessibilityRole="header" style={styles.heading}>
    {title}
  </Text>
);

/** One question with one answer. */
export const QuestionTemplate = (props: Props) => {
  const { question, subText, questionId, options, savedAnswer, saveAnswerToLocal } = props;
  // Read on mount only, so a later change of savedAnswer does not reach a page already shown. A
  // value that matches no option leaves the group unchecked.
  const [selected, setSelected] = useState(savedAnswer);

  const select = (selectedOption: string) => {
    // Pressing the chosen radio again neither saves nor logs, so an answer can be changed here but
    // not cleared.
    if (selectedOption === selected) return;
    setSelected(selectedOption);
    saveAnswerToLocal(questionId, selectedOption);
    // Both analytics calls get the same parameters, with the stored option and not its label.
    const extraParams = { selectedOption, question };
    logClickEvent({
      short_desc: 'TaxInfoQuestionOption',
      text: selectedOption,
      type: CLICK_EVENT_TYPE.RADIO,
      extraParams,
    });
    webengageTrackEvent(WEBENGAGE_EVENT_NAMES.TAX_INFO_QUESTION_OPTION, extraParams);
  };

  return (
    <View>
      <Heading title={question} />
      {subText ? (
        <Text color={themeColor.silver} style={styles.subText}>
          {subText}
        </Text>
      ) : null}
      <View style={styles.options} accessibilityRole="radiogroup">
        {options.map(({ option, optionToShow }) => (
          <OnboardingRevampCheckBox
            key={option}
            isRadio
            title={optionToShow ?? option}
            value={option}
            isChecked={selected === option}
            onPress={select}
          />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  heading: { lineHeight: 28 },
  subText: { marginTop: 4 },
  options: { marginTop: 12 },
});
