/*
 * Draws one question and opens it on a press. The card receives just an id and looks up the
 * question and its expenses in the shared context, so a changed status shows without new props.
 * General and expense questions open their conversation in this stack; other types go to the CPA
 * center.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CPAQuestionStatus, CPAQuestionType } from '@/constants/cpa';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { dateToFromNowDailyTodayTime } from '@/constants/helpers/relativeDays';
import { Touchable } from '@/kit/Buttons';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { useCpaQueries } from '../CpaQueriesListContext';
import { findQuestion, getGroupExpenses, isTxnRelated } from '../data/questions';
import type { CpaQueriesScreens } from '../flow';
import { CpaQueryStatus } from './CpaQueryStatus';
import { QueryContentGeneral } from './QueryContentGeneral';
import { QueryContentTxn } from './QueryContentTxn';

/** One question in the list. */
export const CpaQueryCard = ({ id }: { id: number }) => {
  const { queryList, allExpenses } = useCpaQueries();
  const navigation = useAppNavigation<CpaQueriesScreens>();
  const question = findQuestion(queryList, id);
  // Stands before the check below because hooks may not be skipped, so getGroupExpenses has to
  // accept a missing question too.
  const group = useMemo(() => getGroupExpenses(allExpenses, question), [allExpenses, question]);
  // The question may leave the list while its card is still mounted; the card then renders
  // nothing.
  if (!question) return null;
  const { type, txn_ids, status, created_at } = question;
  const isGeneral = type === CPAQuestionType.GENERAL;
  const isOfExpenses = isTxnRelated(question);

  const press = () => {
    logClickEvent({
      short_desc: 'cpa_query',
      text: '',
      type: CLICK_EVENT_TYPE.CARD,
      screen: 'CPAQueries',
      extraParams: { type, txn_ids, state: status, cpa_question_id: id },
    });
    // The type decides, not the status: a QTC question goes to the CPACenter even when it is
    // resolved. Both ways pass the id, and the center gets the type as well.
    if (isGeneral || isOfExpenses) navigation.navigate('CPAResponse', { id });
    // There the documents can be sent that the accountants wait for.
    else {
      const params = { id, queryType: type };
      navigation.navigate('CPACenter', { screen: 'CpaCenterResponse', params });
    }
  };
  // A question about expenses shows those expenses in place of its text. If none is found, the
  // card is left with the status and, if known, the time. A resolved card is dimmed but can still
  // be pressed.
  return (
    <Touchable
      onPress={press}
      style={[styles.card, status === CPAQuestionStatus.RESOLVED && styles.resolved]}
    >
      <View style={styles.top}>
        <CpaQueryStatus status={status} />
        {created_at ? (
          <Text type="S" color={themeColor.silver}>
            {dateToFromNowDailyTodayTime(created_at)}
          </Text>
        ) : null}
      </View>
      {isOfExpenses ? null : <QueryContentGeneral text={question.query} isBadged={isGeneral} />}
      {group.length > 0 ? <QueryContentTxn expenses={group} /> : null}
    </Touchable>
  );
};

const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginBottom: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: themeColor.black90,
  },
  resolved: { opacity: 0.7 },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
