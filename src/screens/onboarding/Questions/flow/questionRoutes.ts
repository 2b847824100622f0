/*
 * Lists the question screens, each entry pairing a route name with its component and the name in
 * screenOpen. The components come from the wrappers, except W2LessSuitedFC, which its own module
 * exports ready for use.
 */
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import type { QuestionRoute } from './QuestionStack';
import { W2LessSuitedFC } from './questions/W2LessSuited';
import {
  AnnualIncomeRangeFC,
  BusinessMealsFC,
  BusinessTravelFC,
  IntentQuestionFC,
  QuestionNewWorkTypeFC,
  QuestionProfessionFC,
  WorkFromHomeFC,
} from './wrappers';

const Routes = APP_ROUTE_NAMES.OnboardingQuestions;

/**
 * The name in screenOpen is independent of the route name: WorkFromHome has
 * 'OnboardingQuestionWFH'. Renaming a route therefore leaves it unchanged. The intent question and
 * W2LessSuited leave isTagged out, so whoever reads it has to cope with undefined.
 */
export const QUESTION_ROUTES: readonly QuestionRoute[] = [
  {
    name: Routes.QuestionNewWorkType,
    component: QuestionNewWorkTypeFC,
    screenOpen: 'WorkTypeScreen',
    isTagged: true,
  },
  {
    name: Routes.WorkFromHome,
    component: WorkFromHomeFC,
    screenOpen: 'OnboardingQuestionWFH',
    isTagged: true,
  },
  {
    name: Routes.BusinessTravel,
    component: BusinessTravelFC,
    screenOpen: 'OnboardingQuestionTravel',
    isTagged: true,
  },
  {
    name: Routes.BusinessMeals,
    component: BusinessMealsFC,
    screenOpen: 'OnboardingQuestionMeals',
    isTagged: true,
  },
  {
    name: Routes.QuestionProfession,
    component: QuestionProfessionFC,
    screenOpen: 'OnboardingQuestionFreelanceProfession',
    isTagged: true,
  },
  { name: Routes.IntentQuestion, component: IntentQuestionFC, screenOpen: 'OQIntentScreenView' },
  { name: Routes.W2LessSuited, component: W2LessSuitedFC, screenOpen: 'W2LessSuited' },
  {
    name: Routes.AnnualIncomeRange,
    component: AnnualIncomeRangeFC,
    screenOpen: 'AnnualIncomeRange',
    isTagged: true,
  },
];
