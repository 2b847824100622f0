import type { TransactionId } from '@/contract/records/transactions';

export type DepositDetailParams = {
  /** Several are shown as a group, and cannot be decided on here. */
  depositIds?: TransactionId[];
  navBarText?: string;
  openListView?: () => void;
};
