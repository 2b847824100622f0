/*
 * Serves the tax profile: its answers by year, the rules between its questions, its completion and
 * the static data of a year. Both ways of saving meet in saveAnswers, which changes
 * user.taxAnswers and then saves the store once. Reading goes through answersOf, which adds the
 * answers that follow from others, so a response can hold more than was saved. The bulk route also
 * starts a new analysis of the expenses when an answer it depends on has changed.
 */
import { sharedThingsIn } from '../../../src/contract/shares';
import { readBody } from '../../contract';
import { settleShares } from '../../domain/deductedShares';
import { chooseDeductionMethod } from '../../domain/filing';
import { isOutdatedGuess } from '../../domain/guesses';
import { isOnboarded } from '../../domain/progress';
import { reanalysis } from '../../domain/reanalysis';
import { DEDUCTION_METHOD, FILED_TAXES, TRAVEL, WORKS_AT_HOME } from '../../domain/taxQuestions';
import { staticTaxData } from '../../domain/taxYear';
import { counts, transactionsOfYear } from '../../domain/transactions';
import type { User } from '../../domain/types';
import type { Feature } from '../../feature';
import { numbers, yearOf } from '../../http';
import { isBeforeLinking } from '../../scenarios';
import { completionOf } from './completion';
import { type Answers, answersOf, followingFrom, withAnswer } from './derived';
import { followLastYear, noteAnswer } from './newYear';
import { TAX_PROFILE_RULES } from './rules';

const PROFESSION = 22;
const MEALS = 29;
/** What the analysis of the expenses goes by. */
const ANALYSED_BY = [PROFESSION, WORKS_AT_HOME, TRAVEL, MEALS];

/**
 * In milliseconds, so 6 * seconds is 6000.
 */
const seconds = 1000;

/**
 * Object keys are strings, while the app gets and sends question ids as numbers.
 */
const asList = (answers: Answers) =>
  Object.entries(answers).map(([id, answer]) => ({ question_id: Number(id), answer }));

const routes: Feature['routes'] = (router, backend) => {
  const { store, now } = backend;
  const bothYears = () => {
    const year = new Date(now()).getFullYear();
    return [year - 1, year];
  };
  // Without a usable year in the query, last year and this one are meant, in that order.
  const yearsIn = (values: string[] | undefined) => {
    const years = numbers(values ?? []);
    return years.length > 0 ? years : bothYears();
  };

  // Every entry is stored for every year. The shares are settled and the store is saved after the
  // loops, when all answers are in place.
  const saveAnswers = (user: User, years: number[], answers: unknown[]) => {
    for (const year of years) {
      for (const entry of answers) {
        const { question_id, answer } = (entry ?? {}) as Record<string, unknown>;
        const id = Number(question_id);
        // The raw value is checked, so an id sent as "10" is skipped, as is an entry that is null.
        // The other entries are still saved.
        if (!Number.isInteger(question_id)) continue;
        // This has to come before the write: noteAnswer compares the new answer with the stored
        // one to tell an empty box that was left alone from one that was cleared.
        noteAnswer(backend, user, [year, id], answer);
        user.taxAnswers[year] = withAnswer(user.taxAnswers[year] ?? {}, String(id), answer);
        // The call gets no answer, just the user and the year, so it follows the write.
        if (id === DEDUCTION_METHOD) chooseDeductionMethod(user, year);
      }
    }
    settleShares(user, now());
    store.save();
  };

  router.get('/tax_engine/get_tax_profile_v2/', (c) => {
    const user = c.get('user');
    const profile = yearsIn(c.req.queries('years')).map((year) => [
      year,
      asList(answersOf(user, year)).map((entry) =>
        isOutdatedGuess(user, [year, entry.question_id], now())
          ? { ...entry, is_estimate: true }
          : entry,
      ),
    ]);
    return c.json(Object.fromEntries(profile));
  });

  router.post('/tax_engine/save_tax_profile_question_v2/', async (c) => {
    const body = await readBody(c);
    const years = numbers(body.years);
    if (years.length === 0 || !Number.isInteger(body.question_id)) {
      return c.json({ detail: 'question_id and years are needed.' }, 400);
    }
    // The body itself has the shape of one entry, with question_id and answer.
    saveAnswers(c.get('user'), years, [body]);
    return c.json({});
  });

  router.post('/tax_engine/save_tax_profile_question_bulk/', async (c) => {
    const body = await readBody(c);
    const years = numbers(body.years);
    if (years.length === 0 || !Array.isArray(body.questions_data)) {
      return c.json({ detail: 'years and questions_data are needed.' }, 400);
    }
    const user = c.get('user');
    // The first year alone decides about a new analysis and about the answers sent back, even when
    // more years are saved.
    const [year] = years;
    // As JSON, lists and objects are compared by their content. It is a function because it has to
    // run once before saving and once after.
    const basis = () => JSON.stringify(ANALYSED_BY.map((id) => user.taxAnswers[year!]?.[id]));
    const before = basis();
    saveAnswers(user, years, body.questions_data);
    // Changing the profession from one value to another gives true for an onboarded user; saving
    // the same value again does not, and the reply is then 200 instead of 202.
    const isAnalysedAnew = isOnboarded(user) && basis() !== before;
    if (isAnalysedAnew) reanalysis.later(backend, user, 6 * seconds, null);
    const saved = body.questions_data.map((entry) => String(entry?.question_id));
    // The list is empty unless the earning states were among the saved questions, since the
    // answers per state depend on them.
    return c.json(asList(followingFrom(user, year!, saved)), isAnalysedAnew ? 202 : 200);
  });

  router.get('/tax_engine/get_tax_profile_dependency_rules/', (c) => c.json(TAX_PROFILE_RULES));

  router.get('/tax_engine/get_tax_profile_completion_details/', (c) => {
    const year = yearOf(c.req.query('year'), now());
    const user = c.get('user');
    // Phone and internet shares are required for completion just when these deductions make use of
    // them.
    const deductions = transactionsOfYear(user, year)
      .filter(counts)
      .filter(({ classification_status }) => classification_status === 'DE');
    return c.json({
      completion_percentage: completionOf({
        answers: answersOf(user, year),
        year,
        now: now(),
        deducted: sharedThingsIn(deductions),
      }),
      missing_fields_data: {},
      updated_tax_profile_data: {},
    });
  });

  router.get('/tax_engine/get_static_data/', (c) =>
    c.json(
      Object.fromEntries(
        yearsIn(c.req.queries('years')).map((year) => [year, staticTaxData(year)]),
      ),
    ),
  );
};

/** What the known user has answered, by question. */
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

/**
 * Both years get their own copy of the answers, so that saving one year leaves the other alone.
 * Here noteAnswer may follow the write, because no seeded answer is blank.
 */
const seed: Feature['seed'] = (backend, user, scenario) => {
  const year = new Date(backend.now()).getFullYear();
  for (const one of [year - 1, year]) {
    user.taxAnswers[one] = { ...ANSWERS };
    for (const [id, answer] of Object.entries(ANSWERS))
      noteAnswer(backend, user, [one, Number(id)], answer);
  }
  // Last year counts as filed except before linking and in the scenario that is about its return.
  if (!isBeforeLinking(scenario) && scenario !== 'tax-return')
    user.taxAnswers[year - 1]![FILED_TAXES] = true;
};

export const taxProfile: Feature = { routes, visit: followLastYear, seed };
