import type { TransactionId } from './transactions';

export type RecommendationId = number | string;

export type RecommendationRecord = {
  id: RecommendationId;
  type?: string;
  approx_value?: number;
  expense_category?: string;
  merchant_name?: string;
  mask?: string;
  bucket: 'NORMAL' | 'LATER';
  /** False once the user removed it. */
  can_show: boolean;
  remove_options?: string[];
  illustration_url?: string | null;
  illustration_card_url_v2?: string | null;
  illustration_banner_url_v2?: string | null;
  bg_color?: string;
  /** Texts of the screen on which the user follows the recommendation. */
  screen_content?: RecommendationScreenContent;
  /** The expenses that it is about, if it doubts their classification. */
  txn_ids?: TransactionId[];
  /** Set by the app while the card animates out. */
  exitAnimation?: boolean;
};

export type RecommendationScreenContent = {
  header?: string;
  header1?: string;
  header2?: string;
  p1?: string;
  p2?: string;
  merchant_name?: string;
};

export type RecommendationsData = {
  /** Set by the app: the tax year to which the list belongs. */
  app_year?: number;
  count?: number;
  recommendations?: RecommendationRecord[];
  total_savings?: number;
  blacklisted_recommendations_count?: number;
};

/** What people see who have linked no account yet. */
export type LinkLaterRecommendation = {
  id: number;
  type: 'missing_category' | 'claim_less_deductions';
  /** The card is still offered. */
  can_show: boolean;
  /** The card's three lines. */
  card_content: { l1: string; l2: string; l3: string };
  approx_value?: number | string;
  illustration_url?: string | null;
  remove_options: readonly string[];
  /** Set by the app: the card is leaving the screen. */
  exitAnimation?: boolean;
};

export type LinkLaterRecommendationsData = { recommendations?: LinkLaterRecommendation[] };
