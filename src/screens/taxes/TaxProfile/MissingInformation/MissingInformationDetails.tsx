/*
 * Shows which sections lack answers and opens their editors. The outer component puts the gate
 * around the list, and the list waits behind a loading view until useMissingList has finished its
 * search. Completed sections come first, each with a way back into its editor, followed by those
 * still open with their missing fields. The main button starts at the first entry, from where the
 * editors lead on by themselves.
 */
import { StyleSheet } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import type { AppNavigation } from '@/kit/navigation/types';
import { LoadingView } from '@/kit/StatusOverlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { TaxProfileGate } from '@/shared/TaxProfile';
import { MISSING_SECTION_ROUTE_MAP } from '@/taxProfile/missingLabels';
import type { TaxProfileSection } from '@/taxProfile/sections';
import { InfoBanner } from '../components/InfoBanner';
import type { MissingInformationScreens } from '../flow';
import { useMissingInformationContext } from './MissingInformationContext';
import { CompletedSection, MissingSection } from './SectionCards';
import { SCREEN, useMissingList } from './useMissingList';

type Props = { navigation: AppNavigation<MissingInformationScreens> };

/**
 * Serves as the button's title and as the text of its click event, so the two stay equal.
 */
const ADD = 'Add missing details';

/**
 * Calling useMissingList starts the search, so mounting this component has an effect beyond
 * showing the list.
 */
const MissingList = ({ navigation }: Props) => {
  const { appFlow, onDone, infoText, middleTitle, missingInformation, completedSections } =
    useMissingInformationContext();
  const isShown = useMissingList();
  // Both returns use the same frame, so the header stays as it is when loading ends.
  const frame = { withBack: true, withoutLogo: true, middleTitle };
  if (!isShown)
    return (
      <VelmorScreen {...frame}>
        <LoadingView />
      </VelmorScreen>
    );

  const edit = (section: TaxProfileSection) =>
    navigation.navigate(MISSING_SECTION_ROUTE_MAP[section]);
  // Completed entries remain in missingInformation, so it is empty only if the search found
  // nothing. Somebody who was led on at once and came back sees such an empty list, and the button
  // then calls onDone again.
  const addMissingDetails = () => {
    logClickEvent({
      short_desc: SCREEN,
      text: ADD,
      type: CLICK_EVENT_TYPE.PRIMARY,
      screen: SCREEN,
      extraParams: { flow: appFlow },
    });
    const first = missingInformation[0];
    if (first) edit(first.section);
    else onDone();
  };
  return (
    <VelmorScreen
      {...frame}
      scrollableChildren
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle={ADD}
      primaryButtonOnPress={addMissingDetails}
    >
      {infoText ? <InfoBanner text={infoText} color={themeColor.velmorYellow} /> : null}
      {completedSections.map((section) => (
        <CompletedSection key={section} section={section} onEdit={() => edit(section)} />
      ))}
      <Text
        type="L"
        fontWeight="SemiBold"
        accessibilityRole="header"
        level={2}
        style={styles.heading}
      >
        Missing Details
      </Text>
      {missingInformation
        .filter(({ section }) => !completedSections.includes(section))
        .map((entry) => (
          <MissingSection key={entry.section} {...entry} />
        ))}
    </VelmorScreen>
  );
};

/** Names the answers that the calling flow still needs. */
export const MissingInformationDetails = ({ navigation }: Props) => {
  const { middleTitle } = useMissingInformationContext();
  return (
    <TaxProfileGate navigation={navigation} middleTitle={middleTitle}>
      <MissingList navigation={navigation} />
    </TaxProfileGate>
  );
};

const styles = StyleSheet.create({ heading: { marginTop: 12, marginBottom: 16 } });
