/*
 * Renders the pickers that the professional form opens: work type, profession, separate office and
 * state. All of them compare the one visible overlay held by the editor with their own, so no two
 * can be open together. A picker writes its result into the form values through edit and then
 * closes by clearing the overlay; nothing is saved to the profile until the form's own Save.
 */
import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { assetIndex } from '@/assets/images';
import { APP_FLOWS } from '@/constants/routeNames';
import { QuestionNewWorkType } from '@/flows/questions/classic';
import { QuestionProfessionScreen } from '@/flows/questions/profession/QuestionProfessionScreen';
import { fetchAllProfessionsIfNeeded } from '@/services/actions/professions';
import { SelectStateBottomOverlay } from '@/shared/UsStates';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { OVERLAY } from '@/taxProfile/editorTexts';
import { EditTaxProfileScreenOverlay, logDone } from '../shared';
import { SelectSeparateOfficeOverlay } from './SelectSeparateOfficeOverlay';
import type { ProfessionalEditor } from './settings';

type Props = { editor: ProfessionalEditor };

/**
 * A component of its own, so the window size, the list of professions and its loading are tied to
 * the picker and not to the whole form.
 */
const Profession = ({ editor }: Props) => {
  // The height sets how far the content shifts upwards: a tenth of it plus 41, so a window of 800
  // gives -121.
  const { height } = useWindowDimensions();
  const allProfessions = useSelector((state) => state.professions.allProfessions);
  // An effect may return only a cleanup function or nothing, so void drops the result of the
  // dispatch.
  useEffect(() => void dispatch(fetchAllProfessionsIfNeeded()), []);
  return (
    <QuestionProfessionScreen
      appFlow={APP_FLOWS.TaxProfile}
      answer={editor.values.profession}
      allProfessions={allProfessions}
      primaryButtonTitle="Done"
      saveAnswer={(_, profession) => {
        // The first argument is ignored, as the form already knows which question this is. Only
        // the profession is replaced and the other values stay.
        editor.edit({ profession });
        logDone('tax_profile_profession');
      }}
      getNextQuestion={editor.setNoOverlay}
      velmorScreenProps={{ withoutHeader: true }}
      translateYOutputRange={-(height * 0.1 + 41)}
    />
  );
};

/** What stands over the form, one at a time. */
export const ProfessionalPickers = ({ editor }: Props) => {
  // Closing is the same function for every picker, which is why the screens reused from the
  // question flow get it as their next step, and the work type also as its previous one.
  const { values, edit, currentVisibleOverlay: overlay, setNoOverlay } = editor;
  return (
    <>
      <EditTaxProfileScreenOverlay isOpen={overlay === OVERLAY.WORK_TYPE} onClose={setNoOverlay}>
        <QuestionNewWorkType
          appFlow={APP_FLOWS.TaxProfile}
          answer={values.work_type}
          primaryButtonTitle="Done"
          getQuestionImage={() => assetIndex.w2Work}
          saveAnswer={(_, work_type) => {
            // Spreading gives the form an array of its own instead of the one the picker holds.
            edit({ work_type: [...work_type] });
            logDone('tax_profile_work_type');
          }}
          getNextQuestion={setNoOverlay}
          getPreviousQuestion={setNoOverlay}
          velmorScreenProps={{ withoutHeader: true }}
          gradientPosition={{ bottom: 40 }}
          arrowPosition={{ bottom: 45 }}
        />
      </EditTaxProfileScreenOverlay>
      <EditTaxProfileScreenOverlay isOpen={overlay === OVERLAY.PROFESSION} onClose={setNoOverlay}>
        <Profession editor={editor} />
      </EditTaxProfileScreenOverlay>
      <SelectSeparateOfficeOverlay
        isOpen={overlay === OVERLAY.SEPARATE_OFFICE}
        savedAnswer={values.separate_office}
        saveAnswer={({ value }) => edit({ separate_office: value })}
        onClose={setNoOverlay}
        screen="EditProfessionalDetails"
      />
      <SelectStateBottomOverlay
        isOpen={overlay === OVERLAY.RESIDENTIAL_STATE}
        isSingleSelect
        middleText="State of residence"
        savedAnswer={values.state}
        onPressPrimaryButton={(state) => edit({ state })}
        onClose={setNoOverlay}
      />
    </>
  );
};
