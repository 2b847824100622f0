/*
 * Draws a card that can be pressed, with a coloured strip, an icon, two lines of text and a
 * chevron. The title is more than a label: it also selects the icon and the colours, and decides
 * whether a badge with a count may appear.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Icon, type IconType } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = {
  title: string;
  subTitle: string;
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Has an effect only on the card titled CPA, and only above 0.
   */
  newCPAQueriesCount?: number;
};

/**
 * The strip is a gradient that runs from its first colour at the top to its second at the bottom.
 */
type Look = { icon: IconType; color: string; strip: [top: string, bottom: string] };

const GREY: Look['strip'] = [themeColor.white, themeColor.black60];
/**
 * The look of every title that has no entry in LOOKS.
 */
const POSSIBLE: Look = {
  icon: Icon.TYPE.QUESTION_MARK,
  color: themeColor.velmorGreen,
  strip: GREY,
};
/**
 * The keys have to match the displayed titles letter for letter: a card titled "later" would get
 * the question mark. The 66 appended to the yellow is a hexadecimal alpha, 102 of 255 or 40
 * percent, which works only as long as the theme colour is written with six hex digits.
 */
const LOOKS: Record<string, Look | undefined> = {
  CPA: {
    icon: Icon.TYPE.CPA,
    color: themeColor.velmorYellow,
    strip: [themeColor.velmorYellow, `${themeColor.velmorYellow}66`],
  },
  Later: { icon: Icon.TYPE.LATER, color: themeColor.actionSecondaryC1, strip: GREY },
};

/** A pile of expenses that wait for a decision. */
export const ExpenseToReview = (props: Props) => {
  // Without a count the default of 0 keeps the badge away.
  const { title, subTitle, newCPAQueriesCount = 0 } = props;
  const { icon, color, strip } = LOOKS[title] ?? POSSIBLE;
  return (
    <Touchable onPress={props.onPress} style={[styles.card, props.containerStyle]}>
      <LinearGradient colors={strip} style={styles.strip} />
      <Icon type={icon} color={color} />
      <View style={styles.texts}>
        <View style={styles.titleRow}>
          <Text fontWeight="SemiBold" numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          {title === 'CPA' && newCPAQueriesCount > 0 ? (
            <View style={styles.badge}>
              <Text fontWeight="Bold" color={themeColor.black} style={styles.count}>
                {newCPAQueriesCount}
              </Text>
            </View>
          ) : null}
        </View>
        <Text type="S" color={themeColor.silver}>
          {subTitle}
        </Text>
      </View>
      <Icon type={Icon.TYPE.CHEVRON_RIGHT} size="XS" color={themeColor.silver} />
    </Touchable>
  );
};

/**
 * The strip lies outside the row layout, at the left edge, and overflow hidden cuts it to the
 * rounded corners. The left padding of 20 leaves 16 between the strip, 4 wide, and the icon. The
 * badge is a circle for a single digit, 20 by 20 with a radius of 10, and widens into a pill for
 * longer numbers.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 12,
    paddingVertical: 14,
    paddingLeft: 20,
    paddingRight: 12,
    overflow: 'hidden',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: themeColor.black80,
    backgroundColor: themeColor.black90,
  },
  strip: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 4 },
  texts: { flex: 1, gap: 2 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1, lineHeight: 24 },
  badge: {
    minWidth: 20,
    height: 20,
    paddingHorizontal: 4,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themeColor.velmorYellow,
  },
  count: { fontSize: 10, lineHeight: 14 },
});
