import type { L2Screens } from './flow';

/** What the screens are called in the analytics. */
export const SCREEN_VIEWS: Record<keyof L2Screens, string> = {
  SeparateOfficeQuestion: 'separate_office_question_og',
  DetailsNeeded: 'L2_details_needed',
  L2TransactionList: 'L2_transaction_list',
};
