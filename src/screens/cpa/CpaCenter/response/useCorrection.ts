/*
 * Tells whether the user must still decide between document and info, and records the decision.
 * The answers live in the store as lists of question ids, so they outlast this screen's own state.
 */
import { CPAQuestionStatus, INFO_MISMATCH_OPTIONS } from '@/constants/cpa';
import type { CpaQuery } from '@/contract/records/cpa';
import { setInfoMismatchQuerySeen } from '@/store/slices/totalActions';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { isMismatch } from './rules';

const { DOC, INFO } = INFO_MISMATCH_OPTIONS;

/** Whether the user has said what is right where a document and the tax profile differ. */
export const useCorrection = (id: number, question: CpaQuery | undefined) => {
  // The DOC list holds questions whose document is to be replaced, the INFO list those whose
  // document was confirmed.
  const { DOC: replaced, INFO: confirmed } = useSelector(
    ({ total }) => total.infoMismatchCTAShownIdsList,
  );
  const isNewDocumentChosen = replaced.includes(id);
  // The prompt is due only for an unresolved mismatch whose id is in neither list.
  return {
    isNewDocumentChosen,
    isAsked:
      isMismatch(question) &&
      question?.status !== CPAQuestionStatus.RESOLVED &&
      !isNewDocumentChosen &&
      !confirmed.includes(id),
    chooseNewDocument: () => dispatch(setInfoMismatchQuerySeen(id, DOC)),
    confirmDocument: () => dispatch(setInfoMismatchQuerySeen(id, INFO)),
  };
};
