/*
 * Presents the CPA report and lets the user request it. The request consists of posting a visit of
 * the countdown screen; when that has succeeded, the report's data is fetched and the countdown
 * takes the place of this screen. The steps must keep this order, since the countdown relies on a
 * report that has been requested.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { VISITED_SCREEN_NAMES_IN_BACKEND } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { usePictureHeight, useWhenInFront } from '@/kit/hooks';
import type { ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { postUserVisitedScreenAction } from '@/services/actions/appData';
import { fetchCpaReportData } from '@/services/actions/cpaReport';
import { notify, notifyError } from '@/services/notices';
import { dispatch, getState } from '@/store/storeRef';
import { CPAReportIntroPoints } from './components/CPAReportIntroPoints';
import { CurvedDrawerLine } from './components/CurvedDrawerLine';
import { Ribbon } from './components/Ribbon';

/**
 * The name of the countdown screen, not of this one: posting it is what requests the report.
 */
const { CPA_REPORT_TIMER } = VISITED_SCREEN_NAMES_IN_BACKEND;

export const CpaReportIntroduction = ({
  navigation,
}: ScreenProps<'CpaReport.CpaReportIntroduction'>) => {
  const whenInFront = useWhenInFront();
  const height = usePictureHeight(200, 360);
  /** The CPA team begins when the backend hears of this visit. */
  const handleRequestCpaReport = async () => {
    // Awaited because the check below reads what this action leaves in the store.
    await dispatch(postUserVisitedScreenAction(CPA_REPORT_TIMER));
    // Success is read from the store: the name is in the set of visited screens only if the
    // backend was told. The state is fetched anew here, as a value taken at render would date from
    // before the request.
    if (!getState().userVisitedScreens.data.has(CPA_REPORT_TIMER)) {
      notifyError('Your report could not be requested. Please try again.');
      // Leaves the user on this screen, where the button can be pressed again.
      return;
    }
    // Has no check of its own: if the fetch fails, the report was requested all the same, and the
    // countdown screen shows the error from the load status. The year is read at this moment,
    // after the wait, and not at render.
    await dispatch(fetchCpaReportData({ appYear: getState().appYear }));
    // Whoever goes back from there must not find the request offered again.
    whenInFront(
      () => navigation.replace('CpaReport.CpaReportCounter'),
      () => notify({ message: 'Your CPA report was requested.' }),
    );
  };

  return (
    <VelmorScreen
      withBack
      withoutLogo
      useNewBackground
      scrollableChildren
      viewContainerStyle={styles.ground}
      containerStyle={styles.content}
      childrenWrapperProps={{ style: styles.scroll }}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Request CPA report"
      primaryButtonOnPress={handleRequestCpaReport}
      primaryLogEvent={{ shortDesc: 'CPAReportRequest' }}
    >
      <View style={styles.top}>
        <Image
          source={assetIndex.CPAReport}
          resizeMode="contain"
          style={[styles.picture, { height }]}
        />
        <CurvedDrawerLine />
      </View>
      <View style={styles.panel}>
        <Ribbon
          text="INTRODUCING"
          textColor={themeColor.offBlack}
          gradientColors={[themeColor.velmorGreen, themeColor.velmorYellow]}
        />
        <Text type="H6" fontWeight="ExtraBold" center accessibilityRole="header">
          CPA report
        </Text>
        <Text type="BASE" center>
          {'Discover tax-saving strategies\npersonalized just for you'}
        </Text>
        <CPAReportIntroPoints />
      </View>
    </VelmorScreen>
  );
};

/**
 * The zero margins and paddings let the coloured areas reach the sides of the screen; the panel
 * sets its own padding for the text.
 */
const styles = StyleSheet.create({
  // The panel reaches down to the edge.
  ground: { backgroundColor: themeColor.offBlack },
  top: { backgroundColor: themeColor.onbRevampBgColor },
  content: { marginHorizontal: 0 },
  scroll: { marginHorizontal: 0, paddingHorizontal: 0 },
  picture: { alignSelf: 'center', width: 200, marginVertical: 16 },
  panel: {
    flexGrow: 1,
    gap: 8,
    paddingTop: 16,
    paddingHorizontal: 16,
    backgroundColor: themeColor.offBlack,
  },
});
