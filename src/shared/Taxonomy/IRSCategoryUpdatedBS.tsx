/*
 * Bottom sheet with a fixed notice that the IRS categories were upgraded and that the user has
 * nothing to do. It takes no content from outside and changes no data; the caller just shows it
 * and hears when it closes.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { SheetCloseButton } from './SheetCloseButton';

/**
 * Visibility lives with the caller. Whether the notice was already seen is not remembered here, so
 * showing it once is up to the caller, for example from within onClose.
 */
type Props = { isVisible: boolean; onClose: () => void };

export const IRSCategoryUpdatedBS = ({ isVisible, onClose }: Props) => (
  <DynamicBottomSheet
    isVisible={isVisible}
    onClose={onClose}
    portalName="IRSCategoryUpdatedBS"
    logEvent={{ shortDesc: 'IRSCategoryUpdatedBS' }}
  >
    <View style={noticeStyles.column}>
      <Image
        source={assetIndex.ExpensesCompleted}
        resizeMode="contain"
        style={noticeStyles.picture}
      />
      <Text type="L" fontWeight="SemiBold" center accessibilityRole="header">
        Your experience just got better
      </Text>
      <Text type="BASE" center color={themeColor.offWhite}>
        {
          'Our IRS categories have gotten an upgrade, making it easier for you to assign the right categories.\n\nP.S. You don’t need to do anything.'
        }
      </Text>
    </View>
    <SheetCloseButton title="Got it" />
  </DynamicBottomSheet>
);

const noticeStyles = StyleSheet.create({
  column: { gap: 16, marginBottom: 24 },
  picture: { width: '100%', height: 180 },
});
