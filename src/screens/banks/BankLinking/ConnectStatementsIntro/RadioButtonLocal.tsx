/*
 * Renders one option of the introduction as a radio row with a title and a subtitle, and on
 * request a badge across its top edge. It holds no state: the owner says whether the row is
 * selected and receives the option's id on a press.
 */
import { StyleSheet, View } from 'react-native';
import { CheckBoxWithTitle } from '@/kit/CheckBox';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import type { IntroOption } from './options';

type Props = {
  isSelected: boolean;
  isRecommended?: boolean;
  option: IntroOption;
  onPress: (id: number) => void;
};

export const RadioButtonLocal = ({ isSelected, isRecommended, option, onPress }: Props) => {
  const color = isSelected ? themeColor.white : themeColor.silver;
  return (
    <View>
      <CheckBoxWithTitle
        isRadio
        checked={isSelected}
        onPress={() => onPress(option.id)}
        containerStyle={styles.row}
        title={
          <View style={styles.texts}>
            <Text type="BASE" color={color}>
              {option.title}
            </Text>
            <Text fontSize={12} color={color}>
              {option.subTitle}
            </Text>
          </View>
        }
      />
      {isRecommended ? (
        <View style={styles.edge}>
          <View style={styles.badge}>
            <Text fontSize={12} fontWeight="SemiBold" color={themeColor.offBlack}>
              Recommended
            </Text>
          </View>
        </View>
      ) : null}
    </View>
  );
};

/**
 * The edge spans the whole row only to centre the badge. With top at -10 and a badge 20 high, half
 * of it stands above the row. pointerEvents is off so that a touch on the badge still reaches the
 * row.
 */
const styles = StyleSheet.create({
  row: { marginBottom: 0, paddingVertical: 12 },
  texts: { flex: 1, marginLeft: 12, gap: 2 },
  edge: {
    position: 'absolute',
    top: -10,
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  badge: {
    height: 20,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 10,
    backgroundColor: themeColor.velmorGreen,
  },
});
