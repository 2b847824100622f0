/*
 * Draws a table of two-column rows for deduction amounts: a header, a ruled row for each entry of
 * the data, an optional node from the caller and an optional bottom row. Each row keeps the open
 * state of its own explanation popup, and passes the press up as well, so the parent can respond
 * to it without controlling the popup. The exported line and row styles let a caller's own extra
 * row match the rest.
 */
import { Fragment, type ReactNode, useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { possibleSummaryStyles } from '@/kit/styles';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor } from '@/kit/theme';
import type { SummaryViewRow } from './deductionSummary';
import { InformationPopup } from './InformationPopup';

type FieldProps = { row: SummaryViewRow; onPressInfo: (row: SummaryViewRow) => void };

/**
 * The button and the popup both hang on extraInfo, so a row with an undefined or empty explanation
 * is plain text with nothing to press.
 */
const SummaryField = ({ row, onPressInfo }: FieldProps) => {
  const { icon, leftText, rightText, extraInfo } = row;
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  return (
    <View style={summaryRowStyles.row}>
      {icon ? <Image source={icon} style={styles.icon} /> : null}
      <View style={summaryRowStyles.name}>
        <Text type="BASE" style={summaryRowStyles.shrink}>
          {leftText}
        </Text>
        {extraInfo ? (
          <Touchable
            accessibilityLabel={`About ${leftText}`}
            hitSlop={tappableArea.imgIcon}
            onPress={() => {
              setIsInfoOpen(true);
              onPressInfo(row);
            }}
          >
            <Icon type={Icon.TYPE.INFORMATION} size="XS" color={themeColor.silver} />
          </Touchable>
        ) : null}
      </View>
      <Text type="BASE">{rightText}</Text>
      {extraInfo ? (
        <InformationPopup
          headerText={leftText}
          info={extraInfo}
          isOpen={isInfoOpen}
          onClose={() => setIsInfoOpen(false)}
        />
      ) : null}
    </View>
  );
};

export type SummaryViewProps = {
  data: readonly SummaryViewRow[];
  topLeftText: string;
  topRightText: string;
  /**
   * The two bottom texts are drawn only when this is true; passing them alone shows nothing.
   */
  showBottom?: boolean;
  bottomLeftText?: string;
  bottomRightText?: string;
  /** A further row below the others. */
  lastSummeryField?: ReactNode;
  onPressInfo: (row: SummaryViewRow) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

export const SummaryLine = () => <View style={styles.line} />;

/**
 * Rows are keyed by leftText, so it has to be unique within the data; the key also ties an open
 * popup to its row. The caller's extra node gets no rule above it, unlike the other rows, and has
 * to bring its own SummaryLine if it wants one.
 */
export const SummaryView = (props: SummaryViewProps) => (
  <View style={[styles.table, props.containerStyle]}>
    <View style={summaryRowStyles.row}>
      <Text type="XS" color={themeColor.silver} style={[summaryRowStyles.name, styles.title]}>
        {props.topLeftText}
      </Text>
      <Text type="XS" color={themeColor.silver} style={styles.title}>
        {props.topRightText}
      </Text>
    </View>
    {props.data.map((row) => (
      <Fragment key={row.leftText}>
        <SummaryLine />
        <SummaryField row={row} onPressInfo={props.onPressInfo} />
      </Fragment>
    ))}
    {props.lastSummeryField}
    {props.showBottom ? (
      <>
        <SummaryLine />
        <View style={summaryRowStyles.row}>
          <Text style={[summaryRowStyles.name, possibleSummaryStyles.smallTitle]}>
            {props.bottomLeftText}
          </Text>
          <Text style={possibleSummaryStyles.smallTitle}>{props.bottomRightText}</Text>
        </View>
      </>
    ) : null}
  </View>
);

/**
 * The name part takes all free width and so pushes the amount to the right edge; shrink lets a
 * long name wrap instead of driving the info icon out of the row.
 */
export const summaryRowStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 14 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrink: { flexShrink: 1 },
});

const styles = StyleSheet.create({
  table: { paddingHorizontal: 16, borderRadius: 12, backgroundColor: themeColor.black90 },
  icon: { width: 24, height: 24 },
  line: { height: 1, backgroundColor: themeColor.black70 },
  title: { textTransform: 'uppercase', letterSpacing: 1 },
});
