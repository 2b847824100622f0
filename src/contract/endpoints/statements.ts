/*
 * Describes the path of a bank statement: get an upload target for a filename, register the file
 * under its s3_key, then submit statements by id. Deleting and marking as onboarded work by id
 * too.
 */
import { endpoint, type Nothing } from '../endpoint';
import type { StatementUploadTarget, UploadedStatement } from '../records/statements';

export const statementEndpoints = {
  'GET /bank_statements/': endpoint<{ reply: UploadedStatement[] }>('list'),
  'POST /bank_statements/gen_upload_link/': endpoint<{
    body: { filename: string };
    reply: StatementUploadTarget;
  }>('record'),
  'POST /bank_statements/': endpoint<{
    body: { filename: string; s3_key: string };
    /**
     * The shape requires a numeric id in this reply, since the later steps name statements by id
     * and no longer by filename.
     */
    reply: UploadedStatement;
  }>('record with id'),
  'DELETE /bank_statements/:id/': endpoint<{ reply: Nothing }>('nothing'),
  'POST /bank_statements/submit/': endpoint<{ body: { stmt_ids: number[] }; reply: Nothing }>(
    'nothing',
  ),
  'POST /bank_statements/mark_stmts_onboarded/': endpoint<{
    body: { stmt_ids: number[] };
    reply: Nothing;
  }>('nothing'),
  /** The user gets a mail with the way to upload from a computer. */
  'GET /bank_statements/webapp_upload_link/': endpoint<{ reply: Nothing }>('nothing'),
};
