/*
 * Reshapes the stored filing status into rows for display. Progress rows run from completed
 * through pending to not started, for the steps and again for the parts of the pending step.
 * Amounts become numbers with a title, the federal one before those of the states, and keep their
 * sign, which later decides between refund and due.
 */
import type { FileTaxStatusEntry, TaxFilingStatusData } from '@/contract/records/taxFiling';
import { US_STATE_LIST } from '@/shared/UsStates';
import { FILE_TAX_STATUS_TYPE, type FileTaxStatusType } from './vocabulary';

type Row = { id: number; title: string; statusType: FileTaxStatusType };
/** A step as the progress list shows it; only the pending one has parts. */
export type FileTaxProgressRow = Row & { subStatusDetails?: Row[] };

/** 0 and more is a refund, less is due. */
export type TaxPaymentRow = { taxTitle: string; amount: number };

const { COMPLETED, PENDING, UNINITIALISED } = FILE_TAX_STATUS_TYPE;

/**
 * Takes the state first and returns the mapper, so that one function serves all three lists.
 */
const rowAs =
  (statusType: FileTaxStatusType) =>
  ({ id, display_name }: FileTaxStatusEntry): Row => ({ id, title: display_name, statusType });

const partsOf = (
  parts: NonNullable<
    TaxFilingStatusData['status_data']['in_progress_status_data']
  >['sub_status_data'],
): Row[] => {
  // An empty list, so that a pending step has `subStatusDetails` even when it has no parts.
  if (!parts) return [];
  const { in_progress_sub_status: pending } = parts;
  // The pending part may be null; wrapping it in a list lets it drop out without a gap.
  return [
    ...parts.completed_sub_status_list.map(rowAs(COMPLETED)),
    ...(pending ? [pending] : []).map(rowAs(PENDING)),
    ...parts.not_initiated_sub_status_list.map(rowAs(UNINITIALISED)),
  ];
};

export const getFileTaxProgressStatusData = (
  data: TaxFilingStatusData['status_data'],
): FileTaxProgressRow[] => {
  const pending = data.in_progress_status_data;
  return [
    ...data.completed_status_list.map(rowAs(COMPLETED)),
    ...(pending
      ? [{ ...rowAs(PENDING)(pending.status), subStatusDetails: partsOf(pending.sub_status_data) }]
      : []),
    ...data.not_initiated_status_list.map(rowAs(UNINITIALISED)),
  ];
};

export const getTaxReturnData = ({
  federal_returns,
  state_returns,
}: TaxFilingStatusData['file_tax_return_data']): TaxPaymentRow[] => {
  // Compared with null and undefined, not by truthiness, so that 0 still makes a row. Text is
  // converted: "-300.25" becomes -300.25.
  const federal =
    federal_returns === null || federal_returns === undefined
      ? []
      : [{ taxTitle: 'Federal taxes', amount: Number(federal_returns) }];
  // An entry is dropped if its abbreviation is not in the list or its amount is null; the others
  // keep their order.
  const states = Object.entries(state_returns ?? {}).flatMap(([abbreviation, amount]) => {
    const state = US_STATE_LIST.find((one) => one.abbreviation === abbreviation);
    return state && amount !== null
      ? [{ taxTitle: `${state.name} state taxes`, amount: Number(amount) }]
      : [];
  });
  return [...federal, ...states];
};
