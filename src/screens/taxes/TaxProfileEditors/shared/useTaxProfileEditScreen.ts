/*
 * Keeps the form state of one section editor and ties it to saving, leaving, popups and focus. The
 * stored answers of the editor's year are read into values; each drawing turns these back into
 * answers, which decide the optional questions and go to useSectionSave. The
 * canShowDiscardChangesPopup flag marks unsaved changes: edit sets it, a save clears it, and going
 * back asks first while it stands. While the loader shows, edits are ignored and going back waits
 * for the save.
 */
import { useEffect, useRef, useState } from 'react';
import { useBackHandler } from '@/kit/hooks';
import {
  getTaxProfileDetailsFromGivenYear,
  selectTaxProfileRules,
} from '@/store/slices/taxProfile';
import { useSelector } from '@/store/useSelector';
import { withChanges } from '@/taxProfile/answerChanges';
import { transformApiDataToTaxProfileData } from '@/taxProfile/backendActions';
import {
  logClickBackButton,
  logClickDiscardChangesPrimary,
  logClickDiscardChangesSecondary,
} from '@/taxProfile/editEvents';
import {
  OVERLAY,
  POPUP,
  TAX_PROFILE_NAV_TITLE,
  type TaxProfileOverlay,
} from '@/taxProfile/editorTexts';
import { getOptionalTaxProfileQuestion, TAX_PROFILE_FLOW } from '@/taxProfile/sections';
import { withArrivedSaves } from '@/taxProfile/unansweredSaves';
import { getDeductedThings } from '@/taxProfile/yearFacts';
import type { EditorProps, SectionSettings } from './types';
import { useEditorPopup } from './useEditorPopup';
import { useInputChain } from './useInputChain';
import { useSectionSave } from './useSectionSave';

/** All that the editors of the tax profile have in common. */
export const useTaxProfileEditScreen = <Values extends object>(
  props: EditorProps,
  settings: SectionSettings<Values>,
) => {
  const { navigation, appYear, appFlow } = props;
  const { taxProfileFlow = TAX_PROFILE_FLOW.TAX_PROFILE_DETAILS } = props;
  const { section, toAnswers, checks } = settings;
  const taxProfile = useSelector((state) => getTaxProfileDetailsFromGivenYear(appYear, state));
  const taxProfileRules = useSelector(selectTaxProfileRules);
  const deducted = useSelector((state) => getDeductedThings(state, appYear));

  // The stored answers on which the current values are based. They lag behind the store while an
  // overlay is open and catch up once it closes.
  const [known, setKnown] = useState(taxProfile);
  const [values, setValues] = useState(() => settings.read(taxProfile));
  const [currentVisibleOverlay, setCurrentVisibleOverlay] = useState<TaxProfileOverlay>(
    OVERLAY.NO_OVERLAY,
  );
  // What a picker gives back is a change of what it began with.
  if (taxProfile !== known && currentVisibleOverlay === OVERLAY.NO_OVERLAY) {
    // Newer answers have come: what the person has changed stays over them.
    const base = settings.read(withArrivedSaves(appYear, known, taxProfile));
    // Merges three versions. If an amount was 100 at first, the person typed 150 and the store now
    // has 120, then 150 stays; a field still at its 100 becomes 120.
    const newer = withChanges(settings.read(taxProfile), values, base);
    // Set while drawing, so React draws again with the merged values before it shows anything.
    // Without this step the condition would hold at each drawing and the loop would not end.
    setKnown(taxProfile);
    setValues(newer);
    settings.onNewer?.(newer, values);
  }
  const [errorFields, setErrorFields] = useState<Readonly<Record<string, boolean>>>({});
  const [canShowDiscardChangesPopup, setCanShowDiscardChangesPopup] = useState(false);
  const { userConfirmationPopup, ask } = useEditorPopup();
  const { registerInputRef, focusNextTextInput, focusTextInput } = useInputChain();

  const taxProfileApiData = toAnswers(values);
  // The answers of the form lie over the stored ones, so the optional questions follow what is
  // typed now and not what was last saved.
  const taxProfileLocalState = {
    ...taxProfile,
    ...transformApiDataToTaxProfileData(taxProfileApiData),
  };

  // Lets goBack run once only: a second press, or a save that ends after leaving, would otherwise
  // close the screen beneath as well.
  const hasLeft = useRef(false);
  const leave = () => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    navigation.goBack();
  };
  const { showLoader, saveTaxProfileDetails, leaveOnceSaved } = useSectionSave({
    ...props,
    taxProfileFlow,
    section,
    taxProfile,
    taxProfileApiData,
    leave,
    // The flag is still the one from the drawing in which the save began, so the reset just before
    // does not change what settings.onSaved is told.
    onSaved: () => {
      setCanShowDiscardChangesPopup(false);
      settings.onSaved?.(canShowDiscardChangesPopup);
    },
  });

  // Returns the same object when nothing changes, which spares a drawing. A field without an entry
  // counts as having no error.
  const setError = (id: string, isError: boolean) =>
    setErrorFields((errors) =>
      Boolean(errors[id]) === isError ? errors : { ...errors, [id]: isError },
    );

  /** Every change by the person goes through here. Typing clears the error of a field. */
  const edit = (changes: Partial<Values>) => {
    // What is changed while a save runs would be lost with its reply.
    if (showLoader) return;
    setCanShowDiscardChangesPopup(true);
    setValues((before) => ({ ...before, ...changes }));
    // The names of the changed values serve as error ids, so a field's error must be set under the
    // name of its value to be cleared here.
    for (const id of Object.keys(changes)) setError(id, false);
  };

  const handleNavigationBack = () => {
    // Nothing can be discarded that is on its way already.
    if (showLoader) return leaveOnceSaved();
    logClickBackButton({ sectionName: section });
    if (!canShowDiscardChangesPopup) return leave();
    ask({
      type: POPUP.DISCARD,
      onYes: () => {
        logClickDiscardChangesPrimary({ sectionName: section });
        leave();
      },
      onNo: () => logClickDiscardChangesSecondary({ sectionName: section }),
    });
  };
  useBackHandler(handleNavigationBack);
  useEffect(() => {
    // A swipe from the edge would leave without the question.
    navigation.setOptions({ gestureEnabled: !canShowDiscardChangesPopup });
  }, [navigation, canShowDiscardChangesPopup]);

  /** Asks first when the expenses may have to be analysed anew. */
  const handleOnPressSave = (mayReanalyse = false) => {
    // Here the save starts with the yes; a no just closes the popup and keeps the changes in the
    // form.
    if (mayReanalyse) ask({ type: POPUP.REANALYZE_EXPENSES, onYes: saveTaxProfileDetails });
    else void saveTaxProfileDetails();
  };

  return {
    appYear,
    appFlow,
    taxProfileFlow,
    taxProfile,
    taxProfileRules,
    taxProfileLocalState,
    optionalQuestions: getOptionalTaxProfileQuestion(taxProfileLocalState, section, {
      appYear,
      deducted,
    }),
    values,
    edit,
    checks,
    setError,
    errorFields,
    setErrorFields,
    /** Marks fields that cannot be saved, and leads to the first of them. */
    showErrors: (ids: readonly string[]) => {
      for (const id of ids) setError(id, true);
      // Needs at least one id, in the order of the screen, as the first one gets the focus.
      focusTextInput(ids[0]!);
    },
    canShowDiscardChangesPopup,
    showLoader,
    userConfirmationPopup,
    currentVisibleOverlay,
    setCurrentVisibleOverlay,
    // Closing the overlay also lets in newer answers that were held back while it was open.
    setNoOverlay: () => setCurrentVisibleOverlay(OVERLAY.NO_OVERLAY),
    primaryButtonTitle: taxProfileFlow === TAX_PROFILE_FLOW.MISSING_INFORMATION ? 'Next' : 'Save',
    topInfoText: props.topInfoText ?? '',
    middleTitle: props.middleTitle ?? TAX_PROFILE_NAV_TITLE,
    handleNavigationBack,
    handleOnPressSave,
    registerInputRef,
    focusNextTextInput,
  };
};

/**
 * Derived from the hook, so it follows whatever the hook returns. Without a type argument it fits
 * code that does not depend on the fields of a section.
 */
export type TaxProfileEditScreenState<Values extends object = object> = ReturnType<
  typeof useTaxProfileEditScreen<Values>
>;
