import { PlaidLinkConfig } from '@/constants/buildConfig';
import { aggregatorSheet } from './aggregatorSheet';
import { localSheet } from './local';
import type { BankLinkRequest } from './types';

export { subscribeToBankLinkEvents } from './events';
export {
  emitBankLinkEvent,
  exitBankLink,
  finishBankLink,
  subscribeToBankLinkRequest,
} from './local';
export type * from './types';

const sheet = () => (PlaidLinkConfig.env ? aggregatorSheet : localSheet);

export const openBankLink = (request: BankLinkRequest) => sheet().open(request);

export const dismissBankLink = () => sheet().dismiss();

/** Once the aggregator's own sheet is open on a phone, only the person can close it. */
export const canDismissBankLink = () => process.env.EXPO_OS === 'web' || !PlaidLinkConfig.env;
