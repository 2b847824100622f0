/*
 * Introduces the PDF upload with a picture and numbered steps before the user goes on to it. Both
 * ways out are events for the levels machine: NEXT names this screen as prevScreen, and going back
 * sends the event that belongs to the opener in the route params. The steps are drawn from one
 * array, whose order gives the numbers and the line that joins them.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { useLevelsSubscriber } from '@/flows/levels';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler, usePictureHeight } from '@/kit/hooks';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { getPrevScreenEvent, type Opener } from '@/services/actions/levelsNavigation';
import { logClickEvent } from '@/services/analytics/events';
import { useReportWhenOnboarded } from './upload/useUploadStatements';

/**
 * The text of a step is also its React key, so no two may be alike. The “2” in the heading is
 * fixed text and has to change together with the number of entries.
 */
const stepsToUpload = [
  {
    text: 'Login & download from bank',
    subText: 'Download your bank statements as PDF by logging in to online banking',
  },
  {
    text: 'Upload statements on Velmor',
    subText: 'Upload your personal & business bank statements to claim all deductions',
  },
];

export const UploadStatementSteps = ({
  route,
}: {
  route: { params?: { prevScreen?: Opener } };
}) => {
  const { send } = useLevelsSubscriber();
  // The style sets only the width, so the height has to come from here; resizeMode contain then
  // fits the whole icon into that box without cropping it.
  const height = usePictureHeight(160, 400);
  useReportWhenOnboarded();
  // Shared by the header arrow and the back handler, so both log the same click before the event
  // that may leave the screen.
  const goBack = () => {
    logClickEvent({ short_desc: 'UploadPDFIntro_back', text: '', type: CLICK_EVENT_TYPE.BACK });
    // Without an opener this sends BACK_TO_CONNECTSTATEMENTSINTRO.
    send(getPrevScreenEvent(route.params?.prevScreen ?? 'ConnectStatementsIntro'), { merge: true });
  };
  useBackHandler(goBack);
  // With two steps, index 0 is labelled 1 and gets a path because 0 < 1; index 1 is labelled 2 and
  // gets none, so the line ends at the last circle.
  return (
    <VelmorScreen
      withBack
      withoutLogo
      useNewBackground
      scrollableChildren
      middleTitle="Upload statements"
      onBackPress={goBack}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Next"
      primaryLogEvent={{ shortDesc: 'UploadPDFIntro_next' }}
      primaryButtonOnPress={() => send('NEXT', { prevScreen: 'UploadStatementSteps' })}
    >
      <View style={styles.panel}>
        <Image
          source={assetIndex.pdfFileIcon}
          resizeMode="contain"
          style={[styles.picture, { height }]}
        />
        <Text type="L" fontWeight="SemiBold" center accessibilityRole="header">
          2 simple steps to upload your statements
        </Text>
        <View style={styles.divider} />
        {stepsToUpload.map(({ text, subText }, index) => (
          <View key={text} style={styles.step}>
            <View style={styles.side}>
              <View style={styles.circle}>
                <Text type="S" fontWeight="SemiBold">
                  {index + 1}
                </Text>
              </View>
              {index < stepsToUpload.length - 1 ? <View style={styles.path} /> : null}
            </View>
            <View style={styles.texts}>
              <Text type="BASE" fontWeight="SemiBold">
                {text}
              </Text>
              <Text type="S" color={themeColor.silver}>
                {subText}
              </Text>
            </View>
          </View>
        ))}
      </View>
    </VelmorScreen>
  );
};

/**
 * A row stretches its children, so the side column is as tall as the texts and the path fills what
 * the 28 high circle leaves. The space between steps is padding within texts for that reason: as a
 * margin on the step it would leave a gap in the line. A radius of 14, half of 28, makes the
 * circle round.
 */
const styles = StyleSheet.create({
  panel: { marginTop: 8, padding: 16, borderRadius: 12, backgroundColor: themeColor.black90 },
  picture: { width: '100%', marginBottom: 16 },
  divider: { height: 1, marginVertical: 20, backgroundColor: themeColor.black60 },
  step: { flexDirection: 'row', gap: 12 },
  side: { alignItems: 'center' },
  circle: {
    width: 28,
    height: 28,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: themeColor.silver,
    alignItems: 'center',
    justifyContent: 'center',
  },
  path: { flex: 1, width: 1, backgroundColor: themeColor.black60 },
  texts: { flex: 1, gap: 4, paddingTop: 2, paddingBottom: 24 },
});
