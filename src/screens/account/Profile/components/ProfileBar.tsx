/*
 * Shows the app year from the store as a pill in the logo bar and keeps one local flag, whether
 * the drawer is open. A press on the pill logs the click and raises the flag; the drawer receives
 * callbacks to lower or raise it itself. The year is not set here: a change reaches the pill
 * through the store. The action cards of the current and the previous year become the tags beside
 * those years in the drawer.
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
import { LogoBar } from '@/shared/ProfileTab';
import { SwitchAppYearDrawer } from '@/shared/YearSwitcher';
import { selectActionCards } from '@/store/selectors/home';
import { useSelector } from '@/store/useSelector';
import { getPendingActionTag } from '../data/pendingActions';

/** The logo, and the tax year with the sheet that changes it. */
export const ProfileBar = () => {
  const appYear = useSelector((state) => state.appYear);
  // Looked up by year further down. A year with one counted card gets "1 PENDING ACTION", one with
  // three gets "3 PENDING ACTIONS", and a count of 0 gives undefined, so that year has no tag.
  const cards = useSelector(selectActionCards);
  const [isDrawerOpen, setIsDrawerOpen] = useState(false);
  // The logged text is the year shown at the moment of the press, before the drawer can change it.
  const pressYear = () => {
    logClickEvent({
      short_desc: 'year_switch_clicked',
      type: CLICK_EVENT_TYPE.TAB,
      text: String(appYear),
    });
    setIsDrawerOpen(true);
  };
  return (
    <LogoBar>
      <Touchable
        accessibilityLabel={`${appYear}, change the tax year`}
        hitSlop={30}
        onPress={pressYear}
        style={styles.year}
      >
        <Text type="S">{appYear}</Text>
        <Icon type={Icon.TYPE.CHEVRON_DOWN} size={Icon.SIZES.XXS} color={themeColor.white} />
      </Touchable>
      <SwitchAppYearDrawer
        appYear={appYear}
        isVisible={isDrawerOpen}
        closeAppYearDrawer={() => setIsDrawerOpen(false)}
        openAppYearDrawer={() => setIsDrawerOpen(true)}
        infoTagTextMap={{
          [APP_CURR_YEAR]: getPendingActionTag(cards[APP_CURR_YEAR]),
          [APP_PREV_YEAR]: getPendingActionTag(cards[APP_PREV_YEAR]),
        }}
      />
    </LogoBar>
  );
};

/**
 * The absolute position takes the pill out of the bar's layout, so it neither moves the logo nor
 * is moved by it.
 */
const styles = StyleSheet.create({
  year: {
    position: 'absolute',
    right: 16,
    width: 75,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 16,
    backgroundColor: themeColor.black80,
  },
});
