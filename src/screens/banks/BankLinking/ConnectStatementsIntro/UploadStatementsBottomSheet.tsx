/*
 * Shows a bottom sheet that puts linking accounts first and uploading PDF statements second. Its
 * opening is tracked once, and each button gets a handler built from its label, click type and
 * move. A press on a button and a sheet that closes by itself both end in the owner's onClose.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE, type ClickEventType } from '@/constants/events';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton, TertiaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent, trackDrawerOpen } from '@/services/analytics/events';
import type { StatementsSheetProps } from './EmailStatementBottomSheet';

/**
 * Used as the drawer's event, as the screen of its clicks and as the stem of their event,
 * PF2DrawerPDFSelect_next; a change here alters all three.
 */
const NAME = 'PF2DrawerPDFSelect';
const CONNECT = 'Connect your accounts';
const UPLOAD = 'Upload PDF statements';

export const UploadStatementsBottomSheet = ({ onClose, moves }: StatementsSheetProps) => {
  // The sheet is visible from its first render, so one run per mount counts one opening.
  useEffect(() => trackDrawerOpen({ short_desc: NAME }), []);

  // Called while rendering, so it returns the press handler instead of acting at once.
  const leaveBy = (text: string, type: ClickEventType, move: () => void) => () => {
    logClickEvent({ short_desc: `${NAME}_next`, text, type, screen: NAME });
    move();
    onClose();
  };

  return (
    <DynamicBottomSheet
      isVisible
      portalName="uploadStatementsBottomSheet"
      onChange={(isOpen) => {
        // Opening is reported here too and must not reach the owner as a close.
        if (!isOpen) onClose();
      }}
    >
      <Image
        source={assetIndex.creditCardIllustration}
        resizeMode="contain"
        style={styles.picture}
      />
      <Text type="L" fontWeight="SemiBold" center accessibilityRole="header" style={styles.heading}>
        {'98% of users prefer connecting\n their bank accounts'}
      </Text>
      <Text type="BASE" center color={themeColor.silver} style={styles.reason}>
        We use Plaid, which is the trusted choice of 200 million users & 12,000+ financial
        institutions worldwide
      </Text>
      <View style={styles.buttons}>
        <PrimaryButton
          title={CONNECT}
          onPress={leaveBy(CONNECT, CLICK_EVENT_TYPE.PRIMARY, moves.linkAccounts)}
        />
        <TertiaryButton
          title={UPLOAD}
          onPress={leaveBy(UPLOAD, CLICK_EVENT_TYPE.TERTIARY, moves.uploadStatements)}
        />
      </View>
    </DynamicBottomSheet>
  );
};

const styles = StyleSheet.create({
  picture: { width: '100%', height: 150 },
  heading: { marginTop: 20 },
  reason: { marginTop: 8 },
  buttons: { marginTop: 30, gap: 8 },
});
