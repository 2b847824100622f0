/*
 * Builds the click events of the section editors and hands each one to `logClickEvent`. Every
 * event names its section as `section_name` in `extraParams`. The save buttons add more: the plain
 * one the year, the one in the missing information flow the flow and the gaps.
 */
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { logClickEvent } from '@/services/analytics/events';
import { DISCARD_CHANGES_POPUP } from './editorTexts';
import type { MissingFieldEntry } from './missing';
import type { TaxProfileSection } from './sections';

// None of these events carries an answer.

type InSection = { sectionName: TaxProfileSection };

export const logClickSaveButton = ({ sectionName, appYear }: InSection & { appYear: number }) =>
  logClickEvent({
    short_desc: 'tax_profile_save_changes',
    text: 'Save',
    type: CLICK_EVENT_TYPE.PRIMARY,
    extraParams: { section_name: sectionName, year: appYear },
  });

/**
 * The entries go along as they are, with question id, field id and, where asked by state, the
 * state. A property added to `MissingFieldEntry` would be handed over too.
 */
export const logClickSaveButtonMissingInfoFlow = ({
  sectionName,
  appFlow,
  missingFields,
}: InSection & { appFlow: string; missingFields: readonly MissingFieldEntry[] }) =>
  logClickEvent({
    short_desc: 'tax_profile_save_missing_fields',
    text: 'Next',
    type: CLICK_EVENT_TYPE.PRIMARY,
    extraParams: { section_name: sectionName, flow: appFlow, missing_fields: missingFields },
  });

export const logClickBackButton = ({ sectionName }: InSection) =>
  logClickEvent({
    short_desc: 'tax_profile_section_back',
    text: '',
    type: CLICK_EVENT_TYPE.BACK,
    extraParams: { section_name: sectionName },
  });

/**
 * `text` is read from the popup, so renaming the button changes it while `short_desc` stays.
 */
export const logClickDiscardChangesPrimary = ({ sectionName }: InSection) =>
  logClickEvent({
    short_desc: 'tax_profile_discard_changes',
    text: DISCARD_CHANGES_POPUP.primaryButtonTitle,
    type: CLICK_EVENT_TYPE.PRIMARY,
    extraParams: { section_name: sectionName },
  });

/**
 * The apostrophe belongs to the logged name; dropping it would give a different `short_desc`.
 */
export const logClickDiscardChangesSecondary = ({ sectionName }: InSection) =>
  logClickEvent({
    short_desc: "tax_profile_don't_discard",
    text: DISCARD_CHANGES_POPUP.secondaryButtonTitle,
    type: CLICK_EVENT_TYPE.SECONDARY,
    extraParams: { section_name: sectionName },
  });

export const logClickTaxProfileActionCard = (sectionName: TaxProfileSection) =>
  logClickEvent({
    short_desc: 'tax_profile_action',
    text: '',
    type: CLICK_EVENT_TYPE.CARD,
    extraParams: { section_name: sectionName },
  });
