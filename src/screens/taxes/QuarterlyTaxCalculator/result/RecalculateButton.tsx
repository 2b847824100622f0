/*
 * Offers a new start below an estimate. A press empties the estimate in the store, logs the
 * amounts that were dropped and makes the choice of the method the only page of the flow.
 */
import { StyleSheet } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { Touchable } from '@/kit/Buttons';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { dispatch } from '@/store/storeRef';
import { setQtcResult } from '../flow/actions';
import type { QtcScreens } from '../flow/flow';
import { useQtcFlowContext } from '../flow/QtcFlowContext';
import { getQtcResultScreenExtraParams } from './events';

/** Drops the estimate and leads back to the choice of the method. */
export const RecalculateButton = ({ eventText }: { eventText: string }) => {
  const navigation = useAppNavigation<QtcScreens>();
  const { qtcResult: result, qtcFlowType } = useQtcFlowContext();

  // `result` is the value from the last render, so the event still carries the old amounts
  // although the store is already empty when it is logged.
  const startAgain = () => {
    dispatch(setQtcResult(null));
    logClickEvent({
      short_desc: 'qtc_start_again',
      text: eventText,
      type: CLICK_EVENT_TYPE.TEXT,
      extraParams: getQtcResultScreenExtraParams({ result, qtcFlowType }),
    });
    // A reset, unlike a plain navigation, leaves no result screen to go back to, where the
    // estimate would now be missing.
    navigation.reset({ routes: [{ name: 'SelectQtcFlow' }] });
  };
  return (
    <Touchable accessibilityRole="button" onPress={startAgain} style={recalculateStyles.button}>
      <Text fontWeight="Bold" center>
        {'Want to try again? '}
        <Text fontWeight="Bold" color={themeColor.velmorGreen}>
          Recalculate
        </Text>
      </Text>
    </Touchable>
  );
};

const recalculateStyles = StyleSheet.create({
  button: { minHeight: 48, alignItems: 'center', justifyContent: 'center' },
});
