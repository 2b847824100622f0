/*
 * Takes in a bank account, sends it, and then calls the onDone it was opened with. useAccountForm
 * holds what is typed and its errors, getAccountFields turns that into inputs, and the sheet fills
 * in the account type. A successful save goes to the server first and then into the shared
 * context, from which other screens learn of it. If the context already holds a complete account,
 * the same screen shows it locked, and the button just moves on.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useWhenInFront } from '@/kit/hooks';
import { KeyboardAwareView } from '@/kit/KeyboardView';
import { InputQuestion, taxProfileEditStyles } from '@/kit/Questions';
import { Text } from '@/kit/Text';
import { useToast } from '@/kit/ToastBar';
import { themeColor } from '@/kit/theme';
import { scrollsToEdges, VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { postBankAccountDetails } from '@/services/api/taxEngine';
import { notifyError } from '@/services/notices';
import { usePausedRecording } from '@/shared/TaxProfile';
import { BANK_DETAILS_FIELD_ID, isAccountComplete } from '../data/payments';
import { useFileTaxReturnContext } from '../FileTaxReturnContext';
import type { StepProps } from '../flow';
import { AccountTypeSheet } from './AccountTypeSheet';
import { getAccountFields } from './accountFields';
import { useAccountForm } from './useAccountForm';

/** The bank account for refunds and direct debits. Once it is stored it is only shown. */
export const FileTaxAccountDetails = ({ route }: StepProps<'FileTaxAccountDetails'>) => {
  const { accountDetails, saveBankDetails, appYear } = useFileTaxReturnContext();
  const whenInFront = useWhenInFront();
  const account = useAccountForm(accountDetails);
  const [isSaving, setIsSaving] = useState(false);
  const [showsTypes, setShowsTypes] = useState(false);
  const { showToast } = useToast();
  usePausedRecording();
  // Follows the context and not the form, so the screen turns read-only by itself when a save
  // completes, even one begun by an earlier visit.
  const isReadOnly = isAccountComplete(accountDetails);
  const buttonTitle = isReadOnly ? 'Done' : 'Add and securely submit';
  const goOn = () => route.params?.onDone();

  const save = async () => {
    // The button is enabled while a field still in use may hold a mistake; this last check catches
    // it before anything is sent.
    if (!account.check()) return;
    // The repeated number serves the comparison alone and is neither sent nor stored.
    const { confirm_account_number: _, ...details } = account.form;
    setIsSaving(true);
    logClickEvent({
      short_desc: 'add_bank_details',
      text: buttonTitle,
      type: CLICK_EVENT_TYPE.PRIMARY,
      extraParams: { account_type: details.account_type },
    });
    // After a failure the typed values stay and the user can press again. The return skips the
    // success steps below, yet the finally block still runs and unlocks the form.
    try {
      await postBankAccountDetails({ ...details, year: appYear });
    } catch (error) {
      notifyError('Bank details are not added, please try again');
      return captureSentryException(error, 'SaveBankAccountDetails_Failed');
    } finally {
      setIsSaving(false);
    }
    showToast({
      message: 'Bank details added',
      icon: 'TICK_FILLED',
      iconColor: themeColor.velmorGreen,
    });
    // Stored before moving on, so that the screen behind already knows the account. This happens
    // even if the user has left this one.
    saveBankDetails(details);
    // The request may outlast the visit; moving on is tied to this screen being in front, so it
    // does not push aside what the user opened meanwhile.
    await whenInFront(goOn);
  };

  // The fields are locked during a save as well, so what is on the screen stays what was sent.
  const fields = getAccountFields(account, {
    isReadOnly,
    disabled: isReadOnly || isSaving,
    openTypes: () => setShowsTypes(true),
  });
  // A stored account keeps the button usable without isReady, which would be false there because
  // the repeated number is left empty.
  return (
    <VelmorScreen
      withBack
      withoutLogo
      middleTitle={route.params?.isForRefund ? 'Direct deposit details' : 'Direct debit details'}
      showLoader={isSaving}
      stickyfooter={
        isReadOnly ? null : (
          <Text type="S" center color={themeColor.silver} style={styles.note}>
            Verify and securely submit your information with us.
          </Text>
        )
      }
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle={buttonTitle}
      primaryButtonDisabled={isSaving || !(isReadOnly || account.isReady)}
      primaryButtonOnPress={isReadOnly ? goOn : save}
    >
      <KeyboardAwareView style={scrollsToEdges} contentContainerStyle={styles.form}>
        <InputQuestion containerStyle={taxProfileEditStyles.block} inputFieldProps={fields} />
      </KeyboardAwareView>
      <AccountTypeSheet
        isOpen={showsTypes}
        chosen={account.form.account_type}
        onChoose={(type) => account.edit(BANK_DETAILS_FIELD_ID.ACCOUNT_TYPE, type)}
        onClose={() => setShowsTypes(false)}
      />
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  form: { paddingBottom: 16 },
  note: { marginVertical: 8 },
});
