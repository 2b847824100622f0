/*
 * Holds the state and the actions of the upload screen and returns them ready to render.
 * Statements live in the store, in two lists that are merged and sorted here; upload progress,
 * running deletes and the open sheet are local state. Picked files go to `handleFileUpload`, which
 * writes to the store and reports progress back, while polling brings in what changed on the
 * backend. Deleting and submitting ask the backend first and change the store only after it
 * agreed. The user leaves through navigation events given to `send`.
 */
import { useEffect, useState } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { StatementStatus } from '@/constants/taxProfileVocabulary';
import { useLevelsSubscriber } from '@/flows/levels';
import { calculateDeductionCategoryCountExperimentP } from '@/flows/questions/deductionCategories';
import { useBackHandler, useWhenInFront } from '@/kit/hooks';
import { pickDocuments } from '@/platform/documentPicker';
import { shouldShowUploadStatementsFlow } from '@/platform/installedBuild';
import { getPrevScreenEvent, type Opener } from '@/services/actions/levelsNavigation';
import {
  deletePendingStatement,
  deleteStatement,
  submitStatements,
} from '@/services/actions/statements';
import { logClickEvent, logDebugEvent } from '@/services/analytics/events';
import { captureSentryEvent } from '@/services/analytics/sinks';
import {
  deleteUploadedStatement,
  getWebAppUploadLink,
  submitUploadedStatements,
} from '@/services/api/statements';
import { notify, notifyError } from '@/services/notices';
import { getCurrentAppYearTaxProfileDetails } from '@/store/slices/taxProfile';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { PDF_FILE_FORMAT, statusToSortOrderMap, UPLOAD_BUTTON_TITLE } from './constants';
import { handleFileUpload, reportFailure } from './uploadFile';
import { useStatementPolling } from './useStatementPolling';

export type UploadStatementsRoute = {
  params?: { heading?: string; subHeading?: string; prevScreen?: Opener };
};

/** From these the user comes to upload more: what the backend has already read is not enough. */
const OPENERS_ASKING_FOR_MORE: readonly string[] = ['UploadStatementsErrored', 'LessExpenses'];

/**
 * An unknown status gets 5 and so lands below the uploading rows, which have 4.
 */
const orderOf = ({ status }: { status: string }) => statusToSortOrderMap[status] ?? 5;

/** The screen belongs to onboarding; seeing it later means that something led astray. */
export const useReportWhenOnboarded = () => {
  const { levelsReached, isOnboardingComplete } = useSelector((state) => state.levelsReached);
  useEffect(() => {
    // During onboarding this does nothing. Afterwards it reports on mount, and again whenever the
    // reached levels change.
    if (!isOnboardingComplete) return;
    const short_desc = 'UploadScreenShownOngoing';
    logDebugEvent({ short_desc, extraParams: { levelsReached } });
    captureSentryEvent(short_desc, { levelsReached });
  }, [levelsReached, isOnboardingComplete]);
};

export const useUploadStatements = ({ route }: { route: UploadStatementsRoute }) => {
  // A route without params counts as coming from the intro screen, which matters for going back
  // and for judging statements already read.
  const { heading, subHeading, prevScreen = 'ConnectStatementsIntro' } = route.params ?? {};
  const whenInFront = useWhenInFront();
  const { send } = useLevelsSubscriber();
  const slice = useSelector((state) => state.uploadStatements);
  const categories = useSelector((state) =>
    calculateDeductionCategoryCountExperimentP(getCurrentAppYearTaxProfileDetails(state)),
  );
  // Keyed by the client id of a row. Map and Set are replaced and never changed in place, because
  // React compares state by reference.
  const [progress, setProgress] = useState<ReadonlyMap<string, number>>(new Map());
  const [deleting, setDeleting] = useState<ReadonlySet<number>>(new Set());
  const [showEmailSentBottomSheet, setShowEmailSent] = useState(false);
  const [isSubmitButtonPending, setIsSubmitting] = useState(false);
  useStatementPolling();
  useReportWhenOnboarded();

  // The spread builds a new array, which `sort` needs: it works in place and would otherwise
  // reorder the store's own list. Rows of equal status keep their order, backend rows before
  // pending ones.
  const statements = [...slice.statements, ...slice.pendingStatements].sort(
    (one, other) => orderOf(one) - orderOf(other),
  );
  // Works on the merged list, so an error in a client row counts just like one from the backend.
  const has = (status: StatementStatus) => statements.some((row) => row.status === status);
  // The backend may have taken them without the app hearing of it: then the user only has to go on.
  const wereSubmittedBefore =
    has(StatementStatus.SUBMITTED) ||
    (has(StatementStatus.PARSED) && !OPENERS_ASKING_FOR_MORE.includes(prevScreen));

  // Several uploads report at the same time, so each update starts from the latest map; starting
  // from the rendered one would lose the progress of the others.
  const reportProgress = (id: string, fraction?: number) =>
    setProgress((latest) => {
      const next = new Map(latest);
      if (fraction === undefined) next.delete(id);
      else next.set(id, fraction);
      return next;
    });

  const handleSelectStatement = async (text: string) => {
    logClickEvent({ short_desc: 'UploadPDFScreen_upload', text, type: CLICK_EVENT_TYPE.ICON });
    // Outside the builds that support this flow the picker does not open, and the press is only
    // reported.
    if (!shouldShowUploadStatementsFlow()) return captureSentryEvent('UploadWrongVersionUser');
    try {
      const files = await pickDocuments({ type: PDF_FILE_FORMAT, multiple: true });
      // Cancelling is an empty list and not an error, so the user gets no notice.
      if (files.length === 0) logDebugEvent({ short_desc: 'StatementPickingCancelled' });
      // The uploads are not awaited and run side by side. Each call adds its row before the next
      // one starts, and a failed file does not hold up the others.
      for (const file of files) void handleFileUpload(file, reportProgress);
    } catch (error) {
      reportFailure('StatementsPickingFailed', error);
      notifyError('Your files could not be opened. Please try again.');
    }
  };

  const handleDeleteStatement = async (id: number | string) => {
    // Client rows have string ids, backend statements have numbers.
    const isPending = typeof id === 'string';
    logClickEvent({
      short_desc: 'UploadPDFScreen_delete',
      text: '',
      type: CLICK_EVENT_TYPE.IMAGE,
      extraParams: { id, type: isPending ? 'PENDING' : 'UPLOADED' },
    });
    // The backend does not know this row, so removing it from the store is enough.
    if (isPending) return void dispatch(deletePendingStatement(id));
    // Marks the row while the request runs, so its tile can disable the delete button.
    setDeleting((latest) => new Set(latest).add(id));
    try {
      await deleteUploadedStatement(id);
      // Only after the backend agreed; a refused delete leaves the statement in the list.
      dispatch(deleteStatement(id));
    } catch (error) {
      reportFailure('DeleteUploadedStatementFailed', error);
      notifyError('The statement could not be deleted. Please try again.');
    }
    // Reached after success and failure, so the button works again for another try. Only this id
    // is removed, as other deletes may still be running.
    setDeleting((latest) => new Set([...latest].filter((other) => other !== id)));
  };

  const goOn = () => {
    // Read from the store at the moment of going on, since the values from the render may be old
    // after a request.
    const { levelsReached, taxInfoRTOnboardingQuestions, webBucketInfo } = getState();
    send('NEXT', {
      isOnboardingComplete: levelsReached.isOnboardingComplete,
      levelsReached: levelsReached.levelsReached,
      areAllTaxInfoQuestionsAnswered: taxInfoRTOnboardingQuestions.areAllTaxInfoQuestionsAnswered,
      webSignupFlow: webBucketInfo.webSignupFlow,
    });
  };
  const handleSubmit = async () => {
    logClickEvent({
      short_desc: 'UploadPDFScreen_submit',
      text: UPLOAD_BUTTON_TITLE.SUBMIT,
      type: CLICK_EVENT_TYPE.PRIMARY,
      extraParams: {
        docs_uploaded: slice.statements.length,
        docsId: slice.statements.map(({ id }) => id),
      },
    });
    setIsSubmitting(true);
    // Statements already submitted or read are left out, so a second visit hands in just the new
    // ones.
    const uploaded = slice.statements.filter(({ status }) => status === StatementStatus.UPLOADED);
    const ids = uploaded.map(({ id }) => id);
    try {
      // With no ids there is nothing to ask for: the user is only continuing with statements
      // submitted earlier, and an empty request is spared.
      if (ids.length > 0) await submitUploadedStatements(ids);
    } catch (error) {
      reportFailure('SubmitUploadedStatementsFailed', error);
      notifyError('Your statements could not be submitted. Please try again.');
      // Ends before the store changes and before the navigation, so the statements stay as they
      // were and Submit can be pressed again.
      return setIsSubmitting(false);
    }
    dispatch(submitStatements(ids));
    setIsSubmitting(false);
    // The user may have left during the request, so going on is handed to `whenInFront` together
    // with a notice and is not called directly.
    whenInFront(goOn, () => notify({ message: 'Your statements were submitted.' }));
  };

  const handleBack = () => {
    logClickEvent({ short_desc: 'UploadPDFScreen_back', text: '', type: CLICK_EVENT_TYPE.BACK });
    // The event depends on the opener, so going back leads to where the user came from and not to
    // one fixed screen.
    send(getPrevScreenEvent(prevScreen), { merge: true });
  };
  useBackHandler(handleBack);

  const handleUploadFromWeb = async () => {
    logClickEvent({
      short_desc: 'UploadPDFScreen_computer',
      text: UPLOAD_BUTTON_TITLE.UPLOAD_FROM_COMPUTER,
      type: CLICK_EVENT_TYPE.TERTIARY,
      extraParams: { docs_uploaded: slice.statements.length },
    });
    try {
      await getWebAppUploadLink();
      // Runs only once the request has succeeded, so the sheet never claims an email that was
      // refused.
      whenInFront(() => setShowEmailSent(true));
    } catch (error) {
      reportFailure('FailedToSendUploadLinkForStatements', error);
      notifyError('The link couldn’t be sent. Please try again');
    }
  };

  // Submit needs a list without errors and running uploads, and beyond that a reason to go on. One
  // uploaded statement is enough, but an errored row beside it disables the button; a single
  // submitted statement enables it. The subheading counts the deduction categories of the current
  // tax profile unless the route brings its own text.
  return {
    statements,
    statementsUploadProgressMap: progress,
    statementsIdsPendingForDelete: deleting,
    isSubmitButtonDisabled:
      has(StatementStatus.ERROR) ||
      has(StatementStatus.UPLOADING) ||
      !(has(StatementStatus.UPLOADED) || wereSubmittedBefore),
    isSubmitButtonPending,
    showLoadingOverlay: slice.status === REDUX_STATUS.PENDING,
    showEmailSentBottomSheet,
    headingAndSubHeading: {
      heading: heading ?? 'Upload bank statements',
      subHeading:
        subHeading ??
        `A.I. will scan for ${categories} deduction categories on all your statements uploaded`,
    },
    handleSelectStatement,
    handleDeleteStatement,
    handleSubmit,
    handleBack,
    handleUploadFromWeb,
    handleCloseEmailSentBottomSheet: () => setShowEmailSent(false),
  };
};
