/*
 * Shows one of two views in the middle of the screen: the picture and prompt of the pile that
 * comes next, or a tick with praise once a pile has been emptied. useFinishReviewAnim picks the
 * view by watching the expenses and hands over the opacities by which both views and the button
 * fade. useReviewSteps supplies what Next does: it opens the next pile, or calls onDone when none
 * is left.
 */
import { Image, StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { Animation } from '@/platform/animation';
import { ReviewView } from './ReviewView';
import { useFinishReviewAnim } from './useFinishReviewAnim';
import { useReviewSteps } from './useReviewSteps';

type Props = { onDone: () => void; navBarTitle: string; appYear: number };

/** Leads through the undecided expenses pile by pile, and praises after each. */
export const FinishReviewAnim = ({ onDone, navBarTitle, appYear }: Props) => {
  const { bucketView, isPraising, isAllDone, fades } = useFinishReviewAnim(appYear);
  // The press looks up the pile in the store itself, so it does not depend on which view is shown.
  const goOn = useReviewSteps(onDone);
  // The two keys keep the views apart: React mounts a fresh one at each switch instead of giving
  // the old one other shared values.
  return (
    <VelmorScreen
      withBack
      withoutLogo
      middleTitle={navBarTitle}
      bottomContainerOpacityValue={fades.button}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Next"
      primaryButtonOnPress={goOn}
    >
      <View style={animStyles.middle}>
        {isPraising ? (
          <ReviewView
            key="complete"
            text={
              isAllDone
                ? 'You have successfully reviewed all expenses'
                : 'Your Expenses were reviewed successfully!'
            }
            opacity={fades.completeView}
            textOpacity={fades.completeText}
            offset={fades.completeOffset}
          >
            <Animation source={animationIndex.TickMark} loop={false} style={animStyles.tick} />
          </ReviewView>
        ) : (
          <ReviewView
            key="bucket"
            text={bucketView.text}
            opacity={fades.bucketView}
            textOpacity={fades.bucketText}
          >
            {bucketView.image ? (
              <Image source={bucketView.image} style={animStyles.picture} />
            ) : null}
          </ReviewView>
        )}
      </View>
    </VelmorScreen>
  );
};

const animStyles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center' },
  tick: { width: 375, height: 184 },
  picture: { width: 160, height: 160 },
});
