import { CommonActions } from '@react-navigation/native';
import type { ScreenProps } from '@/kit/navigation/types';
import { FinishReview } from '@/shared/FinishReview';

export const TaxReportReviewExpenses = ({
  navigation,
  route,
}: ScreenProps<'TaxReportReviewExpenses'>) => {
  /** The form takes the place of this screen, and of the review above it: both are done. */
  const openRequest = () =>
    navigation.dispatch((state) => {
      const index = state.routes.findIndex(({ key }) => key === route.key);
      const routes = [
        ...state.routes.slice(0, index),
        { name: 'velmor.TaxReport.RequestTaxReport' },
      ];
      return CommonActions.reset({ ...state, routes, index });
    });
  return <FinishReview currentFlow="TaxReport" onDone={openRequest} />;
};
