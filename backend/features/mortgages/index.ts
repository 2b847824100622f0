import type { LinkedAccount } from '../../../src/contract/records/linkedAccount';
import type { MortgageRecord } from '../../../src/contract/records/mortgages';
import { readBody } from '../../contract';
import { loanInterestOf, mortgagesOf } from '../../domain/mortgages';
import type { Feature } from '../../feature';
import { isDay, numbers, text } from '../../http';

const NUMBERS = ['interest_amount', 'loan_term', 'year'] as const;
const FLAGS = ['from_plaid', 'is_mortgage_active'] as const;

const change = (mortgage: MortgageRecord, body: Record<string, unknown>) => {
  mortgage.title = text(body.title) || mortgage.title;
  for (const name of NUMBERS) {
    const value = body[name];
    if (typeof value === 'number') mortgage[name] = value;
  }
  for (const name of FLAGS) {
    const value = body[name];
    if (typeof value === 'boolean') mortgage[name] = value;
  }
  if (isDay(body.start_date)) mortgage.start_date = body.start_date;
  // The app spells it so.
  const kind = text(body.mortgae_type);
  if (kind) mortgage.mortgage_type = kind === 'Office mortgage' ? 'OFFICE' : 'HOME';
};

const TERMS = [360, 306, 180];

/** What a bank knows of a loan. */
const foundOn = ({ name, mask }: LinkedAccount, year: number) => {
  const digits = Number(mask) || 1;
  return {
    title: `${name} ••${mask}`,
    interest_amount: loanInterestOf({ mask }),
    loan_term: TERMS[digits % TERMS.length]!,
    start_date: `${year - 2 - (digits % 7)}-0${1 + (digits % 9)}-01`,
  };
};

const routes: Feature['routes'] = (router, { store, now }) => {
  router.get('/mortgages/', (c) => c.json(mortgagesOf(c.get('user')).mortgages));

  const newMortgage = (): MortgageRecord => ({
    id: store.newId(),
    title: '',
    interest_amount: 0,
    loan_term: 0,
    start_date: '',
    year: new Date(now()).getFullYear(),
    mortgage_type: 'HOME',
    from_plaid: false,
    is_mortgage_active: true,
  });

  router.post('/mortgages/', async (c) => {
    const body = await readBody(c);
    if (!text(body.title) || !isDay(body.start_date)) {
      return c.json({ detail: 'title and start_date are needed.' }, 400);
    }
    const mortgage = newMortgage();
    change(mortgage, body);
    mortgagesOf(c.get('user')).mortgages.push(mortgage);
    store.save();
    return c.json(mortgage, 201);
  });

  router.patch('/mortgages/:id/', async (c) => {
    const id = Number(c.req.param('id'));
    const mortgage = mortgagesOf(c.get('user')).mortgages.find((one) => one.id === id);
    if (!mortgage) return c.json({ detail: 'No such mortgage.' }, 404);
    change(mortgage, await readBody(c));
    store.save();
    return c.json(mortgage);
  });

  router.post('/mortgages/fetch_plaid_mortgages/', async (c) => {
    const user = c.get('user');
    const { mortgages, mortgageOfAccount } = mortgagesOf(user);
    const asked = new Set(numbers((await readBody(c)).acc_ids));
    const found = user.accounts
      .filter(({ id, subtype }) => asked.has(id) && subtype === 'mortgage')
      .map((account) => {
        const known = mortgages.find(({ id }) => id === mortgageOfAccount[account.id]);
        if (known) return known;
        const fresh = newMortgage();
        Object.assign(fresh, foundOn(account, fresh.year), { from_plaid: true });
        mortgages.push(fresh);
        mortgageOfAccount[account.id] = fresh.id;
        return fresh;
      });
    store.save();
    return c.json(found);
  });
};

export const mortgages: Feature = { routes };
