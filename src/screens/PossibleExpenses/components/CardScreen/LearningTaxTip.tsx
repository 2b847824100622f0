/*
 * Shows the name and tax tip of a learning card in a bottom sheet. The sheet is visible for as
 * long as it is mounted, so closing it is up to the parent, which onHide tells to take it away.
 */
import { StyleSheet, View } from 'react-native';
import { DynamicBottomSheet } from '@/common/BottomSheet';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import type { ReviewPile } from './useReviewPile';

type Props = {
  headerTitle: string;
  /**
   * Not nullable: the parent has to check that the category has a card before it draws this.
   */
  cardDetails: NonNullable<ReviewPile['cardDetails']>;
  onHide: () => void;
};

export const LearningTaxTip = ({ headerTitle, cardDetails, onHide }: Props) => (
  <DynamicBottomSheet isVisible title={headerTitle} onClose={onHide} portalName="learningTaxTip">
    <View style={tipStyles.content}>
      <Text type="L" fontWeight="SemiBold">
        {cardDetails.name}
      </Text>
      <Text type="BASE" color={themeColor.silver}>
        {cardDetails.tax_tip}
      </Text>
    </View>
  </DynamicBottomSheet>
);

const tipStyles = StyleSheet.create({
  content: { gap: 12, paddingBottom: 16 },
});
