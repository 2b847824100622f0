/*
 * Renders one recommendation card: picture, texts, main button and a way to remove it. The type of
 * the recommendation decides the oval, the button label and the background. The card logs being
 * viewed and being clicked with the same parameters, and leaves the actions themselves to its
 * owner through callbacks. Once `data.exitAnimation` is set it slides out at the top, but it stays
 * mounted until the owner drops it.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { assetIndex } from '@/assets/images';
import type { LinkLaterRecommendation } from '@/contract/records/recommendations';
import { Touchable, WhiteButton } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { useEffectEvent } from '@/platform/effectEvent';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { getBackgroundColorFromCardType } from '@/shared/TaxRecommendations';
import { CardTexts } from './CardTexts';
import { CARD_LOOKS } from './looks';

/**
 * In milliseconds; an owner that unmounts the card sooner cuts the movement short.
 */
const EXIT = { duration: 800 };

type Props = {
  data: LinkLaterRecommendation;
  /** Its place among all that are shown. */
  index: number;
  /**
   * Used for the logged events only, as `total_cards`.
   */
  total_recomm: number;
  /** It is the card in front. */
  cardAnimation: boolean;
  /**
   * Called after the click on the main button has been logged.
   */
  onAddExpenseCta: () => void;
  openRemoveRecommendationDrawer: () => void;
};

/** A removed card moves up and out, once its screen can be seen. */
const useExit = (isLeaving = false) => {
  const { height } = useWindowDimensions();
  const isFocused = useIsFocused();
  const offset = useSharedValue(0);
  useEffect(() => {
    // Both conditions must hold: a card marked while another screen is on top waits until focus
    // returns. The distance is the window height, so in a window 800 high the card moves from 0 to
    // -800, far enough to leave from wherever it stands. Nothing sets the offset back, so a card
    // that has left stays out until it is mounted anew.
    if (isLeaving && isFocused) offset.value = withTiming(-height, EXIT);
  }, [isLeaving, isFocused, height, offset]);
  return useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] }));
};

export const RecommendationCard = (props: Props) => {
  const { data, index, total_recomm, cardAnimation } = props;
  // A type without an entry in `CARD_LOOKS` would throw here, so a new type needs its look added
  // as well.
  const { oval, button } = CARD_LOOKS[data.type];
  const Oval = assetIndex[oval];
  const leaving = useExit(data.exitAnimation);
  const extraParams = {
    card_identifier: data.id,
    card_position: index,
    total_cards: total_recomm,
    card_category: data.type,
  };
  // Reads the current `extraParams` without making them a dependency of the effect below.
  // Otherwise a mere change of position or total, as after a removal, would count as another view.
  const logView = useEffectEvent(() => {
    if (cardAnimation) logInfoEvent({ short_desc: 'link_later_rec_card_viewed', extraParams });
  });
  // Runs on mount and on each change of `cardAnimation`, while the check inside lets only cards in
  // front through: false, true, false, true logs two views.
  useEffect(() => logView(), [cardAnimation]);

  const press = () => {
    logClickEvent({ short_desc: 'link_later_rec_card_clicked', text: '', type: '', extraParams });
    props.onAddExpenseCta();
  };

  const backgroundColor = getBackgroundColorFromCardType(data.type);
  return (
    <Animated.View style={[styles.card, { backgroundColor }, leaving]}>
      <View style={styles.picture}>
        <Oval width="100%" height={140} style={styles.oval} />
        {data.illustration_url ? (
          <Image
            source={{ uri: data.illustration_url }}
            resizeMode="contain"
            style={styles.illustration}
          />
        ) : null}
      </View>
      <View style={styles.content}>
        <CardTexts data={data} isInFront={cardAnimation} />
        <WhiteButton title={button} onPress={press} />
        <Touchable onPress={props.openRemoveRecommendationDrawer} style={styles.remove}>
          <Icon type="CROSS_OUTLINED" size="XS" color={themeColor.white} />
          <Text type="S">Remove this recommendation</Text>
        </Touchable>
      </View>
    </Animated.View>
  );
};

/**
 * `overflow: 'hidden'` clips the full-width oval to the rounded corners. The oval is positioned
 * absolutely, so it takes no room and the illustration is centred over it. The fixed picture
 * height of 140 keeps the texts in place when there is no illustration.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 16, overflow: 'hidden', borderRadius: 20 },
  picture: { height: 140, alignItems: 'center', justifyContent: 'center' },
  oval: { position: 'absolute', top: 0 },
  illustration: { width: 160, height: 120 },
  content: { paddingHorizontal: 24, paddingBottom: 12 },
  remove: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginTop: 8,
    paddingVertical: 12,
  },
});
