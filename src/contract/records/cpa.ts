export type CpaQuery = {
  /** Null only on a question that the app added itself and has not loaded back yet. */
  id: number | null;
  query?: string;
  title?: string;
  type?: string;
  sub_type?: string;
  status: string;
  is_reopened: boolean;
  txn_ids?: number[] | null;
  extra_data?: { doc_type?: string; file_name?: string; doc_id?: number | string } | null;
  call_status?: string;
  calendly_event_uuid?: string | null;
  created_at?: string;
  app_year?: number;
};

export type CpaMessage = {
  message: string;
  created_at: string;
  author_name?: string;
  author_type: string;
  type: string;
  extra_data?: {
    button_details?: { button_text: string; deeplink: string; is_disabled: boolean };
    doc_type?: string;
    file_name?: string;
    file_url?: string;
    info_mismatch_fields?: string[];
  } | null;
};

export type CpaConversation = { id: number; messages: CpaMessage[] };

/** Question type to its questions, which do not repeat the type. */
export type CpaQueriesByType = Record<string, Omit<CpaQuery, 'type'>[]>;

/** The booked call; a record without fields when there is none. */
export type CpaCallData = {
  calendly_event_uuid?: string;
  calendly_invitee_uuid?: string;
  start_time?: string;
  end_time?: string;
  queryType?: string;
  queryId?: number;
  app_year?: number;
  [further: string]: unknown;
};

export type CpaReportData = {
  completed_steps: number;
  total_steps: number;
  next_recommended_step: string;
  status: string;
  /** When the preparation ends, an ISO date-time. */
  counter_ends_at?: string;
};
