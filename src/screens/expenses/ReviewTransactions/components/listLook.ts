import {
  getLeftSubtitle,
  getLeftTitle,
  getRightSubtitle,
  getRightTitle,
} from '@/shared/TransactionList';

/** What both lists have in common. */
export const listLook = {
  isGrouped: true,
  isIconNeeded: true,
  selectAllLabel: 'Select All',
  getLeftTitle,
  getLeftSubtitle,
  getRightTitle,
  getRightSubtitle,
};
