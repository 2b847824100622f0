/*
 * Shows a bottom sheet that offers emailing statements as the primary way on and linking a bank as
 * the tertiary one. Either button logs its click and then leaves through one shared exit, which
 * starts the move, tells the owner and closes the sheet. The content is a component of its own
 * because it reads the sheet's context, which it can do only when rendered inside the sheet.
 */
import { useContext } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BottomSheetContext, DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton, TertiaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import type { IntroMoves } from './useIntroMoves';

const SCREEN = 'EmailStatementBottomSheet';
/**
 * Each label is both the button's title and the text logged for its click, so the two stay equal.
 */
const EMAIL = 'Email statements';
const CONNECT = 'Connect bank statements';

export type StatementsSheetProps = { onClose: () => void; moves: IntroMoves };

const Content = ({ onClose, moves }: StatementsSheetProps) => {
  const { close } = useContext(BottomSheetContext);
  // The move comes first, then the owner is told, then the sheet closes itself; close is optional
  // and is skipped when the context has none.
  const leaveBy = (move: () => void) => {
    move();
    onClose();
    close?.();
  };

  const email = () => {
    logClickEvent({
      short_desc: 'PF2DrawerEmailSelect',
      text: EMAIL,
      type: CLICK_EVENT_TYPE.PRIMARY,
      screen: SCREEN,
    });
    leaveBy(moves.emailStatements);
  };

  const connect = () => {
    logClickEvent({
      short_desc: 'PF2DrawerPlaidSelect',
      text: CONNECT,
      type: CLICK_EVENT_TYPE.TERTIARY,
      screen: SCREEN,
    });
    leaveBy(moves.linkAccounts);
  };

  return (
    <>
      <Image source={assetIndex.emailStatementBanner} resizeMode="contain" style={styles.banner} />
      <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header">
        {'98% of users prefer\nconnecting bank\nstatements'}
      </Text>
      <Text center color={themeColor.silver} type="BASE" style={styles.reason}>
        {'We use Plaid, the trusted choice of\n'}
        <Text fontWeight="SemiBold" color={themeColor.silver}>
          200 million users & 12,000 financial institutions worldwide.
        </Text>
      </Text>
      <View style={styles.buttons}>
        <PrimaryButton title={EMAIL} onPress={email} />
        <TertiaryButton title={CONNECT} onPress={connect} />
      </View>
    </>
  );
};

/**
 * The sheet is visible for as long as it is rendered, so the owner hides it for good by no longer
 * rendering it after onClose.
 */
export const EmailStatementBottomSheet = (props: StatementsSheetProps) => (
  <DynamicBottomSheet isVisible onClose={props.onClose}>
    <Content {...props} />
  </DynamicBottomSheet>
);

const styles = StyleSheet.create({
  banner: { width: 116, height: 127, alignSelf: 'center' },
  reason: { marginTop: 8 },
  buttons: { marginTop: 30, gap: 8 },
});
