/*
 * Shows the snackbar for the latest decision, with its undo, as long as the review's shared state
 * says it is open.
 */
import { ListViewHeaderSnackbar } from '@/shared/ListViewHeaderSnackbar';
import { usePossibleIncomeCardsContext } from '../context';

/** Stands right below the header of a view. */
export const Snackbar = () => {
  const { snackbarDetails, handleSnackbarUndo, closeSnackbar } = usePossibleIncomeCardsContext();
  const { open, depositIds } = snackbarDetails;
  // The first id serves as key, so a decision on other deposits mounts a new snackbar instead of
  // changing the old one.
  return open ? (
    <ListViewHeaderSnackbar
      key={depositIds[0]}
      depositIds={depositIds}
      handleUndo={handleSnackbarUndo}
      closeSnackbar={closeSnackbar}
    />
  ) : null;
};
