/*
 * Leads from a call to its question, in whichever of the two flows shows that type.
 */
import type { CpaCallData } from '@/contract/records/cpa';
import { goTo } from '@/kit/navigation/goTo';
import { setCpaQueryType } from '@/services/actions/cpaQuestions';
import { dispatch } from '@/store/storeRef';
import type { CenterNavigation } from '../flow';
import { isInAppCPATypeQuery } from './calls';

/** Opens the conversation about the question that a call belongs to. */
export const openCallQuestion = (
  navigation: CenterNavigation,
  { queryType, queryId: id }: CpaCallData,
) => {
  // A call without a type also goes to the centre's own screen.
  if (!queryType || !isInAppCPATypeQuery(queryType))
    return navigation.navigate('CpaCenterResponse', { id }, { pop: true });
  // The type is stored before the other flow opens.
  dispatch(setCpaQueryType(queryType));
  goTo(navigation, 'CPAQueries', { screen: 'CPAResponse', params: { id, normalBack: true } });
};
