/*
 * Lists the expenses of the chosen year that were put off, one card per merchant, and opens that
 * merchant's cards on a press. The groups come straight from the store, so decisions made on the
 * pushed screen reach this list without being handed back. Once nothing is left it shows the
 * confetti and, if the route brought onDoneReview, calls it as soon as the screen has the focus.
 */
import {
  type NavigationProp,
  type ParamListBase,
  useIsFocused,
  useNavigation,
} from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import type { TransactionRecord } from '@/contract/records/transactions';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { ListCard } from '@/kit/FormKit';
import type { ScreenProps } from '@/kit/navigation/types';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { Animation } from '@/platform/animation';
import { logClickEvent } from '@/services/analytics/events';
import { haveTransactionsArrived } from '@/services/transactions/selectors';
import { useSelector } from '@/store/useSelector';
import { groupLaterExpenses } from './data/laterGroups';

/**
 * One shared array, so a year without an entry hands the grouping the same argument at each run
 * rather than a new array.
 */
const NONE: TransactionRecord[] = [];

const NothingLeft = () => (
  <View style={laterStyles.empty}>
    <Animation source={animationIndex.actionConfetti} loop={false} style={laterStyles.confetti} />
    <Text fontWeight="SemiBold" center>
      There are no expenses marked for Later
    </Text>
  </View>
);

/** What the user put off, by merchant. */
export const Later = ({ route }: ScreenProps<'LaterScreen'>) => {
  const { onDoneReview } = route.params ?? {};
  const navigation = useAppNavigation();
  const stack = useNavigation<NavigationProp<ParamListBase>>();
  const isFocused = useIsFocused();
  const groups = useSelector(({ transactionsData, appYear }) =>
    groupLaterExpenses(transactionsData.allYearsExpenses[appYear] ?? NONE),
  );
  // Before the transactions have arrived the groups are empty too. Without the first condition the
  // confetti would show, and onDoneReview would run, while the data is still loading.
  const isEmpty = useSelector(haveTransactionsArrived) && groups.length === 0;

  // Told once, when the user is back to see that nothing is left.
  const isTold = useRef(false);
  // The last expense is usually decided while LaterCardScreen covers this one: isEmpty turns true,
  // but isFocused is false, so nothing happens yet. Coming back changes isFocused, the effect runs
  // again and the callback is told. When expenses are put off again the flag is cleared, so the
  // next emptying is told as well.
  useEffect(() => {
    if (!isEmpty) isTold.current = false;
    if (!isEmpty || !isFocused || isTold.current || !onDoneReview) return;
    isTold.current = true;
    onDoneReview(stack);
  }, [isEmpty, isFocused, onDoneReview, stack]);

  const openMerchant = (merchant_name: string) => {
    logClickEvent({
      short_desc: 'LaterGroupClick',
      text: merchant_name,
      type: CLICK_EVENT_TYPE.LIST_ITEM,
      extraParams: { groupName: merchant_name },
    });
    // A push leaves this screen mounted underneath, which keeps isTold alive until the user
    // returns.
    navigation.push('LaterCardScreen', { merchant_name, bucket: 'LATER' });
  };

  return (
    <VelmorScreen
      withoutLogo
      withBack
      scrollableChildren
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Back"
      primaryButtonOnPress={() => navigation.goBack()}
    >
      <Text type="H5" fontWeight="SemiBold" accessibilityRole="header">
        Later
      </Text>
      <Text type="BASE" color={themeColor.silver} style={laterStyles.subtitle}>
        Expenses to review later.
      </Text>
      {isEmpty ? <NothingLeft /> : null}
      {groups.map(({ merchantName, amount, count }) => (
        <ListCard
          key={merchantName}
          title={merchantName}
          description={CurrencyNumberFormatNoDec(amount)}
          suffix={String(count)}
          onPress={() => openMerchant(merchantName)}
        />
      ))}
    </VelmorScreen>
  );
};

const laterStyles = StyleSheet.create({
  subtitle: { marginTop: 4, marginBottom: 24 },
  empty: { alignItems: 'center', paddingTop: 48 },
  // Between the texts, where it takes no room: once it has played, nothing is left of it.
  confetti: { position: 'absolute', top: -24, width: 72, height: 72 },
});
