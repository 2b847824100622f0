/*
 * Card for one IRS category with its name, an optional summary, an information button and room for
 * extra content. Selection is controlled by the parent: the card shows the state it is given and
 * reports presses. Whether a check handler is passed decides between a radio control and plain
 * text, while the information button works in both cases.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IrsCategoryEntry } from '@/contract/records/categoryTaxonomy';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor } from '@/kit/theme';

type Props = {
  category: IrsCategoryEntry;
  /**
   * Receives the whole entry, so one handler can serve a list of cards.
   */
  openTaxTip: (category: IrsCategoryEntry) => void;
  /** None when there is nothing to choose from. */
  onCheck?: () => void;
  /**
   * Drives the green border, the checked state for screen readers and the radio icon, which goes
   * away once the card is selected.
   */
  isSelected: boolean;
  children?: ReactNode;
};

/** One IRS category and, below its name, what belongs to the choice. */
export const MerchantBox = ({ category, openTaxTip, onCheck, isSelected, children }: Props) => {
  // An empty or absent h2 leaves the summary out altogether.
  const { name, h2 } = category;
  // Built once and used in both branches below, so the name looks the same whether or not it can
  // be pressed.
  const title = (
    <Text type="BASE" fontWeight="SemiBold" style={boxStyles.shrink}>
      {name}
    </Text>
  );
  const summary = h2 ? (
    <Text type="S" color={themeColor.silver}>
      {h2}
    </Text>
  ) : null;
  // The information button sits beside the radio control, not inside it, so asking for the tip
  // does not select the category.
  return (
    <View style={[boxStyles.box, isSelected && boxStyles.selected]}>
      <View style={boxStyles.row}>
        {onCheck ? (
          <Touchable
            accessibilityRole="radio"
            accessibilityLabel={name}
            aria-checked={isSelected}
            onPress={onCheck}
            style={[boxStyles.row, boxStyles.shrink]}
          >
            {isSelected ? null : <Icon type={Icon.TYPE.RADIO_BUTTON} color={themeColor.offWhite} />}
            {title}
          </Touchable>
        ) : (
          title
        )}
        <Touchable
          accessibilityLabel={`About ${name}`}
          hitSlop={tappableArea.imgIcon}
          onPress={() => openTaxTip(category)}
        >
          <Icon type={Icon.TYPE.INFORMATION} size="XS" color={themeColor.silver} />
        </Touchable>
      </View>
      {summary && onCheck ? (
        // For the finger only: the name above already is the control.
        <Touchable
          accessible={false}
          tabIndex={-1}
          aria-hidden
          onPress={onCheck}
          style={isSelected ? undefined : boxStyles.belowTitle}
        >
          {summary}
        </Touchable>
      ) : (
        summary
      )}
      {children}
    </View>
  );
};

/**
 * The left margin of belowTitle lines the summary up with the name while the radio icon stands
 * before it. A selected card has no icon, so the margin is dropped there.
 */
const boxStyles = StyleSheet.create({
  box: {
    gap: 4,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: themeColor.black80,
    backgroundColor: themeColor.black90,
  },
  selected: { borderColor: themeColor.velmorGreen },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrink: { flexShrink: 1 },
  belowTitle: { marginLeft: 32 },
});
