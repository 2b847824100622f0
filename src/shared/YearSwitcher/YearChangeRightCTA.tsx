/*
 * Draws the selected year as a chip and opens `YearBottomSheet` on a press. The year comes from
 * the store, so the chip follows a switch made in the sheet without a callback, and the only state
 * kept here is whether the sheet is open.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { useSelector } from '@/store/useSelector';
import { YearBottomSheet, type YearTitles } from './YearBottomSheet';

/** For the right end of a nav bar: the selected year, which can be changed there. */
export const YearChangeRightCTA = (titles: YearTitles) => {
  const appYear = useSelector((state) => state.appYear);
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Touchable
        accessibilityLabel={`${appYear}, change the tax year`}
        hitSlop={HIT_SLOP}
        onPress={() => setIsOpen(true)}
        style={styles.chip}
      >
        <Text type="BASE">{appYear}</Text>
        <Icon type={Icon.TYPE.EXPAND} size={Icon.SIZES.XS} color={themeColor.white} />
      </Touchable>
      <YearBottomSheet {...titles} visible={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
};

/**
 * Declared below the component that uses it, which works because it is read when the chip is
 * drawn, after the module has run.
 */
const HIT_SLOP = { top: 10, bottom: 10, left: 8, right: 8 };

const styles = StyleSheet.create({
  chip: { flexDirection: 'row', alignItems: 'center', gap: 4, marginRight: 8 },
});
