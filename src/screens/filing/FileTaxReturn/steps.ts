/*
 * Pairs the steps of the filing with the components that show them, and gives some of them another
 * name for the logged screen views. Both tables are keyed by the route names of the flow, so a
 * step is found under the same name in the history, here and in the logging. Two steps are left
 * out of the component table, because their components are supplied from elsewhere. The name table
 * is partial and may lack any step.
 */
import type { ComponentType } from 'react';
import { FileTaxAskCpaQuery } from './AskCpaQuestion/FileTaxAskCpaQuery';
import { FileTaxConfirmCategoryTaxonomy } from './ConfirmCategory/FileTaxConfirmCategoryTaxonomy';
import { FileTaxMissingL2Intro } from './ConfirmCategory/FileTaxMissingL2Intro';
import { FileTaxDocumentIntro } from './Documents/FileTaxDocumentIntro';
import { FileTaxMailDocuments } from './Documents/FileTaxMailDocuments';
import { FileTaxAccountDetails } from './FileTaxAccountDetails/FileTaxAccountDetails';
import { FileTaxBusinessDeduction } from './FileTaxBusinessDeduction';
import { FileTaxPayment } from './FileTaxPayment/FileTaxPayment';
import { FileTaxProgressStatus } from './FileTaxProgressStatus/FileTaxProgressStatus';
import { FileTaxEsignReturn } from './FileTaxReturnDocument/FileTaxEsignReturn';
import { FileTaxEsignSuccess } from './FileTaxReturnDocument/FileTaxEsignSuccess';
import { FileTaxReturnDocument } from './FileTaxReturnDocument/FileTaxReturnDocument';
import { FileTaxReturnIntro } from './FileTaxReturnIntro';
import { FileTaxReturnLinkAccount } from './FileTaxReturnLinkAccount';
import { FileTaxReturnSummary } from './FileTaxReturnSummary/FileTaxReturnSummary';
import { FileTaxFinishReview } from './FinishReview/FileTaxFinishReview';
import { FileTaxRejectPendingExpenses } from './FinishReview/FileTaxRejectPendingExpenses';
import type { FileTaxScreen, StepProps } from './flow';
import { MissingExpenses } from './MissingExpenses/MissingExpenses';
import { MissingExpensesStatusIntervention } from './MissingExpenses/MissingExpensesStatusIntervention';
import { FileTaxChoosePersonalDeduction } from './PersonalDeduction/FileTaxChoosePersonalDeduction';
import { FileTaxTotalDeduction } from './PersonalDeduction/FileTaxTotalDeduction';
import { ScheduleADeduction } from './PersonalDeduction/ScheduleADeduction';
import { StandardDeductions } from './PersonalDeduction/StandardDeductions';
import { FileTaxSwitchYear } from './SwitchYear/FileTaxSwitchYear';
import { FileTaxBusinessType } from './TaxExtension/FileTaxBusinessType';
import { FileTaxExtensionDetails } from './TaxExtension/FileTaxExtensionDetails';
import { FileTaxExtensionIntro } from './TaxExtension/FileTaxExtensionIntro';
import { FileTaxExtensionSuccess } from './TaxExtension/FileTaxExtensionSuccess';

/** Those that show the tax profile come from whoever knows its editors. */
type ProfileStep = 'FileTaxMissingInformation' | 'FileTaxReviewTaxProfile';

/**
 * The mapped type asks for an entry for each step but the two excluded ones, so a step added to
 * FileTaxScreens does not compile until it has a component here. It also ties the component to the
 * params of its own step: the one under FileTaxAskCpaQuery, for example, is given a route whose
 * params hold onSuccess.
 */
type OwnSteps = {
  [Name in Exclude<FileTaxScreen, ProfileStep>]: ComponentType<StepProps<Name>>;
};

/**
 * The keys are route names, and most entries use the shorthand because the component bears the
 * same name. FiledTaxesPrevYear and ReviewAndEsignViewDoc are written out since their components
 * are called differently. Renaming a component in a shorthand entry would change its key as well;
 * write the pair out then and keep the route name on the left.
 */
export const steps: OwnSteps = {
  FiledTaxesPrevYear: FileTaxSwitchYear,
  FileTaxReturnIntro,
  FileTaxProgressStatus,
  FileTaxReturnLinkAccount,
  MissingExpenses,
  MissingExpensesStatusIntervention,
  FileTaxFinishReview,
  FileTaxRejectPendingExpenses,
  FileTaxConfirmCategoryTaxonomy,
  FileTaxMissingL2Intro,
  FileTaxChoosePersonalDeduction,
  FileTaxBusinessDeduction,
  FileTaxTotalDeduction,
  StandardDeductions,
  ScheduleADeduction,
  FileTaxDocumentIntro,
  FileTaxMailDocuments,
  FileTaxReturnSummary,
  ReviewAndEsignViewDoc: FileTaxReturnDocument,
  FileTaxAskCpaQuery,
  FileTaxEsignReturn,
  FileTaxEsignSuccess,
  FileTaxPayment,
  FileTaxAccountDetails,
  FileTaxExtensionIntro,
  FileTaxBusinessType,
  FileTaxExtensionDetails,
  FileTaxExtensionSuccess,
};

/** Under these names the screen views are logged; else under their own. */
export const SCREEN_VIEWS: Partial<Record<FileTaxScreen, string>> = {
  MissingExpenses: 'MissingExpenses-FileTaxReturn',
  MissingExpensesStatusIntervention: 'MissingExpensesStatusIntervention-FileTaxReturn',
  ReviewAndEsignViewDoc: 'pdfreviewscreen-app',
  FileTaxAskCpaQuery: 'return_review_ask_a_cpa',
  FileTaxEsignSuccess: 'esign_success',
  FileTaxPayment: 'tax_payments',
  FileTaxAccountDetails: 'add_bank_details',
  FileTaxExtensionIntro: 'tax_extension_intro',
  FileTaxBusinessType: 'business_type',
  FileTaxExtensionDetails: 'extension_details',
  FileTaxExtensionSuccess: 'extension_success',
};
