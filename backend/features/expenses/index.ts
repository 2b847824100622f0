import type { ClassificationStatus } from '../../../src/constants/classification';
import { readBody } from '../../contract';
import { askQuestion } from '../../domain/cpaTeam';
import { changeTransaction, passOnShares, settleShare } from '../../domain/deductedShares';
import { possibleToShow } from '../../domain/review';
import { deductionSummary, totalsSummary } from '../../domain/summaries';
import { describeTaxonomy, TAXONOMY_VERSION } from '../../domain/taxonomy';
import {
  newestFirst,
  newTransaction,
  touchTransactions,
  transactionsOfYear,
} from '../../domain/transactions';
import type { Feature } from '../../feature';
import { iconUrl, isDay, numbers, text, yearOf } from '../../http';
import { discardSplit, patchTransactions } from './changes';
import { seedDecisions } from './seed';

const routes: Feature['routes'] = (router, backend) => {
  const { store, now } = backend;
  const yearIn = (c: { req: { query(field: 'year'): string | undefined } }) =>
    yearOf(c.req.query('year'), now());

  router.get('/transaction/list_v2/', (c) =>
    c.json(newestFirst(transactionsOfYear(c.get('user'), yearIn(c)))),
  );

  router.get('/transaction/possible_to_show/', (c) =>
    c.json(possibleToShow(c.get('user'), yearIn(c))),
  );

  router.get('/transaction/get_txn_total_summary/', (c) => {
    const accountIds = numbers(c.req.queries('account_ids') ?? []);
    const excludeAccepted = c.req.query('exclude_user_accepted') === 'true';
    return c.json([totalsSummary(c.get('user'), yearIn(c), { accountIds, excludeAccepted })]);
  });

  router.get('/transaction/schedule_wise_deduction_summary/', (c) => {
    const user = c.get('user');
    const year = yearIn(c);
    const chosen = (c.req.query('deductions') ?? '').split(',').filter(Boolean);
    return c.json(deductionSummary(user, year, iconUrl(c), chosen));
  });

  router.patch('/transaction/bulk_partial_update/', async (c) => {
    const { ids, patch_data } = await readBody(c);
    if (typeof patch_data !== 'object' || patch_data === null) {
      return c.json({ detail: 'patch_data is missing.' }, 400);
    }
    const patch = patch_data as Record<string, unknown>;
    const wrong = patchTransactions(c.get('user'), numbers(ids), patch, now());
    if (wrong) return c.json({ detail: `${wrong} has a value that cannot be stored.` }, 400);
    store.save();
    return c.json({});
  });

  router.post('/transaction/manual_expense/', async (c) => {
    const user = c.get('user');
    const body = await readBody(c);
    const amount = Number(body.amount);
    if (!text(body.merchant_name) || !Number.isFinite(amount) || !isDay(body.start_date)) {
      return c.json({ detail: 'merchant_name, amount and start_date are needed.' }, 400);
    }
    const status = text(body.classification_status) || 'DE';
    const category = text(body.txn_category) || text(body.irs_category) || 'Other';
    const transaction = newTransaction(store.newId(), {
      merchant_name: text(body.merchant_name),
      txn_date: body.start_date,
      current_amount: amount,
      account: 'Added by hand',
      classification_status: status as ClassificationStatus,
      state: status === 'PS' || status === 'PI' ? 'READY' : 'USER_ACCEPTED',
      bucket: body.bucket === 'CPA' ? 'CPA' : 'NORMAL',
      recommended_classification_status: status === 'DE' ? 'DE' : 'ND',
      irs_category: text(body.irs_category) || null,
      txn_category: category,
      expense_sub_category: category,
      l2: text(body.l2) || null,
      note: text(body.note),
      manually_added: true,
      last_modified_by: 'EU',
    });
    settleShare(user, transaction);
    user.transactions.unshift(transaction);
    if (body.create_query === true) {
      askQuestion(backend, user, { ...body, txn_ids: [transaction.id] });
    }
    user.lastUserChange = new Date(now()).toISOString();
    touchTransactions(user, now());
    store.save();
    return c.json(transaction, 201);
  });

  router.post('/transaction/create_split_expenses/', async (c) => {
    const user = c.get('user');
    const body = await readBody(c);
    const details = Array.isArray(body.split_details) ? body.split_details : [];
    const amounts = details.map((part) => Number(part?.amount));
    if (details.length === 0 || !amounts.every(Number.isFinite)) {
      return c.json({ detail: 'split_details needs an amount for every part.' }, 400);
    }
    const parent = discardSplit(user, Number(body.parent_expense_id));
    if (!parent) return c.json({ detail: 'No such expense.' }, 404);
    const parts = details.map((part, index) => {
      const irs_category = text(part.irs_category) || null;
      const child = newTransaction(store.newId(), {
        ...parent,
        original_amount: amounts[index]!,
        current_amount: amounts[index]!,
        classification_status: (text(part.classification_status) || 'DE') as ClassificationStatus,
        state: 'USER_ACCEPTED',
        parent_expense_id: parent.id,
        child_expense_ids: [],
        last_modified_by: 'EU',
      });
      passOnShares(user, parent, child);
      const isSame = irs_category && irs_category === parent.irs_category;
      changeTransaction(user, child, isSame ? {} : { irs_category, l2: null });
      return child;
    });
    parent.child_expense_ids = parts.map(({ id }) => id);
    user.transactions.unshift(...parts);
    touchTransactions(user, now());
    store.save();
    return c.json({ parent_expense_id: parent.id, child_expenses_details: parts }, 201);
  });

  router.delete('/transaction/discard_split/', async (c) => {
    const user = c.get('user');
    const parent = discardSplit(user, Number((await readBody(c)).parent_expense_id));
    if (!parent) return c.json({ detail: 'No such expense.' }, 404);
    touchTransactions(user, now());
    store.save();
    return c.json({});
  });

  router.get('/transaction/last_updated_at/', (c) =>
    c.json({
      last_updated_at: c.get('user').transactionsUpdatedAt,
      taxonomy_version: TAXONOMY_VERSION,
    }),
  );

  router.get('/categorizer/category_taxonomy_v2/', (c) => c.json(describeTaxonomy(iconUrl(c))));
};

export const expenses: Feature = { routes, seed: seedDecisions };
