/*
 * Draws one card in a gradient frame, with an optional tag on its upper edge. While the task is
 * open it holds CardContent, and once completionStatus is set it holds CompletedTick. Completion
 * also logs an event and starts a timer, after which the parent is told to take the card away. The
 * parent hears of a closing too, both times with the word on whether to slide.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ActionCardRecord } from '@/contract/records/actionCards';
import { Tag } from '@/kit/Tag';
import { useEffectEvent } from '@/platform/effectEvent';
import { ACTION_CARD_HEIGHT, CARD_COMPLETION_TIME_OUT } from '../../data/actionCardRules';
import { logActionCardCompleteEvent } from '../data/events';
import { CardContent } from './CardContent';
import { CompletedTick } from './CompletedTick';

export type HomeActionCardProps = {
  cardData: ActionCardRecord;
  slotId: number;
  /** Whether the card slides out; among others it just disappears. */
  onCardCompleted: (withExit: boolean) => void;
  onCardCancelled: (id: number, withExit: boolean) => void;
  /**
   * Counted from 1 within a row; a card that stands alone keeps the default.
   */
  horizontalPosition?: number;
  exitAnimation?: boolean;
};

/**
 * A gradient needs two colours: one colour is used twice, and an empty list gives transparent
 * twice.
 */
const twoColors = ([first = 'transparent', last = first]: string[]) => [first, last] as const;

/** One thing to do. Once it is done, the card shows a tick and leaves. */
export const HomeActionCard = (props: HomeActionCardProps) => {
  const { cardData, slotId, horizontalPosition = 1, exitAnimation = true } = props;
  const { completionStatus, bg_color_with_gradient: colors, tag } = cardData;
  const position = { vertical: slotId, horizontal: horizontalPosition };

  // Effect events see the props of the latest render, so a new callback or position neither
  // restarts the timer nor logs the completion twice.
  const logCompletion = useEffectEvent(() => logActionCardCompleteEvent(cardData, position));
  const leave = useEffectEvent(() => props.onCardCompleted(exitAnimation));
  useEffect(() => {
    if (!completionStatus) return;
    logCompletion();
    const timer = setTimeout(leave, CARD_COMPLETION_TIME_OUT);
    // A card that opens again or goes away during the wait must not report itself as completed.
    return () => clearTimeout(timer);
  }, [completionStatus]);

  // Stands below the hooks, since those have to run in the same order at every render.
  if (!colors) return null;
  return (
    <View>
      {tag ? (
        <Tag
          text={tag.text}
          colors={twoColors(tag.bg_color_with_gradient)}
          fontColor={tag.font_color}
          semiCircleColor={tag.semi_circle_color}
          containerStyle={styles.tag}
        />
      ) : null}
      <LinearGradient
        colors={colors.length > 1 ? (colors as [string, string]) : twoColors(colors)}
        start={{ x: 0, y: 0.5 }}
        end={{ x: 1, y: 0.5 }}
        style={styles.frame}
      >
        {completionStatus ? (
          <CompletedTick title={cardData.h1} />
        ) : (
          <CardContent
            cardData={cardData}
            position={position}
            onClose={() => props.onCardCancelled(cardData.id, exitAnimation)}
          />
        )}
      </LinearGradient>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { height: ACTION_CARD_HEIGHT, borderRadius: 20, overflow: 'hidden' },
  tag: { position: 'absolute', top: -5, left: 16, zIndex: 1 },
});
