export { DeductionScreen } from './DeductionScreen';
export { ItemizedParts } from './ItemizedParts';
export {
  INTEREST_OF_MORTGAGES,
  type PersonalOption,
  personalDeduction,
  personalOptions,
} from './personalDeduction';
export { StandardParts } from './StandardParts';
