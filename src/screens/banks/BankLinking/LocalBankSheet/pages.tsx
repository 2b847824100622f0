/*
 * Draws the four pages of the local bank window and hands each decision to LocalBankSheet through
 * a callback. BanksPage loads and filters the banks, SignInPage offers success or failure,
 * AccountsPage collects ticked accounts, and ErrorsPage passes on one of LINK_ERRORS. Which page
 * follows is decided by the parent; the pages keep just the search text and the ticks. The search
 * is the one event sent from here.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { ActivityIndicator, Image, ScrollView, StyleSheet, View } from 'react-native';
import { banks as bankLogos } from '@/constants/categories';
import { PrimaryButton, TertiaryButton, Touchable } from '@/kit/Buttons';
import { CheckBoxWithTitle } from '@/kit/CheckBox';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { TextInputBox } from '@/kit/TextInputBox';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE, scrollsToEdges } from '@/kit/VelmorScreen';
import { type BankLinkAccount, emitBankLinkEvent } from '@/platform/bankLink';
import { BankLogo } from '@/shared/BankLogo';
import { useSelector } from '@/store/useSelector';
import { LINK_ERRORS, type LinkError } from './linkErrors';
import type { Bank } from './linkPurpose';
import { useBanks } from './useBanks';

const SEARCH_PAUSE_MS = 500;

type HeadingProps = { title: string; detail?: string; isCentred?: boolean };

const Heading = ({ title, detail, isCentred }: HeadingProps) => (
  <View style={styles.heading}>
    <Text accessibilityRole="header" fontWeight="SemiBold" fontSize={22} center={isCentred}>
      {title}
    </Text>
    {detail ? (
      <Text center={isCentred} style={styles.explanation}>
        {detail}
      </Text>
    ) : null}
  </View>
);

/** A link to a known login names the bank without its logo, which the app has already. */
const Logo = ({ bank }: { bank: Bank }) => {
  // The array is built anew at each call, but what the selector returns is the logo itself, so an
  // unchanged logo compares equal. The bank list is searched before the linked accounts, and the
  // first match counts even when it has no logo.
  const inApp = useSelector(
    ({ bankList, plaidAccountInfo }) =>
      [
        ...bankList.data,
        ...plaidAccountInfo.plaidAccounts.map(({ plaid_institution }) => plaid_institution),
      ].find(({ institution_id }) => institution_id === bank.id)?.logo_base64_encoded,
  );
  const logo = bank.logo ?? inApp;
  const known = bankLogos[bank.id];
  // The bundled picture serves as long as neither the bank nor the store has a logo; a bank
  // without any of them goes to BankLogo with its name.
  if (known && !logo)
    return <Image source={known.image} style={styles.logo} resizeMode="contain" />;
  return <BankLogo base64Uri={logo} bankName={bank.name} style={styles.logo} />;
};

const Row = (props: { onPress: () => void; label: string; icon?: ReactNode; detail?: string }) => (
  <Touchable onPress={props.onPress} style={styles.row}>
    {props.icon}
    <View style={styles.rowText}>
      <Text>{props.label}</Text>
      {props.detail ? (
        <Text fontSize={13} color={themeColor.silver}>
          {props.detail}
        </Text>
      ) : null}
    </View>
    <Icon type={Icon.TYPE.CHEVRON_RIGHT} size={Icon.SIZES.XS} color={themeColor.silver} />
  </Touchable>
);

export const BanksPage = ({ onChoose }: { onChoose: (bank: Bank) => void }) => {
  const { data: banks, error, isLoading, reLoad } = useBanks();
  const [query, setQuery] = useState('');

  // Typing restarts the timer, so just the text that stands for 500 ms is reported: "we" followed
  // after 200 ms by "wells" sends "wells" alone. The cleanup also runs when the page goes, so a
  // bank chosen within the pause leaves the search unreported. An emptied field reports nothing.
  useEffect(() => {
    if (!query) return;
    const report = () => emitBankLinkEvent('SEARCH_INSTITUTION', { institutionSearchQuery: query });
    const timer = setTimeout(report, SEARCH_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [query]);

  // An empty query matches every bank, and outer spaces and capitals do not matter: " wells" finds
  // Wells Fargo. Until the banks are there, found is undefined, which keeps the message about no
  // match away.
  const found = banks?.filter(({ name }) =>
    name.toLowerCase().includes(query.trim().toLowerCase()),
  );
  return (
    <View style={styles.page}>
      <Heading title="Select your bank" />
      <TextInputBox
        placeholder="Search for your bank"
        placeholderTextColor={themeColor.silver}
        value={query}
        onChangeText={setQuery}
      />
      <ScrollView style={styles.list} keyboardShouldPersistTaps="handled">
        {found?.map((bank) => (
          <Row
            key={bank.id}
            label={bank.name}
            icon={<Logo bank={bank} />}
            onPress={() => onChoose(bank)}
          />
        ))}
        {found?.length === 0 ? (
          <Text center style={styles.explanation}>
            No bank has this name.
          </Text>
        ) : null}
        {isLoading ? (
          <ActivityIndicator accessibilityLabel="Loading" color={themeColor.velmorGreen} />
        ) : null}
        {error ? (
          <>
            <Text center style={styles.explanation}>
              The banks could not be loaded.
            </Text>
            <TertiaryButton title="Try again" onPress={reLoad} />
          </>
        ) : null}
      </ScrollView>
    </View>
  );
};

type SignInProps = { bank: Bank; onSignIn: () => void; onFail: () => void };

/**
 * No input is needed here; the parent's onSignIn still reports SUBMIT_CREDENTIALS. onFail just
 * opens the errors page, without an event.
 */
export const SignInPage = ({ bank, onSignIn, onFail }: SignInProps) => (
  <View style={styles.page}>
    <ScrollView contentContainerStyle={styles.centred}>
      <Logo bank={bank} />
      <Heading
        isCentred
        title={`Sign in to ${bank.name}`}
        detail="This is a practice bank. It asks for no password and holds made-up accounts."
      />
    </ScrollView>
    <PrimaryButton title="Sign in" onPress={onSignIn} />
    <TertiaryButton title="Let the sign-in fail" onPress={onFail} />
  </View>
);

type AccountsProps = {
  bank: Bank;
  accounts: BankLinkAccount[];
  /** These are shared already. */
  knownCount: number;
  /**
   * Gets at least one account, since Continue is disabled without a tick.
   */
  onFinish: (chosen: BankLinkAccount[]) => void;
};

export const AccountsPage = ({ bank, accounts, knownCount, onFinish }: AccountsProps) => {
  // One account is left for a second visit.
  const firstCount = Math.max(2, knownCount + 1);
  // The ticks are set once at mount. Of three new accounts two are ticked; with two known ones,
  // which accountsAt puts first, firstCount is 3 and one new account joins them. A lone mortgage
  // is ticked as well, as slice stops at the end.
  const [chosen, setChosen] = useState(
    () => new Set(accounts.slice(0, firstCount).map(({ id }) => id)),
  );
  const toggle = (isChosen: boolean, id: string) =>
    setChosen((before) => {
      // A copy, because React skips the render when it gets the same Set back.
      const next = new Set(before);
      if (isChosen) next.add(id);
      else next.delete(id);
      return next;
    });
  return (
    <View style={styles.page}>
      <Heading title="Select accounts" detail={`What may be shared from ${bank.name}?`} />
      <ScrollView style={styles.list}>
        {accounts.map(({ id, name, mask }) => (
          <CheckBoxWithTitle
            key={id}
            checked={chosen.has(id)}
            value={id}
            title={`${name} ••${mask}`}
            onPress={toggle}
          />
        ))}
      </ScrollView>
      <PrimaryButton
        title="Continue"
        disabled={chosen.size === 0}
        onPress={() => onFinish(accounts.filter(({ id }) => chosen.has(id)))}
      />
    </View>
  );
};

/**
 * The code serves as the key, so LINK_ERRORS may not hold a code twice.
 */
export const ErrorsPage = ({ onChoose }: { onChoose: (error: LinkError) => void }) => (
  <View style={styles.page}>
    <Heading title="What goes wrong?" />
    <ScrollView style={styles.list}>
      {LINK_ERRORS.map((error) => (
        <Row
          key={error.errorCode}
          label={error.errorMessage}
          detail={error.errorCode}
          onPress={() => onChoose(error)}
        />
      ))}
    </ScrollView>
  </View>
);

/**
 * list takes the height that is left, which keeps the buttons beneath it at the bottom.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: MARGIN_SIDE, paddingBottom: 16 },
  heading: { marginTop: 8, marginBottom: 8 },
  explanation: { marginTop: 8, lineHeight: 22, color: themeColor.silver },
  list: { flex: 1, marginVertical: 12, ...scrollsToEdges },
  centred: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    marginBottom: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: themeColor.black90,
  },
  rowText: { flex: 1, gap: 2 },
  logo: { width: 36, height: 36, borderRadius: 18 },
});
