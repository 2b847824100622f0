/*
 * Shows which accounts of a known bank are linked and which are unlinked, with the actions that
 * fit. useOauthDropIntervention owns the state: it supplies the lists, the buttons, the overlay
 * and the position of the sheet. The same object goes on to BottomSheet, so the screen and the
 * sheet act on one state.
 */
import { pluralizeWord } from '@/constants/helpers/texts';
import { Icon } from '@/kit/Icon';
import type { AppNavigation } from '@/kit/navigation/types';
import { AccountList, AccountListHeader } from './components/AccountList';
import { BottomSheet } from './components/BottomSheet';
import { ConnectedBankScreen } from './components/ConnectedBankScreen';
import {
  type OauthDropInterventionParams,
  useOauthDropIntervention,
} from './hooks/useOauthDropIntervention';

/**
 * Takes the list itself and reads its length: one account gives "1 account is", which the header
 * completes to "1 account is linked so far", and two give "2 accounts are".
 */
const countOf = ({ length: count }: { length: number }) =>
  `${count} ${pluralizeWord({ singularWord: 'account is', pluralWord: 'accounts are', count })}`;

type Props = {
  navigation: AppNavigation;
  route: { params: OauthDropInterventionParams };
};

/** Asks how a bank is to be linked again whose second login can cut off the first. */
export const OauthDropIntervention = ({ navigation, route }: Props) => {
  const screen = useOauthDropIntervention({ ...route.params, navigation });
  const { linkedAccounts, unlinkedAccounts } = screen;
  // An empty list is left out together with its header, so no title speaks of 0 accounts. The
  // sheet is mounted only while its index is 0, so each opening starts with fresh state on the
  // page the hook has set.
  return (
    <>
      <ConnectedBankScreen
        screen="OauthDropIntervention"
        withBack
        onBackPress={screen.onBackPress}
        {...screen.oAuthCTATypeData}
        overlayProps={{
          ...screen.overlay,
          buttonTitle: 'Go Back',
          onButtonPress: screen.hideOverlay,
        }}
        institution={screen.plaidInstitution}
      >
        {linkedAccounts.length > 0 ? (
          <AccountList
            headerComponent={
              <AccountListHeader
                icon={Icon.TYPE.CHAIN_LINK}
                title={`${countOf(linkedAccounts)} linked so far`}
              />
            }
            accounts={linkedAccounts}
          />
        ) : null}
        {unlinkedAccounts.length > 0 ? (
          <AccountList
            headerComponent={
              <AccountListHeader
                icon={Icon.TYPE.CHAIN_UNLINK}
                title={`${countOf(unlinkedAccounts)} in unlinked state`}
              />
            }
            accounts={unlinkedAccounts}
          />
        ) : null}
      </ConnectedBankScreen>
      {screen.bottomSheetIndex === 0 ? <BottomSheet {...route.params} screen={screen} /> : null}
    </>
  );
};
