/*
 * Ends a review with the total claimed, the two deduction rows and a button for the next step.
 * useReviewComplete brings the loading state, the failure and the next step, while the figures
 * come from the cards context. Outcome picks one of three views in a fixed order: failure,
 * progress, result. The total is read out as one sentence, and its counting digits are hidden from
 * screen readers.
 */
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { assetIndex } from '@/assets/images';
import { textOf } from '@/constants/helpers/answers';
import { goBackToHome } from '@/constants/helpers/goBackToHome';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { BottomContainer, BUTTON_GROUP } from '@/kit/BottomContainer';
import { HyperLinkButton } from '@/kit/Buttons';
import { RollingAmount } from '@/kit/RollingAmount';
import { ErrorView } from '@/kit/StatusOverlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { Animation } from '@/platform/animation';
import { logInfoEvent } from '@/services/analytics/events';
import { hasHomeButton } from '@/shared/ReviewCompleteFlow';
import { usePossibleCardsContext } from '../PossibleCardsContext';
import { DeductionRows } from './DeductionRows';
import { ProgressLoader } from './ProgressLoader';
import { useReviewComplete } from './useReviewComplete';

/**
 * Has no condition of its own; Outcome renders it only when the hook allows the entry point.
 */
const StoriesCard = ({ onPress }: { onPress: () => void }) => (
  <View style={completeStyles.stories}>
    <Text type="BASE" style={completeStyles.storiesText}>
      We found some tax saving stories that you can share...
    </Text>
    <Image
      source={assetIndex.storiesPossibleCompleteEntryCardIcons}
      resizeMode="contain"
      style={completeStyles.storiesIcons}
    />
    <HyperLinkButton title="View Stories" onPress={onPress} />
  </View>
);

/** One sentence, in the middle of which the sum counts up. */
const Claimed = ({ total }: { total: number }) => (
  <View
    accessible
    accessibilityRole="image"
    accessibilityLabel={`You’ve claimed ${CurrencyNumberFormatNoDec(total)} in deductions.`}
  >
    <View aria-hidden>
      <Text type="L" center>
        You’ve claimed
      </Text>
      <RollingAmount amount={total} countsUp lineHeight={64} style={completeStyles.total} />
      <Text type="L" center>
        in deductions.
      </Text>
    </View>
  </View>
);

/**
 * The year is this component's key, so a change of year mounts it anew and the state in its hooks
 * starts over instead of carrying on from the previous year.
 */
const Outcome = ({ screen }: { screen: string }) => {
  // The deduction may still be missing here. It arrives through the context and not through the
  // result of the hook.
  const { deduction } = usePossibleCardsContext();
  const review = useReviewComplete(screen);
  const { navigation, flow } = review;
  // On a short phone the party makes room for the figures.
  const bandHeight = Math.min(220, useWindowDimensions().height / 4);
  // Tested before the loader because a failed request can leave the deduction missing, and the
  // next condition would then show progress for good, with no way to retry.
  if (review.hasFailed)
    return (
      <View style={completeStyles.failure}>
        <ErrorView
          title="An Error Occurred"
          subTitle="We could not load your deductions. Your decisions are safe."
          buttonTitle="Retry"
          onButtonPress={review.onRetry}
        />
      </View>
    );
  // Both conditions have to clear: the hook's loader and the arrival of the figures. The bar stops
  // at 99, so it doesn't claim to be complete if the figures take longer. Past this point the
  // deduction is certain to be there.
  if (review.showLoader || !deduction)
    return <ProgressLoader start={0} end={99} onDone={review.onDone} />;
  // The animation's band lies outside the layout, so the texts are moved down by its height plus
  // 8. A window of 800 gives a band of 200 and a margin of 208; one of 1000 would give 250 and is
  // capped at 220. The band takes no touches and scrolls with the content.
  return (
    <View style={completeStyles.fill}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={completeStyles.content}
      >
        <View pointerEvents="none" style={[completeStyles.band, { height: bandHeight }]}>
          <Animation
            source={animationIndex.ReviewComplete}
            loop={false}
            style={completeStyles.animation}
          />
        </View>
        <View style={[completeStyles.texts, { marginTop: bandHeight + 8 }]}>
          <Text type="H5" fontWeight="SemiBold" center accessibilityRole="header">
            Awesome!
          </Text>
          <Claimed total={deduction.total_deductions ?? 0} />
        </View>
        <DeductionRows
          screen={screen}
          deduction={deduction}
          filingStatus={textOf(review.taxProfile[TAX_PROFILE_QUESTIONS.FILING_STATUS]?.answer)}
          navigate={(route) => navigation.navigate(route)}
        />
        {review.shouldShowSharableStoriesEntryPoint ? (
          <StoriesCard onPress={review.onPressViewStories} />
        ) : null}
      </ScrollView>
      <BottomContainer
        scrollableChildren
        buttonCase={
          hasHomeButton(flow) ? BUTTON_GROUP.PRIMARY_SECONDARY : BUTTON_GROUP.ONLY_PRIMARY
        }
        primaryButton={{ title: review.flowCtaCopy, onPress: review.onPressFlowCta }}
        secondaryButton={{
          title: 'Home',
          // The event is logged first, then the screen is left. The handler is passed for each
          // step, but the button group without a secondary button leaves it unused.
          onPress: () => {
            logInfoEvent({ short_desc: 'ReviewCompleteHomeClicked' });
            goBackToHome(navigation);
          },
        }}
      />
    </View>
  );
};

/** The end of a review: what it brought, and what comes next. Another year is another review. */
export const ReviewComplete = ({ screen }: { screen: string }) => (
  <Outcome key={usePossibleCardsContext().appYear} screen={screen} />
);

/**
 * The content grows to fill the scroll view, while the buttons sit outside it and stay in place as
 * the figures scroll. The band spans the full width although the content has side padding, because
 * absolute positioning starts at the container's edge.
 */
const completeStyles = StyleSheet.create({
  fill: { flex: 1 },
  failure: { flex: 1, justifyContent: 'center' },
  content: { flexGrow: 1, paddingHorizontal: 16, paddingBottom: 16 },
  band: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center' },
  animation: { width: 375, height: '100%' },
  texts: { gap: 8, marginBottom: 24 },
  total: { fontSize: 52 },
  stories: {
    alignItems: 'center',
    gap: 12,
    marginTop: 24,
    padding: 16,
    borderRadius: 12,
    backgroundColor: themeColor.black90,
  },
  storiesText: { textAlign: 'center' },
  storiesIcons: { width: 120, height: 64 },
});
