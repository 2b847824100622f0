/*
 * Draws a bar of equally wide buttons, one for each action, in the order given. The owner passes
 * the actions as plain strings and answers through lookOf how each one looks; a press hands the
 * action back through onPress. The bar does not remember what was chosen, so a button changes its
 * look only when lookOf answers differently at a later render.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Icon, type IconType } from '@/kit/Icon';
import { useHeldLowerEdge } from '@/kit/Layers';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * Either an icon with its color or an image. The undefined on the other side lets the check of
 * look.icon below tell the two apart for the compiler.
 */
type Picture =
  | { icon: IconType; color: string; image?: undefined }
  | { image: ImageSourcePropType; icon?: undefined };

export type ActionLook = Picture & {
  label: string;
  /** What the transaction is already cannot be chosen again. */
  isTaken?: boolean;
  /**
   * Only fades the content; the button can still be pressed unless isTaken is set too.
   */
  isDimmed?: boolean;
  /** The A.I. suggests it, and the user has yet to confirm it. */
  isHighlighted?: boolean;
};

/**
 * Action is the caller's own set of strings, so lookOf and onPress receive exactly those. They are
 * the keys as well and must not repeat.
 */
type Props<Action extends string> = {
  actions: readonly Action[];
  /**
   * Called for every action at each render, so it should be quick and change nothing.
   */
  lookOf: (action: Action) => ActionLook;
  onPress: (action: Action) => void;
  /**
   * The background of highlighted buttons; velmorGreen20 without it.
   */
  highlight?: string;
};

/** The decisions on a transaction, at the foot of its detail. */
export const DetailActions = <Action extends string>(props: Props<Action>) => {
  useHeldLowerEdge();
  return (
    <View style={styles.bar}>
      {props.actions.map((action) => {
        const look = props.lookOf(action);
        const highlight = { backgroundColor: props.highlight ?? themeColor.velmorGreen20 };
        // The highlight lies on the button and the dimming on the content inside it, so the
        // background keeps its full strength when the content fades to 0.2.
        return (
          <Touchable
            key={action}
            disabled={look.isTaken}
            onPress={() => props.onPress(action)}
            style={[styles.button, look.isHighlighted && highlight]}
          >
            <View style={[styles.content, look.isDimmed && styles.dimmed]}>
              {look.icon ? (
                <Icon type={look.icon} color={look.color} size={Icon.SIZES.S} />
              ) : (
                <Image source={look.image} style={styles.image} />
              )}
              <Text type="S" center style={styles.label}>
                {look.label}
              </Text>
            </View>
          </Touchable>
        );
      })}
      <View style={styles.filler} />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: 4,
    minHeight: 90,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderTopWidth: 0.5,
    borderTopColor: '#C4C4C420',
    backgroundColor: themeColor.blackSecondary,
  },
  // Continues the bar to the edge of the screen.
  filler: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    height: 40,
    backgroundColor: themeColor.blackSecondary,
  },
  button: { flex: 1, paddingVertical: 10, borderRadius: 8 },
  content: { alignItems: 'center', gap: 6 },
  dimmed: { opacity: 0.2 },
  image: { width: 24, height: 24 },
  label: { lineHeight: 16 },
});
