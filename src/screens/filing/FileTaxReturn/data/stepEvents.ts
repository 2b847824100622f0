/*
 * Holds a table that answers a button press on a step of the filing with what happens next. Each
 * handler gets the step's params and a way back, and moves on either by changing the history
 * itself or by handing over to one of the checks. The checks are created once from the same
 * surroundings, so the table and the caller work with one set. The caller also gets
 * gotoPostLinkAccount on its own, to go on after linking without a button press.
 */
import { APP_FLOWS } from '@/constants/routeNames';
import { setPlaidActiveAppFlow } from '@/store/slices/app';
import { dispatch } from '@/store/storeRef';
import type { FileTaxScreen, StepParams } from '../flow';
import { createChecks, type FilingSurroundings } from './checks';
import { resumeFileTaxReturn } from './resume';
import type { ScreenEvent } from './vocabulary';

type Handler = (params: StepParams, goBack: () => void) => void;
/**
 * Both levels are partial: a step or an event without an entry has no handler, so whoever looks
 * one up has to allow for undefined.
 */
type StepEvents = Partial<Record<FileTaxScreen, Partial<Record<ScreenEvent, Handler>>>>;

/**
 * These go out of the history together once the success step is confirmed. A new extension step
 * has to be listed here too, or that call does not name it.
 */
const EXTENSION: FileTaxScreen[] = [
  'FileTaxBusinessType',
  'FileTaxExtensionDetails',
  'FileTaxExtensionSuccess',
  'FileTaxExtensionIntro',
];
const DEDUCTIONS: FileTaxScreen[] = [
  'FileTaxChoosePersonalDeduction',
  'FileTaxBusinessDeduction',
  'FileTaxTotalDeduction',
];

/** Where each step leads. `begin` is told when the backend has recorded the first of them. */
export const createNavigationConfiguration = (
  surroundings: FilingSurroundings & { begin: () => void },
) => {
  const { root, history, begin } = surroundings;
  const checks = createChecks(surroundings);

  // The store learns which flow is active before the linking screen opens, and the same value
  // travels along as invokeKey. The link step is taken out of the filing's history last, after the
  // root has navigated.
  const linkAnotherAccount = () => {
    dispatch(setPlaidActiveAppFlow(APP_FLOWS.FileTaxReturn));
    root.navigate('PlaidLink', { invokeKey: APP_FLOWS.FileTaxReturn });
    history.remove(['FileTaxReturnLinkAccount']);
  };

  const stepEvents: StepEvents = {
    // Back to the step that needed the year, or on to the first one.
    FiledTaxesPrevYear: { PRIMARY_BUTTON_CLICK: () => history.remove(['FiledTaxesPrevYear']) },
    FileTaxReturnIntro: {
      PRIMARY_BUTTON_CLICK: () => {
        // The link step calls begin as well, so someone who passes through both steps calls it
        // twice in one filing.
        begin();
        history.open(['FileTaxReturnLinkAccount'], ['FileTaxReturnIntro']);
      },
    },
    FileTaxProgressStatus: {
      PRIMARY_BUTTON_CLICK: (params, goBack) =>
        resumeFileTaxReturn({ history, checks, goBack }, params),
    },
    FileTaxReturnLinkAccount: {
      // An absent linkNewAccount counts as false and goes on to the checks, just as if all
      // accounts were linked.
      PRIMARY_BUTTON_CLICK: ({ linkNewAccount }) => {
        begin();
        if (linkNewAccount) linkAnotherAccount();
        else checks.gotoPostLinkAccount();
      },
    },
    FileTaxFinishReview: {
      PRIMARY_BUTTON_CLICK: checks.gotoPostFinishReviewFlow,
      SECONDARY_BUTTON_CLICK: () => history.open(['FileTaxRejectPendingExpenses']),
    },
    FileTaxRejectPendingExpenses: { PRIMARY_BUTTON_CLICK: checks.gotoPostFinishReviewFlow },
    FileTaxConfirmCategoryTaxonomy: { PRIMARY_BUTTON_CLICK: checks.gotoPostCategoryTaxonomy },
    FileTaxMissingL2Intro: { PRIMARY_BUTTON_CLICK: checks.addDetails },
    FileTaxChoosePersonalDeduction: {
      PRIMARY_BUTTON_CLICK: () => history.open(['FileTaxBusinessDeduction']),
    },
    FileTaxBusinessDeduction: {
      PRIMARY_BUTTON_CLICK: () => history.open(['FileTaxTotalDeduction']),
    },
    FileTaxTotalDeduction: {
      PRIMARY_BUTTON_CLICK: () => history.open(['FileTaxDocumentIntro'], DEDUCTIONS),
    },
    FileTaxExtensionSuccess: { PRIMARY_BUTTON_CLICK: () => history.remove(EXTENSION) },
    FileTaxReturnSummary: { PRIMARY_BUTTON_CLICK: () => history.open(['ReviewAndEsignViewDoc']) },
    ReviewAndEsignViewDoc: { PRIMARY_BUTTON_CLICK: () => history.open(['FileTaxEsignReturn']) },
    FileTaxEsignSuccess: {
      // Absent hasPayments counts as no payments, so the filing returns straight to its progress.
      // With payments it gets there one step later, from FileTaxPayment.
      PRIMARY_BUTTON_CLICK: ({ hasPayments }) =>
        hasPayments ? history.open(['FileTaxPayment']) : history.reset('FileTaxProgressStatus'),
    },
    FileTaxPayment: { PRIMARY_BUTTON_CLICK: () => history.reset('FileTaxProgressStatus') },
  };
  return { stepEvents, gotoPostLinkAccount: checks.gotoPostLinkAccount };
};
