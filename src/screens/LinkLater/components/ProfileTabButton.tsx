/*
 * Draws one row of the profile menu: an icon, a title with an optional tag, an optional subtitle
 * and a chevron. The whole row is one touch target, and what a press does is left to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/common/Buttons';
import { Icon, type IconType } from '@/common/Icon';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';

type Props = {
  title: string;
  /**
   * When missing or empty, its line is not drawn and the title stands alone, centred in the row.
   */
  subtitle?: string;
  newTag?: boolean;
  icon: IconType;
  onPress: () => void;
};

/**
 * An activeOpacity of 1 keeps the row from dimming while it is pressed.
 */
export const ProfileTabButton = ({ title, subtitle, newTag, icon, onPress }: Props) => (
  <Touchable activeOpacity={1} onPress={onPress} style={styles.row}>
    <View style={styles.icon}>
      <Icon type={icon} color={themeColor.silver} />
    </View>
    <View style={styles.texts}>
      <View style={styles.titleRow}>
        <Text color={themeColor.offWhite} numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {newTag ? (
          <Text fontWeight="Medium" color={themeColor.velmorGreen} style={styles.tag}>
            New
          </Text>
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

/**
 * The fixed icon width lines up the titles of rows below each other. The title may shrink, so a
 * long one is cut to one line and leaves room for the tag.
 */
const styles = StyleSheet.create({
  row: {
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: themeColor.black80,
    backgroundColor: themeColor.black90,
  },
  icon: { width: 56, alignItems: 'center' },
  texts: { flex: 1 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1, lineHeight: 22 },
  tag: { fontSize: 10, lineHeight: 14 },
});
