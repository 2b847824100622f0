/*
 * Serves the recommendations and remembers what a user changed about them. The hints are computed
 * afresh for each request, and the stored changes, keyed by hint id, are laid over them. Putting
 * off or hiding a hint therefore alters only its bucket or can_show, never the hint itself. Users
 * who have yet to link an account get the fixed offers from linkLater.ts through a route of their
 * own.
 */
import type { RecommendationRecord } from '../../../src/contract/records/recommendations';
import { savingOf } from '../../../src/contract/savings';
import { readBody } from '../../contract';
import { userState } from '../../domain/userState';
import type { Feature } from '../../feature';
import { iconUrl, yearOf } from '../../http';
import { findHints, STUDENT_LOAN } from './hints';
import { LINK_LATER_OFFERS } from './linkLater';

/**
 * Holds only the differences from the defaults, so a hint without an entry is shown in the NORMAL
 * bucket.
 */
interface Preferences {
  /** Recommendation id to what the user changed about it. */
  recommendationChanges: Record<string, Pick<Partial<RecommendationRecord>, 'bucket' | 'can_show'>>;
}

const preferencesOf = userState((): Preferences => ({ recommendationChanges: {} }));

const REMOVE_OPTIONS = ['I have no such expenses', 'I pay for them in cash', 'Not useful to me'];

/** The app takes the first of those that are not put off. */
const SHOWN_AT_ONCE = 5;

const routes: Feature['routes'] = (router, { store, now }) => {
  router.get('/recomm_engine/get_recommendations/', (c) => {
    const user = c.get('user');
    const year = yearOf(c.req.query('app_year'), now());
    // The stored changes are spread last, or the defaults for bucket and can_show would overwrite
    // them. The icon is taken out because the app gets addresses instead.
    const recommendations = findHints(user, year).map(({ icon, ...hint }) => ({
      ...hint,
      bucket: 'NORMAL' as const,
      can_show: true,
      remove_options: REMOVE_OPTIONS,
      illustration_url: `${iconUrl(c)(icon)}?on=color`,
      illustration_card_url_v2: `${iconUrl(c)(icon)}?on=color`,
      illustration_banner_url_v2: `${iconUrl(c)(icon)}?on=color`,
      ...preferencesOf(user).recommendationChanges[hint.id],
    }));
    // Hidden hints stay in the response with can_show false, and are merely counted apart.
    const shown = recommendations.filter(({ can_show }) => can_show);
    // Filtering comes before cutting: of seven shown hints with one put off, six remain and the
    // first five enter the total.
    const announced = shown.filter(({ bucket }) => bucket === 'NORMAL').slice(0, SHOWN_AT_ONCE);
    return c.json({
      count: recommendations.length,
      recommendations,
      blacklisted_recommendations_count: recommendations.length - shown.length,
      total_savings: announced.reduce((total, one) => total + savingOf(one), 0),
    });
  });

  // These offers are the same for everyone, and stored preferences are not applied to them.
  router.get('/recomm_engine/link_later/get_recommendations/', (c) =>
    c.json({
      recommendations: LINK_LATER_OFFERS.map(({ icon, ...offer }) => ({
        ...offer,
        can_show: true,
        illustration_url: iconUrl(c)(icon),
        remove_options: REMOVE_OPTIONS,
      })),
    }),
  );

  router.patch('/recomm_engine/:id{[0-9]+}/update_user_preference/', async (c) => {
    const body = await readBody(c);
    // Takes over only the values it knows; others are ignored and the request still succeeds.
    const change: Pick<Partial<RecommendationRecord>, 'bucket' | 'can_show'> = {};
    if (body.bucket === 'LATER' || body.bucket === 'NORMAL') change.bucket = body.bucket;
    if (typeof body.can_show === 'boolean') change.can_show = body.can_show;
    const { recommendationChanges } = preferencesOf(c.get('user'));
    const id = String(c.req.param('id'));
    // Merging keeps what an earlier request set: LATER followed by can_show false leaves both in
    // place.
    recommendationChanges[id] = { ...recommendationChanges[id], ...change };
    store.save();
    return c.json({});
  });
};

/** The known user has put one off already. */
const seed: Feature['seed'] = (_, user) => {
  // As an object key the number becomes "9", the same key that the PATCH route writes for this
  // hint.
  preferencesOf(user).recommendationChanges[STUDENT_LOAN] = { bucket: 'LATER' };
};

export const recommendations: Feature = { routes, seed };
