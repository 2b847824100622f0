/*
 * Offers the detail's actions, each with a look worked out from the expense's present
 * classification. A press passes on just the action, without the asksFirst option that
 * DetailSheets sets for a CPA request.
 */
import type { ClassificationTriple } from '@/constants/classification';
import { DetailActions } from '@/shared/DetailActions';
import { DETAIL_ACTIONS, type DetailAction, getActionLook } from '../data/actionLooks';

type Props = {
  expense: ClassificationTriple;
  handleAction: (request: { action: DetailAction }) => void;
};

/** The decisions on an expense. */
export const BottomActions = ({ expense, handleAction }: Props) => (
  <DetailActions
    actions={DETAIL_ACTIONS}
    lookOf={(action) => getActionLook(action, expense)}
    onPress={(action) => handleAction({ action })}
  />
);
