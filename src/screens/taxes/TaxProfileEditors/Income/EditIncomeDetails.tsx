/*
 * Edits the income section of a tax profile: earning states, income sources and amounts. SETTINGS
 * tells the shared hook how to read the section and how to turn the edited values back into
 * answers; the component passes its changes on through editor.edit. A single currentVisibleOverlay
 * decides which of the two pickers shows, so they cannot be open together. Sources are kept as
 * titles but picked by row position, and the conversion in both directions happens here.
 */
import { getCurrencyAmount } from '@/constants/helpers/attribution';
import { FILING_STATUS_ANSWER, TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { InputQuestion } from '@/kit/Questions';
import { logInfoEvent } from '@/services/analytics/events';
import { getIncomeSourcesData, OVERLAY } from '@/taxProfile/editorTexts';
import { getIncomeDetails } from '@/taxProfile/views';
import { getOptionIndices, getOptionTitles } from '../OptionPicker';
import { StateSelection } from '../StateSelection';
import {
  type EditorProps,
  EditorScreen,
  EditTaxProfileScreenOverlay,
  getInputFields,
  logDone,
  type SectionSettings,
  useTaxProfileEditScreen,
} from '../shared';
import { AMOUNTS, CHOICES, getAmountFields } from './fields';
import { SelectIncomeSource } from './SelectIncomeSource';

const SETTINGS: SectionSettings<ReturnType<typeof getIncomeDetails>> = {
  section: 'INCOME',
  read: getIncomeDetails,
  // One answer is made for each entry of AMOUNTS, so a new entry there is saved without a change
  // here. The typed text goes through getCurrencyAmount: '1,200.50' is saved as the number 1200.5.
  toAnswers: (values) => [
    { question_id: Q.EARNING_STATES, answer: values.earning_state },
    { question_id: Q.INCOME_SOURCES, answer: values.income_sources },
    ...AMOUNTS.map(({ questionId, fieldId }) => ({
      question_id: questionId,
      answer: getCurrencyAmount(values[fieldId]),
    })),
  ],
};

const logView = (screen: string) => logInfoEvent({ short_desc: 'screen_view', screen });
export const EditIncomeDetails = (props: EditorProps) => {
  const editor = useTaxProfileEditScreen(props, SETTINGS);
  const { values, currentVisibleOverlay, setCurrentVisibleOverlay, setNoOverlay } = editor;
  const isMFJ = values.filingStatus === FILING_STATUS_ANSWER.MARRIED_FILING_JOINTLY;
  // Row positions count into this array, so the picker, shownSources and setIncomeSourceAnswer
  // must all work with the same one.
  const sources = Object.values(getIncomeSourcesData(props.appYear));
  const shownSources = getOptionIndices(sources, values.income_sources);

  const openEarningStates = () => {
    logView('tax-profile-earning-states');
    setCurrentVisibleOverlay(OVERLAY.EARNING_STATES);
  };
  const openIncomeSources = () => {
    logView('tax-profile-income-sources');
    setCurrentVisibleOverlay(OVERLAY.INCOME_SOURCES);
  };
  // Does not close the overlay; StateSelection gets setNoOverlay separately, as goToNextQuestion.
  const setEarningStates = (earning_state: string[]) => {
    logDone('tax_profile_earning_states');
    editor.edit({ earning_state });
  };
  const setIncomeSourceAnswer = (indices: number[]) => {
    logDone('tax_profile_income_sources');
    // Onboarding also offers "Freelancing", which is no row here.
    const offered = getOptionTitles(sources, shownSources);
    // Titles that the picker could not show are carried over, since its indices cannot express
    // them and Done would otherwise delete them. With only 'Freelancing' saved, shownSources is
    // [], so others is ['Freelancing'], and picking Capital gains gives ['Freelancing', 'Capital
    // gains'].
    const others = values.income_sources.filter((source) => !offered.includes(source));
    editor.edit({ income_sources: [...others, ...getOptionTitles(sources, indices)] });
    setNoOverlay();
  };

  // The amount fields are passed for all sources, chosen or not; nothing is filtered at this
  // point.
  const form = getInputFields(editor, [
    { ...CHOICES.earningStates, editField: openEarningStates },
    { ...CHOICES.incomeSources, editField: openIncomeSources },
    ...getAmountFields(props.appYear),
  ]);
  return (
    <EditorScreen
      editor={editor}
      forms={[form]}
      overlays={
        <>
          <EditTaxProfileScreenOverlay
            isOpen={currentVisibleOverlay === OVERLAY.EARNING_STATES}
            onClose={setNoOverlay}
          >
            <StateSelection
              savedAnswer={values.earning_state}
              saveAnswer={setEarningStates}
              goToNextQuestion={setNoOverlay}
            />
          </EditTaxProfileScreenOverlay>
          <EditTaxProfileScreenOverlay
            isOpen={currentVisibleOverlay === OVERLAY.INCOME_SOURCES}
            onClose={setNoOverlay}
          >
            <SelectIncomeSource
              rows={sources}
              isMFJ={isMFJ}
              savedAnswerIndices={shownSources}
              saveAnswer={setIncomeSourceAnswer}
            />
          </EditTaxProfileScreenOverlay>
        </>
      }
    >
      <InputQuestion
        title={`Income Details ${isMFJ ? '(you & your spouse)' : ''}`}
        inputFieldProps={form.fields}
      />
    </EditorScreen>
  );
};
