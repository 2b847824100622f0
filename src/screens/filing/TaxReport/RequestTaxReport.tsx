/*
 * Shows the tax year and the account's email, and requests a tax report with an optional second
 * address. A press trims and checks that address, stops at the field if it is mistyped, and
 * otherwise dispatches the request and waits for its result. Success leads to the confirmation
 * while this screen is still in front, and to a notice if it is not. After a failure the form
 * stays as it was, ready for another press.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { validateEmail } from '@/constants/helpers/formats';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { usePictureHeight, useWhenInFront } from '@/kit/hooks';
import { KeyboardAwareView } from '@/kit/KeyboardView';
import type { ScreenProps } from '@/kit/navigation/types';
import { useCanGoBack } from '@/kit/navigation/useCanGoBack';
import { Text } from '@/kit/Text';
import { TextInputBox } from '@/kit/TextInputBox';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { setShowResumeTaxReportValue } from '@/services/actions/bookkeeping';
import { requestPostTaxReport } from '@/services/actions/taxReport';
import { notify } from '@/services/notices';
import { selectEmail } from '@/store/selectors/user';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

export const RequestTaxReport = ({
  navigation,
}: ScreenProps<'velmor.TaxReport.RequestTaxReport'>) => {
  const whenInFront = useWhenInFront();
  const canGoBack = useCanGoBack();
  const height = usePictureHeight(180, 360);
  const year = useSelector((state) => state.appYear);
  const email = useSelector(selectEmail);
  const [typedEmail, setTypedEmail] = useState('');
  const [isRefused, setIsRefused] = useState(false);

  // The expenses are reviewed: nobody has to be led back to the report.
  useEffect(() => {
    // Keyed by year, so if `appYear` changes while the form is open, the flag of the new year is
    // cleared too.
    dispatch(setShowResumeTaxReportValue(false, year));
  }, [year]);

  const request = async () => {
    const other_email = typedEmail.trim();
    // The field is optional: blanks trim to '' and pass, while 'ana@studio' goes to
    // `validateEmail` and is refused.
    const isMistyped = other_email !== '' && !validateEmail(other_email);
    setIsRefused(isMistyped);
    if (isMistyped) return;
    // Spreading undefined adds nothing, so without a second address the body is just `{ year }`
    // and not one with an empty `other_email`.
    const isSent = await dispatch(
      requestPostTaxReport({ year, ...(other_email ? { other_email } : undefined) }),
    );
    // The answer may come after the person has gone back. Navigating then would pull them away
    // from where they are, so they get a notice instead.
    if (isSent)
      whenInFront(
        () => navigation.navigate('velmor.TaxReport.RequestSentToCpa'),
        () => notify({ message: 'Your request was sent to the CPA team.' }),
      );
  };

  return (
    <VelmorScreen
      withBack={canGoBack}
      withoutLogo
      onBackPress={navigation.goBack}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Request tax report"
      primaryButtonOnPress={request}
    >
      <KeyboardAwareView contentContainerStyle={styles.content}>
        <Image
          source={assetIndex.taxReportGreen}
          resizeMode="contain"
          style={[styles.picture, { height }]}
        />
        <Text type="H6" fontWeight="SemiBold" accessibilityRole="header">
          Tax Report
        </Text>
        <TextInputBox title="Tax year" value={String(year)} disabled />
        <TextInputBox title="Email" placeholder="No email added yet" value={email} disabled />
        <TextInputBox
          title="Send to other (optional)"
          placeholder="Enter email ID"
          value={typedEmail}
          onChangeText={(text) => {
            setTypedEmail(text);
            // The refusal was about the earlier text, so the error goes with the first change and
            // the next press checks afresh.
            setIsRefused(false);
          }}
          isError={isRefused}
          errorMessage="Kindly check the email format you have entered!"
          autoCapitalize="none"
          autoCorrect={false}
          keyboardType="email-address"
          returnKeyType="done"
          returnKeyLabel="Done"
        />
      </KeyboardAwareView>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  content: { gap: 24, paddingBottom: 24 },
  picture: { alignSelf: 'center', width: 180, marginVertical: 8 },
});
