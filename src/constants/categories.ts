/*
 * Gathers the fixed tables about expenses and linked accounts: category names and groups, icons,
 * account states and uses, bank ids, link errors and logos. `EXPENSE_CATEGORIES_V3` is where the
 * icon table and the home group take their names from. Pictures are given as keys of `assetIndex`,
 * checked by the compiler, and a getter turns the key into the picture when it is read. The icon
 * table has no prototype, so a category without an entry, even one called `constructor`, gives
 * undefined.
 */
import type { ImageSourcePropType } from 'react-native';

import { assetIndex } from '@/assets/images';

import { type LookupTable, lookupTable } from './lookupTable';
import type { ThemeColorName } from './themeColors';

/** The names that the server gives, compared character for character. */
export const EXPENSE_CATEGORIES_V3 = {
  Phone: 'Phone',
  Internet: 'Internet (WiFi)',
  PhoneAndInternet: 'Phone & internet services',
  Other: 'Other',
  Transfers: 'Transfers',
  ATM: 'ATM Withdrawal',
  Personal: 'Personal',
  Insurance: 'Insurance',
  FoodAndBeverage: 'Food & beverage',
  Restaurant: 'Restaurant',
  FoodDelivery: 'Food delivery',
  Flights: 'Flights',
  PublicTransport: 'Public transport',
  Travel: 'Travel',
  Taxi: 'Taxi',
  HotelAndLodging: 'Hotels & Lodging',
  OfficeAndBusinessSupplies: 'Business supplies',
  DeviceAndEquipment: 'Devices & equipment',
  GasAndVehicle: 'Gas & vehicle expenses',
  ContractLabor: 'Contract labor',
  Utilities: 'Utilities',
  CommissionAndFees: 'Bank and card fees',
  Loan: 'Loan',
  Medical: 'Medical & dental',
  Rent: 'Rent',
  Mortgage: 'Mortgage payment',
  SoftwareAndOnline: 'Online services and software',
  Advertising: 'Advertising',
  TrainingAndEducation: 'Training & Education',
  Shipping: 'Shipping',
  Store: 'Store',
  HomeImprovement: 'Home & capital improvements',
  Furnishing: 'Furnishing',
  PersonalCare: 'Personal Care',
  ClothingAndAccessories: 'Clothing & Accessories',
  Entertainment: 'Entertainment',
  ParkingAndTolls: 'Parking & Tolls',
  ConvenienceStore: 'Convenience Store',
  DepartmentStore: 'Department Store',
  BooksAndSubscriptions: 'Books & Subscriptions',
  StudentLoan: 'Student loan payment',
  VehicleLoan: 'Vehicle loan payment',
  OtherLoan: 'Other loan payment',
  HomeInsurance: 'Home & office insurance',
  MortgageInsurance: 'Mortgage insurance',
  GasAndVehicleService: 'Gas & vehicle services',
  Vehicle: 'Vehicle purchase',
  VehicleInsurance: 'Vehicle insurance',
  VehicleRentOrLease: 'Vehicle rent/lease',
} as const;

/**
 * Takes its names from the table above, so a changed spelling carries over. The element type is
 * plain `string`, which lets `includes` accept a category that is not known to be one of these.
 * The general `Insurance` is left out; only the home and mortgage kinds are in.
 */
export const HOME_EXPENSE_DEFAULT_CATEGORIES: readonly string[] = [
  EXPENSE_CATEGORIES_V3.Rent,
  EXPENSE_CATEGORIES_V3.Utilities,
  EXPENSE_CATEGORIES_V3.HomeImprovement,
  EXPENSE_CATEGORIES_V3.Mortgage,
  EXPENSE_CATEGORIES_V3.HomeInsurance,
  EXPENSE_CATEGORIES_V3.MortgageInsurance,
];

/**
 * None of these names is in `EXPENSE_CATEGORIES_V3`. A set matches whole strings with their case,
 * so `State and Local income tax` would not be found.
 */
export const stateDeductionsCategorySet: ReadonlySet<string> = new Set([
  'State and local income tax',
  'State and local personal property tax',
  'State and local real estate tax',
]);

/**
 * `Other` is spelt just like the expense category, so the name alone does not tell income from
 * expense.
 */
export const INCOME_CATEGORIES = {
  Interest: 'Interest',
  Other: 'Other',
} as const;

type Pictures = typeof assetIndex;
/**
 * Maps each key of `assetIndex` to itself if its value can be an image source and to `never` if
 * not; indexing by all keys then leaves the union of the picture names. A misspelt key, or one
 * that holds something else, fails to compile in the tables below.
 */
type PictureName = {
  [Name in keyof Pictures]: Pictures[Name] extends ImageSourcePropType ? Name : never;
}[keyof Pictures];

// The pictures of the tables below stand behind getters, so that each loads when it is first shown
// and the names in this file can be read where there are no pictures.

const categoryIconNames: Readonly<Record<string, PictureName>> = {
  [EXPENSE_CATEGORIES_V3.Advertising]: 'advertisingOutline',
  [EXPENSE_CATEGORIES_V3.ClothingAndAccessories]: 'clothingAccessoriesOutline',
  [EXPENSE_CATEGORIES_V3.ConvenienceStore]: 'convenienceStoreOutline',
  [EXPENSE_CATEGORIES_V3.DepartmentStore]: 'departmentStoreOutline',
  [EXPENSE_CATEGORIES_V3.DeviceAndEquipment]: 'deviceEquipmentOutline',
  [EXPENSE_CATEGORIES_V3.Entertainment]: 'entertainmentOutline',
  [EXPENSE_CATEGORIES_V3.Flights]: 'flightsOutline',
  [EXPENSE_CATEGORIES_V3.FoodAndBeverage]: 'mealsOutline',
  [EXPENSE_CATEGORIES_V3.Restaurant]: 'mealsOutline',
  [EXPENSE_CATEGORIES_V3.FoodDelivery]: 'mealsOutline',
  [EXPENSE_CATEGORIES_V3.Furnishing]: 'furnishingOutline',
  [EXPENSE_CATEGORIES_V3.HomeImprovement]: 'homeImprovementOutline',
  [EXPENSE_CATEGORIES_V3.HotelAndLodging]: 'hotelsLodgingOutline',
  [EXPENSE_CATEGORIES_V3.Insurance]: 'insuranceOutline',
  [EXPENSE_CATEGORIES_V3.Mortgage]: 'mortgageOutline',
  [EXPENSE_CATEGORIES_V3.OfficeAndBusinessSupplies]: 'officeBusinessSuppliesOutline',
  [EXPENSE_CATEGORIES_V3.Other]: 'otherCategoriesOutline',
  [EXPENSE_CATEGORIES_V3.ParkingAndTolls]: 'parkingTollsOutline',
  [EXPENSE_CATEGORIES_V3.PersonalCare]: 'personalCareOutline',
  [EXPENSE_CATEGORIES_V3.PhoneAndInternet]: 'phoneInternetOutline',
  [EXPENSE_CATEGORIES_V3.Rent]: 'rentOutline',
  [EXPENSE_CATEGORIES_V3.Shipping]: 'shippingOutline',
  [EXPENSE_CATEGORIES_V3.SoftwareAndOnline]: 'softwareOutline',
  [EXPENSE_CATEGORIES_V3.Store]: 'storeOutline',
  [EXPENSE_CATEGORIES_V3.Taxi]: 'taxiOutline',
  [EXPENSE_CATEGORIES_V3.TrainingAndEducation]: 'trainingEducationOutline',
  [EXPENSE_CATEGORIES_V3.Utilities]: 'utilitiesOutline',
  [EXPENSE_CATEGORIES_V3.GasAndVehicle]: 'vehicleGasOutline',
};

/** Category name to its icon. For the others take `otherCategoriesOutline`. */
export const CATEGORY_LINE_ICON: LookupTable<ImageSourcePropType> = Object.create(
  null,
  Object.fromEntries(
    Object.entries(categoryIconNames).map(([category, name]) => [
      category,
      { enumerable: true, get: () => assetIndex[name] },
    ]),
  ),
);

/**
 * These are the values that `key` has in `CARD_STATUS_TYPE`, whose own property names differ in
 * one case.
 */
export const CARD_STATUS = {
  Normal: 'Normal',
  Unlinked: 'Unlinked',
  ActionRequired: 'ActionRequired',
  InProgress: 'InProgress',
  WebhookDelay: 'WebhookDelay',
  InActive: 'InActive',
} as const;
export type CardStatus = (typeof CARD_STATUS)[keyof typeof CARD_STATUS];

/** How an account in one state looks. */
export type CardStatusStyle = {
  /**
   * The way from a status to its style: compare this field, not the property name the style is
   * stored under.
   */
  key: CardStatus;
  title: string;
  /**
   * Read-only because most entries supply it through a getter without a setter. Spreading an entry
   * runs that getter at once and leaves a plain value in the copy.
   */
  readonly icon: ImageSourcePropType | null;
  /**
   * A colour's name in the theme, not the colour itself. Null only in `Normal`, which has no icon
   * and no title either.
   */
  bg_color: ThemeColorName | null;
  text_color: ThemeColorName;
  /**
   * Empty for `Normal`, `Unlinked` and `WebhookDelay`, so whoever shows it has to allow for no
   * text.
   */
  desc: string;
};

/**
 * Property names are not always statuses: the style of `ActionRequired` is stored under
 * `ActionReq`. `satisfies` checks every entry and still keeps the exact property names, so a wrong
 * one is a compile error.
 */
export const CARD_STATUS_TYPE = {
  Normal: {
    key: CARD_STATUS.Normal,
    title: '',
    icon: null,
    bg_color: null,
    text_color: 'silver',
    desc: '',
  },
  Unlinked: {
    key: CARD_STATUS.Unlinked,
    title: 'Unlinked',
    // Runs at every read, so building this table does not ask `assetIndex` for the picture. A
    // plain property would fetch it as soon as the module is loaded.
    get icon() {
      return assetIndex.unlinkTag;
    },
    bg_color: 'velmorYellow15',
    text_color: 'velmorYellow',
    desc: '',
  },
  ActionReq: {
    key: CARD_STATUS.ActionRequired,
    title: 'Action required',
    get icon() {
      return assetIndex.actionRequired;
    },
    bg_color: 'errorRed15',
    text_color: 'errorRed',
    desc: "Your bank connection has expired. Please relink to let A.I. find all deductions or unlink the account if you don't want to fetch transactions from this account.",
  },
  InProgress: {
    key: CARD_STATUS.InProgress,
    title: 'In progress',
    get icon() {
      return assetIndex.workInProgress;
    },
    bg_color: 'black60',
    text_color: 'white',
    desc: 'A.I. is analyzing your expenses. This may take a few minutes.',
  },
  WebhookDelay: {
    key: CARD_STATUS.WebhookDelay,
    title: 'Working...',
    // Picture and colours are those of `InProgress`; the title and the missing description set the
    // two apart.
    get icon() {
      return assetIndex.workInProgress;
    },
    bg_color: 'black60',
    text_color: 'white',
    desc: '',
  },
  InActive: {
    key: CARD_STATUS.InActive,
    title: 'Inactive',
    // Picture and colours are those of `ActionReq`, so on the screen only the words tell an
    // inactive account from an expired connection.
    get icon() {
      return assetIndex.actionRequired;
    },
    bg_color: 'errorRed15',
    text_color: 'errorRed',
    desc: 'A.I. will not fetch the transactions from an inactive account.',
  },
} as const satisfies Record<string, CardStatusStyle>;

/** What the transactions of an account are used for. */
export const CARD_USAGE_TYPE = {
  PL_BU: 'PL_BU',
  BU: 'BU',
  PL: 'PL',
} as const;
export type CardUsageType = (typeof CARD_USAGE_TYPE)[keyof typeof CARD_USAGE_TYPE];

/**
 * The same three strings as `CARD_USAGE_TYPE` under longer names, so constants of the two tables
 * compare equal: `BUSINESS_ONLY` and `BU` are both `'BU'`. A new use has to be added to both.
 */
export const CARD_USE = {
  BUSINESS_AND_PERSONAL: 'PL_BU',
  BUSINESS_ONLY: 'BU',
  PERSONAL_ONLY: 'PL',
} as const;

export type CardUsageTypeInfo = {
  card_title: string;
  /**
   * Null only in the `default` entry, whose title is empty as well.
   */
  readonly card_icon: ImageSourcePropType | null;
};

/**
 * The key type adds `default` to the three uses, so the compiler asks for that key as a literal
 * and does not take it for a `CardUsageType`.
 */
export const CARD_USAGE_TYPE_INFO: LookupTable<CardUsageTypeInfo, CardUsageType | 'default'> =
  lookupTable({
    PL_BU: {
      card_title: 'Business & Personal',
      get card_icon() {
        return assetIndex.businessAndPersonal;
      },
    },
    BU: {
      card_title: 'Business only',
      get card_icon() {
        return assetIndex.businessOnly;
      },
    },
    PL: {
      card_title: 'Personal only',
      get card_icon() {
        return assetIndex.personalOnly;
      },
    },
    default: { card_title: '', card_icon: null },
  });

/**
 * Lower case and a single word, unlike the category `Mortgage payment`; the two are never equal.
 */
export const ACCOUNT_SUBTYPE = { MORTGAGE: 'mortgage' } as const;
export const MY_ACCOUNTS = 'Linked accounts';

/** Whether the sheet that asks to finish linking the found accounts waits or shows. */
export const FinishAccountLinkBottomSheetStatus = {
  IDLE: 'IDLE',
  READY: 'READY',
  ACTIVE: 'ACTIVE',
} as const;
/**
 * Type and constant share a name, which TypeScript allows because types and values live apart. One
 * import brings both, and the type is the union of the three strings.
 */
export type FinishAccountLinkBottomSheetStatus =
  (typeof FinishAccountLinkBottomSheetStatus)[keyof typeof FinishAccountLinkBottomSheetStatus];

export const TXN_SOURCE = {
  PLAID: 'PLAID',
  FINICITY: 'FINICITY',
  VM_DUMMY: 'VM_DUMMY',
} as const;

/** Institution id of the demo bank. */
export const VM_DUMMY_INST_ID = 'inst_vm_dummy_id';

/**
 * The tables keyed by these ids do not cover the same banks: `ins_56` has a customisation but no
 * entry in `banks`, `ins_9` has a logo but no customisation, and `ins_11` has both. Finding an id
 * in one says nothing about the other.
 */
export const PLAID_INSTITUTION_IDS = {
  CAPITAL_ONE: 'ins_9',
  CHASE: 'ins_56',
  CHARLES_SCHWAB: 'ins_11',
} as const;

/** Institution id to the customisation its link opens with. The others open without one. */
export const PLAID_CUSTOMIZATION_NAME: LookupTable<string> = lookupTable({
  [PLAID_INSTITUTION_IDS.CHASE]: 'chase',
  [PLAID_INSTITUTION_IDS.CHARLES_SCHWAB]: 'charles_schwab',
});

/** The link closed because the app was opened again through a link from outside. */
export const PLAID_ERROR_CODE_ON_DEEPLINK_CLOSE = 'No result returned.';

/**
 * None of these codes is in `PLAID_ERROR_CODE_BANK_TYPE`, so a check against that list does not
 * catch them and they need handling of their own.
 */
export const PLAID_ERROR_CODE_FROM_BE = {
  ALL_ACCOUNTS_ALREADY_LINKED: 'ALL_ACCOUNTS_ALREADY_LINKED',
  INTERESTED_ACCOUNTS_DONT_EXIST: 'INTERESTED_ACCOUNTS_DONT_EXIST',
  FOUND_EXPIRED_PLAID_ITEM: 'FOUND_EXPIRED_PLAID_ITEM',
} as const;

/** Link errors that are the bank's, not the user's. */
export const PLAID_ERROR_CODE_BANK_TYPE: readonly string[] = [
  'INTERNAL_SERVER_ERROR',
  'INSTITUTION_NOT_RESPONDING',
  'RATE_LIMIT',
  'MFA_NOT_SUPPORTED',
  'USER_SETUP_REQUIRED',
  'NO_ACCOUNTS',
  'ACCESS_NOT_GRANTED',
  'INVALID_PUBLIC_TOKEN',
  'RECAPTCHA_BAD',
  'INSTITUTION_NO_LONGER_SUPPORTED',
];

/**
 * Keeps only the picture's name. `logo('bankLogosINS2')` gives an object whose `image` is looked
 * up as `assetIndex.bankLogosINS2` each time it is read.
 */
const logo = (name: PictureName) => ({
  get image() {
    return assetIndex[name];
  },
});

/** Built-in logos by institution id. */
export const banks: LookupTable<{ readonly image: ImageSourcePropType }> = lookupTable({
  ins_2: logo('bankLogosINS2'),
  ins_3: logo('bankLogosINS3'),
  ins_4: logo('bankLogosINS4'),
  ins_5: logo('bankLogosINS5'),
  ins_6: logo('bankLogosINS6'),
  ins_9: logo('bankLogosINS9'),
  ins_10: logo('bankLogosINS10'),
  ins_11: logo('bankLogosINS11'),
  ins_13: logo('bankLogosINS13'),
  ins_14: logo('bankLogosINS14'),
  ins_16: logo('bankLogosINS16'),
  ins_20: logo('bankLogosINS20'),
  ins_21: logo('bankLogosINS21'),
  ins_25: logo('bankLogosINS25'),
  ins_33: logo('bankLogosINS33'),
  ins_35: logo('bankLogosINS35'),
  ins_103861: logo('bankLogosINS103861'),
  ins_127989: logo('bankLogosINS127989'),
});

/**
 * Goes straight before the encoded data: the comma ends the header of the data URI. It declares
 * PNG, so data in another format needs another prefix.
 */
export const BASE_64_IMAGE_PREFIX = 'data:image/png;base64,';

/** Backgrounds of the logos drawn for banks without a picture. */
export const CUSTOM_BANK_LOGO_COLORS = [
  '#74FFB4',
  '#ff74bf',
  '#7aff74',
  '#b474ff',
  '#bfff74',
  '#74bfff',
] as const;

/**
 * Whole names are compared, case included. `Vehicle` therefore does not cover `Vehicle insurance`,
 * while `Utilities` matches the category of that name. A category that is not listed counts as
 * unconditional.
 */
const CONDITIONAL_CATEGORIES: readonly string[] = [
  'Gas & vehicle services',
  'Medical',
  'Phone & internet services',
  'Loan',
  'Mortgage',
  'Mortgage insurance',
  'Vehicle',
  'Home improvement',
  'Repair & maintenance',
  'Utilities',
  'Interest',
];

/** Categories whose final deduction may come out smaller than the amount spent. */
export const isConditionalCategory = (category: string): boolean =>
  CONDITIONAL_CATEGORIES.includes(category);
