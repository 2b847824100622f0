/*
 * Opens the deletion with a warning about the data that will be lost and offers two ways on.
 * Keeping the data leaves the flow through the context's goBack, while going on opens the form for
 * the reason within the nested stack. Both buttons just log and navigate; no request to delete
 * starts here.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { useGoBack } from '@/kit/navigation/useGoBack';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { useAccountDeletionContext } from './AccountDeletionContext';
import type { AccountDeletionScreens } from './flow';

export const AccountDeleteScreen = () => {
  const navigation = useAppNavigation<AccountDeletionScreens>();
  const { logClick, goBack } = useAccountDeletionContext();
  // The device's back button takes the step of useGoBack, whereas the arrow in the header resets
  // to the home tab.
  useBackHandler(useGoBack());
  const keepData = () => {
    logClick('KeepMyDataAccountDeleteScreen', 'PRIMARY', 'Keep my data');
    // 'toProfile' ends at the More tab, by a reset that drops the screens of the deletion.
    goBack('toProfile');
  };
  const goOn = () => {
    logClick('DeleteAccountAccountDeleteScreen', 'SECONDARY', 'Delete account');
    // The form shares this screen's context, so a reason typed there is still filled in after a
    // step back to the warning and on again.
    navigation.navigate('UnsubscribeReason');
  };
  return (
    <VelmorScreen
      withBack
      onBackPress={() => goBack('toHome')}
      withoutLogo
      middleTitle="Delete account"
      buttonCase={BUTTON_GROUP.PRIMARY_SECONDARY}
      primaryButtonTitle="Keep my data"
      primaryButtonOnPress={keepData}
      secondaryButtonTitle="Delete account"
      secondaryButtonOnPress={goOn}
    >
      <View style={styles.content}>
        <Image source={assetIndex.DataLossWarning} style={styles.picture} />
        <Text
          type="H6"
          fontWeight="SemiBold"
          center
          accessibilityRole="header"
          level={2}
          style={styles.title}
        >
          You will lose all your data
        </Text>
        <Text center color={themeColor.silver}>
          You will lose your profile, deductions, linked expenses and any data associated with your
          account.
        </Text>
      </View>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { flexShrink: 1, width: 160, height: 160, resizeMode: 'contain' },
  title: { marginTop: 16, marginBottom: 8 },
});
