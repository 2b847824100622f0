/*
 * Logs what happens in a conversation. A view is logged on focus, and the returned functions log
 * the presses; the screen calls them at the moment that counts for each. The events draw on the
 * same question and document, so they carry what is loaded at that time.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { CpaQuery } from '@/contract/records/cpa';
import { useEffectEvent } from '@/platform/effectEvent';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import type { DocumentRecord } from './AttachedDocument';

const { PRIMARY, TERTIARY } = CLICK_EVENT_TYPE;

type Click = { type: string; text: string; screen?: string; extraParams?: object };

/**
 * The short_desc goes out twice, at the top level and within extraParams.
 */
const logClick = (short_desc: string, { extraParams, ...click }: Click) =>
  logClickEvent({ short_desc, ...click, extraParams: { short_desc, ...extraParams } });

export const logUploadOpened = () =>
  logClickEvent({
    short_desc: 'TODU_landing',
    type: 'option',
    text: 'Continue with mobile',
    screen: 'TODU_mweb',
  });

/** Notes the visit of a conversation, and gives what notes the presses in it. */
export const useActionEvents = (
  query_id: number,
  question: CpaQuery | undefined,
  document: DocumentRecord | undefined,
) => {
  // Before the question has loaded, both values are empty strings rather than undefined.
  const { sub_type: action_type = '', status: query_status = '' } = question ?? {};
  const { doc_type, file_name: doc_name } = document ?? {};
  const details = { action_type, doc_type, doc_name, query_id, query_status };

  // Being an effect event, it reads the current details when it runs, and so need not be among the
  // dependencies below.
  const logView = useEffectEvent(() => {
    const extraParams = { screen_name: 'tax_filing_action_item', ...details };
    logInfoEvent({ short_desc: 'screen_view', extraParams });
  });
  // Runs on focus, and again while focused when one of these four values changes, such as when the
  // question loads and brings its action_type. The status is left out on purpose of the list: a
  // change from one status to another alone logs no new view.
  useFocusEffect(useCallback(() => logView(), [query_id, action_type, doc_type, doc_name]));

  return {
    logInput: () =>
      logClick('tax_filing_action_need_help', {
        type: TERTIARY,
        text: 'Respond to CPA',
        extraParams: details,
      }),
    logSubmit: () =>
      logClick('tax_filing_action_need_help_submit', {
        type: PRIMARY,
        text: 'Submit',
        screen: 'ta`x_filing_action_item',
        extraParams: details,
      }),
    logUpload: () => {
      logClick('tax_filing_action_upload_doc', {
        type: PRIMARY,
        text: 'Upload documents',
        extraParams: { query_id },
      });
      // A press on the upload button counts as two events, the click and the opening of the upload
      // page.
      logUploadOpened();
    },
    // Passed to openDocument, which calls it once the backend has answered with an address.
    logDownload: () =>
      logClick('tax_filing_action_view_doc', {
        type: TERTIARY,
        screen: 'tax-filing-action-items',
        text: 'Download document',
        extraParams: { query_id },
      }),
  };
};
