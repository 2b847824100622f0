/*
 * Builds the value that the screens of the flow work with. It takes a snapshot of the undecided
 * medical expenses, and the moves, the merchant list and the undo all work on that same snapshot.
 * A move changes the store, registers an undo entry and resolves with the backend's answer;
 * undoClassification takes the latest entry back. The cards from which the flow was opened decide
 * both the bucket used and the screen it returns to.
 */
import { CommonActions } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { EXPENSE_CATEGORIES_V3 } from '@/constants/categories';
import { BUCKET, CLASSIFICATION_STATUS, TXN_STATE } from '@/constants/classification';
import type { ClassificationPatch } from '@/contract/records/transactions';
import type { ScreenProps } from '@/kit/navigation/types';
import { updateExpense } from '@/services/transactions/changes';
import { popUndoStack, pushUndoStack } from '@/services/transactions/undo';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { getMedicalTxns, groupByMerchant } from '../data/medicalExpenses';
import { getThreshold, getTotalIncome } from '../data/threshold';

const { Medical } = EXPENSE_CATEGORIES_V3;
const { POSSIBLE, NON_DEDUCTION } = CLASSIFICATION_STATUS;
const COMPLETE_SCREEN_MS = 2200;

/** The cards know their explanation by a name of its own. */
const disableMedicalLearningCard = () => {
  const { persistedUserData, categoryTaxonomy } = getState();
  // A category without a learning card yields undefined, and then only the category itself is
  // added to the list.
  const card = categoryTaxonomy.expense_txn_categories[Medical]?.learning_card;
  dispatch(
    savePersistedData(PERSIST_REDUX_PATHS.learningCard, [
      ...persistedUserData.learningCardCategoriesShown,
      Medical,
      ...(card ? [card.name] : []),
    ]),
  );
};

/** What the screens of the flow share: the expenses, what they have to exceed, and the ways out. */
export const useMedicalHelper = ({ navigation, route }: ScreenProps<'MedicalFlow'>) => {
  // Later visits from outside replace the parameters of the route.
  const [fromPossibleCard] = useState(() => route.params.fromPossibleCard ?? false);
  // The pile the flow was opened from: it marks where decided expenses end up and is the default
  // place for an undo.
  const bucket = fromPossibleCard ? BUCKET.NORMAL : BUCKET.LATER;
  const appYear = useSelector((state) => state.appYear);
  const totalIncome = useSelector(getTotalIncome);
  // The value itself is never read here; a change of it makes the snapshot below be taken anew.
  const [reCalculateMedicalTxns, setReCalculateMedicalTxns] = useState<boolean | null>(null);
  // Reads the store once instead of subscribing. A move takes the expenses out of the undecided
  // ones, so a live selection would empty the list on screen and leave undoClassification with
  // nothing to act on.
  const medicalTxns = useMemo(() => getMedicalTxns(getState()), [reCalculateMedicalTxns]);

  /** Resolves with whether the backend has accepted it. */
  const moveTxns = async (patch: ClassificationPatch) => {
    // Nothing to move counts as accepted. No undo entry is pushed either, which is why
    // undoClassification checks the same length.
    if (medicalTxns.length === 0) return true;
    const ids = medicalTxns.map(({ id }) => id);
    const isFromOnePile = medicalTxns.every((txn) => txn.bucket === bucket);
    const isSaved = new Promise<boolean>((resolve) => {
      // Makes two callbacks, the first resolving with true and the second with false, so a refusal
      // is an ordinary answer and not a rejected promise.
      const [accept, refuse] = [true, false].map((answer) => () => resolve(answer));
      void dispatch(updateExpense(ids, patch, accept, refuse));
    });
    // Pushed without waiting for the backend, so going back during the save already finds its
    // entry. Expenses from mixed piles also carry a map from id to former bucket, because one
    // common bucket could not restore them.
    dispatch(
      pushUndoStack(
        ids,
        { classification_status: POSSIBLE, state: TXN_STATE.READY, bucket },
        isFromOnePile ? {} : { buckets: new Map(medicalTxns.map((txn) => [txn.id, txn.bucket])) },
      ),
    );
    return isSaved;
  };

  /** Back to the cards below, which keep what they were opened with. */
  const openCards = () =>
    navigation.dispatch(
      CommonActions.navigate(fromPossibleCard ? 'PossibleCards' : 'LaterCardScreen', undefined, {
        merge: true,
        pop: true,
      }),
    );

  return {
    fromPossibleCard,
    medicalTxns,
    ...getThreshold(totalIncome, appYear),
    setReCalculateMedicalTxns,
    // Changes the bucket alone; the expenses stay undecided and so still belong to the medical
    // ones.
    moveTxnsToLaterBucket: () => moveTxns({ bucket: BUCKET.LATER }),
    changeTxnsStatus: (classification_status: typeof NON_DEDUCTION) =>
      moveTxns({ classification_status, state: TXN_STATE.USER_ACCEPTED, bucket }),
    undoClassification: () => {
      // Without expenses the latest entry is somebody else's.
      if (medicalTxns.length > 0) void dispatch(popUndoStack());
    },
    navigateToCardScreen: (withCompleteScreen: boolean) => {
      if (!withCompleteScreen) {
        openCards();
        return;
      }
      navigation.navigate('MedicalComplete');
      // By the time this fires the person may have left the closing screen, so the cards are
      // opened only if it is still on top.
      setTimeout(() => {
        if (navigation.getState().routes.at(-1)?.name === 'MedicalComplete') openCards();
      }, COMPLETE_SCREEN_MS);
    },
    getMerchantWiseMedicalList: () => groupByMerchant(medicalTxns),
    disableMedicalLearningCard,
  };
};

export type MedicalFlowValue = ReturnType<typeof useMedicalHelper>;
