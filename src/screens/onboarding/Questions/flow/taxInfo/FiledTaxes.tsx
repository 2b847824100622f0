/*
 * Asks whether the previous year's return was filed and, after "Not filed", may ask about an
 * extension on the same page. Both questions draw the same radio group, keep their own selection
 * for display and pass each choice to saveAnswerToLocal under their own question id. Filing is
 * saved as a boolean, the extension as the chosen string.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  FILED_TAX_EXTENSION_ANSWER,
  TAX_PROFILE_QUESTIONS as Q,
} from '@/constants/taxProfileVocabulary';
import { APP_PREV_YEAR } from '@/constants/years';
import { OnboardingRevampCheckBox } from '@/kit/StepControls';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { shouldShowExtensionBottomSheet } from '@/services/actions/levelsConditions';
import { Heading, type TaxInfoPageProps } from './QuestionTemplate';

type ChoiceProps = {
  options: readonly string[];
  selected: string;
  onSelect: (option: string) => void;
};

/**
 * Holds no selection itself: the caller must pass back what onSelect reported. A selected value
 * that equals none of the options leaves all radios unchecked. Each option is also the key, so the
 * options must be distinct.
 */
const Choice = ({ options, selected, onSelect }: ChoiceProps) => (
  <View style={styles.options} accessibilityRole="radiogroup">
    {options.map((option) => (
      <OnboardingRevampCheckBox
        key={option}
        isRadio
        title={option}
        value={option}
        isChecked={selected === option}
        onPress={onSelect}
      />
    ))}
  </View>
);

const extensionAnswers = Object.values(FILED_TAX_EXTENSION_ANSWER);

export const FiledForExtensionRevamp = ({
  filedTaxExtensionAnswer = '',
  saveAnswerToLocal,
}: Pick<TaxInfoPageProps, 'filedTaxExtensionAnswer' | 'saveAnswerToLocal'>) => {
  // The prop is read only on mount. Switching to "Filed" and back mounts this question anew, so an
  // earlier choice reappears only if the parent passes it in by then.
  const [selected, setSelected] = useState(filedTaxExtensionAnswer);
  const select = (option: string) => {
    setSelected(option);
    saveAnswerToLocal(Q.FILED_TAX_EXTENSION, option);
  };
  return (
    <View>
      <Heading title="Have you filed for a tax extension?" />
      <Choice options={extensionAnswers} selected={selected} onSelect={select} />
    </View>
  );
};

const FILED = 'Filed';
const NOT_FILED = 'Not filed';
const filedAnswers = [FILED, NOT_FILED];

export const FiledTaxes = (props: TaxInfoPageProps) => {
  const { savedAnswer, saveAnswerToLocal, filedTaxExtensionAnswer } = props;
  // Only a real boolean selects a radio. A stored false shows "Not filed", while null or undefined
  // leaves both open, so a missing answer is not mistaken for a no.
  const [selected, setSelected] = useState(() => {
    if (typeof savedAnswer !== 'boolean') return '';
    return savedAnswer ? FILED : NOT_FILED;
  });
  const select = (option: string) => {
    setSelected(option);
    // This does not clear an extension answer given earlier; saveFiledTaxes leaves that one out
    // when the return was filed.
    saveAnswerToLocal(Q.FILED_TAXES, option === FILED);
  };
  return (
    <View>
      <Heading title={`Have you filed your tax return for ${APP_PREV_YEAR}?`} />
      <Text color={themeColor.silver} style={styles.subText}>
        This helps us to personalize the app for your needs.
      </Text>
      <Choice options={filedAnswers} selected={selected} onSelect={select} />
      {selected === NOT_FILED && shouldShowExtensionBottomSheet() ? (
        <FiledForExtensionRevamp
          filedTaxExtensionAnswer={filedTaxExtensionAnswer}
          saveAnswerToLocal={saveAnswerToLocal}
        />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  subText: { marginTop: 4 },
  options: { marginTop: 12, marginBottom: 24 },
});
