/*
 * Lets the user choose the login by which a bank is linked again, on up to two pages of a sheet.
 * It opens on the page set by the intervention's hook and moves on only when linked accounts
 * belong to several logins. New links go through useNewAccountLink, while relinking goes back to
 * the hook of the screen.
 */
import { useEffect, useState } from 'react';
import { PLAID_CUSTOMIZATION_NAME } from '@/constants/categories';
import { BottomSheetStack } from '@/kit/BottomSheet';
import { trackDrawerOpen } from '@/services/analytics/events';
import { doesAccountsContainsMultipleItems } from '../data/bankAccounts';
import { BOTTOM_SHEET_STACK_INDEX, DRAWER } from '../data/sheetPages';
import { useNewAccountLink } from '../hooks/useNewAccountLink';
import type {
  OauthDropInterventionParams,
  useOauthDropIntervention,
} from '../hooks/useOauthDropIntervention';
import { SelectAccountGroup } from './SelectAccountGroup';
import { SelectUsernameType } from './SelectUsernameType';

const { SELECT_USERNAME_TYPE, SELECT_ACCOUNT_GROUP_LINKED } = BOTTOM_SHEET_STACK_INDEX;

/**
 * Only the short page with the username types uses the low height; the pages with account groups
 * take the full one.
 */
const LOW = [420];
const FULL = ['100%'];

type Props = OauthDropInterventionParams & {
  screen: ReturnType<typeof useOauthDropIntervention>;
};

/** By which login the bank is to be linked again. */
export const BottomSheet = ({ institutionId, prevState, screen }: Props) => {
  const { linkedAccounts, unlinkedAccounts, bottomSheetStackIndex: firstPage } = screen;
  // firstPage is only the initial value, so later moves stay within the sheet. The back button
  // shows on any page other than the one it opened on.
  const [activeStackIndex, setActiveStackIndex] = useState(firstPage);
  const link = useNewAccountLink({ ...screen, institutionId, prevState });
  // The empty list makes this run once for each mount, and thus once for each opening, not on
  // every change of page.
  useEffect(() => trackDrawerOpen({ short_desc: DRAWER }), []);

  const connectWithKnownLogin = () => {
    // Several logins among the linked accounts leave open which is meant, so the user is asked
    // first.
    if (doesAccountsContainsMultipleItems(linkedAccounts)) {
      setActiveStackIndex(SELECT_ACCOUNT_GROUP_LINKED);
      return;
    }
    // Linked accounts come first, so an unlinked one supplies the login only when none is linked.
    // With no linked account and 1111 unlinked, the item of 1111 is used; with both lists empty
    // the id is undefined.
    const [account] = [...linkedAccounts, ...unlinkedAccounts];
    return link.openPlaidWithAccountSelectionEnabled(account?.plaid_item_id);
  };

  // The items carry no index of their own, so their order has to agree with
  // BOTTOM_SHEET_STACK_INDEX.
  return (
    <BottomSheetStack
      index={screen.bottomSheetIndex}
      onChange={screen.setBottomSheetIndex}
      activeStackIndex={activeStackIndex}
      onStackIndexChange={setActiveStackIndex}
      showBack={activeStackIndex !== firstPage}
      snapPoints={activeStackIndex === SELECT_USERNAME_TYPE ? LOW : FULL}
      portalName={DRAWER}
    >
      <BottomSheetStack.Item title="Connect more accounts">
        <SelectUsernameType
          institutionId={institutionId}
          onExisting={connectWithKnownLogin}
          onDifferent={() =>
            link.openPlaidWithCustomizationName(PLAID_CUSTOMIZATION_NAME[institutionId] ?? '')
          }
        />
      </BottomSheetStack.Item>
      <BottomSheetStack.Item title="Connect with existing username">
        <SelectAccountGroup
          institutionId={institutionId}
          accounts={linkedAccounts}
          onContinue={link.openPlaidWithAccountSelectionEnabled}
        />
      </BottomSheetStack.Item>
      <BottomSheetStack.Item title="Relink unlinked accounts">
        <SelectAccountGroup
          isUnlinkedCase
          institutionId={institutionId}
          accounts={unlinkedAccounts}
          onContinue={screen.relinkGroup}
        />
      </BottomSheetStack.Item>
    </BottomSheetStack>
  );
};
