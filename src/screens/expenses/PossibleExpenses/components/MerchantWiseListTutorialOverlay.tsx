/*
 * Darkens the screen and leaves a copy of the list button lit, with a bubble below that tells what
 * it opens. Mounting logs the pop-up and starts a timer; the timer and a press below the button
 * both end in closeOverlay. The component holds no state of its own, so its owner decides whether
 * it is mounted.
 */
import { useEffect } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { useEffectEvent } from '@/platform/effectEvent';
import { trackPopUpOpen } from '@/services/analytics/events';
import { ListButton } from './ListButton';

const SHOWN_MS = 10_000;

type Props = {
  /**
   * Called alone on a press of the button; closeOverlay is not called along with it.
   */
  openMerchantWiseList: () => void;
  merchantWiseIcon: ImageSourcePropType;
  closeOverlay: () => void;
  expenseCategory?: string;
};

/** Points once at the list of all merchants of a category. */
export const MerchantWiseListTutorialOverlay = (props: Props) => {
  const { openMerchantWiseList, merchantWiseIcon, closeOverlay, expenseCategory } = props;
  // The timer is set once, on mount, and goes through this wrapper so as not to hold on to the
  // closeOverlay of the first render.
  const close = useEffectEvent(closeOverlay);
  useEffect(() => {
    trackPopUpOpen({ short_desc: 'CategoryListViewNudge' });
    const timer = setTimeout(close, SHOWN_MS);
    // Without this the timer would still call closeOverlay after the overlay is gone.
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={nudgeStyles.area}>
      <View style={nudgeStyles.button}>
        <View style={nudgeStyles.halo} />
        <ListButton icon={merchantWiseIcon} onPress={openMerchantWiseList} />
      </View>
      <Touchable accessibilityLabel="Close" onPress={closeOverlay} style={nudgeStyles.rest}>
        <View style={nudgeStyles.triangle} />
        <View style={nudgeStyles.box}>
          <Text color="#313131" style={nudgeStyles.text}>
            {`Tap here for all ‘${expenseCategory}’ expenses`}
          </Text>
        </View>
      </Touchable>
    </View>
  );
};

/**
 * The triangle is an empty view made of borders, 24 wide and 12 high. Its tip lies 67 + 12 = 79
 * from the right edge, under the middle of the halo at 40 + 14 + 24.5 = 78.5, so these margins
 * have to change together.
 */
const nudgeStyles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, zIndex: 100, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  button: { alignSelf: 'flex-end', marginRight: 40 },
  halo: {
    position: 'absolute',
    right: 14,
    width: 49,
    height: 49,
    borderRadius: 25,
    backgroundColor: 'rgba(196, 196, 196, 0.2)',
  },
  rest: { flex: 1, alignItems: 'flex-end', paddingTop: 12 },
  triangle: {
    marginRight: 67,
    borderLeftWidth: 12,
    borderRightWidth: 12,
    borderBottomWidth: 12,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: themeColor.velmorGreen,
  },
  box: {
    width: 197,
    marginRight: 32,
    padding: 12,
    borderRadius: 8,
    backgroundColor: themeColor.velmorGreen,
  },
  text: { lineHeight: 24 },
});
