/*
 * Supplies the stages of the tax road as plain data: colours, drawing, wording and tasks. Both
 * dates come in as arguments. The quarterly stage turns now into one task for each deadline it
 * gets back, while the annual stage carries the filing deadline in its second title.
 */
import { format } from 'date-fns';
import type { Drawing } from '@/assets/drawings/drawing';
import { assetIndex } from '@/assets/images';
import { getQuarterlyDeadlines } from '@/constants/helpers/taxDeadlines';
import { DATE_FORMATS } from '@/constants/years';

/** One stage of the road. */
export type RoadAheadItem = {
  color: string;
  /** Of the path beside it, from top to bottom; each begins where the one before has ended. */
  gradientColors: [string, string];
  icon: Drawing;
  title: string;
  /**
   * Set for the annual stage alone, where it holds the formatted filing deadline.
   */
  secondaryTitle?: string;
  description: string;
  list: { title: string }[];
  bottomSheet?: { title: string; description: string };
};

/**
 * date-fns formats in the device's own time zone, so a Date made at midnight UTC would print the
 * day before anywhere west of Greenwich.
 */
const deadline = (day: Date) => `(Deadline: ${format(day, DATE_FORMATS.DISPLAY_FORMAT)})`;

/**
 * Gives fixed wording the same shape as the computed quarters, so both fit the list field.
 */
const titled = (titles: string[]) => titles.map((title) => ({ title }));

/**
 * Neighbouring stages share a colour: the first path ends in #695799, where the second begins, and
 * the second ends in #A15C96, where the third begins. Whoever adds, removes or reorders a stage
 * has to match these pairs again, or the road breaks in colour.
 */
export const getRoadAheadList = (now: Date, filingDeadline: Date): RoadAheadItem[] => [
  {
    color: '#D58E77',
    gradientColors: ['#A66A32', '#695799'],
    icon: assetIndex.RoadAheadExpenses,
    title: 'Stay on top of your expenses',
    description: 'Spend 10 minutes weekly and never miss a deduction',
    list: titled([
      'We keep fetching new expenses',
      'Keep classifying expenses',
      'Review A.I. recommendations',
      'Keep track of your finances with Monthly Financial Tracker',
    ]),
  },
  {
    color: '#7782D4',
    gradientColors: ['#695799', '#A15C96'],
    icon: assetIndex.RoadAheadQTC,
    title: 'Calculate quarterly taxes',
    description: 'Save more than $200 in penalties & stay IRS compliant',
    list: getQuarterlyDeadlines(now).map(({ quarter, day }) => ({
      title: `Q${quarter} ${deadline(day)}`,
    })),
    bottomSheet: {
      title: 'Calculate quarterly taxes',
      description:
        'As a freelancer, if you paid more than $1,000 in taxes in the previous year, the IRS requires you to pay taxes quarterly. You can calculate the accurate payable amount by using our best in-class quarterly tax calculator',
    },
  },
  {
    color: '#B35F92',
    gradientColors: ['#A15C96', '#B05E5E'],
    icon: assetIndex.RoadAheadTax,
    title: 'File annual taxes',
    secondaryTitle: deadline(filingDeadline),
    description: 'Get an actual CPA to file taxes for you and save big on taxes',
    list: titled([
      'Complete tax profile',
      'Upload documents',
      'CPA prepares tax return',
      'CPA files tax return',
    ]),
  },
];
