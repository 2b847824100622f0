/*
 * Holds the texts and pictures of the welcome carousel and picks the slides that apply.
 */
import { animationIndex } from '@/assets/animations';
import { shouldShowQTCOptionOnIntent } from '@/constants/helpers/season';

export type WelcomeSlide = {
  id: number;
  title: string;
  subtitle: string;
  image: 'aiRadar' | 'qtcCalculator' | 'cpaForm';
};

const all: WelcomeSlide[] = [
  {
    id: 0,
    title: 'A.I. finds tax deductions',
    subtitle: 'Freelancers save avg. of $3,700',
    image: 'aiRadar',
  },
  {
    id: 1,
    title: 'Estimate your Quarterly tax',
    subtitle: 'Results based on actual deductions',
    image: 'qtcCalculator',
  },
  {
    id: 2,
    title: 'CPAs file your taxes',
    subtitle: 'Highly experienced tax CPA team',
    image: 'cpaForm',
  },
];

/**
 * Decided once, when the module loads, so the carousel can treat the count as a constant. Without
 * the quarterly slide the ids are 0 and 2, hence no longer equal to the indexes.
 */
export const slides = all.filter(({ id }) => id !== 1 || shouldShowQTCOptionOnIntent());

export const animationOf = ({ image }: WelcomeSlide) => animationIndex[image];
