/**
 * Holds the wording of the error page for each kind of error. The union names the kinds, and the
 * record type of `errorData` demands an entry for every one of them, so a new kind does not
 * compile until it has its texts.
 */
export type ErrorOverlayType =
  | 'InstitutionNotSupported'
  | 'Generic'
  | 'DuplicateLink'
  | 'ExportDataFailed'
  | 'QuarterlyTaxFailed';

/**
 * The page leaves out a missing title or third line. The lines of one entry must differ, as the
 * page uses them as React keys.
 */
export type ErrorOverlayTexts = {
  title?: string;
  subTitle1: string;
  subTitle2: string;
  subTitle3?: string;
  buttonText: string;
};

/**
 * Two kinds take `bankName` as their title; without it that title is undefined and is not drawn.
 */
export const errorData = (bankName?: string): Record<ErrorOverlayType, ErrorOverlayTexts> => ({
  InstitutionNotSupported: {
    title: bankName,
    subTitle1: `The financial institution ${bankName} is currently not supported by Plaid.`,
    subTitle2:
      'If you have multiple accounts then we suggest that you try linking an account with a different bank/card.',
    buttonText: 'Link a different account',
  },
  Generic: {
    subTitle1: 'Our technical team has been informed about it and they will be looking into it.',
    subTitle2: 'We will send you an email update as soon as this issue gets resolved.',
    subTitle3: 'In the meantime you may go back to try linking a different account.',
    buttonText: 'Go back',
  },
  DuplicateLink: {
    title: bankName,
    subTitle1:
      'All accounts for the institution you are trying to link are already linked with Velmor.',
    subTitle2: 'We suggest that you try linking a different account.',
    buttonText: 'Link a different account',
  },
  ExportDataFailed: {
    title: 'Export data',
    subTitle1:
      'This is an unexpected error. Try exporting the data once again as it may resolve this issue.',
    subTitle2: 'If the problem persists we will get back to you over email within 24 hours.',
    buttonText: 'Back',
  },
  QuarterlyTaxFailed: {
    title: 'Quarterly Taxes',
    subTitle1:
      'This is an unexpected error. Try once again from start as it may resolve this issue.',
    subTitle2: 'We will update you on email within 24 hours.',
    buttonText: 'Start again',
  },
});
