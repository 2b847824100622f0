/*
 * Lays a small pill over the upper edge of its children without taking up any room in the layout,
 * so the wrapped content keeps its size and place.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/** Pins a badge on the middle of the top border of what it wraps. */
export const BadgeWrapper = ({ badge, children }: { badge: string; children: ReactNode }) => (
  <View>
    <View style={badgeStyles.place}>
      <View style={badgeStyles.pill}>
        <Text type="S" fontWeight="SemiBold" color={themeColor.black}>
          {badge}
        </Text>
      </View>
    </View>
    {children}
  </View>
);

/**
 * Fixed, because the shift depends on it: 24 high and moved up by 12, the pill sits half above the
 * border.
 */
const HEIGHT = 24;

/**
 * The place ignores touches, so a press on the badge is not caught by it.
 */
const badgeStyles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 0,
    alignItems: 'center',
    zIndex: 100,
    pointerEvents: 'none',
  },
  pill: {
    height: HEIGHT,
    justifyContent: 'center',
    borderRadius: 12,
    paddingHorizontal: 12,
    paddingVertical: 4,
    backgroundColor: themeColor.velmorGreen,
    transform: [{ translateY: -HEIGHT / 2 }],
  },
});
