/*
 * Holds the questions that are answered by picking from a fixed list: intent, work type, working
 * from home, travel, meals and income. They follow one pattern: the stored answer seeds a local
 * selection, and a press works out the new answer, shows it, saves it and logs the click.
 * Questions that affect the number of deduction categories also have it calculated anew with the
 * same answer. Options draws the list as radios or checkboxes, and QuestionFrame supplies the
 * picture and the sheet around it.
 */
import { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { animationIndex } from '@/assets/animations';
import { assetIndex } from '@/assets/images';
import { listOf, textOf } from '@/constants/helpers/answers';
import { APP_FLOWS } from '@/constants/routeNames';
import {
  ANNUAL_INCOME_RANGE_ANSWER,
  TAX_PROFILE_QUESTIONS as Q,
  WFH_ANSWER,
} from '@/constants/taxProfileVocabulary';
import {
  annualIncomeRangeOnCheckboxPressEvent,
  businessMealsOnCheckboxPressEvent,
  businessTravelOnCheckboxPressEvent,
  intentOnCheckboxPressEvent,
  newWorkTypeOnCheckBoxClickEvent,
  wfhOnCheckboxPressEvent,
} from '@/flows/questions/optionEvents';
import {
  getBusinessTravelOptions,
  getNewIntentOptions,
  getQuestionNewWorkTypeOptions,
} from '@/flows/questions/options';
import {
  MEALS_OPTIONS,
  MEALS_TEXTS,
  plainOption,
  type QuestionOption,
  TRAVEL_OPTIONS,
  TRAVEL_TEXTS,
  WORK_TYPE_OPTIONS,
  WORK_TYPE_TEXTS,
} from '@/flows/questions/questionTexts';
import { useSelection } from '@/flows/questions/useSelection';
import { OnboardingRevampCheckBox } from '@/kit/StepControls';
import { prepareWorkTypeAnswer } from '@/services/actions/workType';
import { QuestionFrame, type QuestionProps } from './QuestionFrame';

/**
 * Kept under this short name so that the click events can take it as a shorthand property.
 */
const appFlow = APP_FLOWS.OnboardingQuestions;

/**
 * For questions that have a say in the category count. Intent and income take the plain
 * QuestionProps, as they neither change the count nor show a glow.
 */
export type CountingProps = QuestionProps & {
  backGroundGlow: SharedValue<number>;
  totalDeductionsCount: number;
  calculateCategoryCount: (questionId: number, answer: unknown) => void;
};

type OptionsProps = {
  options: readonly QuestionOption[];
  /**
   * The type decides the kind of list: a string means one choice and radios, an array means
   * several choices and checkboxes.
   */
  selected: string | readonly string[];
  onPress: (value: string) => void;
};

const Options = ({ options, selected, onPress }: OptionsProps) => {
  // Radios are compared with === because includes on a string would look for a part of it, so one
  // value contained in another would be ticked along with it. The group role is set for radios
  // alone.
  const isRadio = typeof selected === 'string';
  return (
    <View role={isRadio ? 'radiogroup' : undefined}>
      {options.map(({ title, value, subtitle }) => (
        <OnboardingRevampCheckBox
          key={value}
          isRadio={isRadio}
          isCheckboxMultiline={subtitle !== undefined}
          title={title}
          subtitle={subtitle}
          value={value}
          isChecked={isRadio ? selected === value : selected.includes(value)}
          onPress={onPress}
        />
      ))}
    </View>
  );
};

const INTENT_OPTIONS = ['Finding every deduction', 'Filing taxes effortlessly'].map(plainOption);

/**
 * Does without calculateCategoryCount, so a press here leaves the counter as it is.
 */
export const IntentQuestionRevamp = ({ answer, saveAnswerToLocal, ...frame }: QuestionProps) => {
  const [selected, setSelected] = useSelection(listOf(answer));
  const press = (newOption: string) => {
    // The helper decides how the new option fits with the chosen ones. Its result is kept in a
    // constant, as selected does not change before the next render and saving it would store the
    // answer from before the press.
    const changed = getNewIntentOptions({ currentOptions: selected, newOption });
    setSelected(changed);
    saveAnswerToLocal(Q.INTENT, changed);
    intentOnCheckboxPressEvent({ title: newOption });
  };
  return (
    <QuestionFrame {...frame} animation={animationIndex.hand} heading="How can we help?">
      <Options options={INTENT_OPTIONS} selected={selected} onPress={press} />
    </QuestionFrame>
  );
};

/**
 * The click event of this question carries no count, so the prop is left out of the type and need
 * not be taken out before the frame.
 */
export const QuestionNewWorkTypeRevamp = (props: Omit<CountingProps, 'totalDeductionsCount'>) => {
  const { answer, saveAnswerToLocal, calculateCategoryCount, backGroundGlow, ...frame } = props;
  // Stored work types go through their own preparation here, where the other lists use listOf. A
  // change to the format of stored work types therefore has to be made there.
  const [selected, setSelected] = useSelection<string[]>(prepareWorkTypeAnswer(answer));
  const press = (option: string) => {
    // A press can add to what is there: "Self employed" pressed after "Salaried employee" gives a
    // list of both, in that order.
    const changed = getQuestionNewWorkTypeOptions({ option, currentOptions: selected });
    setSelected(changed);
    calculateCategoryCount(Q.WORK_TYPE, changed);
    saveAnswerToLocal(Q.WORK_TYPE, changed);
    newWorkTypeOnCheckBoxClickEvent({ appFlow, optionPressed: option, answer: changed });
  };
  return (
    <QuestionFrame
      {...frame}
      animation={animationIndex.officeBag}
      glow={{ image: assetIndex.workTypeGlow, strength: backGroundGlow }}
      {...WORK_TYPE_TEXTS}
    >
      <Options options={WORK_TYPE_OPTIONS} selected={selected} onPress={press} />
    </QuestionFrame>
  );
};

/**
 * The values come from the shared vocabulary, so what is saved here matches what other code
 * compares with.
 */
const WFH_OPTIONS = [WFH_ANSWER.YES, WFH_ANSWER.NO].map(plainOption);

export const WorkFromHomeRevamp = (props: CountingProps) => {
  const { answer, saveAnswerToLocal, calculateCategoryCount, backGroundGlow, ...rest } = props;
  const { totalDeductionsCount, ...frame } = rest;
  // textOf gives a single string, and that is what makes Options draw radios.
  const [selected, setSelected] = useSelection(textOf(answer));
  const press = (optionTitle: string) => {
    // The pressed option is the whole new answer. With one choice there is nothing to merge, so no
    // helper is needed as in the lists.
    setSelected(optionTitle);
    calculateCategoryCount(Q.WFH, optionTitle);
    saveAnswerToLocal(Q.WFH, optionTitle);
    wfhOnCheckboxPressEvent({ optionTitle, totalDeductionsCount });
  };
  return (
    <QuestionFrame
      {...frame}
      animation={animationIndex.home}
      glow={{ image: assetIndex.wfhGlow, strength: backGroundGlow }}
      heading="Do you work from home?"
      subHeading="We can automatically find expenses related to a home office."
    >
      <Options options={WFH_OPTIONS} selected={selected} onPress={press} />
    </QuestionFrame>
  );
};

export const BusinessTravelRevamp = (props: CountingProps) => {
  const { answer, saveAnswerToLocal, calculateCategoryCount, backGroundGlow, ...rest } = props;
  // The second step takes the count out for the click event and leaves the frame with the props it
  // accepts.
  const { totalDeductionsCount, ...frame } = rest;
  const [selected, setSelected] = useSelection(listOf(answer));
  const press = (option: string) => {
    // Named like the field of the click event below, but it is the list after the press; the list
    // before it is selected.
    const currentOptions = getBusinessTravelOptions({ option, currentOptions: selected });
    setSelected(currentOptions);
    calculateCategoryCount(Q.TRAVEL, currentOptions);
    saveAnswerToLocal(Q.TRAVEL, currentOptions);
    // The event gets the value of the option under this name, not the title shown on screen.
    const optionTitle = option;
    businessTravelOnCheckboxPressEvent({
      currentOptions,
      optionTitle,
      totalDeductionsCount,
      appFlow,
    });
  };
  return (
    <QuestionFrame
      {...frame}
      animation={animationIndex.suitcase}
      glow={{ image: assetIndex.travelGlow, strength: backGroundGlow }}
      heading={TRAVEL_TEXTS.heading}
      subHeading={`${TRAVEL_TEXTS.subHeading} Select all that apply.`}
    >
      <Options options={TRAVEL_OPTIONS} selected={selected} onPress={press} />
    </QuestionFrame>
  );
};

export const BusinessMealsRevamp = (props: CountingProps) => {
  const { answer, saveAnswerToLocal, calculateCategoryCount, backGroundGlow, ...rest } = props;
  const { totalDeductionsCount, ...frame } = rest;
  // Meals allow one answer, unlike travel, so the selection is a string.
  const [selected, setSelected] = useSelection(textOf(answer));
  const press = (option: string) => {
    setSelected(option);
    calculateCategoryCount(Q.MEALS, option);
    saveAnswerToLocal(Q.MEALS, option);
    // The answer and the pressed option are the same thing here, so both fields get the same
    // value.
    businessMealsOnCheckboxPressEvent({
      currentOption: option,
      optionTitle: option,
      totalDeductionsCount,
      appFlow,
    });
  };
  return (
    <QuestionFrame
      {...frame}
      animation={animationIndex.meals}
      glow={{ image: assetIndex.mealsGlow, strength: backGroundGlow }}
      {...MEALS_TEXTS}
    >
      <Options options={MEALS_OPTIONS} selected={selected} onPress={press} />
    </QuestionFrame>
  );
};

/**
 * The vocabulary says text where the options say title. The value is what gets saved, so the
 * wording of a range can change without touching stored answers. The rows appear in the order in
 * which Object.values returns them.
 */
const INCOME_RANGES = Object.values(ANNUAL_INCOME_RANGE_ANSWER).map(({ text, value }) => ({
  title: text,
  value,
}));

/**
 * Like the intent, the income is saved without a new count, whatever range is chosen, and its
 * frame gets no glow.
 */
export const AnnualIncomeRangeRevamp = ({ answer, saveAnswerToLocal, ...frame }: QuestionProps) => {
  const [selected, setSelected] = useSelection(textOf(answer));
  const press = (value: string) => {
    setSelected(value);
    saveAnswerToLocal(Q.ANNUAL_INCOME_RANGE, value);
    annualIncomeRangeOnCheckboxPressEvent({ currentOption: value, optionTitle: value, appFlow });
  };
  return (
    <QuestionFrame
      {...frame}
      animation={animationIndex.income}
      heading="What's your approximate total annual income?"
      subHeading="This will help us find more deductions."
    >
      <Options options={INCOME_RANGES} selected={selected} onPress={press} />
    </QuestionFrame>
  );
};
