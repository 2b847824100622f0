/*
 * Keeps the one question an editor has open and turns it into the props of a popup, or undefined
 * while nothing is asked. Asking again replaces the open question.
 */
import { useState } from 'react';
import {
  DISCARD_CHANGES_POPUP,
  POPUP,
  REANALYZE_EXPENSES_POPUP,
  type TaxProfilePopup,
} from '@/taxProfile/editorTexts';

const TEXTS = {
  [POPUP.DISCARD]: DISCARD_CHANGES_POPUP,
  [POPUP.REANALYZE_EXPENSES]: REANALYZE_EXPENSES_POPUP,
};

type Question = {
  type: Exclude<TaxProfilePopup, 'NO_POPUP'>;
  onYes: () => void;
  onNo?: () => void;
};

/** The question that covers an editor, one at a time; each answer closes it. */
export const useEditorPopup = () => {
  const [question, setQuestion] = useState<Question>();
  const answer = (action?: () => void) => () => {
    // Closed before the action runs, so that a question asked by the action itself is not wiped
    // out.
    setQuestion(undefined);
    action?.();
  };
  const userConfirmationPopup = question && {
    ...TEXTS[question.type],
    primaryOnPress: answer(question.onYes),
    secondaryOnPress: answer(question.onNo),
  };
  return { userConfirmationPopup, ask: setQuestion };
};
