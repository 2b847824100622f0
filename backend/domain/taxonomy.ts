export interface LearningCard {
  name: string;
  icon: string;
  tax_tip: string;
  deductibles: string[];
  non_deductibles: string[];
}

interface DeductionCategory {
  group: string;
  icon: string;
  tip: string;
  examples: string[];
  synonyms?: string[];
  l2?: string[];
  /** Why the deduction may be another sum than what was spent. */
  info?: string;
  /** Personal deductions stand on Schedule A, all others on Schedule C. */
  isPersonal?: true;
  /** Such taxes are deductible up to a limit for all of them together. */
  isStateTax?: true;
}

export const TAXONOMY_VERSION = '2.2';

const OFFICE = 'Office & equipment';
const CONNECTED = 'Phone & internet';
const ON_THE_ROAD = 'Travel & vehicle';
const HOME = 'Home & office space';
const SERVICES = 'Services & fees';
const PERSONAL = 'Personal deductions';

/** Of costs at home only the share of the office counts, so the app has to know where they arose. */
const HOME_OR_OFFICE = ['Home', 'Office'];

export const DEDUCTION_CATEGORIES: Record<string, DeductionCategory> = {
  'Business supplies': {
    group: OFFICE,
    icon: 'package',
    tip: 'Whatever you use up in your work within a year is deductible in full.',
    examples: ['Paper and ink', 'Packaging', 'Cleaning supplies'],
    synonyms: ['stationery', 'office supplies', 'materials'],
    l2: ['Stationery & printing', 'Packaging', 'Other supplies'],
  },
  'Devices & equipment': {
    group: OFFICE,
    icon: 'laptop',
    tip: 'Equipment under $2,500 can be deducted at once instead of over several years.',
    examples: ['Laptop', 'Camera', 'Headphones'],
    synonyms: ['computer', 'hardware', 'tools'],
    l2: ['Computer & accessories', 'Camera & audio', 'Tools & machines'],
  },
  'Online services and software': {
    group: OFFICE,
    icon: 'cloud',
    tip: 'Subscriptions that you need for your work are deductible in full.',
    examples: ['Design tools', 'Cloud storage', 'Web hosting'],
    synonyms: ['saas', 'apps', 'subscription'],
    l2: ['Design & writing tools', 'Hosting & domains', 'Other software'],
  },
  Furnishing: {
    group: OFFICE,
    icon: 'armchair',
    tip: 'A desk or a chair counts when it stands where you work.',
    examples: ['Desk', 'Office chair', 'Lamp'],
    synonyms: ['furniture'],
  },
  'Books & Subscriptions': {
    group: OFFICE,
    icon: 'book-open',
    tip: 'Books and magazines of your trade are deductible.',
    examples: ['Trade magazines', 'Reference books'],
  },
  Shipping: {
    group: OFFICE,
    icon: 'truck',
    tip: 'Keep the receipts of parcels that you send to customers.',
    examples: ['Postage', 'Courier'],
    synonyms: ['postage', 'delivery'],
  },
  Phone: {
    group: CONNECTED,
    icon: 'smartphone',
    tip: 'Only the share that you use for your work is deductible.',
    info: 'Only the share of your phone bills that is for your work counts.',
    examples: ['Monthly plan', 'Business line'],
    synonyms: ['mobile', 'cell'],
  },
  'Internet (WiFi)': {
    group: CONNECTED,
    icon: 'wifi',
    tip: 'Only the share that you use for your work is deductible.',
    info: 'Only the share of your internet bills that is for your work counts.',
    examples: ['Home internet', 'Mobile hotspot'],
    synonyms: ['broadband'],
  },
  Flights: {
    group: ON_THE_ROAD,
    icon: 'plane',
    tip: 'A trip counts when most of its days are spent on work.',
    examples: ['Flight to a customer', 'Baggage fee'],
  },
  'Hotels & Lodging': {
    group: ON_THE_ROAD,
    icon: 'bed',
    tip: 'Nights away from home are deductible while you are there for work.',
    examples: ['Hotel at a conference'],
  },
  Taxi: {
    group: ON_THE_ROAD,
    icon: 'car-taxi-front',
    tip: 'Rides between two places of work count; the way from home usually does not.',
    examples: ['Ride to a customer'],
    synonyms: ['ride', 'cab'],
  },
  'Public transport': {
    group: ON_THE_ROAD,
    icon: 'train-front',
    tip: 'Rides between two places of work count.',
    examples: ['Train', 'Bus', 'Subway'],
  },
  'Gas & vehicle services': {
    group: ON_THE_ROAD,
    icon: 'fuel',
    tip: 'Deduct either the real costs or the miles you drove for work, not both.',
    info: 'You can deduct these costs or a fixed rate for each mile, whichever is more.',
    examples: ['Gas', 'Repairs', 'Car wash'],
    synonyms: ['fuel', 'car'],
    l2: ['Gas', 'Repairs & service', 'Registration'],
  },
  'Parking & Tolls': {
    group: ON_THE_ROAD,
    icon: 'circle-parking',
    tip: 'Parking and tolls count on top of the miles.',
    examples: ['Parking at a customer', 'Bridge toll'],
  },
  'Vehicle insurance': {
    group: ON_THE_ROAD,
    icon: 'shield-check',
    tip: 'Only the share of your business miles is deductible.',
    examples: ['Car insurance'],
  },
  'Vehicle rent/lease': {
    group: ON_THE_ROAD,
    icon: 'key-round',
    tip: 'Only the share of your business miles is deductible.',
    examples: ['Monthly lease', 'Rental car'],
    synonyms: ['car rental', 'leasing'],
  },
  'Vehicle purchase': {
    group: ON_THE_ROAD,
    icon: 'car-taxi-front',
    tip: 'What a car costs is deducted over several years, by your business miles.',
    examples: ['Used car', 'Delivery van'],
  },
  'Vehicle loan payment': {
    group: ON_THE_ROAD,
    icon: 'car-taxi-front',
    tip: 'Only the interest is deductible, not what you pay back.',
    info: 'Only the interest portion of your payments can be deducted.',
    examples: ['Monthly car payment'],
    synonyms: ['car loan', 'auto loan'],
  },
  'Food & beverage': {
    group: ON_THE_ROAD,
    icon: 'utensils',
    tip: 'Half of a meal with a customer is deductible. Note whom you met.',
    info: 'Half of what you spend on business meals can be deducted.',
    examples: ['Lunch with a customer', 'Meals on a business trip'],
    synonyms: ['meal', 'restaurant', 'coffee'],
    l2: ['Meal with a customer', 'Meal on a business trip'],
  },
  Rent: {
    group: HOME,
    icon: 'key-round',
    tip: 'The share of your home that you use only for work is deductible.',
    examples: ['Home office share', 'Studio'],
    l2: HOME_OR_OFFICE,
  },
  Utilities: {
    group: HOME,
    icon: 'plug-zap',
    tip: 'The same share as for your rent applies.',
    examples: ['Electricity', 'Water', 'Heating'],
    synonyms: ['power', 'gas', 'water'],
    l2: HOME_OR_OFFICE,
  },
  'Home & capital improvements': {
    group: HOME,
    icon: 'hammer',
    tip: 'Work on your office is deductible in full, on the whole house in part.',
    examples: ['Office lighting', 'New roof'],
    l2: HOME_OR_OFFICE,
  },
  'Home & office insurance': {
    group: HOME,
    icon: 'house',
    tip: 'Renters and home insurance count with your home office share.',
    examples: ['Renters insurance'],
    l2: HOME_OR_OFFICE,
  },
  'Mortgage payment': {
    group: HOME,
    icon: 'house-plus',
    tip: 'Only the interest is deductible, not what you pay back.',
    examples: ['Monthly mortgage payment'],
    synonyms: ['home loan'],
    l2: HOME_OR_OFFICE,
  },
  'Mortgage insurance': {
    group: HOME,
    icon: 'shield-check',
    tip: 'The share of your home that you use only for work is deductible.',
    examples: ['Private mortgage insurance'],
    l2: HOME_OR_OFFICE,
  },
  'Contract labor': {
    group: SERVICES,
    icon: 'handshake',
    tip: 'Whom you pay $600 or more in a year needs a Form 1099-NEC from you.',
    examples: ['Assistant', 'Subcontractor'],
    synonyms: ['freelancer', 'helper'],
  },
  Advertising: {
    group: SERVICES,
    icon: 'megaphone',
    tip: 'Everything that brings you customers is deductible in full.',
    examples: ['Online ads', 'Business cards'],
    synonyms: ['marketing', 'ads'],
    l2: ['Online ads', 'Print & events'],
  },
  'Training & Education': {
    group: SERVICES,
    icon: 'graduation-cap',
    tip: 'Courses that improve the skills of your present work are deductible.',
    examples: ['Online course', 'Workshop'],
    synonyms: ['course', 'class'],
  },
  'Bank and card fees': {
    group: SERVICES,
    icon: 'landmark',
    tip: 'Fees of the account that you use for work are deductible.',
    examples: ['Account fee', 'Payment processing'],
  },
  'Other loan payment': {
    group: SERVICES,
    icon: 'landmark',
    tip: 'Only the interest of a loan for your business is deductible, not what you pay back.',
    info: 'Only the interest portion of your payments can be deducted.',
    examples: ['Business loan', 'Equipment financing'],
    synonyms: ['business loan', 'credit'],
  },
  'Medical & dental': {
    group: PERSONAL,
    icon: 'stethoscope',
    tip: 'What exceeds 7.5 % of your income is deductible when you itemize.',
    info: 'Only what exceeds 7.5% of your income counts.',
    examples: ['Dentist', 'Prescription'],
    synonyms: ['doctor', 'pharmacy'],
    isPersonal: true,
  },
  'Charitable contributions': {
    group: PERSONAL,
    icon: 'heart-handshake',
    tip: 'Gifts to a registered charity count; keep its letter.',
    examples: ['Donation', 'Clothes given away'],
    synonyms: ['donation', 'gift'],
    isPersonal: true,
  },
  'Student loan payment': {
    group: PERSONAL,
    icon: 'school',
    tip: 'Up to $2,500 of the interest is deductible.',
    examples: ['Student loan interest'],
    isPersonal: true,
  },
  'State and local income tax': {
    group: PERSONAL,
    icon: 'landmark',
    tip: 'State and local taxes are deductible up to $10,000 together when you itemize.',
    examples: ['Estimated tax paid to your state'],
    synonyms: ['state tax'],
    isPersonal: true,
    isStateTax: true,
  },
  'State and local personal property tax': {
    group: PERSONAL,
    icon: 'fuel',
    tip: 'The part of a registration that depends on the value of your car counts.',
    examples: ['Yearly tax on a car'],
    isPersonal: true,
    isStateTax: true,
  },
  'State and local real estate tax': {
    group: PERSONAL,
    icon: 'house',
    tip: 'What your county takes for your home counts, fees for services do not.',
    examples: ['County property tax'],
    synonyms: ['property tax'],
    isPersonal: true,
    isStateTax: true,
  },
  'Home mortgage interest': {
    group: PERSONAL,
    icon: 'house-plus',
    tip: 'Only the interest is deductible, not what you pay back.',
    examples: ['Mortgage interest'],
    isPersonal: true,
  },
};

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
  const card = EXPENSE_CATEGORIES[txnCategory];
  return card ? [card.name] : [];
};

/** Kinds of income; one without a tip has nothing to explain. */
const INCOME_IRS_CATEGORIES = [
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

const INCOME_CATEGORIES = [
  { name: 'Client payment', synonyms: ['invoice'] },
  { name: 'Transfers', synonyms: ['between accounts'] },
  { name: 'Refund', synonyms: ['money back'] },
  { name: 'Interest', synonyms: ['savings'] },
  { name: 'Other' },
];

const byName = <Entry extends { name: string }>(entries: Entry[]) =>
  Object.fromEntries(entries.map((entry) => [entry.name, entry]));

/** The taxonomy as the app reads it; pictures come from `iconUrl`. */
export const describeTaxonomy = (iconUrl: (icon: string) => string) => {
  const groups: Record<string, string[]> = {};
  const deductionCategories = Object.entries(DEDUCTION_CATEGORIES).map(([name, category]) => {
    groups[category.group] = [...(groups[category.group] ?? []), name];
    const entry = {
      name,
      image: iconUrl(category.icon),
      tax_tip: category.tip,
      synonyms: category.synonyms ?? [],
      included: category.examples,
      primary_l0: category.group,
      h2: category.examples.join(', '),
      l2: category.l2 ?? [],
    };
    return [name, entry];
  });
  const expenseCategories = Object.entries(EXPENSE_CATEGORIES).map(([name, card]) => {
    if (!card) return [name, { name, learning_card: '' }];
    const { icon, ...texts } = card;
    const learningCard = { ...texts, image: iconUrl(icon) };
    return [name, { name, learning_card: learningCard }];
  });
  return {
    deduction_categories: Object.fromEntries(deductionCategories),
    l0_info: groups,
    expense_txn_categories: Object.fromEntries(expenseCategories),
    income_irs_categories: byName(INCOME_IRS_CATEGORIES),
    income_txn_categories: byName(INCOME_CATEGORIES),
    version: TAXONOMY_VERSION,
  };
};
