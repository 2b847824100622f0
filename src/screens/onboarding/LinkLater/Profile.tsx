/*
 * Shows the profile tab of the mode: tiles on top, then the sections of `PROFILE_MENU`. The menu
 * entries and the accounts tile share one handler, which logs the press and then either navigates
 * or opens the drawer that asks for expenses. The details tile navigates directly and skips that
 * log.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { themeColor } from '@/kit/theme';
import { SafeArea } from '@/kit/VelmorScreen/SafeArea';
import { fetchPlaidLinkTokenIfNeeded } from '@/services/actions/linkToken';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import {
  LogoBar,
  ProfileHead,
  ProfileSection,
  ProfileTabButton,
  ProfileTiles,
} from '@/shared/ProfileTab';
import { dispatch } from '@/store/storeRef';
import { AddExpensesDrawer } from './components/AddExpensesDrawer';
import { Avatar } from './components/Avatar';
import { type MenuEntry, PROFILE_MENU } from './data/profileMenu';

export const Profile = () => {
  const navigation = useAppNavigation();
  const [isDrawerOpen, setIsDrawerOpen] = useState(false);
  // Asked for on mount, not on a press, so that the token can be there by the time linking starts.
  useEffect(() => void dispatch(fetchPlaidLinkTokenIfNeeded()), []);

  // Without a `clickText` the title is logged. The accounts tile passes just { title: 'Linked
  // accounts' }, so that text is logged and, with no target, the drawer opens.
  const press = ({ title, clickText = title, target }: Omit<MenuEntry, 'icon'>) => {
    logClickEvent({
      short_desc: 'profile_tab',
      type: CLICK_EVENT_TYPE.TAB,
      text: clickText,
      screen: 'link_later_home',
    });
    if (target) {
      // `target` holds the arguments of `navigate` as a tuple, hence the spread. The return keeps
      // the drawer closed for entries that have somewhere to go.
      navigation.navigate(...target);
      return;
    }
    logInfoEvent({ short_desc: 'link account interventions' });
    setIsDrawerOpen(true);
  };

  // The drawer is mounted only while it is open, so it starts with fresh state each time.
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
