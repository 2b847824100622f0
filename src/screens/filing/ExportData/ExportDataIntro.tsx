/*
 * Opens the export: it shows what the report offers, and Next starts the chain of steps. If the
 * current year turns out to have no expenses, the year switch is shown instead; while there is no
 * list yet, `WaitForTransactions` is rendered within the same screen. Year and expenses are read
 * through hooks, so the view follows when either changes.
 */
import { useIsFocused } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { APP_CURR_YEAR } from '@/constants/years';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { useYearExpenses, WaitForTransactions } from '@/shared/WaitForTransactions';
import { useSelector } from '@/store/useSelector';
import { SwitchYear } from './SwitchYear';
import { useExportData } from './useExportData';

/**
 * Each text also serves as its React key, so no two may be the same.
 */
const ADVANTAGES = [
  'IRS compliant tax reports in Excel format',
  'Includes summary by IRS category',
  'Designed for easy sharing with your CPA or any other tax filing software',
];

export const ExportDataIntro = () => {
  const handleNext = useExportData();
  const appYear = useSelector((state) => state.appYear);
  const isFocused = useIsFocused();
  const expenses = useYearExpenses();
  // An empty list and a missing one differ here. `[]` has length 0 and leads to the year switch;
  // without a list the comparison is `undefined === 0`, which is false, and the waiting part below
  // takes over. The previous year passes even when empty, so whoever has switched can go on. The
  // return has to stay below the hooks, which must run in the same order on every render.
  if (appYear === APP_CURR_YEAR && expenses?.length === 0) return <SwitchYear />;

  const start = () => {
    logClickEvent({
      short_desc: 'ExportDataStart',
      text: 'Start',
      type: CLICK_EVENT_TYPE.PRIMARY,
      platformsInfo: { uxcam: true },
    });
    handleNext('ExportDataIntro');
  };
  return (
    <VelmorScreen
      withBack
      withoutLogo
      scrollableChildren
      middleTitle="Export data"
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Next"
      primaryButtonOnPress={start}
    >
      {expenses ? null : <WaitForTransactions isFocused={isFocused} screen="ExportDataIntro" />}
      <Image source={assetIndex.financialBudget} style={introStyles.picture} />
      <Text type="H6" fontWeight="Bold" accessibilityRole="header">
        {`Export data for ${appYear}`}
      </Text>
      <View style={introStyles.advantages}>
        {ADVANTAGES.map((text) => (
          <View key={text} style={introStyles.advantage}>
            <View style={introStyles.tick}>
              <Icon type={Icon.TYPE.TICK} size="XXS" color={themeColor.velmorGreen} />
            </View>
            <Text style={introStyles.text}>{text}</Text>
          </View>
        ))}
      </View>
    </VelmorScreen>
  );
};

const introStyles = StyleSheet.create({
  picture: { width: 80, height: 80, marginTop: 24, marginBottom: 24 },
  advantages: { gap: 16, marginTop: 24 },
  advantage: { flexDirection: 'row', gap: 12 },
  tick: { height: 24, justifyContent: 'center' },
  text: { flex: 1, lineHeight: 24 },
});
