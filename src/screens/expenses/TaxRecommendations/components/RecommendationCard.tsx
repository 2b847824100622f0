/*
 * Draws one recommendation as a card with a picture, texts and its buttons, and hands each press
 * up together with the recommendation. It holds no state about what was decided: the record comes
 * back changed, and `useCardExit` turns that into the movement with which the card leaves. Coming
 * to the front and being followed are logged here, with the place of the card among the others.
 */
import { memo, useEffect } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Touchable, WhiteButton } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { withShield } from '@/kit/Layers';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor } from '@/kit/theme';
import { useEffectEvent } from '@/platform/effectEvent';
import {
  getCardColor,
  RECOMMENDATION_TYPES,
  type ShownRecommendation,
  useCardHeight,
} from '@/shared/TaxRecommendations';
import { RECOMMENDATION_BUCKETS } from '@/store/slices/transactionsData';
import { getCardAction } from '../data/cardActions';
import { logCardFollowed, logCardViewed } from '../data/cardEvents';
import { useCardExit } from '../hooks/useCardExit';
import { CardTexts } from './CardTexts';

export type CardHandlers = {
  onFollow: (recommendation: ShownRecommendation) => void;
  onRemove: (recommendation: ShownRecommendation) => void;
  /** Absent where nothing can be put off. */
  onMarkForLater?: (recommendation: ShownRecommendation) => void;
};

type Props = CardHandlers & {
  recommendation: ShownRecommendation;
  position: number;
  total: number;
  isActive: boolean;
  isFocused: boolean;
};

/**
 * The carousel renders whenever another page comes to the front. With the other props unchanged,
 * only the cards whose `isActive` differs have to render then.
 */
export const RecommendationCard = memo((props: Props) => {
  const { recommendation, position, total, isActive, isFocused, onMarkForLater } = props;
  const { type, bucket, can_show, exitAnimation, illustration_card_url_v2 } = recommendation;
  const window = useWindowDimensions();
  const height = useCardHeight();
  const { place, exitStyle } = useCardExit(recommendation, isFocused);
  // Undefined for a type that cannot be followed; the card then has no main button.
  const action = getCardAction(type);

  const logView = useEffectEvent(() => {
    if (isActive) logCardViewed(recommendation, { position, total });
  });
  // Position and total are left out on purpose of the dependencies: when a card before this one
  // leaves, its place changes, but that is no new view.
  useEffect(() => logView(), [isActive]);

  // The event goes out before the handler opens another screen, with the place the card has at the
  // press.
  const follow = () => {
    logCardFollowed(recommendation, { position, total });
    props.onFollow(recommendation);
  };
  // A card that was just put off may already be in the other bucket while it still flies there.
  // The second half keeps its button until it has gone, as the layout would otherwise jump in the
  // middle of the flight.
  const canBePutOff = bucket === RECOMMENDATION_BUCKETS.NORMAL || (exitAnimation && can_show);
  const isDoubt = type === RECOMMENDATION_TYPES.CLAIM_LESS_DEDUCTIONS;
  // Grows with the window: at a height of 800 it is 40 for a recommendation to claim less and 32
  // for the others.
  const gap = window.height * (isDoubt ? 0.05 : 0.04);
  // The outer view stays at rest and is the one that is measured, while the inner one moves.
  // `collapsable={false}` matters on Android, where a view that serves layout only may be left out
  // of the native tree and could not be measured.
  return (
    <View ref={place} collapsable={false} style={[styles.place, { height }]}>
      <Animated.View
        style={[styles.card, { backgroundColor: getCardColor(recommendation) }, exitStyle]}
      >
        <Image
          source={{ uri: illustration_card_url_v2 ?? undefined }}
          resizeMode="contain"
          style={styles.picture}
        />
        <CardTexts recommendation={recommendation} isActive={isActive} />
        {action ? (
          <WhiteButton
            title={action.title}
            onPress={follow}
            containerStyle={[styles.button, { marginTop: gap }]}
          />
        ) : null}
        {onMarkForLater && canBePutOff ? (
          <Touchable
            hitSlop={tappableArea.imgIcon}
            onPress={() => onMarkForLater(recommendation)}
            style={styles.later}
          >
            <Icon type="WATCH" size="XS" color={themeColor.white} />
            <Text type="S" fontWeight="Medium">
              Mark for later
            </Text>
          </Touchable>
        ) : null}
        <Touchable
          accessibilityLabel="Remove recommendation"
          hitSlop={tappableArea.imgIcon}
          onPress={withShield(() => props.onRemove(recommendation))}
          style={styles.cross}
        >
          <Icon type="CROSS_FILLED" color={themeColor.white} />
        </Touchable>
      </Animated.View>
    </View>
  );
});

/**
 * The picture is 200 high where there is room and may shrink where there is not, so that the texts
 * keep their height.
 */
const styles = StyleSheet.create({
  place: { flexShrink: 1 },
  card: {
    flex: 1,
    alignItems: 'center',
    paddingHorizontal: 20,
    paddingTop: 8,
    paddingBottom: 12,
    borderRadius: 16,
  },
  picture: { flexShrink: 1, width: '100%', height: 200, marginBottom: 8 },
  button: { alignSelf: 'stretch' },
  later: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 12 },
  cross: { position: 'absolute', top: 12, right: 12 },
});
