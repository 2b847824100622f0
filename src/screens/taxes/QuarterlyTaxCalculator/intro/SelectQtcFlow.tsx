/*
 * Asks by which method the taxes are to be estimated: from this year's income and deductions or
 * from last year's taxes. The choice stays local while the user picks and starts from the method
 * in the store. Next writes it to the store and hands it to handleNext, which opens the first
 * screen of that method.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { QTC_FLOW_TYPE, QTC_NAV_HEADER_TEXT, type QtcFlowType } from '@/constants/quarterlyTax';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { usePictureHeight } from '@/kit/hooks';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { dispatch } from '@/store/storeRef';
import { setQtcFlowType } from '../flow/actions';
import type { QtcScreens } from '../flow/flow';
import { useQtcFlowContext } from '../flow/QtcFlowContext';
import { BadgeWrapper } from './BadgeWrapper';
import { MethodCard } from './MethodCard';

const { LAST_YEAR_TAX, REVIEW_EXPENSE } = QTC_FLOW_TYPE;

/**
 * What is logged for each card; the wording is fixed and does not follow the year shown in the
 * title.
 */
const CLICKS = {
  lastYear: { short_desc: 'qtc_with_last_year_taxes', text: 'Using last year’s taxes' },
  thisYear: { short_desc: 'qtc_with_income_and_deductions', text: 'Using income and deductions' },
};

export const SelectQtcFlow = () => {
  const navigation = useAppNavigation<QtcScreens>();
  const { handleNext, appYear, qtcFlowType } = useQtcFlowContext();
  // The stored value is only the starting point: later changes in the store do not move the
  // selection.
  const [method, setMethod] = useState<QtcFlowType>(qtcFlowType);
  const height = usePictureHeight(228, 530);
  // Two cards stand for more than two methods: anything but last year's taxes, such as
  // MANUAL_DEDUCTION from an earlier run, marks the first card and is passed on unchanged if no
  // card is pressed.
  const isLastYear = method === LAST_YEAR_TAX;

  const goOn = () => {
    // Must come before handleNext, which may itself set REVIEW_EXPENSE when there is nothing to
    // review; afterwards this would overwrite it.
    dispatch(setQtcFlowType(method));
    // The method is passed along as well, because the step after this screen reads it from its
    // parameters and does nothing without it.
    handleNext(navigation, 'SelectQtcFlow', { qtcFlowType: method });
    logClickEvent({
      ...(isLastYear ? CLICKS.lastYear : CLICKS.thisYear),
      type: CLICK_EVENT_TYPE.RADIO,
    });
  };
  return (
    <VelmorScreen
      withBack
      withoutLogo
      scrollableChildren
      middleTitle={QTC_NAV_HEADER_TEXT}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Next"
      primaryButtonOnPress={goOn}
    >
      <Image
        source={assetIndex.estimateQtc}
        resizeMode="contain"
        style={[selectStyles.picture, { height }]}
      />
      <Text type="H6" fontWeight="Bold" center accessibilityRole="header">
        Easily estimate your quarterly taxes
      </Text>
      <View role="radiogroup" style={selectStyles.cards}>
        <BadgeWrapper badge="Recommended">
          <MethodCard
            method={REVIEW_EXPENSE}
            isChosen={!isLastYear}
            onChoose={setMethod}
            title={`Using ${appYear} income and deductions`}
            lines={['More accurate', 'Takes about 5 minutes']}
          />
        </BadgeWrapper>
        <MethodCard
          method={LAST_YEAR_TAX}
          isChosen={isLastYear}
          onChoose={setMethod}
          title="Using last year’s taxes"
          lines={['Rough estimates', 'Takes about 1-2 minutes']}
        />
      </View>
    </VelmorScreen>
  );
};

const selectStyles = StyleSheet.create({
  picture: { alignSelf: 'center', width: '100%', marginBottom: 16 },
  cards: { gap: 16, marginTop: 36, marginBottom: 24 },
});
