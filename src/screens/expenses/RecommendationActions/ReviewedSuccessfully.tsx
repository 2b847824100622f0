/*
 * Confirms a finished review and sends the user back to where it began: the deduction summary, or
 * else the list of recommendations. The text depends on whether any recommendations are left to
 * show. The arrow, the "Done" button and the back handler share one function, so every way out
 * ends at the same screen.
 */
import { CommonActions } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useBackHandler } from '@/kit/hooks';
import { useIsRedirectedFrom } from '@/kit/hooks/useIsRedirectedFrom';
import type { ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { getRecommendationsToShowSelector } from '@/services/transactions/recommendations';
import { useSelector } from '@/store/useSelector';
import { Confirmation } from './components/Confirmation';

const SUMMARY = 'DeductionSummary';

export const ReviewedSuccessfully = ({ navigation }: ScreenProps<'ReviewedSuccessfully'>) => {
  const isFromSummary = useIsRedirectedFrom({ screenName: SUMMARY });
  const isLast = useSelector((state) => getRecommendationsToShowSelector(state).length === 0);
  const leave = () => {
    // With `pop`, a target already in the stack is returned to and the screens above it are
    // removed, instead of a second copy being pushed.
    const target = isFromSummary ? SUMMARY : 'RecommendationEngine';
    // The summary goes on with the month that it shows.
    navigation.dispatch(CommonActions.navigate(target, undefined, { pop: true, merge: true }));
  };
  useBackHandler(leave);
  return (
    <Confirmation onBack={leave} onDone={leave}>
      <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header" style={styles.line}>
        Excellent!
      </Text>
      <Text center color={themeColor.silver} style={styles.line}>
        {`You've reviewed ${isLast ? 'all recommendations' : 'this recommendation'}.`}
      </Text>
    </Confirmation>
  );
};

const styles = StyleSheet.create({ line: { marginTop: 15 } });
