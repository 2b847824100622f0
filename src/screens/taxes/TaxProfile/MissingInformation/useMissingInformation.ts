/*
 * Holds the state of the flow through sections with missing answers and decides where a save
 * leads. The list screen calls findMissing and stores the result; a map derived from it tells each
 * editor its position, its fields and the next route. After a save an editor calls
 * handleCompleteSection and then gotoNextSection, which navigates on, extends the list or ends the
 * flow with onDone.
 */
import { useMemo, useState } from 'react';
import type { AppNavigation } from '@/kit/navigation/types';
import {
  getCurrentAppYearTaxProfileDetails,
  selectTaxProfileRules,
} from '@/store/slices/taxProfile';
import { getState } from '@/store/storeRef';
import { TAX_PROFILE_NAV_TITLE } from '@/taxProfile/editorTexts';
import { addItemInArrayIfNotExist } from '@/taxProfile/helpers';
import { getMissingInformation, type MissingSectionEntry } from '@/taxProfile/missing';
import { MISSING_SECTION_ROUTE_MAP } from '@/taxProfile/missingLabels';
import type { TaxProfileSection } from '@/taxProfile/sections';
import { getYearFacts } from '@/taxProfile/yearFacts';
import type { MissingInformationParams, MissingInformationScreens } from '../flow';

type MissingSectionState = Pick<MissingSectionEntry, 'missingFields'> & {
  /**
   * Counts from 0; the editor adds one for display.
   */
  sectionIndex: number;
  /** None after the last section. */
  nextRoute?: (typeof MISSING_SECTION_ROUTE_MAP)[TaxProfileSection];
};

/**
 * For the entries A and B, A gets index 0 and the route of B, and B gets index 1 and no next
 * route.
 */
const getSectionStates = (
  missingInformation: readonly MissingSectionEntry[],
): Partial<Record<TaxProfileSection, MissingSectionState>> =>
  Object.fromEntries(
    missingInformation.map(({ section, missingFields }, sectionIndex) => {
      const next = missingInformation[sectionIndex + 1];
      const nextRoute = next && MISSING_SECTION_ROUTE_MAP[next.section];
      return [section, { sectionIndex, missingFields, nextRoute }];
    }),
  );

/**
 * Stands in for an absent onDone, so callers can call it without a check.
 */
const ignore = () => {};

/** Leads through the sections that lack an answer which the calling flow needs. */
export const useMissingInformation = (params?: MissingInformationParams) => {
  const { appFlow = '', onDone = ignore, infoText } = params ?? {};
  const middleTitle = params?.middleTitle ?? TAX_PROFILE_NAV_TITLE;
  /** Sections stay in the list, without fields, once they are complete. */
  const [missingInformation, setMissingInformation] = useState<readonly MissingSectionEntry[]>([]);
  const [completedSections, setCompletedSections] = useState<TaxProfileSection[]>([]);
  const missingInformationMap = useMemo(
    () => getSectionStates(missingInformation),
    [missingInformation],
  );

  // Reads the store when it is called, not when the hook renders, so answers saved a moment ago
  // are taken into account.
  const findMissing = () =>
    getMissingInformation(
      getCurrentAppYearTaxProfileDetails(getState()),
      selectTaxProfileRules(getState()),
      appFlow,
      getYearFacts(getState(), getState().appYear),
    );

  const handleCompleteSection = (completed: TaxProfileSection) => {
    setCompletedSections((sections) => addItemInArrayIfNotExist(sections, completed));
    // The entry is emptied but not removed. Removing it would shift the indexes behind it and
    // lower the total, so "2 of 2 issues" would become "1 of 1".
    setMissingInformation((entries) =>
      entries.map((entry) =>
        entry.section === completed ? { ...entry, missingFields: [] } : entry,
      ),
    );
  };

  // The map read here is that of the caller's render. That is enough even right after
  // handleCompleteSection, which changes neither the order of the entries nor their next routes.
  const gotoNextSection = (
    navigation: AppNavigation<MissingInformationScreens>,
    section: TaxProfileSection,
  ) => {
    const nextRoute = missingInformationMap[section]?.nextRoute;
    if (nextRoute) return navigation.navigate(nextRoute);
    // The new answers may have made others necessary.
    const added = findMissing().filter((entry) => !missingInformationMap[entry.section]);
    // Sections already in the list were filtered out above, so none is added twice and the flow
    // comes to an end even if one of them still lacks an answer.
    if (!added[0]) return onDone();
    // New entries go to the end, which keeps the existing indexes valid.
    setMissingInformation((entries) => [...entries, ...added]);
    navigation.navigate(MISSING_SECTION_ROUTE_MAP[added[0].section]);
  };

  return {
    appFlow,
    onDone,
    infoText,
    middleTitle,
    missingInformation,
    setMissingInformation,
    missingInformationMap,
    completedSections,
    findMissing,
    handleCompleteSection,
    gotoNextSection,
  };
};
