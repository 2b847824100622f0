/*
 * Prepares offers for users without linked accounts, from fixed data instead of expenses. They are
 * built once, when the module loads, and index.ts adds the pictures for each request.
 */
import type { LinkLaterRecommendation } from '../../../src/contract/records/recommendations';
import { EXPECTED } from './hints';

type Offer = Pick<LinkLaterRecommendation, 'id' | 'type' | 'approx_value' | 'card_content'> & {
  icon: string;
};

/**
 * Takes the first three of EXPECTED, phone, internet and vehicle insurance, so reordering that
 * list changes these offers. Their ids stay those of the matching hints.
 */
const missing = EXPECTED.slice(0, 3).map(
  ({ id, category, saving, icon }): Offer => ({
    id,
    icon,
    type: 'missing_category',
    approx_value: saving,
    card_content: { l1: 'Save up to', l2: 'by adding your expenses for', l3: category },
  }),
);

/**
 * Gives no approx_value, since no expenses are there to estimate from.
 */
const doubtful: Offer = {
  id: 21,
  icon: 'car',
  type: 'claim_less_deductions',
  card_content: {
    l1: 'Is this correct?',
    l2: 'Only your business miles count for',
    l3: 'Gas & vehicle services',
  },
};

/** Without expenses nothing is known of a user: what most freelancers miss, or get wrong. */
export const LINK_LATER_OFFERS: readonly Offer[] = [...missing, doubtful];
