/*
 * Serves the home screen: intro flows, the card that counts expenses to review, hints about
 * expense categories the user has not recorded, and reminders. Reading handlers work their answer
 * out from the user of the request, while writing ones change that user in memory and then call
 * store.save(). Hints come from a fixed list; what the user decided about one is kept apart under
 * its id and laid over the hint on each read of the recommendations.
 */
import type { Context } from 'hono';
import { possibleToShow } from '../domain/transactions';
import type { IncomeReminder } from '../domain/types';
import { type Backend, createRouter, readBody, text, yearOf } from './context';

const REMOVE_OPTIONS = ['I have no such expenses', 'I pay for them in cash', 'Not useful to me'];

/** Kinds of expenses that most freelancers have; missing ones are worth a hint. */
const EXPECTED = [
  { id: 1, category: 'Phone', saving: 140, icon: 'smartphone' },
  { id: 2, category: 'Internet (WiFi)', saving: 120, icon: 'wifi' },
  { id: 3, category: 'Vehicle insurance', saving: 210, icon: 'shield-check' },
  { id: 4, category: 'Training & Education', saving: 90, icon: 'graduation-cap' },
  { id: 5, category: 'Medical & dental', saving: 160, icon: 'stethoscope' },
  { id: 6, category: 'Charitable contributions', saving: 70, icon: 'heart-handshake' },
];

/**
 * Each name in dynamicScreens has its entry under the same key in screensData, so a new screen
 * needs both.
 */
const sampleWebFlow = (icon: (name: string) => string) => ({
  dynamicScreens: ['DynamicWebFlow', 'HowDeductionsWork'],
  screensData: {
    DynamicWebFlow: {
      templateType: 'TEMPLATE_1',
      firstView: {
        h1: 'Your work has more deductions than you think',
        h2: 'We look for them in your expenses.',
        illustrationType: 'IMAGE',
        illustration: icon('search-check'),
        withBack: true,
        buttonGroup: 'ONLY_PRIMARY',
        primaryButtonTitle: 'Next',
        primaryButtonOnPress: 'MOVE_NEXT',
      },
    },
    HowDeductionsWork: {
      templateType: 'TEMPLATE_2',
      firstView: {
        h1: 'You decide, we add it up',
        illustrationType: 'IMAGE',
        illustration: icon('calculator'),
        textBoxData: { position: 'BOTTOM', text: 'Nothing is claimed without you.' },
        withBack: true,
        buttonGroup: 'ONLY_PRIMARY',
        primaryButtonTitle: 'Continue',
        primaryButtonOnPress: 'MOVE_NEXT',
      },
    },
  },
});

export const homeRoutes = (backend: Backend) => {
  const { store, now } = backend;
  const router = createRouter();
  // Takes the request first and the name second, so that sampleWebFlow can be handed a function of
  // the name alone. The origin comes from the request, which makes the result a full address on
  // the host that was asked.
  const iconUrl = (c: Context) => (icon: string) =>
    `${new URL(c.req.url).origin}/website/icons/${icon}.svg`;

  router.get('/users/flow/dynamic_web_flow/', (c) => {
    // An empty record skips the flow; an address that begins with "webflow" gets the sample.
    const isSample = c.get('user').record.email?.startsWith('webflow') === true;
    return c.json(isSample ? sampleWebFlow(iconUrl(c)) : {});
  });

  router.get('/users/flow/post_possible_flow/', (c) =>
    c.json({
      flow_enum: 'IMAGE_REWARD',
      deeplink: '/IMAGE_REWARD',
      flow_readable_string: 'Continue',
    }),
  );

  router.get('/action_center/action_cards/', (c) => {
    const user = c.get('user');
    const { lc_grouped_txns } = possibleToShow(user, yearOf(c.req.query('app_year'), now()));
    // The groups hold nested lists; flattening two levels makes one list, whose length is the
    // number of expenses on the card.
    const open = Object.values(lc_grouped_txns).flat(2).length;
    // With nothing to review there is no card at all, rather than one that says 0.
    if (open === 0) return c.json([]);
    return c.json([
      {
        id: 1,
        type: 'primary',
        name: 'review_possible_deductions',
        h1: open === 1 ? '1 expense to review' : `${open} expenses to review`,
        h2: 'Decide which ones are deductions',
        icon: iconUrl(c)('list-checks'),
        font_color: '#FFFFFF',
        bg_color_with_gradient: ['#394790', '#1F2859'],
        button: { text: 'Review now', bg_color_v2: '#FFFFFF', font_color_v2: '#1F2859' },
        link: '/POSSIBLE/notificationTxnId',
      },
    ]);
  });
  // There are no widgets to show, and log entries about them are accepted and dropped.
  router.get('/action_center/action_widgets/', (c) => c.json({}));
  router.post('/action_center/create_action_widget_log/', (c) => c.json({}, 201));

  router.get('/recomm_engine/get_recommendations/', (c) => {
    const user = c.get('user');
    const year = String(yearOf(c.req.query('app_year'), now()));
    // Dates are matched as text by how they begin, which is why the year is a string. A missing or
    // unusable app_year falls back to the current year.
    const seen = new Set(
      user.transactions
        .filter(({ txn_date }) => txn_date.startsWith(year))
        .map(({ expense_sub_category }) => expense_sub_category),
    );
    // Names must match letter for letter: an expense filed under another spelling leaves the hint
    // in place.
    const missing = EXPECTED.filter(({ category }) => !seen.has(category));
    // Without expenses in that year all six would be missing, so no hints are given until there is
    // one. The stored changes of the user are spread last and therefore win over the bucket and
    // can_show set before them.
    const recommendations = (seen.size > 0 ? missing : []).map(
      ({ id, category, saving, icon }) => ({
        id,
        type: 'missing_category',
        approx_value: saving,
        expense_category: category,
        bucket: 'NORMAL',
        can_show: true,
        remove_options: REMOVE_OPTIONS,
        bg_color: '#394790',
        illustration_url: iconUrl(c)(icon),
        illustration_card_url_v2: iconUrl(c)(icon),
        illustration_banner_url_v2: iconUrl(c)(icon),
        ...user.recommendationChanges[id],
      }),
    );
    // Hidden hints stay in the list and in count, but not in the savings. Somebody with only Phone
    // and Medical & dental expenses misses four, worth 120 + 210 + 90 + 70 = 490. Once vehicle
    // insurance is hidden, count is still 4, one is blacklisted and the total is 280.
    const shown = recommendations.filter(({ can_show }) => can_show);
    return c.json({
      count: recommendations.length,
      recommendations,
      blacklisted_recommendations_count: recommendations.length - shown.length,
      total_savings: shown.reduce((total, { approx_value }) => total + approx_value, 0),
    });
  });

  // The same four for everybody: neither expenses nor stored preferences are looked at.
  router.get('/recomm_engine/link_later/get_recommendations/', (c) =>
    c.json({
      recommendations: EXPECTED.slice(0, 4).map(({ id, category, saving, icon }) => ({
        id,
        type: 'missing_category',
        can_show: true,
        approx_value: saving,
        card_content: { l1: 'Most freelancers claim', l2: category, l3: 'and save about' },
        illustration_url: iconUrl(c)(icon),
        remove_options: REMOVE_OPTIONS,
      })),
    }),
  );

  router.patch('/recomm_engine/:id{[0-9]+}/update_user_preference/', async (c) => {
    const body = await readBody(c);
    // Only the two buckets and real booleans are taken over; the rest of the body is ignored.
    const change: Record<string, unknown> = {};
    if (body.bucket === 'LATER' || body.bucket === 'NORMAL') change.bucket = body.bucket;
    if (typeof body.can_show === 'boolean') change.can_show = body.can_show;
    const { recommendationChanges } = c.get('user');
    const id = c.req.param('id');
    // Merged with what is stored, so moving a hint to LATER keeps an earlier can_show.
    recommendationChanges[id] = { ...recommendationChanges[id], ...change };
    store.save();
    return c.json({});
  });

  router.get('/earning_tracker/get_reminders/', (c) =>
    c.json({ reminders: c.get('user').incomeReminders }),
  );

  router.post('/earning_tracker/create_reminder/', async (c) => {
    const body = await readBody(c);
    // An amount that is not a number becomes 0, and missing texts become empty ones.
    const reminder: IncomeReminder = {
      id: store.newId(),
      amount_received_from: text(body.amount_received_from),
      amount_to_receive: Number(body.amount_to_receive) || 0,
      expected_date: text(body.expected_date),
    };
    c.get('user').incomeReminders.push(reminder);
    store.save();
    return c.json(reminder, 201);
  });

  router.patch('/earning_tracker/update_reminder/', async (c) => {
    const body = await readBody(c);
    const reminder = c.get('user').incomeReminders.find(({ id }) => id === Number(body.id));
    if (!reminder) return c.json({ detail: 'No such reminder.' }, 404);
    // The stored id comes last, so an id sent as the text "7" does not replace the number 7, which
    // later lookups compare strictly.
    Object.assign(reminder, body, { id: reminder.id });
    store.save();
    return c.json(reminder);
  });

  router.delete('/earning_tracker/delete_reminder/', async (c) => {
    const user = c.get('user');
    const id = Number((await readBody(c)).id);
    // An unknown or missing id removes nothing and still gets the same answer.
    user.incomeReminders = user.incomeReminders.filter((reminder) => reminder.id !== id);
    store.save();
    return c.json({});
  });

  router.get('/reminder/get/', (c) => c.json(c.get('user').reviewReminder ?? {}));

  router.post('/reminder/', async (c) => {
    const reminder = await readBody(c);
    // There is one review reminder per user: a new one replaces the old, and null means none.
    c.get('user').reviewReminder = reminder;
    store.save();
    return c.json(reminder, 201);
  });

  router.delete('/reminder/delete/', (c) => {
    c.get('user').reviewReminder = null;
    store.save();
    return c.json({});
  });

  return router;
};
