import {
  getLeftSubtitle,
  getLeftTitle,
  getRightSubtitle,
  getRightTitle,
} from '@/common/TransactionList';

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
