/*
 * Asks whether medical expenses were paid in cash and sends the person down one of three ways. The
 * primary button goes through useAddCashExpense to the form for a manual expense, the secondary
 * one logs the refusal and moves on to the list of deductions, and the link in between opens the
 * list of deductible items. The screen keeps no state of its own, so the answer lives on only in
 * where the navigation goes.
 */
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import type { MedicalScreens } from './flow';
import { useAddCashExpense } from './hooks/useAddCashExpense';

/**
 * Each label is both the button's title and the text logged for its press, so a new wording here
 * also changes what analytics receives.
 */
const ADD = 'Yes, add cash expense';
const NOT_PAID = 'I haven’t paid in cash';

/** Linked accounts know nothing of what was paid in cash. */
export const MedicalManualQuestion = () => {
  const navigation = useAppNavigation<MedicalScreens>();
  // The picture's area may take at most 45% of the window: a height of 800 gives 360, which leaves
  // room for the question and the buttons on short phones.
  const { height } = useWindowDimensions();
  // This press needs no log call here, because the returned function logs the label and type it is
  // given before it pushes the form.
  const addCashExpense = useAddCashExpense();
  const goOn = () => {
    logClickEvent({
      short_desc: 'MedicalNotPaidInCash',
      text: NOT_PAID,
      type: CLICK_EVENT_TYPE.SECONDARY,
    });
    navigation.navigate('MedicalDeductionList');
  };
  return (
    <VelmorScreen
      withBack
      withoutLogo
      buttonCase={BUTTON_GROUP.PRIMARY_SECONDARY}
      primaryButtonTitle={ADD}
      primaryButtonOnPress={() => addCashExpense({ text: ADD, type: CLICK_EVENT_TYPE.PRIMARY })}
      secondaryButtonTitle={NOT_PAID}
      secondaryButtonOnPress={goOn}
      containerStyle={questionStyles.content}
    >
      <View style={[questionStyles.area, { maxHeight: height * 0.45 }]}>
        <Image source={assetIndex.medicalItem} accessible={false} style={questionStyles.picture} />
      </View>
      <Text type="H6" fontWeight="SemiBold" accessibilityRole="header">
        Have you paid for any of your medical expenses in cash?
      </Text>
      <Text color={themeColor.silver} style={questionStyles.hint}>
        This might require receipts at the time of tax filing.
      </Text>
      <Touchable
        onPress={() => navigation.navigate('MedicalItemsList')}
        hitSlop={tappableArea.imgIcon}
        style={questionStyles.link}
      >
        <Icon type="INFORMATION" size="XS" color={themeColor.successGreen} />
        <Text color={themeColor.successGreen}>Which items are tax deductible?</Text>
      </Touchable>
    </VelmorScreen>
  );
};

const questionStyles = StyleSheet.create({
  content: { justifyContent: 'flex-end' },
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { flexShrink: 1, width: 140, height: 140, resizeMode: 'contain' },
  hint: { marginTop: 8 },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    marginTop: 24,
    marginBottom: 32,
  },
});
