import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { useAppNavigation } from '@/common/navigation/useAppNavigation';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import { SafeArea } from '@/common/VelmorScreen/SafeArea';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { fetchPlaidLinkTokenIfNeeded } from '@/services/actions/linkToken';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { dispatch } from '@/store/storeRef';
import { AddExpensesDrawer } from './components/AddExpensesDrawer';
import { ProfileHead } from './components/ProfileHead';
import { ProfileTabButton } from './components/ProfileTabButton';
import { ProfileTiles } from './components/ProfileTiles';
import { type MenuEntry, PROFILE_MENU } from './data/profileMenu';

export const Profile = () => {
  const navigation = useAppNavigation();
  const [isDrawerOpen, setIsDrawerOpen] = useState(false);
  useEffect(() => void dispatch(fetchPlaidLinkTokenIfNeeded()), []);

  const press = ({ title, clickText = title, target }: Omit<MenuEntry, 'icon'>) => {
    logClickEvent({
      short_desc: 'profile_tab',
      type: CLICK_EVENT_TYPE.TAB,
      text: clickText,
      screen: 'link_later_home',
    });
    if (target) {
      navigation.navigate(...target);
      return;
    }
    logInfoEvent({ short_desc: 'link account interventions' });
    setIsDrawerOpen(true);
  };

  return (
    <SafeArea style={styles.screen}>
      <View style={styles.bar}>
        <Image
          accessibilityLabel="Velmor"
          source={assetIndex.velmorLogoSmall}
          resizeMode="contain"
          style={styles.logo}
        />
      </View>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <ProfileHead />
        <ProfileTiles
          onPressAccounts={() => press({ title: 'Linked accounts' })}
          onPressDetails={() => navigation.navigate('AccountDetails')}
        />
        <View style={styles.divider} />
        {PROFILE_MENU.map(({ title, entries }) => (
          <View key={title} style={styles.section}>
            <Text
              fontWeight="SemiBold"
              color={themeColor.silver}
              accessibilityRole="header"
              level={2}
              style={styles.sectionTitle}
            >
              {title}
            </Text>
            {entries.map((entry) => (
              <ProfileTabButton key={entry.title} {...entry} onPress={() => press(entry)} />
            ))}
          </View>
        ))}
      </ScrollView>
      {isDrawerOpen ? <AddExpensesDrawer closeBottomSheet={() => setIsDrawerOpen(false)} /> : null}
    </SafeArea>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColor.defaultBGColor },
  bar: { height: 53, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 94, height: 17 },
  content: { paddingHorizontal: 16, paddingBottom: 32 },
  divider: { height: 1, backgroundColor: themeColor.black80 },
  section: { gap: 8, marginTop: 24 },
  sectionTitle: { fontSize: 10, lineHeight: 16, textTransform: 'uppercase' },
});
