/*
 * Lays the questions about travel and meals over the form, at most one open at a time, since a
 * single overlay value decides. Each question starts from the form's value and hands its answer
 * back through edit, to be saved with the rest of the form.
 */
import { assetIndex } from '@/assets/images';
import { APP_FLOWS } from '@/constants/routeNames';
import { BusinessMeals, BusinessTravel } from '@/flows/questions/classic';
import { OVERLAY } from '@/taxProfile/editorTexts';
import { EditTaxProfileScreenOverlay, logDone } from '../shared';
import type { ExpensesEditor } from './settings';

/** The questions about travel and meals, over the form. */
export const ExpensePickers = ({ editor }: { editor: ExpensesEditor }) => {
  const { values, edit, currentVisibleOverlay: overlay, setNoOverlay } = editor;
  // Next and previous alike return to the form, because each question stands alone here.
  const shared = {
    appFlow: APP_FLOWS.TaxProfile,
    primaryButtonTitle: 'Done',
    getNextQuestion: setNoOverlay,
    getPreviousQuestion: setNoOverlay,
    velmorScreenProps: { withoutHeader: true },
  };
  return (
    <>
      <EditTaxProfileScreenOverlay isOpen={overlay === OVERLAY.TRAVEL} onClose={setNoOverlay}>
        <BusinessTravel
          {...shared}
          answer={values.travel}
          getQuestionImage={() => assetIndex.flightWhite}
          saveAnswer={(_, travel) => {
            // A copy, so the form's list is separate from the one the question holds.
            edit({ travel: [...travel] });
            logDone('tax-profile-business-travel');
          }}
        />
      </EditTaxProfileScreenOverlay>
      <EditTaxProfileScreenOverlay isOpen={overlay === OVERLAY.MEAL} onClose={setNoOverlay}>
        <BusinessMeals
          {...shared}
          answer={values.meal}
          getQuestionImage={() => assetIndex.mealWhite}
          saveAnswer={(_, meal) => {
            edit({ meal });
            logDone('tax-profile-business-meals');
          }}
        />
      </EditTaxProfileScreenOverlay>
    </>
  );
};
