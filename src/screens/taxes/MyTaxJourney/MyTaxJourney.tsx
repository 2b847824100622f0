/*
 * Shows the tax year as a winding road of stages, each with its dates, and reports when the user
 * has scrolled to its end. The current time and the filing answers in the store give the filing
 * deadline; this and the time go into the list of stages, which are drawn in order. A change of
 * the answers redraws the road with a new deadline.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { getFilingDeadline, getFilingDeadlineOf } from '@/constants/helpers/taxDeadlines';
import { HR } from '@/kit/Divider/HR';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logInfoEvent } from '@/services/analytics/events';
import { isFilingExtended } from '@/store/selectors/filing';
import { getFiledTaxesAnswerForPrevYear } from '@/store/slices/taxProfile';
import { useSelector } from '@/store/useSelector';
import { RoadAheadCard } from './components/RoadAheadCard';
import { getRoadAheadList } from './data/roadAhead';
import { useSight } from './hooks/useSight';

const reportEnd = () => logInfoEvent({ short_desc: 'SawRoadAheadJourney' });

/** The user's tax year as a road of three stages. */
export const MyTaxJourney = () => {
  // Held for as long as the screen is mounted, so every redraw works with the same moment.
  const [now] = useState(() => new Date());
  const isExtended = useSelector(isFilingExtended);
  const isFiled = useSelector((state) => getFiledTaxesAnswerForPrevYear(state));
  // Once last year's return is filed, the next one due is for the current year: in March 2026 that
  // gives April 2027. Otherwise the date depends on today and on an extension, which is why the
  // extension plays no part in the first case.
  const filingDeadline = isFiled
    ? getFilingDeadlineOf(now.getFullYear())
    : getFilingDeadline(now, isExtended);
  // Both results must be attached, one to the scrolling wrapper and one to the end picture,
  // because seeing the end is worked out from the two together.
  const { scrollView, part } = useSight(reportEnd);
  const { RoadAheadJourneyEnd } = assetIndex;
  return (
    <VelmorScreen
      withBack
      withoutLogo
      logEvent={{ shortDesc: 'my_tax_journey' }}
      containerStyle={styles.wide}
      scrollableChildren
      childrenWrapperProps={scrollView}
      wrapperStyles={styles.content}
    >
      <Text
        fontSize={20}
        fontWeight="ExtraBold"
        center
        accessibilityRole="header"
        style={styles.title}
      >
        Your tax journey 🏁
      </Text>
      <HR />
      {getRoadAheadList(now, filingDeadline).map((item, index) => (
        <RoadAheadCard key={item.title} item={item} index={index} />
      ))}
      <View {...part} style={styles.end}>
        <RoadAheadJourneyEnd />
      </View>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  wide: { marginHorizontal: 0 },
  content: { paddingTop: 8, paddingBottom: 40 },
  title: { marginBottom: 16 },
  end: { alignSelf: 'center', borderRadius: 40, backgroundColor: themeColor.defaultBGColor },
});
