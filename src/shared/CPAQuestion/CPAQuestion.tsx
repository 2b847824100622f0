import { useRef, useState } from 'react';
import { CPAQuestionType } from '@/constants/cpa';
import type { APP_FLOWS } from '@/constants/routeNames';
import type { TransactionRecord } from '@/contract/records/transactions';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { type QuestionSubmission, submitQuestion } from '@/services/submissions/kinds';
import { increaseMerchantForCPAPopUpOverlay } from '@/services/transactions/additions';
import { getTransactionById } from '@/services/transactions/selectors';
import { useSubmission } from '@/shared/hooks/useSubmission';
import { dispatch, getState } from '@/store/storeRef';
import { AskCPA } from './AskCPA';
import { type AboutExpenses, postAboutExpenses, reportFailedQuestion } from './postQuestion';

type CommonProps = {
  /** Told with true when the user leaves without asking. */
  close: (isDismissed?: boolean) => void;
  screen?: string;
};

type AboutSomeExpenses = AboutExpenses & {
  appFlow?: undefined;
  /** The question that stands in the field at first. */
  getDefaultQueryText?: (expense: TransactionRecord) => string;
};

/** In the quarterly taxes a question is about no expense. */
type General = {
  appFlow: typeof APP_FLOWS.QtcFlow;
  getDefaultQueryText?: () => string;
};

export type CPAQuestionProps = CommonProps & (AboutSomeExpenses | General);

const askIfDeductible = ({ merchant_name }: TransactionRecord) =>
  `Can I take ${merchant_name} as a deduction?`;

const getFirstExpense = (props: CPAQuestionProps) =>
  props.appFlow ? undefined : getTransactionById(getState(), props.expenseIds[0]);

const getProposal = (props: CPAQuestionProps, expense?: TransactionRecord) => {
  if (props.appFlow) return props.getDefaultQueryText?.();
  return expense && (props.getDefaultQueryText ?? askIfDeductible)(expense);
};

const postGeneral = (submission: QuestionSubmission, query: string) =>
  submission.send({
    query,
    txn_ids: null,
    app_year: getState().appYear,
    type: CPAQuestionType.GENERAL,
  });

/** Asks the CPA team, and lets its owner go on only when the question has arrived. */
export const CPAQuestion = (props: CPAQuestionProps) => {
  const { close, screen } = props;
  const [expense] = useState(() => getFirstExpense(props));
  const submission = useSubmission(() => submitQuestion(getState().appYear));
  const isDismissed = useRef(false);

  const submit = async (query: string) => {
    if (expense) dispatch(increaseMerchantForCPAPopUpOverlay(expense.merchant_name));
    try {
      if (props.appFlow) await postGeneral(submission, query);
      else await postAboutExpenses(submission, query, props);
      // A question under way goes on when its sheet is closed; by then another one may be open.
      if (!isDismissed.current) close();
    } catch (error) {
      reportFailedQuestion(submission, error, props.appFlow && 'postUserCPAQueryFromQTC');
    }
  };

  return (
    <DynamicBottomSheet
      isVisible
      title="Ask CPA"
      portalName="CPA_QUESTION"
      logEvent={{ shortDesc: 'CPAQuestion', screen }}
      onClose={() => {
        isDismissed.current = true;
        close(true);
      }}
    >
      <AskCPA
        defaultCpaQueryValue={getProposal(props, expense)}
        onDone={submit}
        logEvent={{ shortDesc: 'ask_cpa_bottom_sheet_action', screen }}
      />
    </DynamicBottomSheet>
  );
};
