/*
 * Makes sure that a decision changes the very card that was on the screen. Each decision returns
 * the text it saw; the loop in startDeciding catches the request that follows, finds the record by
 * its id and compares merchant, amount and day with that text. The records come from the lists
 * that the app itself loads, so listening has to begin before signing in. Everything runs with and
 * without reduced motion.
 */
import type { Page } from '@playwright/test';
import { format, parseISO, subDays } from 'date-fns';
import { CurrencyNumberFormatWithOrWithoutDec } from '@/constants/helpers/money';
import type { ClassificationPatch, TransactionRecord } from '@/contract/records/transactions';
import { expect, test } from './fixtures';
import { decideOneByOne, openReview, readIntro } from './pages/review';
import { pressOnCard, seenCard, swipeCard } from './pages/seenCard';
import { signIn } from './pages/signIn';
import { TODAY } from './today';

/**
 * Body of the request that saves a decision: the records concerned and the fields to change in
 * them.
 */
type Change = { ids: number[]; patch_data: ClassificationPatch };

/** Gives what stood on the card that was seen. */
type Decision = (page: Page) => Promise<string>;

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).first().click();
const choose = async (page: Page, confirmation: string) => {
  // Radios outside a dialog are left out, as the page has others, such as the one for the view.
  // Which category comes first does not matter here.
  await page.getByRole('radio').and(page.locator('[role=dialog] *')).first().click();
  await press(page, confirmation);
};

const reject: Decision = (page) => pressOnCard(page, 'Reject');
const later: Decision = (page) => pressOnCard(page, 'Later');
const skip: Decision = (page) => pressOnCard(page, 'Skip for later');
const accept: Decision = (page) => pressOnCard(page, 'Accept');
const swipeLeft: Decision = (page) => swipeCard(page, { x: -170 });
const swipeDown: Decision = (page) => swipeCard(page, { y: 200 });

/**
 * The first acceptance brings an extra explanation before the categories, so this has to be the
 * first accepted card of a run.
 */
const acceptFirst: Decision = async (page) => {
  const seen = await accept(page);
  await press(page, 'Got it!');
  await choose(page, 'Confirm');
  return seen;
};
/** The other ones of the merchant have the category too. */
const acceptWithCategory: Decision = async (page) => {
  // The text is taken while the card is in front, before the dialog for the category.
  const seen = await accept(page);
  await choose(page, 'Confirm');
  return seen;
};
const acceptIncome: Decision = async (page) => {
  const seen = await accept(page);
  await press(page, 'Assign income category');
  await page.getByRole('radio', { name: 'Freelance income', exact: true }).click();
  // The button goes by one of two names. Both ends are anchored, so a longer name that contains
  // "Select" is not pressed.
  await press(page, /^(Select|Confirm category)$/);
  return seen;
};
const askCpa: Decision = async (page) => {
  const seen = await pressOnCard(page, 'Ask CPA');
  await press(page, /^Ask CPA.*24 hrs/);
  await page.getByRole('textbox').fill('Is it for work?');
  await press(page, 'Submit');
  await press(page, 'Got it');
  return seen;
};

/**
 * Writes a date as the card does. Were TODAY 2026-12-15, then 2026-12-14 would give "Yesterday"
 * and 2026-12-13 "Dec 13, 2026".
 */
const dayOf = (date: string) => {
  if (date === TODAY) return 'Today';
  const day = parseISO(date);
  // The plus signs turn both dates into numbers, because two Date objects are not equal even for
  // the same moment.
  return +day === +subDays(parseISO(TODAY), 1) ? 'Yesterday' : format(day, 'MMM d, yyyy');
};

/** Decides one card after the other, and expects each time that the app changes what was seen. */
const startDeciding = (page: Page) => {
  // Filled from every list response; a record that comes again replaces the older one under the
  // same id.
  const records = new Map<number, TransactionRecord>();
  page.on('response', async (response) => {
    if (!response.url().includes('/transaction/list_v2/')) return;
    for (const record of (await response.json()) as TransactionRecord[])
      records.set(record.id, record);
  });
  // Waits for a PATCH that sets a bucket, and passes over those that change something else, such
  // as the category alone. The method is tested first, since other requests may have no body to
  // read.
  const nextChange = () =>
    page.waitForRequest(
      (sent) => sent.method() === 'PATCH' && 'bucket' in (sent.postDataJSON() as Change).patch_data,
    );
  return async (...decisions: Decision[]) => {
    for (const decision of decisions) {
      const { text } = await seenCard(page);
      // A card with text like "3 expenses" stands for a group, and a decision on it would change
      // several records. It is split up first.
      if (/\d (expenses|deposits)/i.test(text)) {
        await pressOnCard(page, 'One at a time');
        // What a press has brought takes none for half a second.
        await page.waitForTimeout(500);
      }
      // Created before the decision and awaited after it, as the request could otherwise be gone
      // before anybody listens.
      const change = nextChange();
      const seen = await decision(page);
      const { ids } = (await change).postDataJSON() as Change;
      // More than one id would mean that cards which were not seen had been changed too.
      expect(ids).toHaveLength(1);
      const record = records.get(ids[0]) as TransactionRecord;
      expect(seen).toContain(record.merchant_name);
      // The sign is dropped, so -42.5 and 42.5 are looked for as the same amount.
      expect(seen).toContain(CurrencyNumberFormatWithOrWithoutDec(Math.abs(record.current_amount)));
      expect(seen).toContain(dayOf(record.txn_date));
    }
  };
};

// Two settings with two tests each make four runs. With motion, an outgoing card may still be on
// the screen while the next one arrives.
for (const reducedMotion of ['no-preference', 'reduce'] as const) {
  test.describe(`with motion: ${reducedMotion}`, () => {
    test.use({ contextOptions: { reducedMotion } });

    test('what is decided is the expense that is seen', async ({ page }) => {
      // Triples the time limit, here from 90 to 270 seconds, for twenty decisions in a row.
      test.slow();
      const decide = startDeciding(page);
      await signIn(page);
      await openReview(page);
      await decideOneByOne(page);
      // The order follows the cards: acceptFirst is the first acceptance, and a plain accept is
      // used where no category is asked for.
      await decide(reject, reject, later, acceptFirst, accept, swipeLeft);
      await decide(reject, askCpa, swipeDown, acceptWithCategory, accept, reject, later);
      // An introduction stands between these cards and the next ones, and no decision can be made
      // before it has been read.
      await readIntro(page);
      await decide(acceptWithCategory, accept, later, reject, reject, swipeDown, reject);
    });

    test('what is decided is the deposit that is seen', async ({ page }) => {
      const decide = startDeciding(page);
      await signIn(page);
      // Waits for the home screen, so that loading the deposits does not interrupt the sign-in.
      await page.getByRole('link', { name: 'Review now' }).waitFor();
      await page.goto('/?screen=PossibleIncomeCards');
      await decide(reject, reject, skip, acceptIncome, swipeLeft);
    });
  });
}
