/*
 * Lists the accounts linked so far, one accordion per bank, and offers to link another or to go
 * on. The screen keeps no state: useLinkMoreAccounts supplies the Map of banks, the flat list of
 * accounts and both button handlers, and the markup lays them out. The accordions follow the
 * insertion order of the Map, so any change of order belongs in the grouping, not here.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { BankAccordion } from './BankAccordion';
import { useLinkMoreAccounts } from './useLinkMoreAccounts';

const HEADER_HEIGHT = 132;

const Header = () => {
  // The picture is sized from the window and so follows a rotation. At a width of 400 it is 400 by
  // 320, taller than the header, which is why the grid layer clips what overflows.
  const { width } = useWindowDimensions();
  return (
    <View style={styles.header}>
      <View style={styles.grid} aria-hidden>
        <assetIndex.CardTypeGrid width={width} height={width * 0.8} />
      </View>
      <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header">
        Link all your accounts to find every deduction
      </Text>
    </View>
  );
};

export const LinkMoreAccountsRevamp = () => {
  // The count and the accordions come from the same grouping, so they agree: banks with 2 and 1
  // accounts give a total of 3.
  const { accounts, groupedByBanks, onPrimaryButtonPress, onSecondaryButtonPress } =
    useLinkMoreAccounts();
  return (
    <VelmorScreen
      screen="LinkMoreAccounts"
      useNewBackground
      withoutHeader
      containerStyle={styles.fullWidth}
      buttonCase={BUTTON_GROUP.PRIMARY_SECONDARY}
      primaryButtonTitle="Link another account"
      primaryButtonOnPress={onPrimaryButtonPress}
      secondaryButtonTitle="Continue"
      secondaryButtonOnPress={onSecondaryButtonPress}
    >
      <Header />
      <Text style={styles.count}>{`Total added so far (${accounts.length})`}</Text>
      <View style={styles.lists}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.scrolled}>
          {[...groupedByBanks].map(([bankName, ofBank], index) => (
            <BankAccordion
              key={bankName}
              bankName={bankName}
              accounts={ofBank}
              index={index}
              backgroundColor={themeColor.onbRevampBgColor}
              borderColor={themeColor.black70}
            />
          ))}
        </ScrollView>
        <LinearGradient colors={['#0D0F0F00', '#0D0F0FE6']} style={styles.fade} />
      </View>
    </VelmorScreen>
  );
};

export const LinkMoreAccountsFC = () => <LinkMoreAccountsRevamp />;

/**
 * The bottom padding of the list equals the height of the fade over it, 70, so the last accordion
 * can be scrolled clear of it. Change both together.
 */
const styles = StyleSheet.create({
  fullWidth: { marginHorizontal: 0 },
  header: {
    height: HEADER_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 32,
    backgroundColor: themeColor.black,
  },
  grid: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  count: { marginHorizontal: 16, marginTop: 20, marginBottom: 12 },
  lists: { flex: 1 },
  scrolled: { paddingHorizontal: 16, paddingBottom: 70 },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 70, pointerEvents: 'none' },
});
