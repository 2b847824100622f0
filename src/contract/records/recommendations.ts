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
  /** Set by the app while the card animates out. */
  exitAnimation?: boolean;
};

export type RecommendationsData = {
  count?: number;
  recommendations?: RecommendationRecord[];
  total_savings?: number;
  blacklisted_recommendations_count?: number;
};
