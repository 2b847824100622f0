export type BankLinkAccount = {
  id: string;
  name: string;
  mask: string;
  type: string;
  subtype: string;
};

export type BankLinkSuccess = {
  publicToken: string;
  metadata: {
    institution: { id: string; name: string };
    accounts: BankLinkAccount[];
    linkSessionId: string;
  };
};

export type BankLinkExit = {
  error: { errorCode: string; errorMessage: string; errorType: string } | null;
  metadata: {
    status: string;
    institution: { id: string; name: string } | null;
    linkSessionId: string;
  };
};

export type BankLinkEvent = { eventName: string; metadata: Record<string, string> };

export type BankLinkRequest = {
  token: string;
  logLevel?: string;
  onSuccess: (success: BankLinkSuccess) => void;
  onExit: (exit: BankLinkExit) => void;
};

/** Where a bank is linked: the aggregator's own sheet, or the one that plays it. */
export type BankLinkSheet = {
  open: (request: BankLinkRequest) => void;
  dismiss: () => void;
};

/** What the aggregator's sheet is opened with. */
export type SheetRequest = Pick<BankLinkRequest, 'token' | 'onSuccess' | 'onExit'> & {
  onEvent: (event: BankLinkEvent) => void;
};
