/*
 * Draws a single transaction: marks at the left for selection and icons, then a pressable part
 * with the texts, all inside SwipeToReveal with the action buttons behind. It reads no context and
 * holds no state, so the props alone decide what appears. Pressing the marks selects while
 * pressing the texts opens, and a long press does the same on both. The swipe actions set how far
 * the row opens, which buttons lie behind it and what screen readers are offered.
 */
import { memo, type ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { assetIndex } from '@/assets/images';
import type { SwipeAction } from '@/constants/classification';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Spoken } from '@/kit/Spoken';
import { themeColor } from '@/kit/theme';
import { accessibleSwipes, HiddenCtaItems } from './HiddenCtaItems';
import { TRANSACTION_SELECT_MODES, type TransactionSelectMode } from './modes';
import { RowTexts } from './RowTexts';
import { SwipeToReveal } from './SwipeToReveal';
import { getRowOpening } from './swipeActions';
import type { TransactionIconName } from './transactionIcon';

/**
 * The memo compares these one by one by identity. Arrays, elements and functions must therefore be
 * the same objects as before, or the row is drawn again although nothing visible has changed.
 */
export type RowViewProps = {
  id: number;
  leftTitle?: string;
  leftSubtitle?: string;
  rightTitle?: string;
  rightSubtitle?: string;
  selectMode: TransactionSelectMode;
  isSelected: boolean;
  icon?: TransactionIconName;
  /**
   * An element made anew at each drawing would defeat the memo, so the caller has to keep it.
   */
  extraIcon?: ReactNode;
  /** What the icon shows, in words. */
  kind?: string;
  hasInformation: boolean;
  /**
   * Indents the row, to set it off from the merchant above it.
   */
  isInGroup: boolean;
  isTaxonomy: boolean;
  /**
   * Used for the distance the row opens, not for its texts or colours.
   */
  isIncome: boolean;
  isExiting: boolean;
  exitOffset: SharedValue<number>;
  /** What lies behind the row; the same list for the same kind of row. */
  swipeActions: readonly SwipeAction[];
  /**
   * Reached by pressing the marks, and so not at all when the select mode is NONE.
   */
  onSelect: () => void;
  onOpen: () => void;
  onLongPress: () => void;
  onSwipeAction: (action: SwipeAction) => void;
};

// Made once: React passes over what is the same element as before, and rows change at every scroll.
const CHECKED = <Icon type="CHECK_BOX_CHECKED" color={themeColor.velmorGreen} size="M" />;
/**
 * Colour tells the state along with the shape: the unselected icons are silver, the selected ones
 * green.
 */
const UNCHECKED = <Icon type="CHECK_BOX" color={themeColor.silver} size="M" />;
const CHOSEN = <Icon type="RADIO_BUTTON_CHECKED" color={themeColor.velmorGreen} size="S" />;
const NOT_CHOSEN = <Icon type="RADIO_BUTTON" color={themeColor.silver} size="S" />;
const INFORMATION = <Icon type="INFORMATION" size="XS" color={themeColor.silver} />;

/**
 * Expects a mode other than NONE, which Marks checks beforehand. What is not MULTIPLE is drawn as
 * a radio button.
 */
const selectionIcon = ({ selectMode, isSelected }: RowViewProps) => {
  if (selectMode === TRANSACTION_SELECT_MODES.MULTIPLE) return isSelected ? CHECKED : UNCHECKED;
  return isSelected ? CHOSEN : NOT_CHOSEN;
};

/**
 * Without selection the marks are a plain View, so that they take no press and are not announced
 * as a control. With selection the whole strip, icons included, becomes the checkbox or radio
 * button, labelled with those of the two titles that exist, such as "Cafe, $12".
 */
const Marks = (row: RowViewProps) => {
  const { selectMode, icon } = row;
  const isSelecting = selectMode !== TRANSACTION_SELECT_MODES.NONE;
  const marks = (
    <>
      {isSelecting ? selectionIcon(row) : null}
      {icon ? <Image source={assetIndex[icon]} style={rowStyles.icon} /> : null}
      {row.extraIcon}
    </>
  );
  if (!isSelecting) return <View style={rowStyles.marks}>{marks}</View>;
  return (
    <Touchable
      accessibilityRole={selectMode === TRANSACTION_SELECT_MODES.MULTIPLE ? 'checkbox' : 'radio'}
      aria-checked={row.isSelected}
      accessibilityLabel={[row.leftTitle, row.rightTitle].filter(Boolean).join(', ')}
      onPress={row.onSelect}
      onLongPress={row.onLongPress}
      style={rowStyles.marks}
    >
      {marks}
    </Touchable>
  );
};

/** Draws a row out of plain values, so that it is drawn anew only when one of them changes. */
export const RowView = memo(function RowView(row: RowViewProps) {
  // An empty swipeActions turns the swipe off through isEnabled and leaves screen readers without
  // actions.
  const { swipeActions, onSwipeAction, isIncome } = row;
  return (
    <SwipeToReveal
      rowKey={row.id}
      opening={getRowOpening(swipeActions, isIncome)}
      isEnabled={swipeActions.length > 0}
      exitOffset={row.exitOffset}
      isExiting={row.isExiting}
      renderButtons={(closeRow) => (
        <HiddenCtaItems actions={swipeActions} handleAction={onSwipeAction} closeRow={closeRow} />
      )}
    >
      <View
        style={[
          rowStyles.row,
          row.isInGroup && rowStyles.inGroup,
          row.isTaxonomy && rowStyles.inTaxonomy,
        ]}
      >
        <Marks {...row} />
        <Touchable
          onPress={row.onOpen}
          onLongPress={row.onLongPress}
          style={rowStyles.texts}
          {...accessibleSwipes(swipeActions, onSwipeAction)}
        >
          <RowTexts
            title={row.leftTitle}
            subtitle={row.leftSubtitle}
            amount={row.rightTitle}
            category={row.rightSubtitle}
          />
          {row.kind ? <Spoken text={row.kind} /> : null}
          {row.hasInformation ? INFORMATION : null}
        </Touchable>
      </View>
    </SwipeToReveal>
  );
});

/**
 * The row's background must be opaque, since the buttons lie behind it. The indent in percent
 * follows the parent's width and takes the place of the left half of paddingHorizontal: at a width
 * of 400 it is 36, which is the margin of 16 and 20 more.
 */
const rowStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height: 70,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: '#2B2D30',
    backgroundColor: themeColor.defaultBGColor,
  },
  // The side margin, and a twentieth more.
  inGroup: { paddingLeft: '9%' },
  inTaxonomy: { backgroundColor: themeColor.black90 },
  marks: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 12 },
  icon: { width: 26, height: 26 },
  texts: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
});
