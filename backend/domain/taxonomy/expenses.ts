/**
 * Links the categories of bank transactions to short lessons on what can be deducted. Several
 * categories share one card, and a category with null has no lesson. `tipsOf` goes from a category
 * to the name of its card, while `describeTaxonomy` in index.ts walks the whole table and sends
 * each card along with its category. Both treat null as an ordinary case, so a new category can be
 * added before there is a card for it.
 */
interface LearningCard {
  /**
   * This is what `tipsOf` returns, so renaming a card changes its results. It is not a category:
   * 'Taxi' leads to the card 'Travel', whereas the category 'Travel' has no card at all.
   */
  name: string;
  /**
   * `describeTaxonomy` takes this field out and sends `image` with the finished address instead.
   */
  icon: string;
  /**
   * This field and the two lists below reach the app under the names they have here, because
   * `describeTaxonomy` spreads them unchanged. Renaming one in the code renames it in the output
   * too.
   */
  tax_tip: string;
  deductibles: string[];
  non_deductibles: string[];
}

/**
 * `satisfies` checks the shape of each card but keeps the exact keys, so a misspelt
 * `LEARNING_CARDS.travle` fails to compile. Annotated as a Record with string keys, it would pass
 * and could leave a category without its card.
 */
const LEARNING_CARDS = {
  software: {
    name: 'Software & tools',
    icon: 'cloud',
    tax_tip: 'A tool that you need for your work is deductible, also when you pay for it monthly.',
    deductibles: ['Design and writing tools', 'Hosting of your website', 'Cloud storage'],
    non_deductibles: ['Games', 'Film and music subscriptions'],
  },
  supplies: {
    name: 'Supplies & devices',
    icon: 'laptop',
    tax_tip: 'Mixed purchases are fine: keep the receipt and deduct the part for your work.',
    deductibles: ['Paper, ink and packaging', 'A laptop for your work'],
    non_deductibles: ['Groceries', 'Presents for the family'],
  },
  connected: {
    name: 'Phone & internet',
    icon: 'smartphone',
    tax_tip: 'Deduct the share that you use for your work. Half is common for freelancers.',
    deductibles: ['Your mobile plan', 'Your home internet'],
    non_deductibles: ["Your family's plans"],
  },
  travel: {
    name: 'Travel',
    icon: 'plane',
    tax_tip: 'A trip counts when you go mainly for work and sleep away from home.',
    deductibles: ['Flights and trains to a customer', 'Hotel at a conference'],
    non_deductibles: ['Holidays', 'The way from home to your office'],
  },
  vehicle: {
    name: 'Car',
    icon: 'fuel',
    tax_tip: 'Write down the miles you drive for work; they often give more than the real costs.',
    deductibles: ['Gas on the way to a customer', 'Parking and tolls'],
    non_deductibles: ['Parking tickets'],
  },
  meals: {
    name: 'Meals',
    icon: 'utensils',
    tax_tip: 'Half of a meal counts when you talk about work with a customer or a partner.',
    deductibles: ['Lunch with a customer', 'Meals on a business trip'],
    non_deductibles: ['Lunch on your own at home'],
  },
  medical: {
    name: 'Medical',
    icon: 'stethoscope',
    tax_tip: 'Medical costs count when you itemize and they exceed 7.5 % of your income.',
    deductibles: ['Dentist and doctor', 'Prescriptions', 'Glasses'],
    non_deductibles: ['Vitamins', 'Cosmetic treatment'],
  },
  charity: {
    name: 'Charitable contributions',
    icon: 'heart-handshake',
    tax_tip: 'Gifts to a registered charity count when you itemize.',
    deductibles: ['Donations to a registered charity'],
    non_deductibles: ['Money given to a person', 'Raffle tickets'],
  },
} satisfies Record<string, LearningCard>;

/** Transaction categories of expenses; the order is the order of the review. */
export const EXPENSE_CATEGORIES: Record<string, LearningCard | null> = {
  'Online services and software': LEARNING_CARDS.software,
  'Business supplies': LEARNING_CARDS.supplies,
  'Devices & equipment': LEARNING_CARDS.supplies,
  Store: LEARNING_CARDS.supplies,
  Furnishing: LEARNING_CARDS.supplies,
  Phone: LEARNING_CARDS.connected,
  'Internet (WiFi)': LEARNING_CARDS.connected,
  Flights: LEARNING_CARDS.travel,
  'Hotels & Lodging': LEARNING_CARDS.travel,
  Taxi: LEARNING_CARDS.travel,
  'Public transport': LEARNING_CARDS.travel,
  'Gas & vehicle expenses': LEARNING_CARDS.vehicle,
  'Parking & Tolls': LEARNING_CARDS.vehicle,
  Restaurant: LEARNING_CARDS.meals,
  'Food delivery': LEARNING_CARDS.meals,
  'Food & beverage': LEARNING_CARDS.meals,
  'Medical & dental': LEARNING_CARDS.medical,
  'Charitable contributions': LEARNING_CARDS.charity,
  Advertising: null,
  'Training & Education': null,
  Shipping: null,
  'Contract labor': null,
  'Bank and card fees': null,
  'Books & Subscriptions': null,
  Rent: null,
  Utilities: null,
  'Home & office insurance': null,
  'Vehicle insurance': null,
  Insurance: null,
  'Student loan payment': null,
  'ATM withdrawal': null,
  Transfers: null,
  'Credit card payment': null,
  Personal: null,
  'Personal Care': null,
  'Clothing & Accessories': null,
  Entertainment: null,
  'Convenience Store': null,
  'Department Store': null,
  Travel: null,
  Other: null,
};

/** Names the learning card that goes with an expense. */
export const tipsOf = (txnCategory: string): string[] => {
  // Gives null for a category without a card and undefined for a name that is not in the table;
  // the next line treats both alike.
  const card = EXPENSE_CATEGORIES[txnCategory];
  // The list has one name or none, so callers can loop over it without a check: 'Restaurant' gives
  // ['Meals'], 'Rent' gives [].
  return card ? [card.name] : [];
};
