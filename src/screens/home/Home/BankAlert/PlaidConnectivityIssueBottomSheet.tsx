/*
 * Explains a connection problem in a bottom sheet: which banks are affected, when it may be over,
 * and where to ask for help. The outer component owns the sheet and its analytics, one event on
 * mount and one on closing; Content sits inside the sheet and closes it through the sheet's
 * context. One bank is named in the heading, while several are listed under it.
 */
import { endOfDay, isPast } from 'date-fns';
import { useContext, useEffect, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { getFormattedDateTimeValue } from '@/constants/helpers/dates';
import { pluralizeWord } from '@/constants/helpers/texts';
import { DATE_FORMATS } from '@/constants/years';
import { BottomSheetContext, DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton, Touchable } from '@/kit/Buttons';
import type { AppNavigation } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logInfoEvent, trackDrawerOpen } from '@/services/analytics/events';
import { getFarthestResolutionDate, type ProblematicBank } from '../data/problematicBanks';
import { BankList } from './BankList';

type Props = {
  bankData: readonly ProblematicBank[];
  navigation: Pick<AppNavigation, 'navigate'>;
  onClose: () => void;
};

/**
 * Names the opening event and is also the screen that the other events of the sheet refer to.
 */
const SCREEN = 'plaid_error_bottom_sheet_open';
const HELP = {
  h1: 'How can we help?',
  h2: 'We respond back on email usually within the next business day.',
};

/**
 * Promises a day only while that day is not over; otherwise the text stays vague.
 */
const resolutionText = (banks: readonly ProblematicBank[]): string => {
  const words = { singularWord: 'bank', pluralWord: 'banks', count: banks.length };
  const ours = pluralizeWord(words);
  const date = getFarthestResolutionDate(banks);
  // The date counts to its very end: one that falls on the 10th is still shown during the evening
  // of the 10th and dropped from the 11th on.
  if (!date || isPast(endOfDay(date)))
    return `We are working with Plaid and your ${ours} to resolve the issue at the earliest.`;
  const day = getFormattedDateTimeValue(date, DATE_FORMATS.DISPLAY_FORMAT);
  return `We expect the issue with Plaid and your ${ours} to be resolved by ${day}.`;
};

const Content = ({ bankData, navigation }: Omit<Props, 'onClose'>) => {
  // Read here and not in the outer component, because the context belongs to the sheet that is
  // rendered around Content.
  const { close } = useContext(BottomSheetContext);
  const isSingle = bankData.length === 1;
  // Anything but exactly one bank gets the general wording, an empty list included.
  const subject = isSingle ? `with ${bankData[0].name ?? ''}` : 'for some of your banks';
  // Navigates first and then closes the sheet, so that it does not stay open over the help screen.
  const contactUs = () => {
    navigation.navigate('ContactUs', HELP);
    close?.();
  };
  return (
    <View style={styles.content}>
      {isSingle ? <Image source={assetIndex.bankWarning} style={styles.picture} /> : null}
      <Text type="XS" color={themeColor.velmorYellow} style={styles.lead}>
        Connectivity alert
      </Text>
      <Text type="L" fontWeight="SemiBold" accessibilityRole="header">
        {`Plaid is currently facing connection issues ${subject}`}
      </Text>
      {isSingle ? null : <BankList banks={bankData} />}
      <Text type="BASE" color={themeColor.silver}>
        You might face issues in seeing the latest transactions or your accounts getting unlinked
        occasionally.
      </Text>
      <Text type="BASE" color={themeColor.silver}>
        {resolutionText(bankData)}
      </Text>
      <View style={styles.divider} />
      <View style={styles.help}>
        <Text type="S">If you have any further questions, </Text>
        <Touchable
          title="contact us"
          logEvent={{ shortDesc: 'plaid_error_bottom_sheet_contact_us', screen: SCREEN }}
          hitSlop={8}
          onPress={contactUs}
        >
          <Text type="S" fontWeight="SemiBold" color={themeColor.velmorGreen}>
            contact us
          </Text>
        </Touchable>
      </View>
      <PrimaryButton
        title="Got it"
        logEvent={{ shortDesc: 'plaid_error_bottom_sheet_got_it', screen: SCREEN }}
        onPress={() => close?.()}
      />
    </View>
  );
};

/** Explains why a bank is hard to reach. Open as long as it is mounted. */
export const PlaidConnectivityIssueBottomSheet = ({ onClose, ...others }: Props) => {
  // Keeps the names of the first render, so the opening event tells what the user saw then, even
  // if bankData changes later. A missing name becomes null in the JSON.
  const names = useRef(others.bankData.map(({ name }) => name));
  useEffect(() => {
    const bank_names = JSON.stringify(names.current);
    trackDrawerOpen({ short_desc: SCREEN, extraParams: { bank_names } });
  }, []);
  // Handed to the sheet as its onClose, so the event is logged before the owner hears of the
  // closing and can unmount the sheet.
  const closed = () => {
    logInfoEvent({ short_desc: 'plaid_error_bottom_sheet_close', screen: SCREEN });
    onClose();
  };
  return (
    <DynamicBottomSheet isVisible onClose={closed}>
      <Content {...others} />
    </DynamicBottomSheet>
  );
};

const styles = StyleSheet.create({
  content: { gap: 16 },
  picture: { alignSelf: 'center' },
  lead: { letterSpacing: 1, marginBottom: -8 },
  divider: { height: 1, backgroundColor: themeColor.black70 },
  help: { flexDirection: 'row', flexWrap: 'wrap' },
});
