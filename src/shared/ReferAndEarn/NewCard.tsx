/*
 * Wraps its children in a gradient card that is a single press target, with a "NEW" tag over its
 * top right corner.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * Positioned absolutely, so it takes no room from the children; content at the top right has to
 * keep clear of it.
 */
const ReferAndEarnNewTag = () => (
  <View style={styles.tag}>
    <Text fontWeight="Bold" color={themeColor.black} style={styles.tagText}>
      NEW
    </Text>
  </View>
);

/** The dark card with a tag in its corner, which can be pressed as a whole. */
export const NewCard = ({ children, onPress }: { children: ReactNode; onPress: () => void }) => (
  <Touchable activeOpacity={1} onPress={onPress}>
    <LinearGradient colors={[themeColor.black80, themeColor.black90]} style={styles.card}>
      {children}
      <ReferAndEarnNewTag />
    </LinearGradient>
  </Touchable>
);

/**
 * `overflow` cuts the tag to the card's round corner, as the tag rounds only its own lower left
 * one.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, overflow: 'hidden', borderRadius: 12 },
  tag: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: 8,
    borderBottomLeftRadius: 8,
    backgroundColor: themeColor.velmorGreen,
  },
  tagText: { fontSize: 10, lineHeight: 16 },
});
