/*
 * Keeps the wording and the choices of the work, travel and meals questions in one place for both
 * flows. Each option pairs the title on show with the value from the shared vocabulary that stands
 * for it as an answer.
 */
import { MEALS_ANSWER, TRAVEL_ANSWER, WORK_TYPE_ANSWER } from '@/constants/taxProfileVocabulary';

// The questions that are asked in the onboarding and again in the tax profile.

export type QuestionOption = { title: string; value: string; subtitle?: string };

/**
 * For options whose stored value is also fit to be read; changing such a value changes the text on
 * screen too.
 */
export const plainOption = (value: string): QuestionOption => ({ title: value, value });

export const WORK_TYPE_TEXTS = {
  heading: 'What kinds of work do you do?',
  subHeading: "We'll look for common deductions that apply to your profession.",
};
/**
 * Titles and subtitles can be reworded freely, but the values must stay those of the vocabulary,
 * since answers are matched by them.
 */
export const WORK_TYPE_OPTIONS: readonly QuestionOption[] = [
  {
    title: 'Self-employed',
    value: WORK_TYPE_ANSWER.SELF_EMPLOYED,
    subtitle: 'Freelancers, independent consultants, side hustles, etc.',
  },
  {
    title: 'Salaried employee',
    value: WORK_TYPE_ANSWER.SALARIED_EMPLOYED,
    subtitle: 'Full-time as well as part-time employment with W-2',
  },
  {
    title: 'Business owner',
    value: WORK_TYPE_ANSWER.BUSINESS_OWNER,
    subtitle: 'LLCs, S Corps and partnerships',
  },
];

export const TRAVEL_TEXTS = {
  heading: 'Do you travel for your business? If yes, how?',
  subHeading: "We'll try and find all your business travel expenses.",
};
export const TRAVEL_OPTIONS: readonly QuestionOption[] = [
  plainOption(TRAVEL_ANSWER.PERSONAL_VEHICLE),
  { title: 'Rideshare/Public transport', value: TRAVEL_ANSWER.PUBLIC_TRANSPORT },
  plainOption(TRAVEL_ANSWER.FLIGHTS),
  { title: "No, I don't", value: TRAVEL_ANSWER.NO_I_DONT },
];

export const MEALS_TEXTS = {
  heading: 'Do you have business meals?',
  subHeading: "We'll try and find all your business meal deductions.",
};
/**
 * The array order is the order of the options. map also passes an index, which plainOption
 * ignores.
 */
export const MEALS_OPTIONS: readonly QuestionOption[] = [
  MEALS_ANSWER.MOSTLY,
  MEALS_ANSWER.SOMETIMES,
  MEALS_ANSWER.RARELY,
  MEALS_ANSWER.NEVER,
].map(plainOption);
