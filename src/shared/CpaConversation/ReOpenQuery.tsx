/*
 * Marks a conversation as resolved and offers to open it again. A press asks the backend first;
 * only when that succeeds are the two store updates dispatched and the owner told through
 * onSuccess. A failure is captured and shown as a notice, and then neither the store nor the owner
 * hears of the attempt.
 */
import { StyleSheet, View } from 'react-native';
import { TertiaryButton } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { cpaQueryStateChange, cpaQueryUpdateReopen } from '@/services/actions/cpaQuestions';
import { captureSentryException } from '@/services/analytics/sinks';
import { updateCpaQueryState } from '@/services/api/cpa';
import { notifyError } from '@/services/notices';
import { dispatch } from '@/store/storeRef';

type Props = {
  id: number;
  /** The question's status from then on. */
  status: string;
  onSuccess: () => void;
};

/** Stands below a resolved conversation. */
export const ReOpenQuery = ({ id, status, onSuccess }: Props) => {
  const reopen = async () => {
    try {
      await updateCpaQueryState({ id }, { status, is_reopened: true });
    } catch (error) {
      captureSentryException(error, 'faultOnQuestionUpdateReopen', { id, status });
      notifyError('The conversation could not be re-opened. Please try again.');
      // Leaves before the dispatches, so the store does not show a status that the backend did not
      // confirm, and the user can press again.
      return;
    }
    // The status and the reopened mark are two separate updates; both are dispatched before the
    // owner is called.
    dispatch(cpaQueryStateChange({ question_id: id, question_state: status }));
    dispatch(cpaQueryUpdateReopen({ _id: id, _state: true }));
    onSuccess();
  };
  return (
    <View style={styles.block}>
      <View style={styles.title}>
        <Icon type={Icon.TYPE.TICK_FILLED} size="S" color={themeColor.successGreen} />
        <Text fontWeight="SemiBold">Resolved by CPA</Text>
      </View>
      <Text type="S" center color={themeColor.silver}>
        You can re-open the conversation if needed.
      </Text>
      <TertiaryButton title="Reopen" onPress={reopen} />
    </View>
  );
};

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 8, paddingVertical: 24 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
