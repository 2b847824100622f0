import type { TaxProfileFlow, TaxProfileSection } from '@/taxProfile/sections';

type EditorName =
  | 'EditPersonalDetails'
  | 'EditProfessionalDetails'
  | 'EditTaxFilingDetails'
  | 'EditIncomeDetails'
  | 'EditExpenseAndDeductionDetails'
  | 'EditPersonalDeductionDetails'
  | 'EditTaxPaymentDetails';

type EditorRoutes<Prefix extends string, Params> = Record<
  `${Prefix}${EditorName}`,
  Params | undefined
>;

/** The screens of the tax profile, with their parameters. */
export type TaxProfileScreens = { TaxProfileDetails: undefined } & EditorRoutes<
  'TaxProfile',
  { taxProfileFlow?: TaxProfileFlow }
>;

/** What a flow says that needs certain answers. */
export type MissingInformationParams = {
  appFlow: string;
  /** Runs once nothing is missing any more, maybe at once. */
  onDone: () => void;
  infoText?: string;
  middleTitle?: string;
};
export type MissingInformationScreens = {
  MissingInformationDetails: undefined;
} & EditorRoutes<'Missing', undefined>;

export type ReviewTaxProfileParams = {
  appFlow: string;
  onDone: () => void;
  infoText?: string;
  title?: string;
  subTitle?: string;
  middleTitle?: string;
  /** In this order; by default all. */
  taxProfileSectionList?: readonly TaxProfileSection[];
};
export type ReviewEditorParams = Pick<ReviewTaxProfileParams, 'middleTitle'> & { appFlow?: string };
export type ReviewTaxProfileScreens = {
  ReviewTaxProfile: ReviewTaxProfileParams | undefined;
} & EditorRoutes<'Review', ReviewEditorParams>;
