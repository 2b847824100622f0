/*
 * Covers the home with an offer to file last year's taxes, showing the deadline and the selling
 * points. On mount it logs the opening and records the showing twice, as a flag in the app state
 * and as a persisted count; the hook that decides on the invitation reads both to limit repeats.
 * The user leaves either by closing, which is logged, or by starting, which closes first and moves
 * on after the slide.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useContext, useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { getDateFromYYYYMMDD } from '@/constants/helpers/dates';
import { getExtendedDeadlineOf } from '@/constants/helpers/taxDeadlines';
import { TAX_FILING_END_DATE } from '@/constants/taxProfileVocabulary';
import { APP_PREV_YEAR } from '@/constants/years';
import { BUTTON_TO_EDGE } from '@/kit/BottomContainer';
import { PrimaryButton, Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { BackAwareModal } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent, trackDrawerOpen } from '@/services/analytics/events';
import { isFilingExtended } from '@/store/selectors/filing';
import { setFileTaxHomeScreenIntroShown } from '@/store/slices/app';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch, getState } from '@/store/storeRef';
import { SellingPoints } from './SellingPoints';

type Props = { visible: boolean; onClose: () => void; onButtonPress: () => void };

const SCREEN = 'FileTaxHomeIntervention';
/** The next screen opens when this one has slid away. */
const CLOSING_MS = 500;
const { fileTaxHomeScreenIntroShownCount: COUNT } = PERSIST_REDUX_PATHS;
const GLOW = [themeColor.velmorGreen20, themeColor.black] as const;
const LOG = { shortDesc: 'file_tax_start_popup', screen: SCREEN };

/**
 * Takes the extended deadline if the filing is extended and the regular one otherwise. The state
 * is read at render time without a subscription, so a later change shows with the next render.
 */
const getDeadline = () => {
  const day = isFilingExtended(getState())
    ? getExtendedDeadlineOf(APP_PREV_YEAR)
    : getDateFromYYYYMMDD(TAX_FILING_END_DATE);
  return day.toLocaleDateString('en-US', { month: 'long', day: 'numeric', year: 'numeric' });
};

/** Offers to file last year's taxes. Each mount counts as one showing. */
export const FileTaxIntroOverlay = ({ visible, onClose, onButtonPress }: Props) => {
  // The context is read directly because it gives null without a provider, where the library's own
  // hook would throw. The top padding is then left out and the bottom one is just BUTTON_TO_EDGE.
  const insets = useContext(SafeAreaInsetsContext);
  const room = { paddingTop: insets?.top, paddingBottom: (insets?.bottom ?? 0) + BUTTON_TO_EDGE };
  // Tied to the mount and not to visible, so the owner should mount the overlay only when it is to
  // be seen.
  useEffect(() => {
    trackDrawerOpen({ short_desc: 'file_tax_home_intervention' });
    dispatch(setFileTaxHomeScreenIntroShown());
    // The count is read at this moment, so it builds on the latest value; a user without one goes
    // from 0 to 1.
    dispatch(savePersistedData(COUNT, (getState().persistedUserData[COUNT] ?? 0) + 1));
  }, []);
  // Serves both the cross and the system's request to close, such as the Android back button, so
  // both log the same event.
  const close = () => {
    logClickEvent({
      short_desc: 'x_button_file_tax_intro_popup',
      type: CLICK_EVENT_TYPE.IMAGE,
      text: '',
      screen: SCREEN,
    });
    onClose();
  };
  // Starting logs its own event through the button and skips the one for closing.
  const start = () => {
    onClose();
    // The timer is not tied to the component: onClose may unmount the overlay, and onButtonPress
    // still has to run afterwards.
    setTimeout(onButtonPress, CLOSING_MS);
  };
  return (
    <BackAwareModal visible={visible} animationType="slide" onRequestClose={close}>
      <View style={styles.screen}>
        <LinearGradient colors={GLOW} style={styles.glow} />
        <View style={[styles.content, room]}>
          <Touchable accessibilityLabel="Close" hitSlop={12} onPress={close} style={styles.close}>
            <Icon type={Icon.TYPE.CROSS_FILLED} color={themeColor.white} />
          </Touchable>
          <Text type="H6" fontWeight="Bold" center accessibilityRole="header">
            File your taxes
          </Text>
          <View style={styles.middle}>
            <Image source={assetIndex.taxDeadline} resizeMode="contain" style={styles.picture} />
            <LinearGradient
              colors={[themeColor.velmorGreen20, themeColor.darkGreen]}
              style={styles.deadline}
            >
              <Text type="BASE" center>
                IRS deadline:{' '}
                <Text type="BASE" fontWeight="Bold" color={themeColor.velmorGreen}>
                  {getDeadline()}
                </Text>
              </Text>
            </LinearGradient>
          </View>
          <SellingPoints />
          <PrimaryButton title="Start filing taxes" logEvent={LOG} onPress={start} />
        </View>
      </View>
    </BackAwareModal>
  );
};

/**
 * The glow lies outside the layout and is drawn first, so the content sits on top of it. The
 * picture may shrink, which leaves room for the button on low screens.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColor.black },
  glow: { position: 'absolute', top: 0, left: 0, right: 0, height: 160 },
  content: { flex: 1, paddingHorizontal: 16 },
  close: { alignSelf: 'flex-start', marginVertical: 16 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  picture: { width: 216, height: 216, flexShrink: 1 },
  deadline: { paddingVertical: 12, paddingHorizontal: 20, borderRadius: 12 },
});
