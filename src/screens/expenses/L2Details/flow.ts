/** Where the flow leads once nothing is missing. */
export type L2FlowEnd = {
  /** The home without it. */
  onDone?: (() => void) | null;
  doneButtonTitle?: string;
  /** The way back leads to the home, and not to what is below. */
  resetOnBackPress?: boolean;
};

/** The screens of the flow with their parameters. */
export type L2Screens = {
  SeparateOfficeQuestion: undefined;
  DetailsNeeded: (L2FlowEnd & { appFlow?: 'isExportData' }) | undefined;
  L2TransactionList: { category: string };
};
