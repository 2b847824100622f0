/*
 * Tells people whether their statements are still awaited or have been processed. The upload
 * status, fetched again at each focus, drives three things: the texts and buttons from
 * statusTextsOf, the loading of new expenses, and the log entry. Requesting again goes through
 * useEmailRequest, and its progress shares one overlay with the loading of the expenses.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logInfoEvent } from '@/services/analytics/events';
import { getName } from '@/services/userName';
import { EmailStatementHelpPopUp } from '@/shared/HelpPopUp';
import { useEmailRequest } from '@/shared/hooks/useEmailRequest';
import { getHelpIcon } from '@/shared/TransactionList';
import { selectEmail } from '@/store/selectors/user';
import {
  MISSING_EXPENSES_UPLOAD_STATUS,
  selectMissingExpensesStatus,
} from '@/store/slices/missingExpenses';
import { getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { TAX_FILING_YEAR } from '../data/vocabulary';
import { useFileTaxReturnContext } from '../FileTaxReturnContext';
import type { StepProps } from '../flow';
import { statusTextsOf } from './statusTexts';
import { useMissingExpenses } from './useMissingExpenses';
import { useNewExpenses } from './useNewExpenses';

const SCREEN = 'MissingExpensesStatusIntervention';
const LOADING = { overlayType: OVERLAY_TYPE.LOADING, isVisible: true };
/**
 * The same fields that MissingExpenses hands to the email screen, so a repeated request equals the
 * first.
 */
const REQUEST = { missing_expenses: true, year: TAX_FILING_YEAR };

/** Says whether the statements that people were asked for have arrived. */
export const MissingExpensesStatusIntervention = ({
  route: { params },
}: StepProps<'MissingExpensesStatusIntervention'>) => {
  // Read from the context at each render, not just from the route: params are fixed when the
  // screen is opened, while newly loaded expenses can change the answer.
  const { showFinishReview } = useFileTaxReturnContext();
  const { upload_status } = useMissingExpenses(SCREEN);
  const { firstName } = useSelector(getName);
  const email = useSelector(selectEmail);
  const [isHelpShown, setIsHelpShown] = useState(false);
  const { request, isRequesting, overlayProps } = useEmailRequest(REQUEST, () => {});
  // Stays idle until the status is ALL_RECEIVED; then it loads the transactions and gives an
  // overlay until they are there.
  const newExpenses = useNewExpenses(upload_status === MISSING_EXPENSES_UPLOAD_STATUS.ALL_RECEIVED);
  useEffect(() => {
    // The load status is read straight from the store, not subscribed to, so the entry is written
    // when upload_status changes and not at each step of a fetch.
    const extraParams = { status: selectMissingExpensesStatus(getState()), upload_status };
    logInfoEvent({ short_desc: 'Missing_expense_status', screen: SCREEN, extraParams });
  }, [upload_status]);

  // What is left after picture, title and text are button props, spread onto the screen below.
  // Their number varies: the tertiary pair exists only while statements are awaited.
  const { picture, title, text, ...buttons } = statusTextsOf(upload_status, {
    // What has just arrived may need a review too.
    showFinishReview: params.showFinishReview || showFinishReview,
    onDone: params.onDone,
    requestAgain: request,
  });
  // The overlays have an order: a running request comes first, then the loading of new expenses,
  // and the request's own overlay shows when newExpenses is undefined.
  return (
    <>
      <VelmorScreen
        screen={SCREEN}
        overlayProps={isRequesting ? LOADING : (newExpenses ?? overlayProps)}
        withBack
        backText="back"
        withoutLogo
        rightCta={getHelpIcon(() => setIsHelpShown(true))}
        {...buttons}
      >
        <View style={styles.content}>
          <Image accessible={false} source={picture} resizeMode="contain" style={styles.picture} />
          <Text type="L" fontWeight="SemiBold" center accessibilityRole="header">
            {title}
          </Text>
          {text ? (
            <Text center color={themeColor.silver}>
              {text}
            </Text>
          ) : null}
        </View>
      </VelmorScreen>
      <EmailStatementHelpPopUp
        showPopup={isHelpShown}
        onClose={() => setIsHelpShown(false)}
        userEmail={email}
        userFirstName={firstName}
      />
    </>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  picture: { width: 120, height: 120 },
});
