/*
 * Turns a year's open tax filing questions into the cards of the message centre. A table gives
 * each sub-type its wording, colour and picture; getActionItems fills in what depends on the
 * single question and ties the button to one of two ways that the caller provides. Questions keep
 * their order, and those whose sub-type has no entry are left out.
 */
import type { ImageSourcePropType } from 'react-native';
import { assetIndex } from '@/assets/images';
import {
  CPAQuestionsSubType,
  CPAQuestionType,
  getDocType,
  getTrucatedFilename,
} from '@/constants/cpa';
import { type LookupTable, lookupTable } from '@/constants/lookupTable';
import type { CpaQueriesByType, CpaQuery } from '@/contract/records/cpa';

/**
 * Questions are grouped by type in the store, so a single one does not carry it.
 */
type Question = Omit<CpaQuery, 'type'>;
/**
 * The fixed part of a card. The subtitle is a function because it may name the file or the year of
 * a question, and the icon is a key that is looked up in assetIndex later.
 */
type Card = {
  title: string;
  subTitle: (question: Question) => string;
  buttonTitle: string;
  color: string;
  icon: 'notClearDoc' | 'invalidDoc' | 'UploadFile' | 'ReviewEsignActionCard' | 'correctionNeeded';
};

/** One card of what accountants need for the tax return. */
export type CpaActionItem = Omit<Card, 'subTitle' | 'icon'> & {
  id: number | null;
  extra_data: CpaQuery['extra_data'];
  subTitle: string;
  icon: ImageSourcePropType;
  onPress: () => void;
};

/**
 * The review is taken out by itself because the code below compares with it; it gets its own way
 * and its own rules.
 */
const { TAX_RETURN_REVIEW, ...SUB_TYPE } = CPAQuestionsSubType;

/**
 * The limit differs by card, 15 to 35, according to how much text stands around the name.
 */
const fileOf = ({ extra_data }: Question, longest: number) =>
  getTrucatedFilename(extra_data?.file_name, longest);

const cards: LookupTable<Card> = lookupTable({
  [SUB_TYPE.DOC_NOT_CLEAR]: {
    title: 'High-quality document needed',
    subTitle: (question) =>
      `The ${fileOf(question, 15)} you uploaded is not readable by our software or our CPA.`,
    buttonTitle: 'Upload now',
    color: '#004380',
    icon: 'notClearDoc',
  },
  [SUB_TYPE.WRONG_DOC]: {
    title: 'Valid document needed',
    subTitle: (question) => `The ${fileOf(question, 35)} you uploaded seems to be invalid.  `,
    buttonTitle: 'Upload now',
    color: '#804D00',
    icon: 'invalidDoc',
  },
  [SUB_TYPE.ADDITIONAL_DOC]: {
    title: 'Additional documents needed',
    subTitle: ({ extra_data, app_year }) =>
      `Our CPA needs ${getDocType(extra_data?.doc_type, app_year)} to file taxes.`,
    buttonTitle: 'Upload now',
    color: '#C32C22',
    icon: 'UploadFile',
  },
  [TAX_RETURN_REVIEW]: {
    title: 'Review your tax return\nfor e-filing',
    // The title says it all; the empty subtitle keeps the shape the same for each card.
    subTitle: () => '',
    buttonTitle: 'Review now',
    color: '#2263C3',
    icon: 'ReviewEsignActionCard',
  },
  [SUB_TYPE.INFO_MISMATCH]: {
    title: 'Correction needed',
    subTitle: (question) =>
      `The initial information you entered is not matching with your ${fileOf(question, 20)}`,
    buttonTitle: 'Review now',
    color: '#563A92',
    icon: 'correctionNeeded',
  },
  [SUB_TYPE.INCOMPLETE_DOC]: {
    title: 'Incomplete doc uploaded',
    subTitle: (question) => `Our CPA needs the complete version of ${fileOf(question, 20)}`,
    buttonTitle: 'Upload now',
    color: '#004380',
    icon: 'UploadFile',
  },
  [SUB_TYPE.GENERAL]: {
    title: 'Additional information needed',
    subTitle: () => 'The CPA team needs a few more details to complete your tax return.',
    buttonTitle: 'Check now',
    color: '#563A92',
    icon: 'UploadFile',
  },
} satisfies Record<string, Card>);

type Ways = { openConversation: (question: Question) => void; reviewReturn: () => void };

/** The cards for a year's open questions. Of the requests to review the return only the first counts. */
export const getActionItems = (open: CpaQueriesByType, ways: Ways): CpaActionItem[] => {
  // A year without such questions has no entry, which gives no cards.
  const questions = open[CPAQuestionType.TAX_FILING] ?? [];
  const isReview = ({ sub_type }: Question) => sub_type === TAX_RETURN_REVIEW;
  // The first request stays the chosen one even if it was reopened; a later one does not take its
  // place.
  const review = questions.find(isReview);
  return questions.flatMap((question) => {
    const { id, sub_type = '', extra_data, is_reopened } = question;
    const card = cards[sub_type];
    // With a review A, a wrong document B and a second review C, the cards are A and B. If A was
    // reopened, only B is left, since C is still not the first. The comparison is by identity, so
    // it has to be made on the same list.
    if (!card || (isReview(question) && (question !== review || is_reopened))) return [];
    // The spread comes first, so that the finished subtitle and picture replace the function and
    // the key of the table.
    return {
      ...card,
      id,
      extra_data,
      subTitle: card.subTitle(question),
      icon: assetIndex[card.icon],
      onPress: isReview(question) ? ways.reviewReturn : () => ways.openConversation(question),
    };
  });
};
