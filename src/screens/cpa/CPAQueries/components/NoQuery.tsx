/*
 * Fills the place of the list when there is no question to show. The shared filter decides the
 * form: under "All" it is centred and says that there are no questions so far.
 */
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CPAQuestionStatus } from '@/constants/cpa';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { useCpaQueries } from '../CpaQueriesListContext';

export const NoQuery = () => {
  const { filterState } = useCpaQueries();
  // Under any other filter questions may well exist with another status, so the sentence that
  // denies them is left out.
  const isUnfiltered = filterState === CPAQuestionStatus.ALL;
  return (
    <View style={[styles.content, isUnfiltered && styles.centred]}>
      <assetIndex.NoQueries width={160} height={160} />
      <Text type="L" fontWeight="SemiBold" center>
        No CPA questions
      </Text>
      {isUnfiltered ? (
        <Text type="BASE" center color={themeColor.silver}>
          You don’t have any CPA questions so far
        </Text>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12, paddingTop: 48 },
  centred: { flex: 1, justifyContent: 'center', paddingTop: 0, paddingBottom: 48 },
});
