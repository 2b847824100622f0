/*
 * Brings together the booked call, the questions by type and the ways to reach the CPA team.
 * useCenterLoad drives the overlay, while the content comes from the store through selectors and
 * hooks. Presses log first and then either open a sheet, whose state lives here, or navigate to
 * another screen of the flow.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CALL_ACTION } from '@/constants/cpa';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useGoBack } from '@/kit/navigation/useGoBack';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { useSelector } from '@/store/useSelector';
import { ContactCPABottomSheet } from './components/ContactCPABottomSheet';
import { Notice } from './components/ListParts';
import { SwitchYearOption } from './components/SwitchYearOption';
import { SwitchYearOverlay } from './components/SwitchYearOverlay';
import { getFormattedDateTime, isCallKnown } from './data/calls';
import type { CenterProps } from './flow';
import { useCpaCenter } from './hooks/useCpaCenter';
import { CenterRow } from './messages/CenterRow';
import { QuestionTypes } from './messages/QuestionTypes';
import { useActionItems } from './messages/useActionItems';
import { useCenterLoad } from './messages/useCenterLoad';

const SCREEN = 'CpaMessageCenter';
const { OPTION, PRIMARY, RADIO, TEXT } = CLICK_EVENT_TYPE;
/**
 * These two texts are both shown and logged, so a new wording also changes what the events carry.
 */
const UPCOMING = 'Upcoming CPA call';
const CONTACT = 'Contact CPA team';

/** All that passes between the user and the CPA team, by tax year. */
export const CpaMessageCenter = ({ navigation }: CenterProps<'CpaMessageCenter'>) => {
  // Anything but 'loaded' keeps the overlay up: 'failed' shows the error, any other state the
  // loading form.
  const state = useCenterLoad();
  const appYear = useSelector(({ appYear: year }) => year);
  const open = useSelector(({ cpaCenter }) => cpaCenter.actionRequiredCpaQueries);
  const { cpaCallData } = useCpaCenter();
  // isOtherYearWaiting feeds both the mark on the year switch and the notice naming otherYear, so
  // the two appear together.
  const { items, otherYear, isOtherYearWaiting } = useActionItems(navigation);
  // One value for both sheets means that they cannot be open at the same time; null closes
  // whichever is open.
  const [sheet, setSheet] = useState<'year' | 'contact' | null>(null);
  const goBack = useGoBack();
  const closeSheet = () => setSheet(null);

  const chooseYear = () => {
    // base_year is the year being left, as nothing has been switched yet.
    logClickEvent({
      short_desc: 'cpa-center-year_change',
      text: '',
      screen: 'cpa-center',
      type: OPTION,
      extraParams: { base_year: appYear },
    });
    setSheet('year');
  };
  // One press logs two events: the button itself, and the start of a contact, which alone carries
  // the year.
  const contact = () => {
    logClickEvent({ short_desc: 'cpa_ask_query', text: 'Ask a CPA', type: PRIMARY });
    setSheet('contact');
    const extraParams = { year: appYear };
    logClickEvent({ short_desc: 'contact_cpa_started', text: CONTACT, type: RADIO, extraParams });
  };
  // Shared by both ways to the call: the row below adds showQuery, the contact sheet does not.
  const callStatusType = CALL_ACTION.VIEW_DETAILS;
  const showCall = () => {
    logClickEvent({ short_desc: 'cpa_center_call_details_clicked', text: UPCOMING, type: TEXT });
    navigation.navigate('CpaCenterCallStatus', { callStatusType, showQuery: true });
  };

  // The call row is behind isCallKnown because its text is made from the start and end time, which
  // an empty call lacks. The year overlay is mounted only while open and so starts afresh each
  // time; the contact sheet stays mounted and is steered by isVisible.
  return (
    <VelmorScreen
      screen={SCREEN}
      middleTitle="CPA Center"
      withBack
      withoutLogo
      onBackPress={goBack}
      rightCta={
        <View style={styles.year}>
          <SwitchYearOption
            appYear={appYear}
            setYearOverlay={chooseYear}
            isOtherYearActionQueries={isOtherYearWaiting}
          />
        </View>
      }
      overlayProps={{
        overlayType: state === 'failed' ? OVERLAY_TYPE.ERROR : OVERLAY_TYPE.LOADING,
        isVisible: state !== 'loaded',
        buttonTitle: 'Go Back',
        onButtonPress: goBack,
      }}
      scrollableChildren
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle={CONTACT}
      primaryButtonOnPress={contact}
    >
      {isOtherYearWaiting ? (
        <Notice text={`Select ${otherYear} above to address CPA messages about your tax filing.`} />
      ) : null}
      {isCallKnown(cpaCallData) ? (
        <View style={styles.call}>
          <CenterRow
            picture={<Image source={assetIndex.GoogleMeet} style={styles.logo} />}
            title={UPCOMING}
            text={getFormattedDateTime(cpaCallData.start_time, cpaCallData.end_time)}
            onPress={showCall}
          />
        </View>
      ) : null}
      <QuestionTypes navigation={navigation} items={items} />
      {sheet === 'year' ? (
        <SwitchYearOverlay appYear={appYear} onClose={closeSheet} actionRequiredCpaQueries={open} />
      ) : null}
      <ContactCPABottomSheet
        isVisible={sheet === 'contact'}
        handleClose={closeSheet}
        navigation={navigation}
        cpaCallData={cpaCallData}
        openCallInfoOverlay={() => navigation.navigate('CpaCenterCallStatus', { callStatusType })}
      />
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  year: { marginRight: 11 },
  call: { marginTop: 12 },
  logo: { width: 32, height: 32 },
});
