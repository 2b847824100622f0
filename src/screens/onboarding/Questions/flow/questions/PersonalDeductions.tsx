/*
 * Asks which personal deductions apply, as a grid of checkboxes inside the common question frame.
 * A press works out the new list once and gives it to the selection on screen, the category count,
 * the saved answer and the click event, so these agree with one another.
 */
import { StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { assetIndex } from '@/assets/images';
import { listOf } from '@/constants/helpers/answers';
import { APP_FLOWS } from '@/constants/routeNames';
import {
  PERSONAL_DEDUCTIONS_ANSWER as A,
  TAX_PROFILE_QUESTIONS as Q,
} from '@/constants/taxProfileVocabulary';
import { personalDeductionOnCheckBoxClickEvent } from '@/flows/questions/optionEvents';
import { getNewPersonalDeductionOptions } from '@/flows/questions/options';
import { useSelection } from '@/flows/questions/useSelection';
import { OnboardingRevampCheckBox } from '@/kit/StepControls';
import type { CountingProps } from './choices';
import { QuestionFrame } from './QuestionFrame';

/**
 * The value is what is compared, saved and reported, while the title is for the eye alone and can
 * be reworded freely. The order here is the order in the grid.
 */
const OPTIONS = [
  { value: A.RENT, title: 'Rent' },
  { value: A.UTILITIES, title: 'Utilities' },
  { value: A.MEDICAL, title: 'Medical' },
  { value: A.CHARITABLE_CONTRIBUTIONS, title: 'Charitable contributions' },
  { value: A.EDUCATION_EXPENSES, title: 'Education expenses' },
  { value: A.STUDENT_LOAN, title: 'Student loans' },
  { value: A.CHILDCARE, title: 'Child care' },
  { value: A.MORTGAGE, title: 'Mortgage' },
  { value: A.NONE_OF_THE_ABOVE, title: 'None of the above' },
];

export const QuestionPersonalDeductionsRevamp = (props: CountingProps) => {
  const { answer, saveAnswerToLocal, calculateCategoryCount, backGroundGlow, ...rest } = props;
  // Taken out because the frame has no use for the count; what remains is what QuestionFrame
  // accepts.
  const { totalDeductionsCount, ...frame } = rest;
  const [selected, setSelected] = useSelection(listOf(answer));
  const press = (option: string) => {
    // How the options affect one another is decided in this helper, so the press must take its
    // result and not add the option itself. The steps below use changed, because selected keeps
    // the old list until the next render.
    const changed = getNewPersonalDeductionOptions({ option, currentOptions: selected });
    setSelected(changed);
    calculateCategoryCount(Q.PERSONAL_DEDUCTIONS, changed);
    saveAnswerToLocal(Q.PERSONAL_DEDUCTIONS, changed);
    // The count comes from the props of the render in which the press was made.
    personalDeductionOnCheckBoxClickEvent({
      appFlow: APP_FLOWS.OnboardingQuestions,
      optionPressed: option,
      answer: changed,
      totalDeductionsCount,
    });
  };
  return (
    <QuestionFrame
      {...frame}
      animation={animationIndex.deduction}
      glow={{ image: assetIndex.personalDeductionGlow, strength: backGroundGlow }}
      heading="Which personal deductions apply to you?"
      subHeading="Pick all that apply."
    >
      <View style={styles.grid}>
        {OPTIONS.map(({ value, title }) => (
          <OnboardingRevampCheckBox<string>
            key={value}
            title={title}
            value={value}
            isChecked={selected.includes(value)}
            onPress={press}
            checkBoxContainerStyle={styles.cell}
          />
        ))}
      </View>
    </QuestionFrame>
  );
};

/**
 * Two cells of 48% fill a row and leave 4% between them, while a third would not fit and wraps.
 * The nine options make five rows, the last with one cell.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  cell: { width: '48%', height: 80, justifyContent: 'center' },
});
