import { DEMO_BANK } from './domain/institutions';
import { demoLink, linkBank, saveAccounts, settle } from './domain/linking';
import type { Store } from './domain/store';
import { createHistory, decideUntil, toDay, touchTransactions } from './domain/transactions';
import type { User } from './domain/types';
import { createUser } from './domain/users';

export const KNOWN_USER = 'demo@velmor.test';

export const SCENARIOS = {
  'new-user': 'nobody has an account yet',
  onboarding: 'a user who has signed up but linked no bank',
  returning: "a user with a year and a half of a freelancer's expenses",
  many: 'a user with 5,000 transactions',
  'expired-bank': 'a user with an expired bank login and unlinked accounts',
  failing: 'every request fails',
} as const;

export type Scenario = keyof typeof SCENARIOS;

export const isScenario = (name: string): name is Scenario => Object.hasOwn(SCENARIOS, name);

const DAY = 86_400_000;
const DAYS_UNDECIDED = 75;
const MANY = 5_000;

const ANSWERS = {
  1: { first_name_and_middle_initial: 'Dana', last_name: 'Moreno' },
  5: 'Single',
  10: ['Oregon'],
  11: ['Freelancing'],
  13: 68_000,
  21: ['Self employed'],
  22: ['Graphic designer'],
  23: 'Yes',
  25: 60,
  26: 60,
  27: ['Personal vehicle', 'Public Transport'],
  29: 'Sometimes (2-4/month)',
  30: ['Rent', 'Utilities', 'Medical'],
  36: '2 to 3 years',
  40: ['Finding every deduction'],
  54: 'no',
  58: '50K_75K',
};

const FILED_TAXES = 39;

/** The way of someone who linked a bank, up to the home screen. */
const LEVELS = [
  'EnterName',
  'PostSignUpQuestions',
  'ConnectStatementsIntro',
  'SelectAccount',
  'LinkMoreAccounts',
  'FetchingExpenses',
  'TaxInfoQuestions',
  'AnalyzingExpenses',
  'ClassificationComplete',
  'PossibleCards',
  'tabBarScreens',
];

const linkDemoBank = (store: Store, user: User, now: number) => {
  const times = { now: now - DAY, wait: (time: number) => time };
  const { new_accounts } = linkBank(store, user, demoLink(), times);
  const chosen = new_accounts.map(({ id }) => ({ id, card_usage_type: 'PL_BU' as const }));
  const accounts = saveAccounts(user, chosen, times);
  for (const account of accounts) account.is_user_onboarding_complete = true;
  settle(store, user, now);
};

const addUnlinkedAndExpired = (store: Store, user: User, now: number) => {
  const template = user.accounts[0]!;
  const add = (name: string, institution_id: string, mask: string, flags: object) => {
    const item = {
      id: store.newId(),
      institution: { institution_id, name },
      source: 'PLAID' as const,
    };
    user.items.push(item);
    user.accounts.push({
      ...template,
      id: store.newId(),
      name: 'Checking',
      mask,
      plaid_item_id: item.id,
      plaid_institution: item.institution,
      source: item.source,
      last_updated_at: Math.floor(now / 1000) - 40 * 86_400,
      ...flags,
    });
  };
  add('Wells Fargo', 'ins_4', '1177', { auth_refresh_needed: true });
  add('PNC', 'ins_13', '6052', { unlinked: true });
  // The app treats this bank differently: a second login there can cut off the first.
  add('Chase', 'ins_56', '3384', { unlinked: true });
};

export const seedScenario = (store: Store, scenario: Scenario, now: number) => {
  if (scenario === 'new-user' || scenario === 'failing') return;
  const year = new Date(now).getFullYear();
  const user = createUser(store, KNOWN_USER);
  Object.assign(user.record, {
    first_name: 'Dana',
    last_name: 'Moreno',
    phone_number: '+15035550142',
    timezone_name: 'America/Los_Angeles',
  });
  user.taxAnswers[year - 1] = { ...ANSWERS };
  user.taxAnswers[year] = { ...ANSWERS };
  if (scenario === 'onboarding') {
    user.levels = LEVELS.slice(0, LEVELS.indexOf('ConnectStatementsIntro') + 1);
    return;
  }
  user.levels = [...LEVELS];
  user.taxAnswers[year - 1]![FILED_TAXES] = true;
  linkDemoBank(store, user, now);
  if (scenario === 'expired-bank') addUnlinkedAndExpired(store, user, now);
  if (scenario === 'many') {
    const [account] = user.accounts;
    while (user.transactions.length < MANY) {
      const history = createHistory(store, {
        accountId: account!.id,
        accountName: DEMO_BANK.name,
        seed: user.transactions.length,
        now,
        density: 2,
        withBills: false,
        withDeposits: false,
      });
      user.transactions.push(...history.slice(0, MANY - user.transactions.length));
    }
  }
  decideUntil(user.transactions, toDay(now - DAYS_UNDECIDED * DAY), 42);
  user.lastUserChange = toDay(now - DAYS_UNDECIDED * DAY);
  touchTransactions(user, now);
};
