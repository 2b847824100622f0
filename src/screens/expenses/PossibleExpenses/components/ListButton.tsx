/*
 * Draws the icon that opens a list, with a small "List" badge over its upper right corner. The
 * press is handed straight to the caller.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';

type Props = { icon: ImageSourcePropType; onPress: () => void };

export const ListButton = ({ icon, onPress }: Props) => (
  <Touchable accessibilityLabel="List" onPress={onPress} style={listButtonStyles.button}>
    <Image source={icon} style={listButtonStyles.icon} resizeMode="contain" />
    <View style={listButtonStyles.badge}>
      <Text fontWeight="Medium" fontSize={themefonts.font10} color={themeColor.black80}>
        List
      </Text>
    </View>
  </Touchable>
);

/**
 * The badge is positioned absolutely and takes no room, so the padding of the button makes space
 * for it: it reaches 11 points past the icon's right edge (15 - 4).
 */
const listButtonStyles = StyleSheet.create({
  button: { paddingTop: 6, paddingRight: 15 },
  icon: { width: 32, height: 32 },
  badge: {
    position: 'absolute',
    top: 0,
    right: 4,
    paddingHorizontal: 6,
    borderRadius: 8,
    backgroundColor: themeColor.velmorYellow,
  },
});
