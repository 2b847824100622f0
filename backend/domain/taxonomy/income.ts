/** Kinds of income; one without a tip has nothing to explain. */
export const INCOME_IRS_CATEGORIES = [
  {
    name: 'Freelance income',
    tax_tip: 'What customers pay for your work counts even when nobody sends you a 1099 form.',
    synonyms: ['self-employment', '1099', 'client payment'],
    included: ['Project fees', 'Retainers', 'Tips'],
  },
  {
    name: 'Sales of goods',
    tax_tip: 'Report the full price, and deduct what the goods have cost you.',
    synonyms: ['shop', 'merchandise'],
    included: ['Sales in your online shop', 'Sales at a market'],
  },
  {
    name: 'Interest',
    tax_tip: 'Interest of a savings account is taxed, also when it stays in the account.',
    synonyms: ['savings', '1099-INT'],
    included: ['Savings account', 'Certificates of deposit'],
  },
  {
    name: 'Dividends',
    tax_tip: 'Qualified dividends are taxed at a lower rate than your other income.',
    synonyms: ['stocks', '1099-DIV'],
    included: ['Stocks', 'Funds'],
  },
  {
    name: 'Rental income',
    tax_tip: 'Repairs, insurance and interest lower the rent on which you pay taxes.',
    synonyms: ['landlord', 'tenant'],
    included: ['Monthly rent', 'Short stays'],
  },
  { name: 'Other' },
];

/**
 * Categories of incoming transactions, kept apart from the kinds of income above. 'Interest' and
 * 'Other' occur in both lists, which does no harm because index.ts makes a separate map of each.
 * Within one list a name has to be unique, since a later entry with the same name would replace
 * the earlier one. 'Other' reaches the app without `synonyms`, not with an empty list, because
 * these entries are passed on as they are.
 */
export const INCOME_CATEGORIES = [
  { name: 'Client payment', synonyms: ['invoice'] },
  { name: 'Transfers', synonyms: ['between accounts'] },
  { name: 'Refund', synonyms: ['money back'] },
  { name: 'Interest', synonyms: ['savings'] },
  { name: 'Other' },
];
