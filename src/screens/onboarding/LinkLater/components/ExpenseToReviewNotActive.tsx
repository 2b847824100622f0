/*
 * Draws a row for a pile of expenses, with a coloured strip, a drawing, two texts and a chevron.
 * The title is both the text shown and the key that selects the look. With a press handler the row
 * is touchable, otherwise the same content sits in a dimmed plain view.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Look = {
  /**
   * Must be a name in `assetIndex`, as the component is looked up there.
   */
  drawing: 'CPA' | 'Later' | 'PossibleDeduction';
  strip: [top: string, bottom: string];
};

const POSSIBLE: Look = {
  drawing: 'PossibleDeduction',
  strip: [themeColor.white, 'rgba(175, 175, 175, 0.7)'],
};
/**
 * Keys are compared with the title exactly. The undefined in the type makes callers handle a title
 * that is not listed.
 */
const LOOKS: Record<string, Look | undefined> = {
  CPA: { drawing: 'CPA', strip: [themeColor.velmorYellow, 'rgba(255, 201, 74, 0.4)'] },
  Later: { drawing: 'Later', strip: [themeColor.white, 'rgba(183, 183, 183, 0.4)'] },
};

type Props = {
  title: string;
  subTitle: string;
  /** Explains the pile; without it the row is dimmed. */
  onPress?: () => void;
};

/** A pile of expenses that there will be once a bank is linked. */
export const ExpenseToReviewNotActive = (props: Props) => {
  // "CPA" finds its own entry, while "Classify Possible Deductions" finds none and gets the common
  // look.
  const { drawing, strip } = LOOKS[props.title] ?? POSSIBLE;
  // Needs a capital letter, since JSX takes a lower-case tag for a built-in element.
  const Drawing = assetIndex[drawing];
  // Built once so that the touchable and the dimmed row cannot drift apart.
  const content = (
    <>
      <LinearGradient colors={strip} style={styles.strip} />
      <View style={styles.drawing}>
        <Drawing width={24} height={24} />
      </View>
      <View style={styles.texts}>
        <Text color={themeColor.offWhite} style={styles.title}>
          {props.title}
        </Text>
        <Text fontWeight="Light" color={themeColor.silver} style={styles.subTitle}>
          {props.subTitle}
        </Text>
      </View>
      <Icon type={Icon.TYPE.CHEVRON_RIGHT} size="XXS" color={themeColor.white} />
    </>
  );
  return props.onPress ? (
    <Touchable onPress={props.onPress} style={styles.row}>
      {content}
    </Touchable>
  ) : (
    <View style={[styles.row, styles.dimmed]}>{content}</View>
  );
};

/**
 * The strip lies outside the row's layout, at its left edge. The hidden overflow cuts it to the
 * rounded corners, and the row's left padding keeps the drawing clear of it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 12,
    paddingVertical: 14,
    paddingLeft: 20,
    paddingRight: 12,
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: themeColor.black90,
  },
  dimmed: { opacity: 0.5 },
  strip: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 4 },
  drawing: { width: 24, alignItems: 'center' },
  texts: { flex: 1, gap: 2 },
  title: { lineHeight: 24 },
  subTitle: { fontSize: 12, lineHeight: 18 },
});
