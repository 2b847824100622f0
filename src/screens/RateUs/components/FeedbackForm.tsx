/*
 * Shows the follow-up to a star rating: a line of text for the star count, then issue chips, a
 * text box, both or neither. All state lives in the rating object passed in, and chips and text
 * box write straight back to it. The flow only decides which issues are offered.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/common/Buttons';
import { pressBySpace } from '@/common/CheckBox/pressBySpace';
import { Text } from '@/common/Text';
import { TextInputBox } from '@/common/TextInputBox';
import { themeColor } from '@/common/theme';
import { ISSUES_OF_FLOW, RATING_ISSUES, type RatingsFlow, SUB_TEXTS } from '../data/flows';
import type { Rating } from '../hooks/useRating';

type IssuesProps = { flow: RatingsFlow; chosen: readonly string[]; toggle: Rating['toggleIssue'] };

const Issues = ({ flow, chosen, toggle }: IssuesProps) => (
  <View style={styles.chips}>
    {ISSUES_OF_FLOW[flow].map((issue) => {
      // Issues are compared by their text, which is also the key, so one flow must not list the
      // same text twice.
      const isChosen = chosen.includes(issue);
      // One handler serves both touch and the space key, so the two cannot drift apart. The
      // onPress below stands after the spread and therefore wins over one inside it.
      const press = () => toggle(issue);
      return (
        <Touchable
          key={issue}
          accessibilityRole="checkbox"
          aria-checked={isChosen}
          {...pressBySpace(press)}
          onPress={press}
          style={[styles.chip, isChosen && styles.chosen]}
        >
          <Text fontSize={14} color={isChosen ? themeColor.velmorGreen : themeColor.white}>
            {issue}
          </Text>
        </Touchable>
      );
    })}
  </View>
);

/** Asks for reasons, as far as the stars leave any to ask for. */
export const FeedbackForm = ({ flow, rating }: { flow: RatingsFlow; rating: Rating }) => {
  const { stars, issues, feedback } = rating;
  // Four stars always get the box and no chips. With 2 stars it appears only once the OTHERS issue
  // is ticked, and with 5 never, even if OTHERS was ticked earlier under a lower rating.
  const hasTextBox = stars === 4 || (stars < 4 && issues.includes(RATING_ISSUES.OTHERS));
  return (
    <View style={styles.form}>
      <Text type="BASE" fontWeight="SemiBold" center={stars === 5} accessibilityLiveRegion="polite">
        {SUB_TEXTS[stars]}
      </Text>
      {stars < 4 ? <Issues flow={flow} chosen={issues} toggle={rating.toggleIssue} /> : null}
      {hasTextBox ? (
        <TextInputBox
          placeholder="Let us know your thoughts...."
          value={feedback}
          onChangeText={rating.setFeedback}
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
