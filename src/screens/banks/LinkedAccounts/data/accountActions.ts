/*
 * Logs clicks on the actions of an account together with its id, and names the card states that
 * ask nothing of the user.
 */
import { CARD_STATUS } from '@/constants/categories';
import { CLICK_EVENT_TYPE, type ClickEventType } from '@/constants/events';
import { logClickEvent } from '@/services/analytics/events';

const { IMAGE, TERTIARY } = CLICK_EVENT_TYPE;

/**
 * AccountAction is derived from these keys, so an entry added here can be logged at once, while
 * satisfies checks its fields without widening the keys.
 */
const CLICKS = {
  useType: { short_desc: 'ClickEditCardUsage', type: IMAGE, text: '' },
  reset: { short_desc: 'ClickResetExpenses', type: TERTIARY, text: 'Reset expenses' },
  unlink: { short_desc: 'ClickUnlinkAccount', type: TERTIARY, text: 'Unlink account' },
  delete: { short_desc: 'ClickDeleteAccount', type: TERTIARY, text: 'Delete account' },
} satisfies Record<string, { short_desc: string; type: ClickEventType; text: string }>;

export type AccountAction = keyof typeof CLICKS;

export const logAccountAction = (action: AccountAction, accountId: number) =>
  logClickEvent({ ...CLICKS[action], extraParams: { accountId } });

/** In these states nothing is asked of the user. */
export const QUIET_STATES: readonly string[] = [
  CARD_STATUS.Normal,
  CARD_STATUS.InProgress,
  CARD_STATUS.WebhookDelay,
];
