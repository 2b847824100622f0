/*
 * Holds the table that says which deduction categories an answer unlocks, looked up first by
 * question id and then by the answer's text. The lists are written as blocks of words and split
 * once when the module loads. Several answers share a list or extend one, and the same name may
 * stand in more than one list. The types tie the table to the answer vocabulary, so the two have
 * to change together.
 */
import {
  MEALS_ANSWER,
  PERSONAL_DEDUCTIONS_ANSWER,
  TAX_PROFILE_QUESTIONS,
  TRAVEL_ANSWER,
  WFH_ANSWER,
  WORK_TYPE_ANSWER,
} from '@/constants/taxProfileVocabulary';

/**
 * Splits on any run of whitespace, line breaks included, so the blocks may be wrapped freely; a
 * name therefore cannot contain a space. The trim prevents empty names at the ends. An empty text
 * would still give one empty name, which is why answers that unlock nothing are written as []
 * below.
 */
const words = (text: string) => text.trim().split(/\s+/);

/**
 * Both work types below point to this same array, so a change here reaches both.
 */
const ownBusiness = words(`self-employment_tax health_insurance retirement_contributions
  insurance_premiums internet_bill phone_bill software hardware licenses memberships`);

const homeOffice = words(`stationery electronics office_furniture office_food music_streaming
  video_streaming shipping other_office_expense plumber handyman electrician appliance_repair
  lawn_mower pest_control janitorial_services pool_services carpenter repairman_multi electricity
  water gas_utility internet telephone_service garbage_recycling other_utilities home_improvement
  mobile_internet cable assets furniture_depreciation office_depreciation home_office_rent
  home_garage home_storage mortgage_insurance home_insurance security mortgage`);

/**
 * rent_a_car stands here and in the trips list. These 13 names and the 12 of trips make 24
 * different ones, not 25, for a user who picks both a personal vehicle and public transport.
 */
const vehicle = words(`car_dealers gas_vehicle charging_station parking toll garage
  auto_repair_maintenance car_parts tyre_change rent_a_car vehicle_insurance other_vehicle_expenses
  vehicle_depreciation`);

/**
 * The order is visible to users: rent_a_car is fifth here, and the carousel test expects it at
 * index 4 of the travel card. Flights reuse the whole list and add one name, which makes 13.
 */
const trips = words(`ferry train subway bus rent_a_car taxi tips ride_share hotels motels airbnb
  other_travel_expenses`);

/**
 * Nine names shared by every meals answer except the one for never; each of those adds a tenth of
 * its own.
 */
const eatingOut = words(`tips restaurants cafe bar food_truck ice_cream_truck deli bakery grocery`);

/**
 * One list for whatever profession is given. It overlaps with other lists, for example parking and
 * toll with the vehicle list, and other_utilities with the home office.
 */
const anyProfession = words(`tax_professional usps vehicle_leasing search_engine_optimization
  health_plan_insurance other_utilities print_ads parking ups accident_plan_insurance
  marketing_agency storage_rent law_firm disability_insurance other_electronics newspaper lawyer
  bank_charges stamps subscription_dues business_interruption_insurance product_liability_insurance
  computer accountant license_fees mobile_phone website_designing term_loan business_property_loan
  transaction_fees software_license self_employment_tax property_tax memberships referral_fees
  website_hosting education_assistance janitorial_supplies agency_fees radio_tv_ads
  individual_contractor professional_instruments tablet other_bank_expenses stock_photos office_rent
  toll public_relations online_platform_fees tyre_change local_tax line_of_credit
  employee_pension_plan other_advertising broker_fees machinery_rent digital_ads overdraft
  annuity_plan other_legal_services profession_liability_insurance other_professional_services
  equipment_rent postage dependent_care other_assets credit_card_interest
  employee_profit_sharing_plan garage mobile_phone_service other_office_expense
  other_commissions_fees laptop agency_contractor monitor software magazines professional_books
  garage_rent state_tax fedex late_payment wire_transfer software_subscription wages
  assistance_program other_supplies other_category library_subscription atm_fee business_insurance
  professional_equipment group_term_life_insurance`);

type Categories = readonly string[];

/** A new answer needs its list here, unless it is named among those without one. */
type ByAnswer<Answers, Without extends keyof Answers = never> = Record<
  Extract<Answers[Exclude<keyof Answers, Without>], string>,
  Categories
>;

/**
 * Makes the compiler check the table against the vocabulary. For work type, the salaried key is
 * dropped first and the texts of the remaining answers become required keys, so a missing list is
 * a type error.
 */
type CategoriesByQuestion = {
  [TAX_PROFILE_QUESTIONS.WORK_TYPE]: ByAnswer<typeof WORK_TYPE_ANSWER, 'SALARIED_EMPLOYED'>;
  /**
   * Nothing is excluded here, so the answer No must be present too, with an empty list.
   */
  [TAX_PROFILE_QUESTIONS.WFH]: ByAnswer<typeof WFH_ANSWER>;
  [TAX_PROFILE_QUESTIONS.TRAVEL]: ByAnswer<typeof TRAVEL_ANSWER>;
  [TAX_PROFILE_QUESTIONS.MEALS]: ByAnswer<typeof MEALS_ANSWER>;
  /**
   * The two answers named below have no entry at all, unlike those with an empty list, so a lookup
   * by their text finds undefined.
   */
  [TAX_PROFILE_QUESTIONS.PERSONAL_DEDUCTIONS]: ByAnswer<
    typeof PERSONAL_DEDUCTIONS_ANSWER,
    'EDUCATION_EXPENSES' | 'NONE_OF_THE_ABOVE'
  >;
  /**
   * Not keyed by answer: the single fixed key serves every profession, so reading this question
   * needs its own path.
   */
  [TAX_PROFILE_QUESTIONS.PROFESSION]: { Categories: Categories };
};

/**
 * The deduction categories that each answer opens up, by question id. The keys are written as the
 * cards show them, so their hyphens and underscores stay as they are.
 */
export const ONBOARDING_ANSWER_CATEGORIES_MAP: { 'Question ID': CategoriesByQuestion } = {
  'Question ID': {
    [TAX_PROFILE_QUESTIONS.WORK_TYPE]: {
      [WORK_TYPE_ANSWER.SELF_EMPLOYED]: ownBusiness,
      [WORK_TYPE_ANSWER.BUSINESS_OWNER]: ownBusiness,
    },
    [TAX_PROFILE_QUESTIONS.WFH]: { [WFH_ANSWER.YES]: homeOffice, [WFH_ANSWER.NO]: [] },
    [TAX_PROFILE_QUESTIONS.TRAVEL]: {
      [TRAVEL_ANSWER.PERSONAL_VEHICLE]: vehicle,
      [TRAVEL_ANSWER.PUBLIC_TRANSPORT]: trips,
      [TRAVEL_ANSWER.FLIGHTS]: ['flight', ...trips],
      [TRAVEL_ANSWER.NO_I_DONT]: [],
    },
    [TAX_PROFILE_QUESTIONS.MEALS]: {
      [MEALS_ANSWER.MOSTLY]: [...eatingOut, 'drive-in'],
      [MEALS_ANSWER.SOMETIMES]: [...eatingOut, 'drive_in'],
      [MEALS_ANSWER.RARELY]: [...eatingOut, 'drive-in'],
      [MEALS_ANSWER.NEVER]: [],
    },
    [TAX_PROFILE_QUESTIONS.PERSONAL_DEDUCTIONS]: {
      [PERSONAL_DEDUCTIONS_ANSWER.MORTGAGE]: words(
        'business_property_loan mortgage_insurance mortgage',
      ),
      [PERSONAL_DEDUCTIONS_ANSWER.CHILDCARE]: words(
        'daycare babysitter summer_camps other_care_provider',
      ),
      [PERSONAL_DEDUCTIONS_ANSWER.MEDICAL]: words(`health_plan_insurance pharmacy
        doctor_consultation hospital medical_insurance health_savings_account dental_expenses
        other_medical_expenses`),
      [PERSONAL_DEDUCTIONS_ANSWER.CHARITABLE_CONTRIBUTIONS]: ['other_charitable_expenses'],
      [PERSONAL_DEDUCTIONS_ANSWER.STUDENT_LOAN]: ['student_loan'],
      [PERSONAL_DEDUCTIONS_ANSWER.RENT]: words(
        'office_rent storage_rent garage_rent home_office_rent',
      ),
      [PERSONAL_DEDUCTIONS_ANSWER.UTILITIES]: words(`electricity water gas_utility internet
        telephone_service garbage_recycling other_utilities`),
    },
    [TAX_PROFILE_QUESTIONS.PROFESSION]: { Categories: anyProfession },
  },
};
