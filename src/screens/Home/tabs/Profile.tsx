/*
 * Shows the user's name and email with a button that logs out. Name and email come from the store,
 * and the scroll view hands its ref to the tab bar's context. Logging out first replaces the
 * navigation at its root, then resets the session through the store, and last logs the event.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { type Ref, useContext } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { SecondaryButton } from '@/common/Buttons';
import { commonStyles } from '@/common/styles';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import { SafeArea } from '@/common/VelmorScreen/SafeArea';
import { setMachineRestartTime } from '@/services/actions/bookkeeping';
import { logoutUserAndSetInitialValues } from '@/services/actions/session';
import { logInfoEvent } from '@/services/analytics/events';
import { getName } from '@/services/userName';
import { selectEmail } from '@/store/selectors/user';
import { dispatch } from '@/store/storeRef';
import { TabBarScrollContext } from '../TabBarScrollContext';

/**
 * Climbs from parent to parent until a navigator has none. The tab sits in nested navigators, and
 * a reset on an inner one would replace only that one's routes.
 */
const rootOf = (navigation: NavigationProp<ParamListBase>): NavigationProp<ParamListBase> => {
  const parent = navigation.getParent<NavigationProp<ParamListBase>>();
  return parent ? rootOf(parent) : navigation;
};

export const Profile = () => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  // Undefined outside the context's provider; the list then scrolls without a shared ref.
  const scroll = useContext(TabBarScrollContext)?.moreTabScrollRef;
  const { firstName, lastName } = useSelector(getName);
  const email = useSelector(selectEmail);

  const logOut = () => {
    // The only route left is Welcome, so there is no signed-in screen to go back to. This comes
    // before the dispatches, which change the data that those screens read.
    rootOf(navigation).reset({ index: 0, routes: [{ name: 'Welcome' }] });
    dispatch(logoutUserAndSetInitialValues());
    dispatch(setMachineRestartTime());
    logInfoEvent({ short_desc: 'user_logged_out' });
  };

  return (
    <SafeArea style={styles.screen}>
      <ScrollView ref={scroll as Ref<ScrollView>} contentContainerStyle={styles.content}>
        <View style={commonStyles.card}>
          <Text type="L" fontWeight="SemiBold">
            {`${firstName} ${lastName}`.trim()}
          </Text>
          {email ? (
            <Text type="S" color={themeColor.silver} numberOfLines={1} style={commonStyles.mt4}>
              {email}
            </Text>
          ) : null}
        </View>
        <SecondaryButton title="Log out" onPress={logOut} />
      </ScrollView>
    </SafeArea>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColor.defaultBGColor },
  content: { padding: 16, gap: 24 },
});
