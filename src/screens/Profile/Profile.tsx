/*
 * Lays out the profile tab from top to bottom: a head with a ring, two large buttons, titled
 * sections of rows, logging out and a version line. One hook supplies both the rows, grouped by
 * section key, and the functions that open them, while this code adds their order, headings and
 * visibility. Two store selectors decide whether account details ask for attention and whether the
 * invitation section exists.
 */
import { type ReactNode, type Ref, useContext } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { SecondaryButton } from '@/common/Buttons';
import { TabBarScrollContext } from '@/common/navigation/TabBarScrollContext';
import { ProfileTabButton } from '@/common/ProfileTabButton';
import { AwareViewWithEvent, isReferAndEarnEnabled } from '@/common/ReferAndEarn';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import { SafeArea } from '@/common/VelmorScreen/SafeArea';
import { ViewportScrollView } from '@/common/Viewport';
import { logOut } from '@/services/actions/logOut';
import { isActionRequiredInProfileDetails } from '@/services/secondaryEmail';
import { useSelector } from '@/store/useSelector';
import { ProfileBar } from './components/ProfileBar';
import { ProfileHead } from './components/ProfileHead';
import { TopButton } from './components/TopButton';
import { VersionLine } from './components/VersionLine';
import { MORE_TAB_SECTIONS } from './data/sections';
import { useProfile } from './hooks/useProfile';

/**
 * The capitals are made here, so the titles may be stored in ordinary spelling. The header role
 * lets screen readers announce the title as a heading.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text
      fontWeight="SemiBold"
      color={themeColor.silver}
      accessibilityRole="header"
      level={2}
      style={styles.sectionTitle}
    >
      {title.toUpperCase()}
    </Text>
    {children}
  </View>
);

export const Profile = () => {
  // The ref comes from a context, so code outside this screen can reach the scroll view. Without a
  // context value it is undefined, and the list still renders.
  const scroll = useContext(TabBarScrollContext)?.moreTabScrollRef;
  // What remains of the hook's result is gathered in one object for the ring and the two top
  // buttons; rows go through openRow instead.
  const { CATEGORIZED_BUTTONS, openRow, ...open } = useProfile();
  const isActionRequired = useSelector(isActionRequiredInProfileDetails);
  const canInvite = useSelector(isReferAndEarnEnabled);

  // The key picks both the title and the rows, so it has to exist in both tables. A row without
  // isVisible is shown, because the default is true, while one with false is dropped. Titles serve
  // as React keys and must therefore differ within a section. If no row is left, the heading still
  // stands.
  const sectionOf = (key: keyof typeof CATEGORIZED_BUTTONS) => (
    <Section title={MORE_TAB_SECTIONS[key]}>
      {CATEGORIZED_BUTTONS[key]
        .filter(({ isVisible = true }) => isVisible)
        .map((row) => (
          <ProfileTabButton key={row.title} {...row} onPress={() => openRow(row)} />
        ))}
    </Section>
  );

  // The invitation section is written out between the built ones because it holds a card and not
  // rows. Its heading sits inside the same condition, so both disappear together.
  return (
    <SafeArea style={styles.screen}>
      <ProfileBar />
      <ViewportScrollView
        ref={scroll as Ref<ScrollView>}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <ProfileHead onPressRing={open.openTaxProfile} />
        <View style={styles.topButtons}>
          <TopButton title="Linked accounts" icon="MyAccounts" onPress={open.openLinkedAccounts} />
          <TopButton
            title="Account details"
            icon="AccountDetails"
            isActionRequired={isActionRequired}
            onPress={open.openAccountDetails}
          />
        </View>
        <View style={styles.divider} />
        {sectionOf('SMART_TOOLS')}
        {sectionOf('YOUR_TAXES_AND_TOOLS')}
        {canInvite ? (
          <Section title={MORE_TAB_SECTIONS.INVITE_FRIENDS}>
            <View style={styles.card}>
              <AwareViewWithEvent flow="MORE_TAB" />
            </View>
          </Section>
        ) : null}
        {sectionOf('YOUR_TRANSACTIONS')}
        {sectionOf('MORE_OPTIONS')}
        <SecondaryButton title="Log out" onPress={() => void logOut()} />
        <VersionLine />
      </ViewportScrollView>
    </SafeArea>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColor.defaultBGColor },
  content: { paddingHorizontal: 16, paddingBottom: 32 },
  topButtons: { flexDirection: 'row', marginVertical: 24 },
  divider: { height: 1, backgroundColor: themeColor.black80 },
  section: { marginVertical: 12 },
  card: { marginVertical: 8 },
  sectionTitle: { marginBottom: 4, fontSize: 10, lineHeight: 16 },
});
