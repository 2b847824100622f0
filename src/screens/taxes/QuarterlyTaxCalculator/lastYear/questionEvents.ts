/*
 * Logs an analytics event when a question comes into view and another when its Next is pressed.
 * Both functions look the event up in a table by question id, and the two filing status questions
 * use the same event in both tables.
 */
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { AGI_OPTION, LAST_YEAR_TAXES_QUESTIONS as Q } from '@/constants/quarterlyTax';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import type { LastYearTaxesAnswers } from '../flow/flow';
import type { QuestionId } from './questions';

type Event = { short_desc: string; screen?: string };

const sameScreen = (name: string): Event => ({ short_desc: name, screen: name });

const FILING = sameScreen('qtc_taxes_filing_status');
const LAST_FILING = sameScreen('qtc_last_year_filing_status');

/**
 * The last question asks for AGI or for income, depending on the one before; everything but YES,
 * also no answer yet, counts as income.
 */
const bracketName = (answers: LastYearTaxesAnswers) =>
  answers[Q.LAST_YEAR_AGI_OPTION] === AGI_OPTION.YES ? 'qtc_last_year_AGI' : 'qtc_last_year_Income';

export const logQuestionView = (id: QuestionId, answers: LastYearTaxesAnswers) => {
  // A question without an entry, such as the own tax amounts, logs no view.
  const views: Partial<Record<QuestionId, Event>> = {
    [Q.CURRENT_YEAR_TAX_FILING]: FILING,
    [Q.LAST_YEAR_TAX_FILING]: LAST_FILING,
    [Q.SPOUSE_LAST_YEAR_TAX_AMOUNT]: sameScreen('qtc_spouse_last_year_taxes'),
    [Q.LAST_YEAR_AGI_AMOUNT]: { short_desc: 'qtc_last_year_AGI', screen: bracketName(answers) },
  };
  const view = views[id];
  if (view) logInfoEvent(view);
};

/** Names the question, and for the only harmless one the answer. */
export const logQuestionNext = (id: QuestionId, answers: LastYearTaxesAnswers) => {
  // A full Record, so a new question id does not compile until it has a click event.
  const clicks: Record<QuestionId, Event> = {
    [Q.CURRENT_YEAR_TAX_FILING]: FILING,
    [Q.LAST_YEAR_TAX_FILING]: LAST_FILING,
    [Q.LAST_YEAR_TAX_AMOUNT]: { short_desc: 'qtc_last_year_taxes_next' },
    [Q.SPOUSE_LAST_YEAR_TAX_AMOUNT]: { short_desc: 'qtc_spouse_last_year_taxes_next' },
    [Q.LAST_YEAR_AGI_OPTION]: sameScreen('qtc_last_year_Do_You_Know_AGI'),
    [Q.LAST_YEAR_AGI_AMOUNT]: { short_desc: `${bracketName(answers)}_next` },
  };
  // goToNextQuestion merges the answer being given into `answers` before the call, so the response
  // is the present choice and not an earlier one.
  logClickEvent({
    ...clicks[id],
    text: 'Next',
    type: CLICK_EVENT_TYPE.PRIMARY,
    extraParams:
      id === Q.LAST_YEAR_AGI_OPTION ? { response: answers[Q.LAST_YEAR_AGI_OPTION] } : undefined,
  });
};
