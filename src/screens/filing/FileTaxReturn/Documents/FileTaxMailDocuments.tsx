/*
 * Loads the filing data of the app's year and lists the documents it requires. One query feeds the
 * list, the view event and the loading overlay; a failure ends in a notice. The deadline reminder
 * is mounted once loading is over, and the menu in the header offers the call with the
 * accountants. "Got it" simply goes back to where the user came from.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useQuery } from '@/kit/hooks';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { ScreenScroll, VelmorScreen } from '@/kit/VelmorScreen';
import { logInfoEvent } from '@/services/analytics/events';
import { getTaxFilingData } from '@/services/api/taxEngine';
import { notifyError } from '@/services/notices';
import { FILE_TAX_NAV_HEADER_TEXT } from '../data/vocabulary';
import { useFileTaxReturnContext } from '../FileTaxReturnContext';
import type { StepProps } from '../flow';
import { DeadlineReminder } from './DeadlineReminder';
import { MenuBar } from './MenuBar';

/** What to get ready for the upload. */
export const FileTaxMailDocuments = ({ navigation, route }: StepProps<'FileTaxMailDocuments'>) => {
  const { appYear } = useFileTaxReturnContext();
  // Compared with true because the parameters may be missing; without them the visit counts as
  // coming from the completed profile.
  const isFromStatus = route.params?.formFileTaxStatusScreen === true;
  const { data, error, isLoading } = useQuery({
    queryFn: () => getTaxFilingData({ app_year: appYear }),
  });
  // Empty while loading, after a failure, or when the answer names no documents, so the list can
  // be drawn in each of these cases.
  const documents = data?.required_docs ?? [];

  // The view is logged with the answer rather than on mount, since the event carries the required
  // documents. If new data arrives, it is logged again.
  useEffect(() => {
    if (!data) return;
    logInfoEvent({
      short_desc: 'screen_view',
      screen: 'TaxFilingDocumentsRequired',
      extraParams: {
        EntryPoints: isFromStatus ? 'TaxFilingStatus' : 'TaxFilingProfileComplete',
        DocumentsRequired: data.required_docs,
      },
    });
  }, [data, isFromStatus]);
  // Done in an effect so that the notice is raised once for an error and not with each render that
  // still holds it.
  useEffect(() => {
    if (!error) return;
    notifyError('Your documents could not be loaded. Please try again.');
  }, [error]);

  // The reminder waits for the end of loading, so its own delay of 500 ms starts when the list can
  // be seen. Rows use the document's name as their key, so a name must not occur twice. The first
  // row has no line above it, since the list's own border is there.
  return (
    <VelmorScreen
      withBack
      withoutLogo
      screen="FileTaxMailDocuments"
      middleTitle={FILE_TAX_NAV_HEADER_TEXT}
      rightCta={<MenuBar navigation={navigation} currentScreen="FileTaxMailDocuments" />}
      overlayProps={{ isVisible: isLoading, overlayType: OVERLAY_TYPE.LOADING }}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Got it"
      primaryButtonOnPress={() => navigation.goBack()}
    >
      <View style={styles.texts}>
        <Text fontSize={24} fontWeight="SemiBold" center accessibilityRole="header">
          {`Documents required for your ${appYear} tax filing`}
        </Text>
        <Text center color={themeColor.silver}>
          Get these documents ready for upload
        </Text>
      </View>
      <ScreenScroll style={styles.list}>
        {documents.map((name, place) => (
          <View key={name} style={[styles.row, place > 0 && styles.ruled]}>
            <Icon type="DOCUMENT" color={themeColor.velmorGreen} />
            <Text style={styles.name}>{name}</Text>
          </View>
        ))}
      </ScreenScroll>
      {isLoading ? null : <DeadlineReminder />}
    </VelmorScreen>
  );
};

/**
 * The list takes no more height than its rows need, yet may shrink, which leaves a long one to
 * scroll between the heading and the button.
 */
const styles = StyleSheet.create({
  texts: { gap: 8, marginVertical: 24 },
  list: {
    flexGrow: 0,
    flexShrink: 1,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: themeColor.black60,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  ruled: { borderTopWidth: 1, borderColor: themeColor.black80 },
  name: { flex: 1 },
});
