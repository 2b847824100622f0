/**
 * Names what a person has filled in, the same at every try: the backend answers a repetition with
 * its first answer and adds nothing again.
 */
export const FORM_ID_HEADER = 'idempotency-key';
