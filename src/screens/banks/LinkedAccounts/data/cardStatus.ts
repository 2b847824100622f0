/*
 * Turns the flags of an account into one card status. The order of the checks is the priority:
 * inactive comes before a needed login, and that before unlinked.
 */
import { CARD_STATUS_TYPE, type CardStatusStyle } from '@/constants/categories';
import type { LinkedAccount } from '@/contract/records/linkedAccount';

const DELAYED = ['NONE', 'INIT_RECV'];

export const getCardStatusInfo = (account?: LinkedAccount): CardStatusStyle => {
  if (!account) return CARD_STATUS_TYPE.InProgress;
  if (account.inactive === true) return CARD_STATUS_TYPE.InActive;
  if (account.auth_refresh_needed) return CARD_STATUS_TYPE.ActionReq;
  if (account.historical_txns_synced) {
    return account.unlinked === true ? CARD_STATUS_TYPE.Unlinked : CARD_STATUS_TYPE.Normal;
  }
  // Reached only without synced history: INIT_RECV gives WebhookDelay here.
  return DELAYED.includes(account.webhook_state)
    ? CARD_STATUS_TYPE.WebhookDelay
    : CARD_STATUS_TYPE.InProgress;
};
