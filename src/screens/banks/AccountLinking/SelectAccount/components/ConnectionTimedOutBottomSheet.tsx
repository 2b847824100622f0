/*
 * Lays a drawer over the screen once the connection to a bank has expired, with a single button to
 * connect again. Its opening is logged on mount and the press is logged before onConnect runs. It
 * has no closing of its own and goes away when the owner stops rendering it.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { PrimaryButton } from '@/kit/Buttons';
import { GradientText } from '@/kit/GradientText';
import { BottomDrawer } from '@/kit/StepControls';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent, trackDrawerOpen } from '@/services/analytics/events';

const SCREEN = 'ConnectionTimedOutBottomSheet';
const LABEL = 'Finish set up';
/**
 * Used for the title and for the logged text, so the log says what the user read.
 */
const BUTTON = 'Connect your account';

/**
 * Without a name the heading reads "Your connection to bank has timed out".
 */
type Props = { bankName?: string; onConnect: () => void };

/** Nothing can be chosen until the bank is connected again, so it stays in front of the screen. */
export const ConnectionTimedOutBottomSheet = ({ bankName = 'bank', onConnect }: Props) => {
  useEffect(() => {
    trackDrawerOpen({ short_desc: SCREEN });
  }, []);
  // The backdrop fills its parent but takes no touches itself, so a tap beside the drawer reaches
  // the screen behind, while the drawer and its button still respond.
  return (
    <View style={[StyleSheet.absoluteFill, styles.backdrop]}>
      <BottomDrawer snapPoints={['CONTENT_HEIGHT']} index={0}>
        <View style={styles.content}>
          <Image source={assetIndex.bankWarning} resizeMode="contain" style={styles.picture} />
          <GradientText
            type="XS"
            center
            gradientColors={[themeColor.velmorGreen, themeColor.velmorYellow]}
            alternateColor={themeColor.velmorGreen}
          >
            {LABEL}
          </GradientText>
          <Text type="L" fontWeight="SemiBold" center accessibilityRole="header">
            {`Your connection to ${bankName} has timed out`}
          </Text>
          <Text center color={themeColor.silver} style={styles.text}>
            Re-connect the account to find all your deductions
          </Text>
          <PrimaryButton
            title={BUTTON}
            onPress={() => {
              logClickEvent({
                short_desc: 'ConnectionTimedOutPrimaryClick',
                text: BUTTON,
                type: CLICK_EVENT_TYPE.PRIMARY,
                screen: SCREEN,
              });
              // Comes after the log because it leads away from this screen.
              onConnect();
            }}
          />
        </View>
      </BottomDrawer>
    </View>
  );
};

/**
 * B3 is an alpha of 179 out of 255, about 70 percent, appended to the colour, which therefore has
 * to be a six-digit hex string.
 */
const styles = StyleSheet.create({
  // The arrow behind it is the only way out on a phone without a back key.
  backdrop: { backgroundColor: `${themeColor.onbRevampBgColor}B3`, pointerEvents: 'box-none' },
  content: { padding: 16, gap: 8 },
  picture: { width: 120, height: 120, alignSelf: 'center', marginBottom: 8 },
  text: { marginBottom: 16, lineHeight: 24 },
});
