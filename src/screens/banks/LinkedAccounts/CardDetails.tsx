/*
 * Shows one linked account and hosts the sheets and dialogs for changing it. The rows of
 * AccountDetails put the chosen action into `asked`, and that single value decides which sheet or
 * dialog is mounted, so no two are open together. The account is read from the store by id, so a
 * change there shows up here, while the bank name and detail arrive as route params.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import type { ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { useSelector } from '@/store/useSelector';
import { AccountDetails } from './components/AccountDetails';
import { DeleteUnlinkedCardOverlay } from './components/DeleteUnlinkedCardOverlay';
import { EditCardUsageType } from './components/EditCardUsageType';
import { ResetCardOverlay } from './components/ResetCardOverlay';
import { UnlinkCardOverlay } from './components/UnlinkCardOverlay';
import type { AccountAction } from './data/accountActions';
import { findAccount } from './data/findAccount';
import { canRelink, useRelinkAccount } from './hooks/useRelinkAccount';

export const CardDetails = ({ navigation, route }: ScreenProps<'CardDetails'>) => {
  const { id, bankName, detail } = route.params;
  // May be missing. Then a text replaces the details and the useType and unlink sheets, which read
  // the account, stay away; reset and delete need only the id.
  const account = useSelector(findAccount(id));
  const [asked, setAsked] = useState<AccountAction>();
  // Goes to the use type row alone, whereas `isResetting` puts the loader over the whole screen.
  const [isSavingUseType, setIsSavingUseType] = useState(false);
  const [isResetting, setIsResetting] = useState(false);
  const { relink, isWaiting } = useRelinkAccount(id, navigation);

  const close = () => setAsked(undefined);
  // Only a report of closing clears `asked`. Clearing it on opening too would unmount the sheet as
  // it appears.
  const onSheetChange = (isOpen: boolean) => {
    if (!isOpen) close();
  };

  return (
    <VelmorScreen
      screen="CardDetails"
      withBack
      withoutLogo
      onBackPress={navigation.goBack}
      showLoader={isResetting || isWaiting}
      scrollableChildren
      buttonCase={canRelink(account) ? BUTTON_GROUP.ONLY_PRIMARY : BUTTON_GROUP.NO_BUTTONS}
      primaryButtonTitle="Relink this account"
      primaryButtonOnPress={relink}
    >
      {account ? (
        <AccountDetails
          account={account}
          bankName={bankName}
          detail={detail}
          isSavingUseType={isSavingUseType}
          onAction={setAsked}
        />
      ) : (
        <View style={styles.missing}>
          <Text center>Account info is not available</Text>
        </View>
      )}
      {account && asked === 'useType' ? (
        <EditCardUsageType
          id={id}
          type={account.card_usage_type}
          setLoading={setIsSavingUseType}
          onChange={onSheetChange}
        />
      ) : null}
      {account && asked === 'unlink' ? (
        <UnlinkCardOverlay account={account} navigation={navigation} onChange={onSheetChange} />
      ) : null}
      {asked === 'reset' ? (
        <ResetCardOverlay id={id} detail={detail} setShowLoader={setIsResetting} onClose={close} />
      ) : null}
      {asked === 'delete' ? <DeleteUnlinkedCardOverlay id={id} onClose={close} /> : null}
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  missing: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
