/*
 * Shows who is logged in, a list of links to other screens, and the button that logs out. Name and
 * email come from the store, so the card follows their changes without local state. Each link only
 * navigates by route name, so a renamed route has to be changed here too.
 */
import { type Ref, useContext } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SecondaryButton } from '@/common/Buttons';
import { ListCard } from '@/common/FormKit';
import { TabBarScrollContext } from '@/common/navigation/TabBarScrollContext';
import { useAppNavigation } from '@/common/navigation/useAppNavigation';
import { commonStyles } from '@/common/styles';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import { SafeArea } from '@/common/VelmorScreen/SafeArea';
import { logOut } from '@/services/actions/logOut';
import { getName } from '@/services/userName';
import { selectEmail } from '@/store/selectors/user';
import { useSelector } from '@/store/useSelector';

export const Profile = () => {
  // The ref comes from the context of the tab bar, which lets code outside this screen reach its
  // scroll view. Without a provider it is undefined, and the list still scrolls.
  const scroll = useContext(TabBarScrollContext)?.moreTabScrollRef;
  // The two names are joined by a space and trimmed: "Ann" with an empty last name shows as "Ann",
  // without a gap at the end.
  const { firstName, lastName } = useSelector(getName);
  const email = useSelector(selectEmail);
  const navigation = useAppNavigation();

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
        <ListCard title="Tax profile" onPress={() => navigation.navigate('TaxProfile')} />
        <ListCard title="Tax filing" onPress={() => navigation.navigate('FileTaxReturn')} />
        <ListCard title="Quarterly tax calculator" onPress={() => navigation.navigate('QtcFlow')} />
        <ListCard title="Export data" onPress={() => navigation.navigate('ExportData')} />
        <SecondaryButton title="Log out" onPress={() => void logOut()} />
      </ScrollView>
    </SafeArea>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColor.defaultBGColor },
  content: { padding: 16, gap: 24 },
});
