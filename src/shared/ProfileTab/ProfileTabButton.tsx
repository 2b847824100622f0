/*
 * Draws one pressable menu row: an icon at the left, the texts in the middle and a chevron at the
 * right. The optional props each add a piece and leave no gap when absent. The whole row is one
 * press target, and it only calls `onPress`, so where it leads is up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Icon, type IconType } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

export type ProfileTabButtonProps = {
  title: string;
  /**
   * Without it the title line alone is centered in the row.
   */
  subtitle?: string;
  /**
   * Independent of `label`: with both set, "New" comes first and the pill after it.
   */
  newTag?: boolean;
  /** A pill after the title. */
  label?: { text: string; color: string };
  /** A bar at the left edge. */
  leftHighlightColor?: string;
  icon: IconType;
  onPress: () => void;
};

/** A row of a menu that leads to another screen. */
export const ProfileTabButton = (props: ProfileTabButtonProps) => {
  // `label.color` paints both the border and the text of the pill. The highlight takes its width
  // from the styles and its color from the prop, so it needs both entries in the list.
  const { title, subtitle, newTag, label, leftHighlightColor, icon, onPress } = props;
  return (
    <Touchable activeOpacity={1} onPress={onPress} style={styles.row}>
      <View
        style={[
          styles.icon,
          leftHighlightColor ? [styles.highlight, { borderLeftColor: leftHighlightColor }] : null,
        ]}
      >
        <Icon type={icon} color={themeColor.silver} />
      </View>
      <View style={styles.texts}>
        <View style={styles.titleLine}>
          <Text color={themeColor.offWhite} numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          {newTag ? (
            <Text fontWeight="Medium" color={themeColor.velmorGreen} style={styles.tag}>
              New
            </Text>
          ) : null}
          {label ? (
            <View style={[styles.pill, { borderColor: label.color }]}>
              <Text fontWeight="Bold" color={label.color} numberOfLines={1} style={styles.pillText}>
                {label.text}
              </Text>
            </View>
          ) : null}
        </View>
        {subtitle ? (
          <Text type="S" color={themeColor.silver} numberOfLines={1}>
            {subtitle}
          </Text>
        ) : null}
      </View>
      <Icon type={Icon.TYPE.CHEVRON_RIGHT} size="XS" color={themeColor.white} />
    </Touchable>
  );
};

/**
 * The row has a fixed height, which is why its texts keep to one line. The icon's cell fills that
 * height, so the highlight runs along the whole left edge. `flexShrink` on the title lets a long
 * one be cut off before the tag and the pill are squeezed.
 */
const styles = StyleSheet.create({
  row: {
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: 8,
    paddingRight: 18,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: themeColor.black80,
    backgroundColor: themeColor.black90,
  },
  icon: { width: 56, height: '100%', alignItems: 'center', justifyContent: 'center' },
  highlight: { borderLeftWidth: 4, borderRadius: 4 },
  texts: { flex: 1 },
  titleLine: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, lineHeight: 22 },
  tag: { marginLeft: 4, fontSize: 10, lineHeight: 14 },
  pill: {
    marginLeft: 16,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 8,
  },
  pillText: { fontSize: 12, lineHeight: 16 },
});
