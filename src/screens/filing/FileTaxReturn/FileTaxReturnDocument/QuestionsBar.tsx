/*
 * Shows a one-line button whose wording follows from the question counts, in a plain part and a
 * highlighted part. It decides only the text; where a press leads is up to the owner.
 */
import { StyleSheet } from 'react-native';
import type { EsignReviewData } from '@/contract/records/taxFiling';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Counts = Partial<EsignReviewData>;

/**
 * The order of the checks matters: with 3 asked, 3 resolved and 2 answered, the first check wins.
 * With 3 asked, 1 resolved and 2 answered, the response text is chosen.
 */
const getBarTexts = (counts: Counts): [plain: string, highlighted: string] => {
  const { total_queries, resolved_queries, cpa_responded_queries = 0 } = counts;
  if (total_queries === resolved_queries) return ['All questions resolved', 'Check now'];
  if (cpa_responded_queries > 0) return ['CPA response(s) ready', 'Check now'];
  return ['', 'Check your submitted questions'];
};

/** Leads to what was asked about the return. */
export const QuestionsBar = ({ counts, onPress }: { counts: Counts; onPress: () => void }) => {
  const [plain, highlighted] = getBarTexts(counts);
  return (
    <Touchable accessibilityRole="button" style={styles.bar} onPress={onPress}>
      <Icon type="CPA" size="XS" color={themeColor.white} />
      <Text fontSize={14}>
        {plain ? `${plain} ` : ''}
        <Text fontSize={14} fontWeight="SemiBold" color={themeColor.velmorGreen}>
          {highlighted}
        </Text>
      </Text>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    justifyContent: 'center',
  },
});
