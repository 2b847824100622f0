/*
 * Draws one transaction row as two press areas: marks on the left for selecting, and texts on the
 * right for opening the details. A long press does the same on both. The select mode decides
 * whether the left area can be pressed at all and whether it acts as a check box or a radio
 * button. Everything shown arrives through props, without context or store, and memo compares
 * those props one by one.
 */
import { memo, type ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Touchable } from '../Buttons';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { themeColor } from '../theme';
import { TRANSACTION_SELECT_MODES, type TransactionSelectMode } from './modes';
import type { TransactionIconName } from './transactionIcon';

export type RowViewProps = {
  leftTitle?: string;
  leftSubtitle?: string;
  rightTitle?: string;
  rightSubtitle?: string;
  selectMode: TransactionSelectMode;
  isSelected: boolean;
  icon?: TransactionIconName;
  /**
   * Compared by identity, so a caller that builds a new element on each render makes the row draw
   * again every time.
   */
  extraIcon?: ReactNode;
  hasInformation: boolean;
  isInGroup: boolean;
  isTaxonomy: boolean;
  /**
   * These callbacks are compared by identity as well and should stay the same between renders.
   */
  onSelect: () => void;
  onOpen: () => void;
  onLongPress: () => void;
};

/**
 * Takes the whole set of row props but uses two. Anything other than MULTIPLE gets a radio button;
 * RowView keeps NONE from getting here.
 */
const SelectionIcon = ({ selectMode, isSelected }: RowViewProps) => {
  const color = isSelected ? themeColor.velmorGreen : themeColor.silver;
  if (selectMode === TRANSACTION_SELECT_MODES.MULTIPLE)
    return <Icon type={isSelected ? 'CHECK_BOX_CHECKED' : 'CHECK_BOX'} color={color} size="M" />;
  return (
    <Icon type={isSelected ? 'RADIO_BUTTON_CHECKED' : 'RADIO_BUTTON'} color={color} size="S" />
  );
};

/**
 * An undefined text leaves its line out, whereas an empty string still takes up a line.
 */
const Texts = ({
  title,
  subtitle,
  isAtEnd = false,
}: Record<'title' | 'subtitle', string | undefined> & { isAtEnd?: boolean }) => (
  <View style={isAtEnd ? rowStyles.rightTexts : rowStyles.leftTexts}>
    {title === undefined ? null : (
      <Text type="BASE" numberOfLines={1}>
        {title}
      </Text>
    )}
    {subtitle === undefined ? null : (
      <Text type="S" numberOfLines={1} color={themeColor.silver}>
        {subtitle}
      </Text>
    )}
  </View>
);

/** Draws a row out of plain values, so that it is drawn anew only when one of them changes. */
export const RowView = memo(function RowView(row: RowViewProps) {
  const { selectMode, isSelected, leftTitle, rightTitle, onLongPress } = row;
  // Built once, because the same marks go either into a plain view or into a pressable one.
  const marks = (
    <>
      {selectMode === TRANSACTION_SELECT_MODES.NONE ? null : <SelectionIcon {...row} />}
      {row.icon ? <Image source={assetIndex[row.icon]} style={rowStyles.icon} /> : null}
      {row.extraIcon}
    </>
  );
  // With mode NONE the marks sit in a plain View, so pressing them does nothing. Otherwise they
  // form a control whose label joins the two titles and skips missing ones: "Lunch" and undefined
  // read as "Lunch", without a stray comma.
  return (
    <View
      style={[
        rowStyles.row,
        row.isInGroup && rowStyles.inGroup,
        row.isTaxonomy && rowStyles.inTaxonomy,
      ]}
    >
      {selectMode === TRANSACTION_SELECT_MODES.NONE ? (
        <View style={rowStyles.marks}>{marks}</View>
      ) : (
        <Touchable
          accessibilityRole={
            selectMode === TRANSACTION_SELECT_MODES.MULTIPLE ? 'checkbox' : 'radio'
          }
          aria-checked={isSelected}
          accessibilityLabel={[leftTitle, rightTitle].filter(Boolean).join(', ')}
          onPress={row.onSelect}
          onLongPress={onLongPress}
          style={rowStyles.marks}
        >
          {marks}
        </Touchable>
      )}
      <Touchable onPress={row.onOpen} onLongPress={onLongPress} style={rowStyles.texts}>
        <Texts title={leftTitle} subtitle={row.leftSubtitle} />
        <Texts title={rightTitle} subtitle={row.rightSubtitle} isAtEnd />
        {row.hasInformation ? (
          <Icon type="INFORMATION" size="XS" color={themeColor.silver} />
        ) : null}
      </Touchable>
    </View>
  );
});

/**
 * Every row has this fixed height with its border inside, so ten rows take 700. Content that needs
 * more room has to change this number too.
 */
export const ROW_HEIGHT = 70;

/**
 * The left texts take the space that remains and the right ones at most half, so a long title on
 * the right is cut off instead of pushing out the left. In a group, paddingLeft wins over
 * paddingHorizontal on that side.
 */
const rowStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height: ROW_HEIGHT,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: '#2B2D30',
    backgroundColor: themeColor.defaultBGColor,
  },
  inGroup: { paddingLeft: '5%' },
  inTaxonomy: { backgroundColor: themeColor.black90 },
  marks: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 12 },
  icon: { width: 26, height: 26 },
  texts: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  leftTexts: { flex: 1 },
  rightTexts: { maxWidth: '50%', alignItems: 'flex-end' },
});
