/*
 * Renders one slide of examples: a titled frame around a coloured box, with one bulleted line for
 * each suggestion. Colours and icon come in as props, so the same card serves different kinds of
 * examples. An empty list leaves the box in place without lines.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon, type IconType } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { SlideFrame } from './SlideFrame';

type BulletIconProps = { style?: StyleProp<ViewStyle>; type: IconType; color: string };

export const BulletIcon = ({ style, type, color }: BulletIconProps) => (
  <View style={style}>
    <Icon type={type} size="XS" color={color} />
  </View>
);

export type DeductibleCardProps = {
  id: number;
  title: string;
  suggestions: readonly string[];
  icon: { type: IconType; color: string };
  backgroundColor: string;
  borderColor: string;
};

/**
 * The key of a line joins the card's id and the suggestion's text, so the texts within one card
 * have to differ from each other.
 */
export const DeductibleCard = (props: DeductibleCardProps) => {
  const { id, title, suggestions, icon, backgroundColor, borderColor } = props;
  return (
    <SlideFrame title={title}>
      <View style={[styles.box, { backgroundColor, borderColor }]}>
        {suggestions.map((suggestion) => (
          <View key={`${id} ${suggestion}`} style={styles.row}>
            <BulletIcon {...icon} style={styles.bullet} />
            <Text type="BASE" color={themeColor.silver} style={styles.text}>
              {suggestion}
            </Text>
          </View>
        ))}
      </View>
    </SlideFrame>
  );
};

/**
 * The flex on the text makes long suggestions wrap beside the icon instead of running out of the
 * row.
 */
const styles = StyleSheet.create({
  box: { flexGrow: 1, gap: 12, padding: 16, borderWidth: 1, borderRadius: 12 },
  row: { flexDirection: 'row', gap: 12 },
  bullet: { marginTop: 2 },
  text: { flex: 1 },
});
