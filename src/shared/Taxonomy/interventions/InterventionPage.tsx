/*
 * Picks the follow-up question for the active intervention and connects it to the handlers of the
 * interventions object. State and decisions stay in that object; this component only passes them
 * on. Without a matching intervention it renders nothing.
 */
import { BusinessUsageBottomSheet } from './BusinessUsageBottomSheet';
import { HomeOfficeBusinessTravelBottomSheet } from './HomeOfficeBusinessTravelBottomSheet';
import { TXN_CLASSIFICATION_INTERVENTION_TYPE as T } from './interventionTypes';
import { MortgagePaymentBottomSheet } from './MortgagePaymentBottomSheet';
import type { Interventions } from './useInterventions';

type Props = {
  interventions: Interventions;
  merchantName: string;
  handleAnotherCategory: () => unknown;
};

export const InterventionPage = (props: Props) => {
  const { activeIntervention, mortgage, sharedUse, travelOrHome } = props.interventions;
  switch (activeIntervention) {
    case T.MORTGAGE_PAYMENT:
      return (
        <MortgagePaymentBottomSheet
          onContinue={mortgage.handleDoneMortgagePaymentBS}
          handleAnotherCategory={props.handleAnotherCategory}
        />
      );
    // The key mounts the sheet anew when the type changes, for instance from phone to internet.
    // Without it the slider would keep the percentage of the former question, because the sheet
    // reads answered only on mounting.
    case T.BUSINESS_PERCENT_USAGE:
      return (
        <BusinessUsageBottomSheet
          key={sharedUse.type}
          merchantName={props.merchantName}
          answered={sharedUse.getAnswered()}
          onSave={sharedUse.onSaveBusinessUsage}
          onAddLater={sharedUse.onAddBusinessUsageLater}
        />
      );
    // Keyed for the same reason: miles typed for travel must not turn up as square feet.
    case T.HOME_OFFICE_BUSINESS_TRAVEL:
      return (
        <HomeOfficeBusinessTravelBottomSheet
          key={travelOrHome.businessUsageType}
          type={travelOrHome.businessUsageType}
          answered={travelOrHome.getAnswered()}
          onSave={travelOrHome.onSaveHomeOfficeBusinessTravel}
          onAddLater={travelOrHome.onAddLaterToTaxProfile}
        />
      );
    default:
      return null;
  }
};
