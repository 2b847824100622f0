/*
 * Renders a still example of a deduction summary as one step of the explanation, built from
 * constants instead of the user's own expenses. Three titled sections stand under one heading, two
 * of them drawn by sibling components and the merchants drawn here. Moving on or back goes through
 * useExplainerSteps, which logs the click and then sends NEXT or PREV to the level flow. The hook
 * also registers goBack for the hardware key, so the key and the header button do the same. Moving
 * on additionally persists that the explanation has been seen.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { DriftAnimation } from '@/kit/DriftAnimation';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE, ScreenScroll, VelmorScreen } from '@/kit/VelmorScreen';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch } from '@/store/storeRef';
import { StaticExpenseSummary } from './StaticExpenseSummary';
import { StaticTopBusinessCategories } from './StaticTopBusinessCategories';
import { useExplainerSteps } from './useExplainerSteps';

/**
 * Serves both as the button title and as the text of the click report, so what is logged stays
 * what was shown.
 */
const GOT_IT = 'Got it!';
/**
 * Shared by the outer and the inner animation, so that the screen and its content start and end
 * together.
 */
const ENTRY = { delay: 700, duration: 500 };

/**
 * `as const` keeps each logo a literal key, which lets the compiler check it against assetIndex.
 * The names are React keys and have to stay unique.
 */
const MERCHANTS = [
  { name: 'Starbucks', logo: 'starbucksLogo' },
  { name: 'Verizon', logo: 'verizonLogo' },
  { name: 'Apple', logo: 'newAppleLogo' },
  { name: 'Google', logo: 'googleLogo' },
  { name: 'Shopify', logo: 'shopifyLogo' },
] as const;

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View>
    <Text type="XS" color={themeColor.silver} style={styles.sectionTitle}>
      {title}
    </Text>
    {children}
  </View>
);

/**
 * The row's negative margin cancels the side padding of the page, and the same padding is put back
 * inside the scrolled content. The first tile therefore lines up with the section title, yet tiles
 * can slide to the screen's edge.
 */
const TopMerchants = () => (
  <ScreenScroll
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.merchants}
    contentContainerStyle={styles.merchantRow}
  >
    {MERCHANTS.map(({ name, logo }) => (
      <View key={name} style={styles.merchant}>
        <View style={styles.tile}>
          <Image source={assetIndex[logo]} resizeMode="contain" style={styles.logo} />
        </View>
        <Text type="BASE" center numberOfLines={1} style={styles.merchantName}>
          {name}
        </Text>
      </View>
    ))}
  </ScreenScroll>
);

/** What a summary looks like, before there is one. */
export const StaticDeductionSummary = () => {
  const { goBack, goOn } = useExplainerSteps('PlaidDropv3Deductions');
  const end = () => {
    // The first time leads back to the ways to link, later ones on without a bank.
    goOn(GOT_IT);
    // Saved after goOn has sent NEXT, so the flag still holds its old value at that moment. Saved
    // earlier, a first pass would already look like a later one.
    dispatch(savePersistedData(PERSIST_REDUX_PATHS.hasSeenHowItWorks, true));
  };
  return (
    <DriftAnimation {...ENTRY} initialPosition={0} style={styles.screen}>
      <VelmorScreen
        withoutLogo
        withBack
        onBackPress={goBack}
        useNewBackground
        hasExplicitStatusBar
        iOSStatusBarStyle={styles.statusBar}
        scrollableChildren
        containerStyle={styles.fullWidth}
        wrapperStyles={styles.content}
        buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
        primaryButtonTitle={GOT_IT}
        primaryButtonOnPress={end}
      >
        <DriftAnimation {...ENTRY} initialPosition={100}>
          <Text
            type="H6"
            fontWeight="SemiBold"
            center
            accessibilityRole="header"
            style={styles.heading}
          >
            Get a detailed deduction summary based on your expense review
          </Text>
          <View style={styles.sections}>
            <Section title="TOP BUSINESS DEDUCTION CATEGORIES">
              <StaticTopBusinessCategories />
            </Section>
            <Section title="EXPENSE SUMMARY">
              <StaticExpenseSummary />
            </Section>
            <Section title="TOP MERCHANTS">
              <TopMerchants />
            </Section>
          </View>
        </DriftAnimation>
      </VelmorScreen>
    </DriftAnimation>
  );
};

/**
 * A merchant name is 80 wide over a tile of 64, and the left margin of -8 is half the difference,
 * which centres it. With a gap of 16 between tiles, neighbouring names just meet without
 * overlapping.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  statusBar: { backgroundColor: themeColor.onbRevampBgColor },
  // The merchants scroll from edge to edge, so the sides belong to what scrolls.
  fullWidth: { marginHorizontal: 0 },
  content: { paddingHorizontal: MARGIN_SIDE, paddingBottom: 20 },
  heading: { marginTop: 20, marginBottom: 39 },
  sections: { gap: 48 },
  sectionTitle: { marginBottom: 12, letterSpacing: 1 },
  merchants: { marginHorizontal: -MARGIN_SIDE },
  merchantRow: { gap: 16, paddingHorizontal: MARGIN_SIDE },
  merchant: { width: 64, gap: 8 },
  // The longest name is a little wider than its tile.
  merchantName: { width: 80, maxWidth: 80, marginLeft: -8 },
  tile: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: themeColor.white,
  },
  logo: { width: 54, height: 54 },
});
