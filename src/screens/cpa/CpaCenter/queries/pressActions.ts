/*
 * Notes presses on the cards of a list, one function for open and one for resolved questions. Both
 * log the press; only an open one that was still unread is also marked as seen.
 */
import { CPAQuestionStatus } from '@/constants/cpa';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { CpaQuery } from '@/contract/records/cpa';
import { logClickEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { updateCpaQueryState } from '@/services/api/cpa';

type Question = Omit<CpaQuery, 'type'>;

const logPress = (extraParams: object) =>
  logClickEvent({
    short_desc: 'tax_filing_action-click',
    text: '',
    type: CLICK_EVENT_TYPE.CARD,
    extraParams: { ...extraParams },
  });

/** The list shows the new status at the next visit. */
const markAsSeen = (id: number) => {
  const status = CPAQuestionStatus.PENDING_ACTION;
  // Nobody waits for the answer, so the conversation opens without delay. A failure is reported
  // but not shown, and the question stays unread.
  updateCpaQueryState({ id }, { status }).catch((error) =>
    captureSentryException(error, 'updateCpaQueryStateFailure', { id, status }),
  );
};

export const noteOpenPressed = ({ id, sub_type, status, extra_data }: Question) => {
  logPress({
    action_type: sub_type,
    doc_type: extra_data?.doc_type,
    doc_name: extra_data?.file_name,
    query_id: id,
    query_status: status,
  });
  // UNREAD becomes PENDING_ACTION once; a question that is already further, such as
  // AWAITING_RESPONSE, must not be set back.
  if (id !== null && status === CPAQuestionStatus.UNREAD) markAsSeen(id);
};

/**
 * Logs the title where open questions log their sub-type, and a fixed status.
 */
export const noteResolvedPressed = ({ id, title, extra_data }: Question) =>
  logPress({
    action_type: title,
    doc_name: extra_data?.file_name,
    query_id: id,
    query_status: CPAQuestionStatus.RESOLVED,
  });
