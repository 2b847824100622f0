/*
 * Draws one pressable row with a picture, a title, an optional second line and a chevron. It keeps
 * no state: the caller supplies the texts and the count and decides where a press leads.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * A badge that is left out counts as 0, and 0 draws none, so callers can pass their count as it
 * is.
 */
type Props = {
  picture: ReactNode;
  title: string;
  /**
   * An empty string leaves the second line out, and with it the gap above.
   */
  text: string;
  /** How much waits there. */
  badge?: number;
  onPress: () => void;
};

/** A way on from the message centre. */
export const CenterRow = ({ picture, title, text, badge = 0, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.row}>
    {picture}
    <View style={styles.texts}>
      <View style={styles.title}>
        <Text fontWeight="SemiBold">{title}</Text>
        {badge > 0 ? (
          <View style={styles.badge}>
            <Text fontSize={12} fontWeight="SemiBold" color={themeColor.black}>
              {badge}
            </Text>
          </View>
        ) : null}
      </View>
      {text ? (
        <Text type="S" color={themeColor.silver}>
          {text}
        </Text>
      ) : null}
    </View>
    <Icon type={Icon.TYPE.CHEVRON_RIGHT} size="XS" color={themeColor.silver} />
  </Touchable>
);

/**
 * The texts take all free width, which pushes the chevron to the right end. The badge is at least
 * 20 wide with a radius of 10, so a single digit does not make it a narrow strip.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: themeColor.black90,
  },
  texts: { flex: 1, gap: 4 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  badge: {
    minWidth: 20,
    alignItems: 'center',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: themeColor.velmorOrange,
  },
});
