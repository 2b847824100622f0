/*
 * Fills a card that is still to be done with two texts, a button for its link, a picture and a
 * cross. It keeps no state of its own: a press is logged with the card's position and then passed
 * on, either to the navigation or to onClose.
 */
import { StyleSheet, View } from 'react-native';
import type { ActionCardRecord } from '@/contract/records/actionCards';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { withShield } from '@/kit/Layers';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor } from '@/kit/theme';
import { CachedImage } from '@/platform/images/CachedImage';
import { LinkButton } from '@/shared/LinkButton';
import { ACTION_CARD_HEIGHT, ACTION_CARD_TYPE } from '../../data/actionCardRules';
import {
  type CardPosition,
  logActionCardButtonPressEvent,
  logActionCardCloseEvent,
} from '../data/events';
import { ActionButton } from './ActionButton';

/**
 * The position serves the events only and has no influence on the layout.
 */
type Props = { cardData: ActionCardRecord; position: CardPosition; onClose: () => void };

export const CardContent = ({ cardData, position, onClose }: Props) => {
  // The action button needs both button and link; with one of them missing it is left out. A card
  // of the primary type gets no cross, so the user cannot close it.
  const { type, h1, h2, icon, font_color: color, button, link } = cardData;
  // Nothing is hidden here. The owner of onClose takes the card off the list, after the slide out
  // if there is one.
  const close = () => {
    logActionCardCloseEvent(cardData, position);
    onClose();
  };
  return (
    <>
      <View style={styles.row}>
        <View style={styles.column}>
          <View style={styles.texts}>
            <Text type="L" fontWeight="ExtraBold" color={color} numberOfLines={2}>
              {h1}
            </Text>
            <Text color={color} numberOfLines={2}>
              {h2}
            </Text>
          </View>
          {button && link ? (
            <LinkButton
              Component={ActionButton}
              button={button}
              to={link}
              onPress={({ navigateToDeeplink }) => {
                // The event goes out first, then the handler itself starts the navigation.
                logActionCardButtonPressEvent(cardData, position);
                navigateToDeeplink();
              }}
            />
          ) : null}
        </View>
        {icon ? <CachedImage address={icon} style={styles.icon} /> : null}
      </View>
      {type === ACTION_CARD_TYPE.PRIMARY ? null : (
        <Touchable
          accessibilityLabel={`Close: ${h1}`}
          hitSlop={tappableArea.imgIcon}
          onPress={withShield(close)}
          style={styles.close}
        >
          <Icon type="CROSS_FILLED" color={themeColor.white} />
        </Touchable>
      )}
    </>
  );
};

/**
 * The picture is as high as the whole card, and the cross lies above the content without taking
 * room from the texts.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', gap: 8 },
  column: { flex: 1, paddingLeft: 16, paddingBottom: 16 },
  texts: { flex: 1, justifyContent: 'center', gap: 4 },
  icon: { width: 114, height: ACTION_CARD_HEIGHT, marginRight: 8 },
  close: { position: 'absolute', top: 8, right: 8 },
});
