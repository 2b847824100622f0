/*
 * Hosts an editor for a section that lacks answers and places it within the run through all such
 * sections. The section's entry in the shared flow state gives the position shown on top and the
 * fields that are logged. A save in the editor comes back through goOn, which logs, marks the
 * section completed and then moves on, either to another section or out of the flow.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { logInfoEvent } from '@/services/analytics/events';
import type { EditorHostProps } from '@/shared/TaxProfile';
import { logClickSaveButtonMissingInfoFlow } from '@/taxProfile/editEvents';
import { TAX_PROFILE_FLOW, type TaxProfileSection } from '@/taxProfile/sections';
import type { MissingInformationScreens } from '../flow';
import { useMissingInformationContext } from './MissingInformationContext';

/** An editor opened for missing answers; a save leads on to the next section. */
export const MissingEditor = ({ navigation, route, section, Editor }: EditorHostProps) => {
  const flow = useMissingInformationContext();
  const flowNavigation = useAppNavigation<MissingInformationScreens>();
  const { appFlow, missingInformation, missingInformationMap } = flow;
  // A section without an entry in the map counts as the first, with no missing fields.
  const { sectionIndex = 0, missingFields = [] } = missingInformationMap[section] ?? {};

  useFocusEffect(
    useCallback(() => {
      logInfoEvent({ short_desc: 'screen_view', screen: route.name, extraParams: { appFlow } });
    }, [route.name, appFlow]),
  );

  // missingFields belongs to the render in which the button was pressed, so the event still names
  // what was missing although handleCompleteSection empties the entry.
  const goOn = (completed: TaxProfileSection) => {
    logClickSaveButtonMissingInfoFlow({ sectionName: completed, appFlow, missingFields });
    flow.handleCompleteSection(completed);
    flow.gotoNextSection(flowNavigation, completed);
  };
  return (
    <Editor
      navigation={navigation}
      appFlow={appFlow}
      middleTitle={flow.middleTitle}
      taxProfileFlow={TAX_PROFILE_FLOW.MISSING_INFORMATION}
      topInfoText={`${sectionIndex + 1} of ${missingInformation.length} issues`}
      onPressPrimaryButton={goOn}
    />
  );
};
