/*
 * Describes the inputs of the income form, two multiple choices and a list of amounts. AMOUNTS
 * serves twice: the editor builds the saved answers from its ids, and getAmountFields builds the
 * inputs from the same entries. Keeping one list means that an amount cannot be shown without also
 * being saved.
 */
import { FIELD_ID as F, TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { INPUT_TYPE } from '@/kit/TextInputBox';
import type { EditorFieldSpec } from '../shared';

export const CHOICES = {
  earningStates: {
    questionId: Q.EARNING_STATES,
    fieldId: F.EARNING_STATE,
    inputType: 'multiChoice',
    title: 'Earning State(s)',
    placeholder: 'Select all that apply',
  },
  incomeSources: {
    questionId: Q.INCOME_SOURCES,
    fieldId: F.INCOME_SOURCES,
    inputType: 'multiChoice',
    title: 'Combined income sources',
    placeholder: 'Select all that apply',
  },
} satisfies Record<string, EditorFieldSpec>;

/**
 * The order here is the order of the inputs. A title may contain {APP_YEAR}, which only
 * getAmountFields fills in.
 */
export const AMOUNTS = [
  {
    questionId: Q.FREELANCE_INCOME,
    fieldId: F.FREELANCE_INCOME,
    title: 'Estimated annual 1099 income for {APP_YEAR}',
  },
  {
    questionId: Q.W2_INCOME,
    fieldId: F.W2_INCOME,
    title: 'Estimated annual W-2 income for {APP_YEAR}',
  },
  {
    questionId: Q.CAPITAL_GAINS_INCOME,
    fieldId: F.CAPITAL_GAINS_INCOME,
    title: 'Capital gains income',
  },
  { questionId: Q.INTEREST_INCOME, fieldId: F.INTEREST_INCOME, title: 'Income from interest' },
  { questionId: Q.DIVIDENDS_INCOME, fieldId: F.DIVIDENDS_INCOME, title: 'Income from dividends' },
  {
    questionId: Q.GOV_BENEFITS_INCOME,
    fieldId: F.GOV_BENEFITS_INCOME,
    title: 'Income from govt. benefits',
  },
  {
    questionId: Q.OTHER_SOURCE_INCOME,
    fieldId: F.OTHER_SOURCE_INCOME,
    title: 'Income from other sources',
  },
] as const;

/**
 * The ids pass through unchanged and the title is completed: for 2024, '1099 income for
 * {APP_YEAR}' ends in 'for 2024'. Titles without the token stay as they are.
 */
export const getAmountFields = (appYear: number): EditorFieldSpec[] =>
  AMOUNTS.map(({ title, ...field }) => ({
    ...field,
    inputType: 'textInput',
    type: INPUT_TYPE.CURRENCY,
    title: title.replace('{APP_YEAR}', String(appYear)),
    placeholder: 'Enter amount',
  }));
