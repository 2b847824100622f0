/*
 * Draws the pill with the selected tax year and, beside it, the drawer that changes it. The year
 * is read from the store and passed down, while whether the drawer is visible is local state;
 * nothing here writes the year. A selector over the filing state decides whether the previous
 * year's entry in the drawer carries a tag.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { SwitchAppYearDrawer } from '@/shared/YearSwitcher';
import { useSelector } from '@/store/useSelector';
import { isPrevYearToFile } from '../data/filingSeason';

const TAG_STYLE = { color: themeColor.velmorOrange };

/** The selected tax year at the right end of the nav bar, with the sheet that changes it. */
export const YearControl = () => {
  const appYear = useSelector((state) => state.appYear);
  // The selector reads the clock itself, so the passing of a deadline alone doesn't cause a
  // render.
  const isToFile = useSelector(isPrevYearToFile);
  const [isOpen, setIsOpen] = useState(false);
  // Given to the pill and to the drawer alike, so an opening from either is logged, with the year
  // selected before any change.
  const open = () => {
    logClickEvent({
      short_desc: 'year_switch_clicked',
      type: CLICK_EVENT_TYPE.TAB,
      text: String(appYear),
    });
    setIsOpen(true);
  };
  return (
    <>
      <Touchable
        accessibilityLabel={`${appYear}, change the tax year`}
        hitSlop={30}
        onPress={open}
        style={styles.pill}
      >
        <Text type="S">{appYear}</Text>
        <Icon type={Icon.TYPE.CHEVRON_DOWN} size={Icon.SIZES.XXS} color={themeColor.white} />
      </Touchable>
      <SwitchAppYearDrawer
        appYear={appYear}
        isVisible={isOpen}
        closeAppYearDrawer={() => setIsOpen(false)}
        openAppYearDrawer={open}
        infoTagTextMap={{
          [APP_CURR_YEAR]: undefined,
          [APP_PREV_YEAR]: isToFile ? 'TAX FILING SEASON' : undefined,
        }}
        infoTextStyle={TAG_STYLE}
      />
    </>
  );
};

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginRight: 8,
    paddingVertical: 4,
    paddingLeft: 12,
    paddingRight: 8,
    borderRadius: 16,
    backgroundColor: themeColor.black80,
  },
});
