/*
 * Shows the user's initials in a circle, read through a selector so that they follow the store.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { getInitiails } from '@/services/userName';
import { useSelector } from '@/store/useSelector';

export const Avatar = () => (
  <View aria-hidden style={styles.circle}>
    <Text fontWeight="SemiBold" style={styles.initials}>
      {useSelector(getInitiails)}
    </Text>
  </View>
);

/**
 * The radius is half of the side, 44 of 88, which makes the square a circle.
 */
const styles = StyleSheet.create({
  circle: {
    width: 88,
    height: 88,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 44,
    backgroundColor: themeColor.black70,
  },
  initials: { fontSize: 28, lineHeight: 36 },
});
