/*
 * Shows the profile tab of the link-later mode: the head, two tiles and a menu built from
 * PROFILE_MENU. Menu entries and the accounts tile go through press, which logs the click and then
 * either navigates or opens the drawer for adding expenses. The details tile navigates directly.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/common/navigation/useAppNavigation';
import {
  LogoBar,
  ProfileHead,
  ProfileSection,
  ProfileTabButton,
  ProfileTiles,
} from '@/common/ProfileTab';
import { themeColor } from '@/common/theme';
import { SafeArea } from '@/common/VelmorScreen/SafeArea';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { fetchPlaidLinkTokenIfNeeded } from '@/services/actions/linkToken';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { dispatch } from '@/store/storeRef';
import { AddExpensesDrawer } from './components/AddExpensesDrawer';
import { Avatar } from './components/Avatar';
import { type MenuEntry, PROFILE_MENU } from './data/profileMenu';

export const Profile = () => {
  const navigation = useAppNavigation();
  // The drawer is mounted only while this is true, so it starts afresh each time it opens.
  const [isDrawerOpen, setIsDrawerOpen] = useState(false);
  // Runs once, when the tab mounts. The void keeps the promise from being returned, as React would
  // take a returned value for the effect's cleanup.
  useEffect(() => void dispatch(fetchPlaidLinkTokenIfNeeded()), []);

  // The logged text is clickText where an entry has one, otherwise its title. The accounts tile
  // passes a title alone, so it has no target and ends at the drawer.
  const press = ({ title, clickText = title, target }: Omit<MenuEntry, 'icon'>) => {
    logClickEvent({
      short_desc: 'profile_tab',
      type: CLICK_EVENT_TYPE.TAB,
      text: clickText,
      screen: 'link_later_home',
    });
    if (target) {
      // The target is a tuple of navigate's arguments, such as the screen's name and its
      // parameters.
      navigation.navigate(...target);
      return;
    }
    logInfoEvent({ short_desc: 'link account interventions' });
    setIsDrawerOpen(true);
  };

  return (
    <SafeArea style={styles.screen}>
      <LogoBar />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <ProfileHead>
          <Avatar />
        </ProfileHead>
        <ProfileTiles
          onPressAccounts={() => press({ title: 'Linked accounts' })}
          onPressDetails={() => navigation.navigate('AccountDetails')}
        />
        <View style={styles.divider} />
        {PROFILE_MENU.map(({ title, entries }) => (
          <ProfileSection key={title} title={title}>
            {entries.map((entry) => (
              <ProfileTabButton key={entry.title} {...entry} onPress={() => press(entry)} />
            ))}
          </ProfileSection>
        ))}
      </ScrollView>
      {isDrawerOpen ? <AddExpensesDrawer closeBottomSheet={() => setIsDrawerOpen(false)} /> : null}
    </SafeArea>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColor.defaultBGColor },
  content: { paddingHorizontal: 16, paddingBottom: 32 },
  divider: { height: 1, backgroundColor: themeColor.black80 },
});
