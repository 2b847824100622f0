/*
 * Lays out the menu tab of the account: a fixed bar on top, and below it one scroll with head,
 * tiles, titled rows and the version. useProfile supplies the rows together with the handlers, so
 * the screen holds no state and settles just the order of the sections and whether the invitation
 * appears. A pressed row is handed back whole to openRow, which reads its title and target.
 */
import { type Ref, useContext } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { TabBarScrollContext } from '@/kit/navigation/TabBarScrollContext';
import { themeColor } from '@/kit/theme';
import { SafeArea } from '@/kit/VelmorScreen/SafeArea';
import { ViewportScrollView } from '@/kit/Viewport';
import { ProfileHead, ProfileSection, ProfileTabButton, ProfileTiles } from '@/shared/ProfileTab';
import { AwareViewWithEvent, isReferAndEarnEnabled } from '@/shared/ReferAndEarn';
import { useSelector } from '@/store/useSelector';
import { CompletionRing } from './components/CompletionRing';
import { ProfileBar } from './components/ProfileBar';
import { VersionLine } from './components/VersionLine';
import { MORE_TAB_SECTIONS } from './data/sections';
import { useProfile } from './hooks/useProfile';

export const Profile = () => {
  // The ref belongs to the tab bar's context, so the scroll view can also be reached from outside
  // this screen. Where the context holds nothing, the ref is undefined and the list scrolls
  // without it.
  const scroll = useContext(TabBarScrollContext)?.moreTabScrollRef;
  const { CATEGORIZED_BUTTONS, openRow, ...open } = useProfile();
  const canInvite = useSelector(isReferAndEarnEnabled);

  // A row without isVisible is shown, because the default steps in for undefined; an explicit
  // false hides it. The title is the React key, so two rows of one section must not share a title.
  // The section is rendered even if the filter leaves it no rows.
  const sectionOf = (key: keyof typeof CATEGORIZED_BUTTONS) => (
    <ProfileSection title={MORE_TAB_SECTIONS[key]}>
      {CATEGORIZED_BUTTONS[key]
        .filter(({ isVisible = true }) => isVisible)
        .map((row) => (
          <ProfileTabButton key={row.title} {...row} onPress={() => openRow(row)} />
        ))}
    </ProfileSection>
  );

  return (
    <SafeArea style={styles.screen}>
      <ProfileBar />
      <ViewportScrollView
        ref={scroll as Ref<ScrollView>}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <ProfileHead>
          <CompletionRing onPress={open.openTaxProfile} />
        </ProfileHead>
        <ProfileTiles
          onPressAccounts={open.openLinkedAccounts}
          onPressDetails={open.openAccountDetails}
        />
        <View style={styles.divider} />
        {sectionOf('SMART_TOOLS')}
        {sectionOf('YOUR_TAXES_AND_TOOLS')}
        {canInvite ? (
          <ProfileSection title={MORE_TAB_SECTIONS.INVITE_FRIENDS}>
            <View style={styles.card}>
              <AwareViewWithEvent flow="MORE_TAB" />
            </View>
          </ProfileSection>
        ) : null}
        {sectionOf('YOUR_TRANSACTIONS')}
        {sectionOf('MORE_OPTIONS')}
        <VersionLine />
      </ViewportScrollView>
    </SafeArea>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColor.defaultBGColor },
  content: { paddingHorizontal: 16, paddingBottom: 32 },
  divider: { height: 1, backgroundColor: themeColor.black80 },
  card: { marginVertical: 8 },
});
