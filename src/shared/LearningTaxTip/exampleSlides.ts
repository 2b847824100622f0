/*
 * Turns the two lists of a learning card into the slides to show. Each list with entries becomes
 * one slide with its own title, icon and colours, and the feedback slide closes the row.
 */
import { Icon } from '@/kit/Icon';
import { themeColor } from '@/kit/theme';
import type { DeductibleCardProps } from './DeductibleCard';

/**
 * `subType` tells the kinds of slide apart; the feedback slide carries no texts or colours.
 */
type ExampleSlide = DeductibleCardProps & { subType: 'deductible' | 'nondeductible' };
export type Slide = ExampleSlide | { id: number; subType: 'feedback' };

type Examples = {
  deductibles: readonly string[];
  non_deductibles: readonly string[];
};

/** What can be deducted, what cannot, and last the question whether that helped. */
export const slidesOf = ({ deductibles, non_deductibles }: Examples): Slide[] => {
  const examples: ExampleSlide[] = [
    {
      id: 1,
      subType: 'deductible',
      title: 'Examples of what is Deductible',
      suggestions: deductibles,
      icon: { type: Icon.TYPE.TICK_COLORED, color: themeColor.velmorGreen },
      backgroundColor: '#131818',
      borderColor: '#2F3737',
    },
    {
      id: 2,
      subType: 'nondeductible',
      title: 'Examples of what is not Deductible',
      suggestions: non_deductibles,
      icon: { type: Icon.TYPE.CROSS_COLORED, color: themeColor.velmorOrange },
      backgroundColor: '#1C1212',
      borderColor: '#322121',
    },
  ];
  // Filtering keeps the order and the ids: with only non-deductible examples the slides have the
  // ids 2 and 3. With no examples the feedback slide remains, so the result is never empty.
  const shown = examples.filter(({ suggestions }) => suggestions.length > 0);
  return [...shown, { id: 3, subType: 'feedback' }];
};
