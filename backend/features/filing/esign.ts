import { readBody } from '../../contract';
import { returnReviewOf } from '../../domain/returnReview';
import type { CpaQuestion, User } from '../../domain/types';
import type { Feature } from '../../feature';
import { yearOf } from '../../http';
import { taxReturnOf } from './taxReturn';

const STATUSES = [
  'READY_TO_REVIEW',
  'VIEW_RETURNS',
  'VIEW_FINAL_RETURNS',
  'E_SIGN',
  'APPROVED',
] as const;

const hasAnswer = ({ messages }: CpaQuestion) =>
  messages.some(({ author_type }) => author_type === 'CPA');

/** What the user asked about the return; the accountants' own request to review it is none of these. */
const countQuestions = ({ cpaQuestions }: User, year: number) => {
  const asked = cpaQuestions.filter(
    ({ sub_type, app_year, messages }) =>
      sub_type === 'TAX_RETURN_REVIEW' &&
      app_year === year &&
      messages[0]?.author_type === 'END_USER',
  );
  const isResolved = ({ status }: CpaQuestion) => status.startsWith('RESOLVED');
  return {
    total_queries: asked.length,
    resolved_queries: asked.filter(isResolved).length,
    cpa_responded_queries: asked.filter(hasAnswer).length,
  };
};

export const esignRoutes: NonNullable<Feature['routes']> = (router, { store, now, log }) => {
  router.get('/tax_docs/tag/returns_esign_docs_v2/', (c) => {
    const user = c.get('user');
    const year = yearOf(c.req.query('year'), now());
    if (!taxReturnOf(user, year).federal) return c.json({});
    const { key, status } = returnReviewOf(user, year);
    store.save();
    const root = `${new URL(c.req.url).origin}/website/tax-return/${key}`;
    return c.json({
      doc_link: `${root}/return.pdf`,
      esign_link: `${root}/sign`,
      status,
      ...countQuestions(user, year),
    });
  });

  router.patch('/tax_docs/info/review_esign_docs_update/', async (c) => {
    const body = await readBody(c);
    const status = STATUSES.find((one) => one === body.status);
    if (!status) return c.json({ detail: 'Only a signature accepts the return.' }, 400);
    const review = returnReviewOf(c.get('user'), yearOf(body.year, now()));
    if (review.status !== 'ACCEPTED') review.status = status;
    store.save();
    return c.json({});
  });

  router.post('/tax_docs/sign_now/esign_doc_signing_status_v2/', async (c) => {
    const { app_year } = await readBody(c);
    const { status } = returnReviewOf(c.get('user'), yearOf(app_year, now()));
    return c.json(status === 'ACCEPTED' ? status : 'PENDING');
  });

  router.get('/tax_engine/tax_filing_status/send_link_email/', (c) => {
    const { key } = returnReviewOf(c.get('user'), new Date(now()).getFullYear() - 1);
    log(`Mail with a link: ${new URL(c.req.url).origin}/website/tax-return/${key}/sign`);
    return c.json({});
  });
};
