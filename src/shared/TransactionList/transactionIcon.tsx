/*
 * Chooses the picture that shows how a transaction is classified and draws it with a label in
 * words for screen readers. The bucket is looked at first, then the classification status, and the
 * state only tells two accept icons apart. The same three fields feed both the picture and its
 * label, so a change to one choice usually needs a look at the other. A separate help button
 * shares the style sheet.
 */
import { Image, type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import {
  BUCKET,
  CLASSIFICATION_STATUS,
  CLASSIFICATION_STATUS_TO_STRING,
  type ClassificationStatus,
  TXN_STATE,
} from '@/constants/classification';
import type { TransactionRecord } from '@/contract/records/transactions';
import { Touchable } from '@/kit/Buttons';

const { POSSIBLE, DEDUCTION, NON_DEDUCTION } = CLASSIFICATION_STATUS;
const { POSSIBLE_INCOME, INCOME, NOT_INCOME } = CLASSIFICATION_STATUS;

type Classified = Pick<TransactionRecord, 'bucket' | 'classification_status' | 'state'>;

export type TransactionIconName =
  | 'learnSolidLater'
  | 'learnSolidCPA'
  | 'learnPossible'
  | 'learnSolidAccept'
  | 'learnCircledAccept'
  | 'learnSolidReject';

/** Where the transaction waits goes before what it was taken for. */
export const getTransactionIconName = (transaction: Classified): TransactionIconName => {
  const { bucket, classification_status, state } = transaction;
  if (bucket === BUCKET.LATER) return 'learnSolidLater';
  if (bucket === BUCKET.CPA) return 'learnSolidCPA';
  // From here on only BUCKET.NORMAL is left: a deduction in some other bucket still gets
  // 'learnPossible', whatever its status says.
  if (bucket !== BUCKET.NORMAL) return 'learnPossible';
  switch (classification_status) {
    case DEDUCTION:
    case INCOME:
      // The state counts only here: a DEDUCTION in USER_ACCEPTED gets the solid icon, and one in a
      // different state gets the circled one.
      return state === TXN_STATE.USER_ACCEPTED ? 'learnSolidAccept' : 'learnCircledAccept';
    case NON_DEDUCTION:
    case NOT_INCOME:
      return 'learnSolidReject';
    default:
      return 'learnPossible';
  }
};

/**
 * Typed by ClassificationStatus, so a new status does not compile until it has its words here.
 */
const KINDS: Record<ClassificationStatus, string> = {
  [POSSIBLE]: 'Possible deduction',
  [DEDUCTION]: 'Deduction',
  [NON_DEDUCTION]: 'Non-deduction',
  [POSSIBLE_INCOME]: 'Possible income',
  [INCOME]: 'Income',
  [NOT_INCOME]: 'Non-income',
};

/** The icon in words, with the pile in which the transaction waits. */
export const getTransactionKind = ({ bucket, classification_status }: Classified) =>
  [KINDS[classification_status], CLASSIFICATION_STATUS_TO_STRING[bucket]]
    .filter(Boolean)
    .join(', ');

/** How the transaction is classified. */
export const getTransactionIcon = (transaction: Classified, style?: StyleProp<ImageStyle>) => (
  <Image
    accessibilityRole="image"
    accessibilityLabel={getTransactionKind(transaction)}
    source={assetIndex[getTransactionIconName(transaction)]}
    resizeMode="contain"
    style={[iconStyles.status, style]}
  />
);

export const getHelpIcon = (onPress: () => unknown) => (
  <Touchable onPress={onPress} accessibilityLabel="Help" hitSlop={8} style={iconStyles.help}>
    <Image source={assetIndex.hollowHelp} style={iconStyles.helpPicture} />
  </Touchable>
);

const iconStyles = StyleSheet.create({
  status: { width: 26, height: 26, marginBottom: 2 },
  help: { marginTop: 9 },
  helpPicture: { width: 24, height: 24 },
});
