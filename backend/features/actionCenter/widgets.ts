import type { ActionWidgetRecord } from '../../../src/contract/records/actionWidgets';
import { possibleToShow } from '../../domain/review';
import { FILED_TAXES } from '../../domain/taxQuestions';
import type { User } from '../../domain/types';

const widget = (id: string, title: string, link: string, bg_color: string): ActionWidgetRecord => ({
  id,
  header: { title, link, bg_color, font_color: '#FFFFFF' },
  check_compatibility: true,
  logs_required: true,
});

/** The next step of a tax year: deductions while it runs, the tax return until the last deadline. */
export const actionWidgetOf = (
  user: User,
  year: number,
  now: number,
): ActionWidgetRecord | undefined => {
  const currentYear = new Date(now).getFullYear();
  if (year === currentYear)
    return Object.keys(possibleToShow(user, year).lc_grouped_txns).length > 0
      ? widget('FindDeductions', 'Find more deductions', '/POSSIBLE/notificationTxnId', '#394790')
      : widget('CompleteAndReviewTaxProfile', 'Review your tax profile', '/TAX_PROFILE', '#0F6B5C');
  const isFiled = user.taxAnswers[year]?.[FILED_TAXES] === true;
  const isTooLate = now > new Date(currentYear, 9, 15).getTime();
  if (year !== currentYear - 1 || isFiled || isTooLate) return undefined;
  return widget(
    'TaxFilingNotStarted',
    `File your ${year} taxes with our CPAs`,
    '/FILE_TAX_RETURN',
    '#5B3A8C',
  );
};
