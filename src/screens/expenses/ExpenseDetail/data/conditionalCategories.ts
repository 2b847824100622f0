const CONDITIONAL = new Set([
  'Gas & vehicle services',
  'Home improvement',
  'Home insurance',
  'Mortgage',
  'Mortgage insurance',
  'Other loan',
  'Vehicle',
  'Vehicle insurance',
  'Vehicle loan',
  'Student loan',
  'Utilities',
  'Financial services',
  'Rent',
]);

/** Whether the deduction may end up smaller than the expense. */
export const isConditionalIRSCategory = (category: string) => CONDITIONAL.has(category);
