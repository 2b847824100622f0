type OpenRoute = { name: string };

/**
 * How many screens to close after a split, so that the person is where it began: below the expense
 * detail, which shows an expense that is no more, or at the cards. None when neither is open.
 */
export const countScreensToClose = (routes: readonly OpenRoute[]): number | undefined => {
  const detail = routes.findIndex(({ name }, index) => index > 0 && name === 'ExpenseDetail');
  if (detail !== -1) return routes.length - detail;
  const cards = routes.findLastIndex(({ name }) => name === 'PossibleCards');
  return cards === -1 ? undefined : routes.length - 1 - cards;
};
