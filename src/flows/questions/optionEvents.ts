/*
 * Reports a press on an option to analytics, with a function for each question. The fullest
 * reports log the click, track the press with the number of deduction categories, and then set the
 * answer as an attribute of the user. Functions that take a flow check it first and send nothing
 * outside onboarding. The callers pass the selection as it is after the press, since the state on
 * screen may not have changed yet.
 */
import {
  CHECKBOX,
  isOnboarding,
  LIST_ITEM,
  logClick,
  RADIO,
  setUserAttribute,
  trackPress,
} from './analytics';

// What a press on an option of the onboarding questions reports.

type Flow = { appFlow?: string };
type Counted = { totalDeductionsCount: number };

/**
 * The title serves as both the pressed option and the answer, so the rest of the selection is not
 * reported.
 */
export const intentOnCheckboxPressEvent = ({ title }: { title: string }) =>
  logClick('OQIntentOnPressOption', title, CHECKBOX, { answer: title });

export const newWorkTypeOnCheckBoxClickEvent = ({
  appFlow,
  optionPressed,
  answer,
}: Flow & { optionPressed: string; answer: readonly string[] }) => {
  // An empty optionPressed sends nothing at all, as the click is the only report here.
  if (!isOnboarding(appFlow) || !optionPressed) return;
  logClick('OQWorkTypeOnClickChekbox', optionPressed, LIST_ITEM, { answer });
};

/**
 * Takes no flow and so reports wherever it is called. The click and the tracked press go out under
 * two different names, and events.test.ts expects both.
 */
export const wfhOnCheckboxPressEvent = ({
  optionTitle,
  totalDeductionsCount,
}: Counted & { optionTitle: string }) => {
  const answer = optionTitle;
  logClick('OQWFHOnClickRadio', optionTitle, RADIO, { answer });
  trackPress('OQWFHOnClickChekbox', { answer, deductionCategories: totalDeductionsCount });
  setUserAttribute('WFH', answer);
};

export const businessTravelOnCheckboxPressEvent = ({
  currentOptions: answer,
  optionTitle,
  totalDeductionsCount,
  appFlow,
}: Flow & Counted & { currentOptions: readonly string[]; optionTitle: string }) => {
  if (!isOnboarding(appFlow)) return;
  logClick('OQTravelOnClickChekbox', optionTitle, CHECKBOX, { answer });
  trackPress('OQTravelOnClickChekbox', {
    answer,
    deductionCategories: totalDeductionsCount,
    traveoptionsSelected: answer.length,
  });
  setUserAttribute('Travel', answer);
};

/**
 * Meals have a single answer, so the report carries a text and no count of chosen options.
 */
export const businessMealsOnCheckboxPressEvent = ({
  currentOption: answer,
  optionTitle,
  totalDeductionsCount,
  appFlow,
}: Flow & Counted & { currentOption: string; optionTitle: string }) => {
  if (!isOnboarding(appFlow)) return;
  logClick('OQMealsOnClickChekbox', optionTitle, RADIO, { answer });
  trackPress('OQMealsOnClickChekbox', { answer, deductionCategories: totalDeductionsCount });
  setUserAttribute('Business Meals', answer);
};

export const personalDeductionOnCheckBoxClickEvent = ({
  appFlow,
  optionPressed,
  answer,
  totalDeductionsCount,
}: Flow & Counted & { optionPressed: string; answer: readonly string[] }) => {
  if (!isOnboarding(appFlow)) return;
  // An empty optionPressed skips only the click. The tracked press and the user attribute still go
  // out with the current answer.
  if (optionPressed) logClick('OQPLDeductionsOnClickChekbox', optionPressed, LIST_ITEM, { answer });
  trackPress('OQPLDeductionsOnClickChekbox', {
    answer,
    deductionCategories: totalDeductionsCount,
    personalDeductionOptionsSelected: answer.length,
  });
  setUserAttribute('Personal Deductions', answer);
};

/**
 * Logs the click alone; the Amplitude property for the income is set on Next, by
 * annualIncomeRangeOnNextEvent.
 */
export const annualIncomeRangeOnCheckboxPressEvent = ({
  currentOption,
  optionTitle,
  appFlow,
}: Flow & { currentOption: string; optionTitle: string }) => {
  if (!isOnboarding(appFlow)) return;
  logClick('AnnualIncomeRangeOnClickChekbox', optionTitle, RADIO, { answer: currentOption });
};
