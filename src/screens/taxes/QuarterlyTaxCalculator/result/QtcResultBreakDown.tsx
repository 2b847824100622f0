/*
 * Explains the stored estimate as numbered steps and offers to pay, to ask a CPA or to start
 * again. It takes the estimate from the flow's context and requests none itself, so when opened
 * without one it restarts the flow. Paying happens in a sheet over the steps, which shows the
 * amounts and payment buttons of QtcTaxView.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { QTC_NAV_HEADER_TEXT } from '@/constants/quarterlyTax';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton, TertiaryButton } from '@/kit/Buttons';
import { outermost } from '@/kit/navigation/outermost';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { useEffectEvent } from '@/platform/effectEvent';
import { logClickEvent } from '@/services/analytics/events';
import type { QtcScreens } from '../flow/flow';
import { useQtcFlowContext } from '../flow/QtcFlowContext';
import { getQtcResultScreenExtraParams } from './events';
import { QtcTaxBreakdownStep } from './QtcTaxBreakdownStep';
import { QtcTaxView } from './QtcTaxView';
import { RecalculateButton } from './RecalculateButton';

export const QtcResultBreakDown = () => {
  const navigation = useAppNavigation<QtcScreens>();
  // QtcFlow is the flow that this screen sits in, so it has to be replaced from the navigator
  // above it.
  const root = outermost(useAppNavigation());
  const { qtcResult, qtcFlowType, zeroFederalAndStateTaxes } = useQtcFlowContext();
  // Says only that the sheet is wanted; it shows while the screen is focused as well.
  const [isPaying, setIsPaying] = useState(false);
  // The sheet would cover what opens above this screen.
  const isFocused = useIsFocused();
  const leaveIfEmpty = useEffectEvent(() => {
    if (!qtcResult) root.replace('QtcFlow');
  });
  // Looks once, when the screen opens. RecalculateButton empties the estimate while this screen is
  // still there and then resets the flow itself; a check on each change would replace the flow on
  // top of that.
  useEffect(() => leaveIfEmpty(), []);
  // Has to stay below all the hooks, since the estimate can vanish between two renders and React
  // needs the same hooks in each.
  if (!qtcResult) return null;

  const askCpa = () => {
    logClickEvent({
      short_desc: 'qtc_ask_CPA',
      text: 'Ask a CPA',
      type: CLICK_EVENT_TYPE.TEXT,
      extraParams: getQtcResultScreenExtraParams({ result: qtcResult, qtcFlowType }),
    });
    navigation.navigate('QtcCpaQuestion');
  };
  return (
    <VelmorScreen
      withBack
      withoutLogo
      middleTitle={QTC_NAV_HEADER_TEXT}
      scrollableChildren
      stickyfooter={
        <View style={breakDownStyles.buttons}>
          {zeroFederalAndStateTaxes ? null : (
            <PrimaryButton title="Pay IRS Now" onPress={() => setIsPaying(true)} />
          )}
          <RecalculateButton eventText="Start again" />
        </View>
      }
    >
      <View style={breakDownStyles.content}>
        <Text type="H6" fontWeight="Bold" accessibilityRole="header">
          Your quarterly taxes were calculated in 3 simple steps.
        </Text>
        {qtcResult.tax_breakdown?.map((step, index) => (
          <QtcTaxBreakdownStep
            key={step.table_title}
            breakDownStepData={step}
            stepNumber={index + 1}
          />
        ))}
        <View>
          <Text fontWeight="Bold" center>
            Not sure about something?
          </Text>
          <TertiaryButton title="Ask a CPA" onPress={askCpa} />
        </View>
      </View>
      <DynamicBottomSheet
        isVisible={isPaying && isFocused}
        accessibilityLabel="Pay your quarterly taxes"
        portalName="QTC_PAYMENT"
        onClose={() => setIsPaying(false)}
      >
        <QtcTaxView
          qtcResult={qtcResult}
          qtcFlowType={qtcFlowType}
          navigation={navigation}
          showTopBadge={false}
          containerStyle={breakDownStyles.clear}
        />
      </DynamicBottomSheet>
    </VelmorScreen>
  );
};

/**
 * `clear` takes the place of the default ground of QtcTaxView, so it drops that ground's padding
 * and rounded corners along with its colour.
 */
const breakDownStyles = StyleSheet.create({
  content: { gap: 32, paddingVertical: 16 },
  buttons: { gap: 8, paddingTop: 16, paddingBottom: 16 },
  clear: { backgroundColor: 'transparent' },
});
