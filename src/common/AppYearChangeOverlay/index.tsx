/*
 * Offers a way back to the previous tax year through a card that the parent opens by ref.
 * Switching first saves that the return of that year is not filed, then selects the year, tells
 * the parent and starts both expense loads. If the saving fails, the year stays as it is and a
 * notice appears instead.
 */
import { forwardRef, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { APP_PREV_YEAR } from '@/constants/years';
import { setCurrentYear } from '@/services/actions/session';
import { notify } from '@/services/notices';
import { fetchPossibleTxns, fetchTransactions } from '@/services/transactions/loads';
import { dispatch } from '@/store/storeRef';
import { saveTaxProfileQuestion } from '@/taxProfile/backendActions';
import { PrimaryButton, SecondaryButton } from '../Buttons';
import { OverlayWithCard } from '../Overlay';
import { Text } from '../Text';
import { themeColor } from '../theme';

export type AppYearChangeHandle = {
  /** The delay, in milliseconds, lets another sheet go first. */
  openAppYearChangeOverlay: (delay?: number) => void;
};

type Props = {
  /** Last year is selected now. */
  postAppYearChange?: () => void;
  /**
   * Called only for the "Go back" button; dismissing the card in another way just closes it.
   */
  onPressGoBack?: () => void;
};

const SHEET_LEAVES_MS = 500;

/**
 * Built once when the module loads, so each press dispatches this same value.
 */
const takeBackFiledAnswer = saveTaxProfileQuestion({
  questionId: TAX_PROFILE_QUESTIONS.FILED_TAXES,
  answer: false,
  appYear: APP_PREV_YEAR,
});

/** Leads back to last year for those whose return of that year counts as filed by mistake. */
export const AppYearChangeOverlay = forwardRef<AppYearChangeHandle, Props>(
  function AppYearChangeOverlay({ postAppYearChange, onPressGoBack }, ref) {
    const [isOpen, setIsOpen] = useState(false);
    const close = () => setIsOpen(false);

    useImperativeHandle(ref, () => ({
      openAppYearChangeOverlay: (delay = 0) => {
        // Even a delay of 0 opens the card in a later task, after the caller's own code has run.
        setTimeout(() => setIsOpen(true), delay);
      },
    }));

    const onSwitchYearPress = async () => {
      try {
        // As long as the return counts as filed, the app goes back to this year by itself.
        await dispatch(takeBackFiledAnswer);
      } catch {
        // The card closes on failure too, and the return below keeps the year, the parent's
        // callback and the loads from running.
        close();
        notify({
          message: 'The year could not be switched. Please try again.',
          icon: 'ERROR_FILLED',
          iconColor: themeColor.errorRed,
        });
        return;
      }
      // Reached only once the saved answer has been awaited.
      dispatch(setCurrentYear(APP_PREV_YEAR));
      postAppYearChange?.();
      // The expenses of a filed year were left out so far.
      dispatch(fetchTransactions());
      // Neither load is awaited, so the card closes while they may still be running.
      dispatch(fetchPossibleTxns());
      close();
    };

    const goBack = () => {
      close();
      // The parent's handler waits half a second after the closing starts, so that this card can
      // leave before whatever the handler shows.
      if (onPressGoBack) setTimeout(onPressGoBack, SHEET_LEAVES_MS);
    };

    return (
      <OverlayWithCard isOpen={isOpen} onClose={close} customCardStyle={overlayStyles.card}>
        <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header">
          {`${APP_PREV_YEAR} Tax Filing Is Marked Complete`}
        </Text>
        <Text center color={themeColor.silver}>
          {`If this is incorrect, you can switch year to continue tax journey for ${APP_PREV_YEAR}`}
        </Text>
        <View style={overlayStyles.buttons}>
          <PrimaryButton title="Switch year" onPress={onSwitchYearPress} />
          <SecondaryButton title="Go back" onPress={goBack} />
        </View>
      </OverlayWithCard>
    );
  },
);

const overlayStyles = StyleSheet.create({
  card: { height: 'auto', gap: 16, paddingTop: 32, paddingBottom: 32 },
  buttons: { gap: 12, marginTop: 16 },
});
