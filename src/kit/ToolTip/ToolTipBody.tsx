/*
 * Draws the bubble of a tooltip: a card with an optional animation, title, description and tag,
 * and a separate tip beside the anchor. The card is laid out once fully transparent in the corner,
 * so that onLayout can report its size. That size, the anchor and the window's width then give
 * placeCard its final place. The tip follows from the anchor alone and needs no measuring.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Animation, type AnimationProps } from '@/platform/animation';
import { EdgeTag } from '../Tag';
import { Text } from '../Text';
import { themeColor } from '../theme';
import { type Anchor, type CardSize, placeCard, widestCard } from './place';
import { Tip } from './Tip';
import { borderColors, type ToolTipPosition, type ToolTipVariant } from './variants';

export type ToolTipBodyProps = {
  title?: string;
  description?: string;
  tag?: string;
  leftAnimation?: AnimationProps['source'];
  variant?: ToolTipVariant;
  anchor: Anchor;
  pointerPosition?: ToolTipPosition;
};

export const ToolTipBody = (props: ToolTipBodyProps) => {
  const { title, description, tag, leftAnimation, variant = 'PRIMARY', anchor } = props;
  // Undefined until the first onLayout, which keeps the card transparent until then. When its
  // content changes later, the new size moves the card so that its lower edge stays on the
  // anchor's top.
  const [size, setSize] = useState<CardSize>();
  const borderColor = borderColors[variant];
  const { width } = useWindowDimensions();
  // In a window 390 wide, a 200 by 85 card over an anchor at x 100, y 300, width 40 gets left 20
  // and top 215. The tip then starts at top 273 and left 104.
  const place = size ? placeCard(anchor, size, width) : bodyStyles.unmeasured;
  return (
    <>
      <View
        accessibilityLiveRegion="polite"
        style={[bodyStyles.card, { maxWidth: widestCard(width) }, place]}
        onLayout={({ nativeEvent: { layout } }) =>
          setSize({ width: layout.width, height: layout.height })
        }
      >
        <View
          style={[
            bodyStyles.box,
            { borderColor },
            !title && bodyStyles.withoutTitle,
            tag ? bodyStyles.withTag : undefined,
          ]}
        >
          {leftAnimation ? (
            <Animation
              source={leftAnimation}
              style={title ? bodyStyles.animation : bodyStyles.smallAnimation}
            />
          ) : null}
          <View style={bodyStyles.texts}>
            {title ? (
              <Text type="L" fontWeight="SemiBold" numberOfLines={1} ellipsizeMode="tail">
                {title}
              </Text>
            ) : null}
            {description ? <Text type="S">{description}</Text> : null}
          </View>
        </View>
        {tag ? <EdgeTag text={tag} /> : null}
      </View>
      <View
        style={[bodyStyles.tip, { top: anchor.y - 27, left: anchor.x + anchor.width / 2 - 16 }]}
      >
        <Tip fill={themeColor.black120} stroke={borderColor} />
      </View>
    </>
  );
};

/**
 * The card's bottom padding of 25 counts in its measured height and leaves the room for the tip.
 * With a tag, paddingTop overrides paddingVertical on the upper side only: 19 above, and still 12
 * below, or 8 without a title.
 */
const bodyStyles = StyleSheet.create({
  unmeasured: { top: 0, left: 0, opacity: 0 },
  card: { position: 'absolute', alignItems: 'center', paddingBottom: 25 },
  box: {
    flexDirection: 'row',
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: themeColor.black120,
    borderWidth: 1,
    borderRadius: 12,
  },
  withoutTitle: { paddingVertical: 8 },
  withTag: { paddingTop: 19 },
  animation: { width: 24, height: 24, marginRight: 8, marginVertical: 2 },
  smallAnimation: { width: 20, height: 20, marginRight: 8 },
  texts: { flexShrink: 1 },
  tip: { position: 'absolute', pointerEvents: 'none' },
});
