/*
 * Opens a sheet over the full height and puts one of two tips in it: `TaxTip` for a learning card,
 * `IRSCategoryTip` for an IRS category. Closing the sheet logs which tip was read and then calls
 * `onHide`; the back key calls `onHide` alone. The owner has to unmount the component to take it
 * away.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { LearningCard } from '@/contract/records/categoryTaxonomy';
import { BottomSheet, BottomSheetContext, ChildContainer } from '@/kit/BottomSheet';
import { TertiaryButton } from '@/kit/Buttons';
import { useBackHandler } from '@/kit/hooks';
import { logClickEvent } from '@/services/analytics/events';
import { IRSCategoryTip, type IRSCategoryTipProps } from './IRSCategoryTip';
import { TaxTip } from './TaxTip';

/**
 * Leaving out `isIRSTip` means an IRS category; a learning card has to say `false`.
 */
type IrsTip = {
  isIRSTip?: true;
  isIncome?: boolean;
  cardDetails?: IRSCategoryTipProps['cardDetails'];
};
type LearningTip = { isIRSTip: false; cardDetails?: LearningCard };

export type LearningTaxTipProps = (IrsTip | LearningTip) & {
  headerTitle: string;
  onHide?: () => void;
};

const FULL_HEIGHT = ['100%'];

/**
 * A component of its own, since `useContext` finds the sheet's `close` only when called from
 * inside the sheet.
 */
const CloseButton = () => {
  const { close } = useContext(BottomSheetContext);
  return <TertiaryButton title="Close" onPress={() => close?.()} />;
};

const Tip = (props: LearningTaxTipProps) => {
  if (!props.cardDetails) return null;
  // Compares with `false` because `undefined` stands for an IRS tip; this also narrows
  // `cardDetails` to the right type.
  if (props.isIRSTip === false) return <TaxTip cardDetails={props.cardDetails} />;
  return <IRSCategoryTip cardDetails={props.cardDetails} isIncome={props.isIncome} />;
};

/** The tip of a category over the whole screen. It is open as long as it is mounted. */
export const LearningTaxTip = (props: LearningTaxTipProps) => {
  const { headerTitle, cardDetails, isIRSTip = true, onHide } = props;
  // Stands before the early return, as hooks must run in the same order on each render.
  useBackHandler(() => onHide?.());
  if (!cardDetails) return null;
  const onClose = () => {
    logClickEvent({
      short_desc: isIRSTip ? 'dc_tax_tip_clicked' : 'lc_tax_tip_clicked',
      type: CLICK_EVENT_TYPE.TERTIARY,
      text: 'tip',
      extraParams: { dc_category: cardDetails.name },
    });
    onHide?.();
  };
  return (
    <BottomSheet
      index={0}
      snapPoints={FULL_HEIGHT}
      title={headerTitle}
      portalName="learnintaxBottomsheet"
      onClose={onClose}
    >
      <ChildContainer>
        <View style={styles.tip}>
          <Tip {...props} />
        </View>
        <CloseButton />
      </ChildContainer>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  // Pictures and examples reach from edge to edge.
  tip: { flex: 1, marginHorizontal: -16 },
});
