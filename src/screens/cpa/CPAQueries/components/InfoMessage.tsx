/*
 * Draws a centred note out of one string that carries a headline and a smaller text, each set off
 * by its own marker.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * Gives what follows the first marker, up to the next one if there is one: "a#b#c" with the marker
 * "#" gives "b". Without the marker the line stays empty.
 */
const between = (marker: string, message: string) => message.split(marker)[1] ?? '';

/** A note about the question itself, which nobody wrote. */
export const InfoMessage = ({ message }: { message: string }) => (
  <View style={styles.note}>
    <Text type="BASE" fontWeight="SemiBold" center>
      {between('<headline>', message)}
    </Text>
    <Text type="S" center color={themeColor.silver}>
      {between('<subText>', message)}
    </Text>
  </View>
);

const styles = StyleSheet.create({ note: { gap: 4, paddingVertical: 24 } });
