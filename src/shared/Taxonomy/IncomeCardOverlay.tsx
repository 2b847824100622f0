/*
 * Slide-up drawer that shows the merchant, amount and day or count of accepted deposits and sends
 * the user to the category screen. The deposits come from the store for the current app year,
 * while the caller supplies the ids. The checkbox decides whether the choice is widened to the
 * merchant's other deposits before the ids go to that screen. A chosen category ends the drawer
 * through one callback; going back undoes the acceptance and closes through two others.
 */
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { dateToFromNowDaily } from '@/constants/helpers/relativeDays';
import { countOf } from '@/constants/helpers/texts';
import type { TransactionId } from '@/contract/records/transactions';
import { useInsets } from '@/kit/BottomSheet/context';
import { PrimaryButton } from '@/kit/Buttons';
import { CheckBoxWithTitle } from '@/kit/CheckBox';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { logClickEvent, trackDrawerOpen } from '@/services/analytics/events';
import { useSelector } from '@/store/useSelector';
import { incomeCategoryTargetIds } from './incomeCategoryTargetIds';
import { MerchantDetailBox } from './MerchantDetailBox';
import { SlideUpSheet } from './SlideUpSheet';
import { TopNavigationContainer } from './TopNavigationContainer';

export type IncomeCardOverlayProps = {
  /**
   * Turns on the checkbox. Without it the choice is not widened, whatever the checkbox state
   * holds.
   */
  isSingleDeposit: boolean;
  depositIds: TransactionId[];
  /** Takes the acceptance back. */
  onBackPress: () => void;
  /**
   * Runs after a category was chosen. This component does not call close on that path, so the
   * handler has to do the closing too.
   */
  handleDoneAndClose: () => void;
  close: () => void;
  /** Told that the merchant's other deposits have their category too. */
  setSingleCardListTaxnomoyApplicableForAll?: (applies: boolean) => void;
};

const DRAWER = 'incomecategoryselectiondrawer';
const ASSIGN = 'Assign income category';
const SLIDE_MS = 300;

/**
 * Ties the drawer's click events to the same screen name that is reported when it opens.
 */
const logPress = (short_desc: string, type: string, text = '') =>
  logClickEvent({ short_desc, type, text, screen: DRAWER });

/** Asks for the income category of a card that was accepted as income. */
export const IncomeCardOverlay = (props: IncomeCardOverlayProps) => {
  const { isSingleDeposit, depositIds } = props;
  const navigation = useAppNavigation();
  const { height } = useWindowDimensions();
  const { bottom } = useInsets();
  const [appliesToAll, setAppliesToAll] = useState(true);
  // The checkbox state starts as true even when no checkbox is shown, so it must be combined with
  // isSingleDeposit before use.
  const isForAll = isSingleDeposit && appliesToAll;

  const depositsById = useSelector(
    ({ transactionsData, appYear }) => transactionsData.allYearsDeposits[appYear],
  );
  // Memoised so that the array keeps its identity until the year's deposits change. A year without
  // deposits gives an empty array.
  const deposits = useMemo(() => Object.values(depositsById ?? {}), [depositsById]);
  // Ids that are not among the current year's deposits drop out here, so the name, amount and date
  // below have to cope with an empty result.
  const shown = deposits.filter(({ id }) => depositIds.includes(id));
  const merchantName = shown[0]?.merchant_name ?? '';
  // These ids, not depositIds, are what the category screen receives, so the scope must be settled
  // before navigating.
  const targetIds = incomeCategoryTargetIds(depositIds, deposits, isForAll);

  // The empty dependency list reports the opening on mount and not again on later renders.
  useEffect(() => trackDrawerOpen({ short_desc: DRAWER }), []);

  // The acceptance is taken back first, then the drawer is closed; leaving out the first call
  // would keep a deposit accepted that the user backed out of.
  const back = () => {
    logPress('back_income_category_drawer', CLICK_EVENT_TYPE.BACK);
    props.onBackPress();
    props.close();
  };
  const assign = () => {
    logPress('assign_income_category', CLICK_EVENT_TYPE.PRIMARY, ASSIGN);
    navigation.navigate('EditIncomeIrsCategory', {
      depositIds: targetIds,
      defaultSelectedCategory: '',
      shouldShowSnackbar: false,
      onGoBack: (category) => {
        // Coming back without a category leaves the drawer open, so the user can try again or go
        // back from here.
        if (!category) return;
        // Told before the drawer ends, so that the caller knows about the other deposits by the
        // time it handles the end.
        if (isForAll) props.setSingleCardListTaxnomoyApplicableForAll?.(true);
        props.handleDoneAndClose();
      },
    });
  };

  return (
    <SlideUpSheet slideMs={SLIDE_MS} onBack={back} style={{ maxHeight: height * 0.92 }}>
      <TopNavigationContainer title="Income category" onBack={back} />
      <View style={[cardStyles.content, { paddingBottom: 16 + bottom }]}>
        <Text fontWeight="SemiBold">Please assign an income category for this deposit</Text>
        <MerchantDetailBox
          merchantName={merchantName}
          totalAmount={shown.reduce((sum, { current_amount }) => sum + current_amount, 0)}
          subText={
            depositIds.length > 1
              ? countOf(targetIds.length, 'deposit')
              : dateToFromNowDaily(shown[0]?.txn_date ?? '')
          }
        />
        {isSingleDeposit ? (
          <CheckBoxWithTitle
            checked={appliesToAll}
            onPress={(applies) => {
              // Logged for checking and unchecking alike; the event does not carry the new value.
              logPress('apply_income_category_to_all', CLICK_EVENT_TYPE.CHECKBOX);
              setAppliesToAll(applies);
            }}
            isBordered={false}
            title={`Apply to all income deposits of ${merchantName}`}
            titleProps={{ numberOfLines: 1 }}
            textStyle={cardStyles.forAllText}
            containerStyle={cardStyles.forAll}
          />
        ) : null}
        <PrimaryButton title={ASSIGN} onPress={assign} />
      </View>
    </SlideUpSheet>
  );
};

const cardStyles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  forAll: { marginBottom: 0, paddingHorizontal: 0 },
  forAllText: { fontSize: 14 },
});
