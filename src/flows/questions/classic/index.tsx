/*
 * Builds three concrete questions on top of ClassicQuestion, each with its own texts, options, id
 * and selection state. A press works out the new selection and stores it in that state, while
 * saving to the flow waits until ClassicQuestion is left. Meals and travel report each press to
 * analytics. Work type instead hands each change to saveAnswerToLocal and reports when Next is
 * pressed.
 */
import { useState } from 'react';
import { APP_FLOWS } from '@/constants/routeNames';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { prepareWorkTypeAnswer } from '@/services/actions/workType';
import { questionNewWorkTypeOnNextEvent } from '../nextEvents';
import {
  businessMealsOnCheckboxPressEvent,
  businessTravelOnCheckboxPressEvent,
} from '../optionEvents';
import { getBusinessTravelOptions, getQuestionNewWorkTypeOptions } from '../options';
import {
  MEALS_OPTIONS,
  MEALS_TEXTS,
  TRAVEL_OPTIONS,
  TRAVEL_TEXTS,
  WORK_TYPE_OPTIONS,
  WORK_TYPE_TEXTS,
} from '../questionTexts';
import { ClassicQuestion, type ClassicQuestionProps } from './ClassicQuestion';

/**
 * The saved answer only sets the starting state, so a different answer prop on a later render has
 * no effect. The default '' selects radio buttons and keeps Next disabled until a choice is made.
 */
export const BusinessMeals = (props: ClassicQuestionProps<string>) => {
  // A question without a flow counts as part of onboarding. The event functions return early for a
  // flow that isOnboarding rejects.
  const { appFlow = APP_FLOWS.OnboardingQuestions } = props;
  const [selected, setSelected] = useState(props.answer ?? '');
  // The caller's props are spread first, so the texts, id, options and selection set here win over
  // props of the same name.
  return (
    <ClassicQuestion
      {...props}
      {...MEALS_TEXTS}
      questionId={Q.MEALS}
      options={MEALS_OPTIONS}
      selected={selected}
      onPress={({ title: optionTitle, value: currentOption }) => {
        // A press replaces the choice, and pressing the chosen option again keeps it: 'Never'
        // stays 'Never'.
        setSelected(currentOption);
        const totalDeductionsCount = 0;
        businessMealsOnCheckboxPressEvent({
          currentOption,
          optionTitle,
          totalDeductionsCount,
          appFlow,
        });
      }}
    />
  );
};

export const BusinessTravel = (props: ClassicQuestionProps<readonly string[]>) => {
  const { appFlow = APP_FLOWS.OnboardingQuestions } = props;
  const [selected, setSelected] = useState(props.answer ?? []);
  return (
    <ClassicQuestion
      {...props}
      {...TRAVEL_TEXTS}
      hint="Select all that apply."
      questionId={Q.TRAVEL}
      options={TRAVEL_OPTIONS}
      selected={selected}
      onPress={({ title: optionTitle, value: option }) => {
        const currentOptions = getBusinessTravelOptions({ option, currentOptions: selected });
        setSelected(currentOptions);
        const totalDeductionsCount = 0;
        businessTravelOnCheckboxPressEvent({
          currentOptions,
          optionTitle,
          totalDeductionsCount,
          appFlow,
        });
      }}
    />
  );
};

type WorkTypeProps = Omit<ClassicQuestionProps<readonly string[]>, 'answer'> & {
  /** Older versions of the app stored a single text. */
  answer?: unknown;
  /**
   * Gets the whole new list on each press, in addition to the saveAnswer call on leaving.
   */
  saveAnswerToLocal?: (questionId: number, answer: readonly string[]) => void;
};

/**
 * answer is taken out of the props here because its type is unknown, which ClassicQuestion does
 * not accept; only the prepared list goes on.
 */
export const QuestionNewWorkType = ({ answer, saveAnswerToLocal, ...props }: WorkTypeProps) => {
  // This default only feeds the event. ClassicQuestion has its own 'Next' for the button, and the
  // two must agree for the event to name the title on screen.
  const { appFlow = APP_FLOWS.OnboardingQuestions, primaryButtonTitle = 'Next' } = props;
  // Preparing turns a single stored text into the list that the checkboxes need, and does so once
  // per mount.
  const [selected, setSelected] = useState<readonly string[]>(() => prepareWorkTypeAnswer(answer));
  return (
    <ClassicQuestion
      {...props}
      {...WORK_TYPE_TEXTS}
      questionId={Q.WORK_TYPE}
      options={WORK_TYPE_OPTIONS}
      selected={selected}
      onPress={({ value: option }) => {
        const changed = getQuestionNewWorkTypeOptions({ option, currentOptions: selected });
        setSelected(changed);
        saveAnswerToLocal?.(Q.WORK_TYPE, changed);
      }}
      onNext={() =>
        questionNewWorkTypeOnNextEvent({
          currentOptions: selected,
          primaryButtonTitle,
          totalDeductionsCount: 0,
          appFlow,
        })
      }
    />
  );
};
