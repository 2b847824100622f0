import { readBody } from '../../contract';
import { extensionOf } from '../../domain/extension';
import { advanceTo, describeFiling, filingPlaceOf } from '../../domain/filing';
import { FEDERAL_PAID, INCOME_SOURCES, STATE_PAID } from '../../domain/taxQuestions';
import type { User } from '../../domain/types';
import { fieldsOf, listOf } from '../../domain/yearIncome';
import type { Feature } from '../../feature';
import { yearOf } from '../../http';
import { namesOfFinished } from './finishedSteps';
import { settleRefund } from './payments';
import { balancesOf, taxReturnOf } from './taxReturn';

/** What a question that is still open may bring is asked for as well. */
const requiredDocuments = (user: User, year: number) => {
  const answers = user.taxAnswers[year] ?? {};
  const sources = listOf(answers[INCOME_SOURCES]);
  const hasNoWages = sources.length > 0 && !sources.includes('W2 income');
  const hasPaidNothing =
    answers[FEDERAL_PAID] === false && !Object.values(fieldsOf(answers[STATE_PAID])).includes(true);
  return [
    'Photo ID',
    "Last year's tax return (Form 1040)",
    '1099 forms',
    ...(hasNoWages ? [] : ['W-2 forms']),
    ...(hasPaidNothing ? [] : ['Receipts of estimated tax payments']),
  ];
};

export const statusRoutes: NonNullable<Feature['routes']> = (router, backend) => {
  const { store, now } = backend;

  router.get('/tax_engine/tax_filing_status/get_tax_filing_initiated/', (c) =>
    c.json(filingPlaceOf(c.get('user'), yearOf(c.req.query('app_year'), now())) !== undefined),
  );

  router.get('/tax_engine/tax_filing_status/get_tax_filing_data_v2/', (c) => {
    const user = c.get('user');
    const year = yearOf(c.req.query('app_year'), now());
    settleRefund(backend, user, year);
    return c.json({
      status_data: describeFiling(user, year, namesOfFinished(user, year)),
      tax_extension_data: { status: extensionOf(user, year) },
      file_tax_return_data: balancesOf(user, year),
      required_docs: requiredDocuments(user, year),
    });
  });

  /** The app ends only the steps that happen in it; the others end by what they are about. */
  router.patch('/tax_engine/tax_filing_status/update_or_create_v2/', async (c) => {
    const body = await readBody(c);
    const user = c.get('user');
    const year = yearOf(body.app_year, now());
    const { completed_return_status: step, completed_return_sub_status: part } = body;
    if (step === undefined) advanceTo(user, year, 1);
    else if (step === 1 && part === 1) advanceTo(user, year, 1, 2);
    else if (step === 2 || step === 3) advanceTo(user, year, step + 1);
    else return c.json({ detail: 'This step does not end in the app.' }, 400);
    store.save();
    return c.json({});
  });

  router.get('/tax_engine/get_tax_return_summary/', (c) =>
    c.json(taxReturnOf(c.get('user'), yearOf(c.req.query('app_year'), now()))),
  );
};
