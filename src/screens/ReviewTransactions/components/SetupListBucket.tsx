/*
 * Shows a full page with the number of transactions found, a picture and a request to check them
 * with care. It holds no state and does not move on by itself: its one button calls onStart, and
 * the parent then swaps the page for the list.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BUTTON_GROUP } from '@/common/BottomContainer';
import { Text } from '@/common/Text';
import { VelmorScreen } from '@/common/VelmorScreen';

/**
 * The count is printed as it comes, with no case for zero, so the caller has to deal with an empty
 * list before showing this page.
 */
type Props = { count: number; isDeduction: boolean; onStart: () => void };

/** Asks people to look closely, before they see the list for the first time. */
export const SetupListBucket = ({ count, isDeduction, onStart }: Props) => (
  <VelmorScreen
    withoutHeader
    scrollableChildren
    buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
    primaryButtonTitle="Let’s review"
    primaryButtonOnPress={onStart}
  >
    <View style={setupStyles.content}>
      <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header" level={2}>
        {count} {isDeduction ? 'Deductions' : 'Non-deductions'} found!
      </Text>
      <Image source={assetIndex.aiWork} style={setupStyles.picture} />
      <Text center>
        {
          'Sparse bank data prevents A.I. \n  to get everything correct.\n  \n  So please review carefully.'
        }
      </Text>
    </View>
  </VelmorScreen>
);

const setupStyles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  picture: { width: 160, height: 160, resizeMode: 'contain' },
});
