/*
 * Asks for confirmation before an account is unlinked. Nothing is unlinked here: a yes closes the
 * sheet and opens the UnlinkingReason screen with the account as its param, while a no just closes
 * the sheet. The parent mounts it open and hears through onChange when that changes.
 */
import { useContext } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import { BottomSheetContext, DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import type { AppNavigation } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type ContentProps = { account: LinkedAccount; navigation: Pick<AppNavigation, 'navigate'> };

/**
 * Has to be rendered inside DynamicBottomSheet: close comes from the context of the sheet, which
 * the component that renders the sheet cannot read itself.
 */
const Content = ({ account, navigation }: ContentProps) => {
  const { close } = useContext(BottomSheetContext);
  const askForReason = () => {
    // Closed before navigating, so that the sheet is not left open over the next screen.
    close?.();
    navigation.navigate('UnlinkingReason', { account });
  };
  return (
    <View style={styles.content}>
      <Image source={assetIndex.unlinkLogo} style={styles.picture} alt="" />
      <Text type="L" fontWeight="SemiBold" center accessibilityRole="header" level={2}>
        Unlink account
      </Text>
      <Text center color={themeColor.silver}>
        Are you sure you want to unlink? Velmor will no longer be able to track expenses and find
        deductions.
      </Text>
      <View style={styles.buttons}>
        <PrimaryButton title="Yes, unlink" onPress={askForReason} />
        <SecondaryButton title="No, don't unlink" onPress={() => close?.()} />
      </View>
    </View>
  );
};

type Props = ContentProps & { onChange: (isOpen: boolean) => void };

export const UnlinkCardOverlay = ({ onChange, ...content }: Props) => (
  <DynamicBottomSheet isVisible accessibilityLabel="Unlink account" onChange={onChange}>
    <Content {...content} />
  </DynamicBottomSheet>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16 },
  picture: { width: 48, height: 48 },
  buttons: { alignSelf: 'stretch', gap: 16, marginTop: 8 },
});
