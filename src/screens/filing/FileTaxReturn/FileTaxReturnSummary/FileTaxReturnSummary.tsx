/*
 * Loads the summary of the prepared return and draws one card for each place in the reply, such as
 * the federal return. Row selection and titles come from the summaryRows helpers, so this screen
 * only connects the query, the log entries and the navigation events. Continue is offered only
 * once there is at least one return to look at.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler, useQuery } from '@/kit/hooks';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { getTaxReturnSummary } from '@/services/api/taxEngine';
import { SCREEN_EVENT } from '../data/vocabulary';
import { useFileTaxReturnContext } from '../FileTaxReturnContext';
import type { StepProps } from '../flow';
import { ReturnSummary } from './ReturnSummary';
import { getBalances, getSummaryRows, titleOfReturn } from './summaryRows';

/** The key figures of the return that the CPA team has prepared. */
export const FileTaxReturnSummary = ({ navigation }: StepProps<'FileTaxReturnSummary'>) => {
  const { appYear, useFileTaxNavigation } = useFileTaxReturnContext();
  const sendFilingEvent = useFileTaxNavigation(navigation, 'FileTaxReturnSummary');
  // The overlay props of the query are spread first further down, so the button title and handler
  // set there win and lead back.
  const { data, overlayProps } = useQuery({ queryFn: () => getTaxReturnSummary(appYear) });
  const goBack = () => sendFilingEvent(SCREEN_EVENT.BACK_BUTTON_CLICK);
  useBackHandler(goBack);

  // Waits for data, so that opening the screen without a reply logs nothing. A new data object
  // would log the balances again.
  useEffect(() => {
    if (!data) return;
    logInfoEvent({
      short_desc: 'tax_return_summary_review',
      extraParams: getBalances(data),
      platformsInfo: { uxcam: true },
    });
  }, [data]);

  const goOn = () => {
    logClickEvent({
      short_desc: 'tax_return_summary_continue',
      text: 'Continue',
      type: CLICK_EVENT_TYPE.PRIMARY,
    });
    sendFilingEvent(SCREEN_EVENT.PRIMARY_BUTTON_CLICK);
  };
  // Empty both before a reply and for a reply without returns. The note that the return is not
  // ready also tests data, so it appears only in the second case and not during loading.
  const returns = Object.entries(data ?? {});
  return (
    <VelmorScreen
      screen="FileTaxReturnSummary"
      withBack
      withoutLogo
      onBackPress={goBack}
      middleTitle="Tax return summary"
      scrollableChildren
      overlayProps={{ ...overlayProps, buttonTitle: 'Go back', onButtonPress: goBack }}
      {...(returns.length > 0 && {
        buttonCase: BUTTON_GROUP.ONLY_PRIMARY,
        primaryButtonTitle: 'Continue',
        primaryButtonOnPress: goOn,
      })}
    >
      <View style={styles.returns}>
        {data && returns.length === 0 ? (
          <Text center color={themeColor.silver}>
            Your tax return is not ready yet.
          </Text>
        ) : null}
        {returns.map(([place, amounts]) => (
          <ReturnSummary key={place} title={titleOfReturn(place)} rows={getSummaryRows(amounts)} />
        ))}
      </View>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({ returns: { gap: 16, paddingVertical: 16 } });
