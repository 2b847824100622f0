/*
 * Asks for the filing status as one choice out of four and saves it at the press, without waiting
 * for Next.
 */
import {
  TAX_PROFILE_QUESTIONS as Q,
  FILING_STATUS_ANSWER as STATUS,
} from '@/constants/taxProfileVocabulary';
import type { SlideProps } from '../data/answers';
import { Choice } from './Choice';
import { SlideFrame } from './SlideFrame';

/**
 * The wording doubles as the stored value, so a changed label also changes what is saved and sent:
 * Head of household goes into the request just as it is read on screen.
 */
const OPTIONS = [
  STATUS.SINGLE,
  STATUS.MARRIED_FILING_JOINTLY,
  STATUS.MARRIED_FILING_SEPARAELY,
  STATUS.HEAD_OF_HOUSEHOLD,
].map((text) => ({ text, value: text }));

export const FilingStatusSlide = ({ allAnswers, saveAnswer }: SlideProps) => (
  <SlideFrame title="What’s your filing status?">
    <Choice
      options={OPTIONS}
      answer={allAnswers[Q.FILING_STATUS]}
      onChoose={(status) => saveAnswer(Q.FILING_STATUS, status)}
    />
  </SlideFrame>
);
