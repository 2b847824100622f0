/*
 * Lists the statements that ended with an error and offers to upload again or to connect accounts
 * instead. The failed statements are read from the store once, and their error codes choose the
 * wording of the screen, the text in each row and the name under which views and clicks are
 * logged. Both ways on are events for the levels machine, and there is no way back.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { StatementErrorCode, StatementStatus } from '@/constants/taxProfileVocabulary';
import { useLevelsSubscriber } from '@/flows/levels';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler, usePictureHeight } from '@/kit/hooks';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { fetchPlaidLinkTokenIfNeeded } from '@/services/actions/linkToken';
import { logClickEvent, trackScreenOpen } from '@/services/analytics/events';
import { dispatch, getState } from '@/store/storeRef';
import { errorCodeToErrorCopyMap } from './upload/constants';

/**
 * Tells the receiver of either event where the user came from: as prevScreen when uploading again,
 * as invokeKey and prevState when connecting.
 */
const NAME = 'UploadStatementsErrored';
const CONNECT = 'Connect your accounts instead';
/**
 * The fields of a set belong together. The view is both the name of the screen opening and the
 * prefix of the clicks, as in UploadPDFGenError_upload.
 */
const GENERIC = {
  heading: 'A.I. was unable to fetch\n transactions from the\n uploaded PDFs',
  upload: 'Upload another statement',
  view: 'UploadPDFGenError',
};
const SPECIFIC = {
  heading: 'A.I. found errors with the\n uploaded PDFs',
  upload: 'Upload corrected statements',
  view: 'UploadPDFSpecError',
};

export const UploadStatementsErrored = () => {
  const { send } = useLevelsSubscriber();
  // The initializer runs only for the first render and doesn't subscribe to the store. The rows,
  // the wording and the logged codes thus stay the same while the screen is mounted, even when the
  // statements in the store change.
  const [errored] = useState(() =>
    getState().uploadStatements.statements.filter(({ status }) => status === StatementStatus.ERROR),
  );
  const height = usePictureHeight(160, 420);
  // One entry for each failed statement, with duplicates and missing codes kept; both clicks log
  // this list.
  const error_codes = errored.map(({ error_code }) => error_code);
  // A single specific code is enough for the specific wording: a missing code beside GENERIC_ERROR
  // stays generic, but one other code among them makes it SPECIFIC. An empty list also counts as
  // generic, since every is true for it.
  const isGeneric = error_codes.every((code) => !code || code === StatementErrorCode.GENERIC_ERROR);
  const { heading, upload, view } = isGeneric ? GENERIC : SPECIFIC;
  // Runs once on mount, so the token is requested before the user chooses to connect. The void
  // matters: an effect may return only a cleanup function, not the result of dispatch.
  useEffect(() => void dispatch(fetchPlaidLinkTokenIfNeeded()), []);
  useFocusEffect(useCallback(() => trackScreenOpen(view), [view]));
  // What lies below has been passed; going back there would leave its buttons without effect.
  useBackHandler();

  // The heading and subHeading are meant for the upload screen and are the same for both wordings.
  const uploadAgain = () => {
    const type = CLICK_EVENT_TYPE.PRIMARY;
    logClickEvent({
      short_desc: `${view}_upload`,
      text: upload,
      type,
      extraParams: { error_codes },
    });
    send('UPLOAD_STATEMENTS', {
      prevScreen: NAME,
      heading: 'Upload corrected statements',
      subHeading: 'To fix all the errors',
    });
  };
  // The click is logged before the event, which may take the user off this screen.
  const connect = () => {
    const type = CLICK_EVENT_TYPE.SECONDARY;
    const short_desc = `${view}_connect`;
    logClickEvent({ short_desc, text: CONNECT, type, extraParams: { error_codes } });
    send('NEXT', { invokeKey: NAME, prevState: NAME });
  };
  return (
    <VelmorScreen
      withoutLogo
      withBack={false}
      useNewBackground
      scrollableChildren
      wrapperStyles={styles.content}
      buttonCase={BUTTON_GROUP.PRIMARY_SECONDARY}
      primaryButtonTitle={upload}
      primaryButtonOnPress={uploadAgain}
      secondaryButtonTitle={CONNECT}
      secondaryButtonOnPress={connect}
    >
      <Image
        source={assetIndex.folderWithErrorIcon}
        resizeMode="contain"
        style={[styles.picture, { height }]}
      />
      <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header">
        {heading}
      </Text>
      <View style={styles.panel}>
        <Text type="XS" fontWeight="SemiBold" color={themeColor.silver} style={styles.title}>
          statements with errors
        </Text>
        {errored.map(({ id, name, error_code }) => (
          <View key={id} style={styles.row}>
            <Icon type="DOCUMENT" color={themeColor.silver} />
            <View style={styles.texts}>
              <Text numberOfLines={1}>{name}</Text>
              <Text type="S" color={themeColor.errorRed}>
                {errorCodeToErrorCopyMap[error_code || StatementErrorCode.GENERIC_ERROR]}
              </Text>
            </View>
          </View>
        ))}
      </View>
    </VelmorScreen>
  );
};

/**
 * The flex on texts bounds their width, so a long file name is cut to its one line instead of
 * running out of the row.
 */
const styles = StyleSheet.create({
  content: { gap: 20, paddingBottom: 16 },
  picture: { width: '100%' },
  panel: { padding: 16, gap: 16, borderRadius: 12, backgroundColor: themeColor.black90 },
  title: { textTransform: 'uppercase', letterSpacing: 0.7 },
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 4 },
});
