/** The screens of the export, with their parameters. */
export type ExportDataScreens = {
  ExportDataIntro: undefined;
  ExportDataFinishReview: undefined;
  ExportDataConfirmCategoryTaxonomy: undefined;
  SendExportSummary: undefined;
  ExportSuccess: undefined;
};
export type ExportDataScreen = keyof ExportDataScreens;
