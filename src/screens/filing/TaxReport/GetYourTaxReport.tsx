/*
 * Introduces the tax report and sends people on to it. Next leads to the review of expenses when
 * the year's expenses call for one, and otherwise straight to the request. Until the expenses are
 * there, a waiting element is rendered along with the content.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import type { ScreenProps } from '@/kit/navigation/types';
import { useCanGoBack } from '@/kit/navigation/useCanGoBack';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { isFinishReviewShown } from '@/services/transactions/selectors';
import { useYearExpenses, WaitForTransactions } from '@/shared/WaitForTransactions';

/**
 * Each text is also the key of its list row, so no two may be the same.
 */
const POINTS = [
  'Industry leading in-depth tax report',
  'Prepared by CPAs. Powered by A.I.',
  'Impossible to miss a penny!',
];

export const GetYourTaxReport = ({
  navigation,
}: ScreenProps<'velmor.TaxReport.GetYourTaxReport'>) => {
  // The back button appears only when there is something to go back to.
  const canGoBack = useCanGoBack();
  // Missing expenses mean they are still awaited. An empty list is truthy in JavaScript, so a year
  // without expenses does not keep the screen waiting.
  const expenses = useYearExpenses();
  return (
    <VelmorScreen
      withBack={canGoBack}
      withoutLogo
      onBackPress={navigation.goBack}
      scrollableChildren
      wrapperStyles={styles.content}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Next"
      primaryButtonOnPress={() =>
        navigation.navigate(
          isFinishReviewShown(expenses ?? [])
            ? 'TaxReportReviewExpenses'
            : 'velmor.TaxReport.RequestTaxReport',
        )
      }
    >
      {expenses ? null : <WaitForTransactions isFocused screen="GetYourTaxReport" />}
      <Text fontSize={32} fontWeight="SemiBold" center accessibilityRole="header">
        Get your in-depth Tax report
      </Text>
      <Image source={assetIndex.taxReportGreen} resizeMode="contain" style={styles.picture} />
      <View style={styles.points}>
        {POINTS.map((point) => (
          <Text key={point} type="BASE">{`•  ${point}`}</Text>
        ))}
      </View>
    </VelmorScreen>
  );
};

/**
 * The content is centred, so the points stretch to the full width to let their bullets line up at
 * the left edge.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: 180, height: 180, marginVertical: 32 },
  points: { alignSelf: 'stretch', gap: 12 },
});
