/*
 * Greets people at the start of the calculator with a picture, a few advantages and, if a quarter
 * can be estimated now, its payment deadline. The texts are worked out once when the screen
 * mounts; Next logs the click and leaves the choice of the following screen to handleNext.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { usePictureHeight } from '@/kit/hooks';
import { Icon } from '@/kit/Icon';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { getState } from '@/store/storeRef';
import type { QtcScreens } from '../flow/flow';
import { useQtcFlowContext } from '../flow/QtcFlowContext';
import { getDeadlineText } from './deadlineText';

/**
 * Reads the store directly instead of subscribing, so later changes of the static data do not
 * alter the list.
 */
const getAdvantages = (appYear: number) => {
  // Without a current quarter this is undefined and the line is left out: two advantages are shown
  // instead of three.
  const deadline = getDeadlineText(getState().taxEngineStaticData[appYear], new Date());
  return [
    'Takes less than 5 minutes ',
    'Accurate - don’t overpay or underpay',
    ...(deadline ? [deadline] : []),
  ];
};

export const QuarterlyTaxIntro = () => {
  const navigation = useAppNavigation<QtcScreens>();
  const { handleNext, appYear } = useQtcFlowContext();
  const height = usePictureHeight(180, 400);
  // The initialiser function runs on the first render only. Called on each render, getAdvantages
  // would report a missing quarter again every time.
  const [advantages] = useState(() => getAdvantages(appYear));

  const start = () => {
    logClickEvent({
      short_desc: 'qtc_start',
      text: 'Next',
      type: CLICK_EVENT_TYPE.PRIMARY,
      platformsInfo: { uxcam: true },
    });
    handleNext(navigation, 'QuarterlyTax');
  };
  // When the calculator was opened with nothing beneath it, there is no screen to return to, so
  // the tab bar screens take its place.
  const leave = () => {
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.navigate('tabBarScreens');
  };
  return (
    <VelmorScreen
      withBack
      onBackPress={leave}
      scrollableChildren
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Next"
      primaryButtonOnPress={start}
    >
      <View style={introStyles.content}>
        <Image
          source={assetIndex.qtcCalculator}
          resizeMode="contain"
          style={[introStyles.picture, { height }]}
        />
        <Text type="H5" fontWeight="Bold" center accessibilityRole="header">
          Quarterly Tax Calculator
        </Text>
        <Text center color={themeColor.silver}>
          Calculate estimated taxes with Velmor
        </Text>
        <View style={introStyles.advantages}>
          {advantages.map((text) => (
            <View key={text} style={introStyles.advantage}>
              <Icon type={Icon.TYPE.TICK} size="XXS" color={themeColor.velmorGreen} />
              <Text style={introStyles.text}>{text}</Text>
            </View>
          ))}
        </View>
      </View>
    </VelmorScreen>
  );
};

/**
 * The shrinking text lets a long advantage wrap beside its tick instead of running off the row.
 */
const introStyles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  picture: { width: 180, marginBottom: 12 },
  advantages: { gap: 12, marginTop: 20 },
  advantage: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flexShrink: 1 },
});
