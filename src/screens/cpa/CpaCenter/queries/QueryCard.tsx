/*
 * Shows one question in a list, with its status, age, title and subtitle. The texts come from
 * getCardTexts, by the type of the list and the question itself. A press opens the conversation
 * first and then calls the parent, which can note the press.
 */
import { StyleSheet, View } from 'react-native';
import { CPAQueryStatus, CPAQuestionStatus } from '@/constants/cpa';
import { dateToFromNowDailyTodayTime } from '@/constants/helpers/relativeDays';
import type { CpaQuery } from '@/contract/records/cpa';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import type { CenterNavigation } from '../flow';
import { getCardTexts } from './cardTexts';
import { QueryStatus } from './QueryStatus';

type Props = {
  /**
   * Decides the look, that is the label, its colour and the dimming. The conversation gets the
   * question's own status instead, so the two may differ.
   */
  status: string;
  query: Omit<CpaQuery, 'type'>;
  /** Of the list. */
  type: string;
  navigation: CenterNavigation;
  /** Runs after the conversation has opened. */
  onPress: () => void;
};

export const QueryCard = ({ status, query, type, navigation, onPress }: Props) => {
  const { title, subtitle } = getCardTexts(type, query);
  const press = () => {
    // The route's status carries the sub-type, as it does from the action cards, and queryStatus
    // the real one. An id of null becomes undefined, which the route takes as left out.
    navigation.navigate('CpaCenterResponse', {
      id: query.id ?? undefined,
      status: query.sub_type,
      queryStatus: query.status,
      queryType: type,
    });
    onPress();
  };
  return (
    <Touchable
      onPress={press}
      style={[styles.card, status === CPAQuestionStatus.RESOLVED && styles.resolved]}
    >
      <View style={styles.top}>
        <QueryStatus status={status} statusText={CPAQueryStatus[status]} />
        {query.created_at ? (
          <Text type="S" color={themeColor.silver}>
            {dateToFromNowDailyTodayTime(query.created_at)}
          </Text>
        ) : null}
      </View>
      <Text fontWeight="SemiBold">{title}</Text>
      {subtitle ? (
        <Text type="S" color={themeColor.silver} numberOfLines={2}>
          {subtitle}
        </Text>
      ) : null}
    </Touchable>
  );
};

/**
 * A resolved card keeps its layout and is only dimmed to 0.7; it can still be pressed.
 */
const styles = StyleSheet.create({
  card: {
    gap: 4,
    marginBottom: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: themeColor.black90,
  },
  resolved: { opacity: 0.7 },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 4,
  },
});
