/*
 * Chooses what the user is told about a failed link, and which ways on are offered. Codes with
 * wording of their own are handled in a switch; what remains is split into bank-side codes and a
 * general Plaid message, so every code gets some copy. LinkErrorExplanation draws the result, and
 * useLinkErrorMoves builds its report names from screenName. Where statements can be handed in
 * instead, the wording depends on whether this build offers uploading or email.
 */
import type { ImageSourcePropType } from 'react-native';
import { assetIndex } from '@/assets/images';
import { PLAID_ERROR_CODE_BANK_TYPE } from '@/constants/categories';
import { CLICK_EVENT_TYPE, type ClickEventType } from '@/constants/events';
import { shouldShowUploadStatementsFlow } from '@/platform/installedBuild';
import type { PlaidDropErrorParams } from '@/screens/banks/BankLinking/types';

export type LinkErrorCopy = {
  /** Names the variant in every report. */
  screenName: string;
  image: ImageSourcePropType;
  title: string;
  subTitle: string;
  retryTitle: string;
  /** What the press on the retry is reported as, where that is not its title. */
  retryReport?: string;
  /** Offers to hand in statements instead, reported as this kind of press. */
  alternativeType?: ClickEventType;
  /**
   * When left out, no link to the set-up steps is shown.
   */
  hasSetUpSteps?: boolean;
};

/**
 * Each entry needs both wordings, since either can be asked for. The ITEM_NOT_SUPPORTED entry also
 * serves INSTITUTION_NO_LONGER_SUPPORTED.
 */
const ALTERNATIVES = {
  MFA_NOT_SUPPORTED: {
    upload:
      'It seems like Plaid currently doesn’t support verification method of this institution. We suggest you to try another institution or upload your statements for now.',
    email:
      'It seems like Plaid currently doesn’t support verification method of this institution. We suggest you to try another institution or email your statements for now.',
  },
  ITEM_NOT_SUPPORTED: {
    upload: 'You can try another institution or upload statements.',
    email: 'You can try another institution or share statements via email for now.',
  },
  Default: {
    upload:
      'Plaid is having some difficulties at the moment. Please try again in a few hours or you can upload your statements.',
    email:
      'Plaid is having some difficulties at the moment. Please try again in a few hours or you can email your statements.',
  },
};

/**
 * Makes the same build check as the alternative button in LinkErrorExplanation, so that text and
 * button name the same way out. It is made on each call and not once at load.
 */
const alternativeText = (copySet: keyof typeof ALTERNATIVES) =>
  ALTERNATIVES[copySet][shouldShowUploadStatementsFlow() ? 'upload' : 'email'];

/**
 * More than a label: useLinkErrorMoves compares the reported text with it to choose between
 * "tryanother" and "connect". A retry under any other text counts as "connect".
 */
export const TRY_ANOTHER = 'Try another institution';
const CONNECT = 'Connect your statements';

/**
 * Extends the shared list for this choice of copy only; the constant itself stays unchanged.
 */
const BANK_SIDE_CODES = [
  ...PLAID_ERROR_CODE_BANK_TYPE,
  'INVALID_SEND_METHOD',
  'INSUFFICIENT_CREDENTIALS',
];

/** What is told about a failed link, by the code that the aggregator or the backend gave. */
export const getMetaInformation = (failure: PlaidDropErrorParams): LinkErrorCopy => {
  // The defaults keep the word "undefined" out of the texts when a failure comes without these
  // fields.
  const { errorCode, bankName = '', detailMsg = '' } = failure;
  const linkLater = `Connect another institution for now to experience A.I. & link ${bankName} later on from the App.`;

  switch (errorCode) {
    // A failure without a code is settled here, which leaves errorCode a plain string for the list
    // check after the switch.
    case undefined:
    case '':
      return {
        screenName: 'PlaidDropOffErrorScreenDefault',
        image: assetIndex.mobileError,
        title: 'Bank connectivity issue',
        subTitle: 'Connect another institution for now to experience A.I.',
        retryTitle: TRY_ANOTHER,
      };
    case 'NO_ACCOUNTS':
      return {
        screenName: 'novalidaccounts',
        image: assetIndex.mobileError,
        title: 'No valid accounts were found',
        subTitle: linkLater,
        retryTitle: TRY_ANOTHER,
      };
    case 'USER_SETUP_REQUIRED':
      return {
        screenName: 'accountnotsetup',
        image: assetIndex.profilePrivacy,
        title: 'The account has not been fully set up.',
        subTitle:
          'We suggest you to retry after completing setting up or try another institution for now.',
        retryTitle: CONNECT,
        retryReport: 'Connect another bank',
        hasSetUpSteps: true,
      };
    case 'ITEM_LOCKED':
      return {
        screenName: 'accountlocked',
        image: assetIndex.greenLock,
        title: 'The account is locked',
        subTitle:
          'Your account seems locked by the institution’s fraud protection system. Retry later or try another institution for now.',
        retryTitle: TRY_ANOTHER,
      };
    // The header is taken entirely from the failure's detailMsg, so this copy depends on the
    // sender to fill it.
    case 'SUBTYPE_NOT_SUPPORTED':
      return {
        screenName: 'subtypenotsupported',
        image: assetIndex.cardNotSupported,
        title: detailMsg,
        subTitle: 'Our CPAs will take the necessary details during the tax filing process.',
        retryTitle: TRY_ANOTHER,
      };
    case 'INSTITUTION_NO_LONGER_SUPPORTED':
    case 'ITEM_NOT_SUPPORTED':
      // The report name is derived from the code: ITEM_NOT_SUPPORTED becomes itemnotsupported.
      // Renaming a code would therefore rename its reports.
      return {
        screenName: errorCode.replaceAll('_', '').toLowerCase(),
        image: assetIndex.cardNotSupported,
        title: `The accounts in ${bankName} are not supported by Plaid`,
        subTitle: alternativeText('ITEM_NOT_SUPPORTED'),
        retryTitle: TRY_ANOTHER,
        alternativeType: CLICK_EVENT_TYPE.SECONDARY,
      };
    case 'INVALID_MFA':
      return {
        screenName: 'mfamismatch',
        image: assetIndex.verifyingCodeError,
        title: 'Verification code mismatch',
        subTitle:
          'It seems like the verification code you entered was wrong. We suggest you to try again or connect another institution',
        retryTitle: CONNECT,
      };
    case 'MFA_NOT_SUPPORTED':
      return {
        screenName: 'mfanotsupported',
        image: assetIndex.connectionTimeout,
        title: 'Plaid connectivity issue',
        subTitle: alternativeText('MFA_NOT_SUPPORTED'),
        retryTitle: TRY_ANOTHER,
        alternativeType: CLICK_EVENT_TYPE.TERTIARY,
      };
  }
  // Only codes without a case above get here. INSTITUTION_NOT_RESPONDING and, for example,
  // INSUFFICIENT_CREDENTIALS show the same page and differ only in the report, bankfailure against
  // plaidfailure.
  if (BANK_SIDE_CODES.includes(errorCode)) {
    return {
      screenName: errorCode === 'INSTITUTION_NOT_RESPONDING' ? 'bankfailure' : 'plaidfailure',
      image: assetIndex.mobileError,
      title: 'Bank connectivity issue',
      subTitle: linkLater,
      retryTitle: TRY_ANOTHER,
    };
  }
  // Catches all remaining codes, such as ITEM_LOGIN_REQUIRED. "Try again" is not TRY_ANOTHER, so
  // its retry is logged as plaidfailure_connect.
  return {
    screenName: 'plaidfailure',
    image: assetIndex.connectionTimeout,
    title: 'Plaid connectivity issue',
    subTitle: alternativeText('Default'),
    retryTitle: 'Try again',
    alternativeType: CLICK_EVENT_TYPE.TERTIARY,
  };
};
