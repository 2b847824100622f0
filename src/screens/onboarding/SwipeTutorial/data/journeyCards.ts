/*
 * Holds the content of the journey cards as plain data, in two lists: the full one, and its first
 * card alone. The second is a slice, so both share the same card object and an edit to that card
 * shows in both.
 */
import type { ImageSourcePropType } from 'react-native';
import { assetIndex } from '@/assets/images';

export type JourneyCard = {
  /**
   * Counts from zero and must equal the position in the list, since SetupCard sets its outer
   * margins by it.
   */
  index: number;
  image: ImageSourcePropType;
  heading: string;
  bullets: string[];
};

export const defaultCardConfig: JourneyCard[] = [
  {
    index: 0,
    image: assetIndex.CPATax,
    heading: 'Get your taxes filed by a CPA',
    bullets: ['Includes federal & state taxes', 'Tax audit insurance'],
  },
  {
    index: 1,
    image: assetIndex.PayQTC,
    heading: 'Pay your Quarterly tax precisely',
    bullets: ['Results based on actual deductions', 'Calculates federal & state taxes'],
  },
  {
    index: 2,
    image: assetIndex.StayOnTopDeduction,
    heading: 'Stay on top of your deductions',
    bullets: [
      'A.I. automatically keeps tracking your expenses',
      'Effortlessly claim all your deductions',
    ],
  },
];

/** For those who signed up to have their taxes filed. */
export const onlyTaxFilingConfig = defaultCardConfig.slice(0, 1);
