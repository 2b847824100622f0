/*
 * Shows what an account is used for, as an icon and a title, with a button to change it. While a
 * change is being saved, placeholders stand in for both and the button is disabled, so that no
 * second edit can start. The title comes from the same lookup as the options of the edit sheet, so
 * the two agree.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import type { CardUsageType } from '@/constants/categories';
import { Touchable } from '@/kit/Buttons';
import { Shimmer } from '@/kit/Shimmer';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor } from '@/kit/theme';
import { getCardUsageInfo } from '@/services/actions/accounts';
import { USE_QUESTION } from './EditCardUsageType';

type Props = { type?: CardUsageType; isSaving: boolean; onEdit: () => void };

export const UseTypeRow = ({ type, isSaving, onEdit }: Props) => {
  // The type may be undefined and is looked up all the same; an entry without an icon shows its
  // title alone.
  const { card_title, card_icon } = getCardUsageInfo(type);
  return (
    <View style={styles.block}>
      <Text fontWeight="SemiBold" accessibilityRole="header" level={2}>
        {USE_QUESTION}
      </Text>
      <View style={styles.row}>
        {isSaving ? (
          <>
            <Shimmer style={styles.circle} />
            <Shimmer style={styles.bar} />
          </>
        ) : (
          <>
            {card_icon ? <Image source={card_icon} style={styles.icon} alt="" /> : null}
            <Text color={themeColor.silver}>{card_title}</Text>
          </>
        )}
        <Touchable
          accessibilityLabel="Change what this account is used for"
          hitSlop={tappableArea.imgIcon}
          disabled={isSaving}
          onPress={onEdit}
          style={styles.edit}
        >
          <assetIndex.EditIcon width={20} height={20} />
        </Touchable>
      </View>
    </View>
  );
};

/**
 * The minimum height of the row equals the 24 points of icon and circle, so it does not shrink
 * when there is no icon.
 */
const styles = StyleSheet.create({
  block: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 24 },
  icon: { width: 24, height: 24, tintColor: themeColor.silver },
  circle: { width: 24, height: 24, borderRadius: 12 },
  bar: { width: 140, height: 16 },
  edit: { marginLeft: 'auto' },
});
