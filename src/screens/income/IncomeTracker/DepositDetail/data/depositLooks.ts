/*
 * Chooses how the accept, reject and later buttons look for a given deposit. A table holds one
 * function per action, which reads the status, state or bucket and returns the label with its
 * image or icon. Nothing is remembered between calls, so the look follows the deposit passed in.
 */
import { assetIndex } from '@/assets/images';
import {
  BUCKET,
  CLASSIFICATION_STATUS,
  type ClassificationTriple,
  SWIPE_ACTIONS,
  TXN_STATE,
} from '@/constants/classification';
import { themeColor } from '@/kit/theme';
import type { ActionLook } from '@/shared/DetailActions';
import type { IncomeAction } from '../../PossibleIncome/data/incomeActions';

const { acceptIncome, rejectIncome, skipLaterIncome } = SWIPE_ACTIONS;

const { INCOME, NOT_INCOME } = CLASSIFICATION_STATUS;
const taken = { isTaken: true, isDimmed: true };

/**
 * The Record type asks for an entry per IncomeAction, so a new action does not compile until it
 * has a look.
 */
const LOOKS: Record<IncomeAction, (deposit: ClassificationTriple) => ActionLook> = {
  [acceptIncome]: ({ classification_status, state }) => {
    const label = 'Accept';
    if (classification_status !== INCOME)
      return { label, icon: 'TICK', color: themeColor.velmorGreen };
    // Income that the user accepted counts as taken; income in another state is highlighted
    // instead.
    return state === TXN_STATE.USER_ACCEPTED
      ? { label, image: assetIndex.learnSolidAccept, ...taken }
      : { label, image: assetIndex.learnCircledAccept, isHighlighted: true };
  },
  [rejectIncome]: ({ classification_status }) =>
    classification_status === NOT_INCOME
      ? { label: 'Reject', image: assetIndex.learnSolidReject, ...taken }
      : { label: 'Reject', icon: 'CROSS', color: themeColor.errorRed },
  // Reads the bucket alone, so this button can be taken together with accept or reject.
  [skipLaterIncome]: ({ bucket }) =>
    bucket === BUCKET.LATER
      ? { label: 'Moved\nto Later', image: assetIndex.learnSolidLater, ...taken }
      : { label: 'Skip for later', image: assetIndex.learnLater },
};

export const getDepositLook = (action: IncomeAction, deposit: ClassificationTriple): ActionLook =>
  LOOKS[action](deposit);
