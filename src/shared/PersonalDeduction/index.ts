export { DeductionScreen } from './DeductionScreen';
export { ItemizedParts } from './ItemizedParts';
export { type PersonalOption, personalDeduction, personalOptions } from './personalDeduction';
export { StandardParts } from './StandardParts';
