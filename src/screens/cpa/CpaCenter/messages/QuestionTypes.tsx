/*
 * Shows the selected year's action cards and, below them, one row for each type of question. The
 * year picks both the questions and the open ones from the store; from these the rows are built
 * anew at each render, while the cards come ready from the parent. A press on a row opens the list
 * of its type and is then logged.
 */
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { useSelector } from '@/store/useSelector';
import { ListHeading } from '../components/ListParts';
import { isInAppCPATypeQuery } from '../data/calls';
import type { CenterNavigation } from '../flow';
import { ActionItems } from './ActionItems';
import type { CpaActionItem } from './actionItems';
import { CenterRow } from './CenterRow';
import { getQuestionTypeRows, type QuestionTypeRow } from './questionTypes';

type Props = { navigation: CenterNavigation; items: CpaActionItem[] };

/** All that was asked about the selected year. */
export const QuestionTypes = ({ navigation, items }: Props) => {
  const appYear = useSelector((state) => state.appYear);
  // Both lookups rely on the store having an entry for the selected year, if only an empty one.
  const questions = useSelector(({ cpaCenter }) => cpaCenter.cpaQueries[appYear]!);
  const open = useSelector(({ cpaCenter }) => cpaCenter.actionRequiredCpaQueries[appYear]!);
  const rows = getQuestionTypeRows(questions, open);
  // Without rows the cards are left out too, since an open question belongs to a type that would
  // have a row.
  if (rows.length === 0)
    return (
      <Text center color={themeColor.silver} style={{ marginVertical: 'auto' }}>
        No CPA queries found!
      </Text>
    );

  const openType = ({ type, label }: QuestionTypeRow) => {
    // Types handled inside the app have their list in another navigator, so the screen is named
    // within it; the others stay in this centre.
    if (isInAppCPATypeQuery(type))
      navigation.navigate('CPAQueries', { screen: 'CPAQueries', params: { type } });
    else navigation.navigate('CpaCenterQueries', { type });
    logClickEvent({
      short_desc: 'cpa-center_query',
      text: label,
      type: CLICK_EVENT_TYPE.OPTION,
      screen: 'cpa-center',
      extraParams: { query_type: type },
    });
  };
  return (
    <>
      <ActionItems items={items} />
      <ListHeading text={`${appYear} CPA QUESTIONS`} />
      {rows.map((row) => (
        <CenterRow
          key={row.type}
          picture={<Icon type={Icon.TYPE.CPA_FILLED} color={themeColor.velmorYellow} />}
          title={row.label}
          text={row.text}
          badge={row.openCount}
          onPress={() => openType(row)}
        />
      ))}
    </>
  );
};
