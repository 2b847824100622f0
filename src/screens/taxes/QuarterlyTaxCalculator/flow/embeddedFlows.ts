/*
 * Sends the user from the calculator into the tax profile and back again. Missing answers are
 * asked for first; what follows depends on the method of the estimate. With deductions entered by
 * hand the result comes next, otherwise the profile is reviewed and the way leads on to the
 * personal deduction.
 */
import { StackActions } from '@react-navigation/native';
import { QTC_FLOW_TYPE, QTC_NAV_HEADER_TEXT } from '@/constants/quarterlyTax';
import { APP_FLOWS } from '@/constants/routeNames';
import { goTo } from '@/kit/navigation/goTo';
import type { AppNavigation } from '@/kit/navigation/types';
import { trackScreenOpen } from '@/services/analytics/events';
import { getState } from '@/store/storeRef';
import { TAX_PROFILE_SECTIONS } from '@/taxProfile/sections';
import { showQtcResultScreen } from './showQtcResultScreen';

const { INCOME, EXPENSES_DEDUCTIONS, TAX_FILING_INFO, TAX_PAYMENTS } = TAX_PROFILE_SECTIONS;

const reviewParams = {
  appFlow: APP_FLOWS.QtcFlow,
  infoText: 'Great! Your tax profile is complete.',
  title: 'Review your tax profile',
  subTitle: 'This information is crucial for quarterly taxes.',
  middleTitle: QTC_NAV_HEADER_TEXT,
  taxProfileSectionList: [INCOME, EXPENSES_DEDUCTIONS, TAX_FILING_INFO, TAX_PAYMENTS],
};

/**
 * Has the tax profile completed and looked through, above the calculator. `navigation` is that of
 * the calculator's own route: the step that leads here may be gone when the flows are done.
 */
export const openMissingInformation = (navigation: AppNavigation) => {
  // Names the step inside the calculator, as returning to its route alone would show whatever step
  // was left there.
  const onDoneReviewTaxProfile = () =>
    goTo(navigation, 'QtcFlow', { screen: 'QtcChoosePersonalDeduction' });

  const onDoneMissingInformation = () => {
    // Read when the missing answers are done, not when the flow was opened, so a method changed in
    // between counts.
    if (getState().qtcFlow.qtcFlowType === QTC_FLOW_TYPE.MANUAL_DEDUCTION) {
      showQtcResultScreen(navigation);
      return;
    }
    trackScreenOpen('QtcReviewTaxProfile');
    const params = { ...reviewParams, onDone: onDoneReviewTaxProfile };
    // The review takes the place of the finished questions, so going back from it leads to the
    // calculator and not to them.
    navigation.dispatch(StackActions.replace('ReviewTaxProfile', params));
  };

  trackScreenOpen('QtcMissingInformation');
  navigation.navigate('MissingInformation', {
    appFlow: APP_FLOWS.QtcFlow,
    infoText:
      'Your tax profile is incomplete. Add missing information to find your quarterly taxes',
    middleTitle: QTC_NAV_HEADER_TEXT,
    onDone: onDoneMissingInformation,
  });
};
