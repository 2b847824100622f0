/*
 * Shows a line of text matched to the stars, then chips with reasons, a text box, both or neither.
 * It keeps no state: the values come from rating and each change goes back through its setters, so
 * what is shown here is what submitting works with. The chips depend on the flow, the text on the
 * stars.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { useShieldedTurns } from '@/kit/Layers';
import { Text } from '@/kit/Text';
import { TextInputBox } from '@/kit/TextInputBox';
import { themeColor } from '@/kit/theme';
import { LABELS, RATING_ISSUES, type RatingsFlow, ScreenData, SUB_TEXTS } from '../data/flows';
import type { Rating } from '../hooks/useAppRateAndFeedback';

/**
 * Takes the hook's own setter as toggle, so its type follows any change there.
 */
type IssuesProps = {
  flow: RatingsFlow;
  chosen: readonly string[];
  toggle: Rating['setSelectedProblem'];
};

/**
 * The issue itself is what is toggled and compared; LABELS changes merely the wording on the chip,
 * and an issue without a label is shown as it is. The chips keep the order of the flow's options,
 * whatever the order of choosing.
 */
const Issues = ({ flow, chosen, toggle }: IssuesProps) => (
  <View style={styles.chips}>
    {ScreenData[flow].options.map((issue) => {
      const isChosen = chosen.includes(issue);
      return (
        <Touchable
          key={issue}
          accessibilityRole="checkbox"
          aria-checked={isChosen}
          onPress={() => toggle(issue)}
          style={[styles.chip, isChosen && styles.chosen]}
        >
          <Text fontSize={14} color={isChosen ? themeColor.velmorGreen : themeColor.white}>
            {LABELS[issue] ?? issue}
          </Text>
        </Touchable>
      );
    })}
  </View>
);

/** Asks for reasons, as far as the stars leave any to ask for. */
export const FeedbackForm = ({ flow, rating }: { flow: RatingsFlow; rating: Rating }) => {
  // Expects at least one star. A rating of 0 would pass the checks for fewer than four and show
  // the chips, which is why the screen renders the form after a star is chosen.
  const { userRating, userSelectedPoints, userFeedback } = rating;
  // Four stars open the box at once and show no chips. One to three stars show chips, and the box
  // comes with "Others": 2 stars with just Price have none. Five stars get neither.
  const hasTextBox =
    userRating === 4 || (userRating < 4 && userSelectedPoints.includes(RATING_ISSUES.OTHERS));
  // Whatever comes or goes moves all the rest, since it stands in the middle of the screen.
  useShieldedTurns(userRating);
  // Tracked apart from the stars, since choosing "Others" at 2 stars brings in the box while the
  // rating stays the same.
  useShieldedTurns(hasTextBox);
  // The live region lets Android's screen reader announce the new text when the stars change. What
  // was typed lives in rating and not in the box, so removing the box does not by itself discard
  // it.
  return (
    <View style={styles.form}>
      <Text
        type="BASE"
        fontWeight="SemiBold"
        center={userRating === 5}
        accessibilityLiveRegion="polite"
      >
        {SUB_TEXTS[userRating]}
      </Text>
      {userRating < 4 ? (
        <Issues flow={flow} chosen={userSelectedPoints} toggle={rating.setSelectedProblem} />
      ) : null}
      {hasTextBox ? (
        <TextInputBox
          placeholder="Let us know your thoughts...."
          value={userFeedback}
          onChangeText={rating.setUserFeedback}
          multiline
          numberOfLines={4}
          spellCheck
          inputStyles={styles.field}
        />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  form: { gap: 20 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  chip: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: themeColor.grey,
  },
  chosen: { borderColor: themeColor.velmorGreen },
  field: { height: 100 },
});
