/*
 * Shows one open request as a coloured card whose button starts the item's own action and logs the
 * press. The text, colour, picture and action come with the item, so the card needs no knowledge
 * of the kinds of request.
 */
import { Image, StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import type { CpaActionItem } from '../messages/actionItems';

/** Something that accountants need for the tax return. */
export const CpaCenterActionCard = ({ item }: { item: CpaActionItem }) => {
  // `onPress` is not taken out here; calling it as `item.onPress()` keeps the item as its `this`.
  const { id, extra_data, title, subTitle, buttonTitle, color, icon } = item;
  // The action runs before the log, so an action that throws is not logged. An item without
  // `extra_data` is logged with both document fields undefined.
  const press = () => {
    item.onPress();
    logClickEvent({
      short_desc: 'cpa-center-action-click',
      type: CLICK_EVENT_TYPE.CARD,
      text: buttonTitle,
      screen: 'cpa-center',
      extraParams: {
        action_type: title,
        Query_ID: id,
        Doc_type: extra_data?.doc_type,
        Doc_id: extra_data?.doc_id,
      },
    });
  };
  return (
    <View style={[styles.card, { backgroundColor: color }]}>
      <View>
        <Text fontWeight="Bold">{title}</Text>
        {subTitle ? (
          <Text fontSize={13} numberOfLines={2}>
            {subTitle}
          </Text>
        ) : null}
      </View>
      <View style={styles.bottom}>
        <Touchable onPress={press} style={styles.button}>
          <Text type="S" fontWeight="SemiBold" color={color}>
            {buttonTitle}
          </Text>
        </Touchable>
        <Image source={icon} style={styles.picture} resizeMode="contain" />
      </View>
    </View>
  );
};

/**
 * The height is fixed at 160, which is why the subtitle is cut at two lines.
 */
const styles = StyleSheet.create({
  card: { height: 160, justifyContent: 'space-between', padding: 16, borderRadius: 12 },
  bottom: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  button: {
    justifyContent: 'center',
    minHeight: 32,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: themeColor.white,
  },
  picture: { width: 56, height: 56 },
});
