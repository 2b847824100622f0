/*
 * Lists the medical expenses by merchant and weighs their total against the threshold held by the
 * flow. That one comparison decides which button is the primary one, which click type is logged
 * and which text stands below the list. From here the user goes to the cards to decide each
 * expense, or to the screen for expenses that are not deducted. Expenses and threshold come from
 * the flow's context, so this screen holds no copy of its own.
 */
import type { RouteProp } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Touchable } from '@/kit/Buttons';
import { useBackHandler } from '@/kit/hooks';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { useEffectEvent } from '@/platform/effectEvent';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { MerchantList } from './components/MerchantList';
import { isBelow } from './data/threshold';
import type { MedicalScreens } from './flow';
import { useAddCashExpense } from './hooks/useAddCashExpense';
import { useMedicalFlowContext } from './MedicalFlowContext';

const CLASSIFY = 'Classify these expenses';
const DONT_BOTHER = 'Don’t bother';

const AddExpense = () => {
  const addCashExpense = useAddCashExpense();
  return (
    <Touchable
      onPress={() => addCashExpense({ text: 'Add Expense', type: 'TEXT' })}
      style={listStyles.pill}
    >
      <Text type="S" fontWeight="SemiBold" color={themeColor.black}>
        Add Expense
      </Text>
    </Touchable>
  );
};

type Props = { route: RouteProp<MedicalScreens, 'MedicalDeductionList'> };

/** Shows what medical expenses there are, and whether it is worth to decide them one by one. */
export const MedicalDeductionList = ({ route }: Props) => {
  const navigation = useAppNavigation<MedicalScreens>();
  const flow = useMedicalFlowContext();
  const addMedicalExpense = route.params?.addMedicalExpense;
  const { setReCalculateMedicalTxns } = flow;
  useEffect(() => {
    // Flips the flag instead of setting it to true, so each run is a real change; setting true
    // twice would do nothing the second time. The updater form spares the effect from depending on
    // the flag's current value.
    if (addMedicalExpense) setReCalculateMedicalTxns((before) => !before);
  }, [addMedicalExpense, setReCalculateMedicalTxns]);

  const list = flow.getMerchantWiseMedicalList();
  const { totalMedicalAmount } = list;
  // The flow keeps the threshold as plain text such as 3750. The formatted twin, 3,750, would turn
  // into NaN here.
  const medicalIncome = Number(flow.medicalIncome);
  // With a threshold of 55, a total of 54 is low and one of 80 is not.
  const isLowMedicalAmount = isBelow(totalMedicalAmount, medicalIncome);
  const logOpening = useEffectEvent(() => {
    logInfoEvent({
      short_desc: 'MedicalExpensesFound',
      extraParams: { totalMedicalAmount, medicalIncome, isLowMedicalAmount },
    });
  });
  // The empty list logs the opening on mount alone; a total that changes later, say through an
  // added expense, is not logged again.
  useEffect(() => logOpening(), []);

  // With pop, the stack returns to the cash question already in it instead of putting a second one
  // on top. This also passes over whatever was opened in between. The header's button and the back
  // handler share the function, so both lead to the same place.
  const goBack = () => navigation.navigate('MedicalManualQuestion', undefined, { pop: true });
  useBackHandler(goBack);

  const { PRIMARY, SECONDARY } = CLICK_EVENT_TYPE;
  // The learning card is switched off before leaving, so that the cards do not explain medical
  // expenses a second time. The expenses themselves are left as they are.
  const classify = () => {
    logClickEvent({
      short_desc: 'ClassifyMedicalExpenses',
      text: CLASSIFY,
      type: isLowMedicalAmount ? SECONDARY : PRIMARY,
    });
    flow.disableMedicalLearningCard();
    flow.navigateToCardScreen(false);
  };
  // Merely opens the next screen; no expense is changed by this function.
  const dontBother = () => {
    logClickEvent({
      short_desc: 'DontBotherClassifyMedical',
      text: DONT_BOTHER,
      type: isLowMedicalAmount ? PRIMARY : SECONDARY,
    });
    navigation.navigate('MedicalNonDeductionList');
  };
  // Both cases offer the same two actions and differ in which one is primary. The click types
  // logged above follow the same flag and have to be changed along with this.
  const buttons = isLowMedicalAmount
    ? {
        buttonCase: BUTTON_GROUP.SECONDARY_PRIMARY,
        secondaryButtonTitle: CLASSIFY,
        secondaryButtonOnPress: classify,
        primaryButtonTitle: DONT_BOTHER,
        primaryButtonOnPress: dontBother,
      }
    : {
        buttonCase: BUTTON_GROUP.PRIMARY_SECONDARY,
        primaryButtonTitle: CLASSIFY,
        primaryButtonOnPress: classify,
        secondaryButtonTitle: DONT_BOTHER,
        secondaryButtonOnPress: dontBother,
      };

  return (
    <VelmorScreen
      withBack
      withoutLogo
      onBackPress={goBack}
      rightCta={<AddExpense />}
      containerStyle={listStyles.content}
      {...buttons}
    >
      <Text type="H6" fontWeight="SemiBold" accessibilityRole="header">
        Potential medical deductions for you:
      </Text>
      <MerchantList {...list} icon={assetIndex.learnCirclePossible} />
      <Text type="S" color={themeColor.silver}>
        {isLowMedicalAmount
          ? 'Your current medical expenses are low, but Velmor will keep checking for possible medical expenses in future and in your new statements.'
          : 'Your current medical expenses exceed the minimum limit, therefore these medical expenses can be deducted.'}
      </Text>
    </VelmorScreen>
  );
};

const listStyles = StyleSheet.create({
  content: { justifyContent: 'center', gap: 24 },
  pill: {
    marginRight: 11,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: themeColor.velmorGreen,
  },
});
