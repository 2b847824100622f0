/*
 * Turns the answers given so far into cards for a carousel and holds the fixed look of each card.
 * The answers run through categoriesByQuestion, questions that bring nothing are dropped, and the
 * remaining category keys become readable text. The headings, pictures and gradients sit in a
 * separate table. Both sides use the same question ids, so the questionID of a card is also its
 * key in that table.
 */
import type { ImageSourcePropType } from 'react-native';
import { assetIndex } from '@/assets/images';
import { capitalizeFirstLetter } from '@/constants/helpers/texts';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import {
  type AnswerMap,
  type CategoriesOfQuestion,
  categoriesByQuestion,
} from './deductionCategories';

/**
 * replaceAll changes each underscore, where replace with a plain string would stop after the
 * first: 'home_office_rent' reaches capitalizeFirstLetter as 'home office rent'.
 */
const removeUnderScoresandFirstLetterCapital = (key: string) =>
  capitalizeFirstLetter(key.replaceAll('_', ' '));

/** One card for each question whose answer brings categories. An unsaved answer goes first. */
export const getCarouselDataFromHelper = (
  answers: AnswerMap,
  activeQuestionId?: number,
  activeAnswer?: unknown,
): CategoriesOfQuestion[] => {
  // The spread copies the saved answers and then puts the active one over its own id, so the
  // caller's map stays unchanged. The test is against undefined because an id of 0 would be a
  // valid key. An undefined activeAnswer still replaces the saved one.
  const current =
    activeQuestionId === undefined
      ? answers
      : { ...answers, [activeQuestionId]: { answer: activeAnswer } };
  // The cards keep the order of categoriesByQuestion, work type first and profession last,
  // whatever order the answers came in.
  return categoriesByQuestion(current)
    .filter(({ categories }) => categories.length > 0)
    .map(({ questionID, categories }) => ({
      questionID,
      categories: categories.map(removeUnderScoresandFirstLetterCapital),
    }));
};

/**
 * The colors tuple asks for at least two entries, so a gradient of one color does not compile;
 * more are allowed, as the three of PROFESSION show.
 */
type CategoryDetails = {
  heading: string;
  images: readonly ImageSourcePropType[];
  /** The card's gradient from top to bottom. */
  colors: readonly [string, string, ...string[]];
};

/**
 * The keys are the six questions that categoriesByQuestion goes through. The type accepts any
 * number as a key, so the compiler does not report a question without an entry: one added to the
 * counted questions needs its entry here as well.
 */
export const CATEGORY_DETAILS_MAP: Readonly<Record<number, CategoryDetails>> = {
  [TAX_PROFILE_QUESTIONS.WORK_TYPE]: {
    heading: 'Self-employed/business',
    images: [
      assetIndex.unitedHealthCareLogo,
      assetIndex.fidelityInvestmentsLogo,
      assetIndex.attLogo,
      assetIndex.honeyBookLogo,
      assetIndex.googleLogo,
      assetIndex.paypalLogo,
    ],
    colors: ['#A0EBFD', '#055BA7'],
  },
  [TAX_PROFILE_QUESTIONS.WFH]: {
    heading: 'Work from home',
    images: [
      assetIndex.upworkLogo,
      assetIndex.bestBuyLogo,
      assetIndex.aceHardwareLogo,
      assetIndex.laFitnessLogo,
      assetIndex.masterClassLogo,
    ],
    colors: ['#B2E1FF', '#5E61FF'],
  },
  [TAX_PROFILE_QUESTIONS.TRAVEL]: {
    heading: 'Business travel',
    images: [
      assetIndex.deltaLogo,
      assetIndex.stateFarmLogo,
      assetIndex.airbnbLogo,
      assetIndex.uberLogo,
      assetIndex.shellLogo,
      assetIndex.lyftLogo,
    ],
    colors: ['#FFF0B9', '#7D46D7'],
  },
  [TAX_PROFILE_QUESTIONS.MEALS]: {
    heading: 'Business meals',
    images: [
      assetIndex.mcdonaldsLogo,
      assetIndex.starbucksLogo,
      assetIndex.kfcLogo,
      assetIndex.uberEatsLogo,
      assetIndex.sonicLogo,
    ],
    colors: ['#FFE6CF', '#FFF170'],
  },
  [TAX_PROFILE_QUESTIONS.PERSONAL_DEDUCTIONS]: {
    heading: 'Personal deductions',
    images: [
      assetIndex.actBlueWhiteLogo,
      assetIndex.cvsPharmacyLogo,
      assetIndex.labcorpLogo,
      assetIndex.whiteAirbnbLogo,
      assetIndex.americanWaterLogo,
      assetIndex.actBlueLogo,
    ],
    colors: ['#B1D8D1', '#D3FBAB'],
  },
  [TAX_PROFILE_QUESTIONS.PROFESSION]: {
    heading: 'Profession',
    images: [
      assetIndex.goDaddyLogo,
      assetIndex.unitedStatesPostalServiceLogo,
      assetIndex.shopifyLogo,
      assetIndex.youtubeLogo,
      assetIndex.microsoftLogo,
      assetIndex.hubspotLogo,
    ],
    colors: ['#DEFFF1', '#84D4B7', '#4FF3E9'],
  },
};
