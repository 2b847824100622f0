/*
 * Congratulates the user once a bucket has nothing left to review and leads on to the
 * BucketComplete screen. A press sorts the other buckets into finished and unfinished, opens that
 * screen with the result, and then logs the step and the click. Nothing is computed until the
 * press.
 */
import { Image, StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BUCKET_ID } from '@/constants/taxProfileVocabulary';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { calculateCurrentProgress, getPastAndNextBuckets } from '../data/reviewBuckets';
import { PageWithButton } from './PageWithButton';

/** Ends a list: what comes next depends on the other buckets. */
export const WellDone = ({ classificationStatus }: { classificationStatus: string }) => {
  const navigation = useAppNavigation();
  // Every status other than DE gets the non-deduction wording, on the page and in the click event.
  const isDeduction = classificationStatus === BUCKET_ID.DE;
  const goOn = () => {
    // Read from the store at the press rather than at render, so the route parameters and the
    // logged progress reflect the expenses as they are then.
    const { pastBuckets, nextBuckets } = getPastAndNextBuckets(classificationStatus);
    const progressPercentage = calculateCurrentProgress();
    navigation.push('BucketComplete', {
      current: classificationStatus,
      past: pastBuckets,
      future: nextBuckets,
    });
    logInfoEvent({
      short_desc: 'GoToBucketComplete',
      extraParams: {
        currentBucket: classificationStatus,
        nextBuckets: JSON.stringify(nextBuckets),
        progressPercentage,
      },
    });
    logClickEvent({
      short_desc: `${isDeduction ? 'Deductions' : 'NonDeductions'}CompleteOnClickContinue`,
      text: 'Continue',
      type: CLICK_EVENT_TYPE.PRIMARY,
    });
  };
  return (
    <PageWithButton buttonTitle="Continue" onPress={goOn}>
      <Image source={assetIndex.claps} style={doneStyles.picture} />
      <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header" level={2}>
        Well Done
      </Text>
      <Text center>
        You’ve reviewed all {isDeduction ? 'deductions' : 'non-deductions'} found by A.I.
      </Text>
    </PageWithButton>
  );
};

const doneStyles = StyleSheet.create({
  picture: { width: 120, height: 140, resizeMode: 'contain' },
});
