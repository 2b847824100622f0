/*
 * Asks for the last yes in a bottom sheet, once the reason has been sent. Yes runs deleteAccount
 * of the context, which closes the sheet itself and shows the loading overlay. Keeping the account
 * closes the sheet and leaves for the More tab, while dismissing it returns to the form with the
 * reason still there.
 */
import { StyleSheet } from 'react-native';
import { BottomContainer, BUTTON_GROUP } from '@/kit/BottomContainer';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { useAccountDeletionContext } from '../AccountDeletionContext';

/**
 * Visibility comes as a prop because the stack combines the drawer's flag with the focus of the
 * screen.
 */
export const ConfirmDeleteDrawer = ({ isVisible }: { isVisible: boolean }) => {
  const { setIsConfirmDeleteDrawer, logClick, goBack, deleteAccount } = useAccountDeletionContext();
  const keepAccount = () => {
    logClick('KeepMyAccountConfirmDeleteDrawer', 'SECONDARY', 'Keep my account');
    // goBack does not touch this flag, so it is cleared here before leaving.
    setIsConfirmDeleteDrawer(false);
    goBack('toProfile');
  };
  return (
    <DynamicBottomSheet
      isVisible={isVisible}
      portalName="CONFIRM_DELETE"
      onClose={() => setIsConfirmDeleteDrawer(false)}
    >
      <Text type="L" fontWeight="SemiBold" accessibilityRole="header" level={2}>
        Do you wish to continue?
      </Text>
      <Text color={themeColor.offWhite} style={styles.text}>
        Velmor will delete your profile, linked bank accounts, deductions and tax reports associated
        with this account.
      </Text>
      <BottomContainer
        buttonCase={BUTTON_GROUP.PRIMARY_SECONDARY}
        primaryButton={{ title: 'Yes, delete my account', onPress: deleteAccount }}
        secondaryButton={{ title: 'Keep my account', onPress: keepAccount }}
        bottomContainerStyle={styles.buttons}
      />
    </DynamicBottomSheet>
  );
};

const styles = StyleSheet.create({
  text: { marginTop: 8, marginBottom: 28 },
  buttons: { marginHorizontal: 0 },
});
