/*
 * Draws a white pill with a copy's cta and a right arrow after it. The cta is optional in its type
 * and some copies, such as EXPORT_DATA, have none, so pass one that is set.
 */
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { TextDecorator } from '@/kit/TextDecorator';
import { themeColor } from '@/kit/theme';
import type { ReferEarnCopy } from './copies';

/** Looks like a button; what stands around it can be pressed. */
export const WhiteInviteNowButton = ({ cta }: Pick<ReferEarnCopy, 'cta'>) => (
  <View style={styles.pill}>
    <TextDecorator {...cta} />
    <assetIndex.RightArrow
      width={14}
      height={14}
      fill={themeColor.black}
      color={themeColor.black}
    />
  </View>
);

/**
 * flex-start keeps the pill as wide as its content in a column that would otherwise stretch it.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: themeColor.white,
  },
});
