import { StackActions } from '@react-navigation/native';
import { goBackToHome } from '@/constants/helpers/goBackToHome';
import { goTo } from '@/kit/navigation/goTo';
import type { AppNavigation } from '@/kit/navigation/types';
import { updateTaxFilingStatus } from '@/services/api/taxEngine';
import type { FileTaxReturnValue } from '../FileTaxReturnContext';
import type { FilingSurroundings } from './checks';
import { createFilingHistory } from './history';
import { createNavigationConfiguration } from './stepEvents';
import { FILE_TAX_STATUS, SCREEN_EVENT, TAX_FILING_YEAR } from './vocabulary';

/** If it does not arrive, the status asks for the step once more. */
const recordInBackground = (completed_return_status: number) => {
  updateTaxFilingStatus({ app_year: TAX_FILING_YEAR, completed_return_status }).catch(() => {});
};

type Options = {
  /** The navigation of the route that holds the filing, and the key of that route. */
  root: AppNavigation;
  groupKey: string;
  whenYearIsKnown: FilingSurroundings['whenYearIsKnown'];
};

/** Where the steps of one filing lead. It always goes by what is stored at that moment. */
export const createFiling = ({ root, groupKey, whenYearIsKnown }: Options) => {
  let isInitiated = true;
  const getFileTaxStartingRoute = () =>
    isInitiated ? 'FileTaxProgressStatus' : 'FileTaxReturnIntro';
  const history = createFilingHistory(root, groupKey, getFileTaxStartingRoute);
  const { stepEvents, gotoPostLinkAccount } = createNavigationConfiguration({
    root,
    history,
    whenYearIsKnown,
    begin: () => {
      isInitiated = true;
    },
  });

  const createSender: FileTaxReturnValue['useFileTaxNavigation'] =
    (navigation, screenName) =>
    (event, params = {}) => {
      const goBack = () => {
        if (navigation.canGoBack()) navigation.goBack();
        else goBackToHome(root);
      };
      const handle = stepEvents[screenName]?.[event];
      if (handle) handle(params, goBack);
      else if (event === SCREEN_EVENT.BACK_BUTTON_CLICK) goBack();
    };

  return {
    history,
    getFileTaxStartingRoute,
    setInitiated: (value: boolean) => {
      isInitiated = value;
    },
    createSender,
    /** Has what a newly linked bank brought reviewed, above the filing. */
    gotoPossibleFlow: () =>
      root.navigate('PossibleCards', {
        onDoneReview: () => {
          goTo(root, 'FileTaxReturn');
          gotoPostLinkAccount();
        },
      }),
    onDoneMissingInfo: () => {
      recordInBackground(FILE_TAX_STATUS.COMPLETE_TAX_PROFILE);
      history.open(['FileTaxReviewTaxProfile'], ['FileTaxMissingInformation']);
    },
    onDoneReviewTaxProfile: () => {
      recordInBackground(FILE_TAX_STATUS.REVIEW_TAX_PROFILE);
      root.dispatch({
        ...StackActions.replace('FileTaxReturn', { screen: 'FileTaxChoosePersonalDeduction' }),
        source: groupKey,
      });
    },
  };
};
export type Filing = ReturnType<typeof createFiling>;
