/*
 * Turns the status of a question into a small coloured label, with a dot before it for some
 * statuses. LOOKS settles the appearance and also which statuses get a label at all; the words
 * come from LABELS.
 */
import { StyleSheet, View } from 'react-native';
import { CPAQuestionStatus, CPAQueryStatus as LABELS } from '@/constants/cpa';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Look = { color: string; hasDot?: boolean; isClosed?: boolean };

const { UNREAD, RESOLVED_N_UNREAD, AWAITING_RESPONSE, PENDING_ACTION, RESOLVED } =
  CPAQuestionStatus;

/**
 * Keyed by plain strings, so a status without an entry can be looked up and gives undefined. A
 * status added here needs its words in LABELS too.
 */
const LOOKS = new Map<string, Look>([
  [UNREAD, { color: themeColor.velmorYellow, hasDot: true }],
  [AWAITING_RESPONSE, { color: themeColor.white, hasDot: true }],
  [PENDING_ACTION, { color: themeColor.dashboardOrange }],
  [RESOLVED, { color: themeColor.silver, isClosed: true }],
]);

/** How a question stands; nothing for what the list has no words for. */
export const CpaQueryStatus = ({ status }: { status: string }) => {
  // A resolved question with an unread answer is shown as UNREAD, in yellow with a dot, and not in
  // the silver of RESOLVED. The replaced value also picks the words.
  const shown = status === RESOLVED_N_UNREAD ? UNREAD : status;
  const look = LOOKS.get(shown);
  // An empty view instead of null keeps the place in the top row of CpaQueryCard. That row spreads
  // its children apart, so the time would otherwise move to the left edge.
  if (!look) return <View />;
  return (
    <View style={styles.row}>
      {look.hasDot ? <View style={[styles.dot, { backgroundColor: look.color }]} /> : null}
      <Text
        fontWeight={look.isClosed ? 'Regular' : 'SemiBold'}
        color={look.color}
        style={styles.label}
      >
        {LABELS[shown]}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  label: { fontSize: 10, lineHeight: 16, letterSpacing: 1 },
});
