/*
 * Explains the video call before the user gives a phone number, then leads to the form. The
 * route's parameters choose the wording and are partly handed on. An analytics event is sent on
 * focus if the flow defines one.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import type { ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { trackScreenOpen } from '@/services/analytics/events';
import { flowOf } from './data/flows';

/**
 * Shown for tax filing only; the quarterly variant leaves it out.
 */
const DOCUMENTS = 'Thereafter, just submit relevant documents (W2, 1099s etc) and you’re done!';

export const FileTaxScheduleCallIntro = (props: ScreenProps<'FileTaxScheduleCallIntro'>) => {
  const { navigation, route } = props;
  // `currentFlow` selects the analytics event, while `isQuarterlyTaxFlow` alone decides the
  // wording. The two are independent, so a caller sets both.
  const { currentFlow, currentScreen, isQuarterlyTaxFlow } = route.params ?? {};
  useFocusEffect(
    useCallback(() => {
      // Looked up on focus rather than on mount, so returning from the form counts as another
      // view.
      const { introSeen } = flowOf(currentFlow);
      if (introSeen) trackScreenOpen(introSeen);
    }, [currentFlow]),
  );
  const topic = isQuarterlyTaxFlow ? 'quarterly taxes' : 'tax filing';
  // The sentences double as React keys. Quarterly taxes give one bullet, tax filing gives two.
  const points = [
    `During the call we’ll discuss any relevant information that CPAs need for your ${topic}.`,
    ...(isQuarterlyTaxFlow ? [] : [DOCUMENTS]),
  ];
  // Next pushes the form on top, so this screen keeps its own parameters and shows the same
  // wording on return. `isQuarterlyTaxFlow` is not passed on because it only shapes the text here.
  return (
    <VelmorScreen
      withBack
      withoutLogo
      onBackPress={navigation.goBack}
      scrollableChildren
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Next"
      primaryLogEvent={{ shortDesc: 'FileTaxScheduleCallIntroOnNext' }}
      primaryButtonOnPress={() =>
        navigation.push('FileTaxScheduleCallForm', { currentFlow, currentScreen })
      }
    >
      <Image source={assetIndex.cpaCalender} resizeMode="contain" style={styles.picture} />
      <Text
        fontSize={24}
        fontWeight="SemiBold"
        center
        accessibilityRole="header"
        style={styles.title}
      >
        Schedule a 30-minute video call with a Velmor CPA
      </Text>
      {points.map((point) => (
        <View key={point} style={styles.point}>
          <Text fontSize={15} fontWeight="Light">
            •
          </Text>
          <Text fontSize={15} fontWeight="Light" style={styles.text}>
            {point}
          </Text>
        </View>
      ))}
    </VelmorScreen>
  );
};

/**
 * `flex: 1` makes a long sentence wrap beside its bullet instead of running past the edge.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 80, height: 80, marginTop: 24 },
  title: { lineHeight: 32, marginTop: 24, marginBottom: 32 },
  point: { flexDirection: 'row', gap: 12, marginBottom: 16 },
  text: { flex: 1, lineHeight: 24 },
});
