/*
 * Arranges the scrolling part of the detail: the facts, a link to related tax tips and a note on
 * automatic classification, with the decision buttons fixed below. It keeps no state; presses
 * change the shared detail object, and DetailSheets shows what they open. A group's Details tab
 * uses the same layout without the buttons.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Touchable } from '@/kit/Buttons';
import { Divider } from '@/kit/Divider';
import { KeyboardAwareView } from '@/kit/KeyboardView';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import type { ExpenseDetailValue } from '../hooks/useExpenseDetail';
import { AIClassificationInfo } from './AIClassificationInfo';
import { BottomActions } from './BottomActions';
import { DetailItems } from './DetailItems';

type Props = { detail: ExpenseDetailValue };

/**
 * The text takes all the free width, which puts the arrow at the right edge.
 */
const TaxTipRow = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} style={detailStyles.line}>
    <Image source={assetIndex.taxTipBulb} resizeMode="contain" style={detailStyles.icon} />
    <Text type="BASE" style={detailStyles.text}>
      Related tax tip
    </Text>
    <Image source={assetIndex.rightHollowArrow} resizeMode="contain" style={detailStyles.icon} />
  </Touchable>
);

/** The facts, and below them the decisions on a single expense. */
export const Details = ({ detail }: Props) => {
  // The tip row needs both tips on the expense and the card details that LearningTaxTip is given;
  // with either missing, the press would have nothing to open. An empty list has length 0, and the
  // conditional turns that into null, as a bare number outside a Text fails in React Native.
  const { cardDetails, expense, isAIMarkedNonDeduction, isEdit, isGroupDetails } = detail;
  // The decisions are left out for a group, whose expenses are decided in the transactions tab,
  // and in edit mode, where Cancel and Save take the bottom of the screen.
  return (
    <>
      <KeyboardAwareView bounces={false}>
        <DetailItems detail={detail} />
        {expense.tips?.length && cardDetails ? (
          <TaxTipRow onPress={() => detail.setShowHeaderTaxTip(true)} />
        ) : null}
        {isAIMarkedNonDeduction ? (
          <>
            <View style={detailStyles.line}>
              <Text type="BASE" color={themeColor.velmorOrange}>
                A.I. classified non-deduction
              </Text>
              <AIClassificationInfo />
            </View>
            <Divider size={Divider.SIZES.M} />
          </>
        ) : null}
      </KeyboardAwareView>
      {isGroupDetails || isEdit ? null : (
        <BottomActions expense={expense} handleAction={detail.handleAction} />
      )}
    </>
  );
};

const detailStyles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  icon: { width: 20, height: 20 },
  text: { flex: 1 },
});
