/*
 * Congratulates the user on finishing a list and leads on to the bucket summary. The status passed
 * in picks the wording and is also the current bucket, from which the past and next ones are
 * worked out when the button is pressed. The press opens the summary and then logs both the move
 * and the click.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BUTTON_GROUP } from '@/common/BottomContainer';
import { useAppNavigation } from '@/common/navigation/useAppNavigation';
import { Text } from '@/common/Text';
import { VelmorScreen } from '@/common/VelmorScreen';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BUCKET_ID } from '@/constants/taxProfileVocabulary';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { calculateCurrentProgress, getPastAndNextBuckets } from '../data/reviewBuckets';

/** Ends a list: what comes next depends on the other buckets. */
export const WellDone = ({ classificationStatus }: { classificationStatus: string }) => {
  const navigation = useAppNavigation();
  // Every status other than DE is worded as non-deductions.
  const isDeduction = classificationStatus === BUCKET_ID.DE;
  const goOn = () => {
    // Buckets and progress are worked out at the press, not at render, so they reflect the state
    // at that moment.
    const { pastBuckets, nextBuckets } = getPastAndNextBuckets(classificationStatus);
    const progressPercentage = calculateCurrentProgress();
    // Push adds a new summary even if one is already in the stack, so each finished bucket gets a
    // screen with its own params.
    navigation.push('BucketComplete', {
      current: classificationStatus,
      past: pastBuckets,
      future: nextBuckets,
    });
    // The event carries the buckets as one JSON string, while the screen above receives the list
    // itself.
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
    <VelmorScreen
      withoutHeader
      scrollableChildren
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Continue"
      primaryButtonOnPress={goOn}
    >
      <View style={doneStyles.content}>
        <Image source={assetIndex.claps} style={doneStyles.picture} />
        <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header" level={2}>
          Well Done
        </Text>
        <Text center>
          You’ve reviewed all {isDeduction ? 'deductions' : 'non-deductions'} found by A.I.
        </Text>
      </View>
    </VelmorScreen>
  );
};

const doneStyles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  picture: { width: 120, height: 140, resizeMode: 'contain' },
});
