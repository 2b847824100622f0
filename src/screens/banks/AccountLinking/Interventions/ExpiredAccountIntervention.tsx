/*
 * Tells the user that the bank just linked has accounts whose login must be renewed, and offers
 * relinking as the only button. useExpiredAccounts derives the accounts, the handlers and the
 * overlay from the route's params. This component only lays them out inside ConnectedBankScreen,
 * so changes to the flow belong in the hook.
 */
import { pluralizeWord } from '@/constants/helpers/texts';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Icon } from '@/kit/Icon';
import { themeColor } from '@/kit/theme';
import { AccountList, AccountListHeader } from './components/AccountList';
import { ConnectedBankScreen } from './components/ConnectedBankScreen';
import {
  type ExpiredAccountInterventionParams,
  RELINK,
  useExpiredAccounts,
} from './hooks/useExpiredAccounts';

/**
 * One account gives "We found 1 account unlinked from the bank", two give "2 accounts".
 */
const describe = (count: number) => {
  const accounts = pluralizeWord({ singularWord: 'account', pluralWord: 'accounts', count });
  return `We found ${count} ${accounts} unlinked from the bank. Relink them to find all deductions.`;
};

type Props = { route: { params: ExpiredAccountInterventionParams } };

/** A bank was linked anew although an older login to it only has to be renewed. */
export const ExpiredAccountIntervention = ({ route }: Props) => {
  // The back button follows isOnboardingComplete: during onboarding it is not shown, although
  // onBackPress is handed over either way.
  const screen = useExpiredAccounts(route.params);
  const { expiredAccounts } = screen;
  return (
    <ConnectedBankScreen
      screen="ExpiredAccountIntervention"
      withBack={screen.isOnboardingComplete}
      onBackPress={screen.onBackPress}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle={RELINK}
      primaryButtonOnPress={screen.relinkAccounts}
      overlayProps={{ ...screen.overlay, onButtonPress: screen.leaveOverlay }}
      institution={screen.plaidInstitution}
      description={describe(expiredAccounts.length)}
    >
      <AccountList
        headerComponent={
          <AccountListHeader
            icon={Icon.TYPE.WARNING}
            iconColor={themeColor.errorRed}
            title={`${expiredAccounts.length} accounts that require action`}
          />
        }
        accounts={expiredAccounts}
        showBalance
      />
    </ConnectedBankScreen>
  );
};
