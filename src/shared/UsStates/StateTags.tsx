/*
 * Draws the chosen names as a strip of tags that scrolls sideways, and nothing at all while no
 * name is chosen. It keeps no state: a press on a cross reports the name, and the tag goes once
 * the caller passes `names` without it.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { withShield } from '@/kit/Layers';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * Names serve as React keys, so none may occur twice. They are shown in the order given, which
 * with `useStateChoice` is the order of choice.
 */
type Props = { names: readonly string[]; onRemove: (name: string) => void };

/** The chosen states, each with a cross that takes it back. */
export const StateTags = ({ names, onRemove }: Props) =>
  names.length === 0 ? null : (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      style={tagStyles.strip}
      contentContainerStyle={tagStyles.tags}
    >
      {names.map((name) => (
        <View key={name} style={tagStyles.tag}>
          <Text type="S">{name}</Text>
          <Touchable
            accessibilityLabel={`Remove ${name}`}
            hitSlop={8}
            onPress={withShield(() => onRemove(name))}
          >
            <Icon type={Icon.TYPE.CROSS_FILLED} size={Icon.SIZES.XXS} color={themeColor.white} />
          </Touchable>
        </View>
      ))}
    </ScrollView>
  );

/**
 * A ScrollView grows to fill its parent by default; `flexGrow: 0` keeps the strip as high as its
 * tags, so that it takes no room from a list below.
 */
const tagStyles = StyleSheet.create({
  strip: { flexGrow: 0 },
  tags: { gap: 8 },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 100,
    backgroundColor: themeColor.black70,
  },
});
