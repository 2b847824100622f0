/*
 * Plays the aggregator's window through one link: choosing a bank, signing in, choosing accounts,
 * or letting the sign-in fail. The token is read once into a purpose, which decides the page to
 * begin with and whether accounts are asked for. The chosen bank and the page live here, while the
 * pages report back through callbacks. Events go out through emitBankLinkEvent along the way, and
 * the visit ends in finishBankLink with accounts or in exitBankLink with an error or null.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { useShieldedTurns } from '@/kit/Layers';
import { BackAwareModal } from '@/kit/Overlay/BackAwareModal';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import {
  type BankLinkAccount,
  emitBankLinkEvent,
  exitBankLink,
  finishBankLink,
} from '@/platform/bankLink';
import { useEffectEvent } from '@/platform/effectEvent';
import { INVALID_LINK_TOKEN, type LinkError } from './linkErrors';
import { accountsAt, type Bank, purposeOf } from './linkPurpose';
import { AccountsPage, BanksPage, ErrorsPage, SignInPage } from './pages';

type Page = 'banks' | 'signIn' | 'accounts' | 'errors';

const detailsOf = (bank?: Bank): Record<string, string> =>
  bank ? { institutionId: bank.id, institutionName: bank.name } : {};

/** The aggregator's window as far as the app can tell, with the real order of events. */
const LocalBankSheet = ({ token }: { token: string }) => {
  // Read once per mount; a new token needs a new mount, which the host gets by changing the key.
  const [purpose] = useState(() => purposeOf(token));
  // Fixed for the whole visit, so exit and finish name the same session.
  const [sessionId] = useState(() => `local-${Date.now()}`);
  const [bank, setBank] = useState(purpose?.bank);
  const [page, setPage] = useState<Page>(bank ? 'signIn' : 'banks');
  useShieldedTurns(page);

  // The status follows the page alone: leaving the bank list gives requires_questions, leaving a
  // later page requires_credentials.
  const exit = (error: LinkError | null) =>
    exitBankLink({
      error,
      metadata: {
        status: page === 'banks' ? 'requires_questions' : 'requires_credentials',
        institution: bank ?? null,
        linkSessionId: sessionId,
      },
    });

  const fail = (error: LinkError) => {
    const { errorCode, errorType, errorMessage } = error;
    emitBankLinkEvent('ERROR', { ...detailsOf(bank), errorCode, errorType, errorMessage });
    exit(error);
  };

  // A token that cannot be read ends the visit at once with INVALID_LINK_TOKEN. A token that names
  // its bank skips the list, so the choice is reported here instead of in choose.
  const begin = useEffectEvent(() => {
    if (!purpose) fail(INVALID_LINK_TOKEN);
    else if (bank) emitBankLinkEvent('SELECT_INSTITUTION', detailsOf(bank));
  });
  useEffect(() => begin(), []);

  const choose = (chosen: Bank) => {
    setBank(chosen);
    setPage('signIn');
    emitBankLinkEvent('SELECT_INSTITUTION', detailsOf(chosen));
  };

  // The login number goes into the public token: with session local-1234 and login 0 it is
  // public-local-local-1234-login-0.
  const finish = (chosen: Bank, accounts: BankLinkAccount[]) =>
    finishBankLink({
      publicToken: `public-local-${sessionId}-login-${purpose?.login ?? 0}`,
      metadata: { institution: chosen, accounts, linkSessionId: sessionId },
    });

  const signIn = (chosen: Bank) => {
    emitBankLinkEvent('SUBMIT_CREDENTIALS', detailsOf(chosen));
    // A renewed login brings back the accounts it had.
    if (purpose?.isRelink) finish(chosen, purpose.knownAccounts);
    else setPage('accounts');
  };

  // The bank list has no entry, nor has the sign-in when the token fixed the bank; there a step
  // back closes the window with exit(null), just like Close.
  const previous: Partial<Record<Page, Page>> = {
    signIn: purpose?.bank ? undefined : 'banks',
    accounts: 'signIn',
    errors: 'signIn',
  };
  const before = previous[page];
  const goBack = () => (before ? setPage(before) : exit(null));

  // Stands after all hooks, so that begin still runs and reports the error while nothing is drawn.
  if (!purpose) return null;
  return (
    <BackAwareModal animationType="slide" transparent={false} onRequestClose={goBack}>
      <SafeAreaView style={styles.window}>
        <View style={styles.bar}>
          {before ? (
            <Touchable accessibilityLabel="Back" onPress={goBack} style={styles.button}>
              <Icon type={Icon.TYPE.CHEVRON_LEFT} color={themeColor.white} />
            </Touchable>
          ) : (
            <View style={styles.button} />
          )}
          <Text fontSize={14} color={themeColor.silver}>
            Local bank link
          </Text>
          <Touchable accessibilityLabel="Close" onPress={() => exit(null)} style={styles.button}>
            <Icon type={Icon.TYPE.CROSS} color={themeColor.white} />
          </Touchable>
        </View>
        {page === 'banks' || !bank ? <BanksPage onChoose={choose} /> : null}
        {page === 'signIn' && bank ? (
          <SignInPage bank={bank} onSignIn={() => signIn(bank)} onFail={() => setPage('errors')} />
        ) : null}
        {page === 'accounts' && bank ? (
          <AccountsPage
            bank={bank}
            accounts={accountsAt(bank, purpose)}
            knownCount={purpose.knownAccounts.length}
            onFinish={(accounts) => finish(bank, accounts)}
          />
        ) : null}
        {page === 'errors' ? <ErrorsPage onChoose={fail} /> : null}
      </SafeAreaView>
    </BackAwareModal>
  );
};

export default LocalBankSheet;

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: themeColor.offBlack },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 52 },
  button: {
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    outlineOffset: -2,
  },
});
