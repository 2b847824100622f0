export interface Merchant {
  name: string;
  statementName: string;
  category: string;
  /** IRS categories that the classifier suggests, best first. */
  suggested: string[];
  /** What the classifier makes of it: undecided expenses are shown as cards. */
  verdict: 'likely' | 'unsure' | 'private';
  perMonth: number;
  from: number;
  to: number;
  /** A subscription or bill: the same amount on the same day of each month. */
  day?: number;
}

type Row = [string, string, string[], Merchant['verdict'], number, number, number, number?];

const row = ([name, category, suggested, verdict, perMonth, from, to, day]: Row): Merchant => ({
  name,
  statementName: `${name.toUpperCase().replace(/[^A-Z0-9 ]/g, '')} ${1000 + name.length * 37}`,
  category,
  suggested,
  verdict,
  perMonth,
  from,
  to,
  day,
});

const SOFTWARE = 'Online services and software';
const SUPPLIES = 'Business supplies';
const MEALS = 'Food & beverage';

/** All merchants are invented. */
export const MERCHANTS: Merchant[] = (
  [
    ['Pixelforge Studio', SOFTWARE, [SOFTWARE], 'likely', 1, 54.99, 54.99, 3],
    ['Nimbus Drive', SOFTWARE, [SOFTWARE], 'likely', 1, 9.99, 9.99, 11],
    ['Hostwell', SOFTWARE, [SOFTWARE], 'likely', 1, 18, 18, 19],
    ['Ledgerly', SOFTWARE, [SOFTWARE, 'Bank and card fees'], 'likely', 1, 25, 25, 1],
    ['Quillmate', SOFTWARE, [SOFTWARE], 'unsure', 1, 12, 12, 22],
    ['Paper & Pine', SUPPLIES, [SUPPLIES], 'likely', 1.2, 8, 74],
    ['Deskline', 'Furnishing', ['Furnishing', 'Devices & equipment'], 'likely', 0.15, 89, 420],
    ['Circuit Corner', 'Devices & equipment', ['Devices & equipment'], 'likely', 0.35, 24, 899],
    ['Everything Depot', 'Store', [SUPPLIES, 'Devices & equipment'], 'unsure', 3.5, 9, 160],
    ['Clearwave Mobile', 'Phone', ['Phone'], 'likely', 1, 65, 65, 8],
    ['Fiberline', 'Internet (WiFi)', ['Internet (WiFi)'], 'likely', 1, 59.95, 59.95, 14],
    ['Skylark Airlines', 'Flights', ['Flights'], 'unsure', 0.3, 138, 460],
    ['Harbor Inn', 'Hotels & Lodging', ['Hotels & Lodging'], 'unsure', 0.25, 119, 380],
    ['Hopcab', 'Taxi', ['Taxi'], 'unsure', 3.2, 9, 46],
    ['Metro Transit', 'Public transport', ['Public transport'], 'unsure', 2, 2.75, 30],
    ['Redwood Gas', 'Gas & vehicle expenses', ['Gas & vehicle services'], 'unsure', 2.6, 28, 62],
    ['City Parking', 'Parking & Tolls', ['Parking & Tolls'], 'unsure', 1.5, 4, 24],
    ['Corner Bistro', 'Restaurant', [MEALS], 'unsure', 2.2, 18, 96],
    ['Bluebird Coffee', 'Food & beverage', [MEALS], 'unsure', 5, 4, 14],
    ['Noodle House', 'Food delivery', [MEALS], 'private', 2.5, 16, 42],
    ['Brightsmile Dental', 'Medical & dental', ['Medical & dental'], 'unsure', 0.2, 85, 340],
    ['Oak Street Pharmacy', 'Medical & dental', ['Medical & dental'], 'unsure', 0.6, 7, 58],
    [
      'Open Hands Fund',
      'Charitable contributions',
      ['Charitable contributions'],
      'unsure',
      1,
      20,
      20,
      25,
    ],
    ['Adloop', 'Advertising', ['Advertising'], 'likely', 1, 35, 120],
    ['Printery', 'Advertising', ['Advertising', SUPPLIES], 'likely', 0.2, 28, 140],
    ['Skillbench', 'Training & Education', ['Training & Education'], 'likely', 0.25, 29, 249],
    ['Parcelo', 'Shipping', ['Shipping'], 'likely', 0.8, 6, 38],
    ['Mara Lindt Illustration', 'Contract labor', ['Contract labor'], 'likely', 0.3, 250, 900],
    ['Account fee', 'Bank and card fees', ['Bank and card fees'], 'likely', 1, 12, 12, 28],
    ['Design Weekly', 'Books & Subscriptions', ['Books & Subscriptions'], 'unsure', 1, 7.5, 7.5, 6],
    ['Northside Apartments', 'Rent', ['Rent'], 'unsure', 1, 1480, 1480, 1],
    ['City Power & Water', 'Utilities', ['Utilities'], 'unsure', 1, 74, 156, 17],
    [
      'Safehaven Renters',
      'Home & office insurance',
      ['Home & office insurance'],
      'unsure',
      1,
      16,
      16,
      5,
    ],
    ['Roadwise Insurance', 'Vehicle insurance', ['Vehicle insurance'], 'unsure', 1, 94, 94, 12],
    ['Cash withdrawal', 'ATM withdrawal', ['Any'], 'private', 1.2, 20, 120],
    ['Greenfield Market', 'Personal', ['Any'], 'private', 6, 14, 118],
    ['Daily Basket', 'Convenience Store', ['Any'], 'private', 3, 4, 28],
    ['Studio Nine Hair', 'Personal Care', ['Any'], 'private', 0.8, 32, 68],
    ['Loom & Thread', 'Clothing & Accessories', ['Any'], 'private', 0.9, 24, 140],
    ['Reelhouse', 'Entertainment', ['Any'], 'private', 1, 15.49, 15.49, 9],
    ['Transfer to savings', 'Transfers', ['Any'], 'private', 1, 300, 300, 2],
  ] as Row[]
).map(row);

export const CUSTOMERS = [
  { name: 'Marlow & Finch', category: 'Client payment', perMonth: 1, from: 3200, to: 5200 },
  { name: 'Harvest Table', category: 'Client payment', perMonth: 0.7, from: 1100, to: 2400 },
  { name: 'Tidewater Labs', category: 'Client payment', perMonth: 0.5, from: 1500, to: 4200 },
  { name: 'Friend repaid', category: 'Transfers', perMonth: 0.4, from: 15, to: 90 },
  { name: 'Interest', category: 'Interest', perMonth: 1, from: 0.8, to: 4.2 },
];
