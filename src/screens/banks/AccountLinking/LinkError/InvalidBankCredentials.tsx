/*
 * Shows the page for a bank login that was not accepted: a card with two fixed checks and a last
 * row that offers handing in statements instead, above a footnote with the bank's name. The page
 * keeps no state. It passes the failure to useLinkErrorMoves, and each press and the back action
 * run through the moves it gets back, which report first and then navigate. The way around is a
 * link inside the card, so the screen itself needs only its primary button.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { shouldShowUploadStatementsFlow } from '@/platform/installedBuild';
import type { PlaidDropErrorParams } from '@/screens/banks/BankLinking/types';
import { TRY_ANOTHER } from './errorCopy';
import { useLinkErrorMoves } from './useLinkErrorMoves';

/**
 * Each text is also the React key of its row, so no two may be the same.
 */
const STEPS = [
  'Verify your login and password credentials on your financial institution website.',
  'Check your financial institution’s website for any special settings that allow access',
];

/**
 * A row draws a dividing line unless isLast is set. The mapped steps leave isLast out, which works
 * because the row with the alternative always follows them.
 */
const Row = ({ children, isLast }: { children: ReactNode; isLast?: boolean }) => (
  <View style={[styles.row, !isLast && styles.line]}>
    <Image source={assetIndex.tickMark} resizeMode="contain" style={styles.tick} />
    <View style={styles.rowContent}>{children}</View>
  </View>
);

/** The bank did not accept the login: what to check there, and what to do instead. */
export const InvalidBankCredentials = ({ failure }: { failure: PlaidDropErrorParams }) => {
  // Without this default, a failure that carries no bank name would print the word "undefined" in
  // the footnote.
  const { bankName = '' } = failure;
  // The second argument starts the name of each report from this page: a press on the upload link
  // is logged as invalidcredentials_upload.
  const moves = useLinkErrorMoves(failure, 'invalidcredentials');
  // Both branches give onPress the same arguments, so the link below need not know which one is in
  // force. Only the email branch has a lead; for uploads it is undefined and the row holds the
  // link alone.
  const alternative = shouldShowUploadStatementsFlow()
    ? { link: 'Upload PDF statements', onPress: moves.onPressUploadStatements }
    : {
        lead: 'Share statements via email,',
        link: 'Email your statement',
        onPress: moves.onPressEmailStatement,
      };
  // TRY_ANOTHER is passed on as well as shown, because the move compares its text with that
  // constant to report "tryanother" and not "connect".
  return (
    <VelmorScreen
      withoutLogo
      withBack
      onBackPress={moves.onPressBack}
      scrollableChildren
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle={TRY_ANOTHER}
      primaryButtonOnPress={() => moves.onPressConnectAnotherBank(TRY_ANOTHER)}
    >
      <Text fontWeight="SemiBold" fontSize={24} accessibilityRole="header" style={styles.heading}>
        Finding it difficult to connect your institution?
      </Text>
      <View style={styles.space}>
        <View style={styles.box}>
          <Text center fontWeight="SemiBold" style={styles.band}>
            Try these steps
          </Text>
          {STEPS.map((step) => (
            <Row key={step}>
              <Text color={themeColor.offWhite} style={styles.step}>
                {step}
              </Text>
            </Row>
          ))}
          <Row isLast>
            {alternative.lead ? (
              <Text color={themeColor.offWhite} style={styles.step}>
                {alternative.lead}
              </Text>
            ) : null}
            <Touchable
              accessibilityRole="link"
              hitSlop={12}
              onPress={() => alternative.onPress(alternative.link, CLICK_EVENT_TYPE.TERTIARY)}
            >
              <Text fontWeight="SemiBold" color={themeColor.velmorGreen} style={styles.link}>
                {alternative.link}
              </Text>
            </Touchable>
          </Row>
        </View>
        <Text center fontSize={14} color={themeColor.silver} style={styles.footnote}>
          {`Connect another institution for now to experience A.I. & link ${bankName} later on from the App`}
        </Text>
      </View>
    </VelmorScreen>
  );
};

/**
 * The band repeats the box's radius of 10 on its top corners, so its fill does not stick out past
 * the rounded border. In rowContent, flex-start keeps the link as wide as its text instead of
 * stretching it over the row.
 */
const styles = StyleSheet.create({
  heading: { marginTop: 20, lineHeight: 28 },
  space: { flexGrow: 1, justifyContent: 'center', paddingVertical: 20 },
  box: {
    borderWidth: 1,
    borderRadius: 10,
    borderColor: themeColor.black70,
    backgroundColor: themeColor.black,
  },
  band: {
    marginBottom: 16,
    paddingVertical: 12,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: themeColor.black80,
  },
  row: { flexDirection: 'row', gap: 12, marginHorizontal: 16, marginBottom: 16 },
  line: { paddingBottom: 16, borderBottomWidth: 1, borderBottomColor: themeColor.black80 },
  tick: { width: 13, height: 13, marginTop: 5, tintColor: themeColor.velmorGreen },
  rowContent: { flex: 1, alignItems: 'flex-start' },
  step: { lineHeight: 22 },
  link: { lineHeight: 22, textDecorationLine: 'underline' },
  footnote: { marginTop: 20, lineHeight: 20 },
});
