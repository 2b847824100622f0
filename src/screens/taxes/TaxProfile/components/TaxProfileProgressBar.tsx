/*
 * Shows the completion of the selected year's profile as a bar and a text. Each time the screen
 * gains focus, refresh fetches the percentage, logs the screen view with it and saves it; the
 * component reads the stored value, so the old one stays visible until then.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logInfoEvent } from '@/services/analytics/events';
import { getCurrentAppYearTaxProfileCompletePercentage } from '@/store/slices/taxProfile';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { saveTaxProfileCompletePercentage } from '@/taxProfile/backendActions';
import { fetchTaxProfileCompletePercentage } from '@/taxProfile/completion';

const refresh = async () => {
  // Read once and used for both the request and the save, so an answer that arrives after a change
  // of year is still stored under the year it belongs to.
  const { appYear } = getState();
  const percentage = await fetchTaxProfileCompletePercentage(appYear);
  // Comes after the fetch because the event carries the percentage; when the fetch fails, no view
  // is logged.
  logInfoEvent({
    short_desc: 'screen_view',
    screen: 'TaxProfileDetails',
    extraParams: { profile_completion: `${percentage}%`, current_base_year: appYear },
  });
  dispatch(saveTaxProfileCompletePercentage(percentage, appYear));
};
/** After a failure the percentage of before stays. */
const refreshIfPossible = () => void refresh().catch(() => {});

/** How much of the selected year's profile is answered, asked anew at each return to the screen. */
export const TaxProfileProgressBar = () => {
  const percentage = useSelector(getCurrentAppYearTaxProfileCompletePercentage);
  // useFocusEffect runs again whenever its callback changes, so the callback is kept stable. It
  // also must not return a promise, which the void in refreshIfPossible takes care of.
  useFocusEffect(useCallback(refreshIfPossible, []));
  return (
    <View style={styles.block}>
      <Text type="BASE">Complete your tax profile to save time when filing taxes</Text>
      <View
        role="progressbar"
        aria-label="Tax profile"
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={percentage}
        style={styles.track}
      >
        <View style={[styles.filled, { width: `${percentage}%` }]} />
      </View>
      <Text type="S" style={styles.percentage}>{`${percentage}% complete`}</Text>
    </View>
  );
};

/**
 * Hiding the overflow clips the filled part to the rounded ends of the track, even at a very small
 * percentage.
 */
const styles = StyleSheet.create({
  block: { marginTop: 8, marginBottom: 24, gap: 8 },
  track: {
    height: 8,
    marginTop: 4,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: themeColor.black70,
  },
  filled: { height: '100%', borderRadius: 4, backgroundColor: themeColor.velmorGreen },
  percentage: { textAlign: 'right' },
});
