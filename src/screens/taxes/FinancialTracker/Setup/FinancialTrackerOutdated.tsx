/*
 * Lists what waits for review, one row for deductions and one for deposits, or says that all is up
 * to date. The two amounts together choose the frames, the heading and the button, while each row
 * goes by its own amount. A row with something waiting opens its review and hands it a callback
 * that leads to the tracker. The button at the foot calls `onSkip` in both states and differs only
 * in look and title.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import { ListCard } from '@/kit/FormKit';
import { usePictureHeight } from '@/kit/hooks';
import { goTo } from '@/kit/navigation/goTo';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { ScreenScroll } from '@/kit/VelmorScreen';
import { Animation } from '@/platform/animation';
import { trackScreenOpen } from '@/services/analytics/events';

type Props = {
  /** What waits for a decision; deposits are negative. */
  pendingExpenseAmount: number;
  pendingIncomeAmount: number;
  onSkip: () => void;
  skipButtonText: string;
};

const SCREEN = 'FT_out_of_date';
const LOG = { shortDesc: `${SCREEN}_continue`, screen: SCREEN };
/**
 * Both states play parts of one animation: frames 0 to 49 while something waits, 119 to 174 once
 * all is reviewed.
 */
const OUTDATED: [number, number] = [0, 49];
const UPDATED: [number, number] = [119, 174];
/**
 * `as const` keeps 'TICK_FILLED' and 'M' as literal types instead of plain strings.
 */
const DONE = { type: 'TICK_FILLED', color: themeColor.successGreen, size: 'M' } as const;

/**
 * `waiting` decides the whole row. With a text it is shown and the row can be pressed; without one
 * the row says that all is reviewed, carries a tick and has no press handler. Pass undefined and
 * not an empty text, which `??` would keep while the other two tests take it for nothing.
 */
const ReviewRow = (props: {
  /**
   * Goes into the sentence and the event alike: 'deposits' gives "All deposits are reviewed" and
   * 'FT_out_of_date_deposits'.
   */
  name: 'deductions' | 'deposits';
  title: string;
  /** Nothing when all is reviewed. */
  waiting?: string;
  onPress: () => void;
}) => {
  const { name, title, waiting, onPress } = props;
  return (
    <ListCard
      title={title}
      description={waiting ?? `All ${name} are reviewed 🎉`}
      rightIcon={waiting ? undefined : DONE}
      logEvent={{ shortDesc: `${SCREEN}_${name}`, screen: SCREEN }}
      onPress={waiting ? onPress : undefined}
    />
  );
};

/** Says what to review before the figures are up to date. */
export const FinancialTrackerOutdated = (props: Props) => {
  const { pendingExpenseAmount, pendingIncomeAmount, onSkip, skipButtonText } = props;
  const navigation = useAppNavigation();
  const height = usePictureHeight(232, 350);
  // Logs once per mount. The arrow hands its result to React, so `trackScreenOpen` must return
  // nothing or a cleanup function.
  useEffect(() => trackScreenOpen(SCREEN), []);

  // Each amount is compared with zero on its own. Deposits are negative, so a test for "above
  // zero" would miss them, and a sum of 250 and -250 would look as if nothing waited.
  const isPending = pendingExpenseAmount !== 0 || pendingIncomeAmount !== 0;
  // Both reviews get the same callback as a route parameter.
  const onDoneReview = () => goTo(navigation, 'FinancialTracker');
  return (
    <>
      <ScreenScroll contentContainerStyle={styles.content}>
        <Animation
          source={animationIndex.financialTrackerUpdated}
          frames={isPending ? OUTDATED : UPDATED}
          style={[styles.animation, { height }]}
        />
        <View style={styles.heading}>
          <Text type="H6" fontWeight="ExtraBold" center accessibilityRole="header">
            {isPending
              ? 'Monthly Financial Tracker is out of date'
              : 'Your Monthly Financial Tracker is updated'}
          </Text>
          {isPending ? (
            <Text type="BASE" center color={themeColor.silver} style={styles.hint}>
              Classify pending transactions to accurately track your finances
            </Text>
          ) : null}
        </View>
        <ReviewRow
          name="deductions"
          title="Deductions to review"
          waiting={
            pendingExpenseAmount === 0
              ? undefined
              : `Potential deductions worth ${CurrencyNumberFormatNoDec(pendingExpenseAmount)}`
          }
          onPress={() => navigation.navigate('PossibleCards', { onDoneReview })}
        />
        <ReviewRow
          name="deposits"
          title="Deposits to review"
          waiting={
            pendingIncomeAmount === 0
              ? undefined
              : `Remaining deposits worth ${CurrencyNumberFormatNoDec(Math.abs(pendingIncomeAmount))}`
          }
          onPress={() => navigation.navigate('PossibleIncomeCards', { onDoneReview })}
        />
      </ScreenScroll>
      <View style={styles.foot}>
        {isPending ? (
          <SecondaryButton title={skipButtonText} logEvent={LOG} onPress={onSkip} />
        ) : (
          <PrimaryButton title="View Financial tracker" logEvent={LOG} onPress={onSkip} />
        )}
      </View>
    </>
  );
};

/**
 * `flexGrow` centres short content in the free height and still lets longer content scroll.
 */
const styles = StyleSheet.create({
  animation: { width: '100%' },
  content: { flexGrow: 1, justifyContent: 'center' },
  // The frame leaves the rest of the way to the edge.
  foot: { paddingVertical: 16 },
  heading: { marginBottom: 24 },
  hint: { marginTop: 8 },
});
