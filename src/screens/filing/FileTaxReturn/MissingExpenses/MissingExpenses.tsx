/*
 * Lists the accounts with missing months and offers two ways on: sharing the statements or
 * ignoring the gap. Sharing opens the EmailSent screen, which is told to send the request when it
 * mounts. Ignoring first opens IgnoreQuestion, and its confirmation runs the handler from
 * useIgnore, which saves the choice and moves the filing on. The accounts and the load status come
 * from the store, while the open question is local state.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { OVERLAY_TYPE, REDUX_STATUS } from '@/constants/loadStatus';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { selectMissingExpensesStatus } from '@/store/slices/missingExpenses';
import { useSelector } from '@/store/useSelector';
import { TAX_FILING_YEAR } from '../data/vocabulary';
import type { StepProps } from '../flow';
import { AccountCard } from './AccountCard';
import { IgnoreQuestion } from './IgnoreQuestion';
import { useIgnore } from './useIgnore';
import { useMissingExpenses } from './useMissingExpenses';

const SCREEN = 'MissingExpenses';
const SHORT_DESC = 'Missing_expense_mainscreen';

type ClickType = 'PRIMARY' | 'SECONDARY' | 'TERTIARY';
/**
 * Presses on the screen itself use the default short_desc; the confirmation in the popup passes
 * its own to be told apart.
 */
const logPress = (text: string, type: ClickType, short_desc = SHORT_DESC) =>
  logClickEvent({
    short_desc,
    text,
    screen: SCREEN,
    extraParams: {},
    type: CLICK_EVENT_TYPE[type],
  });

/** Asks for the statements of months of which the bank delivered nothing. */
export const MissingExpenses = (props: StepProps<'MissingExpenses'>) => {
  const { navigation } = props;
  const { accounts } = useMissingExpenses(SCREEN);
  const status = useSelector(selectMissingExpensesStatus);
  const ignore = useIgnore(props);
  const [isAsking, setIsAsking] = useState(false);
  // Keeps the accounts of the first render for the log below. The list on screen follows the
  // store, but a refetch that brings a new array must not change the effect's dependency and log
  // the same visit again.
  const [first] = useState(accounts);
  useFocusEffect(
    useCallback(() => {
      const banks = first.map(({ bank_name }) => bank_name);
      const missing_months = first.map((account) => account.missing_months);
      const extraParams = { banks, missing_months };
      logInfoEvent({ short_desc: SHORT_DESC, screen: SCREEN, extraParams });
    }, [first]),
  );

  // Serves both the main button and the one in the popup; the text tells the log which was
  // pressed.
  const share = (text: string) => {
    logPress(text, 'PRIMARY');
    // The screen stays mounted under EmailSent, so a question left open would still be there on
    // the way back.
    setIsAsking(false);
    navigation.navigate('EmailSent', {
      sendEmailOnMount: true,
      emailAPIParams: { missing_expenses: true, year: TAX_FILING_YEAR },
    });
  };
  const ask = () => {
    logPress('Ignore these expenses', 'TERTIARY');
    setIsAsking(true);
  };
  const ignoreAll = async () => {
    logPress('Yes, ignore missing expenses', 'SECONDARY', 'Missing_expense_popup');
    // useIgnore handles a failed request itself and returns normally, so the question closes after
    // success and failure alike.
    await ignore();
    setIsAsking(false);
  };
  // A failed load shows the error overlay, whose button leaves the screen; a pending one shows the
  // loader. In other states the overlay is hidden.
  const hasFailed = status === REDUX_STATUS.FAILED;
  return (
    <VelmorScreen
      screen={SCREEN}
      overlayProps={{
        overlayType: hasFailed ? OVERLAY_TYPE.ERROR : OVERLAY_TYPE.LOADING,
        isVisible: hasFailed || status === REDUX_STATUS.PENDING,
        onButtonPress: navigation.goBack,
      }}
      withBack
      withoutLogo
      scrollableChildren
      middleTitle="Expenses missing"
      buttonCase={BUTTON_GROUP.PRIMARY_TERTIARY}
      primaryButtonTitle="Continue"
      primaryButtonOnPress={() => share('Continue')}
      tertiaryButtonTitle="Ignore these expenses"
      tertiaryButtonOnPress={ask}
    >
      <Image accessible={false} source={assetIndex.creditCardBill} style={styles.picture} />
      <Text type="L" fontWeight="SemiBold" center accessibilityRole="header">
        A.I. noticed that some of the expenses were missing:
      </Text>
      <Text center color={themeColor.silver} style={styles.request}>
        Please send us these statements by email.
      </Text>
      {accounts.map((account) => (
        <AccountCard key={`${account.bank_name} ${account.mask}`} account={account} />
      ))}
      <IgnoreQuestion
        isOpen={isAsking}
        onClose={() => setIsAsking(false)}
        onShare={() => share('I’ll share my statements')}
        onIgnore={ignoreAll}
      />
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 80, height: 80, marginTop: 16, marginBottom: 24 },
  request: { marginTop: 12, marginBottom: 12 },
});
