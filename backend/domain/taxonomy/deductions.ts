/**
 * Holds the catalogue of deductions: each entry is keyed by the name of its category and carries a
 * group, an icon, a tip, examples and optional extras. The entries are plain data without logic,
 * and `describeTaxonomy` in index.ts turns them into the shape that the app reads. It walks them
 * in the order in which they are written, so moving an entry also moves its name within its group
 * and can change the order of the groups. Missing optional lists are filled in there as empty
 * ones, while `info`, `isPersonal` and `isStateTax` are not passed on by it.
 */
interface DeductionCategory {
  /**
   * Becomes `primary_l0` of the entry and a key of `l0_info`. The type is a plain string, so a
   * value with another spelling compiles and simply opens a new group; take one of the constants
   * below.
   */
  group: string;
  /**
   * A bare icon name, which `iconUrl` turns into an address. Several entries may share one, as the
   * bank fees and the state income tax share 'landmark'.
   */
  icon: string;
  tip: string;
  /**
   * Goes out twice: as the list `included`, and joined with ', ' as `h2`. Paper and ink, packaging
   * and cleaning supplies become 'Paper and ink, Packaging, Cleaning supplies', so an example that
   * had a comma of its own would read like two.
   */
  examples: string[];
  /**
   * Lower-case words besides the name itself; without them the app gets an empty list. They can
   * touch another category's texts: 'gas' is a synonym of Utilities, while 'Gas' is an example
   * under the vehicle costs.
   */
  synonyms?: string[];
  /**
   * Left out, it reaches the app as an empty list. The array is handed on without a copy, and the
   * entries with `HOME_OR_OFFICE` all hold the very same one, so changing it in place would change
   * them all.
   */
  l2?: string[];
  /** Why the deduction may be another sum than what was spent. */
  info?: string;
  /** Personal deductions stand on Schedule A, all others on Schedule C. */
  isPersonal?: true;
  /** Such taxes are deductible up to a limit for all of them together. */
  isStateTax?: true;
}

/**
 * The order of these constants has no effect on the app. A group takes its place in `l0_info` when
 * its first category turns up in the table below.
 */
const OFFICE = 'Office & equipment';
/**
 * The learning card for phone and internet in expenses.ts has the same text as its name, but as a
 * string of its own; renaming one leaves the other as it is.
 */
const CONNECTED = 'Phone & internet';
/**
 * Also covers meals: 'Food & beverage' stands in this group, next to flights and vehicle costs.
 */
const ON_THE_ROAD = 'Travel & vehicle';
/**
 * Each category of this group sets `l2` to `HOME_OR_OFFICE`. A new one needs it too if the share
 * of the office matters for it.
 */
const HOME = 'Home & office space';
const SERVICES = 'Services & fees';
/**
 * The group alone does not make a deduction personal. Each of its entries also sets `isPersonal`,
 * and the three state and local taxes set `isStateTax` as well. Nothing ties the group to the
 * flags, so a new entry has to set both; a flag is either `true` or absent, never `false`.
 */
const PERSONAL = 'Personal deductions';

/**
 * Serves as a computed key in the table below, so code that imports it finds the entry even if the
 * wording changes. The transaction category in expenses.ts spells the same words out as a literal
 * and would have to be changed separately.
 */
export const STUDENT_LOAN = 'Student loan payment';

/** Of costs at home only the share of the office counts, so the app has to know where they arose. */
const HOME_OR_OFFICE = ['Home', 'Office'];

/**
 * The type accepts any string as a key, so a misspelt name compiles and yields undefined at run
 * time. Amounts and rates in the texts are only prose, and some are repeated: the 7.5 % for
 * medical costs stands in `tip` and `info` here and once more in a learning card, written both
 * with and without a space before the sign. A change of such a figure has to reach each of these
 * places. The names overlap only in part with those of `EXPENSE_CATEGORIES`: 'Gas & vehicle
 * services' here is 'Gas & vehicle expenses' there.
 */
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
  Other: {
    group: SERVICES,
    icon: 'receipt',
    tip: 'Whatever is usual and necessary for your work is deductible, also when it fits nowhere else.',
    examples: ['Uniforms', 'Licenses', 'Other business costs'],
    synonyms: ['miscellaneous'],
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
    info: 'From 2026 on, itemized gifts count only above 0.5% of your income.',
    examples: ['Donation', 'Clothes given away'],
    synonyms: ['donation', 'gift'],
    isPersonal: true,
  },
  [STUDENT_LOAN]: {
    group: PERSONAL,
    icon: 'school',
    tip: 'Up to $2,500 of the interest is deductible.',
    info: 'Up to $2,500 of the interest counts, less with a high income, whether you itemize or not.',
    examples: ['Student loan interest'],
    isPersonal: true,
  },
  'State and local income tax': {
    group: PERSONAL,
    icon: 'landmark',
    tip: 'State and local taxes are deductible together, up to a yearly limit, when you itemize.',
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
