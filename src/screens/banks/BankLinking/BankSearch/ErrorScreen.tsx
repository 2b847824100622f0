/*
 * Takes the place of the bank list when loading it failed, and offers two ways on. Retry starts
 * the same load again; the other button goes to Plaid without a bank. Which of the screens is
 * shown next depends on the store's status, not on anything kept here.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { Animation } from '@/platform/animation';
import { logClickEvent, trackScreenOpen } from '@/services/analytics/events';
import type { BankSearchState } from './useBankSearch';

const RETRY = 'Retry';
/**
 * Serves as button title and as the text logged by openPlaidNormally, so the two cannot drift
 * apart.
 */
const SEARCH = 'Search your bank on Plaid';

/** The list of banks cannot be had, but the link has a search of its own. */
export const ErrorScreen = (props: BankSearchState) => {
  // Runs once per mount. A retry that changes the status swaps this screen for the loader, so a
  // second failure mounts it anew and counts as another opening.
  useEffect(() => trackScreenOpen('bankapierrorscreen'), []);
  const retry = () => {
    logClickEvent({
      short_desc: 'bankapierrorscreen_retry',
      text: RETRY,
      type: CLICK_EVENT_TYPE.PRIMARY,
    });
    // A failed status does not stop getBankListDataIfNeeded, so this sends a new request.
    props.fetchBankListData();
  };
  return (
    <VelmorScreen
      withoutLogo
      withBack
      onBackPress={props.onBackPress}
      buttonCase={BUTTON_GROUP.PRIMARY_SECONDARY}
      primaryButtonTitle={RETRY}
      primaryButtonOnPress={retry}
      secondaryButtonTitle={SEARCH}
      secondaryButtonOnPress={() => props.openPlaidNormally(SEARCH)}
    >
      <View style={styles.content}>
        <Animation source={animationIndex.error505} style={styles.animation} />
        <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header">
          Oops! We're sorry
        </Text>
        <Text type="BASE" center color={themeColor.silver}>
          We're having trouble loading the banks for you. Please retry or connect your statements by
          searching for your bank on Plaid.
        </Text>
      </View>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  animation: { width: 200, height: 200 },
});
