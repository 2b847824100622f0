export { DeductionScreen } from './DeductionScreen';
export { ItemizedParts } from './ItemizedParts';
export {
  type DeductionSource,
  noExpensesText,
  type PersonalOption,
  personalDeduction,
  personalOptions,
  VIEW_MORTGAGES,
} from './personalDeduction';
export { StandardParts } from './StandardParts';
