/*
 * Holds the habits offered for each frequency and converts habit texts to values and back. A habit
 * may stand under several frequencies, as MOWING THE LAWN does under WEEKLY and TWICE_A_MONTH. The
 * way back treats habits that come with the app differently from the person's own, so the two
 * formatters are not exact inverses.
 */
import { capitalizeText } from '@/constants/helpers/attribution';
import type { ReviewFrequency } from '@/services/reviewRoutine/routine';

/** The habits that come with the app, as the routine keeps them. */
const ReminderHabits = {
  ReviewingInvestmentsPortfolio: 'REVIEWING INVESTMENTS PORTFOLIO',
  CheckingUpOn401k: 'CHECKING UP ON 401K',
  AfterExercising: 'AFTER EXERCISING',
  DoingMyNails: 'DOING MY NAILS',
  WatchingAMovie: 'WATCHING A MOVIE',
  VisitingFriendsparents: 'VISITING FRIENDS/PARENTS',
  WatchingMyFavoriteShow: 'WATCHING MY FAVORITE SHOW',
  GoingToChurch: 'GOING TO CHURCH',
  MowingTheLawn: 'MOWING THE LAWN',
  CleaningTheBathroom: 'CLEANING THE BATHROOM',
  GroceryShopping: 'GROCERY SHOPPING',
  DoingLaundry: 'DOING LAUNDRY',
  PayingRent: 'PAYING RENT',
  GettingAHaircut: 'GETTING A HAIRCUT',
  GettingTheCarWashed: 'GETTING THE CAR WASHED',
  PayingSalaries: 'PAYING SALARIES',
  ReceivingPaycheck: 'RECEIVING PAYCHECK',
} as const;

/** What people do about as often as the routine comes. */
export const reminderHabitOptions: Record<ReviewFrequency, readonly string[]> = {
  WEEKLY: [
    ReminderHabits.ReviewingInvestmentsPortfolio,
    ReminderHabits.CheckingUpOn401k,
    ReminderHabits.AfterExercising,
    ReminderHabits.DoingMyNails,
    ReminderHabits.WatchingAMovie,
    ReminderHabits.VisitingFriendsparents,
    ReminderHabits.WatchingMyFavoriteShow,
    ReminderHabits.GoingToChurch,
    ReminderHabits.MowingTheLawn,
    ReminderHabits.CleaningTheBathroom,
    ReminderHabits.GroceryShopping,
    ReminderHabits.DoingLaundry,
  ],
  TWICE_A_MONTH: [
    ReminderHabits.ReceivingPaycheck,
    ReminderHabits.GettingAHaircut,
    ReminderHabits.MowingTheLawn,
    ReminderHabits.VisitingFriendsparents,
    ReminderHabits.GettingTheCarWashed,
  ],
  MONTHLY: [
    ReminderHabits.PayingRent,
    ReminderHabits.ReviewingInvestmentsPortfolio,
    ReminderHabits.CheckingUpOn401k,
    ReminderHabits.GettingAHaircut,
    ReminderHabits.GettingTheCarWashed,
    ReminderHabits.VisitingFriendsparents,
    ReminderHabits.PayingSalaries,
  ],
};

/**
 * Looked up in capitals and with spaces. 'Paying rent' is found and goes through capitalizeText;
 * 'Walk_the_dog' is not, so only its underscores change and it reads 'Walk the dog'.
 */
const builtIn: readonly string[] = Object.values(ReminderHabits);

/**
 * 'GROCERY SHOPPING' becomes 'grocery_shopping'. The capitals are lost here, so the result cannot
 * tell how the text was written before.
 */
export const formatReminderHabitOptionsTextToValue = (text: string) =>
  text.toLowerCase().replaceAll(' ', '_');

/** A habit of the person's own keeps its letters as they are. */
export const formatReminderHabitOptionsValueToText = (value = '') =>
  builtIn.includes(value.toUpperCase()) ? capitalizeText(value) : value.replaceAll('_', ' ');
