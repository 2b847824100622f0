/*
 * Shows either the next pile of expenses or the praise after one, with a single button serving
 * both. One hook, given the year, chooses the view and supplies the animated values; another turns
 * presses into steps and receives onDone. No state is kept here, so the order of the views has to
 * be changed in those hooks.
 */
import { Animated, Image, StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { BUTTON_TO_EDGE } from '@/common/BottomContainer';
import { PrimaryButton } from '@/common/Buttons';
import { Text } from '@/common/Text';
import { VelmorScreen } from '@/common/VelmorScreen';
import { Animation } from '@/platform/animation';
import { useFinishReviewAnim } from './useFinishReviewAnim';
import { useReviewSteps } from './useReviewSteps';

type Props = { onDone: () => void; navBarTitle: string; appYear: number };

/** Leads through the undecided expenses pile by pile, and praises after each. */
export const FinishReviewAnim = ({ onDone, navBarTitle, appYear }: Props) => {
  // The fades are separate values for a view, its text and the button, so these can appear at
  // different moments. The praise also slides vertically by an offset from the same object.
  const { bucketView, isPraising, isAllDone, fades } = useFinishReviewAnim(appYear);
  // onDone is handed over and not called here, so the steps hook decides when the review has
  // ended.
  const goOn = useReviewSteps(onDone);
  // The two views exclude each other, so the tick is mounted afresh when praise begins, and
  // without looping it plays once. A pile without an image shows its text alone.
  return (
    <VelmorScreen withBack withoutLogo middleTitle={navBarTitle}>
      <View style={animStyles.middle}>
        {isPraising ? (
          <Animated.View
            style={[
              animStyles.view,
              { opacity: fades.completeView, transform: [{ translateY: fades.completeOffset }] },
            ]}
          >
            <Animation source={animationIndex.TickMark} loop={false} style={animStyles.tick} />
            <Animated.View style={{ opacity: fades.completeText }}>
              <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header">
                {isAllDone
                  ? 'You have succesfully reviewed all expenses'
                  : 'Your Expenses were reviewed succesfully!'}
              </Text>
            </Animated.View>
          </Animated.View>
        ) : (
          <Animated.View style={[animStyles.view, { opacity: fades.bucketView }]}>
            {bucketView.image ? (
              <Image source={bucketView.image} style={animStyles.picture} />
            ) : null}
            <Animated.View style={{ opacity: fades.bucketText }}>
              <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header">
                {bucketView.text}
              </Text>
            </Animated.View>
          </Animated.View>
        )}
      </View>
      <Animated.View style={[animStyles.button, { opacity: fades.button }]}>
        <PrimaryButton title="Next" onPress={goOn} />
      </Animated.View>
    </VelmorScreen>
  );
};

/**
 * The middle takes up the free height, which holds the button at the bottom whichever view is
 * shown and however tall it is.
 */
const animStyles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center' },
  view: { alignItems: 'center', gap: 24 },
  tick: { width: 375, height: 184 },
  picture: { width: 160, height: 160 },
  button: { paddingBottom: BUTTON_TO_EDGE },
});
