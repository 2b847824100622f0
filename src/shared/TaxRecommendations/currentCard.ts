/** What the preview of the recommendations shows. */
export enum CURRENT_CARD_TYPE {
  TAX_RECOMMENDATIONS_PREVIEW = 0,
  COMPLETE_POSSIBLE = 1,
  NO_TAX_RECOMMENDATION = 2,
}

/** Without recommendations the next best thing: what would bring some, or a word that there are none. */
export const getCurrentCard = (known: {
  recommendations: number;
  totalPossibleAmount: number;
  blacklisted: number;
}): CURRENT_CARD_TYPE | null => {
  if (known.recommendations > 0) return CURRENT_CARD_TYPE.TAX_RECOMMENDATIONS_PREVIEW;
  if (known.totalPossibleAmount !== 0) return CURRENT_CARD_TYPE.COMPLETE_POSSIBLE;
  return known.blacklisted > 0 ? CURRENT_CARD_TYPE.NO_TAX_RECOMMENDATION : null;
};
