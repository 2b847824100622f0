/*
 * Puts the question about notifications on screen as a picture, two texts and two buttons, and
 * leaves every decision to useAllowNotifications. The primary button runs the permission request,
 * while the tertiary one and the back press go straight to the hook's navigation callbacks. The
 * component keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { useAllowNotifications } from './useAllowNotifications';

/** Asks for notifications before the long wait for the expenses. */
export const AllowNotificationsFC = () => {
  // Both buttons end in moveForward: "Maybe later" calls it directly, "Allow notifications" after
  // the system or the settings have been asked. A refusal therefore never holds onboarding up.
  const { moveForward, onBackPress, requestPermissionAndNavigate } = useAllowNotifications();
  return (
    <VelmorScreen
      withoutLogo
      withBack
      onBackPress={onBackPress}
      useNewBackground
      buttonCase={BUTTON_GROUP.PRIMARY_TERTIARY}
      primaryButtonTitle="Allow notifications"
      primaryButtonOnPress={requestPermissionAndNavigate}
      tertiaryButtonTitle="Maybe later"
      tertiaryButtonOnPress={moveForward}
    >
      <View style={styles.picture}>
        <assetIndex.TaxCards />
      </View>
      <View style={styles.texts}>
        <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header">
          Don’t miss out on important tax updates
        </Text>
        <Text type="BASE" center color={themeColor.silver}>
          {'Let us notify you when there is an\nimportant tax update'}
        </Text>
      </View>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // Narrow enough for two even lines.
  texts: { minHeight: '30%', maxWidth: 300, alignSelf: 'center', gap: 12, paddingBottom: 16 },
});
