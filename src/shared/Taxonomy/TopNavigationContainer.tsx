/*
 * Lays out a bar with a back arrow on the left, a centred title and a Skip link on the right. It
 * keeps no state, and taps go straight to the owner's callbacks.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { HyperLinkButton, Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor } from '@/kit/theme';

/**
 * A missing callback removes its button, so leaving out onSkip is how a caller forbids skipping.
 */
type Props = { title?: string; onBack?: () => void; onSkip?: () => void };

/** The top of a sheet that assigns categories. */
export const TopNavigationContainer = ({
  title = 'Assign IRS categories',
  onBack,
  onSkip,
}: Props) => (
  <View style={topStyles.bar}>
    <View style={topStyles.slot}>
      {onBack ? (
        <Touchable accessibilityLabel="Back" hitSlop={tappableArea.imgIcon} onPress={onBack}>
          <Image
            source={assetIndex.rightHollowArrow}
            resizeMode="contain"
            style={topStyles.arrow}
          />
        </Touchable>
      ) : null}
    </View>
    <Text fontWeight="SemiBold" center accessibilityRole="header" style={topStyles.title}>
      {title}
    </Text>
    <View style={topStyles.slot}>
      {onSkip ? <HyperLinkButton title="Skip" onPress={onSkip} /> : null}
    </View>
  </View>
);

/**
 * Both slots keep their width of 40 even when empty, which holds the title in the middle of the
 * bar whichever buttons are shown. The arrow image points right, so it is turned by 180 degrees to
 * mean back.
 */
const topStyles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 60,
    paddingHorizontal: 16,
    backgroundColor: themeColor.blackSecondary,
  },
  slot: { width: 40, alignItems: 'center' },
  arrow: { width: 20, height: 20, transform: [{ rotate: '180deg' }] },
  title: { flex: 1 },
});
