/*
 * Words the screen behind each hint. findHints calls contentOf as its last step and attaches the
 * result as screen_content, so the texts can use just what the builders in hints.ts have set.
 * Which fields are filled depends on the type, and a text that names another one would show
 * "undefined".
 */
import type { RecommendationScreenContent } from '../../../src/contract/records/recommendations';
import type { Hint } from './hints';

/** What the app says where a hint is followed. */
export const contentOf = (hint: Hint): RecommendationScreenContent => {
  const { type, expense_category, merchant_name, mask } = hint;
  switch (type) {
    // Such hints carry a category but no merchant.
    case 'missing_category':
      return {
        header: `Do you have ${expense_category} expenses?`,
        p1: `Most self-employed people deduct ${expense_category} expenses. We found none among yours.`,
        p2: 'If you pay for them from another account or card, connect its statements, and we will look for them there.',
      };
    case 'missing_recurring_expenses':
      return {
        header: `Some ${merchant_name} payments are missing`,
        p1: `You pay ${merchant_name} regularly, but not every payment is among your expenses.`,
        p2: 'If another account or card paid for the others, connect its statements to deduct them as well.',
      };
    // Here the txn_ids of the hint are the expenses that the user rejected, and the task is to
    // pick those that were for work.
    case 'claim_more_deductions':
      return {
        header1: `Were any of these ${merchant_name} expenses for your work?`,
        header2: 'Select the expenses that were for your work',
        p1: `You deducted some of your ${merchant_name} expenses, but not these.`,
        p2: 'An expense counts as a deduction when it is usual and useful in your line of work. If you use what you bought at home as well, the part that serves your work still counts.',
      };
    // The reverse of the case above: the txn_ids are deducted expenses, and the personal ones are
    // to be picked.
    case 'claim_less_deductions':
      return {
        header1: `Were all of these ${merchant_name} expenses for your work?`,
        header2: 'Select the expenses that were personal',
        p1: 'Personal expenses among your deductions can lead to questions from the IRS.',
      };
    // Serves credit_card_payment, the one type from hints.ts without a case of its own, with a
    // line like "Discover Card ending with 7512". A new type needs its own case, or it would get
    // this text about cards.
    default:
      return {
        merchant_name: `${merchant_name} ending with ${mask}`,
        p1: 'You pay the bill of a credit card that is not linked.',
        p2: 'Link it, and we will find the deductions among what you bought with it.',
      };
  }
};
