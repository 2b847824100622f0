import { CLASSIFICATION_STATUS } from '@/constants/classification';

const { DEDUCTION, NON_DEDUCTION, POSSIBLE } = CLASSIFICATION_STATUS;

/** The CPA team decides, so the expense stays undecided until then. */
export const CPA_ACTION = POSSIBLE;

export const IS_DEDUCTION_DATA = [
  { title: 'Yes, this is a deduction', value: DEDUCTION },
  { title: 'No, this is not a deduction', value: NON_DEDUCTION },
  { title: 'Ask CPA', value: CPA_ACTION },
] as const;

export type DeductionValue = (typeof IS_DEDUCTION_DATA)[number]['value'];

export type DeductionChoice = {
  value: DeductionValue;
  /** The question to the CPA team. */
  queryText?: string;
};
