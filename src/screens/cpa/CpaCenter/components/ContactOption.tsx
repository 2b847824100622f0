/*
 * Draws one pressable row with a picture, two texts, a chevron and an optional tag. The whole row
 * is the touch target, and `onPress` is the caller's.
 */
import { StyleSheet, View } from 'react-native';
import type { Drawing } from '@/assets/drawings/drawing';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { EdgeTag } from '@/kit/Tag';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = {
  /**
   * A component, not an image source: it is rendered as an element with its own width and height.
   */
  Picture: Drawing;
  title: string;
  subTitle: string;
  /**
   * Left out or empty, no tag is drawn.
   */
  tag?: string;
  onPress: () => void;
};

export const ContactOption = ({ Picture, title, subTitle, tag, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.row}>
    <Picture width={32} height={32} />
    <View style={styles.texts}>
      <Text fontWeight="SemiBold">{title}</Text>
      <Text type="S" color={themeColor.silver}>
        {subTitle}
      </Text>
    </View>
    <Icon type={Icon.TYPE.CHEVRON_RIGHT} color={themeColor.white} />
    {tag ? <EdgeTag text={tag} /> : null}
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 20,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: themeColor.black70,
    borderRadius: 12,
  },
  texts: { flex: 1, gap: 4 },
});
