/**
 * Holds the texts, icons and colours of the tax tips, and the times their parts take to slide in.
 * The row of cards uses icon and headline, and the carousel card adds the subtext; both look the
 * icon up in the image index by its name here.
 */
export type TaxTip = {
  id: number;
  icon: 'training' | 'licenses' | 'businessMeals' | 'commissions' | 'softwares';
  headline: string;
  subtext: string;
  /** Of the tip's own page, from top to bottom. */
  backgroundColor: readonly [string, string];
};

/**
 * The order matters, because a tip is opened by its position: 'Business Meals' has id 3 but opens
 * with index 2. The id serves as React key in the row and has to be unique. Each background pair
 * keeps one colour and fades it from an opacity of 0.2 to none or nearly none.
 */
export const taxTipData: readonly TaxTip[] = [
  {
    id: 1,
    icon: 'training',
    headline: 'Training & education',
    subtext:
      'Courses, workshops and books that maintain or improve the skills for your present work can be deducted. Training for a new line of work can’t.',
    backgroundColor: ['rgba(24, 67, 177, 0.2)', 'rgba(24, 67, 177, 0)'],
  },
  {
    id: 2,
    icon: 'licenses',
    headline: 'Taxes & licenses',
    subtext:
      'If you pay any federal, state, local, or property taxes for your business or office then those can be deducted.',
    backgroundColor: ['rgba(205, 139, 40, 0.2)', 'rgba(205, 139, 40, 0)'],
  },
  {
    id: 3,
    icon: 'businessMeals',
    headline: 'Business Meals',
    subtext:
      'If you have meals with someone for your business and the primary purpose is to discuss work, then 50% of those expenses can be deducted.',
    backgroundColor: ['rgba(205, 40, 40, 0.2)', 'rgba(205, 40, 40, 0)'],
  },
  {
    id: 4,
    icon: 'commissions',
    headline: 'Commissions & fees',
    subtext:
      'Any transaction fees or commission can be deducted if it was related to your business.',
    backgroundColor: ['rgba(205, 40, 139, 0.2)', 'rgba(205, 40, 139, 0.003125)'],
  },
  {
    id: 5,
    icon: 'softwares',
    headline: 'Software',
    subtext:
      'All software, magazine, newspaper and media subscriptions related to your business can be deducted.',
    backgroundColor: ['rgba(40, 205, 56, 0.2)', 'rgba(40, 205, 56, 0)'],
  },
];

/** How long the parts of a tip take to their places, so that they arrive one after another. */
export const ANIMATION_DURATION = 1000;
/**
 * For the headline. The parts start together, so it settles 150 ms after the icon.
 */
export const ANIMATION_DURATION_SLOW = 1150;
/**
 * For the rule and the subtext, which settle last and so end the entrance after 1.3 seconds.
 */
export const ANIMATION_DURATION_SLOW_SLOW = 1300;
