/*
 * Draws the row that stands for one merchant: a checkbox for the whole group while several rows
 * can be selected, then a pressable part with the texts and an arrow. It keeps no state of its
 * own; what is checked, open or leaving comes in as props, and presses and swipes go back out
 * through the callbacks. SwipeToReveal moves the row and hands over the closeRow that the buttons
 * behind it call. The same swipe actions are offered to screen readers on the right-hand part.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { assetIndex } from '@/assets/images';
import type { SwipeAction } from '@/constants/classification';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { themeColor } from '@/kit/theme';
import { accessibleSwipes, HiddenCtaItems } from './HiddenCtaItems';
import { TRANSACTION_SELECT_MODES, type TransactionSelectMode } from './modes';
import { RowTexts } from './RowTexts';
import { SwipeToReveal } from './SwipeToReveal';

export type GroupedTransactionItemProps = {
  selectMode: TransactionSelectMode;
  /** Some row of the group is selected. */
  isChecked: boolean;
  /**
   * Implies isChecked as well, since the icon takes its colour from isChecked alone.
   */
  allChecked: boolean;
  isOpen: boolean;
  leftTitle: string;
  leftSubtitle: string;
  rightTitle: string;
  /**
   * Left out, the amount has no line below it, and RowTexts moves it down to stand between the
   * title and the subtitle.
   */
  rightSubtitle?: string;
  swipeActions: readonly SwipeAction[];
  onPressLeftContainer: () => void;
  onPressRightContainer: () => void;
  onLongPress: () => void;
  onSwipeAction: (action: SwipeAction) => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** How far to the left the row stays open. */
  opening: number;
  /**
   * A distance to the left, like opening. SwipeToReveal looks at it when it mounts; undefined or 0
   * opens nothing.
   */
  hint?: number;
  /**
   * While this is true, exitOffset is added to the row's own position and the buttons behind it
   * are not drawn.
   */
  isExiting: boolean;
  exitOffset: SharedValue<number>;
};

/**
 * Tests allChecked first, because isChecked is true then too. With 2 of 5 rows selected it gives
 * the intermediate box, with 5 of 5 the checked one, with none the empty one.
 */
const checkIcon = ({ isChecked, allChecked }: GroupedTransactionItemProps) => {
  if (allChecked) return 'CHECK_BOX_CHECKED';
  return isChecked ? 'CHECK_BOX_INTERMEDIATE' : 'CHECK_BOX';
};

/** A merchant with all its transactions. */
export const GroupedTransactionItem = memo(function GroupedTransactionItem(
  group: GroupedTransactionItemProps,
) {
  // The title is also the rowKey, by which SwipeToReveal notices that another merchant has taken
  // this place and closes the row. Two merchants in one list must therefore have different titles.
  const { isChecked, allChecked, isOpen, leftTitle, onLongPress, swipeActions } = group;
  return (
    <SwipeToReveal
      rowKey={leftTitle}
      opening={group.opening}
      isEnabled={swipeActions.length > 0}
      exitOffset={group.exitOffset}
      isExiting={group.isExiting}
      hint={group.hint}
      renderButtons={(closeRow) => (
        <HiddenCtaItems
          actions={swipeActions}
          handleAction={group.onSwipeAction}
          closeRow={closeRow}
        />
      )}
    >
      <View style={[groupStyles.row, group.containerStyle]}>
        {group.selectMode === TRANSACTION_SELECT_MODES.MULTIPLE ? (
          <Touchable
            accessibilityRole="checkbox"
            aria-checked={allChecked || (isChecked ? 'mixed' : false)}
            accessibilityLabel={`${leftTitle}, ${group.leftSubtitle}`}
            onPress={group.onPressLeftContainer}
            onLongPress={onLongPress}
            style={groupStyles.left}
          >
            <Icon
              type={checkIcon(group)}
              size="M"
              color={isChecked ? themeColor.velmorGreen : themeColor.silver}
            />
          </Touchable>
        ) : null}
        <Touchable
          aria-expanded={isOpen}
          onPress={group.onPressRightContainer}
          onLongPress={onLongPress}
          style={groupStyles.right}
          {...accessibleSwipes(swipeActions, group.onSwipeAction)}
        >
          <RowTexts
            title={leftTitle}
            subtitle={group.leftSubtitle}
            amount={group.rightTitle}
            category={group.rightSubtitle}
          />
          {isOpen ? (
            <Icon type="CHEVRON_UP" size="XS" color={themeColor.white} />
          ) : (
            <assetIndex.DownArrowWhite width={20} height={20} />
          )}
        </Touchable>
      </View>
    </SwipeToReveal>
  );
});

const groupStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height: 70,
    paddingHorizontal: 16,
    backgroundColor: themeColor.defaultBGColor,
  },
  left: { justifyContent: 'center', paddingRight: 12 },
  right: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
});
