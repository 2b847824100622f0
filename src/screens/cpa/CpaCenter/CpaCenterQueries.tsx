/*
 * Lists the questions of one type in two sections, open ones before resolved ones. Each focus
 * fetches both tax years into the store, and the list follows through selectors, so stored
 * questions are on screen while the requests run. The type also decides the title and, for tax
 * filing, the notice above open items and the button for a new question.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CPAQuestionStatus, CPAQuestionType } from '@/constants/cpa';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useGoBack } from '@/kit/navigation/useGoBack';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { VirtualList } from '@/kit/VirtualList';
import { getCpaCenterQueries } from '@/services/actions/cpaQuestions';
import { logInfoEvent } from '@/services/analytics/events';
import { listCpaQuestions } from '@/services/api/cpa';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { ListHeading, Notice } from './components/ListParts';
import type { CenterProps } from './flow';
import { noteOpenPressed, noteResolvedPressed } from './queries/pressActions';
import { QueryCard } from './queries/QueryCard';
import { selectOpen, selectResolved } from './queries/questionLists';

const { TAX_FILING, QTC } = CPAQuestionType;

/**
 * Looked up with the type from the route; any other type leaves the header without a title.
 */
const titles = new Map<string, string>([
  [TAX_FILING, 'Tax filing'],
  [QTC, 'Quarterly taxes'],
]);

/** After a failure the stored questions stay. */
const loadYear = (year: number) =>
  listCpaQuestions(year).then(
    ({ data }) => dispatch(getCpaCenterQueries(year, data)),
    () => undefined,
  );

/**
 * Reads the store itself instead of taking the rendered lists, so the focus effect depends on type
 * alone and does not run again when questions arrive. The counts are those stored at the moment of
 * focus, before the requests have answered.
 */
const logView = (type: string) => {
  logInfoEvent({
    short_desc: 'screen_view',
    screen: 'tax-filing-queries',
    extraParams: {
      screen_name: 'tax_filing_queries',
      open_action_items: selectOpen(getState(), type).length,
      Resolved_action_items: selectResolved(getState(), type).length,
    },
  });
};

/** What the CPA team needs from the user about one subject, and what is settled. */
export const CpaCenterQueries = ({ navigation, route }: CenterProps<'CpaCenterQueries'>) => {
  const { type } = route.params;
  const goBack = useGoBack();
  const open = useSelector((state) => selectOpen(state, type));
  const resolved = useSelector((state) => selectResolved(state, type));
  // Stays true after the first load, so coming back refreshes the list without the loader.
  const [isLoaded, setIsLoaded] = useState(false);
  useFocusEffect(
    useCallback(() => {
      // loadYear turns a failed request into undefined, so one failing year neither hides the
      // other nor keeps the loader up.
      void Promise.all([APP_CURR_YEAR, APP_PREV_YEAR].map(loadYear)).then(() => setIsLoaded(true));
      logView(type);
    }, [type]),
  );

  const isFiling = type === TAX_FILING;
  // Headings are plain strings among the questions, and an empty section brings none: two open and
  // no resolved questions give ['ACTION ITEMS', q1, q2]. With both empty the list has no rows,
  // which is what brings up the empty text.
  const rows = [
    ...(open.length > 0 ? ['ACTION ITEMS', ...open] : []),
    ...(resolved.length > 0 ? ['RESOLVED', ...resolved] : []),
  ];
  const renderRow = (row: (typeof rows)[number]) => {
    if (typeof row === 'string') return <ListHeading text={row} />;
    // The status of the question itself, not the section it stands in, decides which press is
    // noted.
    const isResolved = row.status === CPAQuestionStatus.RESOLVED;
    return (
      <QueryCard
        status={row.status}
        query={row}
        type={type}
        navigation={navigation}
        onPress={() => (isResolved ? noteResolvedPressed(row) : noteOpenPressed(row))}
      />
    );
  };
  // The loader covers only a list with nothing stored, and the empty text waits for isLoaded, so
  // "No CPA queries found!" does not flash up before the answers are in.
  return (
    <VelmorScreen
      middleTitle={titles.get(type)}
      withBack
      withoutLogo
      onBackPress={goBack}
      runsToLowerEdge
      showLoader={!isLoaded && rows.length === 0}
      buttonCase={isFiling ? BUTTON_GROUP.ONLY_PRIMARY : BUTTON_GROUP.NO_BUTTONS}
      primaryButtonTitle="Ask a question"
      primaryButtonOnPress={() =>
        navigation.navigate('CpaCenterAskCpa', { userQueryType: TAX_FILING })
      }
    >
      <View style={[styles.list, isFiling && styles.aboveButton]}>
        <VirtualList
          data={rows}
          keyExtractor={(row) => (typeof row === 'string' ? row : String(row.id))}
          getItemType={(row) => typeof row}
          showsVerticalScrollIndicator={false}
          ListHeaderComponent={
            isFiling && open.length > 0 ? (
              <Notice text="Address the items below so our CPA can file your taxes" />
            ) : null
          }
          ListEmptyComponent={
            isLoaded ? (
              <Text center color={themeColor.silver} style={styles.empty}>
                No CPA queries found!
              </Text>
            ) : null
          }
          renderItem={({ item }) => renderRow(item)}
        />
      </View>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  list: { flex: 1 },
  aboveButton: { marginBottom: 12 },
  empty: { marginTop: 32 },
});
