/*
 * Lists the linked accounts and leads to linking a new one. Each time the screen gets focus it
 * fetches the list again, and the store feeds both the ordered cards and the overlay for loading
 * or failure. The overlay covers only the time before a first list, so later fetches run behind
 * the cards. Both ways back lead to the More tab instead of to whatever screen lies below.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { MY_ACCOUNTS } from '@/constants/categories';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { OVERLAY_TYPE, REDUX_STATUS } from '@/constants/loadStatus';
import { APP_FLOWS, TAB_BAR_ROUTE_NAMES } from '@/constants/routeNames';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import { goTo } from '@/kit/navigation/goTo';
import type { ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { scrollsToEdges, VelmorScreen } from '@/kit/VelmorScreen';
import { fetchPlaidAccountInfo } from '@/services/actions/accounts';
import { fetchPlaidLinkTokenIfNeeded } from '@/services/actions/linkToken';
import { onboardPlaidCardsAndStatements } from '@/services/actions/onboardingCompletion';
import { logClickEvent, trackScreenOpen } from '@/services/analytics/events';
import type { RootState } from '@/store/rootState';
import { setPlaidActiveAppFlow } from '@/store/slices/app';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { Card } from './components/Card';
import { inDisplayOrder } from './data/accountOrder';

const LINK = 'Link a new account';

/**
 * Shared by the focus effect and the Retry button. The fetched accounts are handed on to the
 * onboarding step directly, so it works with this answer and needs no second read of the store.
 */
const loadAccounts = () =>
  dispatch(
    fetchPlaidAccountInfo((plaidAccounts) => {
      void dispatch(onboardPlaidCardsAndStatements({ plaidAccounts }));
    }),
  );

/** Until a first list has come, nobody can say that there are no accounts. */
const getOverlayType = ({ plaidAccountInfo }: Pick<RootState, 'plaidAccountInfo'>) => {
  const { plaidAccounts, lastUpdated, status } = plaidAccountInfo;
  // An empty list with a `lastUpdated` above 0 is a real answer, so no overlay hides it. Stored
  // accounts also stay visible when a later fetch fails.
  if (plaidAccounts.length > 0 || lastUpdated > 0) return OVERLAY_TYPE.NONE;
  return status === REDUX_STATUS.FAILED ? OVERLAY_TYPE.ERROR : OVERLAY_TYPE.LOADING;
};

export const MyCards = ({ navigation }: ScreenProps<'MyCards'>) => {
  const stored = useSelector(({ plaidAccountInfo }) => plaidAccountInfo.plaidAccounts);
  // Ordered again only when the stored array is replaced; on other renders FlatList gets the same
  // array and need not treat it as new data.
  const accounts = useMemo(() => inDisplayOrder(stored), [stored]);
  const overlayType = useSelector(getOverlayType);
  // Runs once per mount, unlike the focus effect below, so coming back from another screen is not
  // tracked as a new opening.
  useEffect(() => {
    trackScreenOpen('My Accounts');
    dispatch(fetchPlaidLinkTokenIfNeeded());
  }, []);
  // `useCallback` keeps the effect from running again on each render while focused. `void` drops
  // the promise, because an effect may return only a cleanup function.
  useFocusEffect(useCallback(() => void loadAccounts(), []));

  // A link or the end of a flow may have opened this screen, with anything below it.
  const goToMoreTab = () => goTo(navigation, 'tabBarScreens', { screen: TAB_BAR_ROUTE_NAMES.more });
  // The same handler as the header's back button, so both lead to one place.
  useBackHandler(goToMoreTab);

  const linkAccount = () => {
    // Set before navigating, so the active flow is already known when PlaidLink opens.
    dispatch(setPlaidActiveAppFlow(APP_FLOWS.MyCardsFlow));
    // The short description becomes 'Linkanewaccount', while the text keeps its spaces.
    logClickEvent({
      short_desc: LINK.replaceAll(' ', ''),
      text: LINK,
      type: CLICK_EVENT_TYPE.SECONDARY,
    });
    navigation.navigate('PlaidLink', { invokeKey: 'MyCards' });
  };

  return (
    <VelmorScreen
      screen="MyCards"
      withBack
      withoutLogo
      onBackPress={goToMoreTab}
      overlayProps={{
        overlayType,
        isVisible: overlayType !== OVERLAY_TYPE.NONE,
        buttonTitle: 'Retry',
        onButtonPress: loadAccounts,
      }}
      shouldShowLinearGradient
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle={LINK}
      primaryButtonOnPress={linkAccount}
    >
      <Text type="H6" fontWeight="SemiBold" accessibilityRole="header" style={styles.title}>
        {MY_ACCOUNTS}
        <Text type="H6" color={themeColor.silver}>{`  (${accounts.length})`}</Text>
      </Text>
      <FlatList
        data={accounts}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <Card account={item} navigation={navigation} />}
        showsVerticalScrollIndicator={false}
        style={scrollsToEdges}
        contentContainerStyle={styles.list}
      />
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  title: { marginTop: 8, marginBottom: 16 },
  list: { gap: 16, paddingTop: 4, paddingBottom: 32 },
});
