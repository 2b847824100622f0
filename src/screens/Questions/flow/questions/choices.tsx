/*
 * Holds the onboarding questions that are answered by picking from a fixed list. Each keeps its
 * selection in local state, seeded from the saved answer, and draws it through Options inside a
 * QuestionFrame. A press works out the new selection, shows it, saves it under the question's id
 * and reports an event; the questions that affect the number of deductions also have it
 * recalculated. The frame receives whatever props the question does not take for itself.
 */
import { useState } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { animationIndex } from '@/assets/animations';
import { assetIndex } from '@/assets/images';
import { OnboardingRevampCheckBox } from '@/common/StepControls';
import { APP_FLOWS } from '@/constants/routeNames';
import {
  ANNUAL_INCOME_RANGE_ANSWER,
  MEALS_ANSWER,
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
import { QuestionFrame, type QuestionProps } from './QuestionFrame';

const appFlow = APP_FLOWS.OnboardingQuestions;

/**
 * For questions whose answer changes the number of deductions: the flow supplies the count, the
 * function that recalculates it and the strength of the glow.
 */
export type CountingProps = QuestionProps & {
  backGroundGlow: SharedValue<number>;
  totalDeductionsCount: number;
  calculateCategoryCount: (questionId: number, answer: unknown) => void;
};

/**
 * The title is what people read, the value what is compared and saved; the two may differ.
 */
type Option = { title: string; value: string; subtitle?: string };
type OptionsProps = {
  options: readonly Option[];
  selected: string | readonly string[];
  onPress: (value: string) => void;
};

/**
 * The type of selected decides the kind of control: a string gives radio buttons, a list gives
 * checkboxes. An empty string therefore still means radio buttons, with none of them checked.
 */
const Options = ({ options, selected, onPress }: OptionsProps) => {
  // The same test guards the comparison below: a string must equal the value as a whole, whereas
  // includes on a string would also accept a mere part of it.
  const isRadio = typeof selected === 'string';
  return options.map(({ title, value, subtitle }) => (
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
  ));
};

/**
 * For options whose label is also the saved value.
 */
const plain = (value: string): Option => ({ title: value, value });

const INTENT_OPTIONS = ['Finding every deduction', 'Filing taxes effortlessly'].map(plain);

/**
 * Takes plain QuestionProps, since the intent has no influence on the deduction count.
 */
export const IntentQuestionRevamp = ({ answer, saveAnswerToLocal, ...frame }: QuestionProps) => {
  const [selected, setSelected] = useState<string[]>(answer ?? []);
  const press = (newOption: string) => {
    // The new list is kept in a constant because selected holds the old one until the next render;
    // state and saved answer thus get the same list.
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
 * The saved value can differ from the label: "Self-employed" is stored as "Self employed".
 * Rewording a title is harmless to stored answers, but changing a value would leave earlier ones
 * unticked.
 */
const WORK_TYPES: Option[] = [
  {
    title: 'Self-employed',
    value: 'Self employed',
    subtitle: 'Freelancers, independent consultants, side hustles, etc.',
  },
  {
    title: 'Salaried employee',
    value: 'Salaried employee',
    subtitle: 'Full-time as well as part-time employment with W-2',
  },
  { title: 'Business owner', value: 'Business owner', subtitle: 'LLCs, S Corps and partnerships' },
];

export const QuestionNewWorkTypeRevamp = (props: Omit<CountingProps, 'totalDeductionsCount'>) => {
  // What is named here stays out of frame, which is spread into QuestionFrame; the glow strength
  // goes there separately, paired with its image.
  const { answer, saveAnswerToLocal, calculateCategoryCount, backGroundGlow, ...frame } = props;
  const [selected, setSelected] = useState<string[]>(answer ?? []);
  const press = (option: string) => {
    // Which options may stand together is decided by the helper, not here; its result replaces the
    // whole selection.
    const changed = getQuestionNewWorkTypeOptions({ option, currentOptions: selected });
    setSelected(changed);
    calculateCategoryCount(Q.WORK_TYPE, changed);
    saveAnswerToLocal(Q.WORK_TYPE, changed);
    // Reports both the option pressed and the complete list that came of it.
    newWorkTypeOnCheckBoxClickEvent({ appFlow, optionPressed: option, answer: changed });
  };
  return (
    <QuestionFrame
      {...frame}
      animation={animationIndex.officeBag}
      glow={{ image: assetIndex.workTypeGlow, strength: backGroundGlow }}
      heading="What kinds of work do you do?"
      subHeading="We'll look for common deductions that apply to your profession."
    >
      <Options options={WORK_TYPES} selected={selected} onPress={press} />
    </QuestionFrame>
  );
};

/**
 * The labels are the stored answers themselves, so changing these constants changes both.
 */
const WFH_OPTIONS = [WFH_ANSWER.YES, WFH_ANSWER.NO].map(plain);

export const WorkFromHomeRevamp = (props: CountingProps) => {
  const { answer, saveAnswerToLocal, calculateCategoryCount, backGroundGlow, ...rest } = props;
  // A second step takes out the count, which only the event needs, and leaves the props for the
  // frame.
  const { totalDeductionsCount, ...frame } = rest;
  // Falls back to an empty string, not a list, so that Options draws radio buttons before there is
  // an answer.
  const [selected, setSelected] = useState<string>(answer ?? '');
  // A radio choice simply replaces the former one; pressing the same option again does not clear
  // it.
  const press = (optionTitle: string) => {
    setSelected(optionTitle);
    calculateCategoryCount(Q.WFH, optionTitle);
    saveAnswerToLocal(Q.WFH, optionTitle);
    // The count is the one this render received, so a recalculation started by this very press is
    // not yet in it.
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

const TRAVEL_OPTIONS: Option[] = [
  plain('Personal vehicle'),
  { title: 'Rideshare/Public transport', value: 'Public Transport' },
  plain('Flights'),
  { title: "No, I don't", value: "I don't" },
];

export const BusinessTravelRevamp = (props: CountingProps) => {
  const { answer, saveAnswerToLocal, calculateCategoryCount, backGroundGlow, ...rest } = props;
  const { totalDeductionsCount, ...frame } = rest;
  const [selected, setSelected] = useState<string[]>(answer ?? []);
  const press = (option: string) => {
    // The helper receives the list as it was before the press and returns the one to keep, so
    // rules about combining options belong there.
    const currentOptions = getBusinessTravelOptions({ option, currentOptions: selected });
    setSelected(currentOptions);
    calculateCategoryCount(Q.TRAVEL, currentOptions);
    saveAnswerToLocal(Q.TRAVEL, currentOptions);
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
      heading="Do you travel for your business? If yes, how?"
      subHeading="We'll try and find all your business travel expenses. Select all that apply."
    >
      <Options options={TRAVEL_OPTIONS} selected={selected} onPress={press} />
    </QuestionFrame>
  );
};

/**
 * The order written here is the order on the screen.
 */
const MEALS_OPTIONS = [
  MEALS_ANSWER.MOSTLY,
  MEALS_ANSWER.SOMETIMES,
  MEALS_ANSWER.RARELY,
  MEALS_ANSWER.NEVER,
].map(plain);

/**
 * Works as a single choice like the question on working from home, with one string as the answer.
 */
export const BusinessMealsRevamp = (props: CountingProps) => {
  const { answer, saveAnswerToLocal, calculateCategoryCount, backGroundGlow, ...rest } = props;
  const { totalDeductionsCount, ...frame } = rest;
  const [selected, setSelected] = useState<string>(answer ?? '');
  const press = (option: string) => {
    setSelected(option);
    calculateCategoryCount(Q.MEALS, option);
    saveAnswerToLocal(Q.MEALS, option);
    // With a single choice, the option pressed is also the whole current answer, hence the same
    // value twice.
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
      heading="Do you have business meals?"
      subHeading="We'll try and find all your business meal deductions."
    >
      <Options options={MEALS_OPTIONS} selected={selected} onPress={press} />
    </QuestionFrame>
  );
};

/**
 * Each range has its own text and value, and the rows follow the property order of the constant,
 * so reordering it there reorders the screen.
 */
const INCOME_RANGES = Object.values(ANNUAL_INCOME_RANGE_ANSWER).map(({ text, value }) => ({
  title: text,
  value,
}));

/**
 * Income neither lights a glow nor changes the count, so the question needs only the basic props.
 */
export const AnnualIncomeRangeRevamp = ({ answer, saveAnswerToLocal, ...frame }: QuestionProps) => {
  const [selected, setSelected] = useState<string>(answer ?? '');
  const press = (value: string) => {
    setSelected(value);
    saveAnswerToLocal(Q.ANNUAL_INCOME_RANGE, value);
    // Title and option both carry the stored value, not the text shown on the row.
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
