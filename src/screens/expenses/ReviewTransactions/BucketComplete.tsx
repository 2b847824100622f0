/*
 * Stands between two buckets of the review and decides where the user goes from here. The route
 * parameters tell which bucket was just finished, which are past and which still hold work; the
 * first of the future ones supplies the title, the button text and the target. With none left, the
 * same button leads to the summary. Going back, by the bar or by the device, leads home and not
 * into the finished bucket.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { goBackToHome } from '@/constants/helpers/goBackToHome';
import { capitalizeFirstLetter } from '@/constants/helpers/texts';
import { type LookupTable, lookupTable } from '@/constants/lookupTable';
import { BUCKET_ID } from '@/constants/taxProfileVocabulary';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import { goTo } from '@/kit/navigation/goTo';
import type { ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { AnimatedMilestone } from './components/AnimatedMilestone';
import { getHumanRedableBucketName } from './data/reviewBuckets';

/**
 * Spelled as a template, this allows exactly three names: PossibleCards and the two
 * ReviewTransactions screens.
 */
type ReviewRoute = 'PossibleCards' | `ReviewTransactions${'Deductions' | 'NonDeductions'}`;

/**
 * Bucket ids come in as plain strings, so a lookup may find nothing; goOn handles that case.
 */
const ROUTES: LookupTable<ReviewRoute> = lookupTable({
  [BUCKET_ID.PS]: 'PossibleCards',
  [BUCKET_ID.DE]: 'ReviewTransactionsDeductions',
  [BUCKET_ID.ND]: 'ReviewTransactionsNonDeductions',
});

/** Shows how far the review is, and leads to the next bucket that holds work. */
export const BucketComplete = ({ navigation, route }: ScreenProps<'BucketComplete'>) => {
  // Held from the first render, so later changes of the parameters do not alter a milestone in
  // motion. Without parameters, future is empty and the screen shows the finished state.
  const [{ current = '', past = [], future = [] }] = useState(route.params ?? {});
  const isAllDone = future.length === 0;
  const next = getHumanRedableBucketName(future[0]);
  const buttonTitle = isAllDone ? 'View Summary' : `Review ${capitalizeFirstLetter(next)}`;

  const handleBackPress = () => goBackToHome(navigation);
  useBackHandler(handleBackPress);

  const goOn = () => {
    logClickEvent({
      short_desc: 'BucketCompleteOnClickButton',
      text: buttonTitle,
      type: CLICK_EVENT_TYPE.PRIMARY,
      extraParams: { interface: current },
    });
    if (isAllDone) {
      // It may have led to the review.
      goTo(navigation, 'DeductionSummary');
      return;
    }
    // With future ['PS', 'ND'], the target is PossibleCards; 'ND' has to wait for the next visit
    // here. An id without a route leads home.
    const name = ROUTES[future[0]];
    // The reset replaces the whole stack, so that going back from the next bucket cannot return to
    // this screen.
    if (name) navigation.reset({ index: 0, routes: [{ name }] });
    else handleBackPress();
  };

  return (
    <VelmorScreen
      withBack
      withoutLogo
      scrollableChildren
      onBackPress={handleBackPress}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle={buttonTitle}
      primaryButtonOnPress={goOn}
    >
      <View style={styles.content}>
        <Image source={isAllDone ? assetIndex.claps : assetIndex.aiWork} style={styles.picture} />
        <Text type="H6" fontWeight="Bold" center accessibilityRole="header">
          {isAllDone ? 'Review complete!' : `Now let’s review A.I. classified ${next}`}
        </Text>
        <AnimatedMilestone current={current} past={past} future={future} />
      </View>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  picture: { width: 140, height: 140, resizeMode: 'contain' },
});
