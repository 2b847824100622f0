/*
 * Two tables keyed by question id give the deduction counter its colour and the image that glows
 * behind it.
 */
import type { ImageSourcePropType } from 'react-native';
import { assetIndex } from '@/assets/images';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';

/** The colour of the deduction counter, by question id. */
export const onboardingRevampCounterColorsMap: Readonly<Record<number, string | undefined>> = {
  [Q.INTENT]: '#DEFE52',
  [Q.WORK_TYPE]: '#DEFE52',
  [Q.WFH]: '#EA33F6',
  [Q.TRAVEL]: '#66FAFF',
  [Q.MEALS]: '#FFC94A',
  [Q.PROFESSION]: '#FFC94A',
  [Q.PERSONAL_DEDUCTIONS]: '#FF669D',
};

/**
 * The undefined in the value type makes the caller supply a fallback. Q.ANNUAL_INCOME_RANGE, for
 * one, has no entry in either table. An id added to one table belongs in the other too, or colour
 * and glow part ways.
 */
export const onboardingRevampCounterGlowMap: Readonly<
  Record<number, ImageSourcePropType | undefined>
> = {
  [Q.INTENT]: assetIndex.workTypeGlow,
  [Q.WORK_TYPE]: assetIndex.workTypeGlow,
  [Q.WFH]: assetIndex.wfhGlow,
  [Q.TRAVEL]: assetIndex.travelGlow,
  [Q.MEALS]: assetIndex.mealsGlow,
  [Q.PROFESSION]: assetIndex.mealsGlow,
  [Q.PERSONAL_DEDUCTIONS]: assetIndex.personalDeductionGlow,
};
