/** The labels of the menu are also the values it reports. */
export const GRAPH_CARD_OPTIONS = {
  MONTHLY: 'MONTHLY',
  QUARTERLY: 'QUARTERLY',
  IRS_QUARTERLY: 'IRS QUARTERLY',
} as const;

export type GraphCardOption = (typeof GRAPH_CARD_OPTIONS)[keyof typeof GRAPH_CARD_OPTIONS];
